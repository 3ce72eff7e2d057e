/*
 * Checks the number, money, phone and input helpers against exact results. In the first two tables
 * the helpers are called while the file loads, and each row holds a finished result next to the
 * expected one. The phone table passes its inputs on, so the helper runs inside the test.
 */
import { displayCurrency, displayCurrencyOrDash, displayCurrencyOrNothing } from './currency';
import {
  formatFloat,
  formatNumber,
  formatPrice,
  formatThousands,
  hasDecimal,
  show4DigitsAfterComma,
} from './format';
import { cleanNumberOnlyInput, isNumber, removeUnnecessaryZero } from './input';
import {
  addCountryCodeIfNecessary,
  formatPhoneNumber,
  formatPhoneNumberWithExtension,
  phoneNumberWithoutAreaCode,
} from './phone';

// 1.005 is stored as slightly less than that, and toFixed(2) would give "1.00"; the formatter has
// to arrive at 1.01.
test.each([
  [formatNumber(1234.567), '1,234.57'],
  [formatNumber(1234.5), '1,234.5'],
  [formatNumber(2, true), '2.00'],
  [formatNumber(-2.675), '-2.68'],
  [formatPrice(1.005), '1.01'],
  [formatPrice(1234.5, true), '1,235'],
  [formatThousands(999), 999],
  [formatThousands(23_999), '23k'],
  [formatFloat('1.239', 2), '1.23'],
  [formatFloat(12.5, 0), '12.'],
  [formatFloat(3, 2), '3'],
  [show4DigitsAfterComma(0.00001), '0.0000…'],
  [show4DigitsAfterComma(0.0012), 0.001],
])('shows a number as %s', (shown, expected) => expect(shown).toBe(expected));

// Without cents, -0.5 is rounded by its size to 1 and keeps its sign. A missing amount loses its
// suffix along with the number.
test.each([
  [displayCurrency(-1234.5), '- $1,234.50'],
  [displayCurrency(-0.5, false), '- $1'],
  [displayCurrencyOrDash(0, true, { suffix: '/mi' }), '$0.00/mi'],
  [displayCurrencyOrDash(null, true, { suffix: '/mi' }), '$-'],
  [displayCurrencyOrDash(undefined), '$-'],
  [displayCurrencyOrNothing(0, true, { suffix: '/mi' }), ''],
  [displayCurrencyOrNothing(1200, hasDecimal(1200)), '$1,200'],
  [displayCurrencyOrNothing(1200.5, hasDecimal(1200.5)), '$1,200.50'],
])('shows money as %s', (shown, expected) => expect(shown).toBe(expected));

// Ten digits are formatted, or eleven that begin with 1. "555-1234" has seven and the number with
// +44 has twelve, so both come back untouched.
test.each([
  ['+18005551234', '(800) 555-1234'],
  ['18005551234', '(800) 555-1234'],
  ['800-555-1234', '(800) 555-1234'],
  ['(800) 555-1234', '(800) 555-1234'],
  ['555-1234', '555-1234'],
  ['+44 20 7946 0000', '+44 20 7946 0000'],
  ['', ''],
  [undefined, undefined],
])('shows the phone number %s as %s', (text, shown) => expect(formatPhoneNumber(text)).toBe(shown));

test('adds and drops what belongs to a phone number', () => {
  expect(['8005551234', '18005551234', '+18005551234'].map(addCountryCodeIfNecessary)).toEqual(
    Array(3).fill('+18005551234'),
  );
  // "1005551234" begins with 1 but is only ten characters long, so that 1 belongs to the number
  // and stays.
  expect(
    ['1005551234', '18005551234', '+18005551234'].map(number => phoneNumberWithoutAreaCode({ number })),
  ).toEqual(['1005551234', '8005551234', '8005551234']);
  expect(formatPhoneNumberWithExtension('8005551234', '12')).toBe('(800) 555-1234 ext 12');
  expect(formatPhoneNumberWithExtension(' ', '12')).toBe('');
});

test('tells numbers from texts', () => {
  // Conversion follows JavaScript: "1e3" is 1000, "0x1A" is 26, and blanks count as 0.
  expect([12, ' 12 ', '1e3', '0x1A', '  ', null].every(isNumber)).toBe(true);
  expect(['12a', '1,000', ''].some(isNumber)).toBe(false);
  // Other characters go first, then a single leading zero: "a0b5" turns into "05" and then "5".
  expect(['0012', 'a0b5'].map(cleanNumberOnlyInput)).toEqual(['012', '5']);
  expect(['007.50', '.5', '12'].map(text => removeUnnecessaryZero(text, '0'))).toEqual(['7.50', '0.5', '12']);
});
