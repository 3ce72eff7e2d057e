import { render } from '@testing-library/react-native';
import type { ReactElement, ReactNode } from 'react';
import { PaperProvider } from 'react-native-paper';
import { Provider } from 'react-redux';
import type { TestAnswer } from '@/network/recordingFacade';
import { applicationSettings } from '@/store/applicationSettings';
import type { Feature } from '@/store/core/feature';
import { missing } from '@/store/core/missing';
import { status } from '@/store/status';
import { createTestStore } from '@/store/testStore';
import { theme } from './theme/kitTheme';

/**
 * For tests: draws an element as the app's root would, with these features besides those of the kit, over a service
 * that `answer` plays.
 */
export const renderInApp = async (
  element: ReactElement,
  features: readonly Feature[] = [],
  answer?: TestAnswer,
) => {
  const { store, persistor, requests, actions } = createTestStore(
    [applicationSettings, missing, status, ...features],
    answer,
  );
  await persistor.restored;
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Provider store={store}>
      <PaperProvider theme={theme}>{children}</PaperProvider>
    </Provider>
  );
  return { ...render(element, { wrapper }), store, requests, actions };
};
