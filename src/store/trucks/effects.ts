import { switchMap } from 'rxjs';
import type { Services } from '@/network/services';
import { answer, follow } from '@/store/core/effects';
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

export const truckEffects = ({ clients: { trucks } }: Services) => [
  answer(fetchTrucks, () => trucks.fetchTrucks$(), trucksFetched, switchMap),
  answer(fetchTruck, ({ id }) => trucks.fetchTruck$(id), truckFetched, switchMap),
  answer(saveTruck, ({ truck }) => trucks.createTruck$(truckForService(truck)), truckSaved),
  answer(editTruck, ({ truck }) => trucks.updateTruck$(truckForService(truck)), truckEdited),
  answer(deleteTruck, ({ id, override }) => trucks.deleteTruck$(id, override), truckDeleted),
  // Also after a failure: the service may have done it without being heard.
  follow(truckSaved, () => fetchTrucks()),
  follow([truckEdited, truckDeleted], ({ outcome }) => outcome.isSuccess && fetchTrucks()),
];
