import type { FundingQuotesRequest } from '@/network/clients/vavoravFundingClient';
import type { LastAnswer } from '@/store/core/lastAnswer';
import type { Outcome } from '@/store/core/outcome';
import type { PaginatedListState } from '@/store/core/paginatedList';
import type {
  FuelAdvanceQuote,
  FuelAdvanceRequestSteps,
  GetPaidFasterQuote,
  GetPaidFasterRequestSteps,
  VavoravFundingOption,
} from '@/util/domain/partnerQuote';

/** The wish that a partner gets in touch. */
export type PartnerQuoteRequest = {
  firstName?: string;
  lastName?: string;
  email?: string;
  companyName?: string;
  loadId?: string;
  phone?: { number?: string; extension?: string };
};

export type PartnerQuoteResponse = {
  /** The newest first. */
  quoteResponses?: { date?: string; metadata?: { missingInfo?: string[] } }[];
  metadata?: { totalResultCount?: number };
};

export type PartnerQuoteState = {
  isFetchLoading: boolean;
  /** What the user has asked this partner for before. */
  fetched?: LastAnswer<PartnerQuoteResponse>;
  /** The last request; `missingInfo` names what the partner still has to know. */
  posted?: Outcome & { missingInfo?: string[] };
};

export type LoadQuotesState = { loadID?: string; quotes: readonly unknown[]; isLoading: boolean };

export enum VavoravFundingRegistrationSubmissionStatus {
  SUCCESSFUL = 'SUCCESSFUL',
  MISSING_PHONE_NUMBER = 'MISSING_PHONE_NUMBER',
  ERROR = 'ERROR',
}

export enum VavoravFundingRegistrationStatusError {
  /** The partner does not say whether the user is a client. */
  UNABLE_TO_RETRIEVE_STATUS = 'UNABLE_TO_RETRIEVE_STATUS',
  OTHER = 'OTHER',
}

export type VavoravFundingRegistrationState = {
  isLoadingStatus: boolean;
  /** Integrated: the user is a client of the partner. */
  status: { isTFIntegrated?: boolean; error?: VavoravFundingRegistrationStatusError };
  registrationOptions: { isLoading: boolean; options?: VavoravFundingOption[] };
  submitRegistration?: Outcome & { responseStatus?: VavoravFundingRegistrationSubmissionStatus };
  /** On the phone's clock. */
  previousRegistrationRequest: { isLoading: boolean; previousRequestDate?: string };
};

// Either kind of request fills its own members.
export type FundingQuote = FuelAdvanceQuote & GetPaidFasterQuote;
export type FundingSteps = FuelAdvanceRequestSteps & GetPaidFasterRequestSteps;

export type FundingDraft = { steps: FundingSteps; additionalNotes: string };

/** A request that a builder is open for. */
export type OpenFundingRequest = FundingDraft & {
  /** As the partner has it. Absent for a new one. */
  quote?: FundingQuote;
  /** The list at the opening: what it showed is another request than the one being written. */
  seen?: readonly FundingQuote[];
  sent?: Outcome;
  /** The builder was left while the request was on its way. */
  isLeft?: boolean;
};

/** One request, as it goes out. */
export type FundingAttempt = {
  key: string;
  /** The one that began with it. */
  builder: string;
  folderId: string;
  loadId?: string;
  /** What has gone out since the last answer, the newest last: the partner may have any of it. */
  bodies: Record<string, unknown>[];
  /** What the list held before the first of them. */
  listedIds: string[];
  /** New requests do not go on with it: it changes a listed one, or another builder has heard of it. */
  isTaken: boolean;
  sentAt: number;
};

export type FundingRequestsState = {
  quotes: PaginatedListState<FundingQuote, FundingQuotesRequest>;
  /** The request of each load, if it has one. */
  ofLoads: Record<string, { isLoading: boolean; didFail?: boolean; quote?: FundingQuote }>;
  /** By builder: several can be open, one in each tab. */
  open: Record<string, OpenFundingRequest>;
  unanswered: Record<string, FundingAttempt>;
  /** Funding types, or payment schedules. */
  options: VavoravFundingOption[];
  isLoadingOptions: boolean;
};

declare module '@/store/core/types' {
  interface RootState {
    getPaidFasterQuote: PartnerQuoteState;
    fuelCardQuote: PartnerQuoteState;
    roadsideAssistQuoteState: PartnerQuoteState;
    truckingAuthorityQuoteState: PartnerQuoteState;
    fuelAdvanceQuote: PartnerQuoteState;
    loadQuotes: LoadQuotesState;
    vavoravFundingRegistration: VavoravFundingRegistrationState;
    vavoravFundingQuotes: { hasQuotes: boolean };
    fuelAdvanceRequests: FundingRequestsState;
    getPaidFasterRequests: FundingRequestsState;
  }
}
