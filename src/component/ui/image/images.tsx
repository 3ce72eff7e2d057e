/*
 * Draws images whose opacity follows the app's theme, from a platform source or from base64 text,
 * and an avatar that can be pressed. `ImageBase64` keeps the place of a picture that is not there
 * yet with an empty view of the same style, and can lay a loading indicator over either. The
 * avatar leaves the opacity alone.
 */
import type { ReactNode } from 'react';
import {
  Image as PlatformImage,
  type ImageProps as PlatformImageProps,
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { ActivityIndicator } from '@/component/ui/theme/ActivityIndicator';
import { themedOpacity, themedOpacityImage } from '@/component/ui/theme/colors';
import { useTheme } from '@/component/ui/theme/useTheme';
import type { PressHandler } from '@/component/ui/touchable/press';
import { Touchable } from '@/component/ui/touchable/Touchable';

export type { PlatformImageProps as ImageProps };

/**
 * The theme's opacity comes last, so an `opacity` in the caller's style has no effect here.
 * `ImageBase64` has the opposite order, and there the caller wins.
 */
export const Image = ({ style, ...rest }: PlatformImageProps) => (
  <PlatformImage {...rest} style={[style, { opacity: themedOpacity(useTheme()) }]} />
);

/**
 * `source` and `src` are taken out because the component builds the source from `image`.
 */
export type ImageBase64Props = Omit<PlatformImageProps, 'source' | 'src'> & {
  /** Empty while there is no picture; its place is kept. */
  image: string;
  viewStyle?: StyleProp<ViewStyle>;
  isAnimated?: boolean;
};

export const ImageBase64 = ({
  image,
  viewStyle,
  isAnimated,
  style,
  ...rest
}: ImageBase64Props): ReactNode => {
  const opacity = themedOpacityImage(useTheme());
  return (
    <View style={viewStyle}>
      {image ? (
        // Platforms look at the bytes, not at the type that is named here.
        <PlatformImage
          {...rest}
          source={{ uri: `data:image/gif;base64,${image}` }}
          style={[{ opacity }, style]}
        />
      ) : (
        <View style={style as StyleProp<ViewStyle>} />
      )}
      {isAnimated && (
        <View style={styles.loading}>
          <ActivityIndicator testID="loading" />
        </View>
      )}
    </View>
  );
};

type AvatarProps = {
  /** A data address or a remote one. */
  uri: string;
  style?: StyleProp<ImageStyle>;
  testID?: string;
  accessibilityLabel?: string;
  onPress?: PressHandler;
  isDisabled?: boolean;
};

/**
 * Test ID, label and press handler travel in `rest` to the touchable, which answers for the whole
 * avatar; `style` shapes only the picture inside.
 */
export const ImageBase64Avatar = ({ uri, style, isDisabled, ...rest }: AvatarProps) => (
  <Touchable {...rest} disabled={isDisabled} style={styles.avatar}>
    <PlatformImage source={{ uri }} style={style} />
  </Touchable>
);

/**
 * `loading` is placed absolutely, so the indicator is centred over the picture or its empty place
 * without changing the size of the block.
 */
const styles = StyleSheet.create({
  loading: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  avatar: { alignItems: 'center' },
});
