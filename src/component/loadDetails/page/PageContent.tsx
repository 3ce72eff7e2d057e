import { memo, useMemo, useState } from 'react';
import { WarningBanner } from '@/component/ui/badge/banners';
import { useDispatch } from '@/component/ui/hooks/store';
import { BlockedLoadIllustration } from '@/component/ui/icon/illustration/emptyStates';
import { LoadingPage } from '@/component/ui/layout/LoadingPage';
import { FullScreenMessage } from '@/component/ui/message/FullScreenMessage';
import { T, t } from '@/i18n/t';
import { hideBrokers } from '@/store/companies/actions';
import type { Load } from '@/util/domain/load';
import { isBrokerBlocked } from '@/util/load/status';
import { LoadNotFound } from './LoadNotFound';
import { LoadPage, type LoadPageHost } from './LoadPage';

type BlockedProps = { load: Load; archivingFlowID?: string };

const BlockedLoad = ({ load: { poster }, archivingFlowID }: BlockedProps) => {
  const dispatch = useDispatch();
  const unblock = () => {
    if (poster?.id) dispatch(hideBrokers([{ id: poster.id, hide: false }], false, archivingFlowID));
  };
  const { text, button } = T.loadInfo.blocked;
  return (
    <FullScreenMessage
      buttonLabel={t(button)}
      image={<BlockedLoadIllustration />}
      onButtonPress={unblock}
      title={t(text, { companyName: poster?.name ?? '' })}
    />
  );
};

type Props = {
  load: Load;
  isLoading: boolean;
  isUnavailable: boolean;
  /** Else a swipe uncovers it: as the list knows the load, without the stops that unfold later. */
  isCurrentlyDisplaying: boolean;
  /** Leaves the time to the page in view. What is drawn already stays. */
  isWaiting?: boolean;
  /** The details have not come: what the list knew is all there is. */
  onTryAgain?: () => void;
  archivingFlowID?: string;
  host: LoadPageHost;
};

/** A page of the pager. It stays the same one when a swipe brings it into view, so that little is left to draw. */
export const LoadDetailsContent = memo(({ load, isUnavailable, isWaiting, onTryAgain, ...rest }: Props) => {
  const { isCurrentlyDisplaying, isLoading, archivingFlowID } = rest;
  const drawn = useMemo(
    () => (isCurrentlyDisplaying ? load : { ...load, extraStops: undefined, numberOfStops: undefined }),
    [isCurrentlyDisplaying, load],
  );
  const [isDrawn, setDrawn] = useState(!isWaiting);
  if (!isWaiting && !isDrawn) setDrawn(true);
  if (!isDrawn) return <LoadingPage />;
  if (isUnavailable) return <LoadNotFound />;
  if (isBrokerBlocked(load)) {
    return isLoading ? <LoadingPage /> : <BlockedLoad archivingFlowID={archivingFlowID} load={load} />;
  }
  const { title, button } = T.loadDetails.error;
  return (
    <>
      {onTryAgain && (
        <WarningBanner button={{ text: t(button), onPress: onTryAgain }} contentText={t(title)} isCompact />
      )}
      <LoadPage {...rest} load={drawn} />
    </>
  );
});
LoadDetailsContent.displayName = 'LoadDetailsContent';
