/*
 * Plays the broker's side of a conversation with ready-made sentences. A message from the user is
 * matched against patterns; after a short delay the broker comes online and reads it, and a little
 * later the answer is written through the same function that stores every other message. Brokers
 * can also write unasked.
 */
import type { User } from '../data/accounts';
import { later } from '../later';
import type { World } from '../world';
import { type Conversation, write } from './conversations';

/**
 * The first pattern that matches wins, so the order counts: "Is it still open, and what is the
 * rate?" gets the answer about money.
 */
const answers: readonly (readonly [RegExp, string])[] = [
  [/\b(rate|pay|price|money|\$|dollars?|more)\b|\$\d/i, 'I can go up a little. Send me a bid through the app and I will confirm it right away.'],
  [/\b(still|available|open|covered)\b/i, 'Yes, it is still available. When could you pick up?'],
  [/\b(when|time|pick ?up|appointment|hours?)\b/i, 'The shipper loads from 7 am to 3 pm, first come, first served.'],
  [/\b(weight|pounds|lbs|pallets?|commodity)\b/i, 'Palletised, no touch. The weight on the posting is right.'],
  [/\b(address|where|directions)\b/i, 'You get the address with the rate confirmation.'],
  [/\b(thanks?|thank you|great|perfect)\b/i, 'You are welcome. Safe travels!'],
]; // prettier-ignore

const small = [
  'Got it. Give me a minute, I will ask the shipper.',
  'Works for me. What is your MC number?',
  'All right. Can you send me your setup packet?',
];

const comeOnline = (world: World, conversation: Conversation) => {
  conversation.isPartnerOnline = true;
  // Stops the countdown of an earlier message. Otherwise the old timer would take the broker
  // offline less than 90 seconds after his latest sign of life.
  conversation.goOffline?.();
  conversation.goOffline = later(world, 90, () => {
    conversation.isPartnerOnline = false;
    conversation.partnerSeenAt = Date.now();
  });
};

/** The broker reads, thinks and answers. */
export const answerAsBroker = (world: World, user: User, conversation: Conversation, text: string) => {
  // Chosen now, not when it is sent. Without a match the number of messages decides: with 4 of
  // them, 4 % 3 picks the second sentence.
  const answer =
    answers.find(([question]) => question.test(text))?.[1] ??
    small[conversation.messages.length % small.length];
  later(world, 1.5, () => {
    comeOnline(world, conversation);
    // Messages are stored newest first, so this is the user's latest one when the timer fires.
    const { messageId } = conversation.messages.find(({ sentBy }) => sentBy === user.id) ?? {};
    const users = [{ userId: conversation.partner.id, read: true }];
    world.hub.push('UpdateMessagesState', { messages: [{ messageId, users }] }, user.id);
  });
  // Later than the reading above, so the user sees his message read before the answer arrives.
  later(world, 4, () => write(world, user, conversation, conversation.partner.id, { text: answer }));
};

/** A broker who writes by himself. */
export const writeAsBroker = (world: World, user: User, conversation: Conversation, text: string) => {
  comeOnline(world, conversation);
  return write(world, user, conversation, conversation.partner.id, { text });
};
