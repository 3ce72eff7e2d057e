/** The library expects states that can be stored and names of their own for all; ours need neither. */
const harmless = [
  'Found screens with the same name nested',
  'Non-serializable values were found in the navigation',
];

export const hideHarmlessWarnings = () => {
  /* eslint-disable no-console -- what is left goes where it went before */
  const warn = console.warn;
  console.warn = (...texts: unknown[]) => {
    if (!harmless.some(start => String(texts[0]).startsWith(start))) warn(...texts);
  };
  /* eslint-enable no-console */
};
