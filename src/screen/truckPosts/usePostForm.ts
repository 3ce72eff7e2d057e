/*
 * Holds the state of one posting form, split between the screen and the store. A request key ties
 * the two together: the form is started under it, and the store's form is returned only while its
 * key matches. Dates come from the trip first and from the date picker's store entry afterwards.
 */
import { useEffect, useState } from 'react';
import { initialValues, type PostedTrip, type TruckPostValues } from '@/component/truckPosts/postValues';
import { useDidUpdate } from '@/component/ui/hooks/rendering';
import { useDispatch, useSelector } from '@/component/ui/hooks/store';
import { useRequestKey } from '@/component/ui/hooks/useOutcome';
import { truckPostingActions } from '@/store/truckPosts/truckPosting';
import { NavigationRoutes } from '@/wiring/routes';

export type PostStart = { values?: TruckPostValues; trip: PostedTrip };

/** The places and days are where their pickers leave them, the rest lives with the screen. */
export const usePostForm = ({ values: firstValues = initialValues, trip }: PostStart) => {
  const dispatch = useDispatch();
  const key = useRequestKey();
  // Keeps the first trip, so a new trip object on a later render does not rerun the effect below
  // and start the form again.
  const [start] = useState(trip);
  const [values, setValues] = useState(firstValues);
  const [dates, setDates] = useState(trip.dates);

  useEffect(() => {
    dispatch(truckPostingActions.startForm(key, start));
  }, [dispatch, key, start]);

  const pickedDates = useSelector(state => state.datePicker.datesMap[NavigationRoutes.EditTruckPost]);
  useDidUpdate(() => {
    if (pickedDates) setDates(pickedDates);
  }, [pickedDates]);

  const form = useSelector(({ truckPosting }) => (truckPosting.key === key ? truckPosting.form : undefined));
  return {
    key,
    /** Absent until this form has started. */
    form,
    trip: { ...(form?.location ?? start), dates },
    clearDates: () => setDates([]),
    values,
    // Merges into the latest values rather than those of the render, so two changes made in a row
    // both survive.
    change: (changes: Partial<TruckPostValues>) => setValues(known => ({ ...known, ...changes })),
    setValues,
  };
};

export type PostForm = ReturnType<typeof usePostForm>;
