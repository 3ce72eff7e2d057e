/*
 * Contains the sections for load size, trailer type, length and weight of the truck. They hold no
 * state of their own: values come in as props and changes leave through handlers. Length and
 * weight share one range layout and differ in stops, texts and test IDs. The exported sections,
 * apart from the plain wrapper, are memoized with `haveSameValues`, which compares values and
 * skips functions.
 */
import { memo, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ItemContent } from '@/component/loadSearch/results/card/ItemContent';
import { ChoiceChip, renderInputChipWithKeySuffix } from '@/component/ui/chip/chips';
import { ColoredTextBorder } from '@/component/ui/container/containers';
import { ViewWithRightCaret } from '@/component/ui/form/sections';
import { Slider } from '@/component/ui/picker/Slider';
import { NativeSwitchCheckBox } from '@/component/ui/selection/NativeSwitchCheckBox';
import { TextBody, TextContent } from '@/component/ui/text/texts';
import { ColorGroup } from '@/component/ui/theme/colors';
import { SizeTextField, Spacing } from '@/component/ui/theme/tokens';
import { CompositeTouchable } from '@/component/ui/touchable/CompositeTouchable';
import { T, t } from '@/i18n/t';
import { EquipmentCode, EquipmentType } from '@/util/domain/equipment';
import { LoadSize } from '@/util/domain/load';
import { LENGTH_STOPS, lengthTextFrom, WEIGHT_STOPS, weightTextFrom } from './capacity';
import { haveSameValues } from './haveSameValues';

type WrapperProps = { children?: ReactNode };

export const LoadSizeWrapper = ({ children }: WrapperProps) => (
  <View style={styles.loadSize}>
    <TextContent color={ColorGroup.SUBTEXT_GRAY}>{t(T.loadSearch.truckSpec.loadSizeTitle)}</TextContent>
    {children}
  </View>
);

const { loadSizes } = T.loadSearch.truckSpec;
/**
 * The titles are translated once at module load; the order here is the order of the chips.
 */
const sizeChoices = [
  { size: LoadSize.None, title: t(loadSizes.Any) },
  { size: LoadSize.TL, title: t(loadSizes.TL) },
  { size: LoadSize.LTL, title: t(loadSizes.LTL) },
];

/**
 * `changeLoadSize` is called for each chip while rendering and must only return the handler; the
 * change itself belongs in the returned function.
 */
type LoadSizeProps = { loadSize: LoadSize; changeLoadSize: (size: LoadSize) => () => void };

export const LoadSizeSection = memo(
  ({ loadSize, changeLoadSize }: LoadSizeProps) => (
    <LoadSizeWrapper>
      <View style={styles.sizes}>
        {sizeChoices.map(({ size, title }) => (
          <ChoiceChip
            key={size}
            onSelected={changeLoadSize(size)}
            selected={size === loadSize}
            shouldDisableIfSelected
            testID={`load_size_${size}`}
            title={title}
          />
        ))}
      </View>
    </LoadSizeWrapper>
  ),
  haveSameValues,
);
LoadSizeSection.displayName = 'LoadSizeSection';

type TrailerTypeProps = { trailerTypes: readonly EquipmentType[]; onTrailerTypePress: () => void };

/**
 * Chips show the short `EquipmentCode`, while the accessibility label lists the type values
 * themselves, separated by spaces.
 */
export const TrailerTypeSection = memo(({ trailerTypes, onTrailerTypePress }: TrailerTypeProps) => {
  // Relies on the rule of `onTrailerTypeSelected` that "any" stands alone; beside other types it
  // would be shown as a chip like them.
  const isAny = trailerTypes.length === 1 && trailerTypes[0] === EquipmentType.All;
  // Left empty for "any", so that the label below falls back to the translated word instead of
  // reading out the enum value.
  const trailers = isAny ? '' : trailerTypes.join(' ');
  return (
    <CompositeTouchable
      accessibilityLabel={t(T.loadSearch.accessibility.trailerType, {
        trailers: trailers || t(T.common.any),
      })}
      onPress={onTrailerTypePress}
      testID="trailer_type"
    >
      <ColoredTextBorder backgroundColor={ColorGroup.BLACK_WHITE} style={styles.field}>
        <ViewWithRightCaret>
          <TextBody color={ColorGroup.SUBTEXT_GRAY}>{t(T.loadSearch.trailerType.title)}</TextBody>
          {isAny ? (
            <TextContent testID="any_trailer">{t(T.common.any)}</TextContent>
          ) : (
            <ItemContent
              items={trailerTypes.map(type => ({ title: EquipmentCode[type], testID: `trailer_${type}` }))}
              renderItem={renderInputChipWithKeySuffix}
              style={styles.trailers}
              testID="trailer_types"
            />
          )}
        </ViewWithRightCaret>
      </ColoredTextBorder>
    </CompositeTouchable>
  );
}, haveSameValues);
TrailerTypeSection.displayName = 'TrailerTypeSection';

type RangeProps = {
  title: string;
  text: string;
  /**
   * Two bounds as values from `stops`, not as positions in it: the text functions read the same
   * pair as feet or pounds.
   */
  range: readonly number[];
  stops: readonly number[];
  /**
   * Carries the new range, whereas `onTouchEnd` carries nothing; a caller that acts at the end of
   * a drag has to know the range already.
   */
  onChange: (range: number[]) => void;
  onTouchEnd: () => void;
  isPowerOnlyTrailer: boolean;
  /**
   * A value rather than a handler, so each start and end of a count renders the memoized sections
   * again and switches the slider off or on.
   */
  isFetchingCount: boolean;
  excludeTitle: string;
  excludeLabel: string;
  isExcluding: boolean;
  /**
   * Gets no new state; the caller has to flip the value it holds.
   */
  onExcludeCheck: () => void;
  testID: string;
};

