/*
 * Draws the head of the dashboard: avatar, name, email and phone of the signed-in user, and the
 * way to his inbox. The data comes from the store; without a profile the header asks for one and
 * shows a spinner, or a retry button after a failed load. Once the profile is there it is handed
 * to the avatar, which loads its picture separately and shows initials in the meantime. The
 * verification marks are selected apart from the profile, so they may appear later than the text
 * beside them.
 */
import { Image, StyleSheet, View } from 'react-native';
import { BorderedBadgeWithCount, nameWithCount } from '@/component/ui/badge/badges';
import { TextOnlyButton } from '@/component/ui/button/Button';
import { useIsFocused } from '@/component/ui/hooks/screenFocus';
import { useDispatch, useSelector } from '@/component/ui/hooks/store';
import { useNeeds, useTryAgain } from '@/component/ui/hooks/useNeeds';
import { IconWithBadge } from '@/component/ui/icon/IconWithBadge';
import { EmailIcon, NotVerifiedIcon, VerifiedIcon } from '@/component/ui/icon/people';
import { LetterBubble, LetterBubbleSize } from '@/component/ui/list/LetterBubble';
import { useNavigation } from '@/component/ui/navigation/useNavigation';
import { TextContentBold, TextContentDetail } from '@/component/ui/text/texts';
import { ActivityIndicator } from '@/component/ui/theme/ActivityIndicator';
import { Color, ColorGroup } from '@/component/ui/theme/colors';
import { ElementSize, FontSize, Spacing } from '@/component/ui/theme/tokens';
import { Touchable } from '@/component/ui/touchable/Touchable';
import { T, t } from '@/i18n/t';
import { fetchSmallAvatar } from '@/store/avatar/actions';
import { fetchUser } from '@/store/user/actions';
import { selectIsPhoneVerified } from '@/store/verificationPoints/selectors';
import type { UserProfile } from '@/util/domain/application';
import { getInitials } from '@/util/misc/values';
import { formatPhoneNumber } from '@/util/number/phone';
import { navigatePush, navigateToAnotherStack } from '@/wiring/navigateUtil';
import { NavigationRoutes } from '@/wiring/routes';

/** Nothing while nobody knows. */
const Verification = ({ isVerified, testID }: { isVerified?: boolean; testID: string }) => {
  // False and undefined differ here: false draws the orange mark, undefined draws none. A plain
  // falsy test would show a user as not verified before the answer is in.
  if (isVerified === undefined) return null;
  const { verified, notVerified } = T.common;
  return (
    <View
      accessibilityLabel={t(isVerified ? verified : notVerified)}
      accessibilityRole="image"
      testID={`${testID}_${isVerified ? 'verified' : 'not_verified'}`}
    >
      {isVerified ? (
        <VerifiedIcon fill={Color.GREEN_MAIN} height={18} stroke={Color.WHITE} width={18} />
      ) : (
        <NotVerifiedIcon fill={Color.MAIN_ORANGE} height={18} stroke={Color.WHITE} width={18} />
      )}
    </View>
  );
};

const Avatar = ({ profile }: { profile: UserProfile }) => {
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const picture = useSelector(({ avatar }) => avatar.currentAvatarSmall);
  const isFetching = useSelector(({ avatar }) => avatar.isFetchingForSmall);

  // Only undefined leads to a request. Another value without a picture, such as null, gives the
  // initials below but no new fetch. isFetching keeps a second request from starting while one
  // runs, and without focus nothing is asked for.
  useNeeds(() => [isFocused && picture === undefined && !isFetching && fetchSmallAvatar()], [isFocused]);

  return (
    <Touchable
      accessibilityLabel={t(T.dashboard.avatar.userAvatarIconButton)}
      onPress={() => navigatePush(navigation, NavigationRoutes.Profile)}
      style={styles.avatar}
      testID={picture ? 'userAvatar' : 'initials_button'}
    >
      {picture ? (
        <Image source={{ uri: picture }} style={styles.picture} />
      ) : (
        <LetterBubble
          fontSize={FontSize.ModalTitle}
          letter={getInitials(profile)}
          size={LetterBubbleSize.ExtraLarge}
          testID="initials_text"
        />
      )}
    </Touchable>
  );
};

