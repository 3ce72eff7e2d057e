/*
 * Drives the platform's file functions from a list of buttons and shows in words how each went.
 * Photos and scans collect in pages, joining turns them into a PDF, and that PDF feeds the viewer
 * and the export, so the buttons build on one another. A picked PDF can take the place of a joined
 * one. Viewing swaps the button list for the viewer, while the state stays in the same component.
 */
import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { TextOnlyButton } from '@/component/ui/button/Button';
import { ScreenView, ScrollableScreenView } from '@/component/ui/layout/ScreenView';
import { TextContent } from '@/component/ui/text/texts';
import { FileViewer } from '@/component/ui/viewer/FileViewer';
import { DocumentPicker } from '@/platform/documentPicker';
import { documentScanner } from '@/platform/documentScanner';
import { exportFileToOS } from '@/platform/exportFile';
import { fileCache } from '@/platform/fileCache';
import { joinPages } from '@/platform/joinPages';
import { photos } from '@/platform/photos';
import { preparePicture } from '@/platform/preparedPicture';
import { MimeType } from '@/util/misc/mimeType';

export const Files = () => {
  const [told, setTold] = useState('');
  const [pages, setPages] = useState<string[]>([]);
  const [picture, setPicture] = useState('');
  const [pdf, setPdf] = useState('');
  const [isViewing, setViewing] = useState(false);

  // Takes a deed while rendering and returns the press handler for it. The resolved string becomes
  // the message, and a rejection is turned into a message too, so the deeds carry no error
  // handling of their own.
  const tell = (deed: () => Promise<string>) => () =>
    deed().then(setTold, (error: unknown) => setTold(`Failed: ${String(error)}`));
  // A key is at once the button's title and its testID, so renaming one changes both.
  const actions = {
    'Pick a file': async () => {
      const { path, fileName, fileType, fileSize, isCancel } = await DocumentPicker.pickDocument();
      // Other file types are only reported, not kept for viewing or export.
      if (fileType === MimeType.pdf) setPdf(path);
      return isCancel ? 'Left' : `${fileName}, ${fileType}, ${fileSize} bytes`;
    },
    'Choose a photo': async () => {
      const photo = await photos.choose();
      if (!photo) return 'Left';
      // The photo as chosen goes into pages; the prepared copy is used only for the round preview.
      setPages([...pages, photo.uri]);
      const { file, mimeType, width, height } = await preparePicture(photo.uri, {
        isSquare: true,
        longestSide: 256,
      });
      setPicture(await fileCache.writeFile(file, mimeType === MimeType.png ? 'png' : 'jpg'));
      return `${photo.width} x ${photo.height} became ${width} x ${height}`;
    },
    'Scan pages': async () => {
      // Without support the scan is skipped, so pages gains nothing and the answer is "Phones
      // only".
      const scanned = documentScanner.isSupported ? await documentScanner.scanPages() : [];
      setPages([...pages, ...scanned]);
      return documentScanner.isSupported ? `${scanned.length} pages` : 'Phones only';
    },
    'Join to one PDF': async () => {
      // Pages are handed over in the order they were added, photos and scans mixed.
      const { uri, type } = await joinPages(pages);
      setPdf(uri);
      return `${pages.length} pages, ${type}`;
    },
    View: async () => {
      setViewing(true);
      return 'Loading';
    },
    'Hand over the PDF': () =>
      exportFileToOS({ cachedFilePath: pdf, fileName: 'papers.pdf', mime: MimeType.pdf }),
  };
  // Returning early works here because the hook calls all stand above it and so run in the same
  // order in both views.
  if (isViewing) {
    return (
      <ScreenView>
        <TextOnlyButton onPress={() => setViewing(false)} testID="leave" title="Back" />
        <FileViewer
          mimeType={pdf ? MimeType.pdf : MimeType.png}
          onError={() => setTold('Cannot be shown')}
          onLoadEnd={() => setTold('Shown')}
          title="Papers"
          uri={pdf || (pages.at(-1) ?? '')}
        />
        <TextContent testID="told">{told}</TextContent>
      </ScreenView>
    );
  }
  return (
    <ScrollableScreenView>
      {Object.entries(actions).map(([title, deed]) => (
        <TextOnlyButton key={title} onPress={tell(deed)} testID={title} title={title} />
      ))}
      <View style={styles.result}>
        <TextContent testID="told">{told}</TextContent>
        <TextContent testID="photos">{String(pages.length)}</TextContent>
        {picture !== '' && (
          <Image accessibilityLabel="The chosen photo" source={{ uri: picture }} style={styles.picture} />
        )}
      </View>
    </ScrollableScreenView>
  );
};

const styles = StyleSheet.create({
  result: { alignItems: 'center', padding: 16 },
  picture: { width: 140, height: 140, borderRadius: 70, marginTop: 16 },
});
