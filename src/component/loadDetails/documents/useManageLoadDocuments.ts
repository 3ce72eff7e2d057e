/*
 * Provides the press handler that opens the documents of a load, asking first about booking where
 * needed. A press does not navigate directly: it records the load as waiting, and an effect opens
 * the folder once the store has it. Meanwhile useLoadFolder keeps the store entry in step with the
 * load's status. Leaving the screen, switching loads or a failed answer ends the wait without
 * opening anything.
 */
import { useEffect, useState } from 'react';
import { createMyDocumentsScreenNavigationParams } from '@/component/documents/params';
import { isLoadUnbookedAndAvailable } from '@/component/loadDetails/actions/openForms';
import type { LoadDocumentsPlace } from '@/component/loadDetails/foundLoads';
import { showDidYouBookDialog } from '@/component/loadDetails/status/progressDialogs';
import { useLatest } from '@/component/ui/hooks/rendering';
import { useIsFocused } from '@/component/ui/hooks/screenFocus';
import { useDispatch, useSelector } from '@/component/ui/hooks/store';
import { useKeepAsking } from '@/component/ui/hooks/useNeeds';
import { useScreenLocation } from '@/component/ui/hooks/useTracking';
import { useNavigation } from '@/component/ui/navigation/useNavigation';
import { createLoadActionTrackData, LoadActionName, track } from '@/reporting/tracking';
import {
  getFolderByLoad,
  resetCurrentFolder,
  setShowBrokerAsPossibleRecipient,
} from '@/store/documents/actions';
import { resetDocumentFilters, updateFolderFilter } from '@/store/documents/lists';
import { saveLoad } from '@/store/loadDetails/actions';
import {
  generateLoadFeedbackRequest,
  LOAD_FEEDBACK_CATEGORY,
  sendLoadFeedback,
} from '@/store/loadDetails/feedback';
import { loadInfoFromFolderIdentifier } from '@/util/documents/records';
import { type DocumentFolder, FOLDER_TYPE_CUSTOM } from '@/util/domain/document';
import { type Load, LoadProgress } from '@/util/domain/load';
import { isLoadBooked } from '@/util/load/status';
import { navigatePush } from '@/wiring/navigateUtil';

/** The service keeps a folder for each load that the user has booked; an available one has none. */
const useLoadFolder = (load?: Load) => {
  const dispatch = useDispatch();
  const isFocused = useIsFocused();
  const loadID = load?.id;
  const isAvailable = isLoadUnbookedAndAvailable(load);
  const known = useSelector(({ documents }) => (loadID ? documents.loadFolders[loadID] : undefined));
  // Reduced to a boolean so that changes inside the entry, such as loading or a new file count, do
  // not run the effect again.
  const isKnown = known !== undefined;
  // Works only on the focused screen. A load that has become available again loses its stored
  // folder, and one that is not available gets its folder requested if there is no entry yet.
  // After a booking, this is what fetches the new folder.
  useEffect(() => {
    if (!loadID || !isFocused) return;
    if (isAvailable && isKnown) dispatch(resetCurrentFolder(loadID));
    if (!isAvailable && !isKnown) dispatch(getFolderByLoad(loadID));
  }, [dispatch, isAvailable, isFocused, isKnown, loadID]);
  useKeepAsking(() => [loadID !== undefined && !isAvailable && getFolderByLoad(loadID)]);
  return known;
};

/**
 * Opens the folder of a load; of one that is not booked it first asks whether it is. `source` names the button for
 * tracking.
 */
export const useManageLoadDocuments = (
  load: Load | undefined,
  source: string,
  { context, route }: LoadDocumentsPlace,
  options: { hideDeleteButton?: boolean } = {},
) => {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const screenLocation = useScreenLocation();
  const isFocused = useIsFocused();
  const known = useLoadFolder(load);
  /** The load whose folder opens as soon as it is there. */
  const [waiting, setWaiting] = useState<{ id: string; isBooking: boolean }>();

  const open = useLatest((folder: DocumentFolder) => {
    const { name, id } = folder;
    dispatch(setShowBrokerAsPossibleRecipient(true));
    // The list may still be filtered by a type or a time.
    dispatch(resetDocumentFilters(context));
    // Has to follow the reset, so that the reset cannot undo it.
    dispatch(updateFolderFilter(context, { name, id, type: FOLDER_TYPE_CUSTOM }));
    const loadInfo = loadInfoFromFolderIdentifier(folder);
    // The options come last and so win over the defaults before them.
    const params = { loadInfo, loadID: folder.loadId, showFolderOptions: true, ...options };
    // The papers of another load may lie open below.
    navigatePush(navigation, route, createMyDocumentsScreenNavigationParams(params), `${route}_${id}`);
  });

  // Compared strictly with false, so no answer yet does not count as a failure.
  const didBookingFail = useSelector(({ loadFeedback }) => loadFeedback.response?.success === false);
  // A missing entry is no reason to give up, as the request may still be on its way; an entry that
  // has finished loading without a folder is. A failed booking matters only if this wait began
  // with one.
  const isGivenUp =
    !isFocused ||
    waiting?.id !== load?.id ||
    (waiting?.isBooking && didBookingFail) ||
    (known && !known.isLoading && !known.folder);
  const folder = known?.folder;
  useEffect(() => {
    if (!waiting) return;
    if (!isGivenUp && !folder) return;
    // Cleared before opening, so later changes to the folder do not open it a second time.
    setWaiting(undefined);
    if (!isGivenUp && folder) open(folder);
  }, [folder, isGivenUp, open, waiting]);

  const openWhenKnown = (id: string, isBooking: boolean) => {
    // Without one the last answer may be old, or was none.
    if (known && !known.folder && !known.isLoading) dispatch(getFolderByLoad(id));
    // Comes after the request: an idle entry without a folder makes isGivenUp true, so the wait
    // relies on the request having marked the entry as loading.
    setWaiting({ id, isBooking });
  };
  return useLatest(() => {
    if (!load) return;
    const { id } = load;
    if (isLoadBooked(load)) {
      openWhenKnown(id, false);
      return;
    }
    // Handed to the dialog instead of being run here, so nothing is sent or saved at the press
    // itself. The wait is marked as a booking, which lets a failed answer end it.
    const book = () => {
      const booked = generateLoadFeedbackRequest(LOAD_FEEDBACK_CATEGORY.PROGRESS, LoadProgress.Booked);
      dispatch(sendLoadFeedback(id, booked));
      dispatch(saveLoad(id, true));
      track(createLoadActionTrackData(id, LoadActionName.Booked, screenLocation, source));
      openWhenKnown(id, true);
    };
    dispatch(showDidYouBookDialog(book));
  });
};
