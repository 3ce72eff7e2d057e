/*
 * Shows a code for a support session and gets one on request. A press ends either in the store or
 * in `coBrowsing.create()`, whose result is not read here: what the screen shows comes from the
 * `screenSharing` slice alone.
 */
import { useDispatch, useSelector } from '@/component/ui/hooks/store';
import { T, t } from '@/i18n/t';
import { coBrowsing } from '@/platform/coBrowsing';
import { saveScreenSharingCode } from '@/store/screenSharing';
import { displayToast } from '@/store/toast/actions';
import { CodeScreen } from './CodeScreen';

const texts = T.common.help.screenSharing;

/** The session itself is looked after by the app's root: it goes on when the user leaves. */
export const ScreenSharingScreen = () => {
  const dispatch = useDispatch();
  const { code, session } = useSelector(({ screenSharing }) => screenSharing);
  const getCode = () => {
    // A session that already has a code is used again, so that a press does not create a second
    // one beside it.
    if (session?.code) dispatch(saveScreenSharingCode(session.code));
    else
      coBrowsing
        .create()
        .catch(() => dispatch(displayToast(t(T.general.apiErrors.genericErrorTitle), Date.now())));
  };
  return (
    <CodeScreen
      code={code}
      description={t(texts.description)}
      onPress={getCode}
      title={t(texts.generateCode)}
    />
  );
};
