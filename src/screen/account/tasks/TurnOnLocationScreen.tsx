/*
 * Asks the user to share the device's location and waits until the store says that it is shared.
 * The button only opens the sharing flow and gets nothing back from it. What ends the task is the
 * selector turning true, by whatever path, upon which the effect moves on to the success screen.
 */
import { useEffect } from 'react';
import { showShareLocationScreen } from '@/component/location/showShareLocationScreen';
import { useIsLocationAccessible } from '@/component/location/useCurrentLocation';
import { useSelector } from '@/component/ui/hooks/store';
import { useNavigation } from '@/component/ui/navigation/useNavigation';
import { TextContent, TextContentBold } from '@/component/ui/text/texts';
import { T, t } from '@/i18n/t';
import { isLocationShared } from '@/store/verificationPoints/selectors';
import { navigateReplace } from '@/wiring/navigateUtil';
import { NavigationRoutes } from '@/wiring/routes';
import { VerificationPointsSubmissionLayout } from './layouts';

const texts = T.verificationPoints.deviceLocation;

export const TurnOnLocationScreen = () => {
  const navigation = useNavigation();
  const isAccessible = useIsLocationAccessible();
  const isDone = useSelector(isLocationShared);

  // Runs after the first render too: a user whose location is already shared goes on to the
  // success screen without a press.
  useEffect(() => {
    if (isDone) navigateReplace(navigation, NavigationRoutes.TurnOnLocationSuccessScreen);
  }, [isDone, navigation]);

  const button = t(texts.button);
  return (
    <VerificationPointsSubmissionLayout
      containerProps={{
        buttonProps: {
          title: button,
          accessibilityLabel: button,
          // Sharing may need different steps when the location is already accessible, hence the
          // argument.
          onPress: () => showShareLocationScreen(isAccessible),
          testID: 'share_now_button',
        },
        testID: 'turn_on_location',
      }}
      title={t(texts.subTitle)}
    >
      <TextContent>
        {t(texts.detailedContent)}
        <TextContentBold>{t(texts.allowAllTimes)}</TextContentBold>
        {t(texts.option)}
      </TextContent>
    </VerificationPointsSubmissionLayout>
  );
};
