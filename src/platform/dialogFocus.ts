import type { UseDialogFocus } from './dialogFocus.types';

/** Phones keep their readers inside by themselves. */
export const useDialogFocus: UseDialogFocus = () => undefined;
