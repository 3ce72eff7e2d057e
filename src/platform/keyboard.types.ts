export type KeyboardState = {
  isOpen: () => boolean;
  /** Returns the way to stop. */
  subscribe: (onChange: () => void) => () => void;
};
