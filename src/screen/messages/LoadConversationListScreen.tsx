/*
 * Fetches the conversations about one load and decides where the user ends up. With exactly one
 * conversation this screen replaces itself with the chat; otherwise it stays and shows the list,
 * the empty state or the failure. The chat is told how many screens lie between it and the load,
 * so that it can go back there in one step.
 */
import { useCallback, useEffect, useMemo } from 'react';
import { ConversationList } from '@/component/messages/list/ConversationList';
import {
  createLoadDetailsConversationChatScreenParams,
  LOAD_ID_PARAM,
  ORIGIN_UI_PARAM,
} from '@/component/messages/params';
import { useDispatch, useSelector } from '@/component/ui/hooks/store';
import { useNeeds } from '@/component/ui/hooks/useNeeds';
import { ScreenView } from '@/component/ui/layout/ScreenView';
import { useNavigation, useNavigationOptions, useRouteParams } from '@/component/ui/navigation/useNavigation';
import { T, t } from '@/i18n/t';
import { getLoadConversations } from '@/store/messages/actions';
import { selectLoadConversations } from '@/store/messages/selectors';
import { navigatePush, navigateReplace } from '@/wiring/navigateUtil';
import { NavigationRoutes } from '@/wiring/routes';

/** The way from a load to its poster: straight into the conversation where there is only one. */
export const LoadConversationListScreen = () => {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const { [LOAD_ID_PARAM]: loadID = '', [ORIGIN_UI_PARAM]: originUI = '' } =
    useRouteParams<NavigationRoutes.LoadDetailsConversationList>();
  const entry = useSelector(({ communication }) => communication.loadConversation[loadID]);
  const conversations = useSelector(state => selectLoadConversations(state, loadID));

  const refresh = useCallback(() => {
    dispatch(getLoadConversations({ loadID, originUI, inquireBroker: true }));
  }, [dispatch, loadID, originUI]);
  useNeeds(() => [getLoadConversations({ loadID, originUI, inquireBroker: true })], [loadID, originUI]);

  // The entry is undefined before the first request for this load, and the strict comparison makes
  // that count as not answered.
  const isAnswered = entry?.isLoading === false && !entry.hasError;
  const onlyOne = isAnswered && conversations.length === 1 ? conversations[0]?.conversationId : undefined;
  // Replacing keeps this list out of the back stack, where it would send the user forward again.
  // The load is then 1 screen below the chat. A chat pushed from the list gets 2, as the list lies
  // in between.
  useEffect(() => {
    if (onlyOne)
      navigateReplace(
        navigation,
        NavigationRoutes.LoadDetailsConversation,
        createLoadDetailsConversationChatScreenParams(onlyOne, 1),
      );
  }, [navigation, onlyOne]);

  // The title stays blank until it is certain that no redirect follows. While one is pending, the
  // list also gets no rows and is shown as loading, so the single row does not flash up.
  const hasList = isAnswered && !onlyOne;
  useNavigationOptions(useMemo(() => ({ title: hasList ? t(T.common.conversations.title) : '' }), [hasList]));
  return (
    <ScreenView>
      <ConversationList
        conversations={onlyOne ? [] : conversations}
        didFailToLoad={entry?.hasError === true}
        isLoading={!entry || entry.isLoading || !!onlyOne}
        onRefresh={refresh}
        onSelectConversation={id =>
          navigatePush(
            navigation,
            NavigationRoutes.LoadDetailsConversation,
            createLoadDetailsConversationChatScreenParams(id, 2),
          )
        }
      />
    </ScreenView>
  );
};
