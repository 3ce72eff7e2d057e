/*
 * Lists the account settings as rows that either open another screen or ask for confirmation in a
 * dialog. The first rows are written out, while the preferences and legal sections are drawn from
 * a table. Password reset and sign out share one dialog builder, and nothing happens until its
 * primary button is pressed. The result of a reset comes back through the authentication state and
 * is shown as a toast.
 */
import { Fragment } from 'react';
import { StyleSheet } from 'react-native';
import { SHOULD_CLOSE_MY_TRUCKS_AFTER_SUBMIT } from '@/component/trucks/params';
import { ListDetailItem, type ListDetailItemProps } from '@/component/ui/badge/ListDetailItem';
import { useDispatch, useSelector } from '@/component/ui/hooks/store';
import { useOutcome } from '@/component/ui/hooks/useOutcome';
import { SvgWrapper } from '@/component/ui/icon/SvgWrapper';
import { SignOutIcon } from '@/component/ui/icon/tools';
import { ScrollableScreenView } from '@/component/ui/layout/ScreenView';
import { useNavigation } from '@/component/ui/navigation/useNavigation';
import { TextContentDetail } from '@/component/ui/text/texts';
import { ColorGroup } from '@/component/ui/theme/colors';
import { Spacing } from '@/component/ui/theme/tokens';
import { T, t, type TextKey } from '@/i18n/t';
import { Device } from '@/platform/device';
import { userLogout } from '@/store/appActions/signOut';
import { resetPasswordWithEmail } from '@/store/authentication/actions';
import { dismissDialog, showDialog } from '@/store/dialog/actions';
import { ActionType, createCancelButton, type DialogButton } from '@/store/dialog/buttons';
import { displayToast } from '@/store/toast/actions';
import { navigatePush } from '@/wiring/navigateUtil';
import { NavigationRoutes as Route } from '@/wiring/routes';

const { listItems, signout, editProfile, settings } = T.moreScreen;
const legal = T.termsAndConditions;
const { resetPassword } = T.common;

/**
 * The test ID is set after the spread, so it replaces one given by the caller. It is built from
 * the displayed text and therefore changes with the language.
 */
const SettingsRow = (props: ListDetailItemProps) => (
  <ListDetailItem {...props} testID={`settings_item_${props.text}`} />
);

/**
 * Marked as a header for screen readers, since the sections differ only in their titles.
 */
const Heading = ({ title }: { title: TextKey }) => (
  <TextContentDetail accessibilityRole="header" color={ColorGroup.SUBTEXT_GRAY} style={styles.heading}>
    {t(title)}
  </TextContentDetail>
);

/** Tells how the user's own wish for a new password ended. */
const usePasswordResetToast = (email: string) => {
  const dispatch = useDispatch();
  const reset = useSelector(({ authentication }) => authentication.passwordReset);
  // The reset is dispatched without a request key, so undefined is given here to match. The email
  // goes into the success text and has to be the address used for the reset; SettingsScreen passes
  // the same value to both.
  useOutcome(reset, undefined, ({ isSuccess, time }) => {
    const { success, error } = resetPassword.toast;
    dispatch(displayToast(isSuccess ? t(success, { email }) : t(error), time));
  });
};

/**
 * Sections and rows appear in the order written here. A section's title and a row's route serve as
 * React keys, so titles must differ between sections and routes within one. Fields other than
 * title and route are handed to the row as props, which is how markKey gets there. The platform
 * choice is made once, when the module loads: iOS gets the Privacy route, other platforms
 * PrivacyPolicy.
 */
const groups = [
  {
    title: listItems.preferencesLabel,
    rows: [
      { title: T.notifications.preferences.title, route: Route.ManageNotifications },
      { title: listItems.manageMPG, route: Route.ManageMPG, markKey: Route.ManageMPG },
      { title: listItems.managePrompts, route: Route.ManagePrompts },
      { title: listItems.nightMode, route: Route.ManageAppTheme, markKey: Route.ManageAppTheme },
    ],
  },
  {
    title: listItems.legalLabel,
    rows: [
      { title: legal.termsOfServiceTitle, route: Route.TermsOfService },
      Device.isiOS
        ? { title: legal.privacy, route: Route.Privacy }
        : { title: legal.privacyPolicyTitle, route: Route.PrivacyPolicy },
      { title: legal.openSourceLicensesTitle, route: Route.OpenSourceLicenses },
    ],
  },
] as const;

