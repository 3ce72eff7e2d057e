/*
 * Draws the bar of buttons for contacting the poster of a load, bidding or booking.
 * bottomBarButtonsOf decides which buttons there are and in what order, and the bar turns each
 * type into its component. Most of these share BarButton, which fits icon and title to the
 * window's width. Presses leave through the caller's callbacks or through the actions and hooks
 * used here.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { ParadeBidButton } from '@/component/bids/ParadeBidButton';
import { useIsBidsEnabled } from '@/component/bids/switches';
import { BorderedBadgeWithCount } from '@/component/ui/badge/badges';
import { Button, type ButtonProps } from '@/component/ui/button/Button';
import { FullWidthButtonContainer } from '@/component/ui/button/FullWidthButton';
import type { Drawing } from '@/component/ui/icon/drawing';
import { TruckIcon } from '@/component/ui/icon/loads';
import { BidIcon } from '@/component/ui/icon/money';
import { EmailedIcon, EmailIcon, MessageIcon, MessageReadIcon, PhoneIcon } from '@/component/ui/icon/people';
import { BottomBar } from '@/component/ui/layout/BottomBar';
import { Spacing } from '@/component/ui/theme/tokens';
import { T, t } from '@/i18n/t';
import { callNumber } from '@/store/appActions/callNumber';
import type { Load } from '@/util/domain/load';
import { isLoadEmailed } from '@/util/load/status';
import { bottomBarButtonsOf, BottomBarButtonType } from './bottomBarButtons';
import { onLoadMessage } from './openForms';
import { useVhubBooking } from './vHub';

/**
 * BarButton works out the icon itself from the drawing, so callers cannot pass one. Whether a
 * title is given also sets the width: with one the button shares the free room, without one it is
 * 48 wide.
 */
type ActionProps = Omit<ButtonProps, 'icon' | 'title'> & { title?: string; Icon: Drawing; unread?: number };

/** Where four buttons leave no room for an icon beside a word. */
const NARROW = 360;

/** One of several buttons that share the bar; without a title it takes no more room than its icon. */
const BarButton = ({ Icon, title, unread = 0, ...rest }: ActionProps) => {
  // At 359 a titled button loses its icon, at 360 it keeps it. A button without a title keeps the
  // icon at any width, or it would be empty.
  const isNarrow = useWindowDimensions().width < NARROW;
  const icon = ({ stroke }: { stroke: string }) => <Icon height={20} stroke={stroke} width={20} />;
  return (
    <View style={title ? styles.titled : styles.iconOnly}>
      <Button
        buttonStyle={styles.content}
        containerStyle={styles.filling}
        icon={title && isNarrow ? undefined : icon}
        iconStyle={title ? styles.icon : undefined}
        textStyle={isNarrow ? styles.narrowTitle : styles.title}
        title={title ?? ''}
        {...rest}
      />
      {unread > 0 && <BorderedBadgeWithCount count={unread} style={styles.badge} testID="unread_count" />}
    </View>
  );
};

/**
 * The load is required here, since the bar returns before drawing any button when there is none.
 */
type LoadProps = { load: Load; isLoading: boolean };

/**
 * Never has a visible title, so the label is all a screen reader gets.
 */
const EmailButton = ({ load, isLoading, onPress }: LoadProps & { onPress: () => void }) => (
  <BarButton
    accessibilityLabel={t(T.loadDetails.email)}
    disabled={isLoading}
    Icon={isLoadEmailed(load) ? EmailedIcon : EmailIcon}
    onPress={onPress}
    testID="email_button"
  />
);

const MessageButton = ({ load, isLoading, isFullSize }: LoadProps & { isFullSize: boolean }) => {
  // A load without a conversation counts as zero throughout.
  const {
    unreadConversationCount = 0,
    sentConversationCount = 0,
    receivedConversationCount = 0,
  } = load.conversation ?? {};
  // Needs at least one message and none unread: two received and none unread show the read icon,
  // while no messages at all show the plain one, just as an unread one does.
  const isRead = !unreadConversationCount && sentConversationCount + receivedConversationCount > 0;
  const name = t(T.common.conversations.button);
  return (
    <BarButton
      accessibilityLabel={name}
      disabled={isLoading}
      Icon={isRead ? MessageReadIcon : MessageIcon}
      onPress={() => onLoadMessage(load.id)}
      testID="message_button"
      title={isFullSize ? name : undefined}
      unread={unreadConversationCount}
    />
  );
};

