/*
 * Draws the last row of a card: chips for size, equipment, length and weight, with the trip length
 * at the end. Widths are estimated from the characters of each text, so the chips can be fitted in
 * the first render without a layout pass. The trip's estimated width is taken off the row first,
 * and the chips share what remains. Characters are summed once per text in a map that all cards
 * share.
 */
import { memo } from 'react';
import { useWindowDimensions, View, type ViewProps } from 'react-native';
import { InputChip } from '@/component/ui/chip/chips';
import { Text } from '@/component/ui/text/Text';
import { FontSize, Spacing } from '@/component/ui/theme/tokens';
import { T, t } from '@/i18n/t';
import { type Load, LoadFields, LoadSize } from '@/util/domain/load';
import { equipmentToChip } from '@/util/equipment/text';
import type { NonMatching } from '@/util/load/match';
import { stringifyNumber } from '@/util/load/text';
import { formatNumber } from '@/util/number/format';
import { FittingItems } from './ItemContent';
import { isMatching } from './LoadSearchResultItemDateLocation';
import { CARD_PADDING, useCardLook } from './look';

/** In parts of the font size. */
const kinds: readonly (readonly [RegExp, number])[] = [
  [/[ ,.:;'|Iijl]/, 0.29],
  [/[()\-frt1]/, 0.4],
  [/[a-ln-vx-z7]/, 0.57],
  [/[EFJLPSTX02-9]/, 0.645],
  [/[MWmw]/, 0.85],
];

/**
 * The first kind that matches wins, so the order counts: "i" is also in the third kind but takes
 * 0.29 from the first. Characters in no kind count as 0.73.
 */
const widthOf = (character: string) => kinds.find(([kind]) => kind.test(character))?.[1] ?? 0.73;

/**
 * Holds widths in parts of the font size, so one entry serves a text at any size.
 */
const known = new Map<string, number>();

/**
 * The most room that a text takes in the app's typeface. Measuring on screen would draw every row of a list twice.
 */
const textWidthUpperBound = (text: string, fontSize: number): number => {
  // "53 ft" adds up to 0.645 + 0.645 + 0.29 + 0.4 + 0.4 = 2.38, which at size 16 is 38.08 and
  // rounds up to 39.
  let ems = known.get(text);
  if (ems === undefined) {
    ems = [...text].reduce((sum, character) => sum + widthOf(character), 0);
    known.set(text, ems);
  }
  return Math.ceil(ems * fontSize);
};

type FooterChip = { testID: string; title: string; isMatching: boolean };

export const footerChips = (load: Load, { fields, equipments }: NonMatching): FooterChip[] => {
  const { loadSize, length, weight } = load;
  const measure = (field: LoadFields, value: number | undefined, unit: string): FooterChip[] => {
    const matches = isMatching(field, fields);
    // A missing or zero value normally gives no chip. If the field fails the search the chip is
    // shown all the same, so that the mismatch can be seen.
    return value || !matches
      ? [
          {
            testID: `chip_${field.toLowerCase()}`,
            title: `${stringifyNumber(value)} ${unit}`,
            isMatching: matches,
          },
        ]
      : [];
  };
  // The order matters when room is short, because earlier chips are tried first.
  return [
    ...(loadSize && loadSize !== LoadSize.None
      ? [{ testID: 'chip_size', title: loadSize, isMatching: isMatching(LoadFields.Size, fields) }]
      : []),
    ...(load.equipments ?? []).flatMap(equipment => {
      const title = equipmentToChip(equipment);
      return title
        ? [{ testID: 'chip_equipment', title, isMatching: isMatching(equipment.equipmentType, equipments) }]
        : [];
    }),
    ...measure(LoadFields.Length, length, t(T.common.feet)),
    ...measure(LoadFields.Weight, weight, t(T.common.lbs)),
  ];
};

const CHIP_BORDER = 2;
/**
 * Adds the padding on both sides and the gap to the next chip; only a chip that fails the search
 * also counts a border. The sum has to follow the chip's real look, or the row is filled too full
 * or too little.
 */
const chipWidth = ({ title, isMatching: hasNoBorder }: FooterChip) =>
  textWidthUpperBound(title, FontSize.Body) +
  2 * Spacing.InterElementHorizontal +
  Spacing.InterListElement +
  (hasNoBorder ? 0 : CHIP_BORDER);

/**
 * Needs no key, since FittingItems wraps each chip in a keyed fragment.
 */
const renderChip = (chip: FooterChip) => <InputChip {...chip} />;

/**
 * The caller's style comes last and so wins over the footer's own.
 */
export const FooterRow = ({ style, ...rest }: ViewProps) => (
  <View {...rest} style={[useCardLook().footer, style]} />
);

type Props = { load: Load; isViewed: boolean; nonMatching: NonMatching };

/** What the load is and how far it goes. */
export const LoadSearchResultItemFooter = memo(({ load, nonMatching }: Props) => {
  const look = useCardLook();
  // The room is reckoned from the window, which presumes a card as wide as the window. The hook
  // renders anew when the window changes, as on rotation.
  const { width } = useWindowDimensions();
  const { computedMileage } = load;
  const trip = computedMileage ? t(T.loadListItem.trip, { miles: formatNumber(computedMileage) }) : '';
  // Without a mileage this stays an empty string, which Number turns into 0 below, so the chips
  // get the whole row.
  const tripWidth = trip && textWidthUpperBound(trip, FontSize.ContentDetail) + Spacing.InterListElement;
  const chips = footerChips(load, nonMatching);
  return (
    <FooterRow>
      <View style={look.chips} testID="chips">
        <FittingItems
          availableWidth={width - 2 * CARD_PADDING - Number(tripWidth)}
          items={chips}
          renderItem={renderChip}
          widths={chips.map(chipWidth)}
        />
      </View>
      {trip ? (
        <Text
          numberOfLines={1}
          style={[
            look.tripLength,
            !isMatching(LoadFields.Mileage, nonMatching.fields) && look.highlightedText,
          ]}
          testID="trip_length"
        >
          {trip}
        </Text>
      ) : null}
    </FooterRow>
  );
});
LoadSearchResultItemFooter.displayName = 'LoadSearchResultItemFooter';
