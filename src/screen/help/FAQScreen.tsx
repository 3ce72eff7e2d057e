/*
 * Lists the titles of the bundled Markdown entries and opens the tapped one by passing its text
 * along with the route.
 */
import { ListDetailItem } from '@/component/ui/badge/ListDetailItem';
import { ScrollableScreenView } from '@/component/ui/layout/ScreenView';
import { useNavigation } from '@/component/ui/navigation/useNavigation';
import { navigatePush } from '@/wiring/navigateUtil';
import { NavigationRoutes } from '@/wiring/routes';
import { markdown } from './faq';

/**
 * Merged into the shared RouteParams, so that the push below and useRouteParams on the answer
 * screen agree on the type of the text.
 */
declare module '@/wiring/params' {
  interface RouteParams {
    [NavigationRoutes.FAQAnswer]: { text: string };
  }
}

/**
 * The title doubles as the React key, so two entries must not share one.
 */
export const FAQScreen = () => {
  const navigation = useNavigation();
  return (
    <ScrollableScreenView testID="list">
      {markdown.map(({ title, text }) => (
        <ListDetailItem
          key={title}
          onPress={() => navigatePush(navigation, NavigationRoutes.FAQAnswer, { text })}
          testID="list_item"
          text={title}
        />
      ))}
    </ScrollableScreenView>
  );
};
