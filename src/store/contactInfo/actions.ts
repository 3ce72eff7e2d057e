import { apiAction } from '@/store/core/actions';
import type { BrokerContactInfo, CarrierContactInfo } from '@/util/domain/companyFacts';

/** Both take the id of the user. */
export const fetchCarrierInfo = apiAction<CarrierContactInfo, string>('CONTACT_CARRIER_INFO');
export const fetchBrokerInfo = apiAction<BrokerContactInfo, string>('CONTACT_BROKER_INFO');
