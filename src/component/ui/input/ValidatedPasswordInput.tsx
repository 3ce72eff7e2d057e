/*
 * A validated text field for passwords, with a button that shows or hides the text. It hands a
 * `render` function down through `ValidatedTextInput` and `TextField` to Paper, which then draws
 * the input and the button in one row. Value and validation stay with `ValidatedTextInput`; only
 * the visibility is kept here.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { RippleIconButton } from '@/component/ui/button/IconButton';
import { EyeIcon, EyeSlashIcon } from '@/component/ui/icon/basic';
import { SvgWrapper } from '@/component/ui/icon/SvgWrapper';
import { TextInput } from '@/component/ui/text/TextInput';
import { ColorGroup } from '@/component/ui/theme/colors';
import { Spacing } from '@/component/ui/theme/tokens';
import { T, t } from '@/i18n/t';
import type { RenderInput } from './TextField';
import { ValidatedTextInput, type ValidatedTextInputProps } from './ValidatedTextInput';

/**
 * The caller's props are spread last and win over the defaults, so passing `secureTextEntry` or
 * `render` would cut the button off from the field.
 */
export const ValidatedPasswordInput = (props: ValidatedTextInputProps) => {
  const [isVisible, setVisible] = useState(false);

  // Made anew on each render because it reads `isVisible`. The button is named after what a press
  // will do: with the test ID 'word', a hidden password has 'word_show_button'. `flex: 1` comes
  // after Paper's style, so that the input takes the width the button leaves.
  const renderInput: RenderInput = inputProps => (
    <View style={styles.row}>
      <TextInput {...inputProps} style={[inputProps.style, styles.input]} />
      <RippleIconButton
        accessibilityLabel={t(T.component.accessibility.validatedPasswordInput.button)}
        icon={<SvgWrapper stroke={ColorGroup.TEXT_GRAY} Svg={isVisible ? EyeSlashIcon : EyeIcon} />}
        onPress={() => setVisible(!isVisible)}
        rippleColor={ColorGroup.RIPPLE_GRAY}
        testID={`${props.testID ?? ''}_${isVisible ? 'hide' : 'show'}_button`}
      />
    </View>
  );

  return (
    <ValidatedTextInput
      autoCapitalize="none"
      autoCorrect={false}
      render={renderInput}
      secureTextEntry={!isVisible}
      {...props}
    />
  );
};

const styles = StyleSheet.create({
  row: { width: '100%', flexDirection: 'row', alignItems: 'center', paddingRight: Spacing.ScreenSide },
  input: { flex: 1 },
});
