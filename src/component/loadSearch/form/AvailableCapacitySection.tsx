/*
 * Shows the truck part of the search form: a title with a link beside it, the trailer types, and
 * the row that opens further filters. Values come from `filters` and changes leave through the
 * callbacks. The one thing kept here is the section's own position, needed to tell the caller
 * where the opened row lies.
 */
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { TappableBoldTextContentDetail } from '@/component/ui/text/tappableTexts';
import { TextSectionTitle } from '@/component/ui/text/texts';
import { ColorGroup } from '@/component/ui/theme/colors';
import { ElementSize, Spacing } from '@/component/ui/theme/tokens';
import { T, t } from '@/i18n/t';
import type { SearchFormFilters } from '@/store/searchForm/types';
import { MoreFilters } from './MoreFilters';
import { TrailerTypeSection } from './truckSections';

type Props = {
  filters: SearchFormFilters;
  isFetchingCount: boolean;
  /** Gets the distance of the opened row from the top of the form, when the section is a child of its scroll area. */
  onMoreFiltersExpand: (y: number) => void;
  onMyTruckPress: () => void;
  onTrailerTypePress: () => void;
  updateFormFields: (fields: Partial<SearchFormFilters>) => void;
};

export const AvailableCapacitySection = ({
  filters,
  isFetchingCount,
  onMoreFiltersExpand,
  onMyTruckPress,
  onTrailerTypePress,
  updateFormFields,
}: Props) => {
  // A ref, not state, since the position is read only when the row opens and a new layout need not
  // cause a render.
  const top = useRef(0);
  return (
    <View
      onLayout={({ nativeEvent }) => {
        // `y` is measured from the parent view, and so is the one `MoreFilters` reports, whose
        // parent is this section. Their sum is the distance from the top of the section's own
        // parent: a section at 400 with the row at 120 inside it reports 520.
        top.current = nativeEvent.layout.y;
      }}
      style={styles.section}
    >
      <View style={styles.title}>
        <TextSectionTitle color={ColorGroup.SUBTEXT_GRAY}>{t(T.loadSearch.truckSpec.title)}</TextSectionTitle>
        <TappableBoldTextContentDetail
          accessibilityLabel={t(T.routing.myTruck)}
          onPress={onMyTruckPress}
          testID="my_truck"
        >
          {t(T.routing.myTruck)}
        </TappableBoldTextContentDetail>
      </View>
      <TrailerTypeSection onTrailerTypePress={onTrailerTypePress} trailerTypes={filters.trailerTypes} />
      <MoreFilters
        filters={filters}
        isFetchingCount={isFetchingCount}
        onExpand={y => onMoreFiltersExpand(top.current + y)}
        updateFormFields={updateFormFields}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  section: { paddingHorizontal: Spacing.ScreenSide, paddingBottom: Spacing.InterSection },
  // Leaves the link room for a thumb, part of it in the gap above.
  title: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    alignItems: 'center',
    minHeight: ElementSize.ButtonHeight,
    marginTop: -Spacing.InterElementVertical,
  },
});
