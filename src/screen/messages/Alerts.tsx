/*
 * Shows the truck alerts held in the store and fetches them whenever the tab comes into view. The
 * state of the messages picks one of four pictures: a loading page, a failure message with a
 * retry, an empty message that leads to the truck posts, or the list. Scrolling near the end asks
 * for more, and a footer offers a retry after a failure. Pressing a row opens its load and marks
 * the alert as read.
 */
import { useCallback, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { createStandaloneDetailsParams } from '@/component/loadDetails/params';
import { NotificationPermissionBanner } from '@/component/notifications/banners';
import { NotificationListItem } from '@/component/notifications/NotificationListItem';
import { useIsFocused } from '@/component/ui/hooks/screenFocus';
import { useDispatch, useSelector } from '@/component/ui/hooks/store';
import { useNeeds } from '@/component/ui/hooks/useNeeds';
import { EmptyFolderIcon } from '@/component/ui/icon/illustration/emptyStates';
import { LoadingPage } from '@/component/ui/layout/LoadingPage';
import { FlatList } from '@/component/ui/list/FlatList';
import { IndeterminateProgressBar } from '@/component/ui/list/IndeterminateProgressBar';
import { renderRefreshControl } from '@/component/ui/list/renderRefreshControl';
import { RetryFooter } from '@/component/ui/list/RetryFooter';
import { FullScreenMaintenanceMessage, FullScreenMessage } from '@/component/ui/message/FullScreenMessage';
import { useNavigation } from '@/component/ui/navigation/useNavigation';
import { Spacing } from '@/component/ui/theme/tokens';
import { T, t } from '@/i18n/t';
import { deleteMessage, fetchMessages, fetchMoreMessages, readMessage } from '@/store/truckAlerts/actions';
import { throttledOnPress } from '@/util/misc/values';
import { navigatePush } from '@/wiring/navigateUtil';
import { NavigationRoutes } from '@/wiring/routes';

/**
 * Milliseconds handed to the throttle, so that a quick second tap does not push the load details
 * twice.
 */
const PRESS_INTERVAL = 2000;

const useAlertActions = () => {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  // The throttle has to outlive a render: if it were rebuilt each time, a tap right after a redraw
  // would meet a new throttle that knows nothing of the tap before.
  return useMemo(
    () => ({
      onPress: throttledOnPress((loadId: string, alertId: string) => {
        navigatePush(
          navigation,
          NavigationRoutes.StandaloneLoadDetails,
          createStandaloneDetailsParams(loadId, 'AlertsLoadDetails', false, true),
        );
        dispatch(readMessage(alertId));
      }, PRESS_INTERVAL),
      onDelete: (alertId: string) => void dispatch(deleteMessage(alertId)),
      // Shares the action of onPress; the false turns marking as read into marking as unread.
      onSetUnread: (alertId: string) => void dispatch(readMessage(alertId, false)),
    }),
    [dispatch, navigation],
  );
};

type Props = { isActiveTab: boolean };

/** New loads for the user's posted trucks. */
export const Alerts = ({ isActiveTab }: Props) => {
  const navigation = useNavigation();
  const dispatch = useDispatch();
  const { messages, isLoadingMessages, isLoadingMore, isLastResult, hasFailed } = useSelector(
    ({ truckAlerts }) => truckAlerts,
  );
  const refresh = useCallback(() => void dispatch(fetchMessages()), [dispatch]);
  // Both are needed, since the screen can have focus while the other tab is the one in front.
  const isInView = useIsFocused() && isActiveTab;
  // Out of view the entry is false, so nothing is asked for. The dependency makes the need be
  // looked at again when the tab comes back into view.
  useNeeds(() => [isInView && fetchMessages()], [isInView]);
  const actions = useAlertActions();
  // Serves both the end of the list and the retry footer. Once the last result is in, the footer
  // calls refresh instead, because there is no further page to retry.
  const fetchMore = () => void dispatch(fetchMoreMessages());

  // Missing messages mean that no answer has arrived, so the wait lasts until a failure is
  // reported. An empty array waits only while loading, and a filled one never does: with 5 alerts
  // on screen a refresh keeps the list and shows its refresh control.
  const isWaiting = messages ? messages.length === 0 && isLoadingMessages : !hasFailed;
  if (isWaiting) return <LoadingPage testID="loading" />;
  return (
    <View style={styles.filling}>
      <NotificationPermissionBanner />
      {!messages && <FullScreenMaintenanceMessage onButtonPress={refresh} />}
      {messages?.length === 0 && (
        <FullScreenMessage
          buttonLabel={t(T.rateCheck.details.postTruck)}
          image={<EmptyFolderIcon />}
          isContainedButton
          onButtonPress={() => navigatePush(navigation, NavigationRoutes.TruckPosts)}
          subtitle={t(T.alerts.noNotifications.subtitle)}
          title={t(T.alerts.noNotifications.title)}
        />
      )}
      {messages && messages.length > 0 && (
        <FlatList
          ListFooterComponent={
            <RetryFooter isVisible={hasFailed} onPress={isLastResult ? refresh : fetchMore} />
          }
          contentContainerStyle={styles.content}
          data={messages}
          keyExtractor={({ id }) => id}
          onEndReached={fetchMore}
          onEndReachedThreshold={0.75}
          refreshControl={renderRefreshControl(isLoadingMessages, refresh)}
          renderItem={({ item }) => <NotificationListItem message={item} {...actions} />}
          testID="alert_list"
          windowSize={40}
        />
      )}
      <IndeterminateProgressBar isVisible={isLoadingMore} />
    </View>
  );
};

const styles = StyleSheet.create({
  filling: { flex: 1 },
  content: { paddingTop: Spacing.InterElementVertical },
});
