import type { Document, DocumentFolder } from './document';

export const VAVORAV_FUNDING_QUOTES_REQUEST_LIMIT_DEFAULT = 20;
export const VAVORAV_FUNDING_QUOTES_REQUEST_LIMIT_APPENDING = 20;
export const VAVORAV_FUNDING_QUOTES_REQUEST_OFFSET_INCREMENT = 20;

export const DefaultVavoravFundingQuotesRequest = {
  offset: 0,
  limit: VAVORAV_FUNDING_QUOTES_REQUEST_LIMIT_DEFAULT,
  fields: 'all',
};

/** In the missing information of a registration's answer. */
export const TF_REGISTRATION_MISSING_PHONE_NUMBER = 'PhoneNumber';
/** In the missing information of a request's answer. */
export const MISSING_PHONENUMBER = 'PhoneNumber';

export enum FuelAdvanceQuoteSteps {
  desiredAmount = 'desiredAmount',
  fundingType = 'fundingType',
  folder = 'folder',
  rateConfirmation = 'rateConfirmation',
  deliveryDocument = 'deliveryDocument',
  requestSent = 'requestSent',
}

export enum GetPaidFasterQuoteSteps {
  paymentSchedule = 'paymentSchedule',
  folder = 'folder',
  invoiceType = 'invoiceType',
  rateConfirmation = 'rateConfirmation',
  billOfLading = 'billOfLading',
  requestSent = 'requestSent',
}

export enum VavoravFundingRegistrationSource {
  Factoring = 'Factoring',
  FuelCard = 'FuelCard',
  FuelAdvance = 'FuelAdvance',
}

export enum QuoteType {
  Factoring = 'Factoring',
  FuelAdvance = 'FuelAdvance',
  FuelCard = 'FuelCard',
  RoadsideAssist = 'RoadsideAssist',
  TruckingAuthority = 'TruckingAuthority',
}

/** An entry of the partner's option lists; `name` is what a request sends. */
export type VavoravFundingOption = { name: string; friendlyName: string };

/** One without a name for the user shows the one for the service; without that it could not be asked for. */
export const optionsFromService = (
  options: readonly Partial<VavoravFundingOption>[] = [],
): VavoravFundingOption[] =>
  options.flatMap(({ name, friendlyName }) => (name ? { name, friendlyName: friendlyName || name } : []));

export type FuelAdvanceQuote = {
  id: string;
  folder?: DocumentFolder;
  /** Dollars. */
  desiredAmount?: number;
  fundingType?: string;
  rateConfirmationDocument?: Document;
  bolOrPodDocument?: Document;
  date?: string;
  lastModifiedOn?: string;
};

export type GetPaidFasterQuote = {
  id: string;
  folder?: DocumentFolder;
  paymentSchedule?: string;
  /** The partner writes the invoice. */
  tfCreatesInvoice?: boolean;
  invoiceDocument?: Document;
  rateConfirmationDocument?: Document;
  bolDocument?: Document;
  specialInstructions?: string;
  date?: string;
  lastModifiedOn?: string;
};

export type FuelAdvanceRequestSteps = {
  /** As typed. */
  desiredAmount?: string;
  fundingType?: VavoravFundingOption;
  folder?: DocumentFolder;
  rateConfirmation?: Document;
  deliveryDocument?: Document;
  requestSent?: string;
};

type InvoiceType = { isVavoravFundingInvoice: boolean; invoiceDocument?: Document };

export type GetPaidFasterRequestSteps = {
  paymentSchedule?: VavoravFundingOption;
  folder?: DocumentFolder;
  invoiceType?: InvoiceType;
  rateConfirmation?: Document;
  billOfLading?: Document;
  requestSent?: string;
};

export const tfQuoteKeyExtractor = (quote: { id: string }): string => quote.id;

/** Until the partner's options are there, the name that the request was sent with stands for itself. */
export const findFundingOption = (
  options: readonly VavoravFundingOption[],
  name: string | undefined,
): VavoravFundingOption | undefined =>
  options.length === 0 && name ? { name, friendlyName: name } : options.find(option => option.name === name);

/** A listed request back in the form of its builder. */
export const fuelAdvanceQuoteToRequest = (
  quote: FuelAdvanceQuote,
  fundingTypes: readonly VavoravFundingOption[],
): FuelAdvanceRequestSteps => ({
  desiredAmount: quote.desiredAmount == null ? undefined : String(quote.desiredAmount),
  fundingType: findFundingOption(fundingTypes, quote.fundingType),
  folder: quote.folder,
  rateConfirmation: quote.rateConfirmationDocument,
  deliveryDocument: quote.bolOrPodDocument,
  requestSent: quote.lastModifiedOn,
});

/** A listed request back in the form of its builder. */
export const getPaidFasterQuoteToRequest = (
  quote: GetPaidFasterQuote,
  paymentSchedules: readonly VavoravFundingOption[],
): GetPaidFasterRequestSteps => ({
  paymentSchedule: findFundingOption(paymentSchedules, quote.paymentSchedule),
  folder: quote.folder,
  invoiceType:
    quote.invoiceDocument || quote.tfCreatesInvoice
      ? {
          isVavoravFundingInvoice: quote.tfCreatesInvoice ?? false,
          invoiceDocument: quote.invoiceDocument ?? undefined,
        }
      : undefined,
  rateConfirmation: quote.rateConfirmationDocument,
  billOfLading: quote.bolDocument,
  requestSent: quote.lastModifiedOn,
});
