import type { CompanyCategory } from './business';

export type PhoneNumber = { number: string; extension?: string };

/** The signed-in user's marks on a company; `hiddenBroker` is the blocked mark. */
export type CompanyMarks = {
  favoriteBroker: boolean;
  favoriteCarrier: boolean;
  hiddenBroker: boolean;
  hiddenCarrier: boolean;
  onboarded: boolean;
};

/** A company as lists, loads and company details carry it; any field may be missing. */
export type Company = {
  id?: string;
  name?: string;
  metaData?: Partial<CompanyMarks>;
  docketNumber?: { prefix?: string; number?: number };
  mcNumber?: number;
  brokerMcNumber?: number;
  usdotNumber?: number;
  address?: {
    addressLine1?: string;
    addressLine2?: string;
    city?: string;
    state?: string;
    zipCode?: string;
    country?: string;
  };
  phone?: Partial<PhoneNumber>;
  fax?: Partial<PhoneNumber>;
  webSite?: string;
  category?: CompanyCategory;
  isTia?: boolean;
  /** Approved in advance for factoring. */
  isOcfp?: boolean;
};
