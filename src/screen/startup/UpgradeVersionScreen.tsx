/*
 * Holds the user at a message that an update is required, with Android's back button blocked and
 * one button that opens the update link. While it is shown, it also stops the polling for load
 * alerts.
 */
import { useEffect } from 'react';
import { useDispatch, useSelector } from '@/component/ui/hooks/store';
import { UpdateRequiredIllustration } from '@/component/ui/icon/illustration/messages';
import { FullScreenMessage } from '@/component/ui/message/FullScreenMessage';
import { AndroidBackButtonBlocker } from '@/component/ui/navigation/AndroidBackButtonBlocker';
import { Spacing } from '@/component/ui/theme/tokens';
import { T, t } from '@/i18n/t';
import { stopLoadAlertPolling } from '@/store/loadSearch/stored/actions';
import { useOpenUpdate } from './useOpenUpdate';

const { hardUpdate, updateNowButton } = T.general.checkVersion;

/** The service no longer talks to this version, so nothing leads on from here. */
export const UpgradeVersionScreen = () => {
  const updateLink = useSelector(({ status }) => status.updateLink);
  // No callback is given here, unlike in SoftUpdate, because this screen has nowhere to leave to.
  const openUpdate = useOpenUpdate();
  const dispatch = useDispatch();
  const isPolling = useSelector(({ loadSearch }) => loadSearch.loadSearchAlerts.isPolling);
  // isPolling is a dependency, so polling that starts after the screen has opened is stopped too,
  // not just polling already running on mount.
  useEffect(() => {
    if (isPolling) dispatch(stopLoadAlertPolling());
  }, [dispatch, isPolling]);

  // Without an update link the message gets no press handler at all, rather than one that would
  // open nothing.
  return (
    <AndroidBackButtonBlocker>
      <FullScreenMessage
        buttonContainerStyle={{ width: '100%', marginTop: Spacing.DoubleInterSection }}
        buttonLabel={t(updateNowButton)}
        image={<UpdateRequiredIllustration />}
        isContainedButton
        onButtonPress={updateLink ? openUpdate(updateLink) : undefined}
        subtitle={t(hardUpdate.content)}
        title={t(hardUpdate.title)}
      />
    </AndroidBackButtonBlocker>
  );
};
