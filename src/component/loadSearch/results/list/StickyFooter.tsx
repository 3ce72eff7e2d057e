/*
 * Draws two round-ended buttons over the bottom right corner of a list: one sets or removes an
 * alert for the search, the other hands its press to onTopPress. StickyFooter reads the alert
 * setting and mounts AlertToggle when it is on; AlertToggle works out which search is meant and
 * whether it has an alert, and SetAlertButton draws what it is told. The request and the optional
 * stored search pass through StickyFooter untouched.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { SetAlertIcon } from '@/component/loadSearch/save/icons';
import { useSavedSearch } from '@/component/loadSearch/save/useSavedSearch';
import { ColoredBorder } from '@/component/ui/container/containers';
import { useSelector } from '@/component/ui/hooks/store';
import { drawing } from '@/component/ui/icon/drawing';
import { open } from '@/component/ui/icon/open';
import { SvgWrapper } from '@/component/ui/icon/SvgWrapper';
import { SmallBodyBold } from '@/component/ui/text/texts';
import { ColorGroup } from '@/component/ui/theme/colors';
import { ElementSize, Elevation, Spacing } from '@/component/ui/theme/tokens';
import { Touchable } from '@/component/ui/touchable/Touchable';
import { T, t } from '@/i18n/t';
import { searchToSave } from '@/store/loadSearch/core/storedSearches';
import type { PersistentSearch } from '@/store/loadSearch/core/types';
import type { LoadSearchRequest } from '@/util/domain/searchRequest';

const TopArrowIcon = drawing('TopArrowIcon', open('M12 20V5M6 10.5 12 4.5l6 6'));

type SetAlertProps = { isAlertSet: boolean; isBusy?: boolean; onPress: () => void };

/**
 * The label names what a press will do, not the present state: with an alert set it reads as
 * removal. The icon and the orange or gray text show the state itself. Presses are ignored while
 * isBusy is true.
 */
export const SetAlertButton = ({ isAlertSet, isBusy = false, onPress }: SetAlertProps) => {
  const title = t(isAlertSet ? T.common.removeAlert : T.common.setAlert);
  return (
    <ColoredBorder
      backgroundColor={ColorGroup.BLACK_WHITE}
      borderColor={ColorGroup.GRAY_BACKGROUND}
      style={[styles.button, styles.alert]}
    >
      <Touchable
        accessibilityLabel={title}
        colorRipple={ColorGroup.RIPPLE_ORANGE}
        disabled={isBusy}
        onPress={onPress}
        style={styles.touchable}
        testID="sticky_alert"
      >
        <View style={styles.alertContent}>
          <SetAlertIcon isSet={isAlertSet} />
          <SmallBodyBold color={isAlertSet ? ColorGroup.MAIN_ORANGE : ColorGroup.SUBTEXT_GRAY}>
            {title}
          </SmallBodyBold>
        </View>
      </Touchable>
    </ColoredBorder>
  );
};

export const TopButton = ({ onPress }: { onPress: () => void }) => (
  <ColoredBorder
    backgroundColor={ColorGroup.MAIN_GREEN}
    borderColor={ColorGroup.GRAY_BACKGROUND}
    style={[styles.button, styles.top]}
  >
    <Touchable
      accessibilityLabel={t(T.common.top)}
      onPress={onPress}
      style={styles.touchable}
      testID="sticky_top"
    >
      <View style={styles.topContent}>
        <SvgWrapper height={18} stroke={ColorGroup.PALE_WRITING} Svg={TopArrowIcon} width={18} />
        <SmallBodyBold color={ColorGroup.PALE_WRITING} style={styles.topText}>
          {t(T.common.top)}
        </SmallBodyBold>
      </View>
    </Touchable>
  </ColoredBorder>
);

type Props = { request: LoadSearchRequest; search?: PersistentSearch; onTopPress: () => void };

/**
 * A component of its own, so that its hooks run when alerts are active and not otherwise; called
 * behind a condition inside StickyFooter they would break the rules of hooks.
 */
const AlertToggle = ({ request, search }: Omit<Props, 'onTopPress'>) => {
  const shown = searchToSave(request, search);
  const alerts = useSelector(state => state.loadSearch.loadSearchAlerts.entities);
  // An entry counts as an alert as soon as it has a count: 0 still means set, while a missing
  // entry or a missing count means not set.
  const isAlertSet = alerts[shown.id]?.count !== undefined;
  const { toggleAlert, isBusy } = useSavedSearch({
    search: shown,
    isSearchSaved: shown.isSaved,
    isAlertSet,
    alertCount: Object.keys(alerts).length,
  });
  return <SetAlertButton isAlertSet={isAlertSet} isBusy={isBusy} onPress={toggleAlert} />;
};

/** Floats over the end of a scrolled list. */
export const StickyFooter = memo(({ onTopPress, ...search }: Props) => {
  // Undefined while there are no alert settings; then, as with false, the footer shows the top
  // button alone.
  const hasAlerts = useSelector(state => state.settings.alertSettings?.isSearchAlertsActive);
  // box-none keeps the footer's own area from catching touches, so a touch between the buttons
  // reaches the list beneath.
  return (
    <View pointerEvents="box-none" style={styles.footer} testID="sticky_footer">
      {hasAlerts && <AlertToggle {...search} />}
      <TopButton onPress={onTopPress} />
    </View>
  );
});
StickyFooter.displayName = 'StickyFooter';

const { ButtonHeight } = ElementSize;

/**
 * A radius of half the height gives round ends, and the top button, as wide as it is high, becomes
 * a circle. Clipping keeps the ripple within that shape.
 */
const styles = StyleSheet.create({
  footer: { position: 'absolute', right: 0, bottom: 16, flexDirection: 'row' },
  button: {
    height: ButtonHeight,
    borderWidth: 1,
    borderRadius: ButtonHeight / 2,
    overflow: 'hidden',
    elevation: Elevation.Medium,
    boxShadow: '0 2px 6px rgba(0, 0, 0, 0.25)',
  },
  alert: { width: ElementSize.FullscreenMessageIconSize, marginRight: Spacing.InterElementHorizontal },
  top: { width: ButtonHeight, marginRight: Spacing.ScreenSide },
  touchable: { flex: 1, justifyContent: 'center' },
  alertContent: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 4 },
  topContent: { alignItems: 'center' },
  topText: { lineHeight: 13 },
});
