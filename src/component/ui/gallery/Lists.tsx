/*
 * Draws a paginated list from a fixed state instead of the store, so what it shows does not depend
 * on any request. The only thing that changes is a counter: each call for entries raises it, and
 * the list's header displays it.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { ScreenView } from '@/component/ui/layout/ScreenView';
import { LetterBubble, LetterBubbleSize } from '@/component/ui/list/LetterBubble';
import { HeaderForSectionList, NotAvailableOverlay, SimpleListItem } from '@/component/ui/list/listItems';
import { PaginatedListView } from '@/component/ui/list/PaginatedListView';
import { TextBody, TextContentBold, TextContentDetail } from '@/component/ui/text/texts';
import type { PaginatedListState } from '@/store/core/paginatedList';

const request = { offset: 0, limit: 20 };
/**
 * Twenty entries are there while the next page is still on its way, which holds the list in its
 * "loading more" state. The names run from "Broker 1" to "Broker 20" without repeats, as they also
 * serve as keys.
 */
const full: PaginatedListState<string> = {
  entries: Array.from({ length: 20 }, (_, index) => `Broker ${index + 1}`),
  isLoading: false,
  isRefreshing: false,
  isLoadingMore: true,
  isLastResult: false,
  didLoadingFail: false,
  fetchRequest: request,
};

export const Lists = () => {
  // Starts below zero so that the first fetch is not told as a refresh: after three calls the
  // header reads "Refreshed 2 times".
  const [refreshes, setRefreshes] = useState(-1);
  // Rows 0, 3, 6 and so on are drawn as read, the others as unread. The overlay lies on index 2,
  // which is "Broker 3".
  return (
    <ScreenView>
      <PaginatedListView
        defaultFetchRequest={request}
        emptyMessageProps={{ title: 'Nothing here' }}
        fetchEntries={() => setRefreshes(count => count + 1)}
        fetchMoreEntries={() => undefined}
        keyExtractor={name => name}
        paginatedListState={full}
        renderEntry={({ item, index }) => (
          <View>
            <SimpleListItem isUnread={index % 3 !== 0}>
              <View style={{ flexDirection: 'row', gap: 12 }}>
                <LetterBubble fontSize={14} letter="B" size={LetterBubbleSize.Large} />
                <View>
                  <TextContentBold>{item}</TextContentBold>
                  <TextBody>12 loads today</TextBody>
                </View>
              </View>
            </SimpleListItem>
            {index === 2 && <NotAvailableOverlay title="No longer available" />}
          </View>
        )}
        renderHeader={() => (
          <HeaderForSectionList>
            <TextContentDetail testID="refreshes">{`Refreshed ${refreshes} times`}</TextContentDetail>
          </HeaderForSectionList>
        )}
      />
    </ScreenView>
  );
};
