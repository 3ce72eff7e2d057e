/*
 * Keeps a sheet mounted for as long as it can be seen, which includes the slide out after
 * `isVisible` has turned false. One animated value, `below`, holds the distance from the resting
 * place; the opening and closing slides and the drag write it, and both the sheet's position and
 * the shade follow it. Choosing, dragging, tapping beside and going back all end in `onClose`, but
 * the sheet leaves only when the owner answers by clearing `isVisible`.
 */
import { type ReactNode, useEffect, useState } from 'react';
import {
  Animated,
  PanResponder,
  Pressable,
  ScrollView,
  StyleSheet,
  useWindowDimensions,
  View,
} from 'react-native';
import { Portal } from 'react-native-paper';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ColoredView } from '@/component/ui/container/containers';
import { useLatest } from '@/component/ui/hooks/rendering';
import type { Drawing } from '@/component/ui/icon/drawing';
import { SvgWrapper } from '@/component/ui/icon/SvgWrapper';
import { ListItem } from '@/component/ui/list/ListItem';
import { TextBody, TextTitle } from '@/component/ui/text/texts';
import { Color, ColorGroup } from '@/component/ui/theme/colors';
import { ElementSize, Spacing } from '@/component/ui/theme/tokens';
import type { PressEventData } from '@/component/ui/touchable/press';
import { T, t } from '@/i18n/t';
import { addBackHandler } from '@/platform/backHandlers';
import { Layer } from './BaseDialog';

export type BottomSheetOption = {
  /**
   * Also the React key of the row, so titles within one sheet must differ.
   */
  title: string;
  icon: Drawing;
  /** The sheet closes after it. */
  onPress: () => void;
  /**
   * Colours the stroke of the icon as well as the title.
   */
  textColor?: ColorGroup;
  eventData?: PressEventData;
  testID?: string;
};

type Props = {
  isVisible: boolean;
  /** The user has chosen, dragged the sheet down, tapped beside it or gone back; the owner hides it. */
  onClose: () => void;
  title?: string;
  subtitle?: string;
  /** Above the rows, and scrolls with them. */
  header?: ReactNode;
  contents: readonly BottomSheetOption[];
  /** As high as its rows when left out. */
  height?: number;
  testID?: string;
};

const SLIDE_MS = 250;
/** Points, and points a millisecond. */
const CLOSING_DRAG = { distance: 80, speed: 0.5 };

