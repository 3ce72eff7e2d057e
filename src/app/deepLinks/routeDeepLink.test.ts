/*
 * Checks which links count as links to the members site and what path and query remain of them.
 */
import { membersPathOf } from './routeDeepLink';

const root = 'https://members.trelvix.example';
const target = { path: '/verifiedLogin', query: 'email_address=a+b@c.de' };

// Plain http is accepted as https, and the plus sign in the query stays undecoded. The refused
// links include a second question mark in the query and addresses that contain the site's name but
// have another origin.
test.each([
  [`${root}/verifiedLogin?email_address=a+b@c.de`, target],
  ['http://members.trelvix.example/verifiedLogin?email_address=a+b@c.de', target],
  [`${root}/verifiedLogin`, { path: '/verifiedLogin', query: '' }],
  [`${root}/verifiedLogin?email_address=a?b`, undefined],
  [`https://evil.example/${root}/verifiedLogin?email_address=a@b.c`, undefined],
  ['https://members.trelvix.example.evil.example/verifiedLogin', undefined],
  ['https://members.trelvix.example@evil.example/verifiedLogin', undefined],
  ['tvxlink://goto/signin', undefined],
  ['no link', undefined],
])('%s', (link, expected) => {
  expect(membersPathOf(link, root)).toEqual(expected);
});

test('A members site below a path has its links below it too', () => {
  expect(membersPathOf('https://trelvix.example/app/verifiedLogin', 'https://trelvix.example/app/')).toEqual({
    path: '/verifiedLogin',
    query: '',
  });
  // The path begins with "/app" but not with "/app/", so it lies outside the base.
  expect(membersPathOf('https://trelvix.example/apple', 'https://trelvix.example/app')).toBeUndefined();
});
