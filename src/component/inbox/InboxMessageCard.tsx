/*
 * Draws one inbox message as a card with its date, a coloured tag for its type and its subject,
 * which is bold until the message is read. A press hands the whole message back, so a list can
 * give the same handler to all its cards.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Tag } from '@/component/ui/badge/tags';
import { BaseListItem } from '@/component/ui/list/listItems';
import { TextBody, TextContent } from '@/component/ui/text/texts';
import { ColorGroup } from '@/component/ui/theme/colors';
import { FontFamily, Spacing } from '@/component/ui/theme/tokens';
import { Touchable } from '@/component/ui/touchable/Touchable';
import { formatDateLLL } from '@/util/date/format';
import { getInboxTagTitle } from '@/util/domain/inboxTag';
import { type InternalMessage, MessageType } from '@/util/domain/message';

/**
 * Keyed by plain strings and partial, so a type without an entry is allowed for; its tag turns
 * green.
 */
const colors: Partial<Record<string, ColorGroup>> = {
  [MessageType.Notice]: ColorGroup.ERROR_RED,
  [MessageType.Announcement]: ColorGroup.DETAIL_BLUE,
  [MessageType.ServiceRelated]: ColorGroup.MAIN_ORANGE,
};

type Props = { message: InternalMessage; onPress: (message: InternalMessage) => void };

/**
 * The card is skipped while both props are the same objects as before. A message changed in place
 * would therefore keep its bold subject, and a handler created on each render would undo the
 * saving.
 */
export const InboxMessageCard = memo(({ message, onPress }: Props) => {
  const { guid, type, sentOn, subject, read } = message;
  return (
    <BaseListItem>
      <Touchable
        accessibilityLabel={subject}
        colorRipple={ColorGroup.RIPPLE_ORANGE}
        onPress={() => onPress(message)}
        style={styles.card}
        testID={`inbox_message_${guid}`}
      >
        <View style={styles.head}>
          <TextBody color={ColorGroup.SUBTEXT_GRAY} numberOfLines={1} style={styles.time}>
            {sentOn ? formatDateLLL(sentOn) : ''}
          </TextBody>
          <Tag color={colors[type] ?? ColorGroup.MAIN_GREEN} title={getInboxTagTitle(type)} />
        </View>
        <TextContent style={!read && styles.unread}>{subject}</TextContent>
      </Touchable>
    </BaseListItem>
  );
});
// The arrow function inside memo has no name of its own to show in developer tools.
InboxMessageCard.displayName = 'InboxMessageCard';

const styles = StyleSheet.create({
  card: { padding: Spacing.ScreenSide, gap: Spacing.InterElementVertical },
  head: { flexDirection: 'row', alignItems: 'center', gap: Spacing.InterElementHorizontal },
  time: { flex: 1 },
  unread: { fontFamily: FontFamily.Bold },
});
