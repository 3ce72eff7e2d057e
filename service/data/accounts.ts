/*
 * Builds the user records that the service can start with. createUser fills in defaults, and the
 * lists differ in what they override: the demo users are verified, belong to one company and have
 * fixed ids, while the newcomer keeps the defaults. The account objects hold the sign-in fields
 * alone and are spread into the users, so the two stay equal.
 */
import { randomUUID } from 'node:crypto';
import { PhoneTypes, Roles } from '../../src/util/domain/application';
import type { Company } from '../../src/util/domain/company';

export type User = {
  id: string;
  contactId: string;
  email: string;
  password: string;
  isEmailVerified: boolean;
  firstName: string;
  lastName: string;
  phone: string;
  phoneExt: string;
  mobile: string;
  primaryPhone: { id: string; lineType: PhoneTypes };
  roles: string[];
  company?: Company;
  appReviewPromptRequired: boolean;
  /** Has used the app before: features fill in saved loads, searches, bids and the like. */
  hasHistory: boolean;
};

type NewUser = Pick<User, 'email' | 'password' | 'firstName' | 'lastName' | 'phone'> & Partial<User>;

/**
 * The given fields are spread last, so they win over the defaults, and a field passed as undefined
 * wipes its default as well.
 */
export const createUser = (fields: NewUser): User => ({
  id: randomUUID(),
  contactId: randomUUID(),
  isEmailVerified: false,
  phoneExt: '',
  mobile: '',
  primaryPhone: { id: randomUUID(), lineType: PhoneTypes.Mobile },
  roles: [Roles.Truckposter, Roles.Messaging, Roles.Company_admin],
  appReviewPromptRequired: false,
  hasHistory: false,
  ...fields,
});

/** For this service only: no other one knows them. */
export const clientCredentials = 'trelvix-local:local';
export const demoAccount = { email: 'demo@trelvix.example', password: 'open-road-66' };
export const colleagueAccount = { email: 'dispatch@trelvix.example', password: 'open-road-67' };
export const newcomerAccount = { email: 'new@trelvix.example', password: 'first-load-1' };

const company: Company = {
  id: '90210',
  name: 'Lone Mesa Hauling',
  usdotNumber: 3_182_446,
  mcNumber: 902_114,
  phone: { number: '9725550142' },
  address: {
    addressLine1: '410 Freight Street',
    city: 'Dallas',
    state: 'TX',
    zipCode: '75201',
    country: 'US',
  },
};

/**
 * Fixed ids stay the same each time the list is made again. Both users share one company object,
 * so a change made in place shows on both.
 */
export const createDemoUsers = (): User[] => [
  createUser({
    ...demoAccount,
    id: '5001',
    contactId: '6001',
    firstName: 'Rosa',
    lastName: 'Calder',
    phone: '9725550143',
    isEmailVerified: true,
    hasHistory: true,
    company,
  }),
  createUser({
    ...colleagueAccount,
    id: '5002',
    contactId: '6002',
    firstName: 'Walt',
    lastName: 'Pruitt',
    phone: '9725550144',
    isEmailVerified: true,
    company,
  }),
];

/**
 * Neither verified nor tied to a company, and with new random ids at each call.
 */
export const createNewcomer = (): User[] => [
  createUser({ ...newcomerAccount, firstName: 'Nell', lastName: 'Abbot', phone: '4145550117' }),
];
