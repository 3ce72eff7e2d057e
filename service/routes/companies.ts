/*
 * Serves the brokers of the world as companies that a user can search, inspect and mark, and keeps
 * the user's own company. A broker is looked up by the id in the path, and an unknown one is
 * refused before anything is read or changed. Marks belong to the pair of user and company, so the
 * same broker can be a favorite of one user and hidden for another. Search reads the marks that
 * the patch routes write.
 */
import { randomUUID } from 'node:crypto';
import { CompanyCategory } from '../../src/util/domain/business';
import type { Company, CompanyMarks } from '../../src/util/domain/company';
import { FMCSAAuthorityStatus } from '../../src/util/domain/truck';
import { VerificationPointsTask } from '../../src/util/domain/verification';
import type { User } from '../data/accounts';
import type { Broker } from '../data/companies';
import { badRequest, notFound } from '../http/errors';
import { type Fields, flag, optionalNumber, optionalText, selectFields, text } from '../http/fields';
import { type Call, get, jsonPatch, post, put, type Route } from '../http/router';
import { companyFor, companyMarksOf, marksOn } from '../search/userData';
import { setTaskDone } from '../verificationTasks';

const NO_COMPANY = 110;
const UNKNOWN_NUMBER = 92;

const brokerOf = ({ world, params }: Pick<Call, 'world' | 'params'>): Broker => {
  const broker = world.brokers.find(({ id }) => id === params.id);
  if (!broker) throw notFound('No such company');
  return broker;
};

/** A number that starts with 999 belongs to nobody. */
const checkNumber = (fields: Fields, name: string, register: string) => {
  const value = optionalNumber(fields, name);
  if (value !== undefined && String(value).startsWith('999')) {
    throw notFound(`The ${register} number is not in the register.`, UNKNOWN_NUMBER);
  }
};

const storeCompany = (user: User, body: Fields, id: string): Company => {
  text(body, 'name');
  checkNumber(body, 'usdotNumber', 'USDOT');
  checkNumber(body, 'mcNumber', 'Docket');
  // The id comes last so that one in the body can't replace it. The body takes the place of the
  // whole former record: a field that is not sent again is gone. Both number checks come earlier,
  // so a refused number leaves the former company as it was.
  return (user.company = { ...body, id });
};

const mark = (user: User, id: string, changes: Fields) => {
  // Works on a copy that is stored only at the end, so an unknown name halfway through leaves the
  // stored marks untouched.
  const marks: CompanyMarks = { ...marksOn(user, id) };
  for (const name of Object.keys(changes)) {
    // The marks double as the list of known names, so marksOn has to return an object that holds
    // each mark, even those that are off.
    if (!(name in marks)) throw badRequest(`Companies have no mark "${name}".`);
    marks[name as keyof CompanyMarks] = flag(changes, name) ?? false;
  }
  // Nobody is blocked and a favorite at once: the newer mark counts.
  if (changes.favoriteBroker) marks.hiddenBroker = false;
  // This looks at the change, not at the resulting marks: hiding a favorite clears the favorite,
  // while a change of the onboarded mark alone leaves both as they are.
  if (changes.hiddenBroker) marks.favoriteBroker = false;
  companyMarksOf(user).set(id, marks);
};

/**
 * Pairs the name of a query flag with the mark it asks for. The literal types let the second name
 * index the marks.
 */
const filters = [
  ['isFavoriteBroker', 'favoriteBroker'],
  ['isHiddenBroker', 'hiddenBroker'],
  ['isOnboarded', 'onboarded'],
] as const;

/**
 * The broker authority has to stay first, because brokerInfoOf reads its status by position.
 */
const authorityOf = ({ category }: Broker) => ({
  authorities: [
    {
      type: 'Broker',
      status:
        category === CompanyCategory.ShipperManufacturer
          ? FMCSAAuthorityStatus.None
          : FMCSAAuthorityStatus.Active,
    },
    { type: 'Common', status: FMCSAAuthorityStatus.Inactive },
  ],
});

