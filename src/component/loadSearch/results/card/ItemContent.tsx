/*
 * Fits items into one row and counts those left over. ItemContent learns the width of the row from
 * its layout and the width of each item from a hidden copy, and keeps both in state. FittingItems
 * then draws what has room. A caller that knows its widths beforehand can use FittingItems
 * directly and skip the measuring. Widths belong to items by index, so both lists must have the
 * same order.
 */
import { Fragment, type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { WidthMeasurer } from '@/component/ui/button/WidthMeasurer';
import { InputChip } from '@/component/ui/chip/chips';
import { TextBody } from '@/component/ui/text/texts';
import { T, t } from '@/i18n/t';

/** Kept free for the number of items that found no room. */
export const MAX_WIDTH_OVERFLOW_COUNT = 26;

/** A later, narrower item may go where an earlier one was too wide. */
export const calculatePlaceableItems = <Item,>(
  availableWidth: number,
  items: readonly Item[],
  widths: readonly (number | undefined)[],
): Item[] => {
  let remaining = availableWidth;
  const placed: Item[] = [];
  items.forEach((item, index) => {
    // A width of 0 or none counts as unknown and becomes Infinity, so such an item is never
    // placed.
    const width = widths[index] || Infinity;
    // The count needs no room if nothing is left out, which is certain only at the last item with
    // all earlier ones placed.
    const isLastOfAll = index === items.length - 1 && placed.length === index;
    // With 100 free and widths 50, 40 and 20, the first is placed as 74 exceeds 50. That leaves
    // 50, or 24 after the reserve: too little for 40, enough for 20. The 30 that remain hold the
    // count.
    if (remaining - (isLastOfAll ? 0 : MAX_WIDTH_OVERFLOW_COUNT) <= width) return;
    placed.push(item);
    remaining -= width;
  });
  return placed;
};

type ItemProps<Item> = {
  items: readonly Item[];
  renderItem: (item: Item, key: string) => ReactNode;
};

type FittingProps<Item> = ItemProps<Item> & { availableWidth: number; widths: readonly number[] };

const sum = (numbers: readonly number[]) => numbers.reduce((total, number) => total + number, 0);

/** As many items as fit in a row, and the number of the others. */
export const FittingItems = <Item,>({ availableWidth, items, widths, renderItem }: FittingProps<Item>) => {
  // The slice drops widths left over from an earlier, longer list, since the measured widths never
  // shrink in number.
  const fitsAll = sum(widths.slice(0, items.length)) < availableWidth;
  const placed = fitsAll ? items : calculatePlaceableItems(availableWidth, items, widths);
  // With no item placed, a chip with the bare total stands for them all. An empty list passes by
  // and draws nothing.
  if (items.length > 0 && placed.length === 0) return <InputChip title={String(items.length)} />;
  const others = items.length - placed.length;
  return (
    <>
      {placed.map((item, index) => (
        <Fragment key={index}>{renderItem(item, String(index))}</Fragment>
      ))}
      {others > 0 && (
        <TextBody numberOfLines={1} testID="overflow_count">
          {t(T.common.plusSign)} {others}
        </TextBody>
      )}
    </>
  );
};

type Props<Item> = ItemProps<Item> & {
  /** Assumed for items that are not measured yet. */
  itemWidthUpperBound?: number;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

/** For items of any look: each is drawn out of sight to learn its width. */
export const ItemContent = <Item,>({
  items,
  renderItem,
  itemWidthUpperBound = 0,
  style,
  testID,
}: Props<Item>) => {
  // Undefined until the first layout; up to then only the hidden copies are drawn.
  const [availableWidth, setAvailableWidth] = useState<number>();
  const [itemWidths, setItemWidths] = useState<readonly number[]>([]);

  // Builds on the latest state, as several items may report before the next render. If only index
  // 0 is known and index 3 reports 55, two gaps are filled with the upper bound and 55 follows
  // them.
  const takeWidth = (index: number) => (width: number) =>
    setItemWidths(known => {
      const missing = Math.max(0, index - known.length);
      const widths = [...known, ...Array<number>(missing).fill(itemWidthUpperBound)];
      widths[index] = width;
      return widths;
    });

  return (
    <View
      onLayout={({ nativeEvent }) => setAvailableWidth(nativeEvent.layout.width)}
      style={[styles.row, style]}
      testID={testID}
    >
      {availableWidth !== undefined && (
        <FittingItems
          availableWidth={availableWidth}
          items={items}
          renderItem={renderItem}
          widths={itemWidths}
        />
      )}
      <View aria-hidden importantForAccessibility="no-hide-descendants" style={styles.hidden}>
        {items.map((item, index) => (
          <WidthMeasurer key={`${index}_measure`} onMeasure={takeWidth(index)}>
            {renderItem(item, `${index}_measure`)}
          </WidthMeasurer>
        ))}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', minWidth: MAX_WIDTH_OVERFLOW_COUNT },
  hidden: {
    position: 'absolute',
    flexDirection: 'row',
    width: 0,
    height: 0,
    overflow: 'hidden',
    opacity: 0,
  },
});
