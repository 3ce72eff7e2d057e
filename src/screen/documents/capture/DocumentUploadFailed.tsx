/*
 * Shows a full-screen error whose button and way back share one handler, so that both skip the
 * screen just beneath.
 */
import { UploadFailedIllustration } from '@/component/ui/icon/illustration/messages';
import { ScreenView } from '@/component/ui/layout/ScreenView';
import { FullScreenMessage } from '@/component/ui/message/FullScreenMessage';
import { useNavigation } from '@/component/ui/navigation/useNavigation';
import { useWayBack } from '@/component/ui/navigation/useWayBack';
import { T, t } from '@/i18n/t';
import { navigatePop } from '@/wiring/navigateUtil';

const { title, subTitle, buttonTitle } = T.common.myDocuments.createDocument.mimeTypeError;

/** The service does not take the file. The way back leads to where another one can be chosen. */
export const DocumentUploadFailed = () => {
  const navigation = useNavigation();
  // The 2 takes away this screen and the one under it; a single pop would stop at the latter,
  // short of the place where a file is chosen.
  const goBack = () => navigatePop(navigation, 2);
  useWayBack(goBack);
  return (
    <ScreenView testID="document_upload_failed">
      <FullScreenMessage
        buttonLabel={t(buttonTitle)}
        image={<UploadFailedIllustration />}
        onButtonPress={goBack}
        subtitle={t(subTitle)}
        title={t(title)}
      />
    </ScreenView>
  );
};