/** The person at a broker whom the user writes with. */
const brokerInfoOf = ({ world, params }: Call) => {
  const broker = world.brokers.find(({ contacts }) => contacts.some(({ id }) => id === params.userId));
  const person = broker?.contacts.find(({ id }) => id === params.userId);
  if (!broker || !person) throw notFound('No such contact');
  // The first word is the first name and the rest the last name: "Ann van Dyke" gives "Ann" and
  // "van Dyke". A single word leaves the last name empty.
  const [firstName, ...lastNames] = person.name.split(' ');
  return {
    companyName: broker.name,
    firstName,
    lastName: lastNames.join(' '),
    phone: person.phone,
    phoneExtension: person.id.endsWith('-1') ? '204' : undefined,
    brokerAuthority: { status: authorityOf(broker).authorities[0]?.status },
    companyCategory: broker.category,
    docketNumber: broker.brokerMcNumber,
    usdotNumber: broker.usdotNumber,
  };
};

export const companies: Route[] = [
  get('/companies', ({ user }) => {
    if (!user.company) throw notFound('You have no company yet.', NO_COMPANY);
    return user.company;
  }),
  post('/companies', ({ user, body }) => storeCompany(user, body, randomUUID())),
  put('/companies/:id', ({ user, params, body }) => {
    // A user without a company is refused as well, so a company has to be created before it can be
    // replaced.
    if (!user.company?.id || user.company.id !== params.id) throw notFound('This is not your company.');
    setTaskDone(user, VerificationPointsTask.PROFILE);
    return storeCompany(user, body, user.company.id);
  }),
  get('/companies/search/userdata', ({ world, user, query }) => {
    const name = optionalText(query, 'companyName')?.toLowerCase() ?? '';
    // An empty name is part of every name and so matches all brokers. A filter flag that is false
    // or absent filters nothing: isHiddenBroker=false does not leave out the hidden ones.
    const found = world.brokers.filter(
      broker =>
        broker.name.toLowerCase().includes(name) &&
        filters.every(([wish, held]) => !flag(query, wish) || marksOn(user, broker.id)[held]),
    );
    const offset = optionalNumber(query, 'offset') ?? 0;
    // Without a limit the page runs to the end. The total counts all matches, so 45 matches with
    // offset 40 and limit 10 give a page of 5 and a total of 45.
    const page = found.slice(offset, offset + (optionalNumber(query, 'limit') ?? found.length));
    const answer = {
      id: 'brokers',
      companies: page.map(broker => companyFor(user, broker)),
      metadata: {
        totalResultCount: found.length,
        queryTime: 4,
        pageResultCount: page.length,
        currentOffset: offset,
      },
    };
    // The lists need the total beside the companies.
    const fields = optionalText(query, 'fields');
    return selectFields(answer, fields === 'companies' ? undefined : fields);
  }),
  get('/companies/:id', call => companyFor(call.user, brokerOf(call))),
  get('/companies/:id/authority', call => authorityOf(brokerOf(call))),
  get('/companies/:id/authorityAndLicensing', call => {
    const broker = brokerOf(call);
    return {
      authorityInfo: authorityOf(broker),
      licensingInfo: { usdotNumber: broker.usdotNumber, docketNumber: broker.docketNumber, isLicensed: true },
    };
  }),
  get('/companies/:id/insurance', call => {
    // The policy number ends in the last four digits of the USDOT number, without leading zeros:
    // 1234567 gives 4567, and 1230042 gives 42. A broker without a number gets 0.
    const { usdotNumber = 0 } = brokerOf(call);
    return {
      bondInsurance: { amount: 75_000, isOnFile: true },
      policyNumber: `BMC-84-${usdotNumber % 10_000}`,
    };
  }),
  get('/companies/:id/credit', call => {
    // The second rating is derived from the first: a score of 90 and 30 days become 86 and 34.
    const { score, daysToPay } = brokerOf(call).credit;
    return {
      transcredit: { score, averageDaysToPay: daysToPay },
      vavoravFunding: { score: score - 4, averageDaysToPay: daysToPay + 4 },
    };
  }),
  get('/contacts/:userId/brokerInfo', brokerInfoOf),
  get('/contacts/:userId/carrierInfo', ({ world, params }) => {
    // Carriers are looked up among the users, not the brokers. One who has no company yet is
    // answered with an undefined name.
    const carrier = world.users.find(({ id }) => id === params.userId);
    if (!carrier) throw notFound('No such contact');
    return { companyName: carrier.company?.name };
  }),
  jsonPatch('/companies/:id/userdata', call => mark(call.user, brokerOf(call).id, call.body)),
  jsonPatch('/carriers/:id/feedbacks', ({ user, params, body }) => mark(user, params.id ?? '', body)),
];
