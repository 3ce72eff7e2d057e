/*
 * Sends truck requests to the service and handles what follows from the answers. Trucks pass
 * through `truckForService` before they are saved or edited. Failures end in a toast, a prompt for
 * a duplicate name, or a question when a truck to be deleted still has posts. Changes then lead to
 * a fresh load of the list.
 */
import { switchMap } from 'rxjs';
import { T, t, type TextKey } from '@/i18n/t';
import type { Services } from '@/network/services';
import { answer, follow } from '@/store/core/effects';
import type { FinishedOutcome } from '@/store/core/outcome';
import { askToDelete, showSimplePrompt } from '@/store/dialog/actions';
import { displayToast } from '@/store/toast/actions';
import { DeleteTruckError, SaveTruckError } from '@/util/domain/truck';
import { ReduxRegistry } from '@/wiring/reduxRegistry';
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

const { savedError, updateError, deleteError } = T.truckScreen.editTruck.toast;
const { duplicateName, truckInUseDelete } = T.common.postTruck.popUps;

/** The user may have left the form before the answer came. */
const tellFailure = ({ error, time }: FinishedOutcome, text: TextKey) =>
  error?.code === SaveTruckError.DuplicateName
    ? showSimplePrompt({ title: t(duplicateName.title), content: t(duplicateName.body) })
    : error && displayToast(t(text), time);

/**
 * Agreeing sends the deletion again with `override`, and its answer comes back through the same
 * effects.
 */
const askToDeleteWithPosts = (id: string) =>
  askToDelete({
    title: t(truckInUseDelete.title),
    content: t(truckInUseDelete.body),
    // Runs when the user presses the button, long after the effect has returned, so it dispatches
    // through the registry.
    onDelete: () => ReduxRegistry.dispatch(deleteTruck(id, true)),
  });

/**
 * For the two fetches switchMap drops an answer that a newer request has overtaken; changes are
 * sent without it, since each answer has to be heard. A save reloads the list however it ended, an
 * edit or a deletion only after a success.
 */
export const truckEffects = ({ clients: { trucks } }: Services) => [
  answer(fetchTrucks, () => trucks.fetchTrucks$(), trucksFetched, switchMap),
  answer(fetchTruck, ({ id }) => trucks.fetchTruck$(id), truckFetched, switchMap),
  answer(saveTruck, ({ truck }) => trucks.createTruck$(truckForService(truck)), truckSaved),
  answer(editTruck, ({ truck }) => trucks.updateTruck$(truckForService(truck)), truckEdited),
  answer(deleteTruck, ({ id, override }) => trucks.deleteTruck$(id, override), truckDeleted),
  follow(truckSaved, ({ outcome }) => tellFailure(outcome, savedError)),
  follow(truckEdited, ({ outcome }) => tellFailure(outcome, updateError)),
  follow(truckDeleted, ({ outcome }) =>
    outcome.id && outcome.error?.httpStatus === DeleteTruckError.TruckInUse
      ? askToDeleteWithPosts(outcome.id)
      : tellFailure(outcome, deleteError),
  ),
  // Also after a failure: the service may have done it without being heard.
  follow(truckSaved, () => fetchTrucks()),
  follow([truckEdited, truckDeleted], ({ outcome }) => outcome.isSuccess && fetchTrucks()),
];
