/*
 * Draws a floating button with two looks: a round one with a filled pin when the location is
 * accessible, and a wider one with an outlined pin and a label when it is not. What a press does
 * is left to the caller, in both states.
 */
import { StyleSheet } from 'react-native';
import { useIsLocationAccessible } from '@/component/location/useCurrentLocation';
import { LocationPinIcon } from '@/component/ui/icon/places';
import { SvgWrapper } from '@/component/ui/icon/SvgWrapper';
import { TextBodyBold } from '@/component/ui/text/texts';
import { ColorGroup } from '@/component/ui/theme/colors';
import { ElementSize, Spacing } from '@/component/ui/theme/tokens';
import { CompositeTouchableColored } from '@/component/ui/touchable/CompositeTouchable';
import { T, t } from '@/i18n/t';

/** Says whether the app knows where the phone is. */
export const ShareLocationChip = ({ onPress }: { onPress: () => void }) => {
  const isAccessible = useIsLocationAccessible();
  // The label names the state in words, which matters most for the round form, as that has no
  // text. `circle` comes after `chip` in the style list so that its zero padding wins; when the
  // location is not accessible, the entry is false and is ignored.
  return (
    <CompositeTouchableColored
      accessibilityLabel={t((isAccessible ? T.locationShared : T.shareYourLocation).title)}
      borderColor={ColorGroup.BORDER_GRAY}
      color={ColorGroup.BLACK_WHITE}
      onPress={onPress}
      style={[styles.chip, isAccessible && styles.circle]}
      testID="share_location"
    >
      {isAccessible ? (
        <SvgWrapper Svg={LocationPinIcon} fill={ColorGroup.MAIN_ORANGE} stroke={ColorGroup.MAIN_ORANGE} />
      ) : (
        <>
          <SvgWrapper Svg={LocationPinIcon} fill={ColorGroup.TRANSPARENT} stroke={ColorGroup.SUBTEXT_GRAY} />
          <TextBodyBold color={ColorGroup.SUBTEXT_GRAY}>{t(T.general.share)}</TextBodyBold>
        </>
      )}
    </CompositeTouchableColored>
  );
};

/**
 * The radius is half the height, which rounds the ends of the wide form. With the width equal to
 * the height the same radius gives a full circle: at a height of 48, a radius of 24.
 */
const styles = StyleSheet.create({
  chip: {
    position: 'absolute',
    left: Spacing.ScreenSide,
    bottom: Spacing.InterSection,
    height: ElementSize.ButtonHeight,
    borderWidth: 1,
    borderRadius: ElementSize.ButtonHeight / 2,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: Spacing.InterElementHorizontalSmall,
    paddingHorizontal: Spacing.ElementPaddingHorizontal,
    boxShadow: '0 2px 6px rgba(0, 0, 0, 0.25)',
  },
  circle: { width: ElementSize.ButtonHeight, paddingHorizontal: 0 },
});
