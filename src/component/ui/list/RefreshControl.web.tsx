/*
 * Stands in for pull to refresh with a button above the content. It keeps the props of the phone's
 * control, so the same element can be handed to a list on either platform. The refreshing flag
 * swaps the icon for a spinner and disables the button, so a second press can't start another
 * refresh meanwhile.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { RefreshIcon } from '@/component/ui/icon/arrows';
import { SvgWrapper } from '@/component/ui/icon/SvgWrapper';
import { TextBody } from '@/component/ui/text/texts';
import { ActivityIndicator } from '@/component/ui/theme/ActivityIndicator';
import { ColorGroup } from '@/component/ui/theme/colors';
import { ElementSize } from '@/component/ui/theme/tokens';
import { Touchable } from '@/component/ui/touchable/Touchable';
import { T, t } from '@/i18n/t';
import type { RefreshControlProps } from './RefreshControl.types';

/**
 * When enabled is left out no button is drawn, and the children stand alone.
 */
type Props = RefreshControlProps & { children?: ReactNode };

/** Browsers have no pull to refresh, so a button stands above the list, which comes as the children. */
export const RefreshControl = ({ onRefresh, enabled, refreshing, style, children }: Props) => (
  <View style={style}>
    {enabled && (
      <Touchable
        accessibilityLabel={t(T.general.refresh)}
        disabled={refreshing}
        onPress={onRefresh}
        style={styles.button}
        testID="refresh_button"
      >
        <View style={styles.icon}>
          {refreshing ? (
            <ActivityIndicator testID="refreshing" />
          ) : (
            <SvgWrapper height={18} stroke={ColorGroup.SUBTEXT_GRAY} Svg={RefreshIcon} width={18} />
          )}
        </View>
        <TextBody color={ColorGroup.SUBTEXT_GRAY}>{t(T.general.refresh)}</TextBody>
      </Touchable>
    )}
    {children}
  </View>
);

/**
 * The icon box is 24 wide around an icon of 18, so the label keeps its place when the spinner
 * takes over.
 */
const styles = StyleSheet.create({
  button: {
    height: ElementSize.ButtonHeight,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
  },
  icon: { width: 24, marginRight: 4, alignItems: 'center' },
});
