/*
 * Puts a clear button at the right of the screen's header by way of its navigation options. The
 * options object is memoized, so a new one is handed over when `canClear`, `clear` or `testID`
 * changes, not on every render.
 */
import { useMemo } from 'react';
import { HeaderButton } from '@/component/ui/button/Button';
import { useLatest } from '@/component/ui/hooks/rendering';
import { NavigationHeaderRightContainer } from '@/component/ui/navigation/HeaderButtons';
import { useNavigationOptions } from '@/component/ui/navigation/useNavigation';
import { T, t } from '@/i18n/t';

/** The screen's header offers to clear what is chosen while there is anything to clear. */
export const useClearButton = (canClear: boolean, onClear: () => void, testID = 'clear') => {
  const clear = useLatest(onClear);
  useNavigationOptions(
    useMemo(
      () => ({
        headerRight: () =>
          canClear ? (
            <NavigationHeaderRightContainer>
              <HeaderButton compact onPress={clear} testID={testID} title={t(T.common.clear)} />
            </NavigationHeaderRightContainer>
          ) : null,
      }),
      [canClear, clear, testID],
    ),
  );
};
