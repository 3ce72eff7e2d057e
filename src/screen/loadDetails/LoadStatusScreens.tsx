import { useState } from 'react';
import {
  loadDetailsBackhaulsSlice,
  loadDetailsCompanySearchSlice,
  loadDetailsSlice,
} from '@/store/loadDetails/shownLoad';
import { LoadNotFound } from '@/component/loadDetails/page/LoadNotFound';
import { type DetailsSlice, useOwnDetails } from '@/component/loadDetails/page/useOwnDetails';
import { LoadStatusStepper } from '@/component/loadDetails/status/LoadStatusStepper';
import { ScrollableContainer } from '@/component/ui/form/ScrollableContainer';
import { useSelector } from '@/component/ui/hooks/store';
import { FullScreenLoadingPage } from '@/component/ui/layout/LoadingPage';
import { ScreenView } from '@/component/ui/layout/ScreenView';
import { Opacity } from '@/component/ui/theme/tokens';

/** How far the user is with the load that the details under this screen show. */
const statusScreen = (details: DetailsSlice) => {
  const Screen = () => {
    const shownID = useSelector(state => state[details.key].shownID);
    const [loadID] = useState(shownID);
    const load = useOwnDetails(details, loadID)?.currentLoad;
    const isSending = useSelector(({ loadFeedback }) => loadFeedback.isLoading);
    return (
      <ScreenView testID="load_status_screen">
        {load ? (
          <ScrollableContainer>
            <LoadStatusStepper load={load} renderPapers={() => null} />
          </ScrollableContainer>
        ) : (
          <LoadNotFound />
        )}
        {isSending && <FullScreenLoadingPage style={{ opacity: Opacity.translucent }} />}
      </ScreenView>
    );
  };
  Screen.displayName = `LoadStatus(${details.key})`;
  return Screen;
};

export const LoadDetailsDocumentStepperScreen = statusScreen(loadDetailsSlice);
export const StandaloneLoadDetailsDocumentStepperScreen = statusScreen(loadDetailsSlice);
export const LoadDetailsBackhaulDocumentStepperScreen = statusScreen(loadDetailsBackhaulsSlice);
export const LoadDetailsCompanySearchDocumentStepperScreen = statusScreen(loadDetailsCompanySearchSlice);
