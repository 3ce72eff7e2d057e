import { ContainerWithCenteredContent } from '../ui/layout/wrappers';
import { TextContent } from '../ui/text/texts';

/** Where the results show on a map. */
export const LoadSearchMap = () => (
  <ContainerWithCenteredContent testID="load_search_map">
    <TextContent>The map is not there yet.</TextContent>
  </ContainerWithCenteredContent>
);
