/*
 * Holds the talks between a user and the brokers behind posted loads, and turns them into the
 * records that the app reads. Each user has one array of live conversation objects, filled with
 * past talks on first use if he has history. New messages are put at the front of a conversation,
 * then pushed to the user's apps together with the new unread count. Much here relies on messages
 * being newest first: sorting, the latest message of a record, and finding what was last said.
 */
import { randomUUID } from 'node:crypto';
import type { ChatAttachment, ChatConversation, ChatMessage } from '../../src/util/domain/conversation';
import type { Load } from '../../src/util/domain/load';
import type { User } from '../data/accounts';
import type { Broker } from '../data/companies';
import type { PostedLoad } from '../data/loads';
import { dataOf, type World } from '../world';
import { pastTalks } from './pastTalks';

type Contact = Broker['contacts'][number];

/**
 * A live object that is changed in place; callers hold the same one that the store holds. Times
 * are milliseconds since the epoch.
 */
export type Conversation = {
  id: string;
  posted: PostedLoad;
  partner: Contact;
  createdBy: string;
  /** The newest first. */
  messages: ChatMessage[];
  isPartnerOnline: boolean;
  partnerSeenAt: number;
  /** Ends the partner's wait for an answer. */
  goOffline?: () => void;
};

/**
 * The contact named on the load, or else the broker's first. Undefined if the broker has no
 * contacts, and then no conversation can be made.
 */
const personOf = ({ load, broker }: PostedLoad) =>
  broker.contacts.find(({ name }) => name === load.dispatchName) ?? broker.contacts[0];

const createConversation = (posted: PostedLoad, createdBy: string, id: string): Conversation | undefined => {
  const partner = personOf(posted);
  return (
    partner && {
      id,
      posted,
      partner,
      createdBy,
      messages: [],
      isPartnerOnline: false,
      partnerSeenAt: Date.now() - 3 * 3_600_000,
    }
  );
};

/**
 * Ids come from the place in the list, so the first talk is 900001. A talk whose load is not on
 * the board is left out without shifting the ids of the others.
 */
const createPastTalks = (world: World, user: User) =>
  pastTalks.flatMap(({ loadId, hoursAgo, lines, unread = 0, isOnline = false }, place) => {
    const posted = world.board.find(loadId);
    const conversation =
      posted && createConversation(posted, user.id, `9${String(place + 1).padStart(5, '0')}`);
    if (!conversation) return [];
    // The time of the last line. Earlier lines lie 4 minutes apart before it: three lines ending
    // an hour ago were sent 68, 64 and 60 minutes ago.
    const end = Date.now() - hoursAgo * 3_600_000;
    conversation.isPartnerOnline = isOnline;
    conversation.partnerSeenAt = end;
    // The lines are written oldest first, numbered in that order and then reversed. With three
    // lines and one unread, only the third can be unread, and only if the broker wrote it.
    conversation.messages = lines
      .map(([who, text, document], index): ChatMessage => ({
        messageId: `${conversation.id}-${index + 1}`,
        text,
        sentAt: new Date(end - (lines.length - 1 - index) * 4 * 60_000).toISOString(),
        sentBy: who === 'carrier' ? user.id : conversation.partner.id,
        read: who === 'carrier' || index < lines.length - unread,
        documents: document ? [{ id: `${conversation.id}-${index + 1}-1`, name: document }] : [],
      }))
      .reverse();
    return [conversation];
  });

const byUser = dataOf((_: World) => new Map<string, Conversation[]>());

/** The most recently changed first. */
export const conversationsOf = (world: World, user: User): Conversation[] => {
  const known = byUser(world).get(user.id) ?? (user.hasHistory ? createPastTalks(world, user) : []);
  // Sorted in place on each call, since a new message changes the order. A conversation without
  // messages falls back to '0', which Node reads as a date in 2000, so it goes to the end.
  known.sort((a, b) => Date.parse(b.messages[0]?.sentAt ?? '0') - Date.parse(a.messages[0]?.sentAt ?? '0'));
  byUser(world).set(user.id, known);
  return known;
};

