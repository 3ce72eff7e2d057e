export type DialogPlace = { top: number; maxHeight?: number };

/** How far a centred dialog moves up for the iOS keyboard, and how high it may still be. */
export const placeAboveKeyboard = (
  keyboardHeight: number,
  dialogHeight: number,
  screenHeight: number,
): DialogPlace => {
  const overlap = keyboardHeight - (dialogHeight + screenHeight) / 2;
  return keyboardHeight + dialogHeight >= 0.9 * screenHeight
    ? { top: (overlap * 1.5) / 2, maxHeight: screenHeight - keyboardHeight }
    : { top: overlap / 2 };
};
