/*
 * Shows a pager over a long list of loads, with a bar above it that tells the current load and the
 * number of swipes. The pager reports the page it shows, and that key goes back to it as
 * `shownKey`, so this component owns the position.
 */
import { useCallback, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { ScreenView } from '@/component/ui/layout/ScreenView';
import { SimpleListItem } from '@/component/ui/list/listItems';
import { Pager } from '@/component/ui/pager/Pager';
import { TextBody, TextContent, TextTitleBold } from '@/component/ui/text/texts';

/**
 * Each text is page and key at once, so no two may be equal.
 */
const loads = Array.from({ length: 250 }, (_, index) => `Load ${index + 1}`);

export const Pages = () => {
  const [shown, setShown] = useState('Load 120');
  // Counts only swipes that ended on another page; one that springs back adds nothing.
  const [events, setEvents] = useState(0);
  // Keeps its identity when the bar's state changes, so the pager does not get a new function with
  // each swipe. Only the shown page carries the test ID, which keeps it unique among pages drawn
  // together.
  const renderPage = useCallback(
    (load: string, isShown: boolean) => (
      <ScrollView contentContainerStyle={styles.page}>
        <TextTitleBold testID={isShown ? 'page_title' : undefined}>{load}</TextTitleBold>
        {Array.from({ length: 14 }, (_, index) => (
          <SimpleListItem key={index}>
            <TextContent>{`Detail ${index + 1} of ${load}`}</TextContent>
          </SimpleListItem>
        ))}
      </ScrollView>
    ),
    [],
  );
  return (
    <ScreenView>
      <View style={styles.bar}>
        <TextBody testID="shown">{`${shown} of ${loads.length}, ${events} swipes`}</TextBody>
      </View>
      <Pager
        keyOf={load => load}
        onShow={setShown}
        onSwipeEnd={hasChanged => hasChanged && setEvents(count => count + 1)}
        pages={loads}
        renderPage={renderPage}
        shownKey={shown}
      />
    </ScreenView>
  );
};

const styles = StyleSheet.create({ bar: { padding: 8, alignItems: 'center' }, page: { padding: 16 } });
