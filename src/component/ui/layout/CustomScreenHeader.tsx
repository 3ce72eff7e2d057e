/*
 * Stacks a title, an optional subtitle and an optional custom node in one column, with the title
 * component and the column's alignment chosen by platform.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { TextBody, TextContent, TextTitle } from '@/component/ui/text/texts';
import { Spacing } from '@/component/ui/theme/tokens';
import { Device } from '@/platform/device';

type Props = {
  title: string;
  /**
   * Applied before the fixed right padding, so it can't change that padding, whereas subtitleStyle
   * comes last and can.
   */
  titleStyle?: StyleProp<TextStyle>;
  subtitle?: string;
  subtitleStyle?: StyleProp<TextStyle>;
  /**
   * Shown below the text subtitle when both are given; neither replaces the other.
   */
  customSubtitle?: ReactNode;
};

const Title = Device.isiOS ? TextContent : TextTitle;

/** What stands in the middle of a navigation header. */
export const CustomScreenHeader = ({ title, titleStyle, subtitle, subtitleStyle, customSubtitle }: Props) => (
  <View style={styles.column}>
    <Title numberOfLines={1} style={[titleStyle, styles.text]} testID="header-title">
      {title}
    </Title>
    {subtitle ? (
      <TextBody
        numberOfLines={1}
        style={[styles.subtitle, styles.text, subtitleStyle]}
        testID="header-subtitle"
      >
        {subtitle}
      </TextBody>
    ) : null}
    {customSubtitle}
  </View>
);

const styles = StyleSheet.create({
  column: { alignItems: Device.isiOS ? 'center' : 'flex-start' },
  text: { paddingRight: Spacing.ScreenSideAndPaddingHorizontal },
  subtitle: { marginTop: -4 },
});
