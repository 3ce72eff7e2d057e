/*
 * Fetches one contact's details by user id; the caller picks the carrier or broker variant, as
 * each has its own address and answer type.
 */
import { BaseClient } from '@/network/http/apiFacade';
import type { BrokerContactInfo, CarrierContactInfo } from '@/util/domain/companyFacts';
import { path } from './path';

/** The people whom the user writes with. */
export class ContactClient extends BaseClient {
  fetchCarrierInfo$(userId: string) {
    return this.api.get$<CarrierContactInfo>(path`/contacts/${userId}/carrierInfo`);
  }

  fetchBrokerInfo$(userId: string) {
    return this.api.get$<BrokerContactInfo>(path`/contacts/${userId}/brokerInfo`);
  }
}
