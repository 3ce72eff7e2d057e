/*
 * Decides what a location field shows and leaves the drawing to `ChipTextField`. A choice of
 * states becomes chips or the name of a whole country; any other location becomes a single text
 * made from `locationInputValue`.
 */
import { StyleSheet } from 'react-native';
import { T, t } from '@/i18n/t';
import { CA_PROVINCES, LocationType, STATES } from '@/util/domain/region';
import type { LoadLocation } from '@/util/location/types';
import { displaySingleStringValueFor } from '@/util/search/locations';
import { ChipTextField, type ChipTextFieldProps } from './ChipTextField';

/**
 * Strings and a missing location fail the test, so `states` can be read once it holds.
 */
export const isStateLocation = (location?: LoadLocation | string): location is LoadLocation =>
  typeof location === 'object' && location.type === LocationType.STATE;

/** Whole countries go by their names, other states by one chip each. */
const stateContent = (codes: readonly string[]): { chips: readonly string[]; value: string } => {
  const chosen = new Set(codes);
  const hasAllUsa = STATES.every(code => chosen.has(code));
  const hasAllCanada = CA_PROVINCES.every(code => chosen.has(code));
  const hasUsa = STATES.some(code => chosen.has(code));
  const hasCanada = CA_PROVINCES.some(code => chosen.has(code));
  const { anywhere, anywhereCanada, anywhereUsa } = T.loadGeneric;
  // A country's name is used only when nothing of the other country is chosen, or all of it is;
  // otherwise the name would hide the extra choice.
  if (hasAllUsa && hasAllCanada) return { chips: [], value: t(anywhere) };
  if (hasAllCanada && !hasUsa) return { chips: [], value: t(anywhereCanada) };
  if (hasAllUsa && !hasCanada) return { chips: [], value: t(anywhereUsa) };
  // A mix has no name of its own: all of `STATES` plus one province shows a chip for each code. No
  // codes at all give neither chips nor text.
  return { chips: codes, value: '' };
};

export type LocationInputProps = Omit<ChipTextFieldProps, 'chips' | 'value'> & {
  location?: LoadLocation | string;
  /** What the field shows unless the location is a choice of states. */
  locationInputValue?: LoadLocation | string;
  /** Takes the place of the text while the field is disabled. */
  disabledLabel?: string;
};

export const LocationInput = ({
  location,
  locationInputValue,
  textEditingMode = false,
  isDisabled,
  disabledLabel = '',
  borderStyle,
  ...rest
}: LocationInputProps) => {
  const hasStates = isStateLocation(location);
  const { chips, value } = hasStates
    ? stateContent(location.states ?? [])
    : { chips: [], value: displaySingleStringValueFor(locationInputValue, textEditingMode) };
  // A whole country comes without chips, so `ChipTextField` would take its name for text to edit.
  // `!hasStates` keeps every choice of states out of the editing mode.
  return (
    <ChipTextField
      {...rest}
      borderStyle={[styles.border, borderStyle]}
      chips={chips}
      isDisabled={isDisabled}
      textEditingMode={textEditingMode && !hasStates}
      value={isDisabled ? disabledLabel : value}
    />
  );
};

const styles = StyleSheet.create({ border: { borderBottomWidth: 2, borderTopWidth: 2.5 } });
