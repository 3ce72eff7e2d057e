/*
 * Shows the tabs for a new search, the recent searches and the saved searches, with the active one
 * kept in the store. A new search runs through runSearch and a stored one through runStoredSearch.
 * The recent tab also offers a clear button, which asks in a dialog before anything is removed.
 */
import { useMemo } from 'react';
import { useWindowDimensions } from 'react-native';
import { useClearButton } from '@/component/loadSearch/filters/useClearButton';
import { useRunSearch } from '@/component/loadSearch/useRunSearch';
import { useBlur } from '@/component/ui/hooks/screenFocus';
import { useDispatch, useSelector } from '@/component/ui/hooks/store';
import { StyledTabView } from '@/component/ui/picker/StyledTabView';
import { T, t } from '@/i18n/t';
import { RecentSearchTab, SavedSearchTab } from '@/screen/loadSearch/stored/StoredSearchTabs';
import { dismissDialog, showDialog } from '@/store/dialog/actions';
import { ActionType, type DialogButton } from '@/store/dialog/buttons';
import { setSearchReferrer } from '@/store/loadSearch/actions';
import { clearRecentSearches } from '@/store/loadSearch/stored/actions';
import { loadSearchFormActions } from '@/store/searchForm/actions';
import { SearchFormTab } from '@/store/searchForm/types';
import { NewSearchTab } from './NewSearchTab';

const { newSearch, recentSearch, savedSearch } = T.loadSearch.filterTabLabels;

const button = (testID: string, label: string, action: () => void): DialogButton => ({
  testID,
  label,
  accessibilityLabel: label,
  actionType: ActionType.primary,
  action,
});

/**
 * Only builds the action; the caller has to dispatch it. Both buttons leave closing to their
 * callbacks, which is why the caller's removeAll closes the dialog itself.
 */
const showRemoveRecentSearchesDialog = (onCancel: () => void, onRemoveAll: () => void) =>
  showDialog({
    title: t(T.loadSearch.deleteDialog.title),
    content: t(T.loadSearch.deleteDialog.content),
    buttons: [
      button('remove_dialog_cancel_button', t(T.general.cancel), onCancel),
      button('remove_dialog_remove_all_button', t(T.common.removeAll), onRemoveAll),
    ],
    dismissable: true,
    hasCloseButton: true,
  });

/** The first screen of the search tab. */
export const LoadSearchScreen = () => {
  const dispatch = useDispatch();
  const { width } = useWindowDimensions();
  const { runSearch, runStoredSearch } = useRunSearch();
  const activeTab = useSelector(state => state.loadSearchForm.activeTab);
  const hasRecentSearches = useSelector(state => state.loadSearch.recentSearches.ui.length > 0);
  const alertCount = useSelector(state => state.loadSearch.loadSearchAlerts.totalCount);

  // The store holds the active tab as an index into this list, so the order has to match the
  // values of SearchFormTab. Moving an entry would open the wrong tab and put the clear button on
  // another one. The memo depends on the alert count because it is the badge of the saved
  // searches.
  const routes = useMemo(
    () => [
      { key: 'NEW_SEARCH', title: t(newSearch), testID: 'new_search_tab' },
      { key: 'RECENT_SEARCH', title: t(recentSearch), testID: 'recent_search_tab' },
      { key: 'SAVED_SEARCH', title: t(savedSearch), testID: 'saved_search_tab', badgeCount: alertCount },
    ],
    [alertCount],
  );

  const closeDialog = () => dispatch(dismissDialog());
  const removeAll = () => {
    dispatch(clearRecentSearches());
    closeDialog();
  };
  // Both conditions matter: the button belongs to the recent tab alone, and with an empty list
  // there is nothing to clear.
  useClearButton(
    hasRecentSearches && activeTab === SearchFormTab.RECENT_SEARCH,
    () => dispatch(showRemoveRecentSearchesDialog(closeDialog, removeAll)),
    'clear_button',
  );
  // Only the searches that the user starts right away come from where he was before.
  useBlur(useMemo(() => () => dispatch(setSearchReferrer()), [dispatch]));

  return (
    <StyledTabView
      initialLayout={{ width }}
      navigationState={{ index: activeTab, routes }}
      onIndexChange={index => dispatch(loadSearchFormActions.setActiveTab(index))}
      renderScene={({ route }) => {
        if (route.key === 'NEW_SEARCH') return <NewSearchTab onSearch={runSearch} />;
        const StoredTab = route.key === 'RECENT_SEARCH' ? RecentSearchTab : SavedSearchTab;
        // Both stored tabs take the same props, and isActive tells a tab whether it is the one in
        // front, as a scene can be rendered without being visible.
        return (
          <StoredTab isActive={routes[activeTab]?.key === route.key} onSearchSelected={runStoredSearch} />
        );
      }}
    />
  );
};
