/*
 * Draws a button in the shape of a search field; it takes no typing but opens the search form on
 * its new search tab. Before that it records the dashboard as the place the search came from.
 */
import { StyleSheet } from 'react-native';
import { useDispatch } from '@/component/ui/hooks/store';
import { tabIcons } from '@/component/ui/icon/tabs';
import { TextContentDetailItalic } from '@/component/ui/text/texts';
import { ColorGroup, getColor } from '@/component/ui/theme/colors';
import { BorderRadius, FontSize, SizeTextField, Spacing } from '@/component/ui/theme/tokens';
import { useDarkMode, useTheme } from '@/component/ui/theme/useTheme';
import { CompositeTouchableColored } from '@/component/ui/touchable/CompositeTouchable';
import { T, t } from '@/i18n/t';
import { setSearchReferrer } from '@/store/loadSearch/actions';
import { SearchFormTab } from '@/store/searchForm/types';
import { NavigationRoutes } from '@/wiring/routes';
import { useOpenSearchTab } from './useOpenSearchTab';

/**
 * Picked once at module level, so it stays the same component between renders and React does not
 * mount the icon anew.
 */
const SearchIcon = tabIcons.search.outline;

/** Looks like the field that it leads to. */
export const SearchBar = () => {
  const dispatch = useDispatch();
  const openTab = useOpenSearchTab();
  // Serves both as the visible text and as the accessibility label, so the two cannot drift apart.
  const title = t(T.dashboard.searchLoads);
  // The referrer is set first, so it is already in the store when the search tab opens.
  const openSearch = () => {
    dispatch(setSearchReferrer(`${NavigationRoutes.AppDashboard}_search`));
    openTab(SearchFormTab.NEW_SEARCH);
  };
  return (
    <CompositeTouchableColored
      accessibilityLabel={title}
      color={useDarkMode() ? ColorGroup.BORDER_GRAY : ColorGroup.BLACK_WHITE}
      onPress={openSearch}
      style={styles.bar}
      testID="search_bar_button"
    >
      <TextContentDetailItalic color={ColorGroup.SUBTEXT_GRAY} style={styles.text} testID="title">
        {title}
      </TextContentDetailItalic>
      <SearchIcon fill={getColor(useTheme(), ColorGroup.MAIN_ORANGE)} />
    </CompositeTouchableColored>
  );
};

/**
 * `space-between` pushes the text to the start and the icon to the end of the bar.
 */
const styles = StyleSheet.create({
  bar: {
    height: SizeTextField,
    paddingHorizontal: Spacing.InterSection,
    borderRadius: BorderRadius.Button,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  text: { fontSize: FontSize.Content },
});
