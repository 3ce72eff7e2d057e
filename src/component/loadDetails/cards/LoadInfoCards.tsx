import { useDeferredValue, useRef } from 'react';
import { View } from 'react-native';
import { type LoadCardProps, LoadInfoCardType } from '@/component/loadDetails/types';
import { useLatest } from '@/component/ui/hooks/rendering';
import { cardsOf } from './loadCards';

type Props = Omit<LoadCardProps, 'onCollapse' | 'onExtraStopsPress'> & {
  isCurrentlyDisplaying: boolean;
  /** Given the top of a card on the phone's screen. */
  scrollToVisible: (y: number) => void;
};

/** The column of cards under the bars of a load's page. */
export const LoadInfoCards = ({ isCurrentlyDisplaying, scrollToVisible, ...rest }: Props) => {
  const frames = useRef<Partial<Record<LoadInfoCardType, View | null>>>({});
  const bringIntoView = useLatest((type: LoadInfoCardType) =>
    frames.current[type]?.measureInWindow((_x, y) => scrollToVisible(y)),
  );
  // Stable for cards that are drawn anew only when what they show has changed.
  const openers = useRef(new Map<LoadInfoCardType, () => void>()).current;
  const openerOf = (type: LoadInfoCardType) => {
    const opener = openers.get(type) ?? (() => bringIntoView(type));
    openers.set(type, opener);
    return opener;
  };
  // What a swipe has uncovered is there already; the rest must not make it stumble.
  const isWhole = useDeferredValue(isCurrentlyDisplaying, false);
  return (
    <View testID="load_info_cards">
      {cardsOf(rest.screenType, isWhole).map(({ type, Card }) => (
        <View
          collapsable={false}
          key={type}
          ref={frame => {
            frames.current[type] = frame;
          }}
        >
          <Card
            {...rest}
            onCollapse={openerOf(type)}
            onExtraStopsPress={openerOf(LoadInfoCardType.MORE_INFO)}
          />
        </View>
      ))}
    </View>
  );
};
