import type { ShowAlert } from './alert.types';

/** The browser offers two answers: the button marked as cancel, and the last of the others. */
export const showAlert: ShowAlert = (title, message, buttons = []) => {
  const text = [title, message].filter(Boolean).join('\n\n');
  const cancel = buttons.find(button => button.style === 'cancel');
  const accept = buttons.filter(button => button !== cancel).at(-1);
  if (!cancel || !accept) {
    window.alert(text);
    (accept ?? cancel)?.onPress?.();
    return;
  }
  (window.confirm(text) ? accept : cancel).onPress?.();
};
