/*
 * Shows the user's verification tasks as numbered cards under a progress bar. A fixed table gives
 * the order, the texts and the routes, while the store says which tasks are shown, how far each
 * has come and what the bar counts. The statuses are asked for when the screen is in use, and
 * until the selector has something to give, a loading page or a failure message with a retry
 * stands in for the list.
 */
import { StyleSheet, View } from 'react-native';
import { VerificationPointsProgressBar } from '@/component/account/TaskProgress';
import { Tag } from '@/component/ui/badge/tags';
import { ColoredSurface } from '@/component/ui/container/containers';
import { useDispatch, useSelector } from '@/component/ui/hooks/store';
import { useKeepAsking } from '@/component/ui/hooks/useNeeds';
import { LoadingPage } from '@/component/ui/layout/LoadingPage';
import { ScrollableScreenView } from '@/component/ui/layout/ScreenView';
import { FullScreenMaintenanceMessage } from '@/component/ui/message/FullScreenMessage';
import { useNavigation } from '@/component/ui/navigation/useNavigation';
import { TextContentBold, TextContentDetail } from '@/component/ui/text/texts';
import { ColorGroup } from '@/component/ui/theme/colors';
import { BorderRadius, ElementSize, Spacing } from '@/component/ui/theme/tokens';
import { CompositeTouchable } from '@/component/ui/touchable/CompositeTouchable';
import { T, t, type TextKey } from '@/i18n/t';
import { Device } from '@/platform/device';
import { fetchVerificationPointsTasksStatuses } from '@/store/verificationPoints/actions';
import { selectVerificationTasks } from '@/store/verificationPoints/selectors';
import {
  VerificationPointsTask as Task,
  VerificationPointsTaskStatus as Status,
} from '@/util/domain/verification';
import { navigatePush } from '@/wiring/navigateUtil';
import { NavigationRoutes as Routes } from '@/wiring/routes';

/**
 * Text keys, not texts: t turns them into words at render time. Most entries below spread a whole
 * text group, so such a group must hold a title and a content. The phone entry names both itself,
 * because its title comes from another group.
 */
const texts = T.verificationPoints;

/** In the order in which they are shown. */
const entries = [
  {
    task: Task.PRIMARY_PHONE,
    title: T.common.phoneVerification.creation.title,
    content: texts.phone.content,
    route: Routes.PhoneVerificationCreation,
    completedRoute: Routes.PhoneVerificationSuccess,
  },
  {
    task: Task.PROFILE,
    ...texts.profile,
    route: Routes.VerifyProfileTask,
    completedRoute: Routes.VerifyProfileTaskCompleted,
  },
  {
    task: Task.LOCATION,
    ...texts.deviceLocation,
    route: Routes.TurnOnLocationScreen,
    completedRoute: Routes.TurnOnLocationSuccessScreen,
  },
  {
    task: Task.TRUCK,
    ...texts.postTruck,
    route: Routes.PostTruckTaskScreen,
    completedRoute: Routes.PostTruckSuccessScreen,
  },
  {
    task: Task.COMPANY_TYPE,
    ...texts.describeYourSelf,
    route: Routes.BusinessTypeScreen,
    completedRoute: Routes.BusinessTypeCompletedScreen,
  },
  {
    task: Task.DOCUMENT_TOOL_REVIEW,
    ...texts.satisfaction,
    route: Routes.ToolSatisfactionScreen,
    completedRoute: Routes.ToolSatisfactionSuccessScreen,
  },
  {
    task: Task.MPG,
    ...texts.mpg,
    route: Routes.ManageMpgScreen,
    completedRoute: Routes.ManageMpgSuccessScreen,
  },
  {
    task: Task.PROFILE_AVATAR,
    ...texts.profileAvatar,
    route: Routes.VerifyProfileAvatarTask,
    completedRoute: Routes.VerifyProfileAvatarTask,
  },
] as const;

const { notStarted, notCompleted, completed } = texts.tasks;
/**
 * The Record type makes the compiler ask for a tag for each status in the enum. NONE and
 * NOT_STARTED look alike to the user: both are red and say that the task is not started.
 */
const tags: Record<Status, { title: TextKey; color: ColorGroup }> = {
  [Status.NONE]: { title: notStarted, color: ColorGroup.ERROR_RED },
  [Status.NOT_STARTED]: { title: notStarted, color: ColorGroup.ERROR_RED },
  [Status.NOT_COMPLETED]: { title: notCompleted, color: ColorGroup.MAIN_ORANGE },
  [Status.COMPLETED]: { title: completed, color: ColorGroup.MAIN_GREEN },
};

