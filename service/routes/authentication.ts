/*
 * Signs users in and out and registers new ones. The token request first has to name the right
 * app; then its grant type decides whether a password, a refresh token or an outside login is
 * checked. Tokens are made and ended by the world's token store, and accounts are added to its
 * list of users.
 */
import { clientCredentials, createUser, type User } from '../data/accounts';
import { badRequest, ServiceError } from '../http/errors';
import { type Fields, text } from '../http/fields';
import { open, post, type Route } from '../http/router';
import type { World } from '../world';

/** Told by number, as the token endpoint does. */
enum Refusal {
  WrongNameOrPassword = '0',
  MissingGrantType = '15',
  WrongClient = '17',
  NoExternalEmail = '20',
  UnknownExternalLogin = '22',
}

/**
 * The number goes out twice: as it is in error_uri and, with 100 added, as the code of the error.
 * An unknown app has 17 and 117.
 */
const refuse = (uri: Refusal, description: string, status = 400) =>
  new ServiceError(status, 100 + Number(uri), description, {
    error_description: description,
    error_uri: uri,
  });

/**
 * Capitals do not matter on either side, and spaces around the typed address are ignored. It is
 * also the test for duplicates at registration.
 */
const userOfEmail = ({ users }: World, email: string) =>
  users.find(user => user.email.toLowerCase() === email.trim().toLowerCase());

const checkClient = (authorization: string | undefined) => {
  // A missing header is treated as empty text, so it is compared like any other instead of failing
  // here.
  const credentials = Buffer.from(authorization?.replace(/^Basic /, '') ?? '', 'base64').toString();
  if (credentials !== clientCredentials) throw refuse(Refusal.WrongClient, 'This app is not known.', 401);
};

const APPLE = '3';

/**
 * A ticket of the development sign-in is "local:" and an e-mail address; the first one makes the account. "local:"
 * alone is a person who keeps the address private.
 */
const externalUser = (world: World, body: Fields): User => {
  // No match leaves the address undefined, while "local:" alone gives an empty one; the two are
  // refused with different numbers, so the tests below must stay apart.
  const [, email] = /^local:(.*)$/.exec(text(body, 'ticket')) ?? [];
  if (email === undefined) throw refuse(Refusal.UnknownExternalLogin, 'The sign-in was refused.');
  if (!email) throw refuse(Refusal.NoExternalEmail, 'The account gives no e-mail address.');
  const known = userOfEmail(world, email);
  if (known) return known;
  const [firstName, lastName] = [String(body.first_name || 'Sam'), String(body.last_name || 'Rider')];
  // The account has no password, which the password grant takes as a reason to refuse.
  const user = createUser({ email, password: '', firstName, lastName, phone: '', isEmailVerified: true });
  world.users.push(user);
  return user;
};

const grant = (world: World, body: Fields) => {
  switch (body.grant_type) {
    case 'password': {
      const user = userOfEmail(world, text(body, 'username'));
      // An unknown address and a wrong password get the same answer. The test for an empty
      // password keeps accounts made by an outside login from being entered with an empty one.
      if (!user || !user.password || user.password !== body.password) {
        throw refuse(Refusal.WrongNameOrPassword, 'The e-mail address or password is incorrect.');
      }
      return world.tokens.signIn(user);
    }
    case 'refresh_token': {
      const tokens = world.tokens.refresh(text(body, 'refresh_token'));
      if (!tokens) throw refuse(Refusal.WrongNameOrPassword, 'The refresh token is not valid.');
      return tokens;
    }
    case 'external_grant': {
      const tokens = world.tokens.signIn(externalUser(world, body));
      // Only this provider adds a message; the tokens are the same for the others.
      return body.external_provider === APPLE ? { ...tokens, message: 'Your Apple ID is linked.' } : tokens;
    }
    default:
      throw refuse(Refusal.MissingGrantType, 'The grant type is missing or unknown.');
  }
};

export const authentication: Route[] = [
  open.postForm('/token', ({ world, headers, body }) => {
    // It throws for an unknown app, so no grant is looked at before this has passed.
    checkClient(headers.authorization);
    return grant(world, body);
  }),
  post('/logout', ({ world, headers }) => {
    world.tokens.signOut(headers.authorization?.replace(/^Bearer /, '') ?? '');
  }),
  open.post('/credentials/ForgottenPassword', ({ world, body }) => {
    if (!userOfEmail(world, text(body, 'email'))) throw badRequest('Nobody uses this e-mail address.', 360);
  }),
  post('/Account/ConfirmationEmail', () => undefined),
  open.post('/account/register', ({ world, body }) => {
    // The checks run in order and the first failure is the one reported; the user is added only
    // after all have passed.
    const email = text(body, 'email');
    const password = text(body, 'password');
    if (!/^\S+@\S+\.\S+$/.test(email)) throw badRequest('The e-mail address is not valid.');
    if (password.length < 6) throw badRequest('The password is too short.');
    const phone = text(body, 'phone');
    // Digits only: "5550100000" passes, and the same number with dashes does not.
    if (!/^\d{10}$/.test(phone)) throw badRequest('The phone number must have ten digits.');
    // Addresses have to be unique, because the lookup returns the first match and a second account
    // would never be found.
    if (userOfEmail(world, email)) throw badRequest('This e-mail address is in use.', 7);
    const [firstName, lastName] = [text(body, 'firstName'), text(body, 'lastName')];
    world.users.push(createUser({ email, password, firstName, lastName, phone }));
  }),
  post('/account/requestDeletion', () => undefined),
];
