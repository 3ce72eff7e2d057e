/*
 * Draws a search's criteria as two lines: the route, and below it a one-line summary of the other
 * criteria. The same lines serve a screen header with a back button and a standalone card. The
 * header also decides which end of the route gets the spare width, while the card leaves both ends
 * to their natural size. The thin separator is shared with the other headers.
 */
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { ColoredSurface, ColoredView } from '@/component/ui/container/containers';
import { NavigationBackButton } from '@/component/ui/navigation/HeaderButtons';
import { useNavigation } from '@/component/ui/navigation/useNavigation';
import { TextBody } from '@/component/ui/text/texts';
import { ColorGroup } from '@/component/ui/theme/colors';
import { ElementSize, Spacing } from '@/component/ui/theme/tokens';
import type { LoadSearchRequest } from '@/util/domain/searchRequest';
import { navigatePop } from '@/wiring/navigateUtil';
import { criteriaSummaryText, shouldLimitLocationTextSize } from './criteriaText';
import { RouteLine } from './RouteLine';

type Props = { searchRequest: LoadSearchRequest };
type LinesProps = Props & { originStyle?: StyleProp<TextStyle>; destinationStyle?: StyleProp<TextStyle> };

/**
 * Keeps the origin to one line in both uses; the optional styles only settle how the width is
 * divided.
 */
const CriteriaLines = ({ searchRequest, originStyle, destinationStyle }: LinesProps) => (
  <>
    <RouteLine
      destinationStyle={destinationStyle}
      originLines={1}
      originStyle={originStyle}
      search={searchRequest}
      testID="header"
    />
    <TextBody color={ColorGroup.SUBTEXT_GRAY} numberOfLines={1} testID="header_criteria">
      {criteriaSummaryText(searchRequest)}
    </TextBody>
  </>
);

export const LoadSearchHeader = ({ searchRequest }: Props) => {
  const navigation = useNavigation();
  // Exactly one end of the route fills the spare width. An origin of 5 states is over the limit of
  // 4, so it takes the filling style; with 4 states, or a place of another kind, the destination
  // takes it. The other end gets false, which React Native ignores as a style.
  const isOriginLong = shouldLimitLocationTextSize(searchRequest.origin);
  return (
    <ColoredView style={styles.header} testID="load_search_header">
      <NavigationBackButton onPress={() => navigatePop(navigation)} />
      <View style={styles.lines}>
        <CriteriaLines
          destinationStyle={!isOriginLong && styles.filling}
          originStyle={isOriginLong && styles.filling}
          searchRequest={searchRequest}
        />
      </View>
    </ColoredView>
  );
};

/**
 * Passes no styles, so both places take the width of their text and shrink when the line is full.
 */
export const SearchCriteriaSummary = ({ searchRequest }: Props) => (
  <ColoredSurface style={styles.card} testID="search_criteria">
    <CriteriaLines searchRequest={searchRequest} />
  </ColoredSurface>
);

export const HeaderSeparator = ({ backgroundColor }: { backgroundColor: ColorGroup }) => (
  <ColoredView backgroundColor={backgroundColor} style={styles.separator} />
);

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    height: ElementSize.FooterHeight,
    paddingHorizontal: Spacing.ScreenSide,
  },
  lines: { flex: 1, marginLeft: Spacing.ScreenSideAndPaddingHorizontal },
  filling: { flex: 1 },
  card: { paddingHorizontal: Spacing.ScreenSide, paddingVertical: Spacing.InterElementVertical },
  separator: { width: '100%', height: 1 },
});
