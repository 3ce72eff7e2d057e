/*
 * Describes the contact details kept for each user id, with one pair of loading flags for both
 * kinds.
 */
import type { BrokerContactInfo, CarrierContactInfo } from '@/util/domain/companyFacts';

export type ContactInfoEntry = {
  isLoading: boolean;
  /**
   * Can be true while details from an earlier load are still present.
   */
  didLoadingFail: boolean;
  carrier?: CarrierContactInfo;
  broker?: BrokerContactInfo;
};

export type ContactInfoState = { contacts: Record<string, ContactInfoEntry> };

declare module '@/store/core/types' {
  interface RootState {
    contactInfo: ContactInfoState;
  }
}
