/*
 * Shows the update notes as a paginated list of Markdown entries. The list view receives the store
 * slice as its state and two callbacks that dispatch the first fetch and the following ones, so
 * paging is left to the view and the store.
 */
import { StyledMarkdown } from '@/component/help/markdown/StyledMarkdown';
import { useDispatch, useSelector } from '@/component/ui/hooks/store';
import { ScreenView } from '@/component/ui/layout/ScreenView';
import { PaginatedListView } from '@/component/ui/list/PaginatedListView';
import { fetchEntries, fetchMoreEntries, latestUpdatesDefaultRequest } from '@/store/latestUpdates';
import { documentStyle } from './MarkdownDocumentView';

/** What each release of the app has brought. */
export const LatestUpdatesScreen = () => {
  const dispatch = useDispatch();
  // Entries are keyed by version, which must therefore be unique in the slice; one without content
  // renders as empty Markdown.
  const updates = useSelector(({ latestUpdates }) => latestUpdates);
  return (
    <ScreenView testID="latest_updates">
      <PaginatedListView
        defaultFetchRequest={latestUpdatesDefaultRequest}
        emptyMessageProps={{ title: '' }}
        fetchEntries={request => dispatch(fetchEntries(request))}
        fetchMoreEntries={() => dispatch(fetchMoreEntries())}
        flatListProps={{ contentContainerStyle: documentStyle }}
        keyExtractor={({ version }) => version}
        paginatedListState={updates}
        renderEntry={({ item }) => <StyledMarkdown>{item.content ?? ''}</StyledMarkdown>}
      />
    </ScreenView>
  );
};
