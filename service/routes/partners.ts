/*
 * Takes and lists what users ask of partner services. Advance and factoring requests are tied to a
 * folder and its papers: quotes builds the same four routes for each kind, checked tests the
 * fields and recordOf shapes the answer. Simpler wishes to be contacted are kept by service name
 * and handled by list and ask. Leads for the funding partner are a third list, and can lead to the
 * isFundingIntegrated switch being turned on. The lists are held in memory per user.
 */
import { randomUUID } from 'node:crypto';
import { CustomFolderStatus, type DocumentFolder } from '../../src/util/domain/document';
import type { VavoravFundingOption } from '../../src/util/domain/partnerQuote';
import type { User } from '../data/accounts';
import { easternDate } from '../data/dates';
import { badRequest, notFound } from '../http/errors';
import { type Fields, flag, number, optionalNumber, optionalText, selectFields, text } from '../http/fields';
import { type Call, get, jsonPatch, post, type Route } from '../http/router';
import { later } from '../later';
import { documentOf, folderRecord, papersOf } from '../papers/papers';
import { dataOf, type World } from '../world';
import { postedLoad } from './loads';

const option = (name: string, friendlyName: string): VavoravFundingOption => ({ name, friendlyName });

const truckingCompanyStatuses = [
  option('OwnerOperator', 'I drive my own truck'),
  option('SmallFleet', 'I have 2 to 10 trucks'),
  option('LargeFleet', 'I have more than 10 trucks'),
  option('GettingAuthority', 'I am getting my own authority'),
];
const fundingTypes = [
  option('MoneyCode', 'Money code'),
  option('FuelCard', 'Fuel card'),
  option('BankTransfer', 'Bank transfer'),
];
const paymentSchedules = [
  option('SameDay', 'Same day (for invoices sent before noon)'),
  option('NextDay', 'Within 24 hours'),
];

/**
 * Returns the value only when an option has exactly this name; the error names both field and
 * value.
 */
const oneOf = (fields: Fields, name: string, options: readonly VavoravFundingOption[]) => {
  const value = text(fields, name);
  if (!options.some(known => known.name === value)) throw badRequest(`No ${name} "${value}".`);
  return value;
};

type Lead = { date: string; metadata: { missingInfo: string[] } };
/**
 * The leads route adds to this list in place, so the lookup has to return the same array each
 * time.
 */
const leadsOf = dataOf((_: User): Lead[] => []);

type Kind = 'advance' | 'factoring';
type Request = {
  id: string;
  kind: Kind;
  /** As it was when the request was sent: it may be gone since. */
  folder: DocumentFolder;
  /**
   * Fields that differ by kind, with desiredAmount still as text and papers as ids; recordOf turns
   * them into a number and documents.
   */
  fields: Fields;
  sentAt: number;
  /**
   * Equal to sentAt until the first change. Listings sort by it.
   */
  changedAt: number;
};

const DAY = 86_400_000;

/** What the demo user has asked for so far, by the place of the folder among his. */
const seeded = (world: World, user: User): Request[] => {
  const cabinet = papersOf(world, user);
  // Gives a list of one request, or an empty one when the user has no folder at that place, so
  // callers can spread it without a check.
  const request = (kind: Kind, place: number, daysAgo: number, more: Fields): Request[] => {
    const folder = cabinet.folders[place];
    if (!folder) return [];
    // Takes the first paper of the type in this folder, or empty text when there is none.
    const of = (type: string) =>
      cabinet.papers.find(paper => paper.folderId === folder.id && paper.type === type)?.id ?? '';
    const papers = { rateConfirmationDocumentId: of('RateConfirmation') };
    // The key differs by kind and has to match the names that checked reads, or a later change of
    // the request would miss the paper.
    const bol = { [kind === 'advance' ? 'bolOrPodDocumentId' : 'bolDocumentId']: of('BillOfLading') };
    const at = Date.now() - daysAgo * DAY;
    return [
      {
        id: randomUUID(),
        kind,
        folder: folderRecord(world, cabinet, folder),
        fields: { ...papers, ...bol, ...more },
        sentAt: at,
        changedAt: at,
      },
    ];
  };
  // A request whose folder is gone. The id "f-gone" is meant to match no folder in the cabinet, so
  // recordOf reports the folder as deleted, and without a loadId no load finds this request.
  const unbooked = request('advance', 2, 21, { desiredAmount: '400', fundingType: 'FuelCard' }).map(sent => ({
    ...sent,
    folder: {
      ...sent.folder,
      id: 'f-gone',
      loadId: undefined,
      name: 'Lumber to Denver',
      origState: 'TX',
      destState: 'CO',
    },
  }));
  return user.hasHistory
    ? [
        ...request('advance', 1, 2, { desiredAmount: '850', fundingType: 'MoneyCode' }),
        ...request('factoring', 2, 6, {
          paymentSchedule: 'NextDay',
          tfCreatesInvoice: true,
          specialInstructions: 'Receiver signs on page two.',
        }),
        ...unbooked,
      ]
    : [];
};

