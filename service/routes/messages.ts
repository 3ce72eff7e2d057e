/*
 * Serves the user's conversations with brokers: listing, reading, writing, read marks, attached
 * documents and the connection to the hub. Routes reach a conversation through conversationOf and
 * a message through messageOf, both of which throw when nothing is found. Read marks are set
 * directly on the messages, after which tellChange reports the conversations. Depending on the
 * isLively switch, writing also calls the broker's answer and negotiating calls enliven.
 */
import { getMimeType } from '../../src/util/misc/mimeType';
import { badRequest, notFound, ServiceError } from '../http/errors';
import { flag, isRecord, number, optionalText, text } from '../http/fields';
import { type Call, get, mergePatch, open, post, Reply, type Route } from '../http/router';
import { createPdf } from '../images/pdf';
import { papersOf } from '../papers/papers';
import { photographPaper } from '../papers/pictures';
import { answerAsBroker } from '../talk/broker';
import {
  conversationAbout,
  conversationsOf,
  countUnread,
  recordOf,
  tellChange,
  write,
} from '../talk/conversations';
import { enliven } from '../talk/enliven';
import { postedLoad } from './loads';

const MAXIMUM_LENGTH = 256;

/**
 * Searches only the conversations of the calling user, so an id from another user's list is
 * answered as unknown.
 */
const conversationOf = ({ world, user, params }: Call) => {
  const conversation = conversationsOf(world, user).find(({ id }) => id === params.id);
  if (!conversation) throw notFound('No such conversation.');
  return conversation;
};

const messageOf = (call: Call) => {
  const message = conversationOf(call).messages.find(({ messageId }) => messageId === call.params.messageId);
  if (!message) throw notFound('No such message.');
  return message;
};

const unreadOf = ({ world, user }: Call) =>
  conversationsOf(world, user).filter(conversation => countUnread(conversation) > 0);

/**
 * A missing value means no documents, but null is refused like any other value that is not a list.
 * Each document needs an id; its name may be missing.
 */
const readDocuments = (value: unknown) => {
  if (value === undefined) return [];
  if (!Array.isArray(value) || !value.every(isRecord))
    throw badRequest('"documents" must be a list of records.');
  return value.map(document => ({ id: text(document, 'id'), name: optionalText(document, 'name') }));
};