const InboxButton = () => {
  const navigation = useNavigation();
  // A missing link on the way to the count gives 0. The badge is tested with unread > 0, which
  // yields false and not 0; a bare 0 used as an element would be text to React Native, which must
  // stand inside a Text.
  const unread = useSelector(({ user }) => user.userAlerts?.payload?.messagesInfo?.unreadMessagesCount) ?? 0;
  const title = t(T.common.inbox.title);
  return (
    <Touchable
      accessibilityLabel={nameWithCount(title, unread)}
      onPress={() => navigateToAnotherStack(navigation, NavigationRoutes.Inbox)}
      style={styles.inbox}
      testID="inbox_button"
    >
      <IconWithBadge
        badgeElement={unread > 0 && <BorderedBadgeWithCount count={unread} testID="badge_count" />}
        iconBadgeStyle={styles.badge}
        mainElement={<EmailIcon stroke={Color.WHITE} />}
      />
    </Touchable>
  );
};

/**
 * The outer trim removes the joining space when one part is missing: no first name and 'Lee' give
 * ' Lee', then 'Lee'. The inner trims keep stray spaces out of the middle. With neither name the
 * result is empty.
 */
const fullNameOf = ({ firstName = '', lastName = '' }: UserProfile) =>
  `${firstName.trim()} ${lastName.trim()}`.trim();

/** Who is signed in, and how brokers reach him. */
export const UserHeader = () => {
  const dispatch = useDispatch();
  const profile = useSelector(({ user }) => user.profile?.payload);
  // An entry with success false counts as a failure only when no load is running, so the retry
  // button is not offered during a fetch.
  const didFail = useSelector(({ user }) => !user.isLoading && user.profile?.success === false);
  const isEmailVerified = useSelector(({ settings }) => settings.isEmailVerified);
  const isPhoneVerified = useSelector(selectIsPhoneVerified);
  const isKnown = profile !== undefined;

  // The fetch stands in the list only while there is no profile. The dependency is isKnown and not
  // the profile itself, since changes within a known profile call for no fetch.
  useNeeds(() => [!isKnown && fetchUser()], [isKnown]);
  // Without a failure there is no action to repeat, and the waiting view below shows the spinner
  // when tryAgain is empty.
  const tryAgain = useTryAgain(didFail ? () => dispatch(fetchUser()) : undefined);

  if (!profile) {
    const label = t(T.loadSearch.errorFetchingResults.buttonLabel);
    return (
      <View style={[styles.header, styles.waiting]} testID="container">
        {tryAgain ? (
          <TextOnlyButton
            accessibilityLabel={label}
            onPress={tryAgain}
            testID="header_try_again"
            title={label}
          />
        ) : (
          <ActivityIndicator size="large" testID="header_loading" />
        )}
      </View>
    );
  }
  // The formatted number decides, not the raw one: if nothing comes out, the whole line with its
  // mark is left out.
  const phone = formatPhoneNumber(profile.phone);
  return (
    <View style={styles.header} testID="container">
      <Avatar profile={profile} />
      <View style={styles.lines}>
        <TextContentBold color={ColorGroup.PALE_WRITING} numberOfLines={1} testID="full_name">
          {fullNameOf(profile)}
        </TextContentBold>
        <View style={styles.line}>
          <TextContentDetail
            color={ColorGroup.PALE_WRITING}
            numberOfLines={1}
            style={styles.email}
            testID="email"
          >
            {profile.email}
          </TextContentDetail>
          <Verification isVerified={isEmailVerified} testID="email_badge" />
        </View>
        {phone ? (
          <View style={styles.line}>
            <TextContentDetail color={ColorGroup.PALE_WRITING} testID="phone">
              {phone}
            </TextContentDetail>
            <Verification isVerified={isPhoneVerified} testID="phone" />
          </View>
        ) : null}
      </View>
      <InboxButton />
    </View>
  );
};

/**
 * The lines take the width that avatar and inbox leave. Inside them only the email is allowed to
 * shrink, so a long address is cut while its mark stays visible. The radii are half the width,
 * which makes circles.
 */
const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 96,
    gap: Spacing.ElementPaddingHorizontal,
    paddingVertical: Spacing.InterSection,
  },
  waiting: { justifyContent: 'center' },
  avatar: { borderRadius: LetterBubbleSize.ExtraLarge / 2, overflow: 'hidden' },
  picture: { width: LetterBubbleSize.ExtraLarge, height: LetterBubbleSize.ExtraLarge },
  lines: { flex: 1 },
  line: { flexDirection: 'row', alignItems: 'center', gap: Spacing.InterElementHorizontal },
  email: { flexShrink: 1 },
  inbox: {
    width: ElementSize.IconButtonSize,
    height: ElementSize.IconButtonSize,
    borderRadius: ElementSize.IconButtonSize / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#ffffff26',
  },
  badge: { top: -10, right: -14, backgroundColor: Color.TRANSPARENT },
});
