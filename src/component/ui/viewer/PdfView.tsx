/*
 * Shows a PDF in the native view, which zooms and turns pages by itself and so needs no
 * `ZoomFrame` around it.
 */
import { StyleSheet } from 'react-native';
import Pdf from 'react-native-pdf';
import { ActivityIndicator } from '@/component/ui/theme/ActivityIndicator';
import { Color } from '@/component/ui/theme/colors';
import type { PdfViewProps } from './PdfView.types';
import { MOST_ZOOM } from './ZoomFrame.types';

/**
 * `onError` is passed on without an argument, so `canTryAgain` stays undefined and a failure here
 * counts as a broken file.
 */
export const PdfView = ({ uri, onLoadEnd, onError }: PdfViewProps) => (
  <Pdf
    fitPolicy={0}
    maxScale={MOST_ZOOM}
    onError={() => onError?.()}
    onLoadComplete={onLoadEnd}
    // A link in somebody's paper opens nothing by itself.
    onPressLink={() => undefined}
    renderActivityIndicator={() => <ActivityIndicator size="large" />}
    source={{ uri }}
    style={styles.pdf}
  />
);

const styles = StyleSheet.create({ pdf: { flex: 1, backgroundColor: Color.TRANSPARENT } });
