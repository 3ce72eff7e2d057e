/*
 * Shows an action as a text button in the screen's header. The options are rebuilt when the texts,
 * the test id or `press` change, not merely because the caller passes a new `action` object.
 */
import { useMemo } from 'react';
import { HeaderButton } from '@/component/ui/button/Button';
import { useLatest } from '@/component/ui/hooks/rendering';
import { NavigationHeaderRightContainer } from './HeaderButtons';
import { useNavigationOptions } from './useNavigation';

type Action = { title: string; testID: string; onPress: () => void };

/** The one word at the right of the screen's header, if there is anything to do. */
export const useHeaderAction = (action?: Action, screenTitle?: string) => {
  const press = useLatest(() => action?.onPress());
  const { title, testID } = action ?? {};
  useNavigationOptions(
    useMemo(
      () => ({
        ...(screenTitle !== undefined && { title: screenTitle }),
        // Set even without an action: it then draws nothing, which clears a button shown earlier.
        headerRight: () =>
          title && (
            <NavigationHeaderRightContainer>
              <HeaderButton accessibilityLabel={title} onPress={press} testID={testID} title={title} />
            </NavigationHeaderRightContainer>
          ),
      }),
      [press, screenTitle, testID, title],
    ),
  );
};
