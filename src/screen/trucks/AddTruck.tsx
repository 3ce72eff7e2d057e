import { useState } from 'react';
import { type TruckDraft, truckFrom } from '@/component/truckform/truckDraft';
import { useDispatch, useSelector } from '@/component/ui/hooks/store';
import { T } from '@/i18n/t';
import { saveTruck } from '@/store/userTrucks/actions';
import { MAX_PLUS_TRUCK_LENGTH, MAX_PLUS_TRUCK_WEIGHT } from '@/util/domain/truck';
import { TruckEditor } from './TruckEditor';
import { useSavingOutcome } from './useSavingOutcome';

const { savedSuccess, savedError } = T.truckScreen.editTruck.toast;

export const AddTruck = () => {
  const dispatch = useDispatch();
  const { isSaving, wasSavedSuccessfuly, savedTime, errorCode, truckId } = useSelector(
    state => state.userTrucks.saved,
  );
  const [isSubmitted, setIsSubmitted] = useState(false);
  const [draft, setDraft] = useState<TruckDraft>({
    length: MAX_PLUS_TRUCK_LENGTH,
    weight: MAX_PLUS_TRUCK_WEIGHT,
  });
  const truck = truckFrom(draft);

  useSavingOutcome(
    // A truck saved from a form that was closed meanwhile is not this one.
    { time: isSubmitted ? savedTime : undefined, isSuccess: wasSavedSuccessfuly, errorCode, truckId },
    { success: savedSuccess, error: savedError },
  );

  return (
    <TruckEditor
      canSave={truck !== undefined}
      draft={draft}
      isSaving={isSaving}
      onChange={setDraft}
      onSave={() => {
        if (!truck || isSaving) return;
        setIsSubmitted(true);
        dispatch(saveTruck(truck));
      }}
      testID="add_truck"
    />
  );
};
