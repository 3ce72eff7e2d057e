import type { Load } from '../../src/util/domain/load';
import type { User } from '../data/accounts';
import { addOldPosts } from '../data/truckPosts';
import { badRequest, notFound } from '../http/errors';
import { type Fields, flag, isRecord, mergePatched, number, optionalText, text } from '../http/fields';
import { open, type Route } from '../http/router';
import { countNewLoad, setAlertCount } from '../search/storedSearches';
import { sendAlert } from '../talk/alerts';
import { conversationsOf, write } from '../talk/conversations';
import { actAsBroker } from '../talk/negotiations';
import { isSeedName, postLoad, type SeedName, type World } from '../world';
import { pathPattern, type Script } from './script';

/*
 * The control address: what operators, other users and bad luck do to the service. All bodies are JSON.
 *
 * POST   /_control/reset          {seed?}  demo, newcomer, large
 * POST   /_control/answers        {path, method?, times?, delay?} and one of
 *                                 status, code?, title?, message?, actions?, body?, headers?   a made-up answer
 *                                 silent: true          none at all
 *                                 lost: "request"       the connection breaks before anything is done, or
 *                                 lost: "answer"        after it was done
 *                                 "*" in a path stands for anything; with only a delay the usual answer comes late
 * GET    /_control/requests       ?path=   what was received, oldest first; DELETE forgets it
 * PATCH  /_control/switches       see switches.ts: {unavailable: true}, {versionStatus: "Warning"},
 *                                 {named: {"client.maintenancepopup": {idversion: 1, enabled: true, title, description}}}
 * PATCH  /_control/tokens         {expireAccess: true} or {expireAll: true} or {lifetimeInSeconds}
 * PATCH  /_control/users/:email   {isEmailVerified: true} or any other member of a user
 * POST   /_control/loads          {from: "Dallas, TX", to?, age?, ...members of a load}
 * PATCH  /_control/loads/:id      {status: "Deleted"} or any other member
 * POST   /_control/alerts         {email, searchId, count}
 * POST   /_control/conversations/:id        {email, text, document?}: the broker writes; PATCH {email, isOnline}
 * POST   /_control/bids/:loadId           {email, action, price?}: the broker's answer, see actAsBroker
 * POST   /_control/truckalerts    {email, loadId?}
 * POST   /_control/truckposts     {email, times, daysAgo}: posts that are over
 * POST   /_control/hub/events     {target, argument, email?}; /hub/close for good, /hub/drop as a lost network
 * GET    /_control/hub            the statuses that the apps reported; /hub/listeners: the ids of the users connected now
 */
type Controls = { script: Script; reset: (seed?: SeedName) => void };

const userNamed = (world: World, email: string) => {
  const user = world.users.find(candidate => candidate.email === email);
  if (!user) throw notFound(`Nobody signs in as ${email}`);
  return user;
};

const conversationNamed = (world: World, user: User, id?: string) => {
  const conversation = conversationsOf(world, user).find(candidate => candidate.id === id);
  if (!conversation) throw notFound('No such conversation');
  return conversation;
};

const loadWish = ({ from, to, age, ...load }: Fields) => ({
  ...(typeof from === 'string' && { from }),
  ...(typeof to === 'string' && { to }),
  ...(typeof age === 'number' && { age }),
  load: load as Partial<Load>,
});

