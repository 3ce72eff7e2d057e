/*
 * Hands a text about a load or the app to the platform's share function, and falls back to a
 * dialog with a copy button when that fails or refuses. Both exported functions go through
 * shareText, and the dialog is shown and closed through ReduxRegistry.
 */
import { T, t } from '@/i18n/t';
import { Device } from '@/platform/device';
import { copyText, share } from '@/platform/share';
import { dismissDialog, showDialog } from '@/store/dialog/actions';
import { ActionType, createCancelButton } from '@/store/dialog/buttons';
import { APPSTORE_LINK, GOOGLEPLAY_LINK } from '@/util/domain/links';
import { ReduxRegistry } from '@/wiring/reduxRegistry';

const close = () => ReduxRegistry.dispatch(dismissDialog());

const offerToCopy = (text: string) => {
  const label = t(T.general.copy);
  const copy = () => {
    // A failed copy is swallowed, and the dialog closes without waiting for it.
    copyText(text).catch(() => undefined);
    close();
  };
  const buttons = [
    createCancelButton(close),
    { testID: 'copy_button', label, accessibilityLabel: label, actionType: ActionType.primary, action: copy },
  ];
  ReduxRegistry.dispatch(
    showDialog({ title: t(T.general.share), content: text, buttons, dismissable: true }),
  );
};

/** Where nothing can share, the user can still copy. */
const shareText = async (title: string, message: string) => {
  // A rejected promise is turned into 'refused', so both lead to the copy dialog; other outcomes
  // end here.
  const outcome = await share({ title, message }).catch(() => 'refused');
  if (outcome === 'refused') offerToCopy(message);
};

const { titleShareLoad, titleShareApp, message, urlIOS, urlAndroid } = T.shareOnSocialMedia;

export const onShareLoad = (text: string) => shareText(t(titleShareLoad), text);

export const onShareApp = () => {
  // An empty translation falls back to the link constant.
  const link = Device.isiOS ? t(urlIOS) || APPSTORE_LINK : t(urlAndroid) || GOOGLEPLAY_LINK;
  return shareText(t(titleShareApp), `${t(message)} ${link}`);
};
