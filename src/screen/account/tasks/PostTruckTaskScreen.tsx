/*
 * Explains the task of posting a truck and sends the user to the truck posts screen; it tracks no
 * progress itself.
 */
import { useNavigation } from '@/component/ui/navigation/useNavigation';
import { T, t } from '@/i18n/t';
import { navigatePush } from '@/wiring/navigateUtil';
import { NavigationRoutes } from '@/wiring/routes';
import { VerificationPointsSubmissionLayout } from './layouts';

const texts = T.verificationPoints.postTruck;

export const PostTruckTaskScreen = () => {
  const navigation = useNavigation();
  const button = t(texts.button);
  return (
    <VerificationPointsSubmissionLayout
      containerProps={{
        buttonProps: {
          title: button,
          accessibilityLabel: button,
          // Pushed and not replaced, so going back from the posts returns to this explanation.
          onPress: () => navigatePush(navigation, NavigationRoutes.TruckPosts),
          testID: 'post_button',
        },
        testID: 'post_truck_task',
      }}
      content={t(texts.detailedContent)}
      title={t(texts.subTitle)}
    />
  );
};
