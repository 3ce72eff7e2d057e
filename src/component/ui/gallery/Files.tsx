import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { DocumentPicker } from '@/platform/documentPicker';
import { documentScanner } from '@/platform/documentScanner';
import { exportFileToOS } from '@/platform/exportFile';
import { fileCache } from '@/platform/fileCache';
import { joinPages } from '@/platform/joinPages';
import { photos } from '@/platform/photos';
import { preparePicture } from '@/platform/preparedPicture';
import { MimeType } from '@/util/misc/mimeType';
import { TextOnlyButton } from '@/component/ui/button/Button';
import { ScrollableScreenView } from '@/component/ui/layout/ScreenView';
import { TextContent } from '@/component/ui/text/texts';

export const Files = () => {
  const [told, setTold] = useState('');
  const [pages, setPages] = useState<string[]>([]);
  const [picture, setPicture] = useState('');
  const [pdf, setPdf] = useState('');

  const tell = (deed: () => Promise<string>) => () =>
    deed().then(setTold, (error: unknown) => setTold(`Failed: ${String(error)}`));
  const actions = {
    'Pick a file': async () => {
      const { fileName, fileType, fileSize, isCancel } = await DocumentPicker.pickDocument();
      return isCancel ? 'Left' : `${fileName}, ${fileType}, ${fileSize} bytes`;
    },
    'Choose a photo': async () => {
      const photo = await photos.choose();
      if (!photo) return 'Left';
      setPages([...pages, photo.uri]);
      const { file, mimeType, width, height } = await preparePicture(photo.uri, {
        isSquare: true,
        longestSide: 256,
      });
      setPicture(await fileCache.writeFile(file, mimeType === MimeType.png ? 'png' : 'jpg'));
      return `${photo.width} x ${photo.height} became ${width} x ${height}`;
    },
    'Scan pages': async () => {
      const scanned = documentScanner.isSupported ? await documentScanner.scanPages() : [];
      setPages([...pages, ...scanned]);
      return documentScanner.isSupported ? `${scanned.length} pages` : 'Phones only';
    },
    'Join to one PDF': async () => {
      const { uri, type } = await joinPages(pages);
      setPdf(uri);
      return `${pages.length} pages, ${type}`;
    },
    'Hand over the PDF': () =>
      exportFileToOS({ cachedFilePath: pdf, fileName: 'papers.pdf', mime: MimeType.pdf }),
  };
  return (
    <ScrollableScreenView>
      {Object.entries(actions).map(([title, deed]) => (
        <TextOnlyButton key={title} onPress={tell(deed)} testID={title} title={title} />
      ))}
      <View style={styles.result}>
        <TextContent testID="told">{told}</TextContent>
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
