/*
 * Fetches the contact details of carriers and brokers and keeps them by user id. Both kinds share
 * one entry per user, so each step spreads the old entry to keep the other kind. The id travels
 * with the request and comes back in `done` as `fetchData`.
 */
import { answer } from '@/store/core/effects';
import type { Feature } from '@/store/core/feature';
import { createReducer } from '@/store/core/reducer';
import { fetchBrokerInfo, fetchCarrierInfo } from './actions';
import type { ContactInfoState } from './types';

const contactReducer = createReducer<ContactInfoState>({ contacts: {} }, on => {
  // Clears an earlier failure but keeps the details already known, so they can be shown during a
  // reload.
  on([fetchCarrierInfo, fetchBrokerInfo], ({ contacts }, { data: userId }) => {
    contacts[userId] = { ...contacts[userId], isLoading: true, didLoadingFail: false };
  });
  on(fetchCarrierInfo.done, ({ contacts }, { response, fetchData: userId }) => {
    // A failure keeps the carrier from before, or undefined if there was none.
    const carrier = response.success ? response.payload : contacts[userId]?.carrier;
    contacts[userId] = { ...contacts[userId], carrier, isLoading: false, didLoadingFail: !response.success };
  });
  // Sets the same two flags as the carrier answer, so they tell of whichever came last.
  on(fetchBrokerInfo.done, ({ contacts }, { response, fetchData: userId }) => {
    const broker = response.success ? response.payload : contacts[userId]?.broker;
    contacts[userId] = { ...contacts[userId], broker, isLoading: false, didLoadingFail: !response.success };
  });
});

export const contactInfo: Feature = {
  slices: { contactInfo: contactReducer },
  effects: ({ clients: { contact } }) => [
    answer(fetchCarrierInfo, ({ data }) => contact.fetchCarrierInfo$(data), fetchCarrierInfo.done),
    answer(fetchBrokerInfo, ({ data }) => contact.fetchBrokerInfo$(data), fetchBrokerInfo.done),
  ],
};
