/*
 * Wraps the platform's input so that the phone's font-size setting leaves it alone, unless a
 * caller's props say otherwise.
 */
import type { Ref } from 'react';
import { TextInput as PlatformTextInput, type TextInputProps as PlatformTextInputProps } from 'react-native';

export type TextInputRef = PlatformTextInput;
type TextInputProps = PlatformTextInputProps & { ref?: Ref<TextInputRef> };

export const TextInput = (props: TextInputProps) => <PlatformTextInput allowFontScaling={false} {...props} />;
