/*
 * Runs a private profit calculator for one load, on a local reducer that starts from the
 * calculator state in the store. Trip values flow in from the load, its rate check, fuel price and
 * toll through seedTrip, and MPG comes from the settings. Fee and discount flow the other way,
 * from the local state back to the store. If the rate check brings no fuel price, one is requested
 * separately.
 */
import { useEffect, useMemo, useReducer, useRef } from 'react';
import { useDispatch, useSelector } from '@/component/ui/hooks/store';
import { useKeepAsking } from '@/component/ui/hooks/useNeeds';
import { fetchLoadFuelPrice } from '@/store/loadDetails/actions';
import { isStateUnavailableForFuelPrice, loadInfoOf } from '@/store/loadDetails/selectors';
import {
  changeDispatchFee,
  changeDispatchFeeType,
  changeFuelDiscount,
  clearUnpersistedValues,
  seedTrip,
  setIsFuelDiscounted,
} from '@/store/profit/actions';
import { profitCalculatorReducer } from '@/store/profit/reducer';
import type { Load } from '@/util/domain/load';
import type { ProfitCalculatorState } from '@/util/profit/calculator';
import { tripSeedsOf } from '@/util/profit/seeds';
import { useMPGSetting } from './useMPGSetting';

const withUserValues = (kept: ProfitCalculatorState) =>
  profitCalculatorReducer(kept, clearUnpersistedValues());

/** Fee and discount go with the user to the next load. */
const useKeepUserValues = ({
  dispatchFee,
  isDispatchFeeFlatAmount,
  isFuelDiscountChecked,
  costPerGallonDiscount,
}: ProfitCalculatorState) => {
  // This is the store's dispatch, not the local one. The effects below also run on mount, which
  // writes the starting values back once.
  const dispatch = useDispatch();
  useEffect(() => {
    // An invalid fee stays local, so the store keeps the last valid one. The field calls its
    // messages error, while the change expects errors.
    if (dispatchFee.isValid) dispatch(changeDispatchFee({ ...dispatchFee, errors: dispatchFee.error }));
    // eslint-disable-next-line react-hooks/exhaustive-deps -- only another fee is news
  }, [dispatch, dispatchFee.value]);
  useEffect(() => {
    dispatch(changeDispatchFeeType(isDispatchFeeFlatAmount ? '$' : '%'));
  }, [dispatch, isDispatchFeeFlatAmount]);
  useEffect(() => {
    dispatch(setIsFuelDiscounted(isFuelDiscountChecked));
  }, [dispatch, isFuelDiscountChecked]);
  useEffect(() => {
    if (costPerGallonDiscount.isValid)
      dispatch(changeFuelDiscount({ ...costPerGallonDiscount, errors: costPerGallonDiscount.error }));
    // eslint-disable-next-line react-hooks/exhaustive-deps -- only another discount is news
  }, [dispatch, costPerGallonDiscount.value]);
};

/** A calculator for one load: what is tried here changes neither the tool nor other loads. */
export const useProfitCalculatorState = (load: Load) => {
  const dispatch = useDispatch();
  const kept = useSelector(state => state.profitCalculatorState);
  // The kept state is read for the first render only; later store changes, among them those from
  // useKeepUserValues, do not reset this reducer.
  const [calculatorState, dispatchProfitCalculator] = useReducer(
    profitCalculatorReducer,
    kept,
    withUserValues,
  );
  const info = useSelector(loadInfoOf(load.id));

  // An answer without success is treated like no answer, so the seeds are built without it.
  const rateCheck = info.rateCheck?.success ? info.rateCheck.payload : undefined;
  const fuelPrice = info.fuelPrice?.success ? info.fuelPrice.payload?.price : undefined;
  const toll = info.routeInfo?.toll;
  // The memo keeps the seeds' identity between renders. Without it the effect below would dispatch
  // seedTrip after every render and could overwrite what the user typed.
  const seeds = useMemo(
    () => tripSeedsOf(load, { rateCheck, fuelPrice, toll }),
    [load, rateCheck, fuelPrice, toll],
  );

  // Tells a new load from new seeds for the same load. On mount both IDs match, as the initializer
  // has already cleared the state.
  const shownID = useRef(load.id);
  useEffect(() => {
    // Clearing must come before seeding, or it could wipe the new load's values.
    if (shownID.current !== load.id) dispatchProfitCalculator(clearUnpersistedValues());
    shownID.current = load.id;
    dispatchProfitCalculator(seedTrip(seeds));
  }, [load.id, seeds]);

  const state = load.originLocation?.address?.state;
  // Waits until the rate check has been answered and is not loading, since that answer may supply
  // the price per gallon.
  const needsFuelPrice =
    !seeds.costPerGallon &&
    info.rateCheck !== undefined &&
    !info.isLoadingRateCheck &&
    !!state &&
    !isStateUnavailableForFuelPrice(state);
  /** A price that cannot be had is asked for again when the user looks at the card. */
  const askFuelPrice = () => {
    if (needsFuelPrice && !info.isLoadingFuelPrice) dispatch(fetchLoadFuelPrice(load.id, state));
  };
  useEffect(() => {
    // An answer without success is not undefined, so this effect does not repeat the request;
    // askFuelPrice still can.
    if (info.fuelPrice === undefined) askFuelPrice();
    // eslint-disable-next-line react-hooks/exhaustive-deps -- once for each load and state
  }, [load.id, state, needsFuelPrice]);

  useKeepAsking(() => [needsFuelPrice && fetchLoadFuelPrice(load.id, state)]);

  useMPGSetting(dispatchProfitCalculator);
  useKeepUserValues(calculatorState);
  // isLoading tells of the rate check alone, not of the fuel price.
  return { calculatorState, dispatchProfitCalculator, askFuelPrice, isLoading: info.isLoadingRateCheck };
};
