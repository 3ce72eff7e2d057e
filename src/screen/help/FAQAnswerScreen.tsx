/*
 * Renders one answer as a scrollable Markdown page, with the text handed over whole in the route
 * parameters, so nothing is looked up or fetched here.
 */
import { StyledMarkdown } from '@/component/help/markdown/StyledMarkdown';
import { ColoredScrollView } from '@/component/ui/container/containers';
import { useRouteParams } from '@/component/ui/navigation/useNavigation';
import { ColorGroup } from '@/component/ui/theme/colors';
import type { NavigationRoutes } from '@/wiring/routes';
import { documentStyle } from './MarkdownDocumentView';

export const FAQAnswerScreen = () => {
  // A missing text becomes an empty string, which leaves a blank page.
  const { text = '' } = useRouteParams<NavigationRoutes.FAQAnswer>();
  return (
    <ColoredScrollView
      backgroundColor={ColorGroup.BACKGROUND}
      contentContainerStyle={documentStyle}
      testID="markdown"
    >
      <StyledMarkdown>{text}</StyledMarkdown>
    </ColoredScrollView>
  );
};
