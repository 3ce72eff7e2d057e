import { type ReactNode, useCallback, useMemo, useRef } from 'react';
import { type NativeScrollEvent, type NativeSyntheticEvent, type ScrollView, View } from 'react-native';

/** Where an opened card comes to stand below the top of the window. */
const CARD_TOP = 200;

type CardProps = { children: (onOpened: () => void) => ReactNode; onOpened: (pageY: number) => void };

/** Tells where on the page a card has opened. */
export const MeasuredCard = ({ children, onOpened }: CardProps) => {
  const card = useRef<View>(null);
  return (
    <View collapsable={false} ref={card}>
      {children(() => card.current?.measureInWindow((_x, pageY) => onOpened(pageY)))}
    </View>
  );
};

/** For a scrolled column of cards: one that opens low on the page is brought up. */
export const useCardsInView = () => {
  const ref = useRef<ScrollView>(null);
  const offset = useRef(0);
  const bringIntoView = useCallback((pageY: number) => {
    if (pageY > CARD_TOP) ref.current?.scrollTo({ y: offset.current + pageY - CARD_TOP, animated: true });
  }, []);
  const scrollProps = useMemo(
    () => ({
      ref,
      scrollEventThrottle: 50,
      onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
        offset.current = nativeEvent.contentOffset.y;
      },
    }),
    [],
  );
  return { scrollProps, bringIntoView };
};
