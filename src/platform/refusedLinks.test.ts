/*
 * Web, phone and mail addresses pass; script, data and file schemes and addresses without a scheme
 * are refused, also when written with blanks, line ends or capitals.
 */
import { isRefusedLink } from './refusedLinks';

test.each([
  ['https://example.com/a?b=javascript:c', false],
  ['tel:+18005550100', false],
  ['mailto:ann@example.com', false],
  ['javascript:alert(1)', true],
  [' java\nscript:alert(1)', true],
  ['DATA:text/html,x', true],
  ['file:///etc/passwd', true],
  ['www.example.com', true],
  ['/settings', true],
  ['', true],
])('%j is refused: %s', (url, isRefused) => {
  expect(isRefusedLink(url)).toBe(isRefused);
});
