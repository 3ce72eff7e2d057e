/*
 * Turns one search result into a card. The item is resolved to a load and the points where it
 * misses the search, the user's marks are read from the load, and header, date row and footer
 * receive them as props. A load that is gone loses its press and gets an overlay for removal. The
 * animated variant wraps the same card and hands its parent a function that starts the flash, so
 * the parent decides when it runs.
 */
import { memo, useCallback, useEffect, useMemo, useState } from 'react';
import { Animated, Easing, View } from 'react-native';
import { CompositeTouchable } from '@/component/ui/touchable/CompositeTouchable';
import { T, t } from '@/i18n/t';
import type { Load } from '@/util/domain/load';
import { getLoadMatchFrom, type LoadMatch } from '@/util/load/match';
import {
  doesNoteExist,
  getLoadBrokerStatus,
  isLoadAvailable,
  isLoadBooked,
  isLoadSaved,
  isLoadViewed,
} from '@/util/load/status';
import { LoadNoLongerAvailableOverlay } from './LoadNoLongerAvailableOverlay';
import { cityText, LoadSearchResultItemDateLocation } from './LoadSearchResultItemDateLocation';
import { LoadSearchResultItemFooter } from './LoadSearchResultItemFooter';
import { LoadSearchResultItemHeader } from './LoadSearchResultItemHeader';
import { useCardLook } from './look';

type LoadSearchResultItemProps = {
  load: Load | LoadMatch;
  onSelected: (loadID: string) => void;
  onDeleteLoad?: (loadID: string) => void;
  /** A load that the user has seen looks like a fresh one. */
  shouldNotDimIfViewed?: boolean;
  /** A load that is gone stays open to the user. */
  shouldIgnoreLoadAvailability?: boolean;
  testID?: string;
};

/**
 * A location without an address gives an empty city text, which the fallback replaces, so no part
 * of the spoken label stays blank.
 */
const accessibilityLabelOf = ({ originLocation, destinationLocation, pickupDateTime }: Load) => {
  const unknown = t(T.common.unknown);
  return t(T.loadSearch.accessibility.loadSearchResultItem, {
    origin: cityText(originLocation) || unknown,
    destination: cityText(destinationLocation) || unknown,
    pickup: pickupDateTime || unknown,
  });
};

/** A load at a glance: what it pays, when and where it starts, and what the user has done with it. */
export const LoadSearchResultItem = memo(
  ({
    load: item,
    onSelected,
    onDeleteLoad,
    shouldNotDimIfViewed = false,
    shouldIgnoreLoadAvailability = false,
    testID = 'load_item',
  }: LoadSearchResultItemProps) => {
    const look = useCardLook();
    // Memoised so that the card's parts, which are memoised too, see the same objects as long as
    // the item is the same.
    const match = useMemo(() => getLoadMatchFrom(item), [item]);
    // The fallback only serves the hook below, which must run even without a match; nothing is
    // drawn in that case.
    const loadID = match?.load.id ?? '';
    const select = useCallback(() => onSelected(loadID), [onSelected, loadID]);
    if (!match) return null;

    const { load, nonMatching } = match;
    const isViewed = isLoadViewed(load);
    const isSaved = isLoadSaved(load);
    const { isFavorite, isBlocked, onboarded } = getLoadBrokerStatus(load);
    // A load the user has saved or booked stays open even when it is no longer available. Only an
    // unavailable load that is neither gets the overlay, unless the caller has switched the check
    // off.
    const isGone = !shouldIgnoreLoadAvailability && !isLoadAvailable(load) && !isSaved && !isLoadBooked(load);
    const blocks = { load, isViewed, nonMatching };

    return (
      <View style={[look.card, isViewed && !shouldNotDimIfViewed && look.viewedCard]} testID={testID}>
        <CompositeTouchable
          accessibilityLabel={accessibilityLabelOf(load)}
          disabled={isGone}
          onPress={select}
          style={look.touchable}
          testID={`${testID}_touchable`}
        >
          <LoadSearchResultItemHeader
            {...blocks}
            hasNote={doesNoteExist(load)}
            isBlocked={isBlocked}
            isFavorite={isFavorite}
            isOnboarded={onboarded}
            isSaved={isSaved}
          />
          <LoadSearchResultItemDateLocation {...blocks} />
          <LoadSearchResultItemFooter {...blocks} />
        </CompositeTouchable>
        {isGone && <LoadNoLongerAvailableOverlay onDelete={() => onDeleteLoad?.(loadID)} />}
      </View>
    );
  },
);
// The memoised function is anonymous, so developer tools would have no name to show.
LoadSearchResultItem.displayName = 'LoadSearchResultItem';

const FADED = 0.35;

type AnimatedProps = LoadSearchResultItemProps & { setAnimationCallback: (flash: () => void) => void };

/** Can flash, to show where the user was. */
export const AnimatedLoadSearchResultItem = ({ setAnimationCallback, ...rest }: AnimatedProps) => {
  // The initialiser runs once, so each render animates the same value.
  const [opacity] = useState(() => new Animated.Value(1));

  // Runs again when the parent passes another setter, so the setter should keep its identity
  // between renders.
  useEffect(() => {
    const fadeTo = (toValue: number) =>
      Animated.timing(opacity, {
        toValue,
        duration: 200,
        easing: Easing.inOut(Easing.quad),
        useNativeDriver: true,
      });
    // Down to 0.35 and back to 1 at 200 ms each: a flash takes 400 ms.
    setAnimationCallback(() => Animated.sequence([fadeTo(FADED), fadeTo(1)]).start());
  }, [opacity, setAnimationCallback]);

  return (
    <Animated.View style={{ opacity }}>
      <LoadSearchResultItem {...rest} />
    </Animated.View>
  );
};
