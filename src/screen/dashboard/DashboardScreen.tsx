import { useRef } from 'react';
import { type ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { ColoredView } from '@/component/ui/container/containers';
import { useDispatch, useSelector } from '@/component/ui/hooks/store';
import { FindBetterLoadsIcon } from '@/component/ui/icon/illustration/scenes';
import { tabIcons } from '@/component/ui/icon/tabs';
import { ScrollableScreenView } from '@/component/ui/layout/ScreenView';
import { HeaderBold, TextContentDetailItalic } from '@/component/ui/text/texts';
import { Color, ColorGroup, getColor } from '@/component/ui/theme/colors';
import { BorderRadius, ElementSize, FontSize, SizeTextField, Spacing } from '@/component/ui/theme/tokens';
import { useDarkMode, useTheme } from '@/component/ui/theme/useTheme';
import { CompositeTouchableColored } from '@/component/ui/touchable/CompositeTouchable';
import { T, t } from '@/i18n/t';
import { NavigateUtil } from '@/wiring/navigateUtil';
import { NavigationRoutes } from '@/wiring/routes';
import { setSearchReferrer } from '@/store/loadSearch/actions';
import { loadSearchFormActions } from '@/store/searchForm/actions';
import { SearchFormTab } from '@/store/searchForm/types';
import { getDashboardMessage } from './greeting';
import { useBackOnDashboard } from './useBackOnDashboard';

const SearchIcon = tabIcons.search.outline;

const SearchBar = () => {
  const dispatch = useDispatch();
  const title = t(T.dashboard.searchLoads);
  const openSearch = () => {
    dispatch(loadSearchFormActions.setActiveTab(SearchFormTab.NEW_SEARCH));
    dispatch(setSearchReferrer(`${NavigationRoutes.AppDashboard}_search`));
    NavigateUtil.navigator.resetAndNavigate(NavigationRoutes.LoadSearch, [
      { route: NavigationRoutes.LoadSearch },
    ]);
  };
  return (
    <CompositeTouchableColored
      accessibilityLabel={title}
      color={useDarkMode() ? ColorGroup.BORDER_GRAY : ColorGroup.BLACK_WHITE}
      onPress={openSearch}
      style={styles.searchBar}
      testID="search_bar_button"
    >
      <TextContentDetailItalic color={ColorGroup.SUBTEXT_GRAY} style={styles.searchText} testID="title">
        {title}
      </TextContentDetailItalic>
      <SearchIcon fill={getColor(useTheme(), ColorGroup.MAIN_ORANGE)} />
    </CompositeTouchableColored>
  );
};

export const DashboardScreen = () => {
  const { width } = useWindowDimensions();
  const profile = useSelector(({ user }) => user.profile?.payload);
  const content = useRef<ScrollView>(null);
  const onScroll = useBackOnDashboard(content);
  const ground = { backgroundColor: useDarkMode() ? Color.BLACK_COAL : Color.GREEN_MAIN };
  return (
    <ScrollableScreenView
      scrollProps={{
        bounces: false,
        onScroll,
        ref: content,
        scrollEventThrottle: 30,
        showsVerticalScrollIndicator: false,
      }}
      testID="dashboard_screen"
    >
      <ColoredView backgroundColor={ColorGroup.BACKGROUND} style={styles.content}>
        <FindBetterLoadsIcon testID="header_image" width={Math.min(width, ElementSize.ReadableWidth)} />
        <View style={[styles.greeting, ground]}>
          <HeaderBold
            accessibilityRole="header"
            color={ColorGroup.WHITE}
            style={styles.message}
            testID="text_message"
          >
            {profile ? getDashboardMessage(profile.firstName ?? '') : ' '}
          </HeaderBold>
          <SearchBar />
        </View>
      </ColoredView>
    </ScrollableScreenView>
  );
};

const styles = StyleSheet.create({
  content: { alignItems: 'center', paddingHorizontal: Spacing.ScreenSide },
  greeting: {
    width: '100%',
    maxWidth: ElementSize.ReadableWidth,
    padding: Spacing.InterSection,
    borderRadius: BorderRadius.ToolButton,
  },
  message: { textAlign: 'center', marginVertical: Spacing.InterElementVertical },
  searchBar: {
    height: SizeTextField,
    marginTop: Spacing.InterSection,
    paddingHorizontal: Spacing.InterSection,
    borderRadius: BorderRadius.Button,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  searchText: { fontSize: FontSize.Content },
});