export const controlRoutes = ({ script, reset }: Controls): Route[] => [
  open.post('/_control/reset', ({ body }) => {
    const seed = optionalText(body, 'seed');
    if (seed !== undefined && !isSeedName(seed)) throw badRequest(`There is no seed "${seed}".`);
    reset(seed);
  }),

  open.post('/_control/answers', ({ body }) => script.add(body)),
  open.get('/_control/requests', ({ query }) => {
    const path = optionalText(query, 'path');
    return script.requests.filter(request => !path || pathPattern(path).test(request.path));
  }),
  open.remove('/_control/requests', () => {
    script.requests = [];
  }),

  open.patch('/_control/switches', ({ world, body }) => {
    const unknown = Object.keys(body).find(name => !(name in world.switches));
    if (unknown) throw badRequest(`There is no switch "${unknown}".`);
    Object.assign(world.switches, mergePatched(world.switches, body));
    const names = [
      ...Object.keys(isRecord(body.named) ? body.named : {}),
      ...('isSearchAlertsActive' in body ? ['load.alerts.active'] : []),
      ...('searchAlertIntervalInSeconds' in body ? ['load.alerts.pollIntervalSecs'] : []),
      ...('isMessagingDisabled' in body ? ['messaging.client'] : []),
    ];
    if (names.length > 0) world.hub.push('SettingsUpdate', { settings: names.map(name => ({ name })) });
    return world.switches;
  }),

  open.patch('/_control/tokens', ({ world, body }) => {
    if (body.lifetimeInSeconds !== undefined)
      world.tokens.lifetimeInSeconds = number(body, 'lifetimeInSeconds');
    if (flag(body, 'expireAccess')) world.tokens.expireAccess();
    if (flag(body, 'expireAll')) world.tokens.expireAll();
  }),

  open.patch('/_control/users/:email', ({ world, params, body }) => {
    const user = userNamed(world, params.email ?? '');
    return Object.assign(user, mergePatched(user, body));
  }),

  open.post('/_control/loads', ({ world, body }) => {
    const posted = postLoad(world, loadWish(body));
    countNewLoad(world, posted);
    return posted.load;
  }),
  open.patch('/_control/loads/:id', ({ world, params, body }) => {
    const changed = world.board.change(params.id ?? '', body);
    if (!changed) throw notFound('No such load');
    return changed.load;
  }),

  open.post('/_control/alerts', ({ world, body }) => {
    setAlertCount(userNamed(world, text(body, 'email')), number(body, 'searchId'), number(body, 'count'));
  }),

  open.post('/_control/conversations/:id', ({ world, params, body }) => {
    const user = userNamed(world, text(body, 'email'));
    const conversation = conversationNamed(world, user, params.id);
    const name = optionalText(body, 'document');
    const written = {
      text: optionalText(body, 'text'),
      documents: name ? [{ id: `${Date.now()}`, name }] : [],
    };
    return write(world, user, conversation, conversation.partner.id, written);
  }),
  open.patch('/_control/conversations/:id', ({ world, params, body }) => {
    const conversation = conversationNamed(world, userNamed(world, text(body, 'email')), params.id);
    conversation.isPartnerOnline = flag(body, 'isOnline') ?? false;
    conversation.partnerSeenAt = Date.now();
  }),
  open.post('/_control/bids/:loadId', ({ world, params, body }) => {
    const user = userNamed(world, text(body, 'email'));
    const price = body.price === undefined ? undefined : number(body, 'price');
    return actAsBroker(world, user, params.loadId ?? '', text(body, 'action'), price);
  }),
  open.post('/_control/truckalerts', ({ world, body }) => {
    const posted =
      world.board.find(optionalText(body, 'loadId') ?? '') ?? postLoad(world, { from: 'Dallas, TX' });
    return sendAlert(world, userNamed(world, text(body, 'email')), posted);
  }),

  open.post('/_control/truckposts', ({ world, body }) =>
    addOldPosts(userNamed(world, text(body, 'email')), number(body, 'times'), number(body, 'daysAgo')),
  ),

  open.get('/_control/hub', ({ world }) => world.hub.statuses),
  open.get('/_control/hub/listeners', ({ world }) => world.hub.listeners),
  open.post('/_control/hub/events', ({ world, body }) => {
    const email = optionalText(body, 'email');
    world.hub.push(text(body, 'target'), body.argument ?? {}, email && userNamed(world, email).id);
  }),
  open.post('/_control/hub/close', ({ world }) => world.hub.close()),
  open.post('/_control/hub/drop', ({ world }) => world.hub.drop()),
];
