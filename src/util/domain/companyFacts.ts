import type { CompanyCategory } from './business';

export type CompanyAuthorityInfo = {
  /** The entry of type "Broker" is the authority to broker loads. */
  authorities?: { type?: string; status?: string }[];
};

export type CompanyAuthorityLicensing = {
  authorityInfo?: CompanyAuthorityInfo;
  licensingInfo?: unknown;
};

type CreditFigures = { score?: number | null; averageDaysToPay?: number | null };

/** From two credit agencies; either may know nothing. */
export type CompanyCreditInfo = {
  transcredit?: CreditFigures | null;
  vavoravFunding?: CreditFigures | null;
};

/** The person at a broker whom the user writes to. */
export type BrokerContactInfo = {
  companyName?: string;
  firstName?: string;
  lastName?: string;
  phone?: string;
  phoneExtension?: string;
  brokerAuthority?: { status?: string };
  companyCategory?: CompanyCategory;
  /** The MC number. */
  docketNumber?: string | number | null;
  usdotNumber?: string | number | null;
};

export type CarrierContactInfo = { companyName?: string };
