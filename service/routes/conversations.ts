/*
 * Tells the app whether messaging is on and how many conversations are unread, and hands out
 * access to the message hub. The app first gets an address and a token here, then shows that token
 * to the hub's own negotiation.
 */
import type { User } from '../data/accounts';
import { ServiceError } from '../http/errors';
import { get, open, post, type Route } from '../http/router';
import { dataOf } from '../world';

/**
 * Each user starts with an empty list.
 */
export const conversationsOf = dataOf(
  (_: User): { conversationId: string; unreadMessagesCount: number }[] => [],
);

export const conversations: Route[] = [
  get('/conversations/status', ({ world }) => ({ disabled: world.switches.isMessagingDisabled })),
  get('/conversations/summary', ({ user }) => ({
    unreadConversationsCount: conversationsOf(user).filter(
      ({ unreadMessagesCount }) => unreadMessagesCount > 0,
    ).length,
  })),
  post('/conversations/negotiate', ({ world, user, origin }) => ({
    url: `${origin}/hub`,
    accessToken: world.hub.createToken(user.id),
  })),
  // The hub's own negotiation: its token is not the app's.
  open.post('/hub/negotiate', ({ world, headers }) => {
    // A missing header reaches the hub as undefined.
    const answer = world.hub.negotiate(headers.authorization?.replace(/^Bearer /, ''));
    if (!answer) throw new ServiceError(401, 1, 'The hub does not know this token.');
    return answer;
  }),
];
