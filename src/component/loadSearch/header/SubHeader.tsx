/*
 * Draws the bar under the main header: saving the shown search with its alert on one side and,
 * while the map is in view, a chip to change the view on the other. A selector gathers what the
 * save button needs from the list, map and settings state, since list and map each track their own
 * last search. The company search gets the same bar without saving.
 */
import { StyleSheet, View } from 'react-native';
import { SaveSearchAndAlerts } from '@/component/loadSearch/save/SaveSearchAndAlerts';
import { ActionChip } from '@/component/ui/chip/chips';
import { ColoredView } from '@/component/ui/container/containers';
import { useReduxSelector, useSelector } from '@/component/ui/hooks/store';
import { useNavigation } from '@/component/ui/navigation/useNavigation';
import { ColorGroup } from '@/component/ui/theme/colors';
import { ElementSize, Spacing } from '@/component/ui/theme/tokens';
import { T, t } from '@/i18n/t';
import type { RootState } from '@/store/core/types';
import { searchToSave } from '@/store/loadSearch/core/storedSearches';
import { companyLoadSearch, mainSearch, type Search } from '@/store/loadSearch/searches';
import { ViewField } from '@/util/domain/view';
import { navigatePush } from '@/wiring/navigateUtil';
import { HeaderSeparator } from './LoadSearchHeader';

/** Over the map there is no bar that could hold it. */
const MapViewChip = ({ search: { viewOf, routes } }: { search: Search }) => {
  // Both hooks run before the early return, so their order stays the same when the view switches
  // between list and map.
  const navigation = useNavigation();
  const view = useSelector(viewOf);
  if (view.field !== ViewField.Map) return null;
  return (
    <ActionChip
      onSelected={() => navigatePush(navigation, routes.view)}
      selected
      testID="view_chip"
      title={t(T.common.viewKeys.view, { value: view.title })}
    />
  );
};

/** The map may have searched where the list has not. */
const shownSearch = ({ loadSearch, mapSearch, loadSearchSettings }: RootState) => {
  // The request comes from the list's state for the map too; only the id and the loading flag
  // differ between the views.
  const { listSearchRequest: request, selectedSearch, loadSearchAlerts } = loadSearch;
  const isMap = loadSearchSettings.appViewOption.field === ViewField.Map;
  const mapID = isMap ? mapSearch.lastMapSearchID : undefined;
  // On the map, the id of its last search replaces that of the selected search, while the saved
  // mark is still taken from the selected one, or is false if there is none. With 'm1' as the
  // map's last id, the stored search is 'm1' with the current request. In the list, or before the
  // map has an id, the selected search is used as it is.
  const stored = mapID
    ? { id: mapID, search: request, isSaved: selectedSearch?.isSaved ?? false }
    : selectedSearch;
  const { id, isSaved } = searchToSave(request, stored);
  // An alert counts as set when its entry under this id has a count, and a count of 0 is enough.
  // An id without an entry has no alert.
  return {
    id,
    request,
    isLoading: (isMap ? mapSearch : loadSearch).isPerformingSearch,
    isSaved,
    isAlertSet: loadSearchAlerts.entities[id]?.count !== undefined,
    alerts: loadSearchAlerts.entities,
  };
};

/** Saves the search whose results are shown. */
export const SubHeader = () => {
  // Counts as off while the alert settings are missing.
  const isSearchAlertsActive = useSelector(
    state => state.settings.alertSettings?.isSearchAlertsActive ?? false,
  );
  const { id, request, isLoading, isSaved, isAlertSet, alerts } = useReduxSelector(shownSearch);
  return (
    <>
      <ColoredView style={styles.bar}>
        <SaveSearchAndAlerts
          alertCount={Object.keys(alerts).length}
          isAlertSet={isAlertSet}
          isLoading={isLoading}
          isSearchAlertsActive={isSearchAlertsActive}
          isSearchSaved={isSaved}
          saveAlertId={isAlertSet ? 'set_alert' : 'remove_alert'}
          saveButtonId={isSaved ? 'saved_search' : 'save_search'}
          search={{ id, search: request, isSaved: false, isAlert: false }}
        />
        <MapViewChip search={mainSearch} />
      </ColoredView>
      <HeaderSeparator backgroundColor={ColorGroup.BORDER_GRAY} />
    </>
  );
};

/**
 * The empty View takes the place of the save button. With space-between a lone chip would move to
 * the left edge.
 */
export const CompanySearchSubHeader = () => (
  <>
    <ColoredView style={styles.bar}>
      <View />
      <MapViewChip search={companyLoadSearch} />
    </ColoredView>
    <HeaderSeparator backgroundColor={ColorGroup.BORDER_GRAY} />
  </>
);

/**
 * A minimum height instead of a fixed one lets the bar grow when its content wraps, and keeps it
 * from collapsing when the chip is absent.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    width: '100%',
    minHeight: ElementSize.ButtonHeight,
    paddingHorizontal: Spacing.ScreenSide,
  },
});
