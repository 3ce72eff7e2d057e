import { type SearchFilterSection, selectedFiltersCount } from '@/util/search/filterSections';
import { useClearButton } from './useClearButton';

/** Offers to take all filters off while any is on. */
export const useFiltersNavigationOptions = (sections: readonly SearchFilterSection[], onClear: () => void) =>
  useClearButton(selectedFiltersCount(sections) > 0, onClear);
