const ENDS = ['mouseup', 'dragend'] as const;

let isPressed = false;
const waiting: (() => void)[] = [];

if (typeof document !== 'undefined') {
  document.addEventListener('mousedown', () => (isPressed = true), true);
  const release = () => {
    isPressed = false;
    // The click follows within the same turn.
    setTimeout(() => waiting.splice(0).forEach(act => act()));
  };
  ENDS.forEach(end => document.addEventListener(end, release, true));
}

const afterPress = (act: () => void) => {
  if (isPressed) waiting.push(act);
  else act();
};

/** A page that moves between press and release takes the click from its target. */
export const useAfterPress = () => afterPress;
