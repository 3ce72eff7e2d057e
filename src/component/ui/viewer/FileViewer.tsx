import { useEffect, useState } from 'react';
import { Image, StyleSheet } from 'react-native';
import { useLatest } from '@/component/ui/hooks/rendering';
import { LoadingPage } from '@/component/ui/layout/LoadingPage';
import { MimeType } from '@/util/misc/mimeType';
import { PdfView } from './PdfView';
import type { PdfViewProps } from './PdfView.types';
import { ZoomFrame } from './ZoomFrame';

type Props = PdfViewProps & {
  /** PDF, or a picture that the platform can draw. */
  mimeType: MimeType;
};

const PictureView = ({ uri, title, onLoadEnd, onError }: Props) => {
  const [aspect, setAspect] = useState<number>();
  const tellError = useLatest(() => onError?.());
  useEffect(() => {
    let isLeft = false;
    // Browsers know only this form, without a promise.
    Image.getSize(
      uri,
      (width, height) => !isLeft && setAspect(height / width),
      () => !isLeft && tellError(),
    );
    return () => {
      isLeft = true;
    };
  }, [uri, tellError]);

  if (!aspect) return <LoadingPage />;
  return (
    <ZoomFrame aspect={aspect} title={title}>
      {() => (
        <Image
          accessibilityLabel={title}
          onError={tellError}
          onLoad={onLoadEnd}
          // Android would shrink it to the screen, and small print would stay blurred.
          resizeMethod="scale"
          source={{ uri }}
          style={[styles.picture, { aspectRatio: 1 / aspect }]}
          testID="picture"
        />
      )}
    </ZoomFrame>
  );
};

/** Fills its place with a file that the user can zoom into and leaf through. */
export const FileViewer = (props: Props) =>
  props.mimeType === MimeType.pdf ? (
    <PdfView {...props} key={props.uri} />
  ) : (
    <PictureView {...props} key={props.uri} />
  );

const styles = StyleSheet.create({ picture: { width: '100%' } });
