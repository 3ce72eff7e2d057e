import { useEffect, useState } from 'react';
import { initialValues, type PostedTrip, type TruckPostValues } from '@/component/truckPosts/postValues';
import { useDidUpdate } from '@/component/ui/hooks/rendering';
import { useIsFocused } from '@/component/ui/hooks/screenFocus';
import { useDispatch, useSelector } from '@/component/ui/hooks/store';
import { useRequestKey } from '@/component/ui/hooks/useOutcome';
import { selectShownForm, truckPostingActions } from '@/store/truckPosts/truckPosting';
import { NavigationRoutes } from '@/wiring/routes';

export type PostStart = { values?: TruckPostValues; trip: PostedTrip };

/**
 * A form lives as long as its screen. Another one may open over it or in another tab, and the pickers of places and
 * days serve whichever is in view.
 */
export const usePostForm = ({ values: firstValues = initialValues, trip }: PostStart) => {
  const dispatch = useDispatch();
  const key = useRequestKey();
  const isFocused = useIsFocused();
  const [start] = useState(trip);
  const [values, setValues] = useState(firstValues);
  const [dates, setDates] = useState(trip.dates);

  useEffect(() => {
    if (isFocused) dispatch(truckPostingActions.showForm(key, start));
  }, [dispatch, isFocused, key, start]);
  useEffect(
    () => () => {
      dispatch(truckPostingActions.closeForm(key));
    },
    [dispatch, key],
  );

  const isShown = useSelector(state => selectShownForm(state)?.key === key);
  const pickedDates = useSelector(state => state.datePicker.datesMap[NavigationRoutes.EditTruckPost]);
  useDidUpdate(() => {
    if (isShown && pickedDates) setDates(pickedDates);
  }, [pickedDates]);

  const form = useSelector(state => state.truckPosting.forms.find(known => known.key === key)?.form);
  return {
    key,
    form,
    trip: { ...(form?.location ?? start), dates },
    clearDates: () => setDates([]),
    values,
    change: (changes: Partial<TruckPostValues>) => setValues(known => ({ ...known, ...changes })),
    setValues,
  };
};

export type PostForm = ReturnType<typeof usePostForm>;
