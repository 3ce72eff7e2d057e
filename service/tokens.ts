/*
 * Issues and checks bearer tokens for signed-in users, all held in memory. Signing in opens a
 * session with one refresh token and a first access token; refreshing swaps the refresh token and
 * adds another access token to the same session. Using the newest access token proves that the
 * answer arrived, and only then does the former refresh token lapse.
 */
import { randomBytes } from 'node:crypto';
import type { User } from './data/accounts';

type Session = {
  user: User;
  refreshToken: string;
  /** Still taken until the tokens that replaced it are used: an answer may get lost. */
  previousRefreshToken?: string;
  accessTokens: Map<string, number>;
};

const newToken = () => randomBytes(24).toString('base64url');

export class Tokens {
  private sessions: Session[] = [];
  /**
   * Read at each grant, so a change affects only tokens issued afterwards.
   */
  lifetimeInSeconds = 3600;

  private grant(session: Session) {
    const accessToken = newToken();
    session.accessTokens.set(accessToken, Date.now() + this.lifetimeInSeconds * 1000);
    return {
      access_token: accessToken,
      refresh_token: session.refreshToken,
      token_type: 'bearer',
      expires_in: this.lifetimeInSeconds,
    };
  }

  signIn(user: User) {
    const session: Session = { user, refreshToken: newToken(), accessTokens: new Map() };
    this.sessions.push(session);
    return this.grant(session);
  }

  refresh(refreshToken: string) {
    const session = this.sessions.find(
      ({ refreshToken: current, previousRefreshToken }) =>
        current === refreshToken || previousRefreshToken === refreshToken,
    );
    if (!session) return undefined;
    // Say A was swapped for B but the answer got lost: sending A again yields C, B stops working
    // and A stays valid until the access token that came with C is used.
    session.previousRefreshToken = refreshToken;
    session.refreshToken = newToken();
    return this.grant(session);
  }

  private sessionOf(accessToken: string) {
    // An unknown token counts as expiring at 0, so it fails the same test as an expired one.
    return this.sessions.find(({ accessTokens }) => (accessTokens.get(accessToken) ?? 0) > Date.now());
  }

  userOf(accessToken: string): User | undefined {
    const session = this.sessionOf(accessToken);
    // A Map keeps its keys in order of insertion, so the last one is the latest grant.
    const newest = session && [...session.accessTokens.keys()].at(-1);
    if (newest === accessToken) delete session?.previousRefreshToken;
    return session?.user;
  }

  signOut(accessToken: string) {
    const session = this.sessionOf(accessToken);
    this.sessions = this.sessions.filter(other => other !== session);
  }

  forget(user: User) {
    this.sessions = this.sessions.filter(session => session.user !== user);
  }

  expireAccess() {
    // Refresh tokens survive this, so clients can still renew.
    for (const { accessTokens } of this.sessions) accessTokens.clear();
  }

  expireAll() {
    this.sessions = [];
  }
}