/**
 * The slider's `key` changes with `isPowerOnlyTrailer`, so React mounts a new slider when that
 * flips. It then starts from the current `range` and keeps nothing of an earlier drag. The slider
 * is disabled for power only and while a count is fetched; the check box stays usable. All test
 * IDs derive from `testID`: "length" gives "length_text", "length_slider" and
 * "exclude_loads_without_length".
 */
const RangeSection = ({
  title,
  text,
  range,
  stops,
  onChange,
  onTouchEnd,
  isPowerOnlyTrailer,
  isFetchingCount,
  excludeTitle,
  excludeLabel,
  isExcluding,
  onExcludeCheck,
  testID,
}: RangeProps) => (
  <View style={styles.range}>
    <View style={styles.rangeTitle}>
      <TextContent color={ColorGroup.SUBTEXT_GRAY}>{title}</TextContent>
      <TextContent testID={`${testID}_text`}>{text}</TextContent>
    </View>
    <Slider
      accessibilityLabel={title}
      isDisabled={isPowerOnlyTrailer || isFetchingCount}
      key={String(isPowerOnlyTrailer)}
      onChange={onChange}
      onTouchEnd={onTouchEnd}
      optionsArray={stops}
      testID={`${testID}_slider`}
      values={range}
    />
    <NativeSwitchCheckBox
      accessibilityLabel={excludeLabel}
      isChecked={isExcluding}
      onPress={onExcludeCheck}
      testID={`exclude_loads_without_${testID}`}
      title={excludeTitle}
    />
  </View>
);

/**
 * What both sections pass on unchanged through `...rest`.
 */
type SharedRangeProps = { isPowerOnlyTrailer: boolean; isFetchingCount: boolean };

type LengthProps = SharedRangeProps & {
  /** Feet. */
  trailerLength: readonly number[];
  onLengthChange: (range: number[]) => void;
  onLengthTouchEnd: () => void;
  /**
   * The opposite of what the box shows: `true` leaves the box unchecked, `false` checks it.
   */
  includeLoadsWithoutLength: boolean;
  onIncludeLoadsWithoutLengthCheck: () => void;
};

/**
 * Since `trailerLength` is compared by content, a new array with the same bounds does not render
 * the section again. When a bound does change, the section renders with the handlers of that
 * moment, so `onLengthTouchEnd` can rely on the range shown.
 */
export const TrailerLengthSection = memo(
  ({
    trailerLength,
    onLengthChange,
    onLengthTouchEnd,
    includeLoadsWithoutLength,
    onIncludeLoadsWithoutLengthCheck,
    ...rest
  }: LengthProps) => (
    <RangeSection
      {...rest}
      excludeLabel={t(T.loadSearch.accessibility.excludeLoadsWithoutLength)}
      excludeTitle={t(T.loadSearch.truckSpec.excludeLoadsWithoutLength)}
      isExcluding={!includeLoadsWithoutLength}
      onChange={onLengthChange}
      onExcludeCheck={onIncludeLoadsWithoutLengthCheck}
      onTouchEnd={onLengthTouchEnd}
      range={trailerLength}
      stops={LENGTH_STOPS}
      testID="length"
      text={lengthTextFrom(trailerLength)}
      title={t(T.loadSearch.truckSpec.lengthTitle)}
    />
  ),
  haveSameValues,
);
TrailerLengthSection.displayName = 'TrailerLengthSection';

type WeightProps = SharedRangeProps & {
  /** Pounds. */
  trailerWeight: readonly number[];
  onWeightChange: (range: number[]) => void;
  onWeightTouchEnd: () => void;
  includeLoadsWithoutWeight: boolean;
  onIncludeLoadsWithoutWeightCheck: () => void;
};

/**
 * Works like the length section, but on `WEIGHT_STOPS`, whose last step is smaller than the
 * others. The text comes from the same range as the slider: [10,000, 48,001] stands at the last
 * stop and reads "10,000 lbs - 48,000 lbs+".
 */
export const TrailerWeightSection = memo(
  ({
    trailerWeight,
    onWeightChange,
    onWeightTouchEnd,
    includeLoadsWithoutWeight,
    onIncludeLoadsWithoutWeightCheck,
    ...rest
  }: WeightProps) => (
    <RangeSection
      {...rest}
      excludeLabel={t(T.loadSearch.accessibility.excludeLoadsWithoutWeight)}
      excludeTitle={t(T.loadSearch.truckSpec.excludeLoadsWithoutWeight)}
      isExcluding={!includeLoadsWithoutWeight}
      onChange={onWeightChange}
      onExcludeCheck={onIncludeLoadsWithoutWeightCheck}
      onTouchEnd={onWeightTouchEnd}
      range={trailerWeight}
      stops={WEIGHT_STOPS}
      testID="weight"
      text={weightTextFrom(trailerWeight)}
      title={t(T.loadSearch.truckSpec.weightTitle)}
    />
  ),
  haveSameValues,
);
TrailerWeightSection.displayName = 'TrailerWeightSection';

const styles = StyleSheet.create({
  loadSize: { marginTop: Spacing.TitleTopDistance },
  sizes: { flexDirection: 'row', marginTop: Spacing.InterElementVertical },
  field: {
    minHeight: SizeTextField,
    justifyContent: 'center',
    paddingHorizontal: Spacing.ElementPaddingHorizontal,
    paddingVertical: 4,
  },
  trailers: { height: 24 },
  range: { marginTop: Spacing.TitleTopDistance },
  rangeTitle: { flexDirection: 'row', justifyContent: 'space-between' },
});