/**
 * Keyed by the user object, so a list lives no longer than its user.
 */
const kept = new WeakMap<User, Request[]>();
const requestsOf = ({ world, user }: Call) => {
  // Seeding happens once; afterwards the same array comes back, which lets the routes push to it
  // and change its entries.
  const known = kept.get(user) ?? seeded(world, user);
  kept.set(user, known);
  return known;
};

/** All that the partner needs to pay, taken from a whole request. */
const checked = (call: Call, kind: Kind, fields: Fields): Fields => {
  const { papers } = papersOf(call.world, call.user);
  // Accepts any paper in the user's cabinet, whichever folder it lies in, and returns its id.
  const paper = (name: string) => {
    const id = text(fields, name);
    if (!papers.some(known => known.id === id)) throw notFound(`No document "${id}".`);
    return id;
  };
  const rateConfirmationDocumentId = paper('rateConfirmationDocumentId');
  if (kind === 'advance') {
    const desiredAmount = text(fields, 'desiredAmount');
    // One to four digits without a leading zero, so whole amounts from 1 to 9999: "850" passes,
    // "0850", "10000" and "12.50" do not.
    if (!/^[1-9]\d{0,3}$/.test(desiredAmount)) throw badRequest('Nobody advances such an amount.');
    return {
      desiredAmount,
      fundingType: oneOf(fields, 'fundingType', fundingTypes),
      bolOrPodDocumentId: paper('bolOrPodDocumentId'),
      rateConfirmationDocumentId,
    };
  }
  const tfCreatesInvoice = flag(fields, 'tfCreatesInvoice') ?? false;
  // Built field by field, so anything else in the body is dropped. The invoice is required only
  // when the partner does not write it; a change to tfCreatesInvoice: true therefore also removes
  // an earlier invoiceDocumentId.
  return {
    tfCreatesInvoice,
    specialInstructions: optionalText(fields, 'specialInstructions') ?? '',
    paymentSchedule: oneOf(fields, 'paymentSchedule', paymentSchedules),
    bolDocumentId: paper('bolDocumentId'),
    rateConfirmationDocumentId,
    ...(!tfCreatesInvoice && { invoiceDocumentId: paper('invoiceDocumentId') }),
  };
};

const recordOf = ({ world, user }: Call, request: Request) => {
  const cabinet = papersOf(world, user);
  // Looked up afresh, so a renamed or changed folder shows its present state. The copy kept in the
  // request serves only once the folder is gone.
  const folder = cabinet.folders.find(({ id }) => id === request.folder.id);
  const { desiredAmount, ...fields } = request.fields;
  const documents = Object.entries(fields).flatMap(([name, id]) => {
    // Names ending in DocumentId stand for papers: bolDocumentId leaves as bolDocument with the
    // whole record, or not at all when the paper no longer exists. Other fields pass unchanged.
    if (!name.endsWith('DocumentId')) return [[name, id] as const];
    const paper = cabinet.papers.find(known => known.id === id);
    return paper ? [[name.slice(0, -2), documentOf(cabinet, paper)] as const] : [];
  });
  return {
    id: request.id,
    ...Object.fromEntries(documents),
    ...(desiredAmount !== undefined && { desiredAmount: Number(desiredAmount) }),
    folder: folder
      ? folderRecord(world, cabinet, folder)
      : { ...request.folder, status: CustomFolderStatus.Deleted },
    date: new Date(request.sentAt).toUTCString(),
    lastModifiedOn: new Date(request.changedAt).toUTCString(),
  };
};

