import type { Load } from '@/util/domain/load';

/** From which kind of list the load was opened. */
export enum LoadSearchDetailsType {
  LoadSearch = 0,
  Backhaul = 1,
  CompanySearch = 2,
  Standalone = 3,
}

export enum LoadInfoCardType {
  MAIN_CARD,
  MORE_INFO,
  DOCUMENT_STEPPER,
  BACKHAULS,
  RATE_CHECK,
  COMPANY,
  CREDIT_RATING,
  MAP,
  NOTE,
  DOCUMENTS,
  PROFIT_CALCULATOR,
  COMPANY_SEARCH,
}

/** What the page does for its cards. */
type LoadPageActions = {
  /** Told whether the call went through. */
  onLoadCalled: (wasPlaced: boolean) => void;
  onEmailPress: () => void;
  /** Opens the load's progress. */
  onDocumentStepperPress: () => void;
  onNotePress: () => void;
  onManageDocumentsPress: () => void;
};

/** What every card of a load's page is given; most need `load` and `onCollapse` only. */
export type LoadCardProps = LoadPageActions & {
  load: Load;
  /** The load's details are on their way. */
  isLoading: boolean;
  screenType: LoadSearchDetailsType;
  archivingFlowID?: string;
  originUI?: string;
  shouldShowMessageButton: boolean;
  /** For the accordion: the card has opened and wants to be seen. */
  onCollapse: () => void;
  onExtraStopsPress: () => void;
};
