/*
 * Asks the load client for the availability figures and hands the outcome back as an action. A
 * load or broker hidden with success leads to the same request again, built from the form's
 * present choice and marked as a refresh, provided there are figures to renew.
 */
import { switchMap } from 'rxjs';
import type { Services } from '@/network/services';
import { brokersHidden } from '@/store/companies/actions';
import { answer, follow } from '@/store/core/effects';
import type { Epic, RootState } from '@/store/core/types';
import { hideLoadFulfilled } from '@/store/loadDetails/actions';
import * as actions from './actions';

/** The figures count what the user has just hidden, or seen again. */
const countAgain = ({ loadAvailability, loadAvailabilityForm }: RootState) =>
  loadAvailability.loadAvailabilities !== undefined &&
  actions.fetchLoadAvailabilities(loadAvailabilityForm.equipmentTypes, loadAvailabilityForm.region, true);

/**
 * With switchMap a newer request drops the answer to an older one.
 */
export const loadAvailabilityEffects = (services: Services): readonly Epic[] => [
  ...actions.loadAvailabilityInstance.effects(services),
  answer(
    actions.fetchLoadAvailabilities,
    ({ equipmentTypes, sortCategory }) =>
      services.clients.loads.fetchLoadAvailability$(equipmentTypes, sortCategory),
    actions.loadAvailabilitiesFetched,
    switchMap,
  ),
  follow(hideLoadFulfilled, ({ response }, state) => response.success && countAgain(state)),
  follow(brokersHidden, ({ response }, state) => response.success && countAgain(state)),
];
