import { clientCredentials, type User } from './data/accounts';

/** For tests: the tokens that a service gives for an account's password. */
export const signIn = async (serviceUrl: string, { email, password }: Pick<User, 'email' | 'password'>) => {
  const response = await fetch(`${serviceUrl}/token`, {
    method: 'POST',
    headers: { Authorization: `Basic ${btoa(clientCredentials)}` },
    body: new URLSearchParams({ grant_type: 'password', username: email, password }),
  });
  return (await response.json()) as { access_token: string; refresh_token: string };
};
