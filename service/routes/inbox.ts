/*
 * Serves two separate kinds of messages: alerts, which can belong to a load, and the internal
 * messages of the user's inbox. Alerts are filtered by answerAlerts and changed one at a time.
 * Internal messages are listed without their content and changed in groups through changeInbox,
 * which alters the stored list itself.
 */
import { MessageAction } from '../../src/util/domain/message';
import { badRequest, notFound } from '../http/errors';
import {
  flag,
  number,
  optionalNumber,
  optionalText,
  record,
  selectFields,
  text,
  texts,
} from '../http/fields';
import { type Call, get, jsonPatch, mergePatch, type Route } from '../http/router';
import { alertsOf, changeAlert } from '../talk/alerts';
import { inboxOf } from '../talk/inbox';
import { postedLoad } from './loads';

const answerAlerts = ({ world, user, query }: Call, loadId?: string) => {
  const types = texts(query, 'messageTypes');
  const read = flag(query, 'read');
  // A missing date parses to NaN, which turns the time filter off. With a date given, an alert
  // that has no time is left out.
  const since = Date.parse(optionalText(query, 'startDate') ?? '');
  // Filters in two steps so that the unread count depends on type and load only. Asking for read
  // alerts still reports how many of the same types are unread.
  const ofTypes = alertsOf(world, user).filter(
    alert => (types.length === 0 || types.includes(alert.type)) && (!loadId || alert.loadId === loadId),
  );
  const found = ofTypes.filter(
    alert =>
      (read === undefined || alert.read === read) &&
      (Number.isNaN(since) || Date.parse(alert.time ?? '') >= since),
  );
  const offset = optionalNumber(query, 'offset') ?? 0;
  const answer = {
    messages: found.slice(offset, offset + (optionalNumber(query, 'limit') ?? found.length)),
    resultCount: found.length,
    unreadMessagesCount: ofTypes.filter(alert => !alert.read).length,
  };
  return selectFields(answer, optionalText(query, 'fields'));
};

const changeInbox = ({ user, body }: Call, isMeant: (guid: string) => boolean) => {
  const patch = record(body, 'patchDocument');
  const messages = inboxOf(user);
  const isDeleted = optionalText(patch, 'status') === MessageAction.delete;
  // A change has to delete or to set the read flag; anything else is refused before a message is
  // touched.
  if (!isDeleted && flag(patch, 'read') === undefined) throw badRequest('This change is unknown.');
  // The filter yields a new array, so removing entries from the stored list does not make the loop
  // skip any.
  for (const message of messages.filter(({ guid }) => isMeant(guid))) {
    if (isDeleted) messages.splice(messages.indexOf(message), 1);
    else message.read = flag(patch, 'read') ?? message.read;
  }
};

export const inbox: Route[] = [
  get('/messages', call => answerAlerts(call)),
  get('/loads/:id/messages', call => answerAlerts(call, postedLoad(call).load.id)),
  jsonPatch('/messages/:id', ({ world, user, params, body }) => {
    const changes = { read: flag(body, 'read'), isDeleted: flag(body, 'deleted') };
    // Fields that were not sent are dropped, so that changeAlert can tell "not given" from false:
    // a body with only read gives an object with only read.
    const given = Object.fromEntries(Object.entries(changes).filter(([, value]) => value !== undefined));
    if (!changeAlert(world, user, params.id ?? '', given)) throw notFound('No such alert.');
  }),

  get('/internalmessages', ({ user, query }) => {
    const start = Number(optionalText(query, 'token') ?? 0);
    // The token is the offset of the next page as text. With 12 messages and a limit of 5 the
    // tokens are "5" and "10", and the third page has none.
    const end = start + number(query, 'limit');
    const all = inboxOf(user);
    return {
      items: all.slice(start, end).map(({ content: _, ...message }) => message),
      hasMore: end < all.length,
      ...(end < all.length && { token: String(end) }),
    };
  }),
  get('/internalmessages/:guid', ({ user, params }) => {
    const message = inboxOf(user).find(({ guid }) => guid === params.guid);
    if (!message) throw notFound('No such message.');
    return message;
  }),
  mergePatch('/internalmessages', call => {
    const ids = texts(call.body, 'ids');
    // Ids that match no message are passed over without an error.
    changeInbox(call, guid => ids.includes(guid));
  }),
  mergePatch('/internalmessages/filter', call => {
    text(record(call.body, 'patchDocument'), 'status');
    const excluded = texts(call.body, 'excludedIds');
    // Turns the choice around: everything but the listed ids is changed, so an empty list means
    // the whole inbox.
    changeInbox(call, guid => !excluded.includes(guid));
  }),
];