const quotes = (kind: Kind, address: string, ofLoad: string): Route[] => [
  get(address, call => {
    const { query } = call;
    // Both kinds share one stored list, hence the filter. It also makes a copy, so sorting does
    // not disturb the order of sending that findLast relies on below.
    const all = requestsOf(call)
      .filter(request => request.kind === kind)
      .sort((a, b) => b.changedAt - a.changedAt);
    const metadata = { totalResultCount: all.length };
    const fields = optionalText(query, 'fields');
    // Answered before the limit is read, so a call for the count alone needs no paging.
    if (fields === 'metadata') return { metadata };
    const offset = optionalNumber(query, 'offset') ?? 0;
    const page = all.slice(offset, offset + number(query, 'limit'));
    return selectFields({ quotes: page.map(request => recordOf(call, request)), metadata }, fields);
  }),
  post(address, call => {
    const { world, user, body } = call;
    const cabinet = papersOf(world, user);
    const folderId = text(body, 'folderId');
    const folder = cabinet.folders.find(({ id }) => id === folderId);
    if (!folder) throw notFound(`No folder "${folderId}".`);
    const now = Date.now();
    // The arguments are worked out before push runs, so a field refused by checked leaves the list
    // as it was.
    requestsOf(call).push({
      id: randomUUID(),
      kind,
      folder: folderRecord(world, cabinet, folder),
      fields: checked(call, kind, body),
      sentAt: now,
      changedAt: now,
    });
  }),
  jsonPatch(`${address}/:id`, call => {
    const request = requestsOf(call).find(({ id }) => id === call.params.id);
    // Covers an unknown id and a request of the other kind in one test.
    if (request?.kind !== kind) throw notFound('No such request.');
    // The change is laid over the old fields and the whole is checked again: { desiredAmount:
    // "500" } keeps the papers and funding type. If an old paper is gone and the change names no
    // new one, this throws and the request stays as it was.
    request.fields = checked(call, kind, { ...request.fields, ...call.body });
    request.changedAt = Date.now();
  }),
  get(ofLoad, call => {
    const { load } = postedLoad(call);
    // The latest sent request wins when a load has several. Without any, the answer is an empty
    // record, not an error.
    const request = requestsOf(call).findLast(
      ({ kind: own, folder }) => own === kind && folder.loadId === load.id,
    );
    return request ? recordOf(call, request) : {};
  }),
];

type Wish = { date: string; metadata: { missingInfo: string[] } };

/** To be called, by partner service; the newest first. */
const wishesOf = dataOf((_: User) => new Map<string, Wish[]>());

/**
 * The empty list is not stored; ask puts the first entry into the map.
 */
const listOf = (user: User, service: string) => wishesOf(user).get(service) ?? [];

const list = (path: string, service: string): Route =>
  get(path, ({ user, query }) => {
    const quoteResponses = listOf(user, service);
    const answer = { quoteResponses, metadata: { totalResultCount: quoteResponses.length } };
    return selectFields(answer, optionalText(query, 'fields'));
  });

const ask = (path: string, service: string): Route =>
  post(path, ({ user, body }: { user: User; body: Fields }) => {
    text(body, 'email');
    // A phone number from the body or the account will do; only without both is it reported as
    // missing.
    const request = {
      date: easternDate(Date.now()),
      metadata: { missingInfo: body.phone || user.phone ? [] : ['PhoneNumber'] },
    };
    wishesOf(user).set(service, [request, ...listOf(user, service)]);
    // Counted after storing, so a third wish answers 3. The count goes into a copy and not into
    // the stored wish.
    return { ...request, metadata: { ...request.metadata, totalResultCount: listOf(user, service).length } };
  });

/**
 * The service name, not the path, ties list and ask together: factoring wishes are sent to one
 * path and read at another.
 */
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

  // Vavorav Funding: who becomes its client, and what money he asks for.
  post('/vavoravfunding/status', ({ world }) => ({ isTFIntegrated: world.switches.isFundingIntegrated })),
  get('/vavoravfunding/leads', ({ user }) => ({ quotes: leadsOf(user) })),
  get('/vavoravFunding/leads/truckingCompanyStatus', () => ({ truckingCompanyStatuses })),
  post('/vavoravfunding/leads', ({ world, user, body }) => {
    // Called only to refuse an unknown status; the value is not kept in the lead.
    oneOf(body, 'truckingCompanyStatus', truckingCompanyStatuses);
    const source = text(body, 'acquisitionChannel');
    if (!['FuelAdvance', 'Factoring', 'FuelCard'].includes(source)) throw badRequest(`No "${source}".`);
    const lead = {
      date: easternDate(Date.now()),
      metadata: { missingInfo: user.phone ? [] : ['PhoneNumber'] },
    };
    // Put in front, so the newest lead is listed first.
    leadsOf(user).unshift(lead);
    if (user.phone && world.switches.isLively)
      later(world, 60, () => {
        // Set on the world, where the status route reads it. This is scheduled only for a user
        // with a phone number, whose lead has nothing missing.
        world.switches.isFundingIntegrated = true;
      });
    return lead;
  }),
  get('/fuelAdvance/vavoravfunding/fundingTypes', () => ({ fundingTypes })),
  get('/factoring/vavoravfunding/paymentSchedules', () => ({ paymentSchedules })),
  ...quotes('advance', '/fueladvance/vavoravfunding/quotes', '/loads/:id/fuelAdvance/vavoravFunding/quote'),
  ...quotes('factoring', '/factoring/vavoravfunding/quotes', '/loads/:id/factoring/vavoravFunding/quote'),
];
