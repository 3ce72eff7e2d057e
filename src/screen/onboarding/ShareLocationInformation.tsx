/*
 * Explains with a picture, a message and three features what sharing the location is good for. The
 * features come from a table and are drawn in its order, with a line between neighbours. The text
 * and line components are exported too, so that the screen around this content can go on in the
 * same look.
 */
import { Fragment } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { ColoredView } from '@/component/ui/container/containers';
import type { Drawing } from '@/component/ui/icon/drawing';
import { LocationIcon } from '@/component/ui/icon/illustration/badges';
import { PointerIcon } from '@/component/ui/icon/illustration/scenes';
import { LocationSearchTile, NearbyLoadsTile, TruckPostingTile } from '@/component/ui/icon/toolTiles';
import type { TextProps } from '@/component/ui/text/Text';
import { LargeBoldText, TextContent, TextContentBold } from '@/component/ui/text/texts';
import { Color, ColorGroup } from '@/component/ui/theme/colors';
import { FontLineHeight, Spacing } from '@/component/ui/theme/tokens';
import { useDarkMode } from '@/component/ui/theme/useTheme';
import { T, t } from '@/i18n/t';
import { Device } from '@/platform/device';

const { title, message, locationBasedSearch, nearbyLoads, realTimePosting } = T.shareLocation;

/**
 * The title key doubles as the React key of the row, so no two features may share one. The first
 * row has no line above it: three features get two lines, and ShareLocationScreen draws one more
 * below the last.
 */
const features = [
  { texts: locationBasedSearch, Svg: LocationSearchTile },
  { texts: nearbyLoads, Svg: NearbyLoadsTile },
  { texts: realTimePosting, Svg: TruckPostingTile },
];

/**
 * The caller's style comes last in the array, so it can add to the line height or override it.
 */
export const FeatureContentText = ({ style, ...rest }: TextProps) => (
  <TextContent {...rest} style={[styles.text, style]} />
);

export const Line = () => <ColoredView backgroundColor={ColorGroup.BORDER_GRAY} style={styles.line} />;

/**
 * Swaps the colours with the theme: a dark fill with a grey stroke at night, a dark grey fill with
 * a white stroke by day. The tile must therefore accept both fill and stroke.
 */
const FeatureIcon = ({ Svg }: { Svg: Drawing }) =>
  useDarkMode() ? (
    <Svg fill={Color.BACKGROUND_NIGHT} height={36} stroke={Color.GRAY_STEEL} width={36} />
  ) : (
    <Svg fill={Color.GRAY_DARK} height={36} stroke={Color.WHITE} width={36} />
  );

/**
 * A component of its own, so a change of window size, such as a rotation, renders only the picture
 * again. The hook runs on both platforms although only the iOS drawing uses the width, because
 * hooks may not depend on a condition placed before them.
 */
const Picture = () => {
  const { width } = useWindowDimensions();
  return Device.isiOS ? <PointerIcon width={width} /> : <LocationIcon />;
};

/** Why the app would like to know where the phone is. */
export const ShareLocationInformation = () => (
  <>
    <View style={styles.picture}>
      <Picture />
    </View>
    <LargeBoldText accessibilityRole="header" style={styles.title}>
      {t(title)}
    </LargeBoldText>
    <FeatureContentText style={styles.message}>{t(message)}</FeatureContentText>
    {features.map(({ texts, Svg }, index) => (
      <Fragment key={texts.title}>
        {index > 0 && <Line />}
        <View style={styles.feature}>
          <FeatureIcon Svg={Svg} />
          <View style={styles.featureTexts}>
            <TextContentBold>{t(texts.title)}</TextContentBold>
            <FeatureContentText>{t(texts.content)}</FeatureContentText>
          </View>
        </View>
      </Fragment>
    ))}
  </>
);

/**
 * In a feature row the icon keeps its 36 points and the texts take the rest through flex: 1, which
 * makes long texts wrap beside the icon instead of running out of the row.
 */
const styles = StyleSheet.create({
  text: { lineHeight: FontLineHeight.Content },
  line: { height: 1, width: '100%' },
  picture: { alignItems: 'center', marginTop: Spacing.DoubleInterSection },
  title: { textAlign: 'center', marginTop: Spacing.InterSection },
  message: { textAlign: 'center', marginVertical: Spacing.InterElementVertical },
  feature: { flexDirection: 'row', alignItems: 'center', paddingVertical: Spacing.ElementPaddingVertical },
  featureTexts: { flex: 1, marginLeft: Spacing.InterSection },
});
