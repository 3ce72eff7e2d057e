/*
 * Lists the inbox page by page, opens a message on a tap and offers to clear everything. Messages,
 * paging token and flags all come from the `inbox` slice; a fetch without a token asks for the
 * start of the list, one with `token` for what follows. While there are no messages, the flags
 * choose between a full page for failure, loading or emptiness. Once there are some, the list
 * stays, and failure and progress show beside it.
 */
import { useCallback, useMemo } from 'react';
import { StyleSheet } from 'react-native';
import { InboxMessageCard } from '@/component/inbox/InboxMessageCard';
import { MESSAGE } from '@/component/messages/params';
import { HeaderButton } from '@/component/ui/button/Button';
import { useDispatch, useSelector } from '@/component/ui/hooks/store';
import { useNeeds } from '@/component/ui/hooks/useNeeds';
import { EmptyFolderIcon } from '@/component/ui/icon/illustration/emptyStates';
import { LoadingPage } from '@/component/ui/layout/LoadingPage';
import { ScreenView } from '@/component/ui/layout/ScreenView';
import { FlatList } from '@/component/ui/list/FlatList';
import { IndeterminateProgressBar } from '@/component/ui/list/IndeterminateProgressBar';
import { RetryFooter } from '@/component/ui/list/RetryFooter';
import { FullScreenMaintenanceMessage, FullScreenMessage } from '@/component/ui/message/FullScreenMessage';
import { useNavigation, useNavigationOptions } from '@/component/ui/navigation/useNavigation';
import { Spacing } from '@/component/ui/theme/tokens';
import { T, t } from '@/i18n/t';
import { dismissDialog, showDialog } from '@/store/dialog/actions';
import { createNoButton, createYesButton } from '@/store/dialog/buttons';
import { clearInboxMessages, fetchInboxMessages } from '@/store/inbox/actions';
import type { InternalMessage } from '@/util/domain/message';
import { navigatePush } from '@/wiring/navigateUtil';
import { NavigationRoutes } from '@/wiring/routes';

const { clearConfirmation, emptyList } = T.common.inbox;

/**
 * Puts the button into the header and asks before anything is deleted. The screen calls this above
 * its early returns, because hooks must run in the same order on every render; that is why an
 * empty list is passed as a flag and not handled by skipping the call.
 */
const useClearButton = (hasMessages: boolean) => {
  const dispatch = useDispatch();
  const confirm = useCallback(() => {
    const close = () => dispatch(dismissDialog());
    // The dialog is not dismissable, so each button has to close it: "no" does only that, "yes"
    // clears first.
    const clear = () => {
      dispatch(clearInboxMessages());
      close();
    };
    dispatch(
      showDialog({
        title: t(T.common.clearAll),
        content: t(clearConfirmation),
        buttons: [createNoButton(close), createYesButton(clear)],
        dismissable: false,
      }),
    );
  }, [dispatch]);
  useNavigationOptions(
    useMemo(
      () => ({
        // Gives `null` for an empty list, so the button goes away once the messages are cleared.
        headerRight: () =>
          hasMessages ? (
            <HeaderButton onPress={confirm} testID="clear_all" title={t(T.common.clearAll)} />
          ) : null,
      }),
      [confirm, hasMessages],
    ),
  );
};

/** What the service itself has to say. */
export const InboxScreen = () => {
  const navigation = useNavigation();
  const openMessage = useCallback(
    (message: InternalMessage) =>
      navigatePush(navigation, NavigationRoutes.InboxMessage, { [MESSAGE]: message }),
    [navigation],
  );
  const dispatch = useDispatch();
  const { messages, token, hasMore, hasFailed, didFetchMessages, isLoadingMessages } = useSelector(
    ({ inbox }) => inbox,
  );
  const refresh = useCallback(() => void dispatch(fetchInboxMessages({})), [dispatch]);
  useNeeds(() => [fetchInboxMessages({})], []);
  const hasMessages = messages.length > 0;
  useClearButton(hasMessages);

  if (!hasMessages) {
    if (hasFailed) return <FullScreenMaintenanceMessage onButtonPress={refresh} />;
    // `didFetchMessages` covers the first render, when no fetch has started and
    // `isLoadingMessages` is still false. Without it the page for an empty inbox would flash up.
    if (!didFetchMessages || isLoadingMessages) return <LoadingPage testID="loading" />;
    return (
      <FullScreenMessage
        image={<EmptyFolderIcon />}
        subtitle={t(emptyList.content)}
        title={t(emptyList.title)}
      />
    );
  }
  // Serves both the end of the list and the retry button. The list can report its end again while
  // a page is on its way, and the same `token` would then be requested twice. With `hasMore` false
  // this does nothing, so the footer retries with `refresh` in that case.
  const fetchMore = () => {
    if (hasMore && !isLoadingMessages) dispatch(fetchInboxMessages({ token }));
  };
  return (
    <ScreenView testID="inbox">
      <FlatList
        ListFooterComponent={<RetryFooter isVisible={hasFailed} onPress={hasMore ? fetchMore : refresh} />}
        contentContainerStyle={styles.content}
        data={messages}
        keyExtractor={({ guid }) => guid}
        onEndReached={fetchMore}
        renderItem={({ item }) => <InboxMessageCard message={item} onPress={openMessage} />}
        testID="inbox_list"
      />
      <IndeterminateProgressBar isVisible={isLoadingMessages} />
    </ScreenView>
  );
};

const styles = StyleSheet.create({ content: { paddingTop: Spacing.InterElementVertical } });
