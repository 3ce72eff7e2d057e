/*
 * Makes all layers but the newest open dialog's inert, using a stack shared by all dialogs, and
 * hands the focus back on closing.
 */
import { useEffect } from 'react';
import type { UseDialogFocus } from './dialogFocus.types';

/** Open dialogs, the newest last. */
const open: HTMLElement[] = [];

/** Only the newest dialog can be reached. */
const settle = (layers: HTMLCollection) => {
  const top = open.at(-1);
  for (const layer of Array.from(layers))
    layer.toggleAttribute('inert', top !== undefined && !layer.contains(top));
};

export const useDialogFocus: UseDialogFocus = (layer, isOpen) => {
  useEffect(() => {
    const dialog = layer.current as unknown as HTMLElement | null;
    const layers = dialog?.parentElement?.parentElement?.children;
    if (!isOpen || !dialog || !layers) return undefined;
    // Remembered before the layers turn inert, since that can take the focus away.
    const before = document.activeElement;
    open.push(dialog);
    settle(layers);
    if (!dialog.contains(document.activeElement)) dialog.focus({ preventScroll: true });
    return () => {
      // Dialogs may close in any order, so this one is not always the last.
      open.splice(open.indexOf(dialog), 1);
      // Must come before the focus returns: an inert element cannot take it.
      settle(layers);
      const isFree = document.activeElement === document.body || dialog.contains(document.activeElement);
      if (isFree && before instanceof HTMLElement) before.focus({ preventScroll: true });
    };
  }, [layer, isOpen]);
};
