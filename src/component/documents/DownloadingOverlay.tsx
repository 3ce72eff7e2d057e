/*
 * Blocks the view with a dimmed layer and a spinner for as long as the store holds an exported ID.
 * It takes no props: whoever sets and clears that ID shows and hides it.
 */
import { StyleSheet, View } from 'react-native';
import { ColoredView } from '@/component/ui/container/containers';
import { useSelector } from '@/component/ui/hooks/store';
import { TextContentBold } from '@/component/ui/text/texts';
import { ActivityIndicator } from '@/component/ui/theme/ActivityIndicator';
import { ColorGroup } from '@/component/ui/theme/colors';
import { Spacing } from '@/component/ui/theme/tokens';
import { T, t } from '@/i18n/t';

/** Covers the screen while a document is on its way to the phone. */
export const DownloadingOverlay = () => {
  // Compares with undefined instead of testing for truth, so even an empty ID would count as an
  // export in progress.
  const isExporting = useSelector(({ documents }) => documents.exportedID !== undefined);
  if (!isExporting) return null;
  return (
    <View style={styles.cover} testID="downloading">
      <ColoredView style={styles.box}>
        <ActivityIndicator size="large" />
        <TextContentBold color={ColorGroup.MAIN_ORANGE}>
          {t(T.common.myDocuments.downloading)}
        </TextContentBold>
      </ColoredView>
    </View>
  );
};

/**
 * The cover fills its parent, not necessarily the window, so it belongs at the top level of a
 * screen. The last two digits of its colour are the opacity: 80 hexadecimal is 128 of 255, about
 * half.
 */
const styles = StyleSheet.create({
  cover: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#00000080',
  },
  box: { borderRadius: 10, padding: Spacing.TitleTopDistance, gap: Spacing.InterSection },
});
