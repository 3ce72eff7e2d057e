/*
 * Draws one alert: its date and kind, a title, the route of the load if it is fully known, and the
 * message text. Whether the alert was read decides the weight of the text and what the menu
 * offers. An alert without load details is covered and cannot be opened, but its menu still works.
 * The component changes nothing itself; opening, deleting and marking as unread are reported to
 * the caller by id.
 */
import { memo } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { GreenTag } from '@/component/ui/badge/tags';
import { BaseListItem, NotAvailableOverlay } from '@/component/ui/list/listItems';
import { HeaderOverflowMenu } from '@/component/ui/list/OverflowMenu';
import { TextBody, TextContentDetail } from '@/component/ui/text/texts';
import { ColorGroup } from '@/component/ui/theme/colors';
import { ElementSize, FontFamily, Spacing } from '@/component/ui/theme/tokens';
import { Touchable } from '@/component/ui/touchable/Touchable';
import { T, t, type TextKey } from '@/i18n/t';
import { displayDate } from '@/util/date/format';
import { NotificationType } from '@/util/domain/lists';
import type { TruckAlertMessage } from '@/util/domain/message';
import { capitalizeCityName } from '@/util/location/text';

/**
 * Two kinds of alert share one label. The map is partial because a type may be any string: one
 * that is not listed gives undefined, and no tag is drawn.
 */
const tags: Partial<Record<string, TextKey>> = {
  [NotificationType.LOAD_ALERT]: T.alerts.alertTypes.loadAlert,
  [NotificationType.LOAD_ALERT_EN_ROUTE]: T.alerts.alertTypes.loadAlert,
  [NotificationType.AUTOMATIC_LOAD_MATCH]: T.alerts.alertTypes.loadMatch,
};

/**
 * Names the sender's company if there is one; otherwise the title is the bare word for a message.
 */
const titleOf = ({ senderCompanyName }: TruckAlertMessage) =>
  senderCompanyName
    ? `${t(T.alerts.message)} ${t(T.general.from)} ${senderCompanyName}`
    : t(T.alerts.message);

const routeOf = ({ loadInfo }: TruckAlertMessage) => {
  const { originAddress: from, destinationAddress: to } = loadInfo ?? {};
  // All four values are needed, or there is no route line: a missing state drops the whole route
  // and does not leave half of one, such as "Dallas, TX to".
  if (!from?.city || !from.state || !to?.city || !to.state) return undefined;
  const place = (city: string, state: string) => `${capitalizeCityName(city)}, ${state}`;
  return `${place(from.city, from.state)} ${t(T.general.to)} ${place(to.city, to.state)}`;
};

type Props = {
  message: TruckAlertMessage;
  /**
   * Gets the load to open and the alert it was opened from.
   */
  onPress: (loadId: string, alertId: string) => void;
  onDelete: (alertId: string) => void;
  onSetUnread: (alertId: string) => void;
  wrapperStyle?: StyleProp<ViewStyle>;
};

export const NotificationListItem = memo(
  ({ message, onPress, onDelete, onSetUnread, wrapperStyle }: Props) => {
    // The load id falls back to an empty string so that onPress is given strings only. What
    // decides whether the card can be pressed is loadInfo, not this id.
    const { id, type, time, text, loadId = '', loadInfo, read: isRead } = message;
    const tag = tags[type];
    const title = titleOf(message);
    const route = routeOf(message);
    const weight = !isRead && styles.bold;
    // Delete is offered for each alert, mark as unread only for one that has been read. An unread
    // alert therefore has a single entry.
    const items = [
      { name: t(T.general.delete), onPress: () => onDelete(id) },
      ...(isRead ? [{ name: t(T.alerts.actions.markUnread), onPress: () => onSetUnread(id) }] : []),
    ];
    // The menu is a sibling of the card, not a child, so disabling the card does not disable the
    // menu. Its container spans the full height of the row; box-none lets touches beside the
    // button pass through to what lies beneath.
    return (
      <BaseListItem isUnread={!isRead} style={wrapperStyle}>
        <View>
          {!loadInfo && <NotAvailableOverlay title={t(T.loadListItem.notAvailable)} />}
          <Touchable
            aria-label={title}
            disabled={!loadInfo}
            onPress={() => onPress(loadId, id)}
            style={styles.card}
            testID={`alert_${id}`}
          >
            <View style={styles.head}>
              {time ? <TextBody color={ColorGroup.SUBTEXT_GRAY}>{displayDate(time)}</TextBody> : null}
              {tag && <GreenTag isRead={isRead} title={t(tag)} />}
            </View>
            <TextContentDetail style={weight} testID="title">
              {title}
            </TextContentDetail>
            {route && (
              <TextContentDetail style={weight} testID="route">
                {route}
              </TextContentDetail>
            )}
            {text ? <TextContentDetail color={ColorGroup.SUBTEXT_GRAY}>{text}</TextContentDetail> : null}
          </Touchable>
        </View>
        <View pointerEvents="box-none" style={styles.menu}>
          <HeaderOverflowMenu containerStyle={styles.button} items={items} testID={`alert_menu_${id}`} />
        </View>
      </BaseListItem>
    );
  },
);
// Set by hand because memo wraps an arrow function without a name.
NotificationListItem.displayName = 'NotificationListItem';

/**
 * The right padding of the card is the width of an icon button plus the usual side margin. It
 * keeps long texts from running under the menu, which is positioned absolutely and so takes no
 * room in the layout.
 */
const styles = StyleSheet.create({
  card: {
    padding: Spacing.ScreenSide,
    paddingRight: ElementSize.IconButtonSize + Spacing.ScreenSide,
    gap: Spacing.InterListElement,
  },
  head: { flexDirection: 'row', alignItems: 'center', gap: Spacing.InterElementHorizontal },
  bold: { fontFamily: FontFamily.Bold },
  // Above the cover of a load that is gone: such an alert can still be deleted.
  menu: { position: 'absolute', top: 0, bottom: 0, right: 0, zIndex: 2, justifyContent: 'center' },
  button: { flex: 0 },
});
