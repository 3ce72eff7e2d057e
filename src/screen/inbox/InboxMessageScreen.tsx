/*
 * Shows one inbox message, marks it as read and lets the user delete it. The route brings the
 * entry from the list, which gives the id and the title of the header; the message itself is
 * fetched into `inbox.currentMessage` and read from there. Fetching, marking and deleting all go
 * by the same `messageId`.
 */
import { useEffect, useMemo } from 'react';
import { StyleSheet } from 'react-native';
import { HtmlMessage } from '@/component/inbox/HtmlMessage';
import { MESSAGE } from '@/component/messages/params';
import { HeaderButton } from '@/component/ui/button/Button';
import { ColoredSurface } from '@/component/ui/container/containers';
import { useDispatch, useSelector } from '@/component/ui/hooks/store';
import { useNeeds } from '@/component/ui/hooks/useNeeds';
import { LoadingPage } from '@/component/ui/layout/LoadingPage';
import { ScrollableScreenView } from '@/component/ui/layout/ScreenView';
import { FullScreenMaintenanceMessage } from '@/component/ui/message/FullScreenMessage';
import { useNavigation, useNavigationOptions, useRouteParams } from '@/component/ui/navigation/useNavigation';
import { OverlayTextTitle, TextTitle } from '@/component/ui/text/texts';
import { Spacing } from '@/component/ui/theme/tokens';
import { T, t } from '@/i18n/t';
import { deleteInboxMessage, fetchInboxMessage, markAsRead } from '@/store/inbox/actions';
import { formatDateLLL } from '@/util/date/format';
import { getInboxTagTitle } from '@/util/domain/inboxTag';
import { navigatePop } from '@/wiring/navigateUtil';
import type { NavigationRoutes } from '@/wiring/routes';

export const InboxMessageScreen = () => {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const { [MESSAGE]: listed } = useRouteParams<NavigationRoutes.InboxMessage>();
  const messageId = listed?.guid ?? '';
  // The slice has room for one message, which may still be that of an earlier visit. Comparing the
  // ids keeps message A from showing on the page of B, and its read state from marking B.
  const current = useSelector(({ inbox }) =>
    inbox.currentMessage?.id === messageId ? inbox.currentMessage : undefined,
  );
  const message = current?.message;

  const fetch = () => dispatch(fetchInboxMessage({ messageId }));
  useNeeds(() => [fetchInboxMessage({ messageId })], [messageId]);

  // Compared with `false`, because before the message arrives the value is `undefined`, and
  // nothing should be marked then.
  const isUnread = message?.read === false;
  useEffect(() => {
    if (isUnread) dispatch(markAsRead({ messageId }));
  }, [dispatch, isUnread, messageId]);

  useNavigationOptions(
    useMemo(
      () => ({
        title: listed ? getInboxTagTitle(listed.type) : '',
        headerRight: () => (
          <HeaderButton
            accessibilityLabel={t(T.common.delete)}
            onPress={() => {
              // The page closes at once, without waiting for the outcome of the deletion.
              dispatch(deleteInboxMessage({ messageId }));
              navigatePop(navigation);
            }}
            testID="delete_message"
            title={t(T.common.delete)}
          />
        ),
      }),
      [dispatch, listed, messageId, navigation],
    ),
  );

  // No entry for this id counts as loading, since the first render comes before the fetch has
  // reached the store. Only an entry that has stopped loading without a message gets the error
  // page, whose button fetches again.
  if (!message)
    return !current || current.isLoading ? (
      <LoadingPage testID="loading" />
    ) : (
      <FullScreenMaintenanceMessage onButtonPress={fetch} />
    );
  return (
    <ScrollableScreenView scrollProps={{ contentContainerStyle: styles.page }} testID="inbox_message">
      <ColoredSurface style={styles.surface}>
        <OverlayTextTitle>{message.sentOn ? formatDateLLL(message.sentOn) : ''}</OverlayTextTitle>
        <TextTitle>{message.subject}</TextTitle>
        <HtmlMessage content={message.content ?? ''} title={message.subject ?? ''} />
      </ColoredSurface>
    </ScrollableScreenView>
  );
};

const styles = StyleSheet.create({
  page: { padding: Spacing.ScreenSide },
  surface: { padding: Spacing.ScreenSide, elevation: 4 },
});
