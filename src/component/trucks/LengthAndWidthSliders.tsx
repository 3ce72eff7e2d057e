import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Slider } from '@/component/ui/picker/Slider';
import { TextContent, TextContentBold } from '@/component/ui/text/texts';
import { ColorGroup } from '@/component/ui/theme/colors';
import { Spacing } from '@/component/ui/theme/tokens';
import { T, t } from '@/i18n/t';
import {
  MAX_PLUS_TRUCK_LENGTH,
  MAX_PLUS_TRUCK_WEIGHT,
  MAX_TRUCK_LENGTH,
  MAX_TRUCK_WEIGHT,
  MIN_TRUCK_LENGTH,
  MIN_TRUCK_WEIGHT,
} from '@/util/domain/truck';
import { formatNumber } from '@/util/number/format';

const stops = (min: number, max: number, step: number) =>
  Array.from({ length: (max - min) / step + 1 }, (_, index) => min + index * step);

/** Feet; the last stop means more than the one before it. */
export const LENGTH_SLIDER_OPTIONS = stops(MIN_TRUCK_LENGTH, MAX_PLUS_TRUCK_LENGTH, 1);
/** Pounds. */
export const WEIGHT_SLIDER_OPTIONS = stops(MIN_TRUCK_WEIGHT, MAX_PLUS_TRUCK_WEIGHT, 1000);

/** The text beside a slider; 0 is a size that nobody has chosen yet. */
export const displayValue = (value: number, unit: string, max: number, isDisabled: boolean): string => {
  if (isDisabled) return `${t(T.common.any)} ${unit}`;
  if (!value) return `- ${unit}`;
  return value > max ? `${formatNumber(max)} ${unit}+` : `${formatNumber(value)} ${unit}`;
};

/** The size of a known truck, where none means no limit. */
export const displayValueNullIsMax = (
  value: number | null | undefined,
  unit: string,
  max: number,
  isAny = false,
): string => displayValue(value || max + 1, unit, max, isAny);

type SizeSliderProps = {
  label: string;
  unit: string;
  /** The greatest plain value: above it there is no limit. */
  max: number;
  options: readonly number[];
  value: number;
  onChange: (values: number[]) => void;
  isDisabled: boolean;
  testID: string;
};

const SizeSlider = ({ label, unit, max, options, value, onChange, isDisabled, testID }: SizeSliderProps) => {
  const [given, setGiven] = useState(value);
  const [shown, setShown] = useState(value);
  // Keys move and let go at once, before the new value is drawn.
  const moved = useRef<number>(undefined);

  if (value !== given) {
    setGiven(value);
    setShown(value);
  }
  useEffect(() => {
    moved.current = undefined;
  }, [value]);

  // Who touches the handle where it stands means that place.
  const finish = () => onChange([moved.current ?? (shown || (options[0] ?? 0))]);

  return (
    <View style={styles.block} testID={testID}>
      <TextContent color={ColorGroup.SUBTEXT_GRAY}>{label}</TextContent>
      <TextContentBold testID="value">{displayValue(shown, unit, max, isDisabled)}</TextContentBold>
      <Slider
        accessibilityLabel={label.trim()}
        isDisabled={isDisabled}
        onChange={([next = shown]) => {
          moved.current = next;
          setShown(next);
        }}
        onTouchEnd={finish}
        optionsArray={options}
        testID="slider"
        values={[shown]}
      />
    </View>
  );
};

export type TruckSizeProps = {
  /** Feet. */
  length: number;
  /** Pounds. */
  weight: number;
  /** Told when the slider is let go, with a list of one value. */
  onLengthChange: (values: number[]) => void;
  onWeightChange: (values: number[]) => void;
  isDisabled: boolean;
};

export const LengthAndWidthSliders = ({
  length,
  weight,
  onLengthChange,
  onWeightChange,
  isDisabled,
}: TruckSizeProps) => (
  <>
    <SizeSlider
      isDisabled={isDisabled}
      label={t(T.truckForm.maxLengthLabel)}
      max={MAX_TRUCK_LENGTH}
      onChange={onLengthChange}
      options={LENGTH_SLIDER_OPTIONS}
      testID="length_slider"
      unit={t(T.common.feet)}
      value={length}
    />
    <SizeSlider
      isDisabled={isDisabled}
      label={t(T.truckForm.maxWeightLabel)}
      max={MAX_TRUCK_WEIGHT}
      onChange={onWeightChange}
      options={WEIGHT_SLIDER_OPTIONS}
      testID="weight_slider"
      unit={t(T.common.lbs)}
      value={weight}
    />
  </>
);

const styles = StyleSheet.create({ block: { marginTop: Spacing.InterSection } });
