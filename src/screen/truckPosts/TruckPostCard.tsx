/*
 * Draws one truck post as a card: a band with truck and anonymity, then a touchable body with the
 * trip, the days and the figures. Trip and figures come from the post, but the type and name of
 * the truck are looked up in the store by `truckId`. The `filter` of the surrounding list, not the
 * post, decides which days appear and whether the phone's place is shown. A press hands the whole
 * post back to the list.
 */
import { memo, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { renderPickupDateChipsContainer } from '@/component/loadSearch/form/dates';
import { DestinationContainer, OriginContainer } from '@/component/loadSearch/results/card/ends';
import { displayValueNullIsMax } from '@/component/trucks/LengthAndWidthSliders';
import { InputChip } from '@/component/ui/chip/chips';
import { ColoredBorder } from '@/component/ui/container/containers';
import { useSelector } from '@/component/ui/hooks/store';
import { CurrentLocationIcon } from '@/component/ui/icon/places';
import { SvgWrapper } from '@/component/ui/icon/SvgWrapper';
import { LetterBubble, LetterBubbleSize } from '@/component/ui/list/LetterBubble';
import { BaseListItem } from '@/component/ui/list/listItems';
import { TextContentBold, TextContentDetail } from '@/component/ui/text/texts';
import { ColorGroup } from '@/component/ui/theme/colors';
import { ElementSize, FontSize, Spacing } from '@/component/ui/theme/tokens';
import { CompositeTouchable } from '@/component/ui/touchable/CompositeTouchable';
import { T, t } from '@/i18n/t';
import { getTodayDateYYYYMMDD } from '@/util/date/fromNow';
import { serverRFCDateToYYYYMMDD } from '@/util/date/serverDates';
import { EquipmentType } from '@/util/domain/equipment';
import { MAX_TRUCK_LENGTH, MAX_TRUCK_WEIGHT, PostsFilter, type TruckAvailability } from '@/util/domain/truck';
import { textFromLocation } from '@/util/location/text';
import { NO_INFORMATION_SYMBOL } from '@/util/misc/values';
import { getStringifiedEquipmentTypeAndName } from '@/util/search/pickLists';

/**
 * A radius of 0 is treated like a missing one. The explicit `null` matters: with `&&`, a 0 would
 * itself be rendered outside a text element, which React Native does not allow. A radius of 50
 * gives the number followed by the short form of miles.
 */
const Place = ({ name, radius }: { name: string; radius?: number }) => (
  <>
    <TextContentBold numberOfLines={1} style={styles.place}>
      {name}
    </TextContentBold>
    {radius ? (
      <TextContentDetail color={ColorGroup.SUBTEXT_GRAY} style={[styles.radius, styles.whole]}>
        {`${radius} ${t(T.common.miles_short)}`}
      </TextContentDetail>
    ) : null}
  </>
);

/**
 * The filter is asked before the dates, so what the post holds in `dates` does not matter for
 * expired and real-time posts.
 */
const Days = ({ post, filter }: { post: TruckAvailability; filter: PostsFilter }): ReactNode => {
  // The empty view still takes the free width, which keeps the figures at the right edge.
  if (filter === PostsFilter.ExpiredPosts) return <View style={styles.days} />;
  // A real-time post counts for the present day, so today's date stands in place of stored ones.
  if (filter === PostsFilter.RealTimePosts) return renderPickupDateChipsContainer([getTodayDateYYYYMMDD()]);
  // Covers missing dates as well as an empty list; both show a single chip with the symbol for no
  // information.
  if (!post.dates?.length) {
    return (
      <View style={styles.days}>
        <InputChip title={NO_INFORMATION_SYMBOL} />
      </View>
    );
  }
  // Brings the service's dates into the same year-month-day form that the real-time branch passes
  // to the chips.
  return renderPickupDateChipsContainer(post.dates.map(serverRFCDateToYYYYMMDD));
};

/**
 * Collects the texts at the lower right, from top to bottom. What is empty is filtered out, so a
 * post without a rate has no blank line; a rate of 0 is left out too. A rate of 2.5 becomes the
 * dollar sign, 2.5 and the per-mile text.
 */
const figuresOf = ({ size, length, weight, equipmentType, minRate }: TruckAvailability) => {
  // Applies to length and weight alike, matching the form, which disables both sliders for this
  // equipment.
  const isAny = equipmentType === EquipmentType.PowerOnly;
  return [
    size,
    displayValueNullIsMax(length, t(T.common.feet), MAX_TRUCK_LENGTH, isAny),
    displayValueNullIsMax(weight, t(T.common.lbs), MAX_TRUCK_WEIGHT, isAny),
    minRate ? `${t(T.common.dollar_sign)}${minRate}${t(T.common.per_miles_short)}` : undefined,
  ].filter(Boolean);
};

type Props = {
  post: TruckAvailability;
  filter: PostsFilter;
  /** Where the phone is, for posts that follow it. */
  currentPlace: string;
  /**
   * Receives the post as an argument, so the list can give every card the same function instead of
   * a new one for each.
   */
  onPress: (post: TruckAvailability) => void;
};

/**
 * `memo` skips a card whose props are all identical to the last ones, which pays off in a long
 * list as long as `onPress` keeps its identity. A change of the truck in the store still redraws
 * the card through the selector.
 */
export const TruckPostCard = memo(({ post, filter, currentPlace, onPress }: Props) => {
  // Gives `undefined` when no truck in the store has this id. The card is drawn all the same, with
  // an empty name in the band and an empty letter bubble.
  const truck = useSelector(({ userTrucks }) => userTrucks.trucks.find(({ id }) => id === post.truckId));
  const { originLocation, destinationLocations } = post;
  const origin = textFromLocation(originLocation);
  // A post can hold several destinations; the card shows the first, and an empty name if there is
  // none.
  const destination = destinationLocations?.[0] ? textFromLocation(destinationLocations[0]) : '';
  // The bubble letter is the first character of the equipment type in upper case, so a type
  // beginning with "f" shows "F". The optional chain stops as a whole when the truck is missing,
  // and the empty string takes over. The band lies outside the touchable part, so a press on it
  // does not open the post.
  return (
    <BaseListItem>
      <ColoredBorder
        backgroundColor={ColorGroup.BACKGROUND}
        borderColor={ColorGroup.BORDER_GRAY}
        style={styles.band}
      >
        <TextContentDetail numberOfLines={1} style={styles.place}>
          {truck ? getStringifiedEquipmentTypeAndName(truck.equipmentType, truck.displayName) : ''}
        </TextContentDetail>
        {post.anonymous && (
          <TextContentDetail color={ColorGroup.SUBTEXT_GRAY} testID="anonymous">
            {t(T.common.postTruck.AnonymousPost.header)}
          </TextContentDetail>
        )}
      </ColoredBorder>
      <CompositeTouchable
        accessibilityLabel={t(T.truckPostingScreen.accessibility.truckPost, {
          origin,
          destination,
          pickup: (post.dates ?? []).join(' '),
        })}
        onPress={() => onPress(post)}
        testID={`truck_post_${post.id}`}
      >
        <View style={styles.body}>
          <LetterBubble
            fontSize={FontSize.LargeText}
            letter={truck?.equipmentType.charAt(0).toUpperCase() ?? ''}
            size={LetterBubbleSize.ExtraLarge}
          />
          <View style={styles.trip}>
            <OriginContainer style={styles.end}>
              <Place name={origin} radius={originLocation?.radius} />
            </OriginContainer>
            {filter === PostsFilter.RealTimePosts && (
              <View style={[styles.end, styles.current]}>
                <SvgWrapper
                  height={ElementSize.TextIcon}
                  stroke={ColorGroup.MAIN_ORANGE}
                  Svg={CurrentLocationIcon}
                  width={ElementSize.TextIcon}
                />
                <TextContentDetail style={styles.radius} testID="current_place">
                  {currentPlace}
                </TextContentDetail>
              </View>
            )}
            <DestinationContainer style={styles.end}>
              <Place name={destination} radius={destinationLocations?.[0]?.radius} />
            </DestinationContainer>
          </View>
        </View>
        <View style={styles.footer}>
          <Days filter={filter} post={post} />
          <View style={styles.figures}>
            {figuresOf(post).map(figure => (
              <TextContentDetail key={figure} numberOfLines={1}>
                {figure}
              </TextContentDetail>
            ))}
          </View>
        </View>
      </CompositeTouchable>
    </BaseListItem>
  );
});
// The component inside `memo` is an arrow function without a name, so developer tools need this
// one.
TruckPostCard.displayName = 'TruckPostCard';

/**
 * `place` may shrink and `whole` may not: in a narrow row a long place name is cut off while its
 * radius stays readable. The minimum height keeps the rows of the trip even, with or without a
 * radius.
 */
const styles = StyleSheet.create({
  band: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    gap: Spacing.InterElementHorizontal,
    borderBottomWidth: 1,
    paddingHorizontal: Spacing.ScreenSide,
    paddingVertical: Spacing.InterElementVertical,
  },
  body: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.ScreenSide,
    padding: Spacing.ScreenSide,
    paddingBottom: Spacing.InterElementVertical,
  },
  trip: { flex: 1 },
  end: { flexDirection: 'row', alignItems: 'center', minHeight: 28 },
  current: { paddingLeft: Spacing.ScreenSide },
  place: { flexShrink: 1, marginLeft: Spacing.InterElementHorizontalSmall },
  radius: { marginLeft: Spacing.InterElementHorizontal },
  whole: { flexShrink: 0 },
  footer: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    paddingHorizontal: Spacing.ScreenSide,
    paddingBottom: Spacing.ElementPaddingVertical,
  },
  days: { flex: 1, alignItems: 'flex-start' },
  figures: { alignItems: 'flex-end' },
});
