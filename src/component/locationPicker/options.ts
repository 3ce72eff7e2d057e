/*
 * Defines the rows that location pickers show, as unions told apart by their type field. Known
 * options carry nothing but that type and are turned into simple or custom rows before drawing.
 */
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { ColorGroup } from '@/component/ui/theme/colors';

/**
 * Each constant has its own literal type, so a switch on type narrows a row to its fields.
 */
export const OPTIONTYPE_SIMPLE = 'simple';
export const OPTIONTYPE_CUSTOM = 'custom';
export const OPTIONTYPE_CURRENT_LOCATION = 'current-location';
export const OPTIONTYPE_HOME_LOCATION = 'home-location';
export const OPTIONTYPE_STATES_REGIONS = 'states_regions';

type SimpleRow = {
  type: typeof OPTIONTYPE_SIMPLE;
  key: string;
  title: string;
  onPress: () => void;
  leftSVG?: ReactNode;
  textColor?: ColorGroup;
  style?: StyleProp<ViewStyle>;
  isLoading?: boolean;
};

type CustomRow = { type: typeof OPTIONTYPE_CUSTOM; key: string; customItem: ReactNode };

export type LocationPickerRow = SimpleRow | CustomRow;

/** Rows that the pickers know how to draw and to answer by themselves. */
type KnownOption<Type extends string> = { type: Type };

/**
 * Leaves out the states row, so code that takes a PlaceOption need not handle it, and the compiler
 * rejects a list that may contain one.
 */
export type PlaceOption =
  | LocationPickerRow
  | KnownOption<typeof OPTIONTYPE_CURRENT_LOCATION>
  | KnownOption<typeof OPTIONTYPE_HOME_LOCATION>;

export type LocationPickerOption = PlaceOption | KnownOption<typeof OPTIONTYPE_STATES_REGIONS>;
