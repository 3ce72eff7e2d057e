/*
 * Lets the user pick the region for the load availability form. The choices come from an imported
 * list, and the one whose key is in the store is marked as selected. A tap writes the tapped key
 * to the store and leaves the screen at once, so there is no separate confirm step and no local
 * state.
 */
import { StyleSheet } from 'react-native';
import { useDispatch, useSelector } from '@/component/ui/hooks/store';
import { useNavigation } from '@/component/ui/navigation/useNavigation';
import { SelectionListItem, SelectionListScreen } from '@/component/ui/selection/SelectionListScreen';
import { FontSize } from '@/component/ui/theme/tokens';
import { T, t } from '@/i18n/t';
import { setRegion } from '@/store/loadAvailability/actions';
import { regions } from '@/util/search/availability';
import { navigatePop } from '@/wiring/navigateUtil';

export const RegionSelectorScreen = () => {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const region = useSelector(state => state.loadAvailabilityForm.region);
  return (
    <SelectionListScreen
      data={regions}
      renderItem={({ item: { key, title } }) => (
        <SelectionListItem
          accessibilityLabel={t(title)}
          item={{ title: t(title), isSelected: key === region }}
          onPress={() => {
            // Tapping the region that is already selected dispatches it again and still closes the
            // screen.
            dispatch(setRegion(key));
            navigatePop(navigation);
          }}
          testID={`region_${key}`}
          textStyle={styles.text}
        />
      )}
      title={t(T.moreScreen.loadAvailability.regionSelector)}
    />
  );
};

const styles = StyleSheet.create({ text: { fontSize: FontSize.ContentDetail } });
