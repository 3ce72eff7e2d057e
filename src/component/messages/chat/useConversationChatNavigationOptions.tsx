/*
 * Puts the partner's company, name and presence into the header of the chat screen. The hook reads
 * the partner and status from the store, turns the last activity into a text, and hands a header
 * component to the navigation options. Whenever one of those values changes, new options are
 * built, because the header only knows what it was given when they were made.
 */
import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { GrayTag, GreenTag } from '@/component/ui/badge/tags';
import { CustomScreenHeader } from '@/component/ui/layout/CustomScreenHeader';
import { useNavigationOptions } from '@/component/ui/navigation/useNavigation';
import { TextBody } from '@/component/ui/text/texts';
import { FontFamily, Spacing } from '@/component/ui/theme/tokens';
import { T, t } from '@/i18n/t';
import { contactDetailInfoFrom } from '@/store/messages/selectors';
import { formatTimeFromNow } from '@/util/date/fromNow';
import { useBrokerStatus } from './useBrokerStatus';

const { chip, status } = T.common.conversations;

type Props = { name: string; company: string; isOnline: boolean; lastOnline?: string };

/**
 * Shows exactly one of three states: online gives the green tag, away without a known time the
 * gray tag, and away with a time the text saying when the partner was last there.
 */
const ConversationChatNavigationHeader = ({ name, company, isOnline, lastOnline }: Props) => (
  <CustomScreenHeader
    customSubtitle={
      <View style={styles.row}>
        <TextBody numberOfLines={1} style={styles.name} testID="partner_name">
          {name}
        </TextBody>
        {isOnline && <GreenTag title={t(chip.online)} />}
        {!isOnline && !lastOnline && <GrayTag title={t(chip.offline)} />}
        {!isOnline && lastOnline ? (
          <TextBody numberOfLines={1}>{t(status.lastOnline, { offlineTime: lastOnline })}</TextBody>
        ) : null}
      </View>
    }
    title={company}
    titleStyle={styles.company}
  />
);

/** Names the person at the other end, and says whether he is there. */
export const useConversationChatNavigationOptions = (conversationID: string) => {
  const { partner, isOnline, mostRecentActivity } = useBrokerStatus(conversationID);
  const { name, company } = contactDetailInfoFrom(partner);
  // Without a partner the options stay empty, so no header with blank names is set.
  const isKnown = partner !== undefined;
  // Formatted before the memo on purpose: the dependency is the text, so a new timestamp that
  // reads the same does not replace the header.
  const lastOnline = formatTimeFromNow(mostRecentActivity);
  useNavigationOptions(
    useMemo(
      () =>
        isKnown
          ? {
              headerTitle: () => (
                <ConversationChatNavigationHeader
                  company={company}
                  isOnline={isOnline}
                  lastOnline={lastOnline}
                  name={name}
                />
              ),
            }
          : {},
      [company, isKnown, isOnline, lastOnline, name],
    ),
  );
};

/**
 * The name may shrink and the row is held to the full width, so a long name is cut to one line and
 * leaves room for the tag beside it.
 */
const styles = StyleSheet.create({
  company: { fontFamily: FontFamily.Bold },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.InterListElement,
    marginTop: -4,
    maxWidth: '100%',
  },
  name: { flexShrink: 1 },
});
