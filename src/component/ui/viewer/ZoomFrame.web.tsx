/*
 * Zooms content in a browser by making it wider than the frame that scrolls it. Buttons, wheel and
 * double click all go through `zoomBy`, which keeps the zoom between 1 and `MOST_ZOOM`. After a
 * change the scroll position is corrected before the browser paints, so the content does not jump.
 * The children get the new zoom and can draw themselves sharper.
 */
import { useEffect, useLayoutEffect, useRef, useState } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { useLatest } from '@/component/ui/hooks/rendering';
import { PlusIcon } from '@/component/ui/icon/documents';
import { drawing } from '@/component/ui/icon/drawing';
import { open } from '@/component/ui/icon/open';
import { SvgWrapper } from '@/component/ui/icon/SvgWrapper';
import { ColorGroup } from '@/component/ui/theme/colors';
import { Touchable } from '@/component/ui/touchable/Touchable';
import { T, t } from '@/i18n/t';
import { MOST_ZOOM, type ZoomFrameProps } from './ZoomFrame.types';

const MinusIcon = drawing('MinusIcon', open('M4.5 12h15'));
const STEP = 1.5;

/** Scrolls as a page does; buttons, a double click, and the wheel with Ctrl zoom. */
export const ZoomFrame = ({ children, title }: ZoomFrameProps) => {
  const scroller = useRef<View>(null);
  const [zoom, setZoom] = useState(1);
  // The zoom of the last layout. The effect below needs it to tell the growth, and the double
  // click reads it without its listener being added anew.
  const drawn = useRef(zoom);

  const zoomBy = useLatest((factor: number) =>
    setZoom(known => Math.min(Math.max(known * factor, 1), MOST_ZOOM)),
  );
  // What is in the middle stays there.
  useLayoutEffect(() => {
    const frame = scroller.current as unknown as HTMLElement | null;
    const growth = zoom / drawn.current;
    drawn.current = zoom;
    // On the first run the growth is 1, and the scroll position stays as it is.
    if (!frame || growth === 1) return;
    const { clientWidth, clientHeight, scrollLeft, scrollTop } = frame;
    // In a frame 800 high and scrolled to 200, the middle shows 600. Growing by 1.5 moves that
    // point to 900, so the frame scrolls to 500.
    frame.scrollTo(
      (scrollLeft + clientWidth / 2) * growth - clientWidth / 2,
      (scrollTop + clientHeight / 2) * growth - clientHeight / 2,
    );
  }, [zoom]);
  useEffect(() => {
    const frame = scroller.current as unknown as HTMLElement;
    const turn = (event: WheelEvent) => {
      // Without Ctrl the wheel scrolls as usual. Browsers also report a pinch on a trackpad as a
      // wheel with Ctrl.
      if (!event.ctrlKey) return;
      // Otherwise the browser would zoom the whole page. This works only because the listener is
      // added with `passive: false`.
      event.preventDefault();
      // The exponent makes turns cancel out: a delta of -150 zooms by about 1.65, and one of 150
      // by about 0.61, its inverse.
      zoomBy(Math.exp(-event.deltaY / 300));
    };
    // The factor 0 is raised to a zoom of 1 by `zoomBy`, so this goes all the way back from any
    // zoom; otherwise it goes near by 2.25.
    const near = () => zoomBy(drawn.current > 1 ? 0 : STEP * STEP);
    frame.addEventListener('wheel', turn, { passive: false });
    frame.addEventListener('dblclick', near);
    return () => {
      frame.removeEventListener('wheel', turn);
      frame.removeEventListener('dblclick', near);
    };
  }, [zoomBy]);

  // From 1 the steps lead to 1.5, 2.25, 3.375 and then 5, where the limit cuts 5.0625. At either
  // end the button that could do nothing more is off.
  const buttons = [
    { id: 'zoom_out', label: t(T.general.zoomOut), Svg: MinusIcon, factor: 1 / STEP, isOff: zoom <= 1 },
    { id: 'zoom_in', label: t(T.general.zoomIn), Svg: PlusIcon, factor: STEP, isOff: zoom >= MOST_ZOOM },
  ];
  // The buttons stand beside the scroller, not in it, so they keep their corner while the content
  // moves.
  return (
    <View style={styles.frame}>
      <View
        accessibilityLabel={title}
        ref={scroller}
        role="region"
        style={styles.scroller}
        tabIndex={0}
        testID="viewer_page"
      >
        <View style={[styles.content, { width: `${zoom * 100}%` }]}>{children(zoom)}</View>
      </View>
      <View style={styles.buttons}>
        {buttons.map(({ id, label, Svg, factor, isOff }) => (
          <Touchable
            accessibilityLabel={label}
            backgroundColor={ColorGroup.BLACK_WHITE}
            disabled={isOff}
            key={id}
            onPress={() => zoomBy(factor)}
            style={styles.button}
            testID={id}
          >
            <SvgWrapper stroke={isOff ? ColorGroup.GRAY_SILVER : ColorGroup.TEXT_GRAY} Svg={Svg} />
          </Touchable>
        ))}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  frame: { flex: 1 },
  scroller: { flex: 1, overflow: 'auto', outlineStyle: 'none' } as unknown as ViewStyle,
  content: { marginVertical: 'auto' },
  buttons: { position: 'absolute', right: 16, bottom: 16, flexDirection: 'row', gap: 8 },
  button: {
    width: 48,
    height: 48,
    borderRadius: 24,
    alignItems: 'center',
    justifyContent: 'center',
    boxShadow: '0 1px 4px rgba(0, 0, 0, 0.3)',
  },
});
