/*
 * Checks what the paged list draws for a given store state and which requests it sends. Each test
 * goes through show, which lays a partial state over an idle one, renders the view and hands back
 * the two fetch mocks. The drawn state is recognised by a testID, the requests by the calls the
 * mocks have recorded.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { renderInApp } from '@/component/ui/testKit';
import { Text } from '@/component/ui/text/Text';
import type { PaginatedListState } from '@/store/core/paginatedList';
import { PaginatedListView } from './PaginatedListView';
import { ScreenStatus } from './status';

/**
 * Its limit of 20 differs from the 5 in the idle state, so a test can tell the opening request
 * from the one kept in the state.
 */
const request = { offset: 0, limit: 20 };
/**
 * Has no entries at all, which is not the same as an empty array: without entries the list is
 * drawn, with an empty array the empty message.
 */
const idle: PaginatedListState<string> = {
  isLoading: false,
  isRefreshing: false,
  isLoadingMore: false,
  isLastResult: false,
  didLoadingFail: false,
  fetchRequest: { offset: 0, limit: 5 },
};
const entries = ['Chicago', 'Atlanta'];

/**
 * The header prints the name of the status it was given, so a test can read which status the view
 * worked out.
 */
const show = async (state: Partial<PaginatedListState<string>>, shouldAlwaysRenderHeader = false) => {
  const fetchEntries = jest.fn();
  const fetchMoreEntries = jest.fn();
  await renderInApp(
    <PaginatedListView
      defaultFetchRequest={request}
      emptyMessageProps={{ title: 'No loads' }}
      fetchEntries={fetchEntries}
      fetchMoreEntries={fetchMoreEntries}
      keyExtractor={name => name}
      paginatedListState={{ ...idle, ...state }}
      renderEntry={({ item }) => <Text>{item}</Text>}
      renderHeader={status => <Text>{`Header ${ScreenStatus[status]}`}</Text>}
      shouldAlwaysRenderHeader={shouldAlwaysRenderHeader}
    />,
  );
  return { fetchEntries, fetchMoreEntries };
};

// The last column is the testID that has to be on screen.
test.each([
  ['a first load', { isLoading: true }, 'loading'],
  ['a refresh', { isLoading: true, isRefreshing: true, entries }, 'entries_list'],
  ['a refresh that failed', { didLoadingFail: false, entries }, 'entries_list'],
  ['nothing found, whatever failed since', { entries: [], didLoadingFail: true }, 'title'],
  ['nothing asked yet', {}, 'entries_list'],
])('draws %s', async (_name, state, testID) => {
  const { fetchEntries } = await show(state);
  expect(screen.getByTestId(testID)).toBeTruthy();
  // Exactly one call with the default request: opening the view fetches in each of these states,
  // even when entries are there already.
  expect(fetchEntries.mock.calls).toEqual([[request]]);
});

test('a failed load can be tried again with the same request', async () => {
  const { fetchEntries } = await show({ didLoadingFail: true }, true);
  expect(screen.getByText('Header ERROR')).toBeTruthy();
  fireEvent.press(screen.getByTestId('button'));
  // Opening has already made one call with the other request, hence the look at the last call
  // only.
  expect(fetchEntries).toHaveBeenLastCalledWith(idle.fetchRequest);
});

// The last column is how many times the next page is asked for.
test.each([
  ['asks for more at the end', {}, 1],
  ['but not while more is coming', { isLoadingMore: true }, 0],
  ['nor after the last page', { isLastResult: true }, 0],
])('%s', async (_name, state, times) => {
  const { fetchMoreEntries } = await show({ ...state, entries });
  // Calls made while rendering are dropped, so the count covers the end event alone.
  fetchMoreEntries.mockClear();
  fireEvent(screen.getByTestId('entries_list'), 'endReached');
  expect(fetchMoreEntries).toHaveBeenCalledTimes(times);
});
