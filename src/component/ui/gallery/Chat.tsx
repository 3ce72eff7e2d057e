/*
 * Plays a conversation with made-up messages, where timers of 300 ms stand for the wait on a
 * server. Messages are kept newest first: add puts one at the front, loadOlder appends a page at
 * the back, and both work out the new ids from the list they find. The list reports which items
 * are in view and when its oldest end is reached; the composer hands its text to send.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { TextOnlyButton } from '@/component/ui/button/Button';
import { BottomUpList } from '@/component/ui/chat/BottomUpList';
import type { BottomUpListRef } from '@/component/ui/chat/BottomUpList.types';
import { Composer } from '@/component/ui/chat/Composer';
import { ColoredView } from '@/component/ui/container/containers';
import { AboveKeyboard } from '@/component/ui/layout/AboveKeyboard';
import { ScreenView } from '@/component/ui/layout/ScreenView';
import { TextBody, TextContent } from '@/component/ui/text/texts';

type Message = { id: number; text: string; isOwn: boolean };

/**
 * Compared with the oldest id before a further page is offered, so it does not cut a page short:
 * the oldest id goes from -14 through -29, -44 and -59 to -74, and there loading ends.
 */
const OLDEST = -60;
const lines = [
  'Is the load from Joliet still open?',
  'Yes. Pick-up is tomorrow between 7 and 9, no appointment needed. The shipper wants straps and a clean floor.',
  'What does it pay?',
  '$2,450 all in.',
];
const messageAt = (id: number): Message => {
  // Math.abs keeps the index from going negative: id -5 gives 5 % 4 = 1, the second line, which is
  // not an own message.
  const place = Math.abs(id) % lines.length;
  return { id, text: `${id}. ${lines[place]}`, isOwn: place % 2 === 0 };
};
/**
 * Ids fall from the one just below the given id: pageBefore(1) yields 0 down to -14.
 */
const pageBefore = (id: number) => Array.from({ length: 15 }, (_, index) => messageAt(id - 1 - index));

export const Chat = () => {
  const list = useRef<BottomUpListRef>(null);
  const [messages, setMessages] = useState(() => pageBefore(1));
  const [isLoading, setLoading] = useState(false);
  const [text, setText] = useState('');
  const [isSending, setSending] = useState(false);
  const [seen, setSeen] = useState('');

  // The updater form matters because send calls this from a timer, when messages may have changed
  // since the render.
  const add = (message: Omit<Message, 'id'>) =>
    setMessages(known => [{ ...message, id: (known[0]?.id ?? 0) + 1 }, ...known]);
  const oldest = messages.at(-1)?.id ?? 0;
  const loadOlder = () => {
    // While this is set, the list gets no onOldestReached, which keeps the same page from being
    // requested twice.
    setLoading(true);
    setTimeout(() => {
      setMessages(known => [...known, ...pageBefore(known.at(-1)?.id ?? 0)]);
      setLoading(false);
    }, 300);
  };
  const send = (sent: string) => {
    setSending(true);
    setTimeout(() => {
      // The typed text is cleared only when the message joins the list; until then isSending marks
      // the wait.
      add({ text: sent, isOwn: true });
      setText('');
      setSending(false);
      list.current?.scrollToNewest();
    }, 300);
  };
  return (
    <ScreenView>
      <AboveKeyboard>
        <View style={styles.bar}>
          <TextBody testID="seen">{`In view: ${seen}`}</TextBody>
          <TextOnlyButton
            onPress={() => add({ text: 'Are you still there?', isOwn: false })}
            testID="receive"
            title="Receive"
          />
        </View>
        <BottomUpList
          accessibilityLabel="Messages"
          isLoadingOlder={isLoading}
          items={messages}
          keyOf={({ id }) => String(id)}
          onOldestReached={oldest > OLDEST && !isLoading ? loadOlder : undefined}
          onVisibleItemsChange={items => setSeen(`${items.at(-1)?.id} to ${items[0]?.id}`)}
          ref={list}
          renderItem={({ text: content, isOwn }) => (
            <ColoredView style={[styles.bubble, isOwn && styles.own]}>
              <TextContent>{content}</TextContent>
            </ColoredView>
          )}
          testID="messages"
        />
        <Composer
          isSending={isSending}
          maxLength={256}
          onChange={setText}
          onSend={send}
          placeholder="Type here"
          value={text}
        />
      </AboveKeyboard>
    </ScreenView>
  );
};

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', paddingLeft: 16 },
  bubble: { alignSelf: 'flex-start', maxWidth: '80%', margin: 8, padding: 12, borderRadius: 16 },
  own: { alignSelf: 'flex-end' },
});
