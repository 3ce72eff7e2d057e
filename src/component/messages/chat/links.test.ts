/*
 * Checks which URLs are cut out of a text, and in what order, including cases where digits must
 * not become phone links.
 */
import { splitLinks } from './links';

test.each([
  ['See https://dock.example/call?a=1.', ['https://dock.example/call?a=1']],
  [
    '(www.trelvix.example) or ops@basswood.example!',
    ['https://www.trelvix.example', 'mailto:ops@basswood.example'],
  ],
  ['Call (972) 555-0142 or 972.555.0143', ['tel:9725550142', 'tel:9725550143']],
  ['Ref. 48200021 pays 1250, MC 902114, pick up at 10:30', []],
])('%s', (text, urls) => {
  const parts = splitLinks(text);
  expect(parts.flatMap(({ link }) => link?.url ?? [])).toEqual(urls);
  // The parts joined again must equal the input, so splitting may not lose or alter a character.
  expect(parts.map(part => part.text).join('')).toBe(text);
});
