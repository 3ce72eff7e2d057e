/** In parts of the font size. */
const kinds: readonly (readonly [RegExp, number])[] = [
  [/[ ,.:;'|Iijl]/, 0.29],
  [/[()\-frt1]/, 0.4],
  [/[a-ln-vx-z7]/, 0.57],
  [/[EFJLPSTX02-9]/, 0.645],
  [/[MWmw]/, 0.85],
];

const widthOf = (character: string) => kinds.find(([kind]) => kind.test(character))?.[1] ?? 0.73;

const known = new Map<string, number>();

/**
 * The most room that a text takes in the app's typeface. Measuring on screen would draw every row of a list twice.
 */
export const textWidthUpperBound = (text: string, fontSize: number): number => {
  let ems = known.get(text);
  if (ems === undefined) {
    ems = [...text].reduce((sum, character) => sum + widthOf(character), 0);
    known.set(text, ems);
  }
  return Math.ceil(ems * fontSize);
};
