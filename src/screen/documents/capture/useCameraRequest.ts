/*
 * Returns a function that asks for the camera and ends in one of two callbacks, either straight
 * after the answer or once a button in the settings dialog is pressed.
 */
import { useDispatch } from '@/component/ui/hooks/store';
import { T, t } from '@/i18n/t';
import { cameraPermission } from '@/platform/cameraPermission';
import { openAppSettings } from '@/store/appActions/appSettings';
import { dismissDialog, showOpenAppSettingsDialog } from '@/store/dialog/actions';

/** Asks for the camera. One that was refused for good can be allowed in the phone's settings only. */
export const useCameraRequest = () => {
  const dispatch = useDispatch();
  return async (onGranted: () => void, onRefused: () => void) => {
    const answer = await cameraPermission.request();
    if (answer === 'granted') return onGranted();
    if (answer === 'denied') return onRefused();
    // The dialog is dismissed first, since onRefused may open another one, which a later dismissal
    // would close.
    const leave = () => {
      dispatch(dismissDialog());
      onRefused();
    };
    dispatch(
      showOpenAppSettingsDialog({
        title: t(T.osPermissions.notGranted),
        message: t(T.osPermissions.message.camera),
        buttonTitle: t(T.osPermissions.goToSettings),
        onCancel: leave,
        // Going to the settings counts as a refusal too, so onGranted does not follow.
        onOk: () => {
          openAppSettings();
          leave();
        },
      }),
    );
  };
};
