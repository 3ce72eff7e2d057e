/*
 * Gives the three-dot menu button in two placements: HeaderMoreButton sits in the normal layout,
 * and MoreButton pins the same button to the right edge of its parent.
 */
import { StyleSheet, View } from 'react-native';
import { MoreVerticalIcon } from '@/component/ui/icon/basic';
import { SvgWrapper } from '@/component/ui/icon/SvgWrapper';
import { ColorGroup } from '@/component/ui/theme/colors';
import { Spacing } from '@/component/ui/theme/tokens';
import { T, t } from '@/i18n/t';
import { RippleIconButton, type RippleIconButtonProps } from './IconButton';

type Props = Pick<RippleIconButtonProps, 'testID' | 'onPress' | 'accessibilityLabel' | 'aria-label'>;

/**
 * A caller may replace the label, but icon and ripple colour come last and stay fixed.
 */
export const HeaderMoreButton = (props: Props) => (
  <RippleIconButton
    aria-label={t(T.routing.more)}
    {...props}
    icon={<SvgWrapper Svg={MoreVerticalIcon} fill={ColorGroup.TEXT_GRAY} />}
    rippleColor={ColorGroup.RIPPLE_GREEN}
  />
);

export const MoreButton = (props: Props) => (
  <View style={styles.right}>
    <HeaderMoreButton {...props} />
  </View>
);

/**
 * Taken out of the flow, so neighbours leave no room for it; the full height serves to centre it
 * vertically.
 */
const styles = StyleSheet.create({
  right: {
    position: 'absolute',
    right: 0,
    top: 0,
    height: '100%',
    justifyContent: 'center',
    marginRight: Spacing.ScreenSide,
  },
});
