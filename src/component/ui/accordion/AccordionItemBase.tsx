/*
 * Draws a card whose header opens and closes the content below it. The status decides whether the
 * header can be pressed, which subtitle stands under the title and whether an arrow appears; the
 * collapsed flag, flipped by each press, decides the rest. Content is mounted on opening and
 * reports its first layout, which is how onCollapse learns that the card has its full place on the
 * page. Without children the header still takes presses and tells onPress, but nothing unfolds.
 */
import { type ReactNode, useMemo, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ColoredView } from '@/component/ui/container/containers';
import { DownCaretIcon, UpCaretIcon } from '@/component/ui/icon/arrows';
import type { Drawing } from '@/component/ui/icon/drawing';
import { SvgWrapper } from '@/component/ui/icon/SvgWrapper';
import { RegularElevatedSurface } from '@/component/ui/layout/wrappers';
import { TextContent, TextContentBold } from '@/component/ui/text/texts';
import { ColorGroup, getColor } from '@/component/ui/theme/colors';
import { SizeTextField, Spacing } from '@/component/ui/theme/tokens';
import { useTheme } from '@/component/ui/theme/useTheme';
import { clickOn } from '@/component/ui/touchable/press';
import { Touchable } from '@/component/ui/touchable/Touchable';
import { T, t } from '@/i18n/t';
import { renderItalicizedSubtitle } from './pieces';

/**
 * LOADING blocks the header, AVAILABLE lets it open, and UNAVAILABLE does so only with
 * hasContentWhenUnavailable.
 */
export enum AccordionInfoStatus {
  LOADING = 'LOADING',
  AVAILABLE = 'AVAILABLE',
  UNAVAILABLE = 'UNAVAILABLE',
}

/** Of one line of a header. */
export const LINE_HEIGHT = 21;
const HEADER_HEIGHT = 74;

type Props = {
  header?: ReactNode;
  iconSVG?: ReactNode;
  /** Under the title while there is content. */
  subtitle?: ReactNode;
  /** Without a status the card always opens. */
  status?: AccordionInfoStatus;
  /**
   * A string is set in italics like the default text; any other node is shown as it is.
   */
  customUnavailableSubtitle?: ReactNode;
  /** The card opens although what it is about is missing. */
  hasContentWhenUnavailable?: boolean;
  /** In place of the arrow. */
  rightIconSVG?: Drawing;
  /**
   * Sets the state of the first render only; changing it later neither opens nor closes the card.
   */
  autoExpand?: boolean;
  /** Told on every press whether it opens the card. */
  onPress?: (isOpening: boolean) => void;
  /** Called each time the card has opened. */
  onCollapse?: () => void;
  /** Flat and as low as a text field, for pickers. */
  isStateAccordion?: boolean;
  accessibilityLabel?: string;
  testID?: string;
  children?: ReactNode;
};

type SubtitleProps = Pick<Props, 'subtitle' | 'status' | 'customUnavailableSubtitle'>;

/**
 * LOADING and UNAVAILABLE put their own text in place of the subtitle; without a status the
 * subtitle shows as when AVAILABLE.
 */
const Subtitle = ({ subtitle, status, customUnavailableSubtitle }: SubtitleProps) => {
  if (status === AccordionInfoStatus.LOADING) {
    return renderItalicizedSubtitle('loading', t(T.loadDetails.loading));
  }
  if (status !== AccordionInfoStatus.UNAVAILABLE) return subtitle;
  const text = customUnavailableSubtitle ?? t(T.loadDetails.missingDetails);
  return typeof text === 'string' ? renderItalicizedSubtitle('unavailable', text) : text;
};

type ContentProps = { onOpened?: () => void; testID: string; children?: ReactNode };

/**
 * Waits for layout before calling onOpened, since only then can the card be measured at its opened
 * size.
 */
const Content = ({ onOpened, testID, children }: ContentProps) => {
  // Layout is reported again whenever the content changes size, so the flag lets only the first
  // report through. Closing unmounts the content, and the next opening starts with a fresh flag.
  const isLaidOut = useRef(false);
  const backgroundColor = getColor(useTheme(), ColorGroup.BORDER_GRAY);
  const tell = () => {
    if (!isLaidOut.current) onOpened?.();
    isLaidOut.current = true;
  };
  return (
    <View onLayout={tell} testID={testID}>
      <View style={[styles.line, { backgroundColor }]} />
      {children}
    </View>
  );
};

