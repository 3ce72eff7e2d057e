/*
 * Draws the two top rows of a card: the company with its marks beside the flat rate, then age and
 * status tags beside the rate per mile. The user's marks arrive as props from the card, while the
 * contact mark and the progress are read from the load's own metadata. The age is kept in a
 * component of its own, so a change there redraws that piece and not the rest. Bold type shows
 * that a load has not been viewed.
 */
import { memo } from 'react';
import { View } from 'react-native';
import { BlockIcon, FavoriteIcon, OnboardedIcon } from '@/component/companies/marks';
import { Text } from '@/component/ui/text/Text';
import { T, t, type TextKey } from '@/i18n/t';
import { type Load, LoadProgress } from '@/util/domain/load';
import { isLoadNewWithAge } from '@/util/load/age';
import type { NonMatching } from '@/util/load/match';
import { getFlatRateAmount } from '@/util/load/rate';
import { getProgressWithoutExcludedStatuses, isLoadAvailable } from '@/util/load/status';
import { ratePerMileFormatted, shortStringifyAge } from '@/util/load/text';
import { displayCurrencyOrNothing } from '@/util/number/currency';
import { useComputedAge } from './age';
import { type CardLook, useCardLook } from './look';

type Props = {
  load: Load;
  isViewed: boolean;
  isFavorite: boolean;
  isOnboarded: boolean;
  isBlocked: boolean;
  isSaved: boolean;
  hasNote: boolean;
  nonMatching?: NonMatching;
};

/**
 * These are keys of the card look, so a tag picks its style by name; a new colour needs a style
 * there too.
 */
type TagColor = 'orangeTag' | 'greenTag' | 'redTag';

/**
 * The test ID contains the translated text, so it changes with the language.
 */
const Tag = ({ text, color, look }: { text: TextKey; color: TagColor; look: CardLook }) => (
  <Text numberOfLines={1} style={[look.tag, look[color]]} testID={`tag_${t(text)}`}>
    {t(text).toUpperCase()}
  </Text>
);

/**
 * Partial on purpose of the type: a progress without an entry gives undefined and leads to the
 * check of availability in ProgressTag.
 */
const progressTexts: { [progress in LoadProgress]?: TextKey } = {
  [LoadProgress.Booked]: T.common.loadProgress.booked,
  [LoadProgress.PickupComplete]: T.common.loadProgress.pickupComplete,
  [LoadProgress.Delivered]: T.common.loadProgress.delivered,
};

const ProgressTag = ({ load, look }: { load: Load; look: CardLook }) => {
  const progress = load.metadata?.userdata?.progress;
  // Without any progress no tag appears, not even for a load that is unavailable.
  if (!progress) return null;
  // A known progress goes before availability: a booked load that is no longer available shows the
  // green tag, not the red one. The red tag needs a progress without a text and an unavailable
  // load; if the load is available, nothing is drawn.
  const text = progressTexts[getProgressWithoutExcludedStatuses(progress)];
  if (text) return <Tag color="greenTag" look={look} text={text} />;
  return isLoadAvailable(load) ? null : (
    <Tag color="redTag" look={look} text={T.common.load.loadUnavailable} />
  );
};

/** Apart from the header, because it is drawn again as time goes by. */
const PostedAge = ({ load, look }: { load: Load; look: CardLook }) => {
  // The age text needs both the load's own age and the computed one. The tag for new loads has its
  // own test beside it and does not depend on whether the text is shown.
  const age = useComputedAge(load);
  return (
    <>
      {load.age && age ? (
        <Text style={look.age} testID="age">
          {shortStringifyAge(age)}
        </Text>
      ) : null}
      {isLoadNewWithAge(load, age) && <Tag color="orangeTag" look={look} text={T.loadListItem.new} />}
    </>
  );
};

/** Who posts the load, what it pays, and what the user has done with it. */
export const LoadSearchResultItemHeader = memo(
  ({ load, isViewed, isFavorite, isOnboarded, isBlocked, isSaved, hasNote }: Props) => {
    const look = useCardLook();
    // False for a viewed load, which a style list ignores. Company name and amount share it, so
    // both lose their bold type together.
    const weight = !isViewed && look.bold;
    // A poster without a name, or with an empty one, is replaced by the invitation to view
    // details, so the row is never without text. The rate per mile is hidden from screen readers
    // by several props, because iOS and Android each heed their own.
    return (
      <>
        <View style={look.companyRow}>
          <View style={look.company}>
            <Text numberOfLines={1} style={[look.companyName, weight]} testID="company_name">
              {load.poster?.name || t(T.loadListItem.viewDetails)}
            </Text>
            {isOnboarded && <OnboardedIcon style={look.companyMark} testID="onboarded" />}
            {isFavorite && <FavoriteIcon style={look.companyMark} testID="favorite" />}
            {isBlocked && <BlockIcon style={look.companyMark} testID="blocked" />}
          </View>
          <Text numberOfLines={1} style={[look.amount, weight]} testID="flat_amount">
            {displayCurrencyOrNothing(getFlatRateAmount(load), false)}
          </Text>
        </View>
        <View style={look.detailRow}>
          <View style={look.marks}>
            <PostedAge load={load} look={look} />
            {isSaved && <Tag color="greenTag" look={look} text={T.loadListItem.saved} />}
            {hasNote && <Tag color="greenTag" look={look} text={T.loadListItem.note} />}
            {load.metadata?.userdata?.isContacted && (
              <Tag color="greenTag" look={look} text={T.loadListItem.contacted} />
            )}
            <ProgressTag load={load} look={look} />
          </View>
          <Text
            accessibilityElementsHidden
            aria-hidden
            importantForAccessibility="no"
            numberOfLines={1}
            style={look.perMile}
            testID="rate_per_mile"
          >
            {ratePerMileFormatted(load)}
          </Text>
        </View>
      </>
    );
  },
);
LoadSearchResultItemHeader.displayName = 'LoadSearchResultItemHeader';
