/*
 * Draws one row of the conversation list: the date and unread count on top, the partner's
 * initials, company and name below, and the load in a frame at the bottom. The partner is worked
 * out from the conversation and the signed-in user's id, which comes from the store. The unread
 * count drives every sign of news in the row. A tap anywhere on the card reports the
 * conversation's id.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { BadgeSize, BadgeWithCount, nameWithCount } from '@/component/ui/badge/badges';
import { ColoredBorder } from '@/component/ui/container/containers';
import { useSelector } from '@/component/ui/hooks/store';
import { BaseListItem } from '@/component/ui/list/listItems';
import { TextBody, TextContentDetail } from '@/component/ui/text/texts';
import { ColorGroup } from '@/component/ui/theme/colors';
import { BorderRadius, FontFamily, Spacing } from '@/component/ui/theme/tokens';
import { Touchable } from '@/component/ui/touchable/Touchable';
import { getOtherUserDetailsInConversation, selectUserId } from '@/store/messages/selectors';
import { displayDate } from '@/util/date/format';
import type { ChatConversation } from '@/util/domain/conversation';
import { ConversationInitialsBubble } from './ConversationInitialsBubble';
import { LoadPickupDetails } from './LoadPickupDetails';

/**
 * The id is handed to onPress, so one function can serve all rows. The row is memoized: a parent
 * that passes a new function or a new conversation object on each render makes it render again.
 */
type Props = { conversation: ChatConversation; onPress: (conversationId: string) => void };

/** With whom, about what, and how much of it is new. */
export const ConversationListItem = memo(({ conversation, onPress }: Props) => {
  const userId = useSelector(selectUserId);
  // A conversation without a count is taken as read.
  const { conversationId, unreadMessagesCount = 0, mostRecentMessageDate, metadata } = conversation;
  const { name, company, initials } = getOtherUserDetailsInConversation(userId, conversation);
  // With 0 there is no badge and no bold text; with 3 the badge shows 3, and the company, name and
  // load details turn bold.
  const isUnread = unreadMessagesCount > 0;
  // This is false for a read conversation, which React Native ignores as a style.
  const weight = isUnread && styles.bold;
  // The label joins the name and the count, so that a screen reader tells of new messages without
  // having to reach the badge.
  return (
    <BaseListItem isUnread={isUnread}>
      <Touchable
        aria-label={nameWithCount(name, unreadMessagesCount)}
        onPress={() => onPress(conversationId)}
        style={styles.card}
        testID={`conversation_${conversationId}`}
      >
        <View style={styles.row}>
          <TextBody color={ColorGroup.SUBTEXT_GRAY} style={styles.filling}>
            {mostRecentMessageDate ? displayDate(mostRecentMessageDate) : ''}
          </TextBody>
          {isUnread && (
            <BadgeWithCount count={unreadMessagesCount} size={BadgeSize.Medium} testID="unread_count" />
          )}
        </View>
        <View style={styles.row}>
          <ConversationInitialsBubble initials={initials} />
          <View style={styles.filling}>
            <TextContentDetail numberOfLines={1} style={weight} testID="company">
              {company}
            </TextContentDetail>
            <TextContentDetail numberOfLines={1} style={weight} testID="partner">
              {name}
            </TextContentDetail>
          </View>
        </View>
        <ColoredBorder borderColor={ColorGroup.BORDER_GRAY} style={styles.load}>
          <LoadPickupDetails load={metadata?.load} shouldBoldText={isUnread} />
        </ColoredBorder>
      </Touchable>
    </BaseListItem>
  );
});
// The component is an arrow function passed straight to memo, so it has no name of its own to show
// in developer tools.
ConversationListItem.displayName = 'ConversationListItem';

/**
 * The minimum height applies with or without a badge, so the date row does not collapse to the
 * height of its text.
 */
const styles = StyleSheet.create({
  card: { padding: Spacing.ScreenSide, gap: Spacing.InterElementVertical },
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.InterElementHorizontal, minHeight: 24 },
  filling: { flex: 1 },
  bold: { fontFamily: FontFamily.Bold },
  load: { borderWidth: 1, borderRadius: BorderRadius.Button, padding: Spacing.InterElementVertical },
});
