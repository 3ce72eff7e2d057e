/*
 * Shows either the invitation to add a picture or the completed message, depending on the task's
 * status in the store. Both lead to the profile, where the picture is handled. Because the status
 * is subscribed to, the layout switches by itself when the task becomes completed.
 */
import { useSelector } from '@/component/ui/hooks/store';
import { useNavigation } from '@/component/ui/navigation/useNavigation';
import { T, t } from '@/i18n/t';
import { VerificationPointsTask, VerificationPointsTaskStatus } from '@/util/domain/verification';
import { navigatePush } from '@/wiring/navigateUtil';
import { NavigationRoutes } from '@/wiring/routes';
import {
  TaskLink,
  VerificationPointsSubmissionLayout,
  VerificationPointsTaskCompletedLayout,
} from './layouts';

const texts = T.verificationPoints.profileAvatar;

/** The picture is chosen in the profile; this screen follows. */
export const ProfileAvatarTaskScreen = () => {
  const navigation = useNavigation();
  // Statuses that are not loaded give undefined, which is treated like an unfinished task.
  const status = useSelector(
    ({ verificationPoints }) => verificationPoints.taskStatuses?.[VerificationPointsTask.PROFILE_AVATAR],
  );
  const openProfile = () => navigatePush(navigation, NavigationRoutes.Profile);

  // The message is one sentence in three translated parts, with the middle part as the link to the
  // profile.
  if (status === VerificationPointsTaskStatus.COMPLETED)
    return (
      <VerificationPointsTaskCompletedLayout testID="profile_avatar_completed">
        {t(texts.success.part1)}
        <TaskLink onPress={openProfile} text={t(texts.success.part2)} />
        {t(texts.success.part3)}
      </VerificationPointsTaskCompletedLayout>
    );
  const button = t(texts.button);
  return (
    <VerificationPointsSubmissionLayout
      containerProps={{
        buttonProps: {
          title: button,
          accessibilityLabel: button,
          onPress: openProfile,
          testID: 'upload_button',
        },
        testID: 'profile_avatar_task',
      }}
      content={t(texts.detailContent)}
      title={t(texts.title)}
    />
  );
};
