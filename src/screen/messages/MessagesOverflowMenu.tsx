/*
 * Header menu with a single entry, which dispatches the action that marks all messages as read.
 */
import { useDispatch } from '@/component/ui/hooks/store';
import { HeaderOverflowMenu } from '@/component/ui/list/OverflowMenu';
import { T, t } from '@/i18n/t';
import { markAllMessagesAsRead } from '@/store/messages/actions';

export const MessagesOverflowMenu = () => {
  const dispatch = useDispatch();
  return (
    <HeaderOverflowMenu
      items={[
        {
          name: t(T.common.conversations.markAllAsRead.title),
          onPress: () => dispatch(markAllMessagesAsRead()),
        },
      ]}
      testID="messages_menu"
    />
  );
};
