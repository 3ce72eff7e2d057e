import type { FundingQuote, FundingSteps } from '@/store/partners/types';
import type { DocumentFolder } from '@/util/domain/document';
import type { NavigationRoutes } from '@/wiring/routes';

/** The way of a request for money, as analytics know it. */
export type OfferCode = 'FA' | 'GPF';

/** What a request begins with: one that was sent before, the folder of a load, both, or nothing. */
export type BuilderParams = { quote?: FundingQuote; folder?: DocumentFolder };

/** For the screens that fill one step: `requestKey` names the builder that opened them. */
type StepParams = { requestKey: string };

export type DocumentStep = keyof Pick<
  FundingSteps,
  'rateConfirmation' | 'deliveryDocument' | 'billOfLading' | 'invoiceType'
>;
type DocumentStepParams = StepParams & { offer: OfferCode; step: DocumentStep };

declare module '@/wiring/params' {
  interface RouteParams {
    [NavigationRoutes.FuelAdvanceRequestBuilder]: BuilderParams;
    [NavigationRoutes.GetPaidFasterRequestBuilder]: BuilderParams;
    [NavigationRoutes.GetPaidFasterPaymentScheduleSelector]: StepParams;
    [NavigationRoutes.FuelAdvanceAmountInputStack]: StepParams;
    [NavigationRoutes.FuelAdvanceAmountInput]: StepParams;
    [NavigationRoutes.FuelAdvanceFundingTypeStack]: StepParams;
    [NavigationRoutes.FuelAdvanceFundingType]: StepParams;
    [NavigationRoutes.FuelAdvanceLoadNumberSelectorStack]: StepParams;
    [NavigationRoutes.FuelAdvanceLoadNumberSelector]: StepParams;
    [NavigationRoutes.GetPaidFasterLoadNumberSelectorStack]: StepParams;
    [NavigationRoutes.GetPaidFasterLoadNumberSelector]: StepParams;
    [NavigationRoutes.VavoravFundingDocumentSelectorStack]: DocumentStepParams;
    [NavigationRoutes.VavoravFundingDocumentSelector]: DocumentStepParams;
  }
}
