/** Nobody's work may fail because it was counted. */
export const quietly = (call: () => void) => {
  try {
    call();
  } catch {
    // Dropped on purpose.
  }
};
