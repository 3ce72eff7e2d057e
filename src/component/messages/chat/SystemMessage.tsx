/*
 * Renders the two notices a chat can show in place of, or beside, messages: one for a conversation
 * without messages, one for a partner who is away. Both are plain views over translated texts and
 * hold no state.
 */
import { StyleSheet } from 'react-native';
import { ColoredBorder } from '@/component/ui/container/containers';
import { TextContentDetail } from '@/component/ui/text/texts';
import { ColorGroup } from '@/component/ui/theme/colors';
import { BorderRadius, Spacing } from '@/component/ui/theme/tokens';
import { T, t } from '@/i18n/t';

const { mainMessage, sharedName, sharedCompany, sharedMC, sharedPhoneEmail } =
  T.common.conversations.newConversation;

/**
 * Starts from the translated main message and adds one indented bullet line for each key, in array
 * order, so four keys give five lines in a single string. It is a function so that the texts are
 * translated at render and not once at import.
 */
const newConversationText = () =>
  [sharedName, sharedCompany, sharedMC, sharedPhoneEmail].reduce(
    (text, key) => `${text}\n    ${t(T.common.bulletPoint)} ${t(key)}`,
    t(mainMessage),
  );

/** Explains an empty conversation. Never sent to anybody. */
export const NewConversationNotice = () => (
  <TextContentDetail color={ColorGroup.SUBTEXT_GRAY} style={styles.notice} testID="new_conversation">
    {newConversationText()}
  </TextContentDetail>
);

export const PartnerOfflineNotice = () => (
  <ColoredBorder borderColor={ColorGroup.BORDER_GRAY} style={[styles.notice, styles.frame]}>
    <TextContentDetail color={ColorGroup.SUBTEXT_GRAY} style={styles.centered} testID="partner_offline">
      {t(T.common.conversations.userOfflineMessage)}
    </TextContentDetail>
  </ColoredBorder>
);

const styles = StyleSheet.create({
  notice: { marginHorizontal: Spacing.ScreenSide, marginVertical: Spacing.InterElementVertical },
  frame: { borderWidth: 1, borderRadius: BorderRadius.Button, padding: Spacing.InterElementVertical },
  centered: { textAlign: 'center' },
});
