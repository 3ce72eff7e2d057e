import { switchMap } from 'rxjs';
import { T, t, type TextKey } from '@/i18n/t';
import type { Services } from '@/network/services';
import { answer, follow } from '@/store/core/effects';
import type { FinishedOutcome } from '@/store/core/outcome';
import { displayToast } from '@/store/toast/actions';
import {
  deleteTruck,
  editTruck,
  fetchTruck,
  fetchTrucks,
  saveTruck,
  truckDeleted,
  truckEdited,
  truckFetched,
  truckSaved,
  trucksFetched,
} from './actions';
import { truckForService } from './truckSize';

const CONFLICT = 409;
const { savedError, updateError, deleteError } = T.truckScreen.editTruck.toast;

/** The user may have left the form before the answer came. What a conflict asks of him is the form's to say. */
const tellFailure = ({ error, time }: FinishedOutcome, text: TextKey) =>
  error && error.httpStatus !== CONFLICT && displayToast(t(text), time);

export const truckEffects = ({ clients: { trucks } }: Services) => [
  answer(fetchTrucks, () => trucks.fetchTrucks$(), trucksFetched, switchMap),
  answer(fetchTruck, ({ id }) => trucks.fetchTruck$(id), truckFetched, switchMap),
  answer(saveTruck, ({ truck }) => trucks.createTruck$(truckForService(truck)), truckSaved),
  answer(editTruck, ({ truck }) => trucks.updateTruck$(truckForService(truck)), truckEdited),
  answer(deleteTruck, ({ id, override }) => trucks.deleteTruck$(id, override), truckDeleted),
  follow(truckSaved, ({ outcome }) => tellFailure(outcome, savedError)),
  follow(truckEdited, ({ outcome }) => tellFailure(outcome, updateError)),
  follow(truckDeleted, ({ outcome }) => tellFailure(outcome, deleteError)),
  // Also after a failure: the service may have done it without being heard.
  follow(truckSaved, () => fetchTrucks()),
  follow([truckEdited, truckDeleted], ({ outcome }) => outcome.isSuccess && fetchTrucks()),
];
