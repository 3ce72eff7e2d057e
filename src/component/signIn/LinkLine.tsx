import { StyleSheet, View } from 'react-native';
import { TextContent, TextContentBold } from '@/component/ui/text/texts';
import { ColorGroup } from '@/component/ui/theme/colors';
import { Spacing } from '@/component/ui/theme/tokens';
import { Touchable } from '@/component/ui/touchable/Touchable';
import { pressWithEnter } from './TextLink';

type Props = {
  /** What leads to the link. */
  text?: string;
  link: string;
  accessibilityLabel: string;
  disabled?: boolean;
  isCentered?: boolean;
  onPress: () => void;
  testID: string;
};

/** A link with a line of its own, and so with room for a thumb; `TextLink` is for the middle of a sentence. */
export const LinkLine = ({ text, link, isCentered, ...rest }: Props) => (
  <View style={[styles.line, isCentered && styles.centered]}>
    {text && <TextContent>{text.trim()}</TextContent>}
    <Touchable {...rest} {...pressWithEnter} accessibilityRole="link" colorRipple={ColorGroup.RIPPLE_ORANGE}>
      <TextContentBold color={rest.disabled ? ColorGroup.SUBTEXT_GRAY : ColorGroup.MAIN_ORANGE}>
        {link}
      </TextContentBold>
    </Touchable>
  </View>
);

const styles = StyleSheet.create({
  line: { flexDirection: 'row', flexWrap: 'wrap', columnGap: Spacing.InterListElement },
  centered: { justifyContent: 'center' },
});
