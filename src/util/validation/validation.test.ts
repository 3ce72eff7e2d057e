/*
 * Runs the bid and field validators, the parsers and the predicates on typical and borderline
 * input. The validator table compares the exact English messages, so a change of wording in the
 * translations breaks it as surely as a change of logic. Small tables cover addresses and phone
 * numbers, and the remaining tests cover times and parsers.
 */
import { validateBid, validateInteractiveBid } from './bid';
import {
  isPriceAndLessThanOneHundred,
  validateDOTNumber,
  validateEmailBlockingEmpty,
  validateIsNumber,
  validateIsNumberAndLessThan,
  validateStringLengthNotZeroAndAsciiOnly,
  validateZipCode,
} from './fields';
import {
  createArrayParser,
  parseArrayOfValuesFrom,
  parseBoolean,
  parseNumber,
  parseString,
  parseValueFrom,
} from './parsers';
import { isEmailValid, isPartialTimeFieldValid, isPhoneValid, isTimeFieldValid } from './predicates';
import { combineValidators } from './validator';

const SAME = 'New offer must be different value than previous offer.';

// Each row gives a label, a validator, the typed text and the messages expected; an empty list
// means that the text is valid. An empty bid stops at its first, blocking check, so one message
// comes back. An empty counteroffer passes the form check, is then taken as 0 and is too low.
// "500.00" is read as 500 before the comparison and so equals the previous offer, while a previous
// offer of 0 switches that comparison off.
test.each([
  ['bid', validateBid, '', ['This field cannot be empty. ']],
  ['bid', validateBid, undefined, ['This field cannot be empty. ']],
  ['bid', validateBid, 'much', ['Please enter a valid number']],
  ['bid', validateBid, '15', ['Please enter a value greater than 20']],
  ['bid', validateBid, '150,000', ['Please enter a value under 100000']],
  ['bid', validateBid, '1,500.50', []],
  ['bid', validateBid, '20', ['Please enter a value greater than 20']],
  ['bid', validateBid, '20.01', []],
  ['bid', validateBid, '99,50', ['Please enter a valid number']],
  ['bid', validateBid, '1e3', ['Please enter a valid number']],
  ['counteroffer', validateInteractiveBid(1500), '1500.001', ['Please enter a valid number']],
  ['counteroffer', validateInteractiveBid(500), '', ['Flat rate is too low.']],
  ['counteroffer', validateInteractiveBid(500), '500.00', [SAME]],
  ['counteroffer', validateInteractiveBid(500), '100000', ['Please enter a value under 100000']],
  ['counteroffer', validateInteractiveBid(0), '500', []],
  ['email', validateEmailBlockingEmpty, ' ', ['This field is required']],
  ['email', validateEmailBlockingEmpty, 'a@b', ['Please enter a valid email.']],
  ['email', validateEmailBlockingEmpty, ' a@b.com ', []],
  ['rate', isPriceAndLessThanOneHundred, '2.505', ['Please enter a valid per mile rate']],
  ['rate', isPriceAndLessThanOneHundred, '0', ['Please enter a value greater than 0']],
  ['rate', isPriceAndLessThanOneHundred, '2.50', []],
  ['rate', isPriceAndLessThanOneHundred, '.5', []],
  ['rate', isPriceAndLessThanOneHundred, '12.', ['Please enter a valid per mile rate']],
  ['fuel economy', validateIsNumberAndLessThan(20), 'x', ['Please enter a valid number']],
  ['folder', validateStringLengthNotZeroAndAsciiOnly, 'Lädt', [expect.stringContaining('A-Z, 0-9')]],
  ['DOT number', validateDOTNumber, '123456789', ['Enter a valid DOT #']],
  ['DOT number', validateDOTNumber, '0012', []],
  ['zip code', validateZipCode, 'K1A 0B1', []],
])('tells what is wrong with the %s', (_, validate, text, messages) => {
  // Alone, a validator always carries its message: the form shows it only after a failure.
  expect(combineValidators(validate)(text)).toEqual({ isValid: messages.length === 0, error: messages });
});

// This is why validateIsNumber alone does not make a field required.
test('takes the empty text for a number, as fields may stay empty', () => {
  expect(validateIsNumber('').isValid).toBe(true);
});

test.each([
  ['first.last+loads@example.com', true],
  ['a@mail.my-firm.com', true],
  ['a_b-c@x.co', true],
  ['a..b@x.co', false],
  ['a@x', false],
  ['a b@x.co', false],
  [undefined, false],
])('checks the address %s', (text, valid) => expect(isEmailValid(text)).toBe(valid));

// "28005551234" has eleven digits but does not start with 1. "1800555123" has ten, yet its 1 can
// only be the country's, which leaves nine.
test.each([
  ['(800) 555-1234', true],
  ['+1 800 555 1234', true],
  ['28005551234', false],
  ['1800555123', false],
  ['555-1234', false],
  [undefined, false],
])('checks the phone number %s', (text, valid) => expect(isPhoneValid(text)).toBe(valid));

test('checks a time while it is typed', () => {
  expect(['', '7', '7:', '7:3', ':30'].every(isPartialTimeFieldValid)).toBe(true);
  // There is no hour 25, so a partial time is refused as soon as it cannot become a real one.
  expect(['25', 'x'].some(isPartialTimeFieldValid)).toBe(false);
  // The finished check refuses "7:30" for its single-digit hour and "24:30" for its range.
  expect(['07:30', '7:30', '24:30'].map(isTimeFieldValid)).toEqual([true, false, false]);
});

describe('parsers', () => {
  // Keys and values differ in their first letter, so the tests can tell which of the two is
  // matched.
  enum Kind {
    Call = 'call',
    Mail = 'mail',
  }

  test('take only what fits', () => {
    expect([true, 'false', 'TRUE', 1].map(parseBoolean)).toEqual([true, false, undefined, undefined]);
    // "150" and -3 are moved to the nearest bound. Blank text is read as 0, while null is refused
    // for its type before any conversion.
    expect(['150', 'abc', '  ', null, -3].map(value => parseNumber(value, { min: 0, max: 100 }))).toEqual([
      100,
      undefined,
      0,
      undefined,
      0,
    ]);
    expect(['call', 'Call'].map(value => parseValueFrom(value, Kind))).toEqual([Kind.Call, undefined]);
    // An unknown item is dropped, and a list of nothing else becomes empty; only a value that is
    // no list gives undefined.
    expect(parseArrayOfValuesFrom(['fax', 'mail'], Kind)).toEqual([Kind.Mail]);
    expect(parseArrayOfValuesFrom(['fax'], Kind)).toEqual([]);
    expect(parseArrayOfValuesFrom('mail', Kind)).toBeUndefined();
    // Unlike the enum lists above, a single wrong element here costs the whole list.
    expect(createArrayParser(parseString)(['a', 1])).toBeUndefined();
  });
});
