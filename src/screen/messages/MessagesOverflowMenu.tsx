import { useOutcome } from '@/component/ui/hooks/useOutcome';
import { useDispatch, useSelector } from '@/component/ui/hooks/store';
import { HeaderOverflowMenu } from '@/component/ui/list/OverflowMenu';
import { T, t } from '@/i18n/t';
import { markAllMessagesAsRead } from '@/store/messages/actions';
import { displayToast } from '@/store/toast/actions';

const texts = T.common.conversations.markAllAsRead;

export const MessagesOverflowMenu = () => {
  const dispatch = useDispatch();
  useOutcome(
    useSelector(({ communication }) => communication.markAllMessagesAsRead),
    undefined,
    ({ isSuccess, time }) => dispatch(displayToast(t(isSuccess ? texts.success : texts.failure), time)),
  );
  return (
    <HeaderOverflowMenu
      items={[{ name: t(texts.title), onPress: () => dispatch(markAllMessagesAsRead()) }]}
      testID="messages_menu"
    />
  );
};
