/*
 * Draws one load row of the result list: a marker for the end, a plain card, or an animated card
 * for the load whose details were shown last. It is memoized by shallow comparison, so it skips
 * drawing only while the caller keeps the handlers and the item the same objects.
 */
import { memo } from 'react';
import {
  AnimatedLoadSearchResultItem,
  LoadSearchResultItem,
} from '@/component/loadSearch/results/card/LoadSearchResultItem';
import { T, t } from '@/i18n/t';
import { EndOfListMarker } from './furniture';
import type { LoadRow } from './sections';

type Props = {
  item: LoadRow;
  onPress: (loadID: string) => void;
  onDeletePress: (loadID: string) => void;
  setAnimationCallback: (flash: () => void) => void;
  /** The details showed this load last. */
  isLastShown: boolean;
  hasNoSimilarLoadsForBackhaul: boolean;
  shouldIgnoreLoadAvailability: boolean;
};

export const LoadSearchResultsListItem = memo(
  ({
    item,
    onPress,
    onDeletePress,
    setAnimationCallback,
    isLastShown,
    hasNoSimilarLoadsForBackhaul,
    shouldIgnoreLoadAvailability,
  }: Props) => {
    // The marker shares the row type with real loads and has to be sorted out before the item is
    // used as a load.
    if ('isEndMarker' in item) {
      return (
        <EndOfListMarker
          customLabel={hasNoSimilarLoadsForBackhaul ? t(T.loadSearch.similarLoads.noLoads) : undefined}
        />
      );
    }
    const card = {
      load: item,
      onSelected: onPress,
      onDeleteLoad: onDeletePress,
      shouldIgnoreLoadAvailability,
    };
    // The two are different components, so React mounts the card anew when isLastShown changes,
    // and state inside it is lost.
    return isLastShown ? (
      <AnimatedLoadSearchResultItem {...card} setAnimationCallback={setAnimationCallback} />
    ) : (
      <LoadSearchResultItem {...card} />
    );
  },
);
LoadSearchResultsListItem.displayName = 'LoadSearchResultsListItem';
