/*
 * Puts up the list of document groups, once for ordinary browsing and once for choosing message
 * attachments, together with two pickers: how the groups are shown and how custom folders are
 * sorted. The pickers hand nothing back to the screen beneath them. They dispatch to the store and
 * pop, and the list reads the view type and the folder request from there. The two list screens
 * differ in their context, their files route and what they prepare in the store on mount.
 */
import { useEffect, useMemo, useState } from 'react';
import { SendDocumentsButton } from '@/component/documents/SendDocumentsButton';
import { useDispatch, useSelector } from '@/component/ui/hooks/store';
import { ScrollableScreenView } from '@/component/ui/layout/ScreenView';
import { useNavigation, useNavigationOptions, useRouteParams } from '@/component/ui/navigation/useNavigation';
import { SelectionListItem, SelectionListScreen } from '@/component/ui/selection/SelectionListScreen';
import { RadioList } from '@/component/ui/selection/selectLists';
import { Spacing } from '@/component/ui/theme/tokens';
import { T, t } from '@/i18n/t';
import { setShowBrokerAsPossibleRecipient, setViewType } from '@/store/documents/actions';
import { fetchCustomFolders } from '@/store/documents/folders';
import { DocumentsContext } from '@/store/documents/types';
import { viewOptions } from '@/store/documents/viewTypes';
import {
  emptyAttachDocumentsForm,
  resetAttachDocumentsForm,
  updateAttachDocumentsForm,
} from '@/store/messages/actions';
import { formatFolderSortOption } from '@/util/documents/viewTexts';
import { createDefaultCustomFoldersRequest, CustomFoldersSort, SortDirection } from '@/util/domain/document';
import { navigatePop } from '@/wiring/navigateUtil';
import { NavigationRoutes } from '@/wiring/routes';
import { MyDocumentsFolders } from './MyDocumentsFolders';

const { DEFAULT, CONVERSATION_ATTACHMENTS } = DocumentsContext;

export const MyDocumentsFoldersScreen = () => {
  const dispatch = useDispatch();
  useEffect(() => {
    // The user comes from no load.
    dispatch(setShowBrokerAsPossibleRecipient(false));
  }, [dispatch]);
  // Built once with an empty dependency list, because nothing in the options changes between
  // renders.
  useNavigationOptions(useMemo(() => ({ headerRight: () => <SendDocumentsButton context={DEFAULT} /> }), []));
  return <MyDocumentsFolders context={DEFAULT} filesRoute={NavigationRoutes.MyDocumentsFilesDefault} />;
};

/** Where the documents for a message are chosen. */
export const ConversationAttachmentsFoldersScreen = () => {
  const dispatch = useDispatch();
  const { conversationID } = useRouteParams<NavigationRoutes.MyDocumentsFoldersConversationAttachments>();
  useEffect(() => {
    // Spreading the empty form first keeps attachments of another conversation out; conversationID
    // then overrides the empty value.
    dispatch(updateAttachDocumentsForm({ ...emptyAttachDocumentsForm, conversationID }));
    // React runs this on unmount and also before the effect reruns for another conversationID, so
    // the old form is reset before the new one is filled.
    return () => {
      dispatch(resetAttachDocumentsForm());
    };
  }, [conversationID, dispatch]);
  return (
    <MyDocumentsFolders
      context={CONVERSATION_ATTACHMENTS}
      filesRoute={NavigationRoutes.MyDocumentsFilesConversationAttachments}
    />
  );
};

export const DocumentsViewTypeScreen = () => {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const viewType = useSelector(({ documents }) => documents.viewType);
  return (
    <ScrollableScreenView testID="document_views">
      <RadioList
        onSelectionChange={value => {
          dispatch(setViewType(value));
          navigatePop(navigation);
        }}
        options={viewOptions()}
        selectedKey={viewType}
        style={{ paddingHorizontal: Spacing.ScreenSide }}
      />
    </ScrollableScreenView>
  );
};

const { LastAccessedOn, Name, HasLoad } = CustomFoldersSort;

export const DocumentsFolderSortScreen = () => {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const current = useSelector(({ documents }) => documents.folders.customFolders.fetchRequest.sortBy);
  // Held from the first render, so the mark stays where it was if the stored sortBy changes while
  // this screen is still up.
  const [selected] = useState(current);
  return (
    <SelectionListScreen
      data={[LastAccessedOn, Name, HasLoad]}
      renderItem={({ item: sortBy }) => {
        const title = formatFolderSortOption(sortBy);
        return (
          <SelectionListItem
            accessibilityLabel={title}
            item={{ title, isSelected: sortBy === selected }}
            onPress={() => {
              // A newly picked field gets its own starting direction and the former one is
              // dropped: Name starts ascending, LastAccessedOn and HasLoad start descending.
              const sortDirection = sortBy === Name ? SortDirection.Ascending : SortDirection.Descending;
              // The request is built from the defaults and not from the stored one; the two sort
              // fields must come after the spread to override it.
              dispatch(fetchCustomFolders({ ...createDefaultCustomFoldersRequest(), sortBy, sortDirection }));
              navigatePop(navigation);
            }}
            testID={`sort_${sortBy}`}
          />
        );
      }}
      title={t(T.general.select)}
    />
  );
};
