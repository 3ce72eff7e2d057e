/*
 * Shows a paginated list of documents that shares its store entry with whatever else uses the same
 * context. The component remembers its own request in a ref, and on focus fetches again if the
 * shared list has meanwhile been filled for another filter. Refreshing and loading further pages
 * go through the store too.
 */
import { type ReactElement, useRef } from 'react';
import { useLatest } from '@/component/ui/hooks/rendering';
import { useFocus } from '@/component/ui/hooks/screenFocus';
import { useDispatch, useSelector } from '@/component/ui/hooks/store';
import { EmptyFolderIcon } from '@/component/ui/icon/illustration/emptyStates';
import { PaginatedListView } from '@/component/ui/list/PaginatedListView';
import { T, t } from '@/i18n/t';
import { fetchDocuments, fetchMoreDocuments } from '@/store/documents/lists';
import type { DocumentsContext } from '@/store/documents/types';
import { areSameFolder } from '@/util/documents/records';
import type { Document, DocumentsRequest } from '@/util/domain/document';

/**
 * Compares only what decides which documents are listed: folder, date title and type. Requests
 * that differ in anything else still count as the same. Two missing folders or dates are equal, as
 * undefined equals undefined.
 */
const showSame = (a: DocumentsRequest, b: DocumentsRequest) =>
  (a.folder === b.folder || areSameFolder(a.folder, b.folder)) &&
  a.date?.title === b.date?.title &&
  a.documentType.enumName === b.documentType.enumName;

type Props = {
  /** Its filter says what is listed when the screen opens. */
  context: DocumentsContext;
  renderDocument: (document: Document) => ReactElement;
  /** Offered while there is none. */
  onCreateDocument?: () => void;
};

/** The documents under the filter that the screen was opened with, whatever the context's list has shown since. */
export const DocumentsList = ({ context, renderDocument, onCreateDocument }: Props) => {
  const dispatch = useDispatch();
  const list = useSelector(({ documents }) => documents.documentLists[context]);
  const own = useRef(list.fetchRequest);
  // Takes over the store's newer request while its filter is still this screen's, so other changes
  // to it survive. After this line the two differ in identity only if the filter differs, which
  // the focus check relies on.
  if (showSame(own.current, list.fetchRequest)) own.current = list.fetchRequest;

  useFocus(
    useLatest(() => {
      // Nothing there, nothing under way and no failure means that the list still has to be
      // fetched. A failed list is not fetched again by this condition.
      const wasLeft = !list.entries && !list.isLoading && !list.didLoadingFail;
      if (own.current !== list.fetchRequest || wasLeft) dispatch(fetchDocuments(context, own.current));
    }),
  );

  const { title, subTitle } = T.common.myDocuments.emptyDocument;
  return (
    <PaginatedListView
      defaultFetchRequest={own.current}
      emptyMessageProps={{
        image: <EmptyFolderIcon />,
        title: t(title),
        subtitle: t(subTitle),
        buttonLabel: t(T.common.myDocuments.addNewDocument),
        isContainedButton: true,
        onButtonPress: onCreateDocument,
      }}
      fetchEntries={request => dispatch(fetchDocuments(context, request))}
      fetchMoreEntries={() => dispatch(fetchMoreDocuments(context))}
      flatListProps={{ onEndReachedThreshold: 0.35, windowSize: 10 }}
      keyExtractor={({ id }) => id}
      paginatedListState={list}
      renderEntry={({ item }) => renderDocument(item)}
    />
  );
};
