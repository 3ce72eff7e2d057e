/*
 * Shows the user's picture, name, phone and email from the store, so a change saved on an edit
 * screen appears here without being passed back. The name and phone rows open their editors, while
 * the email row has no press handler and can only be read. The picture loads and changes on its
 * own path through the avatar state; the rows appear only once a profile is there.
 */
import { StyleSheet, View } from 'react-native';
import { ProfileAvatarContainer } from '@/component/account/PictureBand';
import { useChosenPhoto } from '@/component/account/useChosenPhoto';
import { ColoredScrollView } from '@/component/ui/container/containers';
import { useDispatch, useSelector } from '@/component/ui/hooks/store';
import { useNeeds } from '@/component/ui/hooks/useNeeds';
import { RightCaretIcon } from '@/component/ui/icon/arrows';
import { SvgWrapper } from '@/component/ui/icon/SvgWrapper';
import { useNavigation } from '@/component/ui/navigation/useNavigation';
import { TextBody, TextContent, TextContentDetail } from '@/component/ui/text/texts';
import { ColorGroup } from '@/component/ui/theme/colors';
import { ElementSize, Spacing } from '@/component/ui/theme/tokens';
import { Touchable } from '@/component/ui/touchable/Touchable';
import { T, t } from '@/i18n/t';
import { deleteAvatar, fetchAvatar, uploadAvatar } from '@/store/avatar/actions';
import { selectIsPhoneVerified } from '@/store/verificationPoints/selectors';
import { formatPhoneNumberExt } from '@/util/number/phone';
import { navigatePush } from '@/wiring/navigateUtil';
import { NavigationRoutes } from '@/wiring/routes';

type RowProps = {
  title: string;
  value: string;
  /** Absent where there is nothing to verify, and while nobody knows. */
  isVerified?: boolean;
  /**
   * Decides whether the row can be used at all: without it the row is disabled and draws no caret.
   */
  onPress?: () => void;
  testID: string;
};

/**
 * One line of the profile, read out as a single label. Empty parts are dropped before joining, so
 * a title 'Name' with the value 'Ann' and no mark reads 'Name, Ann' with no comma left at the end.
 */
const ProfileRow = ({ title, value, isVerified, onPress, testID }: RowProps) => {
  // There are three states: undefined gives '' and draws no mark, false gives the red text and
  // true the green one.
  const mark = isVerified === undefined ? '' : t(isVerified ? T.common.verified : T.common.notVerified);
  return (
    <Touchable
      accessibilityLabel={[title, value, mark].filter(Boolean).join(', ')}
      backgroundColor={ColorGroup.BLACK_WHITE}
      disabled={!onPress}
      onPress={onPress}
      style={styles.row}
      testID={testID}
    >
      <View style={styles.lines}>
        <TextBody color={ColorGroup.SUBTEXT_GRAY}>{title}</TextBody>
        <TextContent numberOfLines={1}>{value}</TextContent>
      </View>
      {mark ? (
        <TextContentDetail
          color={isVerified ? ColorGroup.MAIN_GREEN : ColorGroup.ERROR_RED}
          testID={`${testID}_verified`}
        >
          {mark}
        </TextContentDetail>
      ) : null}
      <View style={styles.icon}>
        {onPress && <SvgWrapper stroke={ColorGroup.TEXT_GRAY} Svg={RightCaretIcon} />}
      </View>
    </Touchable>
  );
};

/**
 * Connects the picture band to the avatar state. An upload and a deletion both count as changing,
 * so the band shows either one as in progress.
 */
const ProfilePicture = () => {
  const dispatch = useDispatch();
  const { currentAvatarFull, isFetchingForFull, uploaded, deleted } = useSelector(({ avatar }) => avatar);
  // A chosen picture is dispatched for upload right away; there is no separate save step on this
  // screen.
  const photo = useChosenPhoto(true, picture => dispatch(uploadAvatar(picture)));

  // Asks for the picture only while it is undefined and no fetch is running. Any other value, null
  // included, counts as already answered, and the entry is then false instead of an action.
  useNeeds(() => [currentAvatarFull === undefined && !isFetchingForFull && fetchAvatar()], []);

  return (
    <ProfileAvatarContainer
      hasFailed={photo.hasFailed}
      isChanging={uploaded?.isRunning === true || deleted?.isRunning === true}
      onDelete={() => dispatch(deleteAvatar())}
      onEdit={photo.choose}
      picture={currentAvatarFull}
    />
  );
};

/** What brokers see of the user, and the way to change it. */
export const ProfileScreen = () => {
  const navigation = useNavigation();
  const profile = useSelector(({ user }) => user.profile?.payload);
  // May be undefined while the state is unknown. The phone row turns that into false and so shows
  // not verified.
  const isPhoneVerified = useSelector(selectIsPhoneVerified);
  // Passed on as it is, unlike the phone's flag, so an undefined value leaves the email row
  // without a mark.
  const isEmailVerified = useSelector(({ settings }) => settings.isEmailVerified);
  const { phone, email } = T.moreScreen.editProfile.fields;
  // The name is trimmed after joining, so a missing last name leaves 'Ann' and not 'Ann ', and two
  // missing names leave an empty value.
  return (
    <ColoredScrollView backgroundColor={ColorGroup.BACKGROUND} style={styles.filling} testID="profile">
      <ProfilePicture />
      {profile && (
        <>
          <ProfileRow
            onPress={() => navigatePush(navigation, NavigationRoutes.EditName)}
            testID="profile_name"
            title={t(T.common.fullName)}
            value={`${profile.firstName ?? ''} ${profile.lastName ?? ''}`.trim()}
          />
          <ProfileRow
            isVerified={isPhoneVerified ?? false}
            onPress={() => navigatePush(navigation, NavigationRoutes.EditPhone)}
            testID="profile_phone"
            title={t(phone)}
            value={formatPhoneNumberExt(profile.phone, profile.phoneExt)}
          />
          <ProfileRow
            isVerified={isEmailVerified}
            testID="profile_email"
            title={t(email)}
            value={profile.email ?? ''}
          />
        </>
      )}
    </ColoredScrollView>
  );
};

/**
 * The icon box keeps its width even without a caret, so the marks of all rows end at the same
 * place. The bottom margin of 1 lets the screen's background show as a thin line between rows.
 */
const styles = StyleSheet.create({
  filling: { flex: 1 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: ElementSize.FooterHeight,
    marginBottom: 1,
    paddingHorizontal: Spacing.ScreenSide,
    gap: Spacing.InterElementHorizontal,
  },
  lines: { flex: 1 },
  icon: { width: ElementSize.Icon },
});