/**
 * callNumber runs while drawing and returns the handler for the press; the button is disabled as
 * long as there is no number. onLoadCalled learns whether the call was placed.
 */
const CallButton = ({
  load,
  isLoading,
  onLoadCalled,
}: LoadProps & { onLoadCalled: (wasPlaced: boolean) => void }) => (
  <BarButton
    accessibilityLabel={t(T.loadDetails.call)}
    disabled={isLoading || !load.dispatchPhone}
    Icon={PhoneIcon}
    onPress={callNumber('LoadDetails_main', load.dispatchPhone, onLoadCalled)}
    testID="call_button"
    title={t(load.metadata?.userdata?.isCalled ? T.loadDetails.callAgain : T.loadDetails.call)}
  />
);

const BidButton = ({ load, onPress }: { load: Load; onPress: () => void }) => {
  // A missing count is the same as no bids.
  const hasBids = (load.rateNegotiations?.numberOfBids ?? 0) > 0;
  const title = t(hasBids ? T.common.parade.bidSent : T.common.parade.bid);
  return (
    <BarButton
      accessibilityLabel={title}
      Icon={BidIcon}
      onPress={onPress}
      testID="bid_button"
      title={title}
    />
  );
};

/**
 * A component of its own because useVhubBooking is a hook: called from the switch in the bar, it
 * would run only for some loads and break the order of hooks.
 */
const VhubBookWithButton = ({ load }: { load: Load }) => {
  const title = t(T.common.vHub.vHubBookWithButtonLabel);
  return (
    <BarButton
      accessibilityLabel={title}
      Icon={TruckIcon}
      onPress={useVhubBooking(load)}
      testID="vhub_button"
      title={title}
    />
  );
};

type Props = {
  load?: Load;
  isLoading: boolean;
  shouldShowMessageButton: boolean;
  /**
   * Not enough by itself: bidding must be switched on as well.
   */
  shouldShowBidButton: boolean;
  onLoadCalled: (wasPlaced: boolean) => void;
  onPressEmail: () => void;
  onPressBid: () => void;
};

const { Email, Message, Call, ParadeBid, VhubBook, Bid } = BottomBarButtonType;

/** The ways to the poster, always in reach. */
export const LoadDetailsBottomBar = ({
  load,
  isLoading,
  shouldShowMessageButton,
  shouldShowBidButton,
  onLoadCalled,
  onPressEmail,
  onPressBid,
}: Props) => {
  const isBiddingOn = useIsBidsEnabled();
  const types = bottomBarButtonsOf(load, {
    isMessageShown: shouldShowMessageButton,
    isBidShown: shouldShowBidButton && isBiddingOn,
  });
  // Has to stay below the hook above, which must run on every render.
  if (!load || types.length === 0) return null;
  const common = { load, isLoading };
  // The type serves as key, so a type may occur only once in the list.
  const draw = (type: BottomBarButtonType, index: number) => {
    switch (type) {
      case Email:
        return <EmailButton {...common} key={type} onPress={onPressEmail} />;
      case Message:
        // The message button has its name written out only as one of the last two. Second of
        // three, index 1 reaches 3 - 2 and the name is shown; second of four, 1 is less than 2 and
        // only the icon remains.
        return <MessageButton {...common} isFullSize={index >= types.length - 2} key={type} />;
      case Call:
        return <CallButton {...common} key={type} onLoadCalled={onLoadCalled} />;
      case ParadeBid:
        return <ParadeBidButton key={type} load={load} />;
      case VhubBook:
        return <VhubBookWithButton key={type} load={load} />;
      case Bid:
        return <BidButton key={type} load={load} onPress={onPressBid} />;
    }
  };
  return (
    <BottomBar>
      <FullWidthButtonContainer style={styles.bar} testID="bottom_bar">
        {types.map(draw)}
      </FullWidthButtonContainer>
    </BottomBar>
  );
};

/**
 * The badge is placed against the wrapping view and sticks out by 4 over its top right corner.
 */
const styles = StyleSheet.create({
  bar: { flexDirection: 'row', gap: Spacing.InterElementHorizontal },
  titled: { flex: 1 },
  iconOnly: { width: 48 },
  filling: { width: '100%' },
  content: { flex: 1 },
  icon: { marginRight: 0 },
  title: { marginHorizontal: 4, letterSpacing: 0 },
  narrowTitle: { marginHorizontal: 0, letterSpacing: 0 },
  badge: { position: 'absolute', top: -4, right: -4 },
});
