/*
 * Serves what the app needs around its main work: the maintenance page, the version check, push
 * registrations, release notes, legal texts and feedback. Only the registrations are kept here, in
 * a map for each user with the device id as key; several other handlers just check their input and
 * answer nothing.
 */
import { randomInt } from 'node:crypto';
import { VerificationPointsTask } from '../../src/util/domain/verification';
import type { User } from '../data/accounts';
import { privacyPolicy, termsOfService } from '../data/legalTexts';
import { releaseNotes } from '../data/releaseNotes';
import { notFound } from '../http/errors';
import { type Fields, flag, number, optionalNumber, text } from '../http/fields';
import { get, jsonPatch, open, post, put, Reply, type Route } from '../http/router';
import { setTaskDone } from '../verificationTasks';
import { dataOf } from '../world';

const PUSH_REGISTRATION_UNKNOWN = 22;

const devicesOf = dataOf((_: User) => new Map<string, Fields>());

/**
 * The readers are called for their checks alone and their results dropped. The body is returned
 * whole, so fields not named here are stored as well.
 */
const registration = (body: Fields) => {
  text(body, 'deviceId');
  text(body, 'os');
  flag(body, 'enabled');
  return body;
};

export const MAINTENANCE_PAGE = '/maintenance';

const maintenancePage = `<!doctype html>
<meta name="viewport" content="width=device-width">
<title>Maintenance</title>
<body style="font-family: sans-serif; margin: 3rem 1.5rem; text-align: center">
<h1>We are changing the oil</h1>
<p>Trelvix will be back on the road in a few minutes.</p>`;

/**
 * The handlers of the open routes take no user. The upper bound of randomInt is left out, so
 * service codes run from 100000 to 999999 and have six digits.
 */
export const shell: Route[] = [
  open.get(
    MAINTENANCE_PAGE,
    () => new Reply(maintenancePage, { 'Content-Type': 'text/html; charset=utf-8' }),
  ),
  open.get('/mobilecontrol/checkversion', ({ world, query }) => {
    // The version must be given but does not change the answer, which comes from the switches
    // alone.
    text(query, 'version');
    return { checkStatus: world.switches.versionStatus, updateLink: world.switches.updateLink };
  }),
  put('/settings/notification/:deviceId', ({ user, params, body }) => {
    const deviceId = params.deviceId ?? '';
    // A put only renews a known device. The code lets the app tell this case apart and register
    // with the post, which adds or replaces.
    if (!devicesOf(user).has(deviceId))
      throw notFound('This device is not registered.', PUSH_REGISTRATION_UNKNOWN);
    devicesOf(user).set(deviceId, registration(body));
  }),
  post('/settings/notification', ({ user, body }) => {
    devicesOf(user).set(text(body, 'deviceId'), registration(body));
  }),
  jsonPatch('/settings/locationservices/device', ({ body }) => {
    text(body, 'status');
  }),
  post('/tracking', ({ body }) => {
    text(body, 'tag');
  }),
  get('/clients/updates', ({ query }) => {
    const offset = optionalNumber(query, 'offset') ?? 0;
    // Notes carry an age in days, not a date: 3 days is 72 hours before now, so the release dates
    // move along with the clock.
    const updates = releaseNotes.map(({ version, days, title, content }) => ({
      version,
      releaseDate: new Date(Date.now() - days * 86_400_000).toISOString(),
      title,
      content: `# ${title}\n\n**Version ${version}**\n\n${content}`,
    }));
    // The offset may be left out, the limit is read as required. An offset past the end gives an
    // empty list.
    return { updates: updates.slice(offset, offset + number(query, 'limit')) };
  }),
  open.get('/legal/termsofservice/current', () => ({ text: termsOfService })),
  open.get('/legal/privacypolicy/current', () => ({ text: privacyPolicy })),
  open.post('/support/servicecode', () => ({ serviceCode: String(randomInt(100_000, 1_000_000)) })),

  post('/feedback', ({ user, body }) => {
    text(body, 'content');
    // Only this exact topic completes the task; other topics are accepted without effect.
    if (text(body, 'topic') === 'Document tool review')
      setTaskDone(user, VerificationPointsTask.DOCUMENT_TOOL_REVIEW);
  }),
  post('/feedback/contactus/loadposting/ftp', () => undefined),
  post('/feedback/contactus/loadposting/url', () => undefined),
  post('/feedback/contactus/requestBrokerFeatures', () => undefined),
  post('/loads/file', () => ({ code: 2_020_002 })),
];
