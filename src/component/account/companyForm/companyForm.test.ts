/*
 * Checks how typed text becomes a change of the company's record. Texts run through acceptTyped
 * with the real field descriptions, and the updates and error texts made from plain values are
 * compared directly. No component is rendered.
 */
import { acceptTyped } from '@/component/ui/input/fieldValidity';
import { CompanyInfoFields as Field } from '@/util/domain/business';
import { companyUpdateFor, formatDotOrMCNumberApiError } from './companyChanges';
import { companyFields } from './companyFields';

/**
 * Built without a company, so no stored value plays a part.
 */
const typed = (field: 'phone' | 'dot', text: string) => acceptTyped(companyFields()[field], text);

test('a pasted phone number keeps its last digit and loses its country', () => {
  // The paste has eleven digits; the leading 1 has to go before the text is cut to its maximum
  // length.
  expect(typed('phone', '+1 (405) 555-0199')).toMatchObject({
    text: '4055550199',
    result: { isValid: true },
  });
  expect(typed('phone', '405 555 019')).toMatchObject({ text: '405555019', result: { isValid: false } });
});

test('a register number is made of digits, and an empty one is none', () => {
  expect(typed('dot', 'US 12-34').text).toBe('1234');
  expect(companyUpdateFor(Field.DOT, '001234')).toEqual({ usdotNumber: 1234 });
  expect(companyUpdateFor(Field.MC, '')).toEqual({ mcNumber: undefined });
});

test('a change of the address leaves its other lines alone', () => {
  const address = { addressLine1: '410 Freight Street', city: 'Dallas', state: 'TX' };
  expect(companyUpdateFor(Field.ZIP, '75201', { address })).toEqual({
    address: { ...address, zipCode: '75201' },
  });
  // With no company to start from, the default address supplies the empty state.
  expect(companyUpdateFor(Field.CITY, 'Tulsa')).toEqual({ address: { city: 'Tulsa', state: '' } });
});

// The first message contains both words: USDOT is looked for first and wins.
test.each([
  ['The USDOT number has no Docket.', 'Sorry, your DOT number was not recognized.'],
  ['The Docket number is not in the register.', 'Sorry, your MC number was not recognized.'],
  ['Something else', 'Something else'],
])('"%s" is told as "%s"', (message, text) => {
  expect(formatDotOrMCNumberApiError(message)).toBe(text);
});