export const messages: Route[] = [
  get('/conversations/status', ({ world }) => ({ disabled: world.switches.isMessagingDisabled })),
  get('/conversations/summary', call => ({ unreadConversationsCount: unreadOf(call).length })),
  get('/conversations', call => {
    const { world, user, query } = call;
    const all = flag(query, 'unread') ? unreadOf(call) : conversationsOf(world, user);
    // The token is simply the next start as text. With 45 conversations and a limit of 20, the
    // pages start at 0, "20" and "40"; the last one has isLastPage set and no token.
    const start = Number(optionalText(query, 'token') ?? 0);
    const end = start + number(query, 'limit');
    return {
      conversations: all.slice(start, end).map(conversation => recordOf(user, conversation)),
      isLastPage: end >= all.length,
      ...(end < all.length && { token: String(end) }),
    };
  }),
  get('/conversations/:id', call => recordOf(call.user, conversationOf(call))),
  get('/loads/:id/conversations', call => ({
    conversations: conversationAbout(call.world, call.user, postedLoad(call)).map(conversation =>
      recordOf(call.user, conversation),
    ),
  })),

  get('/conversations/:id/messages', call => ({ messages: conversationOf(call).messages })),
  post('/conversations/:id/messages', call => {
    const { world, user, body } = call;
    const conversation = conversationOf(call);
    const written = {
      text: optionalText(body, 'text') ?? '',
      documents: readDocuments(body.documents),
      clientMessageId: text(body, 'clientMessageId'),
    };
    // Spaces alone count as empty, yet the text is written untrimmed. Documents without text are a
    // valid message.
    if (!written.text.trim() && written.documents.length === 0) throw badRequest('The message is empty.');
    // Exactly 256 characters still pass.
    if (written.text.length > MAXIMUM_LENGTH) throw badRequest('The message is too long.');
    // Asked again because the answer was lost.
    const known = conversation.messages.find(
      ({ clientMessageId }) => clientMessageId === written.clientMessageId,
    );
    // Returning the known id keeps a repeated call from writing the message twice and from calling
    // for a second broker's answer.
    if (known) return { messageId: known.messageId };
    // The user's message is written before the broker is asked to answer, so the reply follows it
    // in the conversation.
    const { messageId } = write(world, user, conversation, user.id, written);
    if (world.switches.isLively) answerAsBroker(world, user, conversation, written.text);
    return { messageId };
  }),
  get('/conversations/:id/user-statuses', call => {
    // A partner who is online counts as active right now; otherwise the time last seen is given.
    const { partner, isPartnerOnline, partnerSeenAt } = conversationOf(call);
    const now = new Date().toISOString();
    return {
      users: [
        { userId: call.user.id, online: true, mostRecentActivity: now },
        {
          userId: partner.id,
          online: isPartnerOnline,
          mostRecentActivity: isPartnerOnline ? now : new Date(partnerSeenAt).toISOString(),
        },
      ],
    };
  }),
  mergePatch('/conversations/:id/messages/:messageId/status', call => {
    const conversation = conversationOf(call);
    const { sentAt } = messageOf(call);
    // A body without the flag means read. An explicit false marks the earlier messages as unread
    // too.
    const isRead = flag(call.body, 'read') ?? true;
    // Who has read a message has read those before it.
    for (const message of conversation.messages) {
      // The user's own messages keep their mark. Messages sent at the same moment as the named one
      // are included.
      if (message.sentBy !== call.user.id && message.sentAt <= sentAt) message.read = isRead;
    }
    tellChange(call.world, call.user, [conversation]);
  }),
  post('/conversations/mark-as-read', call => {
    // Taken before the marks change, since afterwards no conversation would count as unread. The
    // filter in unreadOf also makes a new array, so reversing it below leaves the stored order
    // alone.
    const changed = unreadOf(call);
    for (const message of changed.flatMap(({ messages }) => messages)) message.read = true;
    // The oldest first: each one comes to the top of the app's list.
    if (changed.length > 0) tellChange(call.world, call.user, changed.reverse());
  }),
  get('/conversations/:id/messages/:messageId/documents/:documentId', call => {
    const document = messageOf(call).documents.find(({ id }) => id === call.params.documentId);
    if (!document) throw notFound('No such document.');
    // The type comes from the ending of the name: "scan.jpg" is looked up as "jpg", a missing name
    // as empty text.
    const type = getMimeType(document.name?.split('.').pop() ?? '');
    // The user's own, or one that the broker wrote.
    const content = papersOf(call.world, call.user).files.get(document.id);
    // A function, so that a picture or PDF is made only when no stored file is found.
    const made = () =>
      type.startsWith('image/') ? photographPaper(9) : createPdf(document.name ?? 'Document');
    return new Reply(content ?? made(), { 'Content-Type': type });
  }),

  post('/conversations/negotiate', ({ world, user, origin }) => {
    // Only with the switch on; the answer with address and token is the same either way.
    if (world.switches.isLively) enliven(world, user);
    return { url: `${origin}/hub`, accessToken: world.hub.createToken(user.id) };
  }),
  // The hub's own negotiation: its token is not the app's.
  open.post('/hub/negotiate', ({ world, headers }) => {
    // The hub expects the bare token, so the "Bearer " prefix is cut off. Without the header,
    // undefined is passed, and a missing answer becomes 401.
    const answer = world.hub.negotiate(headers.authorization?.replace(/^Bearer /, ''));
    if (!answer) throw new ServiceError(401, 1, 'The hub does not know this token.');
    return answer;
  }),
];
