/*
 * Confirms that the documents went out and offers a single button, which pops two screens at once:
 * this one and the sending screen that pushed it, so the user does not come back to a form already
 * sent.
 */
import { ScreenView } from '@/component/ui/layout/ScreenView';
import { FullScreenItemSentMessage } from '@/component/ui/message/FullScreenMessage';
import { useNavigation } from '@/component/ui/navigation/useNavigation';
import { T, t } from '@/i18n/t';
import { navigatePop } from '@/wiring/navigateUtil';

const { sentDocumentsMessage, button, accessibility } = T.common.myDocuments.sendDocuments;

/** Leads back to where the documents were chosen. */
export const DocumentsSentScreen = () => {
  const navigation = useNavigation();
  return (
    <ScreenView testID="documents_sent">
      <FullScreenItemSentMessage
        buttonAccessibilityLabel={t(accessibility.continueToMainPage)}
        buttonLabel={t(button.continue)}
        isContainedButton
        onButtonPress={() => navigatePop(navigation, 2)}
        title={t(sentDocumentsMessage)}
      />
    </ScreenView>
  );
};
