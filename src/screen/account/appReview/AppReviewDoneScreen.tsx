/*
 * Thanks the user at the end of the app review and leads back to the dashboard. The header button
 * and the done button share goToDashboard, so both ways out end in the same place, and the content
 * sits inside AndroidBackButtonBlocker.
 */
import { TextOnlyButton } from '@/component/ui/button/Button';
import { OkIcon } from '@/component/ui/icon/illustration/badges';
import { FullScreenBase } from '@/component/ui/message/FullScreenBase';
import { AndroidBackButtonBlocker } from '@/component/ui/navigation/AndroidBackButtonBlocker';
import { ModalCustomPressCloseButton } from '@/component/ui/navigation/HeaderButtons';
import { useNavigationOptions } from '@/component/ui/navigation/useNavigation';
import { T, t } from '@/i18n/t';
import { NavigateUtil } from '@/wiring/navigateUtil';
import { NavigationRoutes } from '@/wiring/routes';

/**
 * Resets the navigation where other review screens pop, so that the finished form is not what the
 * user returns to.
 */
const goToDashboard = () => NavigateUtil.navigator.resetAndNavigate(NavigationRoutes.AppDashboard, []);

/**
 * Created once outside the component, so a new render passes the same object.
 */
const headerOptions = { headerLeft: () => <ModalCustomPressCloseButton onPress={goToDashboard} /> };

export const AppReviewDoneScreen = () => {
  useNavigationOptions(headerOptions);
  return (
    <AndroidBackButtonBlocker>
      <FullScreenBase
        buttons={[
          <TextOnlyButton
            accessibilityLabel={t(T.general.done)}
            key="done"
            onPress={goToDashboard}
            testID="appreview_done"
            title={t(T.general.done)}
          />,
        ]}
        image={<OkIcon />}
        subtitle={t(T.appReview.thankyouSubtitle)}
        title={t(T.appReview.thankYou)}
      />
    </AndroidBackButtonBlocker>
  );
};
