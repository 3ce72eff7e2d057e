/*
 * Lets the user choose how search results are viewed, once for the main search and once for the
 * company search. Both screens share one radio list and differ in the setting they read and in the
 * page they pass along with the choice.
 */
import { StyleSheet } from 'react-native';
import { useDispatch, useSelector } from '@/component/ui/hooks/store';
import { ScrollableScreenView } from '@/component/ui/layout/ScreenView';
import { useNavigation } from '@/component/ui/navigation/useNavigation';
import { RadioList } from '@/component/ui/selection/selectLists';
import { TextSectionTitle } from '@/component/ui/text/texts';
import { ColorGroup } from '@/component/ui/theme/colors';
import { Spacing } from '@/component/ui/theme/tokens';
import { T, t } from '@/i18n/t';
import { logScreenChange } from '@/reporting/analytics';
import { setViewOption } from '@/store/loadSearchSettings/actions';
import { KeysWithoutList, ViewField, type ViewOption, WebViewPages } from '@/util/domain/view';
import { navigatePop } from '@/wiring/navigateUtil';

/**
 * Each key is the view's field, which is what current is compared with to mark the selected row.
 */
const options = KeysWithoutList.map(view => ({ key: view.field, value: view, displayValue: view.title }));

/**
 * Without a page the choice is stored for the main search.
 */
type Props = { current: ViewField; page?: WebViewPages };

const ViewSelection = ({ current, page }: Props) => {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  // A tap is final: the screen closes at once, and the view is stored and logged without a
  // separate confirmation.
  const choose = (view: ViewOption) => {
    navigatePop(navigation);
    dispatch(setViewOption(view, page));
    // Every view other than the map is logged as the card view.
    logScreenChange(view.field === ViewField.Map ? 'LoadSearchMap' : 'LoadSearchCard');
  };
  return (
    <ScrollableScreenView scrollProps={{ contentContainerStyle: styles.content }} testID="view_selection">
      <TextSectionTitle color={ColorGroup.SUBTEXT_GRAY}>{t(T.common.load.View)}</TextSectionTitle>
      <RadioList onSelectionChange={choose} options={options} selectedKey={current} />
    </ScrollableScreenView>
  );
};

export const ViewSelectionScreen = () => (
  <ViewSelection current={useSelector(state => state.loadSearchSettings.appViewOption.field)} />
);

/**
 * The field read here and the page passed on belong together; if they named different searches,
 * the list would mark one setting and change another.
 */
export const CompanySearchViewSelectionScreen = () => (
  <ViewSelection
    current={useSelector(state => state.loadSearchSettings.viewOption.companySearch.field)}
    page={WebViewPages.CompanySearch}
  />
);

const styles = StyleSheet.create({ content: { padding: Spacing.ScreenSide } });
