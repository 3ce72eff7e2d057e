/*
 * Puts the origin and destination of a search on one line with an arrow between them. The caller
 * can restyle either place, for instance to let one of them fill the line, and its test id prefix
 * tells several route lines apart.
 */
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { RightArrowIcon } from '@/component/ui/icon/arrows';
import { SvgWrapper } from '@/component/ui/icon/SvgWrapper';
import { TextContentBold } from '@/component/ui/text/texts';
import { ColorGroup } from '@/component/ui/theme/colors';
import { ElementSize, Spacing } from '@/component/ui/theme/tokens';
import type { LoadSearchRequest } from '@/util/domain/searchRequest';
import { getLoadLocationString } from '@/util/load/text';

type Props = {
  search: LoadSearchRequest;
  /** Begins the test ids of both places. */
  testID: string;
  /**
   * Left out, a long origin may wrap; the destination is held to one line regardless.
   */
  originLines?: number;
  /**
   * Applied after the base style, so its values win over those.
   */
  originStyle?: StyleProp<TextStyle>;
  destinationStyle?: StyleProp<TextStyle>;
};

/** Where a search begins and ends, with an arrow between. */
export const RouteLine = ({ search, testID, originLines, originStyle, destinationStyle }: Props) => (
  <View style={styles.line}>
    <TextContentBold
      numberOfLines={originLines}
      style={[styles.place, originStyle]}
      testID={`${testID}_origin`}
    >
      {getLoadLocationString(search.origin)}
    </TextContentBold>
    <SvgWrapper
      height={ElementSize.TextIcon}
      stroke={ColorGroup.MAIN_GREEN}
      style={styles.arrow}
      Svg={RightArrowIcon}
      width={ElementSize.TextIcon}
    />
    <TextContentBold
      numberOfLines={1}
      style={[styles.place, destinationStyle]}
      testID={`${testID}_destination`}
    >
      {getLoadLocationString(search.destination)}
    </TextContentBold>
  </View>
);

/**
 * Text in a React Native row does not shrink by default. Without flexShrink a long origin would
 * push the arrow and the destination out of the row.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center' },
  place: { flexShrink: 1 },
  arrow: { marginHorizontal: Spacing.InterElementHorizontal },
});
