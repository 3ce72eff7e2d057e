import type { Ref } from 'react';
import { Text as PlatformText, type TextProps as PlatformTextProps } from 'react-native';

export type TextProps = PlatformTextProps & { ref?: Ref<PlatformText> };

/** The layouts are made for these sizes, so the phone's font-size setting does not change them. */
export const Text = (props: TextProps) => (
  <PlatformText accessible={props.onPress !== undefined} allowFontScaling={false} {...props} />
);
