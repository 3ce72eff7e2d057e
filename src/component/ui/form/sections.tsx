import type { ComponentProps, ReactNode } from 'react';
import {
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewProps,
  type ViewStyle,
} from 'react-native';
import { Card, Surface } from 'react-native-paper';
import { ColoredCard, ColoredView } from '../container/containers';
import { RightCaretIcon } from '../icon/arrows';
import { SvgWrapper } from '../icon/SvgWrapper';
import { TextSectionTitle } from '../text/texts';
import { ColorGroup, getColor } from '../theme/colors';
import { Spacing } from '../theme/tokens';
import { useTheme } from '../theme/useTheme';

export const InputFormContainer = ({ style, ...rest }: ComponentProps<typeof ColoredView>) => (
  <ColoredView {...rest} style={[styles.formContainer, style]} />
);

export const ViewWithRightCaret = ({ children }: { children?: ReactNode }) => (
  <View style={styles.row}>
    <View style={styles.filling}>{children}</View>
    <SvgWrapper stroke={ColorGroup.TEXT_GRAY} style={styles.caret} Svg={RightCaretIcon} />
  </View>
);

type FormSectionProps = {
  title?: string;
  titleStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  rightCaret?: boolean;
  cardContentTopPadding?: number;
  accessible?: boolean;
  testID?: string;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

export const FormSection = ({
  title,
  titleStyle,
  containerStyle,
  rightCaret,
  cardContentTopPadding = Spacing.ElementPaddingVertical,
  style,
  children,
  ...card
}: FormSectionProps) => {
  const backgroundColor = getColor(useTheme(), ColorGroup.BLACK_WHITE);
  const content = (
    <>
      {title ? (
        <TextSectionTitle color={ColorGroup.SUBTEXT_GRAY} style={titleStyle} testID="title">
          {title}
        </TextSectionTitle>
      ) : null}
      <View style={[styles.content, containerStyle]} testID="content">
        {children}
      </View>
    </>
  );
  return (
    <ColoredCard {...card} backgroundColor={ColorGroup.BACKGROUND} style={[styles.fullWidth, style]}>
      <Card.Content style={{ paddingTop: cardContentTopPadding, backgroundColor }}>
        {rightCaret ? <ViewWithRightCaret>{content}</ViewWithRightCaret> : content}
      </Card.Content>
    </ColoredCard>
  );
};

export const FullWidthCard = ({ style, children }: Pick<ViewProps, 'style' | 'children'>) => {
  const backgroundColor = getColor(useTheme(), ColorGroup.BLACK_WHITE);
  return <Surface style={[styles.fullWidth, { backgroundColor }, style]}>{children}</Surface>;
};

type MenuSectionProps = {
  title?: string;
  style?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

export const MenuSection = ({ title, style, containerStyle, children }: MenuSectionProps) =>
  title ? (
    <FullWidthCard style={style}>
      <TextSectionTitle style={styles.menuTitle}>{title}</TextSectionTitle>
      <View style={containerStyle}>{children}</View>
    </FullWidthCard>
  ) : (
    <FullWidthCard style={[style, containerStyle]}>{children}</FullWidthCard>
  );

const styles = StyleSheet.create({
  formContainer: { marginTop: Spacing.InterSection, marginHorizontal: Spacing.ScreenSide },
  row: { flexDirection: 'row', alignItems: 'center' },
  filling: { flex: 1 },
  caret: { paddingVertical: Spacing.InterElementVertical },
  fullWidth: { width: '100%', borderRadius: 0, marginBottom: Spacing.InterElementVertical },
  content: { marginLeft: 0 },
  menuTitle: { marginBottom: 2, paddingLeft: 16 },
});
