import { StyleSheet } from 'react-native';
import { ColorGroup } from '@/component/ui/theme/colors';
import { FontFamily, FontSize } from '@/component/ui/theme/tokens';
import type { PressEventData, PressHandler } from '@/component/ui/touchable/press';
import { Touchable } from '@/component/ui/touchable/Touchable';
import type { TextProps } from './Text';
import { TextContentBold } from './texts';

type Props = Omit<TextProps, 'onPress' | 'disabled'> & {
  onPress?: PressHandler;
  eventData?: PressEventData;
  disabled?: boolean;
  colorRipple?: ColorGroup;
};

/** An orange text that acts as a link. */
export const TappableTextContent = ({
  accessibilityLabel,
  colorRipple = ColorGroup.RIPPLE_ORANGE,
  disabled = false,
  eventData,
  onPress,
  testID,
  ...rest
}: Props) => (
  <Touchable
    accessibilityLabel={accessibilityLabel}
    colorRipple={colorRipple}
    disabled={disabled}
    eventData={eventData}
    onPress={onPress}
    testID={testID}
  >
    <TextContentBold
      {...rest}
      color={disabled ? ColorGroup.SUBTEXT_GRAY : ColorGroup.MAIN_ORANGE}
      testID={testID}
    />
  </Touchable>
);

export const TappableBoldTextContentDetail = ({ style, ...rest }: Props) => (
  <TappableTextContent {...rest} style={[styles.detail, style]} />
);

const styles = StyleSheet.create({
  detail: { fontSize: FontSize.ContentDetail, fontFamily: FontFamily.Bold },
});
