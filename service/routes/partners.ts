import type { User } from '../data/accounts';
import { easternDate } from '../data/dates';
import { type Fields, optionalText, selectFields, text } from '../http/fields';
import { get, post, type Route } from '../http/router';
import { dataOf } from '../world';

type PartnerRequest = { date: string; metadata: { missingInfo: string[] } };

/** By partner service, the newest first. */
const requestsOf = dataOf((_: User) => new Map<string, PartnerRequest[]>());

const listOf = (user: User, service: string) => requestsOf(user).get(service) ?? [];

const list = (path: string, service: string): Route =>
  get(path, ({ user, query }) => {
    const quoteResponses = listOf(user, service);
    const answer = { quoteResponses, metadata: { totalResultCount: quoteResponses.length } };
    return selectFields(answer, optionalText(query, 'fields'));
  });

const ask = (path: string, service: string): Route =>
  post(path, ({ user, body }: { user: User; body: Fields }) => {
    text(body, 'email');
    const request = {
      date: easternDate(Date.now()),
      metadata: { missingInfo: body.phone || user.phone ? [] : ['PhoneNumber'] },
    };
    requestsOf(user).set(service, [request, ...listOf(user, service)]);
    return { ...request, metadata: { ...request.metadata, totalResultCount: listOf(user, service).length } };
  });

export const partners: Route[] = [
  list('/quotes/fuel/vavoravfunding', 'fuelCard'),
  ask('/quotes/fuel/vavoravfunding', 'fuelCard'),
  list('/quotes/factoring/vavoravfunding', 'factoring'),
  ask('/factoring/vavoravfunding', 'factoring'),
  ask('/quotes/fueladvance/vavoravfunding', 'fuelAdvance'),
  list('/roadsideassistance/zevazizez/quotes', 'roadside'),
  ask('/roadsideassistance/zevazizez/quotes', 'roadside'),
  list('/authoritymanagement/vizeviziv/quotes', 'authority'),
  ask('/authoritymanagement/vizeviziv/quotes', 'authority'),
];
