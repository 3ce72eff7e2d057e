import { createContext } from 'react';
import type { SearchFormFilters } from '@/store/searchForm/types';
import type { LoadLocation } from '@/util/location/types';

/** What the field of one end of a trip knows and can do. */
export type LocationFieldContext = {
  /** Text of the field. */
  value: string;
  location?: LoadLocation | string;
  fetchLocationMatch: (text: string, includeStates: boolean) => void;
  hasPickedLocation: boolean;
  setLocationEditFocus: () => void;
  shouldAutoFocus: boolean;
  updateFormFields: (fields: Partial<SearchFormFilters>) => void;
  updateLocationTextInput: (text: string) => void;
  isDisabled: boolean;
  /** Takes the place of the location while the field is disabled. */
  disabledLabel?: string;
};

const nothing = () => undefined;

const outsideOfAForm: LocationFieldContext = {
  value: '',
  fetchLocationMatch: nothing,
  hasPickedLocation: false,
  setLocationEditFocus: nothing,
  shouldAutoFocus: false,
  updateFormFields: nothing,
  updateLocationTextInput: nothing,
  isDisabled: false,
};

export const LocationPickupContext = createContext(outsideOfAForm);
export const LocationDropoffContext = createContext(outsideOfAForm);
