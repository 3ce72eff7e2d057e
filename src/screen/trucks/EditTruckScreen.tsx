/*
 * Edits or deletes one truck found by the id in the route. The form shows the stored truck until
 * the user changes something, then a separate draft that can be reset. Saving and deleting are
 * dispatched to the store, and their outcomes come back through it, matched by the truck's id. A
 * successful save is finished by useSavingOutcome, a successful delete by useDeleteOutcome.
 */
import { useState } from 'react';
import { TRUCK_ID, TRUCK_IN_USE_DELETE } from '@/component/trucks/params';
import { draftOf, type TruckDraft, truckFrom } from '@/component/trucks/truckDraft';
import { useDispatch, useSelector } from '@/component/ui/hooks/store';
import { useOutcome } from '@/component/ui/hooks/useOutcome';
import { useHeaderAction } from '@/component/ui/navigation/useHeaderAction';
import { useNavigation, useRouteParams } from '@/component/ui/navigation/useNavigation';
import { T, t } from '@/i18n/t';
import { askToDelete } from '@/store/dialog/actions';
import { displayToast } from '@/store/toast/actions';
import { deleteTruck, editTruck } from '@/store/trucks/actions';
import type { Truck } from '@/util/domain/truck';
import { navigatePop } from '@/wiring/navigateUtil';
import type { NavigationRoutes } from '@/wiring/routes';
import { TruckEditor } from './TruckEditor';
import { useSavingOutcome } from './useSavingOutcome';

type KnownTruck = Truck & { id: string };

const { toast } = T.truckScreen.editTruck;
const { dialogTitle, dialogContent } = T.truckPostingEditScreen.post;
const editedFields = ['displayName', 'equipmentType', 'defaultLength', 'defaultWeight'] as const;

const useDeleteOutcome = (id: string) => {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const afterDelete = useRouteParams<NavigationRoutes.EditTruck>()[TRUCK_IN_USE_DELETE];
  const deleted = useSelector(state => state.userTrucks.deleted);
  useOutcome(deleted, id, ({ isSuccess, time }) => {
    // A failed delete leaves the form open with the draft intact.
    if (!isSuccess) return;
    dispatch(displayToast(t(toast.deleteSuccess), time));
    // A callback from the route takes the place of the pop, so leaving the screen is then up to
    // that callback.
    if (afterDelete) afterDelete();
    else navigatePop(navigation);
  });
};

const EditTruckForm = ({ truck }: { truck: KnownTruck }) => {
  const dispatch = useDispatch();
  const { trucks, isLoading, edited, deleted } = useSelector(state => state.userTrucks);
  const [changedDraft, setChangedDraft] = useState<TruckDraft>();
  // An undefined changedDraft means untouched, so reset only has to clear it to bring the stored
  // values back.
  const draft = changedDraft ?? draftOf(truck);
  const described = truckFrom(draft);
  // Compares the described truck, not the draft. If a length is changed and then set back, all
  // four fields match again and saving is disabled, although changedDraft is still set and the
  // header still offers reset.
  const isChanged = described && editedFields.some(field => described[field] !== truck[field]);

  useSavingOutcome(edited, truck.id, toast.updateSuccess);
  useDeleteOutcome(truck.id);

  const reset = {
    title: t(T.general.reset),
    testID: 'reset_truck',
    onPress: () => setChangedDraft(undefined),
  };
  const remove = {
    title: t(T.general.delete),
    testID: 'delete_truck',
    onPress: () => {
      // Checks for any running delete, not just one of this truck, before asking again.
      if (deleted?.isRunning) return;
      const onDelete = () => dispatch(deleteTruck(truck.id));
      dispatch(askToDelete({ title: t(dialogTitle), content: t(dialogContent), onDelete }));
    },
  };
  // The last truck cannot be deleted from here: with two trucks the header offers delete, with one
  // it offers nothing.
  const unchangedAction = trucks.length > 1 ? remove : undefined;
  useHeaderAction(changedDraft ? reset : unchangedAction);

  return (
    <TruckEditor
      canSave={Boolean(isChanged) && !isLoading}
      draft={draft}
      isSaving={Boolean(edited?.isRunning)}
      onChange={setChangedDraft}
      onSave={() => {
        if (!described || edited?.isRunning) return;
        // Later spreads win: the described fields replace the stored ones, then the status is put
        // back to the stored one.
        dispatch(editTruck({ ...truck, ...described, status: truck.status }));
      }}
      testID="edit_truck"
    />
  );
};

/** Changes the truck it was opened for, whatever becomes of the list meanwhile. */
export const EditTruckScreen = () => {
  const truckId = useRouteParams<NavigationRoutes.EditTruck>()[TRUCK_ID];
  const trucks = useSelector(state => state.userTrucks.trucks);
  // The initializer runs on the first render only, so a truck that leaves the list does not
  // unmount the form and its outcome hooks. The undefined check keeps a truck without an id from
  // matching a route without one.
  const [truck] = useState(() =>
    trucks.find((known): known is KnownTruck => known.id !== undefined && known.id === truckId),
  );
  return truck ? <EditTruckForm truck={truck} /> : null;
};