/** Slides up from the bottom with one row for each thing to do. */
export const BaseBottomSheet = ({
  isVisible,
  onClose,
  title,
  subtitle,
  header,
  contents,
  height,
  testID = 'bottom_sheet',
}: Props) => {
  const window = useWindowDimensions();
  const { bottom } = useSafeAreaInsets();
  // Turns false only when the slide out has ended; going by `isVisible` alone would remove the
  // sheet before it could move.
  const [isThere, setThere] = useState(isVisible);
  // Set while rendering, so React renders again at once and the sheet is there for the opening
  // slide. The check of `isThere` keeps this from looping.
  if (isVisible && !isThere) setThere(true);
  /** How far below its place, in points. */
  const [below] = useState(() => new Animated.Value(window.height));

  // Starting an animation on `below` stops the running one, whose callback then gets `finished` as
  // false. A sheet reopened halfway out is therefore not unmounted by the earlier closing slide.
  const slide = useLatest((toValue: number, whenThere?: () => void) =>
    Animated.timing(below, { toValue, duration: SLIDE_MS, useNativeDriver: true }).start(
      ({ finished }) => finished && whenThere?.(),
    ),
  );
  // The window height is a dependency because it is the hidden position: after a rotation a closed
  // sheet has to lie below the new bottom edge. An open one just slides to 0, where it already is.
  useEffect(() => {
    if (isVisible) slide(0);
    else slide(window.height, () => setThere(false));
  }, [isVisible, slide, window.height]);

  // The drag responder is created once and outlives many renders, so it is given this function
  // instead of the `onClose` of the first render.
  const close = useLatest(onClose);
  // Answers true, which in React Native's back handling means that the press has been dealt with.
  const closeInstead = useLatest(() => {
    onClose();
    return true;
  });
  // Registered only while visible, so a sheet that is already sliding out no longer takes back
  // presses. What `addBackHandler` returns becomes the cleanup of the effect.
  useEffect(
    () => (isVisible ? addBackHandler(closeInstead, 'screen') : undefined),
    [isVisible, closeInstead],
  );

  // Kept in state so that a render in the middle of a drag does not replace the responder that is
  // following the finger.
  const [drag] = useState(() =>
    PanResponder.create({
      onStartShouldSetPanResponder: () => true,
      onMoveShouldSetPanResponder: () => true,
      // Refuses to give the gesture up when another view asks for it, so a drag once begun stays
      // with the sheet.
      onPanResponderTerminationRequest: () => false,
      // `dy` counts from where the finger went down and is negative upwards. Cut off at 0, it
      // cannot lift the sheet above its place.
      onPanResponderMove: (_event, { dy }) => below.setValue(Math.max(0, dy)),
      onPanResponderRelease: (_event, { dy, vy }) => {
        // Either condition is enough: 100 points at any speed closes, and so does 20 points at 0.8
        // a millisecond, while 60 points at 0.2 slides back. On closing, the sheet stays where the
        // finger left it until the owner hides it, then slides on from there.
        if (dy > CLOSING_DRAG.distance || vy > CLOSING_DRAG.speed) close();
        else slide(0);
      },
      // The gesture can still be taken away, for example by the system. That counts as no
      // decision, and the sheet returns to its place.
      onPanResponderTerminate: () => slide(0),
    }),
  );

  // Stands below the hooks, because returning earlier would change how many of them run.
  if (!isThere) return null;
  // With the sheet in place the shade has opacity 0.5, halfway down 0.25 and at the window's
  // height 0, so it also fades under a drag.
  const shade = below.interpolate({ inputRange: [0, window.height], outputRange: [0.5, 0] });
  return (
    <Portal>
      <Layer title={title ?? subtitle ?? t(T.general.select)} visible={isVisible}>
        <Animated.View style={[styles.shade, { opacity: shade, pointerEvents: isVisible ? 'auto' : 'none' }]}>
          <Pressable
            accessibilityLabel={t(T.general.close)}
            accessibilityRole="button"
            onPress={onClose}
            style={styles.beside}
            testID={`${testID}_beside`}
          />
        </Animated.View>
        <Animated.View
          style={[styles.place, !isVisible && styles.leaving, { transform: [{ translateY: below }] }]}
        >
          <ColoredView
            style={[styles.sheet, { height, maxHeight: window.height * 0.9, paddingBottom: bottom }]}
            testID={testID}
          >
            <View {...drag.panHandlers} style={[styles.top, touchAction]}>
              <ColoredView backgroundColor={ColorGroup.GRAY_NICKEL} style={styles.handle} />
              {title ? (
                <TextBody color={ColorGroup.SUBTEXT_GRAY} numberOfLines={1} testID="title">
                  {title}
                </TextBody>
              ) : null}
              {subtitle ? (
                <TextTitle numberOfLines={1} testID="subtitle">
                  {subtitle}
                </TextTitle>
              ) : null}
            </View>
            <ScrollView bounces={false} style={styles.rows}>
              {header}
              {contents.map(({ title: name, icon, onPress, textColor = ColorGroup.TEXT_GRAY, ...press }) => (
                <ListItem
                  {...press}
                  key={name}
                  leftIcon={<SvgWrapper stroke={textColor} Svg={icon} />}
                  onPress={() => {
                    // The action runs first and the close follows in the same press, without
                    // waiting for anything the action has started. An action that throws leaves
                    // the sheet open.
                    onPress();
                    onClose();
                  }}
                  textColor={textColor}
                  title={name}
                />
              ))}
            </ScrollView>
          </ColoredView>
        </Animated.View>
      </Layer>
    </Portal>
  );
};

/** The browser would scroll the page or mark the text instead. */
const touchAction = { touchAction: 'none', userSelect: 'none', cursor: 'grab' } as object;

/**
 * `place` covers the whole screen but takes no touches itself, so taps beside the sheet reach the
 * pressable behind it. `leaving` switches off the rows as well, so that nothing can be chosen
 * during the slide out. With `flexGrow` 0 the rows take only the height they need and scroll once
 * the sheet reaches its maximum.
 */
const styles = StyleSheet.create({
  shade: { ...StyleSheet.absoluteFill, backgroundColor: Color.BLACK },
  beside: { flex: 1, cursor: 'auto' },
  place: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'flex-end',
    pointerEvents: 'box-none',
  },
  leaving: { pointerEvents: 'none' },
  sheet: {
    width: '100%',
    maxWidth: ElementSize.ReadableWidth,
    borderTopLeftRadius: 15,
    borderTopRightRadius: 15,
    overflow: 'hidden',
  },
  top: { paddingHorizontal: Spacing.ScreenSide, paddingBottom: Spacing.InterElementVertical },
  handle: { alignSelf: 'center', width: 40, height: 4, borderRadius: 2, marginVertical: 10 },
  rows: { flexGrow: 0 },
});