/** A card that opens under its header. What is inside exists only while it is open. */
export const AccordionItemBase = ({
  header,
  iconSVG,
  subtitle,
  status,
  customUnavailableSubtitle,
  hasContentWhenUnavailable = false,
  rightIconSVG,
  autoExpand = false,
  onPress,
  onCollapse,
  isStateAccordion = false,
  accessibilityLabel,
  testID = 'accordion',
  children,
}: Props) => {
  const [isCollapsed, setCollapsed] = useState(!autoExpand);
  const [isPressed, setPressed] = useState(false);
  // An undefined status is not content here: such a card can open, yet it gets no arrow unless
  // rightIconSVG brings one.
  const hasContent =
    status === AccordionInfoStatus.AVAILABLE ||
    (status === AccordionInfoStatus.UNAVAILABLE && hasContentWhenUnavailable);
  const canOpen = status === undefined || hasContent;
  // A card with nothing inside is a link.
  const hasBody = children != null;
  // Loading hides the content without touching isCollapsed, so a card that was open shows it again
  // once loading ends.
  const isOpen = hasBody && !isCollapsed && status !== AccordionInfoStatus.LOADING;
  const arrow = hasContent ? (isCollapsed ? DownCaretIcon : UpCaretIcon) : undefined;
  const rightIcon = rightIconSVG ?? arrow;
  const Title = isStateAccordion ? TextContent : TextContentBold;

  // Rebuilt only when the test id or label changes, so the header keeps the same event data
  // between renders.
  const click = useMemo(() => clickOn(`${testID}_header`, accessibilityLabel), [testID, accessibilityLabel]);
  // The flag is passed on before it flips: a collapsed card reports true, meaning that this press
  // opens it.
  const toggle = () => {
    onPress?.(isCollapsed);
    setCollapsed(!isCollapsed);
  };

  const content = (
    <>
      <Touchable
        // A title is read out together with what stands below it.
        accessibilityLabel={accessibilityLabel === header ? undefined : accessibilityLabel}
        aria-expanded={canOpen && hasBody ? isOpen : undefined}
        backgroundColor={isPressed ? ColorGroup.ACTIVE_GREEN : ColorGroup.BLACK_WHITE}
        disabled={!canOpen}
        eventData={click}
        onPress={toggle}
        onPressIn={() => setPressed(true)}
        onPressOut={() => setPressed(false)}
        testID={`${testID}_header`}
      >
        <View style={[styles.header, isStateAccordion && styles.stateHeader]}>
          {iconSVG ? <View style={styles.icon}>{iconSVG}</View> : null}
          <View style={styles.texts}>
            {typeof header === 'string' ? (
              <Title numberOfLines={1} style={styles.title} testID={`${testID}_title`}>
                {header}
              </Title>
            ) : (
              header
            )}
            <Subtitle
              customUnavailableSubtitle={customUnavailableSubtitle}
              status={status}
              subtitle={subtitle}
            />
          </View>
          {rightIcon && (
            <View style={styles.right}>
              <SvgWrapper stroke={ColorGroup.TEXT_GRAY} Svg={rightIcon} />
            </View>
          )}
        </View>
      </Touchable>
      {isOpen && (
        <Content onOpened={onCollapse} testID={`${testID}_content`}>
          {children}
        </Content>
      )}
    </>
  );

  // The same header and content go into either frame; the flat one has no elevation and no margin
  // below.
  return isStateAccordion ? (
    <ColoredView testID={testID}>{content}</ColoredView>
  ) : (
    <RegularElevatedSurface style={styles.card} testID={testID}>
      {content}
    </RegularElevatedSurface>
  );
};

/**
 * Header heights are fixed, so a subtitle has to fit beside the title: 74 less a title line of 21
 * leaves 53.
 */
const styles = StyleSheet.create({
  card: { width: '100%', marginBottom: 2 },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    height: HEADER_HEIGHT,
    paddingHorizontal: Spacing.ScreenSide,
  },
  stateHeader: { height: SizeTextField },
  icon: { width: 24, marginRight: Spacing.ScreenSide, alignItems: 'center' },
  texts: { flex: 1, justifyContent: 'center' },
  title: { height: LINE_HEIGHT, lineHeight: LINE_HEIGHT },
  right: { marginLeft: Spacing.InterElementHorizontal },
  line: { width: '100%', height: 1 },
});
