/*
 * Puts a clear button into the navigation header while at least one filter is selected, and
 * nothing there otherwise. The sections only supply the count.
 */
import { useMemo } from 'react';
import { T, t } from '@/i18n/t';
import { type SearchFilterSection, selectedFiltersCount } from '@/util/search/filterSections';
import { HeaderButton } from '../ui/button/Button';
import { useLatest } from '../ui/hooks/rendering';
import { NavigationHeaderRightContainer } from '../ui/navigation/HeaderButtons';
import { useNavigationOptions } from '../ui/navigation/useNavigation';

/** Offers to take all filters off while any is on. */
export const useFiltersNavigationOptions = (
  sections: readonly SearchFilterSection[],
  onClear: () => void,
) => {
  const clear = useLatest(onClear);
  const canClear = selectedFiltersCount(sections) > 0;
  // The memo depends on whether anything is selected, not on how much: going from one filter to
  // two leaves `canClear` as it is, going from one to none gives new options.
  useNavigationOptions(
    useMemo(
      () => ({
        headerRight: () =>
          canClear ? (
            <NavigationHeaderRightContainer>
              <HeaderButton compact onPress={clear} testID="clear" title={t(T.common.clear)} />
            </NavigationHeaderRightContainer>
          ) : null,
      }),
      [canClear, clear],
    ),
  );
};
