/*
 * Shows a single load that is known only by its id, with no list row to fall back on.
 * `useLoadInView` fetches it into `loadDetailsSlice`, and its status decides between spinner,
 * not-found message, page and error. A ref remembers the last id that was fully loaded, so that
 * asking for the same load again does not replace its page with a spinner. The header, the
 * backhauls and the answers to company marks hang on the same load id.
 */
import { useRef } from 'react';
import { documentsPlaces } from '@/component/loadDetails/foundLoads';
import { LoadSearchDetailsType } from '@/component/loadDetails/types';
import { useOnOpen } from '@/component/ui/hooks/rendering';
import { NoLoadsIcon } from '@/component/ui/icon/illustration/emptyStates';
import { LoadingPage } from '@/component/ui/layout/LoadingPage';
import { ScreenView } from '@/component/ui/layout/ScreenView';
import { FullScreenMessage } from '@/component/ui/message/FullScreenMessage';
import { useNavigation } from '@/component/ui/navigation/useNavigation';
import { T, t } from '@/i18n/t';
import { BrokerActionType } from '@/store/companies/types';
import type { RootState } from '@/store/core/types';
import { loadDetailsSlice } from '@/store/loadDetails/shownLoad';
import { LoadDetailsStatus } from '@/store/loadDetails/types';
import { isBrokerBlocked } from '@/util/load/status';
import { navigatePush } from '@/wiring/navigateUtil';
import { NavigationRoutes } from '@/wiring/routes';
import { useAnswerToBrokerUpdates } from './brokerUpdates';
import { LoadNotFound } from './LoadNotFound';
import { LoadPage, type LoadPageHost } from './LoadPage';
import { useHasSettled } from './useHasSettled';
import { useLoadBackhauls } from './useLoadBackhauls';
import { useLoadDetailsHeader } from './useLoadDetailsHeader';
import { useLoadInView } from './useLoadInView';
import { useLoadPageHost } from './useLoadPageHost';

const { Standalone } = LoadSearchDetailsType;
const { Unknown, Loading, Loaded, PermissionDenied, Unavailable } = LoadDetailsStatus;

const searchIDOf = (state: RootState) => state.loadSearch.selectedSearch?.id;

type Props = Pick<
  LoadPageHost,
  'originUI' | 'shouldHideMessageButton' | 'shouldHideBidButton' | 'shouldNotShowHideButton'
> & { openedID: string; onShown?: () => void };

/** One load that is known by its id. */
export const StandaloneDetails = ({ openedID, onShown, ...inputs }: Props) => {
  const navigation = useNavigation();
  useOnOpen(() => {
    onShown?.();
  });

  const { loadID, load, details, isLoading, tryAgain } = useLoadInView(
    loadDetailsSlice,
    Standalone,
    openedID,
  );
  // Without a details entry the status counts as Unknown, which ends in the spinner and not in the
  // error message.
  const status = details?.responseState.status ?? Unknown;
  // Two answers mean gone: the status Unavailable, and a finished fetch that brought no load. An
  // Error is not among them, so it leads to the message with the retry button.
  const isGone = status === Unavailable || (status === Loaded && !load);
  useLoadBackhauls(Standalone, loadID, searchIDOf);
  useAnswerToBrokerUpdates(type => type === BrokerActionType.Block);
  useLoadDetailsHeader({
    load,
    isLoading,
    isGone,
    isBlockedLoad: isBrokerBlocked(load),
    isMenuEnabled: true,
    archivingFlowID: details?.archivingFlowID,
    isFromBackhauls: false,
  });
  const host = useLoadPageHost({
    ...inputs,
    screenType: Standalone,
    documents: documentsPlaces.standalone,
    load,
    openStatus: () =>
      // That of another load may lie open below this one.
      navigatePush(
        navigation,
        NavigationRoutes.StandaloneLoadDetailsDocumentStepper,
        undefined,
        `status_${loadID}`,
      ),
  });

  const hasSettled = useHasSettled();
  // Back from under another load it is known already, and stays as it is while a screen above asks for the same one.
  const loadedID = useRef<string>(undefined);
  // The ref moves only on Loaded. Say load A has loaded: a second fetch sets Loading, `loadedID`
  // is still A, and the page stays. For load B `isKnown` is false until B itself has loaded.
  if (status === Loaded) loadedID.current = loadID;
  const isKnown = loadedID.current === loadID;

  const draw = () => {
    // The order of these checks matters. The spinner comes first, so a known load is also held
    // back until the screen has settled, while a load not yet known waits for its fetch as well.
    if (!hasSettled || ((isLoading || status === Loading) && !isKnown)) return <LoadingPage />;
    if (isGone) return <LoadNotFound />;
    // A refused permission falls through to the message even for a load that was shown before. An
    // Error on a known load keeps the page as long as the load is there.
    if (load && isKnown && status !== PermissionDenied) {
      // The key is the load's id, so another load gets a fresh page and inherits no local state.
      return (
        <LoadPage
          archivingFlowID={details?.archivingFlowID}
          host={host}
          isCurrentlyDisplaying
          isLoading={isLoading}
          key={load.id}
          load={load}
        />
      );
    }
    if (status === Unknown) return <LoadingPage />;
    const { title, message, button } = T.loadDetails.error;
    return (
      <FullScreenMessage
        buttonLabel={t(button)}
        image={<NoLoadsIcon />}
        onButtonPress={tryAgain}
        subtitle={t(message)}
        title={t(title)}
      />
    );
  };
  return <ScreenView testID="load_details">{draw()}</ScreenView>;
};
