/*
 * Checks the data of the help screens against what it has to cover: packages by licences, and
 * questions by answers.
 */
import { dependencies } from '../../../package.json';
import { markdown } from './faq';
import licences from './licences.json';

test('the list of licences has every package that the app is built with: `npm run licences`', () => {
  const listed = new Set(licences.map(({ name }) => name));
  // Comparing with an empty list makes a failure print the missing names. Surplus licences pass.
  expect(Object.keys(dependencies).filter(name => !listed.has(name))).toEqual([]);
});

test('every question has an answer', () => {
  // Raise this number with each question added.
  expect(markdown).toHaveLength(25);
  expect(markdown.filter(({ title, text }) => !title || !text.startsWith(`# ${title}\n\n`))).toEqual([]);
});
