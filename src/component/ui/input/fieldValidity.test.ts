/*
 * Pins down when a field judges its text and when a message appears, by calling the plain
 * functions of `fieldValidity` without rendering anything. The first table covers what a key does
 * to the state on show, the second which values set from outside are judged. The last two tests
 * cover cleaning typed text and the state a field starts in.
 */
import { validator } from '@/util/validation/validator';
import {
  acceptTyped,
  checkSanitized,
  shouldJudgeUpdate,
  startValidity,
  validityAfterTyping,
} from './fieldValidity';

/**
 * `good` carries a message although it is valid, so the cases also prove that a valid result
 * clears the list instead of copying `error`.
 */
const good = { isValid: true, error: ['Wrong'] };
const bad = { isValid: false, error: ['Wrong'] };

// Each row gives the state on show, the new result and the expected state. A missing `isValid`
// means that nobody has judged the text yet, which is not the same as `false`.
test.each([
  ['a first text is left in peace', { errors: [] }, bad, { errors: [] }],
  [
    'good text turns red at once, without a message',
    { isValid: true, errors: [] },
    bad,
    { isValid: false, errors: [] },
  ],
  [
    'a seen message follows each key',
    { isValid: false, errors: ['Old'] },
    bad,
    { isValid: false, errors: ['Wrong'] },
  ],
  [
    'mended text clears the messages',
    { isValid: false, errors: ['Old'] },
    good,
    { isValid: true, errors: [] },
  ],
])('%s', (_name, shown, result, expected) => {
  expect(validityAfterTyping(shown, result)).toEqual(expected);
});

// The start value is compared with `previous`, not with `value`: going from 'a' to 'b' is skipped
// when the field began with 'a'. An empty value is judged only where a text stood before.
test.each([
  ['the same value again', { previous: 'a', value: 'a' }, false],
  ['what the user just typed', { previous: 'a', value: 'ab', isTyping: true }, false],
  [
    'the same where messages show while typing',
    { previous: 'a', value: 'ab', isTyping: true, displayErrorMessageWhileTyping: true },
    true,
  ],
  ['the first change away from the start value', { previous: 'a', value: 'b', initialValue: 'a' }, false],
  ['data that fills an empty field', { previous: '', value: 'b' }, true],
  ['data that arrives where nothing was', { previous: undefined, value: 'b' }, true],
  ['nothing becoming an empty text', { previous: undefined, value: '', initialValue: 'a' }, false],
  ['a field cleared from outside', { previous: 'a', value: '' }, true],
])('judging %s', (_name, update, expected) => {
  // The row is spread after the default, so `isTyping` is false unless the row sets it.
  expect(shouldJudgeUpdate({ isTyping: false, ...update })).toBe(expected);
});

test('a digits-only field of three takes the first three digits of what is pasted', () => {
  // Cleaning comes before cutting: '1a23b45' becomes '12345' and then '123'. The other way round,
  // '1a2' would leave only '12'.
  const sanitizer = (text: string) => text.replace(/\D/g, '');
  expect(acceptTyped({ sanitizer, maxLength: 3 }, '1a23b45').text).toBe('123');
});

test('a text that was there before is judged quietly, and not at all while its data loads', () => {
  // Fails whatever it is given, so a verdict other than invalid must come from the rules around
  // it: empty text stays unjudged, and loading lets even 'x' pass.
  const validate = validator(
    () => false,
    () => 'Wrong',
  );
  expect(startValidity({ validate }, 'x')).toEqual({ isValid: false, errors: [] });
  expect(startValidity({ validate }, '').isValid).toBeUndefined();
  expect(checkSanitized({ validate, isLoadingInfo: true }, 'x').isValid).toBe(true);
});
