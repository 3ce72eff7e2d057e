import { useMemo } from 'react';
import { navigatePush } from '@/wiring/navigateUtil';
import { NavigationRoutes } from '@/wiring/routes';
import type { Load } from '@/util/domain/load';
import { getNote } from '@/util/load/status';
import { IS_BACKHAUL_DISPLAY, LOAD_NOTE, NOTE_CONTENT, PCMILER_LOAD } from '@/component/loadDetails/params';
import { LoadSearchDetailsType } from '@/component/loadDetails/types';
import { useLatest } from '@/component/ui/hooks/rendering';
import { useNavigation } from '@/component/ui/navigation/useNavigation';
import type { LoadPageHost } from './LoadPage';

type Inputs = Omit<
  LoadPageHost,
  'onNotePress' | 'onMapViewPress' | 'onDocumentStepperPress' | 'onManageDocumentsPress'
> & { load?: Load; openStatus: () => void };

/** Where the page of a load leads. */
export const useLoadPageHost = ({
  screenType,
  originUI,
  shouldHideMessageButton,
  shouldHideBidButton,
  shouldNotShowHideButton,
  openStatus,
}: Inputs): LoadPageHost => {
  const navigation = useNavigation();
  const onDocumentStepperPress = useLatest(openStatus);
  return useMemo(
    () => ({
      screenType,
      originUI,
      shouldHideMessageButton,
      shouldHideBidButton,
      shouldNotShowHideButton,
      onDocumentStepperPress,
      onManageDocumentsPress: () => undefined,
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
      originUI,
      screenType,
      shouldHideBidButton,
      shouldHideMessageButton,
      shouldNotShowHideButton,
    ],
  );
};