/** Everything about the account that the user can change. */
export const SettingsScreen = () => {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  // Becomes '' when the profile or its email is missing, and that disables and greys the reset
  // row.
  const email = useSelector(({ user }) => user.profile?.payload?.email) ?? '';
  usePasswordResetToast(email);

  const close = () => dispatch(dismissDialog());
  // Builds the question shared by both confirmations: cancel first, then the primary button, whose
  // label also serves as its accessibility label. The primary action runs as given. No closing is
  // added to it here, which is why the reset action calls close itself.
  const ask = (title: string, content: string, button: Pick<DialogButton, 'testID' | 'label' | 'action'>) =>
    dispatch(
      showDialog({
        title,
        content,
        dismissable: true,
        buttons: [
          createCancelButton(close),
          { ...button, accessibilityLabel: button.label, actionType: ActionType.primary },
        ],
      }),
    );
  // The address is part of the question, so the user can see where the reset goes before agreeing.
  const askToResetPassword = () =>
    ask(t(resetPassword.title), t(resetPassword.content, { email }), {
      testID: 'reset_button',
      label: t(resetPassword.title),
      // The dialog closes right after the dispatch without waiting for an answer;
      // usePasswordResetToast reports the end.
      action: () => {
        dispatch(resetPasswordWithEmail(email));
        close();
      },
    });
  // userLogout is handed over as a function, so it runs on the button press and not when the
  // dialog is built.
  const askToSignOut = () =>
    ask(t(signout.signout), t(signout.signoutQuestion), {
      testID: 'signout_button',
      label: t(signout.signout),
      action: userLogout,
    });

  // In the table rows, mark holds whatever is left after title and route: markKey for the MPG and
  // theme rows, an empty object for the others. The reset and sign-out rows drop the right icon
  // because they open a dialog and not a screen.
  return (
    <ScrollableScreenView testID="settings_screen">
      <Heading title={settings.account} />
      <SettingsRow
        onPress={() =>
          navigatePush(navigation, Route.MyTruck, { [SHOULD_CLOSE_MY_TRUCKS_AFTER_SUBMIT]: false })
        }
        text={t(listItems.myTrucks)}
      />
      <SettingsRow onPress={() => navigatePush(navigation, Route.ProfileStack)} text={t(editProfile.title)} />
      <SettingsRow
        onPress={() => navigatePush(navigation, Route.EditCompanyStack)}
        text={t(listItems.company)}
      />
      <SettingsRow
        disabled={!email}
        disableRightIcon
        onPress={askToResetPassword}
        text={t(resetPassword.title)}
        textColor={email ? undefined : ColorGroup.SUBTEXT_GRAY}
      />
      {groups.map(({ title, rows }) => (
        <Fragment key={title}>
          <Heading title={title} />
          {rows.map(({ title: text, route, ...mark }) => (
            <SettingsRow
              {...mark}
              key={route}
              onPress={() => navigatePush(navigation, route)}
              text={t(text)}
            />
          ))}
        </Fragment>
      ))}
      <SettingsRow
        disableRightIcon
        onPress={askToSignOut}
        style={styles.signOut}
        svgIcon={<SvgWrapper stroke={ColorGroup.TEXT_GRAY} Svg={SignOutIcon} />}
        text={t(T.general.signout)}
      />
    </ScrollableScreenView>
  );
};

const styles = StyleSheet.create({
  heading: {
    marginHorizontal: Spacing.ScreenSide,
    paddingLeft: Spacing.ScreenSide,
    paddingTop: Spacing.TitleTopDistance,
    paddingBottom: Spacing.InterElementVertical,
  },
  signOut: { marginVertical: Spacing.DoubleInterSection },
});
