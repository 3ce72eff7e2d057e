/*
 * Renders the trucks in the store as rows, or a full-screen state when there are none. Choosing
 * and editing are left to the callbacks of the surrounding screen. The only fetch dispatched here
 * is the retry button's.
 */
import { StyleSheet } from 'react-native';
import { useDispatch, useSelector } from '@/component/ui/hooks/store';
import { EmptyMyTruck } from '@/component/ui/icon/illustration/emptyStates';
import { LoadingPage } from '@/component/ui/layout/LoadingPage';
import { ScrollableScreenView } from '@/component/ui/layout/ScreenView';
import { FullScreenMaintenanceMessage, FullScreenMessage } from '@/component/ui/message/FullScreenMessage';
import { TextContentDetail } from '@/component/ui/text/texts';
import { ColorGroup } from '@/component/ui/theme/colors';
import { Spacing } from '@/component/ui/theme/tokens';
import { T, t } from '@/i18n/t';
import { fetchTrucks } from '@/store/trucks/actions';
import type { Truck } from '@/util/domain/truck';
import { TruckItemRow } from './TruckItemRow';

const EmptyTruckPanel = () => (
  <FullScreenMessage
    image={<EmptyMyTruck />}
    subtitle={t(T.common.postTruck.myTruck.noTrucksText)}
    title={t(T.common.postTruck.postForm.myTuck)}
  />
);

/**
 * Tells apart the reasons for an empty list; the order of the tests matters. A successful load
 * shows the empty panel even while a reload runs. Undefined, meaning no result yet, counts as
 * loading, so the error does not flash before the first fetch. What remains is a finished load
 * that failed, which offers a retry.
 */
const NoTrucks = () => {
  const dispatch = useDispatch();
  const { isLoading, didTrucksLoadSuccessfully } = useSelector(state => state.userTrucks);
  if (didTrucksLoadSuccessfully) return <EmptyTruckPanel />;
  if (isLoading || didTrucksLoadSuccessfully === undefined) return <LoadingPage />;
  return <FullScreenMaintenanceMessage onButtonPress={() => dispatch(fetchTrucks())} />;
};

type Props = {
  title?: string;
  hasSelectOption?: boolean;
  /**
   * Called from a row only when hasSelectOption is true; otherwise a tap goes to onPressEdit.
   */
  onPressTruck: (truck: Truck) => void;
  onPressEdit: (truck: Truck) => void;
};

/** The user's trucks. */
export const MyTruckSelect = ({
  title = t(T.truckScreen.editTrucks),
  hasSelectOption = true,
  onPressTruck,
  onPressEdit,
}: Props) => {
  const trucks = useSelector(state => state.userTrucks.trucks);
  // Only an empty list looks at the loading state, so trucks already in the store stay visible
  // during a reload or after a failed one.
  if (!trucks.length) return <NoTrucks />;
  return (
    <ScrollableScreenView testID="my_trucks">
      <TextContentDetail color={ColorGroup.SUBTEXT_GRAY} style={styles.title}>
        {title}
      </TextContentDetail>
      {trucks.map(truck => (
        <TruckItemRow
          key={truck.id}
          hasSelectOption={hasSelectOption}
          onPress={onPressEdit}
          onSelect={onPressTruck}
          truck={truck}
        />
      ))}
    </ScrollableScreenView>
  );
};

const styles = StyleSheet.create({
  title: {
    paddingHorizontal: Spacing.ScreenSide,
    paddingTop: Spacing.InterSection,
    paddingBottom: Spacing.InterElementVertical,
  },
});
