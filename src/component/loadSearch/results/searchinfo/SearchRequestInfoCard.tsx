/*
 * Draws a search as a touchable card: optional children first, then the route, then the chips made
 * by searchChipsFrom. SearchRequestInfoCard takes out its own props and hands the rest to
 * SearchCriteria, so a new criteria prop gets there without being named on the way. The
 * accessibility label is put together separately from the same search.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { shouldLimitLocationTextSize } from '@/component/loadSearch/header/criteriaText';
import { RouteLine } from '@/component/loadSearch/header/RouteLine';
import { InputChip } from '@/component/ui/chip/chips';
import { ColorGroup } from '@/component/ui/theme/colors';
import { Spacing } from '@/component/ui/theme/tokens';
import { CompositeTouchableColored } from '@/component/ui/touchable/CompositeTouchable';
import { T, t } from '@/i18n/t';
import type { LoadSearchRequest } from '@/util/domain/searchRequest';
import { displayValueFor } from '@/util/search/locations';
import { searchChipsFrom } from './searchChips';

type CriteriaProps = {
  search: LoadSearchRequest;
  /** Holds the origin to one line. */
  isLocationCompact?: boolean;
  /** The sizes are those of a truck, not limits of a range. */
  shouldUseNonRangedDimensions?: boolean;
};

/**
 * The dimensions flag is turned round on its way to searchChipsFrom: by default the second
 * argument is true, for ranges. The chips are keyed by position, which holds up even when two of
 * them have the same title.
 */
const SearchCriteria = ({
  search,
  isLocationCompact = false,
  shouldUseNonRangedDimensions = false,
}: CriteriaProps) => (
  <>
    <RouteLine
      destinationStyle={styles.sharing}
      originLines={isLocationCompact ? 1 : undefined}
      originStyle={shouldLimitLocationTextSize(search.origin) && styles.sharing}
      search={search}
      testID="search"
    />
    <View style={styles.chips}>
      {searchChipsFrom(search, !shouldUseNonRangedDimensions).map((title, index) => (
        <InputChip key={index} style={styles.chip} title={title} />
      ))}
    </View>
  </>
);

/**
 * Dates are joined with spaces, the parts of a place with commas. The word for unknown stands in
 * when pickupDates is missing; an empty array gives an empty text.
 */
const accessibilityLabelOf = ({ origin, destination, pickupDates }: LoadSearchRequest) =>
  t(T.loadSearch.accessibility.loadSearchResultItem, {
    origin: displayValueFor(origin, true).join(','),
    destination: displayValueFor(destination, true).join(','),
    pickup: pickupDates?.join(' ') ?? t(T.common.unknown),
  });

type Props = CriteriaProps & { onPress: () => void; testID?: string; children?: ReactNode };

/** A search in a few lines; what stands above them comes as the children. */
export const SearchRequestInfoCard = ({ onPress, testID = 'search_info', children, ...criteria }: Props) => (
  <CompositeTouchableColored
    accessibilityLabel={accessibilityLabelOf(criteria.search)}
    color={ColorGroup.BLACK_WHITE}
    onPress={onPress}
    style={styles.card}
    testID={testID}
  >
    {children}
    <SearchCriteria {...criteria} />
  </CompositeTouchableColored>
);

/**
 * With sharing the destination takes the free width, and splits it evenly with the origin when
 * that has the style too.
 */
const styles = StyleSheet.create({
  card: {
    width: '100%',
    paddingHorizontal: Spacing.ScreenSide,
    paddingTop: Spacing.ElementPaddingVertical,
    paddingBottom: Spacing.InterElementVertical,
  },
  sharing: { flex: 1 },
  chips: { flexDirection: 'row', flexWrap: 'wrap', marginTop: Spacing.InterElementVertical },
  chip: { marginBottom: Spacing.InterListElement },
});
