/*
 * Supplies the pieces for the two sides of a screen's header: containers that keep the distance to
 * the edge, the back arrow, and the buttons for closing and going back. The close button leaves
 * the screen by itself, after an optional step of the caller's. The back button only reports the
 * press, so its caller must do the navigating.
 */
import { StyleSheet, View, type ViewProps } from 'react-native';
import { RippleIconButton } from '@/component/ui/button/IconButton';
import { BackChevronIcon } from '@/component/ui/icon/arrows';
import { ModalCloseIcon } from '@/component/ui/icon/basic';
import { SvgWrapper } from '@/component/ui/icon/SvgWrapper';
import { Color, ColorGroup, getColor } from '@/component/ui/theme/colors';
import { Spacing } from '@/component/ui/theme/tokens';
import { useTheme } from '@/component/ui/theme/useTheme';
import { T, t } from '@/i18n/t';
import { Device } from '@/platform/device';
import { navigatePop } from '@/wiring/navigateUtil';
import { useNavigation } from './useNavigation';

/**
 * `style` follows the spread, so a style passed in has no effect; the other view props do get
 * through.
 */
export const NavigationHeaderRightContainer = (props: ViewProps) => (
  <View {...props} style={[styles.row, styles.right]} />
);

export const NavigationHeaderLeftContainer = (props: ViewProps) => (
  <View {...props} style={[styles.row, styles.left]} />
);

export const CustomHeaderBackImage = () => {
  const theme = useTheme();
  // Only iOS follows the theme here; elsewhere the arrow has one fixed grey in light and dark.
  const stroke = Device.isiOS ? getColor(theme, ColorGroup.TEXT_GRAY) : Color.GRAY_SHARK;
  return (
    <View style={styles.backImage}>
      <BackChevronIcon stroke={stroke} />
    </View>
  );
};

type PressProps = { onPress: () => void };

/** The caller's own step comes first: the screen is gone after the press. */
export const ModalCustomPressCloseButton = ({ onPress }: Partial<PressProps>) => {
  const theme = useTheme();
  const navigation = useNavigation();
  const color = getColor(theme, ColorGroup.TEXT_GRAY);
  return (
    <NavigationHeaderLeftContainer>
      <RippleIconButton
        accessibilityLabel={t(T.routing.accessibility.createViews.closeButton)}
        icon={<ModalCloseIcon fill={color} stroke={color} />}
        onPress={() => {
          // If this step throws, the pop is not reached and the modal stays open. A promise it
          // returns is not waited for.
          onPress?.();
          navigatePop(navigation);
        }}
        rippleColor={ColorGroup.RIPPLE_GREEN}
        testID="close_modal_button"
      />
    </NavigationHeaderLeftContainer>
  );
};

/**
 * Takes no props, so whatever a header passes to it cannot become a step before closing.
 */
export const ModalHeaderLeftCloseButton = () => <ModalCustomPressCloseButton />;

/**
 * Comes without a margin, for use in a container of the caller's; `HeaderLeftBackButton` adds the
 * usual one.
 */
export const NavigationBackButton = ({ onPress }: PressProps) => (
  <RippleIconButton
    accessibilityLabel={t(T.general.back)}
    icon={<SvgWrapper Svg={BackChevronIcon} stroke={ColorGroup.TEXT_GRAY} />}
    onPress={onPress}
    rippleColor={ColorGroup.RIPPLE_GREEN}
    testID="back_and_action"
  />
);

export const HeaderLeftBackButton = (props: PressProps) => (
  <NavigationHeaderLeftContainer>
    <NavigationBackButton {...props} />
  </NavigationHeaderLeftContainer>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 2 * Spacing.ElementPaddingHorizontal },
  right: { marginRight: Spacing.ScreenSide },
  left: { marginLeft: Spacing.ScreenSide, marginRight: Spacing.InterElementHorizontal },
  backImage: {
    width: 32,
    height: 32,
    justifyContent: 'center',
    paddingLeft: Device.isiOS ? Spacing.NavigationSideHorizontal : 0,
  },
});
