/*
 * Lets the user write and send a message, with a menu for attachments above the input. The draft
 * holds the text and, once sent, the key under which the store tracks the sending. That key leads
 * to the outcome: success empties the input, while failure leaves the text. On leaving, the draft
 * goes to the store, from where the next visit takes it up.
 */
import { useEffect, useRef, useState } from 'react';
import { Keyboard, StyleSheet } from 'react-native';
import { useStore } from 'react-redux';
import { useSendMessage } from '@/component/messages/useSendMessage';
import { IconButton } from '@/component/ui/button/IconButton';
import { Composer } from '@/component/ui/chat/Composer';
import { useIsKeyboardOpen } from '@/component/ui/hooks/keyboard';
import { useSelector } from '@/component/ui/hooks/store';
import { useOutcome } from '@/component/ui/hooks/useOutcome';
import { AttachIcon } from '@/component/ui/icon/documents';
import { ColorGroup } from '@/component/ui/theme/colors';
import { ElementSize } from '@/component/ui/theme/tokens';
import { T, t } from '@/i18n/t';
import { CommunicationEvent, track, TrackingTag } from '@/reporting/tracking';
import type { AppAction, RootState } from '@/store/core/types';
import { keepDraft } from '@/store/messages/actions';
import { MAX_MESSAGE_LENGTH } from '@/util/domain/conversation';
import { AttachmentMenu, type AttachmentOption } from './AttachmentMenu';
import { useBrokerStatus } from './useBrokerStatus';

/** What is typed outlives everything but its own success. */
const useDraft = (conversationID: string) => {
  // The store itself, not a selector: the kept draft is read once at the start, and later changes
  // to it must not touch what is being typed.
  const { dispatch, getState } = useStore<RootState, AppAction>();
  // If the sending succeeded while the composer was away, the kept text is dropped. Otherwise it
  // returns with its key, so a sending that still runs is followed further.
  const [draft, setDraft] = useState(() => {
    const { drafts, sentMessages } = getState().communication;
    const left = drafts[conversationID];
    return left && !sentMessages[left.key ?? '']?.isSuccess ? left : { text: '', key: undefined };
  });
  const latest = useRef(draft);
  // Without dependencies, so it runs after each render and the ref holds the last draft.
  useEffect(() => {
    latest.current = draft;
  });
  // The cleanup reads the ref because a draft caught in this closure would be the one from when
  // the effect was set up.
  useEffect(
    () => () => void dispatch(keepDraft(conversationID, latest.current.text, latest.current.key)),
    [conversationID, dispatch],
  );
  return [draft, setDraft] as const;
};

type Props = {
  conversationID: string;
  attachmentOptions: readonly AttachmentOption[];
  onSent: () => void;
};

export const MessageComposer = ({ conversationID, attachmentOptions, onSent }: Props) => {
  const sendMessage = useSendMessage();
  const { isOnline } = useBrokerStatus(conversationID);
  const [{ text, key }, setDraft] = useDraft(conversationID);
  const outcome = useSelector(({ communication }) => communication.sentMessages[key ?? '']);
  // False as well when nothing was sent yet, since there is no outcome then.
  const isSending = outcome?.isRunning === true;
  useOutcome(outcome, key, ({ isSuccess }) => {
    // The store tells of a failure; the text waits here for another try, or until it turns out to have arrived.
    if (!isSuccess) return;
    setDraft({ text: '', key: undefined });
    onSent();
  });

  const [isMenuOpen, setMenuOpen] = useState(false);
  const isKeyboardOpen = useIsKeyboardOpen();
  // Menu and keyboard are not to stand open together, and no attachment can be chosen during a
  // sending.
  useEffect(() => {
    if (isKeyboardOpen || isSending) setMenuOpen(false);
  }, [isKeyboardOpen, isSending]);

  const send = (written: string) => {
    if (isOnline)
      track({ tag: TrackingTag.Communication, data: { eventName: CommunicationEvent.MessageOffline } });
    // The text stays in the input while the message is under way: "Hi" without a key becomes "Hi"
    // with one, and only success clears both. Typing drops the key, so the outcome of the earlier
    // sending no longer empties the changed text.
    setDraft({ text, key: sendMessage(conversationID, { text: written }) });
  };
  return (
    <>
      {isMenuOpen && <AttachmentMenu onClose={() => setMenuOpen(false)} options={attachmentOptions} />}
      <Composer
        isSending={isSending}
        leading={
          <IconButton
            accessibilityLabel={t(T.common.conversations.attachmentsDialog.title)}
            isDisabled={isSending}
            onPress={() => {
              // Sends the keyboard away so that the menu does not open on top of it. The effect
              // above then runs with a closed keyboard and leaves the menu open.
              Keyboard.dismiss();
              setMenuOpen(!isMenuOpen);
            }}
            size={ElementSize.ButtonHeight}
            stroke={isMenuOpen ? ColorGroup.MAIN_GREEN : ColorGroup.SUBTEXT_GRAY}
            style={styles.attach}
            Svg={AttachIcon}
            testID="attach_button"
          />
        }
        maxLength={MAX_MESSAGE_LENGTH}
        onChange={changed => setDraft({ text: changed, key: undefined })}
        onSend={send}
        placeholder={t(T.common.conversations.typeHereBox)}
        value={text}
      />
    </>
  );
};

const styles = StyleSheet.create({ attach: { width: ElementSize.ButtonHeight } });
