import { useStore } from 'react-redux';
import { Device } from '@/platform/device';
import type { AppAction, RootState } from '@/store/core/types';
import { type MessageContent, sendMessage, sentContentOf } from '@/store/messages/actions';
import { selectUnsentKey, selectUserId } from '@/store/messages/selectors';

/**
 * Sends, and gives the key of the outcome in `communication.sentMessages`. The same once more after a failure is the
 * same message: the service may have it already.
 */
export const useSendMessage = () => {
  const { dispatch, getState } = useStore<RootState, AppAction>();
  return (conversationID: string, content: MessageContent): string | undefined => {
    const state = getState();
    const userId = selectUserId(state);
    if (!userId) return undefined;
    const key = selectUnsentKey(state, sentContentOf(conversationID, content));
    if (key && state.communication.sentMessages[key]?.isRunning) return key;
    return dispatch(sendMessage(conversationID, userId, content, Device.deviceID, key)).data.key;
  };
};
