/*
 * Draws one chat message: an optional day label, the bubble with text and attachments, and the
 * time below it. Whether the message is the user's own decides side, colours, the square corner
 * and whether initials stand beside it. Text and attachments are each optional, and a line divides
 * them only if both are there.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  CONVERSATION_INITIALS_BUBBLE_SIZE,
  ConversationInitialsBubble,
} from '@/component/messages/list/ConversationInitialsBubble';
import { ColoredBorder, ColoredView } from '@/component/ui/container/containers';
import { TappableBoldTextContentDetail } from '@/component/ui/text/tappableTexts';
import { TextBody, TextContentDetail, TextContentDetailBold } from '@/component/ui/text/texts';
import { ColorGroup } from '@/component/ui/theme/colors';
import { Spacing } from '@/component/ui/theme/tokens';
import { T, t } from '@/i18n/t';
import { formatDateHHMMA } from '@/util/date/format';
import type { ChatAttachment, ChatMessage } from '@/util/domain/conversation';
import { LinkedText } from './LinkedText';

type Props = {
  message: ChatMessage;
  isOwn: boolean;
  /** Of the person who wrote. */
  initials: string;
  /** Above the first message of a day. */
  day?: string;
  /**
   * Gets the message id as well, since the attachment is passed on without the message that it
   * belongs to.
   */
  onViewAttachment: (attachment: ChatAttachment, messageId: string) => void;
};

/**
 * Draws again only when a prop changes by identity. A changed message must therefore be a new
 * object, and a handler created anew on each render would redraw every bubble.
 */
export const MessageBubble = memo(({ message, isOwn, initials, day, onViewAttachment }: Props) => {
  const { messageId, text, documents, sentAt } = message;
  const textColor = isOwn ? ColorGroup.TEXT_GRAY_INVERSE : ColorGroup.TEXT_GRAY;
  // The number of documents is compared with 0 because a bare 0 would end up as a child of the
  // View, and React Native accepts text and numbers only inside Text. An attachment without a name
  // shows the general title instead. Without a sending time the line below stays empty but keeps
  // its height.
  return (
    <View testID={`message_${messageId}`}>
      {day && <TextContentDetailBold style={styles.day}>{day}</TextContentDetailBold>}
      <View style={isOwn ? styles.own : styles.partner}>
        {!isOwn && <ConversationInitialsBubble initials={initials} style={styles.initials} />}
        <View style={styles.column}>
          <ColoredBorder
            backgroundColor={isOwn ? ColorGroup.TEXT_GRAY : ColorGroup.BLACK_WHITE}
            borderColor={ColorGroup.BORDER_GRAY}
            style={[styles.bubble, isOwn ? styles.ownCorner : styles.partnerCorner]}
          >
            {text ? <LinkedText color={textColor}>{text}</LinkedText> : null}
            {documents.length > 0 && (
              <View style={styles.attachments}>
                {text ? (
                  <ColoredView backgroundColor={ColorGroup.SUBTEXT_GRAY} style={styles.divider} />
                ) : null}
                <TextBody color={textColor}>{t(T.common.conversations.attachmentsDialog.title)}</TextBody>
                {documents.map(document => (
                  <TappableBoldTextContentDetail
                    key={document.id}
                    numberOfLines={1}
                    onPress={() => onViewAttachment(document, messageId)}
                    testID={`attachment_${document.id}`}
                  >
                    {document.name || t(T.common.conversations.attachmentsDialog.title)}
                  </TappableBoldTextContentDetail>
                ))}
              </View>
            )}
          </ColoredBorder>
          <TextContentDetail color={ColorGroup.SUBTEXT_GRAY} style={isOwn ? styles.ownTime : styles.time}>
            {sentAt ? formatDateHHMMA(sentAt) : ''}
          </TextContentDetail>
        </View>
      </View>
    </View>
  );
});
// The arrow function inside memo has no name of its own for React's tools to show.
MessageBubble.displayName = 'MessageBubble';

const ROUND = 16;
/**
 * Shared by the time line and the initials: the row aligns at its lower end, so lifting the
 * initials by this height puts them level with the bubble instead of the time.
 */
const TIME_HEIGHT = 24;

/**
 * Own bubbles leave free at the left the width that initials, gap and margin take up on the
 * partner's side. The column may shrink, so long text wraps instead of pushing out of the row. The
 * corner styles set one radius to 0 and must follow the bubble style, which rounds all four.
 */
const styles = StyleSheet.create({
  day: { textAlign: 'center', marginVertical: 3 },
  partner: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    gap: Spacing.InterElementHorizontal,
    marginHorizontal: Spacing.ScreenSide,
    marginBottom: 10,
  },
  own: {
    flexDirection: 'row',
    justifyContent: 'flex-end',
    marginLeft: CONVERSATION_INITIALS_BUBBLE_SIZE + Spacing.InterElementHorizontal + Spacing.ScreenSide,
    marginRight: Spacing.ScreenSide,
    marginBottom: 10,
  },
  initials: { marginBottom: TIME_HEIGHT },
  column: { flexShrink: 1 },
  bubble: {
    minHeight: 48,
    minWidth: 48,
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: ROUND,
    paddingHorizontal: Spacing.ElementPaddingHorizontal,
    paddingVertical: Spacing.InterElementVertical,
  },
  ownCorner: { borderBottomRightRadius: 0 },
  partnerCorner: { borderBottomLeftRadius: 0 },
  attachments: { gap: Spacing.InterElementVertical },
  divider: { height: 1, marginTop: Spacing.InterElementVertical },
  time: { height: TIME_HEIGHT },
  ownTime: { height: TIME_HEIGHT, textAlign: 'right' },
});
