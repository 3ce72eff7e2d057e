/*
 * Runs the three real providers against mocked libraries and compares each result as a whole. A
 * row of the table gives a provider, the key of its mock, what the library's sign-in call does and
 * the expected result. The test puts that behaviour into the mock just before it calls signIn.
 */
import { apple } from './apple';
import { facebook } from './facebook';
import { google } from './google';
import type { SocialSignIn } from './types';

/**
 * Jest hoists the mock factories above this line and lets them refer to it because of its mock
 * prefix. They run when a provider first imports its library, and by then the object exists.
 */
const mockPhone = { apple: jest.fn(), facebook: jest.fn(), google: jest.fn() };

// There is no appleAuth here, and no AuthenticationToken in the Facebook mock: the rows take the
// branches for phones other than iOS.
jest.mock('@invertase/react-native-apple-authentication', () => ({
  appleAuthAndroid: {
    isSupported: true,
    configure: jest.fn(),
    signIn: mockPhone.apple,
    Scope: {},
    ResponseType: {},
  },
}));
jest.mock('react-native-fbsdk-next', () => ({
  LoginManager: { setLoginBehavior: jest.fn(), logInWithPermissions: mockPhone.facebook },
  AccessToken: { getCurrentAccessToken: async () => ({ accessToken: 'ticket' }) },
}));
jest.mock('@react-native-google-signin/google-signin', () => ({
  GoogleSignin: { configure: jest.fn(), hasPlayServices: jest.fn(), signIn: mockPhone.google },
  isErrorWithCode: (error: object) => 'code' in error,
  statusCodes: { SIGN_IN_CANCELLED: '12501', IN_PROGRESS: 'ASYNC_OP_IN_PROGRESS' },
}));

const ticket = { success: true, accessToken: 'ticket' };
/**
 * Gives a function and not a promise, so the rejection arises when the mock is called and not
 * while the table is built, where nothing would handle it.
 */
const failed = (fields: object) => async () => Promise.reject(Object.assign(new Error('no'), fields));

test.each<[string, SocialSignIn, keyof typeof mockPhone, () => Promise<unknown>, object]>([
  [
    'Apple names nobody',
    apple,
    'apple',
    async () => ({ id_token: 'ticket' }),
    { ...ticket, firstName: 'Firstname', lastName: 'Lastname' },
  ],
  [
    'the user closes the page of Apple',
    apple,
    'apple',
    failed({ message: 'E_SIGNIN_CANCELLED_ERROR' }),
    { success: false, cause: 'CANCELLED' },
  ],
  ['Facebook agrees', facebook, 'facebook', async () => ({ isCancelled: false }), ticket],
  [
    'the user keeps the e-mail from Facebook',
    facebook,
    'facebook',
    async () => ({ isCancelled: false, declinedPermissions: ['email'] }),
    { success: false, cause: 'CANCELLED' },
  ],
  [
    'Facebook says nothing',
    facebook,
    'facebook',
    async () => undefined,
    { success: false, cause: 'UNKNOWN', error: expect.any(Error) },
  ],
  [
    'Google gives no token',
    google,
    'google',
    async () => ({ type: 'success', data: { idToken: null } }),
    { success: false },
  ],
  [
    'Google is still busy',
    google,
    'google',
    failed({ code: 'ASYNC_OP_IN_PROGRESS' }),
    { success: false, cause: 'IN_PROGRESS', error: expect.any(Error) },
  ],
])('when %s', async (_, provider, name, answer, result) => {
  mockPhone[name].mockImplementation(answer);
  // toEqual overlooks undefined members, but a cause or error that is set without being expected
  // fails the row.
  expect(await provider.signIn()).toEqual(result);
});
