import { useCallback, useMemo } from 'react';
import { T, t } from '@/i18n/t';
import { navigatePop } from '@/wiring/navigateUtil';
import { resetUploadState } from '@/store/documents/upload';
import { useLatest } from '@/component/ui/hooks/rendering';
import { useDispatch } from '@/component/ui/hooks/store';
import { UploadFailedIllustration } from '@/component/ui/icon/illustration/messages';
import { ScreenView } from '@/component/ui/layout/ScreenView';
import { FullScreenMessage } from '@/component/ui/message/FullScreenMessage';
import { useHardwareBackPress } from '@/component/ui/navigation/AndroidBackButtonBlocker';
import { HeaderLeftBackButton } from '@/component/ui/navigation/HeaderButtons';
import { useNavigation, useNavigationOptions } from '@/component/ui/navigation/useNavigation';

const { title, subTitle, buttonTitle } = T.common.myDocuments.createDocument.mimeTypeError;

/** The service does not take the file. The way back leads to where another one can be chosen. */
export const DocumentUploadFailed = () => {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const goBack = useLatest(() => {
    dispatch(resetUploadState());
    navigatePop(navigation, 2);
  });
  useHardwareBackPress(
    useCallback(() => {
      goBack();
      return true;
    }, [goBack]),
  );
  useNavigationOptions(
    useMemo(
      () => ({ gestureEnabled: false, headerLeft: () => <HeaderLeftBackButton onPress={goBack} /> }),
      [goBack],
    ),
  );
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