/** The one with the load's poster, made when there is none. */
export const conversationAbout = (world: World, user: User, posted: PostedLoad) => {
  // This is the stored array, so the push below is what keeps a new conversation. With a copy it
  // would be lost.
  const conversations = conversationsOf(world, user);
  const known = conversations.filter(conversation => conversation.posted.load.id === posted.load.id);
  if (known.length > 0) return known;
  const conversation = createConversation(posted, user.id, randomUUID());
  if (conversation) conversations.push(conversation);
  return conversation ? [conversation] : [];
};

/**
 * The user's own messages are created as read, so this counts what the partner wrote.
 */
export const countUnread = ({ messages }: Conversation) => messages.filter(({ read }) => !read).length;

/** What a load tells of the talks about it. */
export const talksOn = (world: World, user: User, { load }: PostedLoad): Load['conversation'] => {
  const talks = conversationsOf(world, user).filter(({ posted }) => posted.load.id === load.id);
  // True counts talks in which the user has written, false those in which the partner has. A talk
  // with messages from both counts in each; an empty one counts in neither.
  const countWith = (isOwn: boolean) =>
    talks.filter(({ messages }) => messages.some(({ sentBy }) => (sentBy === user.id) === isOwn)).length;
  // The load's own values come first, so the counts replace them. The permission to start a talk
  // is only ever raised to true here; without talks the load's own value stands.
  return {
    ...load.conversation,
    ...(talks.length > 0 && { canInitiateConversation: true }),
    unreadConversationCount: talks.filter(talk => countUnread(talk) > 0).length,
    sentConversationCount: countWith(true),
    receivedConversationCount: countWith(false),
  };
};

export const recordOf = (user: User, conversation: Conversation): ChatConversation => {
  const { id, posted, partner, createdBy, messages } = conversation;
  const { load, broker } = posted;
  // The first word is the first name and the rest the last name. A single word leaves the last
  // name empty.
  const [firstName, ...lastNames] = partner.name.split(' ');
  return {
    conversationId: id,
    createdBy,
    users: [
      {
        userId: user.id,
        firstName: user.firstName,
        lastName: user.lastName,
        company: { name: user.company?.name, companyId: user.company?.id },
      },
      {
        userId: partner.id,
        firstName,
        lastName: lastNames.join(' '),
        company: { name: broker.name, companyId: broker.id },
      },
    ],
    metadata: {
      load: {
        id: load.id,
        postReference: load.postReference,
        originLocation: { address: load.originLocation?.address },
        destinationLocation: { address: load.destinationLocation?.address },
        pickupDateTime: load.pickupDateTime,
      },
    },
    ...(messages[0] && {
      mostRecentMessageId: messages[0].messageId,
      mostRecentMessageDate: messages[0].sentAt,
    }),
    unreadMessagesCount: countUnread(conversation),
  };
};

/** Every app of the user hears what has changed. */
export const tellChange = (world: World, user: User, changed: readonly Conversation[]) => {
  // Counts over all the user's conversations, not just the changed ones. The change must therefore
  // be made before this is called.
  const unread = conversationsOf(world, user).filter(conversation => countUnread(conversation) > 0);
  world.hub.push('UpdatedConversations', { conversationIds: changed.map(({ id }) => id) }, user.id);
  world.hub.push('UpdateConversationCount', { unreadConversationsCount: unread.length }, user.id);
};

type Written = { text?: string; documents?: ChatAttachment[]; clientMessageId?: string };

export const write = (
  world: World,
  user: User,
  conversation: Conversation,
  sentBy: string,
  { text = '', documents = [], clientMessageId }: Written,
): ChatMessage => {
  // Serves both sides: the sender decides whether the message starts as read. The client's own id,
  // if any, goes back in the push and the result.
  const message: ChatMessage = {
    messageId: randomUUID(),
    clientMessageId,
    text,
    sentAt: new Date().toISOString(),
    sentBy,
    read: sentBy === user.id,
    documents,
  };
  // At the front, to keep the newest first. The notice of change comes after it, so that its
  // unread count includes this message.
  conversation.messages.unshift(message);
  world.hub.push('NewMessage', { conversationId: conversation.id, ...message }, user.id);
  tellChange(world, user, [conversation]);
  return message;
};