/**
 * The title and content arrive translated. The number is the card's place in the visible list, and
 * it also ends up in the test ID: the second card is task_2.
 */
type ItemProps = { title: string; content: string; status?: Status; taskNumber: number; onPress: () => void };

/**
 * A missing status is read as NONE and gets the red tag. A value outside the table finds no tag,
 * and the card is then drawn without one, its accessibility label being the title alone. The cast
 * to a possibly undefined tag is what makes the compiler insist on those checks.
 */
const VerificationPointsTaskListItem = ({ title, content, status, taskNumber, onPress }: ItemProps) => {
  // The service may know a status that the app does not.
  const tag = tags[status ?? Status.NONE] as (typeof tags)[Status] | undefined;
  return (
    <ColoredSurface style={styles.card}>
      <CompositeTouchable
        accessibilityLabel={tag ? `${title}, ${t(tag.title)}` : title}
        onPress={onPress}
        style={styles.item}
        testID={`task_${taskNumber}`}
      >
        <View style={styles.line}>
          <TextContentDetail color={ColorGroup.SUBTEXT_GRAY} numberOfLines={1}>
            {`${t(texts.tasks.task)} ${taskNumber}`}
          </TextContentDetail>
          {tag && <Tag color={tag.color} title={t(tag.title)} />}
        </View>
        <TextContentBold>{title}</TextContentBold>
        <TextContentDetail numberOfLines={Device.isSmall ? 3 : 2}>{content}</TextContentDetail>
      </CompositeTouchable>
    </ColoredSurface>
  );
};

/** What would make the user's profile complete. */
export const VerificationPointsTasksScreen = () => {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  // Without a value there is nothing to list, which is a different thing from a list with no tasks
  // in it.
  const tasks = useSelector(selectVerificationTasks);
  const didFail = useSelector(({ verificationPoints }) => verificationPoints.didLoadingFail);

  useKeepAsking(() => [fetchVerificationPointsTasksStatuses()]);

  // The failure flag is looked at only when there are no tasks to show, so a refresh that fails
  // does not take away a list that is already on the screen.
  if (!tasks) {
    // The same request as the hook above makes, sent once more by hand.
    const tryAgain = () => dispatch(fetchVerificationPointsTasksStatuses());
    return didFail ? <FullScreenMaintenanceMessage onButtonPress={tryAgain} /> : <LoadingPage />;
  }
  // Order comes from the table, not from shownTasks. Filtering before mapping makes the numbers
  // run without gaps: with the phone task hidden and the profile and location tasks shown, the
  // profile is task 1 and the location task 2. The bar's counts come from the store and not from
  // the cards, so a new task needs an entry in the table to be seen.
  const { taskStatuses, shownTasks, numberOfTasksCompleted, numberOfTasksDisplayed } = tasks;
  // A press compares with COMPLETED alone, so a missing or unknown status leads to the task
  // itself. The avatar entry has the same route twice and opens one screen either way.
  return (
    <ScrollableScreenView
      scrollProps={{ contentContainerStyle: styles.list, showsVerticalScrollIndicator: false }}
      testID="verification_points_tasks"
    >
      <VerificationPointsProgressBar
        numberStepsCompleted={numberOfTasksCompleted}
        numberStepsTotal={numberOfTasksDisplayed}
      />
      {entries
        .filter(({ task }) => shownTasks.includes(task))
        .map(({ task, title, content, route, completedRoute }, index) => (
          <VerificationPointsTaskListItem
            content={t(content)}
            key={task}
            onPress={() =>
              navigatePush(navigation, taskStatuses[task] === Status.COMPLETED ? completedRoute : route)
            }
            status={taskStatuses[task]}
            taskNumber={index + 1}
            title={t(title)}
          />
        ))}
    </ScrollableScreenView>
  );
};

/**
 * Padding counts towards the width in React Native, so the maximum adds both sides to the readable
 * width and leaves the cards that width in full. Hiding the overflow of a card keeps the
 * touchable's press effect within the rounded corners.
 */
const styles = StyleSheet.create({
  list: {
    width: '100%',
    maxWidth: ElementSize.ReadableWidth + 2 * Spacing.ScreenSide,
    alignSelf: 'center',
    padding: Spacing.ScreenSide,
    gap: Spacing.ElementPaddingVertical,
  },
  card: { borderRadius: BorderRadius.ToolButton, elevation: 2, overflow: 'hidden' },
  item: { padding: Spacing.InterSection, gap: Spacing.InterElementHorizontalSmall },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});
