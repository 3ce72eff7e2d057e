import { ScreenView } from '@/component/ui/layout/ScreenView';
import { TextContent } from '@/component/ui/text/texts';

const NotThereYetScreen = () => (
  <ScreenView style={{ alignItems: 'center', justifyContent: 'center' }} testID="not_there_yet">
    <TextContent>This screen is not there yet.</TextContent>
  </ScreenView>
);

/** Stands in a route table until the feature brings its screen. */
export const notThereYet = () => NotThereYetScreen;
