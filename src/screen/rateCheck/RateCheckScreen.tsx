/*
 * Lets the user describe a lane and looks up its rate and number of loads with no button to press.
 * The form sections write to the store, a hook watches the filters there and dispatches the
 * requests, and the results part draws whatever comes back. Whenever the content changes its
 * height, the list scrolls to the results. Clearing empties both the form and the rate, from the
 * clear button and also on leaving the screen.
 */
import { useCallback, useEffect, useRef } from 'react';
import { type ScrollView, View } from 'react-native';
import { useClearButton } from '@/component/loadSearch/filters/useClearButton';
import { ColoredScrollView } from '@/component/ui/container/containers';
import { useDispatch, useSelector } from '@/component/ui/hooks/store';
import { useNeeds } from '@/component/ui/hooks/useNeeds';
import { ScreenView } from '@/component/ui/layout/ScreenView';
import { ColorGroup } from '@/component/ui/theme/colors';
import { clearRateCheck, countLaneLoads, fetchRateCheck, resetForm } from '@/store/rateCheck/actions';
import { toAddress } from '@/util/location/convert';
import { getRateCheckSearch } from '@/util/rateCheck/lane';
import { serializeRequest } from '@/util/rateCheck/requests';
import { RateCheckResults } from './RateCheckResults';
import { RateCheckLocationInputs, TruckSpecs } from './sections';

/** Asks by itself as soon as the lane is whole, and again with every change. */
const useLaneRate = () => {
  const dispatch = useDispatch();
  const { selectedEquipment, pickupLocation, dropoffLocation } = useSelector(
    state => state.rateCheckForm.filters,
  );
  const [from, to] = [toAddress(pickupLocation), toAddress(dropoffLocation)];
  // True when both ends are chosen but at least one has no address to ask with. While an end is
  // still missing it is false.
  const hasNoRate = Boolean(pickupLocation && dropoffLocation) && !(from && to);
  // No request goes out for such a lane, so nothing would replace the earlier rate, and it would
  // stand under a lane it does not belong to.
  useEffect(() => {
    if (hasNoRate) dispatch(clearRateCheck());
  }, [dispatch, hasNoRate]);
  // The addresses are derived from the two locations, so the locations are enough as dependencies.
  // An incomplete lane needs nothing and gives an empty list.
  useNeeds(() => {
    if (!pickupLocation || !dropoffLocation || !from || !to) return [];
    // Both the rate and the load count are asked for with this one request, so they describe the
    // same lane and equipment.
    const request = { from, to, equipment: selectedEquipment };
    const search = getRateCheckSearch(selectedEquipment, pickupLocation, dropoffLocation);
    return [fetchRateCheck(request), countLaneLoads(serializeRequest(request), search)];
  }, [selectedEquipment, pickupLocation, dropoffLocation]);
};

/** What any lane pays on the market. */
export const RateCheckScreen = () => {
  const dispatch = useDispatch();
  const hasError = useSelector(state => state.rateCheck.rateCheckError !== undefined);
  const list = useRef<ScrollView>(null);
  // Kept in a ref because a new offset must not cause another render.
  const resultTop = useRef(0);

  // Has to keep its identity between renders. The effect below uses it as its cleanup, and with a
  // new function each time the form would be emptied after every render.
  const clear = useCallback(() => {
    dispatch(resetForm());
    dispatch(clearRateCheck());
  }, [dispatch]);
  useClearButton(!hasError, clear, 'clear_rate_check');
  // Does nothing on mount; it only hands over the cleanup that runs when the screen goes away.
  useEffect(() => clear, [clear]);
  useLaneRate();

  return (
    <ScreenView testID="rate_check">
      <ColoredScrollView
        backgroundColor={ColorGroup.BACKGROUND}
        keyboardShouldPersistTaps="handled"
        onContentSizeChange={() => list.current?.scrollTo({ y: resultTop.current, animated: true })}
        ref={list}
        showsVerticalScrollIndicator={false}
      >
        <TruckSpecs />
        <RateCheckLocationInputs />
        <View
          onLayout={({ nativeEvent }) => {
            // The position is relative to the scrolled content, so it can serve as the scroll
            // offset without conversion.
            resultTop.current = nativeEvent.layout.y;
          }}
        >
          <RateCheckResults />
        </View>
      </ColoredScrollView>
    </ScreenView>
  );
};
