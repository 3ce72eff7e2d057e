import { useEffect, useRef } from 'react';
import { type LayoutChangeEvent, View, type ViewProps } from 'react-native';

const MOST_MEASURES = 2;

type Props = Omit<ViewProps, 'onLayout'> & { onMeasure: (width: number) => void };

/** Some phones report a width of 0 for a view that was just laid out; then the view is measured once more. */
export const WidthMeasurer = ({ onMeasure, ...rest }: Props) => {
  const view = useRef<View>(null);
  const measures = useRef(0);
  const isShown = useRef(true);

  useEffect(() => {
    isShown.current = true;
    return () => {
      isShown.current = false;
    };
  }, []);

  const measure = () => {
    measures.current += 1;
    view.current?.measure((_x, _y, width) => {
      if (!isShown.current) return;
      if (width) onMeasure(width);
      else if (measures.current < MOST_MEASURES) measure();
    });
  };
  const onLayout = ({ nativeEvent }: LayoutChangeEvent) => {
    const { width } = nativeEvent.layout;
    if (width) onMeasure(width);
    else measure();
  };

  return <View {...rest} ref={view} onLayout={onLayout} />;
};
