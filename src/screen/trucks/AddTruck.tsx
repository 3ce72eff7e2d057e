/*
 * Adds a truck from a draft kept in local state. Saving is dispatched under this screen's own
 * request key, and the outcome in the store is matched against that key, so a save begun elsewhere
 * neither shows as running here nor closes this form.
 */
import { useState } from 'react';
import { type TruckDraft, truckFrom } from '@/component/trucks/truckDraft';
import { useDispatch, useSelector } from '@/component/ui/hooks/store';
import { useRequestKey } from '@/component/ui/hooks/useOutcome';
import { T } from '@/i18n/t';
import { saveTruck } from '@/store/trucks/actions';
import { MAX_PLUS_TRUCK_LENGTH, MAX_PLUS_TRUCK_WEIGHT } from '@/util/domain/truck';
import { TruckEditor } from './TruckEditor';
import { useSavingOutcome } from './useSavingOutcome';

const { savedSuccess } = T.truckScreen.editTruck.toast;

export const AddTruck = () => {
  const dispatch = useDispatch();
  const key = useRequestKey();
  const saved = useSelector(state => state.userTrucks.saved);
  const isSaving = saved?.id === key && saved.isRunning;
  const [draft, setDraft] = useState<TruckDraft>({
    length: MAX_PLUS_TRUCK_LENGTH,
    weight: MAX_PLUS_TRUCK_WEIGHT,
  });
  // Undefined while the draft does not yet describe a truck; that also disables the save button.
  const truck = truckFrom(draft);

  useSavingOutcome(saved, key, savedSuccess);

  return (
    <TruckEditor
      canSave={truck !== undefined}
      draft={draft}
      isSaving={isSaving}
      onChange={setDraft}
      onSave={() => {
        // Ignores a press during a running save, which would otherwise send the truck a second
        // time.
        if (!truck || isSaving) return;
        dispatch(saveTruck(truck, key));
      }}
      testID="add_truck"
    />
  );
};
