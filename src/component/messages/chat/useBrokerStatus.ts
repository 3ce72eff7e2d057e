import { useSelector } from '@/component/ui/hooks/store';
import { getOtherUserInConversation, selectUserId } from '@/store/messages/selectors';

/** Whether the person at the other end is there, and when he was last. Unknown counts as away. */
export const useBrokerStatus = (conversationID: string) => {
  const userId = useSelector(selectUserId);
  const partner = useSelector(({ communication }) =>
    getOtherUserInConversation(userId, communication.conversations[conversationID]),
  );
  const status = useSelector(({ communication }) =>
    communication.conversationMessages[conversationID]?.userStatus.users.find(
      user => user.userId === partner?.userId,
    ),
  );
  return { partner, isOnline: status?.online === true, mostRecentActivity: status?.mostRecentActivity };
};
