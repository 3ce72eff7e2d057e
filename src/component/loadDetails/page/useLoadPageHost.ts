/*
 * Gathers what a load's page needs from the screen around it: the display settings, passed through
 * unchanged, and the handlers that lead to notes, map, documents and status. The result is one
 * memoized object, which both details screens hand down to their pages.
 */
import { useEffect, useMemo } from 'react';
import { useManageLoadDocuments } from '@/component/loadDetails/documents/useManageLoadDocuments';
import type { LoadDocumentsPlace } from '@/component/loadDetails/foundLoads';
import {
  IS_BACKHAUL_DISPLAY,
  LOAD_NOTE,
  NOTE_CONTENT,
  ORIGIN_MY_LOADS_DETAILS,
  PCMILER_LOAD,
} from '@/component/loadDetails/params';
import { LoadSearchDetailsType } from '@/component/loadDetails/types';
import { useLatest } from '@/component/ui/hooks/rendering';
import { useDispatch } from '@/component/ui/hooks/store';
import { useNavigation } from '@/component/ui/navigation/useNavigation';
import { setShowBrokerAsPossibleRecipient } from '@/store/documents/actions';
import type { Load } from '@/util/domain/load';
import { getNote } from '@/util/load/status';
import { navigatePush } from '@/wiring/navigateUtil';
import { NavigationRoutes } from '@/wiring/routes';
import type { LoadPageHost } from './LoadPage';

/**
 * The four handlers are left out because the hook makes them itself. The caller gives the load,
 * the way to the status screen and the place for documents instead.
 */
type Inputs = Omit<
  LoadPageHost,
  'onNotePress' | 'onMapViewPress' | 'onDocumentStepperPress' | 'onManageDocumentsPress'
> & { load?: Load; openStatus: () => void; documents: LoadDocumentsPlace };

/** Where the page of a load leads. */
export const useLoadPageHost = ({
  load,
  documents,
  screenType,
  originUI,
  shouldHideMessageButton,
  shouldHideBidButton,
  shouldNotShowHideButton,
  openStatus,
}: Inputs): LoadPageHost => {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  // Documents that the user sends from here may go to the poster.
  useEffect(() => {
    dispatch(setShowBrokerAsPossibleRecipient(true));
  }, [dispatch]);
  const onDocumentStepperPress = useLatest(openStatus);
  // Deleting is offered in one case only: a standalone screen opened from My Loads. A Backhaul
  // screen with that same origin still hides the button, as either mismatch is enough.
  const onManageDocumentsPress = useManageLoadDocuments(load, 'loadDocuments', documents, {
    hideDeleteButton: screenType !== LoadSearchDetailsType.Standalone || originUI !== ORIGIN_MY_LOADS_DETAILS,
  });
  // `load` is no dependency, since the note and map handlers receive theirs from the page. The
  // paged screen lists this object among the dependencies of `renderPage`, so each new one makes a
  // new render function there.
  return useMemo(
    () => ({
      screenType,
      originUI,
      shouldHideMessageButton,
      shouldHideBidButton,
      shouldNotShowHideButton,
      onDocumentStepperPress,
      onManageDocumentsPress,
      // This `load` is the argument and hides the outer one, so the note opened is that of the
      // page that was pressed.
      onNotePress: load =>
        navigatePush(navigation, NavigationRoutes.LoadNotesPage, {
          [LOAD_NOTE]: load,
          [NOTE_CONTENT]: getNote(load),
        }),
      onMapViewPress: load =>
        navigatePush(navigation, NavigationRoutes.PCMiler, {
          [PCMILER_LOAD]: load,
          [IS_BACKHAUL_DISPLAY]: screenType === LoadSearchDetailsType.Backhaul,
        }),
    }),
    [
      navigation,
      onDocumentStepperPress,
      onManageDocumentsPress,
      originUI,
      screenType,
      shouldHideBidButton,
      shouldHideMessageButton,
      shouldNotShowHideButton,
    ],
  );
};
