/*
 * Lists the help topics: a link to the video tutorials first, then one row for each in-app screen
 * in the entries table, pushed when tapped. Another in-app topic needs just another line in that
 * table.
 */
import { ListDetailItem } from '@/component/ui/badge/ListDetailItem';
import { ScrollableScreenView } from '@/component/ui/layout/ScreenView';
import { useNavigation } from '@/component/ui/navigation/useNavigation';
import { T, t } from '@/i18n/t';
import { openLink } from '@/platform/openLink';
import { YOUTUBE_LINK } from '@/util/domain/links';
import { navigatePush } from '@/wiring/navigateUtil';
import { NavigationRoutes } from '@/wiring/routes';

const { videoTutorials, faq, serviceCode } = T.moreScreen.help.listItems;

/**
 * The const assertion keeps each route a literal type for navigatePush. Routes also serve as React
 * keys, so each may appear only once.
 */
const entries = [
  { title: faq, route: NavigationRoutes.FrequentlyAskedQuestions },
  { title: serviceCode, route: NavigationRoutes.ServiceCode },
  { title: T.common.help.screenSharing.title, route: NavigationRoutes.ScreenSharing },
  { title: T.routing.latestUpdates, route: NavigationRoutes.LatestUpdates },
] as const;

/** Every way to an answer. */
export const HelpScreen = () => {
  const navigation = useNavigation();
  // The video row catches a rejection of openLink, so a link that fails to open does not end as an
  // unhandled rejection.
  return (
    <ScrollableScreenView testID="list">
      <ListDetailItem
        accessibilityRole="link"
        disableRightIcon
        onPress={() => void openLink(YOUTUBE_LINK).catch(() => undefined)}
        testID="list_item"
        text={t(videoTutorials)}
      />
      {entries.map(({ title, route }) => (
        <ListDetailItem
          key={route}
          onPress={() => navigatePush(navigation, route)}
          testID="list_item"
          text={t(title)}
        />
      ))}
    </ScrollableScreenView>
  );
};
