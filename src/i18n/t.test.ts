/*
 * Checks how t fills texts in, how changeLanguage falls back to English and how parseLanguage cuts
 * a locale. The cases use the real English texts, so rewording one of those used here means
 * changing the expected string too. Importing t.ts already sets up the translations, and that one
 * instance is shared by all the tests.
 */
import { changeLanguage, parseLanguage, T, t } from './t';

// The language and the stored texts live at module level, so a language set by one test would
// otherwise carry over into the next.
afterEach(() => changeLanguage('en'));

describe('t', () => {
  // The calls to t run while this table is built, before any test or afterEach, so they use the
  // language set at load and the tests merely compare. The first row shows that a count of 1
  // chooses no singular. "$1,500" matters because $1 has a meaning in a replacement string, and
  // the amount must come through whole.
  test.each([
    ['a number', t(T.common.loadSearch.seeCountLoads, { count: 1 }), 'See 1 loads'],
    ['a missing value', t(T.quotes.fuelAdvance.requestBuilder.amount), 'Amount: '],
    ['an undefined value', t(T.wizard.step, { current: 2, total: undefined }), '2 of '],
    [
      'characters of markup',
      t(T.common.parade.bidItem.message, { amount: '$1,500', broker: 'A & B <Freight>' }),
      "A bid for $1,500 was placed on A & B <Freight>'s load.",
    ],
    [
      'the unescaped form',
      t(T.common.myDocuments.documentActionSheet.title, { documentType: 'Rate Con/BOL' }),
      'Document type: Rate Con/BOL',
    ],
    ['a value nobody asked for', t(T.general.cancel, { email: 'a@b.c' }), 'Cancel'],
    ['the blanks around a piece', t(T.common.pcMiler.stop, { value: 2 }), 'Stop 2: '],
  ])('fills in %s', (_, shown, expected) => expect(shown).toBe(expected));

  // Spanish is registered without texts, French is not registered at all, and the rest are not
  // tidy language codes; each has to end at the English fallback.
  test('speaks English in every language', () => {
    for (const language of ['es', 'fr', 'EN', 'en_US', '']) {
      // A fresh mock for each language keeps the count at one per change.
      const whenDone = jest.fn();
      changeLanguage(language, whenDone);
      // Nothing is awaited here, so changeLanguage is held to calling back before it returns.
      expect(whenDone).toHaveBeenCalledTimes(1);
      expect(t(T.routing.myLoads)).toBe('My loads');
    }
  });
});

test.each([
  ['en-US', 'en'],
  ['zh-Hant-TW', 'zh'],
  ['en_US', 'en_US'],
  ['', ''],
  [undefined, ''],
])('takes the language of %s', (locale, language) => expect(parseLanguage(locale)).toBe(language));
