/*
 * Shows the most recent search as a card that runs it again on a press. The list is requested when
 * the screen gains focus, and the section draws from the store. Without a search to show it falls
 * back to a spinner or to a message whose button opens the new search form.
 */
import { PersistentSearchInfoCard } from '@/component/loadSearch/results/searchinfo/PersistentSearchInfoCard';
import { useRunSearch } from '@/component/loadSearch/useRunSearch';
import { useIsFocused } from '@/component/ui/hooks/screenFocus';
import { useSelector } from '@/component/ui/hooks/store';
import { useNeeds } from '@/component/ui/hooks/useNeeds';
import { ActivityIndicator } from '@/component/ui/theme/ActivityIndicator';
import { T, t } from '@/i18n/t';
import { fetchRecentSearches } from '@/store/loadSearch/stored/actions';
import { SearchFormTab } from '@/store/searchForm/types';
import { DashboardCard, MessageCard, SectionContainer } from './sections';
import { useOpenSearchTab } from './useOpenSearchTab';

const texts = T.dashboard.recentSearches;

export const RecentSearchSection = () => {
  const openTab = useOpenSearchTab();
  const { runSearch } = useRunSearch();
  const isFocused = useIsFocused();
  const { ui, entities, isLoading } = useSelector(({ loadSearch }) => loadSearch.recentSearches);
  // `ui` holds the ids in order and `entities` the searches by id. An empty list, or an id without
  // its entity, leaves `latest` undefined.
  const latest = ui[0] === undefined ? undefined : entities[ui[0]];

  // Without focus the entry is false in place of an action, so a hidden dashboard asks for
  // nothing.
  useNeeds(() => [isFocused && fetchRecentSearches()], [isFocused]);

  // A known search comes before the loading flag, so the card stays in place during a refresh.
  const draw = () => {
    if (latest)
      return (
        <DashboardCard>
          <PersistentSearchInfoCard
            isLocationCompact
            item={latest}
            onPress={() => runSearch(latest.search)}
          />
        </DashboardCard>
      );
    if (isLoading) return <ActivityIndicator testID="recent_searches_loading" />;
    return (
      <MessageCard
        button={{ title: t(texts.emptyButton), onPress: () => openTab(SearchFormTab.NEW_SEARCH) }}
        message={t(texts.emptyMessage)}
        testID="recent_searches_empty"
      />
    );
  };

  return (
    <SectionContainer
      sideButton={{ onPress: () => openTab(SearchFormTab.RECENT_SEARCH) }}
      testID="recently_searched_section"
      title={t(texts.title)}
    >
      {draw()}
    </SectionContainer>
  );
};
