import { StyledMarkdown } from '@/component/help/markdown/StyledMarkdown';
import { ColoredFlatList } from '@/component/ui/container/containers';
import licences from './licences.json';
import { documentStyle } from './MarkdownDocumentView';

/** What the app owes to others; `npm run licences` writes the list. */
export const OpenSourceLicensesScreen = () => (
  <ColoredFlatList
    contentContainerStyle={documentStyle}
    data={licences}
    initialNumToRender={5}
    keyExtractor={({ name }) => name}
    renderItem={({ item: { name, licenseText, licenseType } }) => (
      <StyledMarkdown>{`## ${name}\n\n${licenseText || licenseType}`}</StyledMarkdown>
    )}
    testID="markdown"
  />
);
