import { ScrollableScreenView } from '@/component/ui/layout/ScreenView';
import { AppVersionSection, MoreSection, ServicesSection, ToolsSection } from './sections';

/** A door to everything that has no tab of its own. */
export const MoreScreen = () => (
  <ScrollableScreenView testID="more_screen">
    <ToolsSection />
    <ServicesSection />
    <MoreSection />
    <AppVersionSection />
  </ScrollableScreenView>
);
