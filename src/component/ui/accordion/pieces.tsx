/*
 * Supplies the building blocks of an accordion: full-width content wrappers, header and subtitle
 * rows, subtitle texts, and rows that pair a title with a value. The wrappers spread the caller's
 * props and then merge the styles with the caller's last, so one default can be overridden while
 * the others stay. A value row takes a function for its right-hand side, and
 * renderLoadDetailsValueRowTextRight prepares such a function from a text and its look.
 */
import type { ComponentProps, ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewProps } from 'react-native';
import { ColoredView } from '@/component/ui/container/containers';
import {
  TextContentDetail,
  TextContentDetailDark,
  TextContentDetailDarkBold,
  TextContentDetailItalic,
} from '@/component/ui/text/texts';
import { ColorGroup } from '@/component/ui/theme/colors';
import { Spacing } from '@/component/ui/theme/tokens';

type WrapperProps = ComponentProps<typeof ColoredView>;

export const AccordionItemContentWrapperBorderless = ({ style, ...rest }: WrapperProps) => (
  <ColoredView {...rest} style={[styles.wide, style]} />
);

/**
 * The padding travels down as part of `style`, so it lands after the full width and before the
 * caller's own style, which can still replace it.
 */
export const AccordionItemContentWrapper = ({ style, ...rest }: WrapperProps) => (
  <AccordionItemContentWrapperBorderless {...rest} style={[styles.spaced, style]} />
);

export const HeaderWrapper = ({ style, ...rest }: ViewProps) => (
  <View {...rest} style={[styles.row, styles.spread, style]} />
);

export const SubtitleContainer = ({ style, ...rest }: ViewProps) => (
  <View {...rest} style={[styles.row, style]} />
);

export const SubtitleText = ({ style, ...rest }: ComponentProps<typeof TextContentDetail>) => (
  <TextContentDetail {...rest} style={[styles.subtitle, styles.subtitleGap, style]} />
);

export const renderItalicizedSubtitle = (testID: string, text: string) => (
  <TextContentDetailItalic
    color={ColorGroup.SUBTEXT_GRAY}
    numberOfLines={1}
    style={styles.subtitle}
    testID={testID}
  >
    {text}
  </TextContentDetailItalic>
);

/**
 * The row calls `renderRight` as a plain function while it renders and does not mount it as a
 * component, so a hook used in it would count among the row's own.
 */
type RowProps = ViewProps & { title: string; renderRight: () => ReactNode };

/** One fact about a load: its name, and its value in a column of its own. */
export const LoadDetailsValueRow = ({ title, renderRight, style, ...rest }: RowProps) => (
  <View {...rest} style={[styles.valueRow, style]}>
    <TextContentDetailDark style={styles.valueTitle}>{title}</TextContentDetailDark>
    <View style={styles.value}>{renderRight()}</View>
  </View>
);

/** A drawer for `renderRight`. */
export const renderLoadDetailsValueRowTextRight =
  (testID: string, text: string, style?: StyleProp<TextStyle>, color?: ColorGroup) => () => (
    <TextContentDetailDarkBold color={color} style={style} testID={testID}>
      {text}
    </TextContentDetailDarkBold>
  );

/**
 * The title takes 40% and the value flexes into what is left: 120 and 180 in a row 300 wide.
 */
const styles = StyleSheet.create({
  wide: { width: '100%' },
  spaced: { padding: Spacing.ScreenSide },
  row: { flexDirection: 'row', width: '100%', alignItems: 'center' },
  spread: { justifyContent: 'space-between' },
  subtitle: { height: 18, lineHeight: 18 },
  subtitleGap: { marginRight: 4 },
  valueRow: { flexDirection: 'row', width: '100%' },
  valueTitle: { width: '40%' },
  value: { flex: 1 },
});
