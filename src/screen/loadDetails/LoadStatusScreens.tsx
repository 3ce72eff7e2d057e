/*
 * Shows how far the user is with a load, together with the documents in its folder. A factory
 * makes one screen for each pairing of a details slice, which tells the load, and a documents
 * place, which tells the document list to use. The load ID is fixed on the first render, and both
 * the load and its folder are looked up by it. The folder's documents are fetched while the screen
 * has focus, and their types feed the stepper.
 */
import { useEffect, useState } from 'react';
import { useManageLoadDocuments } from '@/component/loadDetails/documents/useManageLoadDocuments';
import { documentsPlaces, type LoadDocumentsPlace } from '@/component/loadDetails/foundLoads';
import { LoadNotFound } from '@/component/loadDetails/page/LoadNotFound';
import { type DetailsSlice, useOwnDetails } from '@/component/loadDetails/page/useOwnDetails';
import { FooterDocumentBar } from '@/component/loadDetails/status/FooterDocumentBar';
import { LoadStatusStepper } from '@/component/loadDetails/status/LoadStatusStepper';
import { ScrollableContainer } from '@/component/ui/form/ScrollableContainer';
import { useLatest } from '@/component/ui/hooks/rendering';
import { useIsFocused } from '@/component/ui/hooks/screenFocus';
import { useDispatch, useSelector } from '@/component/ui/hooks/store';
import { useTryAgain } from '@/component/ui/hooks/useNeeds';
import { FullScreenLoadingPage } from '@/component/ui/layout/LoadingPage';
import { ScreenView } from '@/component/ui/layout/ScreenView';
import { Opacity } from '@/component/ui/theme/tokens';
import { createDefaultDocumentFilters, fetchDocuments } from '@/store/documents/lists';
import type { DocumentsContext } from '@/store/documents/types';
import {
  loadDetailsBackhaulsSlice,
  loadDetailsCompanySearchSlice,
  loadDetailsSlice,
} from '@/store/loadDetails/shownLoad';
import { FOLDER_TYPE_CUSTOM } from '@/util/domain/document';

/** What lies in the load's folder. The user may come back from adding to it. */
const useFolderDocuments = (context: DocumentsContext, loadID?: string) => {
  const dispatch = useDispatch();
  const isFocused = useIsFocused();
  // Undefined while the store knows no folder for the load; then nothing is fetched and the hook
  // reports no documents.
  const folder = useSelector(({ documents }) => documents.loadFolders[loadID ?? '']?.folder);
  // Taken out as plain values so that the effect below compares them and not the folder object. A
  // folder replaced by one with the same id and name, say with a new fileCount, does not cause a
  // fetch.
  const { id, name } = folder ?? {};
  const fetch = useLatest(() => {
    // Nothing is fetched out of focus. When the user returns, isFocused turns true, the effect
    // runs again and the list is refreshed.
    if (!isFocused || !id || !name) return;
    const filters = { ...createDefaultDocumentFilters(), folder: { id, name, type: FOLDER_TYPE_CUSTOM } };
    dispatch(fetchDocuments(context, filters));
  });
  useEffect(fetch, [context, fetch, id, isFocused, name]);
  const {
    entries = [],
    isLoading,
    didLoadingFail,
  } = useSelector(({ documents }) => documents.documentLists[context]);
  // A retry is offered only after a failure.
  useTryAgain(didLoadingFail ? fetch : undefined);
  // The list is stored per context and not per load, so without a folder its entries may come from
  // elsewhere and are left out.
  return { folder, documents: folder ? entries : [], isLoading };
};

/** How far the user is with the load that the details under this screen show. */
const statusScreen = (details: DetailsSlice, place: LoadDocumentsPlace) => {
  const Screen = () => {
    const shownID = useSelector(state => state[details.key].shownID);
    // Later changes of shownID are ignored, so this screen stays with the load it was opened for.
    const [loadID] = useState(shownID);
    const load = useOwnDetails(details, loadID)?.currentLoad;
    const isSending = useSelector(({ loadFeedback }) => loadFeedback.isLoading);
    // While loading, the stepper gets undefined instead of a list, so documents not yet known are
    // not mistaken for an empty folder.
    const { folder, documents, isLoading } = useFolderDocuments(place.context, loadID);
    const openDocuments = useManageLoadDocuments(load, 'bottomDocumentBar', place);
    return (
      <ScreenView testID="load_status_screen">
        {load ? (
          <ScrollableContainer>
            <LoadStatusStepper
              documentTypes={isLoading ? undefined : documents.map(({ type }) => type)}
              load={load}
              openDocuments={openDocuments}
            />
            <FooterDocumentBar count={folder?.fileCount ?? 0} onPress={openDocuments} />
          </ScrollableContainer>
        ) : (
          <LoadNotFound />
        )}
        {isSending && <FullScreenLoadingPage style={{ opacity: Opacity.translucent }} />}
      </ScreenView>
    );
  };
  // Named after the place, as the slice alone would not tell the screens apart: two of them share
  // loadDetailsSlice.
  Screen.displayName = `LoadStatus(${place.context})`;
  return Screen;
};

export const LoadDetailsDocumentStepperScreen = statusScreen(loadDetailsSlice, documentsPlaces.default);
export const StandaloneLoadDetailsDocumentStepperScreen = statusScreen(
  loadDetailsSlice,
  documentsPlaces.standalone,
);
export const LoadDetailsBackhaulDocumentStepperScreen = statusScreen(
  loadDetailsBackhaulsSlice,
  documentsPlaces.backhaul,
);
export const LoadDetailsCompanySearchDocumentStepperScreen = statusScreen(
  loadDetailsCompanySearchSlice,
  documentsPlaces.companySearch,
);
