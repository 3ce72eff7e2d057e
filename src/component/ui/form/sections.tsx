/*
 * Lays out the full-width blocks that forms and menus are made of. FormSection builds title and
 * content first, optionally puts a caret beside them, and hands the result to CardBody, which
 * decides whether the block reacts to presses. MenuSection is the plainer variant on top of
 * FullWidthCard and takes no press handler. Apart from the theme read in CardBody, everything is
 * derived from props and the shared styles.
 */
import type { ComponentProps, ReactNode } from 'react';
import {
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewProps,
  type ViewStyle,
} from 'react-native';
import { ColoredCard, ColoredSurface, ColoredView } from '@/component/ui/container/containers';
import { RightCaretIcon } from '@/component/ui/icon/arrows';
import { SvgWrapper } from '@/component/ui/icon/SvgWrapper';
import { TextSectionTitle } from '@/component/ui/text/texts';
import { ColorGroup, getColor } from '@/component/ui/theme/colors';
import { Spacing } from '@/component/ui/theme/tokens';
import { useTheme } from '@/component/ui/theme/useTheme';
import { Touchable } from '@/component/ui/touchable/Touchable';

/**
 * The caller's style comes last in the array, so it can override one default margin while the
 * other stays in force.
 */
export const InputFormContainer = ({ style, ...rest }: ComponentProps<typeof ColoredView>) => (
  <ColoredView {...rest} style={[styles.formContainer, style]} />
);

export const ViewWithRightCaret = ({ children }: { children?: ReactNode }) => (
  <View style={styles.row}>
    <View style={styles.filling}>{children}</View>
    <SvgWrapper stroke={ColorGroup.TEXT_GRAY} style={styles.caret} Svg={RightCaretIcon} />
  </View>
);

type CardBodyProps = Pick<FormSectionProps, 'accessible' | 'testID' | 'onPress' | 'children'> & {
  paddingTop: number;
};

/** The kit's own pressable card would be a button without a role or a name. */
const CardBody = ({ accessible, testID, onPress, paddingTop, children }: CardBodyProps) => {
  const backgroundColor = getColor(useTheme(), ColorGroup.BLACK_WHITE);
  // Both branches get the same props, so accessible, testID and the look do not depend on whether
  // the section can be pressed.
  const inputs = { accessible, testID, style: [styles.cardBody, { paddingTop, backgroundColor }] };
  return onPress ? (
    <Touchable {...inputs} onPress={onPress}>
      {children}
    </Touchable>
  ) : (
    <View {...inputs}>{children}</View>
  );
};

type FormSectionProps = {
  title?: string;
  titleStyle?: StyleProp<TextStyle>;
  /**
   * Applies to the view around the children, while style goes to the outer card.
   */
  containerStyle?: StyleProp<ViewStyle>;
  rightCaret?: boolean;
  /**
   * Space above the title; a caller's 0 is kept, since the default replaces only undefined.
   */
  cardContentTopPadding?: number;
  accessible?: boolean;
  testID?: string;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/**
 * What is not taken out by name, that is accessible, testID and onPress, travels in body to
 * CardBody, so those land on the pressable part and not on the outer card.
 */
export const FormSection = ({
  title,
  titleStyle,
  containerStyle,
  rightCaret,
  cardContentTopPadding = Spacing.ElementPaddingVertical,
  style,
  children,
  ...body
}: FormSectionProps) => {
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
    <ColoredCard backgroundColor={ColorGroup.BACKGROUND} style={[styles.fullWidth, style]}>
      <CardBody {...body} paddingTop={cardContentTopPadding}>
        {rightCaret ? <ViewWithRightCaret>{content}</ViewWithRightCaret> : content}
      </CardBody>
    </ColoredCard>
  );
};

export const FullWidthCard = ({ style, ...rest }: ViewProps) => (
  <ColoredSurface {...rest} style={[styles.fullWidth, style]} />
);

type MenuSectionProps = {
  title?: string;
  style?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/**
 * Without a title there is no inner view, so containerStyle moves onto the card itself and wins
 * over style where both set the same property.
 */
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
  cardBody: { paddingHorizontal: Spacing.ScreenSide, paddingBottom: Spacing.InterSection },
  content: { marginLeft: 0 },
  menuTitle: { marginBottom: 2, paddingLeft: 16 },
});
