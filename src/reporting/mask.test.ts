/*
 * Checks that maskedJson hides credentials and personal data in many shapes of input, yet leaves
 * the values that help to find a fault. The first table plants the word hunter2 in each value and
 * passes when the word is gone from the text.
 */
import { maskedJson } from './mask';

describe('what leaves the app', () => {
  test.each([
    ['a sign-in action', { type: 'LOGIN_USER', email: 'ann@x.com', password: 'hunter2' }],
    ['a form body', { data: 'grant_type=password&username=ann@x.com&password=hunter2' }],
    ['a JSON body kept as text', { config: { data: '{"email":"a","password":"hunter2 \\"q\\""}' } }],
    ['headers', { headers: { authorization: 'Bearer hunter2', other: 'Basic hunter2' } }],
    ['tokens deep in a list', [[{ user: { refresh_token: 'hunter2', access_token: 'hunter2' } }]]],
    ['an error with a cause', Object.assign(new Error('token=hunter2'), { cause: { ticket: 'hunter2' } })],
    ['a profile', { firstName: 'hunter2', lastName: 'hunter2', email: 'hunter2' }],
    ['an address that names a person', '/verifiedLogin?email_address=hunter2&from_app=true'],
    ['a map', new Map([['password', 'hunter2']])],
    ['a code for a phone', { data: { guid: 'a', code: 'hunter2' } }],
    ['a picture', { currentAvatarFull: `data:image/jpeg;base64,${'hunter2/'.repeat(200)}==` }],
  ])('%s holds no secret', (_, value) => {
    expect(maskedJson(value)).not.toContain('hunter2');
  });

  test('keeps what helps to find a fault', () => {
    // The code is a number here; a text under the same name is masked, as the row with a code for
    // a phone shows.
    const known = { status: 503, code: 4030004, loadId: 42, isEmailVerified: true };
    expect(maskedJson(known)).toBe(JSON.stringify(known));
    // A code that an Error itself carries is kept although it is a text.
    expect(maskedJson(Object.assign(new Error('a'), { code: 'ERR_NETWORK' }))).toContain('ERR_NETWORK');
  });

  test('survives a record that holds itself', () => {
    const record: { self?: unknown } = {};
    record.self = record;
    // The record meets itself among its own ancestors and is cut there.
    expect(maskedJson(record)).toBe('{"self":"[...]"}');
  });
});
