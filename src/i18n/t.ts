import { createInstance } from 'i18next';
import { contacts } from './contacts';
import { deviceLanguage } from './deviceLanguage';
import { english } from './en/english';

type TextTree = { readonly [segment: string]: string | TextTree };

type KeysOf<Tree, Path extends string = ''> = {
  readonly [Segment in keyof Tree & string]: Tree[Segment] extends string
    ? `${Path}${Segment}`
    : KeysOf<Tree[Segment], `${Path}${Segment}.`>;
};

type LeavesOf<Tree> = Tree extends string
  ? Tree
  : { [Segment in keyof Tree]: LeavesOf<Tree[Segment]> }[keyof Tree];

const keysOf = (tree: TextTree, path = ''): TextTree =>
  Object.fromEntries(
    Object.entries(tree).map(([segment, node]) => [
      segment,
      typeof node === 'string' ? path + segment : keysOf(node, `${path}${segment}.`),
    ]),
  );

/** Every text by its place in the English tree: `T.general.cancel` is "general.cancel". */
export const T = keysOf(english) as KeysOf<typeof english>;

export type TextKey = LeavesOf<typeof T>;
export type TextValues = Readonly<Record<string, string | number | undefined>>;

/** The language of a device locale: "en" for "en-US". */
export const parseLanguage = (locale = '') => locale.split('-')[0] ?? '';

const translation = createInstance();

void translation.init({
  // Texts are looked up while modules load, so the set-up must not wait.
  initAsync: false,
  lng: parseLanguage(deviceLanguage()) || 'en',
  fallbackLng: 'en',
  resources: { en: { translation: english }, es: { translation: {} } },
  interpolation: { escapeValue: false, defaultVariables: contacts },
  missingInterpolationHandler: () => '',
});

/** A list draws the same few texts in each of its rows. */
const fixedTexts = new Map<TextKey, string>();

/** The text in the user's language; a placeholder without a value is left empty. */
// Values go in apart, or a `count` would ask for plural forms.
export const t = (key: TextKey, values?: TextValues): string => {
  if (values) return translation.t(key, { replace: values });
  const text = fixedTexts.get(key) ?? translation.t(key);
  fixedTexts.set(key, text);
  return text;
};

export const changeLanguage = (language: string, whenDone?: () => void) => {
  void translation.changeLanguage(language, () => {
    fixedTexts.clear();
    whenDone?.();
  });
};

/** A group of texts that belong on a list, in their order. */
export const textsOf = (group: Readonly<Record<string, TextKey>>) => Object.values(group).map(key => t(key));
