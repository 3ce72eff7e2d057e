/*
 * Builds the navigation header of a details screen and the menu in which the user marks the
 * company behind the load. The hook reduces the load and the caller's flags to an unavailable
 * state, a subtitle and a yes or no for the menu, then hands them over as one memoized options
 * object. The menu turns each entry into a store action. The two marks that ask first, onboarding
 * and blocking, go through a dialog, and their removal is sent at once.
 */
import { useMemo } from 'react';
import { OnboardedButtonIcon } from '@/component/companies/marks';
import { showBlockCompanyDialog, showTagAsOnboardedDialog } from '@/component/companies/tagDialogs';
import { useDispatch } from '@/component/ui/hooks/store';
import { BlockSignIcon, StarIcon } from '@/component/ui/icon/people';
import { SvgWrapper } from '@/component/ui/icon/SvgWrapper';
import { CustomScreenHeader } from '@/component/ui/layout/CustomScreenHeader';
import { HeaderOverflowMenu } from '@/component/ui/list/OverflowMenu';
import { CustomHeaderBackImage } from '@/component/ui/navigation/HeaderButtons';
import { type HeaderOptions, useNavigationOptions } from '@/component/ui/navigation/useNavigation';
import { ColorGroup, getColor } from '@/component/ui/theme/colors';
import { useTheme } from '@/component/ui/theme/useTheme';
import { T, t } from '@/i18n/t';
import { Device } from '@/platform/device';
import { favoriteBrokers, hideBrokers, onboardBrokers } from '@/store/companies/actions';
import { dismissDialog } from '@/store/dialog/actions';
import type { Load } from '@/util/domain/load';
import { loadProgressLabelMap } from '@/util/load/progress';
import { getLoadBrokerStatus, isLoadAvailable, isLoadBooked } from '@/util/load/status';

/**
 * The three flags describe the marks as they stand now, and each entry offers the opposite.
 * Without a `brokerId` the entries can still be pressed but dispatch nothing.
 */
type MenuProps = {
  isFavorite: boolean;
  isBlocked: boolean;
  isOnboarded: boolean;
  brokerId?: string;
  archivingFlowID?: string;
  isFromBackhauls: boolean;
};

const { menu } = T.loadDetails;

/** What the user can say about the company that posts the load. */
export const LoadDetailsHeaderOverflowMenu = ({
  isFavorite,
  isBlocked,
  isOnboarded,
  brokerId: id,
  archivingFlowID,
  isFromBackhauls,
}: MenuProps) => {
  const dispatch = useDispatch();
  const close = () => dispatch(dismissDialog());
  // Takes the wanted state, not the present one: true tags the company, false removes the tag. The
  // archiving flow id travels with the action, as it does for the other marks.
  const onboard = (onboarded: boolean) =>
    id && dispatch(onboardBrokers([{ id, onboarded }], archivingFlowID));
  const block = (hide: boolean) =>
    id && dispatch(hideBrokers([{ id, hide }], isFromBackhauls, archivingFlowID));
  // Wraps a dialog's answer: the mark is dispatched first, then the dialog is dismissed. It
  // returns a function, so nothing runs until the user answers.
  const andClose = (act: () => void) => () => {
    act();
    close();
  };
  // The check for the id comes before the dialog, so the user is not asked about a company that
  // could not be marked.
  const changeOnboarded = () => {
    if (!id) return;
    if (isOnboarded) onboard(false);
    else dispatch(showTagAsOnboardedDialog({ onYes: andClose(() => onboard(true)) }));
  };
  // Sends the reverse of the present mark without a dialog: a favorite company goes out with
  // `favorite: false`.
  const changeFavorite = () =>
    id && dispatch(favoriteBrokers([{ id, favorite: !isFavorite }], archivingFlowID));
  // Unblocking needs no confirmation. For blocking, both answers close the dialog, but only
  // `onBlock` sends the mark.
  const changeBlocked = () => {
    if (!id) return;
    if (isBlocked) block(false);
    else dispatch(showBlockCompanyDialog({ onCancel: close, onBlock: andClose(() => block(true)) }));
  };
  return (
    <HeaderOverflowMenu
      colorRipple={ColorGroup.RIPPLE_GREEN}
      items={[
        {
          name: t(isOnboarded ? menu.removeOnboarded : menu.tagOnboarded),
          svgIcon: <OnboardedButtonIcon isOnboarded={false} />,
          onPress: changeOnboarded,
        },
        {
          name: t(isFavorite ? menu.removeFavorite : menu.favorite),
          svgIcon: <SvgWrapper stroke={ColorGroup.TEXT_GRAY} Svg={StarIcon} />,
          onPress: changeFavorite,
        },
        {
          name: t(isBlocked ? menu.unblock : menu.block),
          svgIcon: <SvgWrapper stroke={ColorGroup.ERROR_RED} Svg={BlockSignIcon} />,
          customTextColor: ColorGroup.ERROR_RED,
          onPress: changeBlocked,
        },
      ]}
      testID="load_menu"
    />
  );
};

type Props = {
  load?: Load;
  isLoading: boolean;
  /** The service knows the load no more. One that could not be fetched may well be there. */
  isGone: boolean;
  isBlockedLoad: boolean;
  /**
   * Lets a caller take the menu away for a while, as the paged screen does during a swipe. It
   * cannot force a menu onto a load that is blocked or not available.
   */
  isMenuEnabled: boolean;
  archivingFlowID?: string;
  isFromBackhauls: boolean;
};

/** The header says how the load stands, and turns orange when it is gone. */
export const useLoadDetailsHeader = ({
  load,
  isLoading,
  isGone,
  isBlockedLoad,
  isMenuEnabled,
  archivingFlowID,
  isFromBackhauls,
}: Props) => {
  const theme = useTheme();
  // `isGone` overrules the load's own status, because a copy held from earlier may still say that
  // it is available.
  const isAvailable = !isGone && isLoadAvailable(load);
  // A load that is undefined is not offline, it is just not known yet. A booked one is not
  // available either, but it must not be presented as lost.
  const isOffline = load !== undefined && !isAvailable && !isLoadBooked(load);
  // Waits for the fetch to end, so the header does not flash orange on an old status. With
  // `isLoading` true this is false even when `isGone` is true.
  const isUnavailable = !isLoading && (isGone || isOffline);
  const progress = load?.metadata?.userdata?.progress;
  // Progress has no label while loading, nor when the user has set none. The subtitle is then left
  // out, brackets included.
  const label = isLoading ? undefined : progress && loadProgressLabelMap[progress];
  // Being unavailable wins over progress: a gone load that has a progress label still reads as
  // unavailable.
  const state = isUnavailable ? t(T.common.load.loadUnavailable) : label;
  const { isFavorite, isBlocked, onboarded } = getLoadBrokerStatus(load);
  // All three must hold. A gone load has no menu either, since `isAvailable` is already false for
  // it.
  const hasMenu = isAvailable && !isBlockedLoad && isMenuEnabled;
  const brokerId = load?.poster?.id;

  // The title and menu functions close over these values, so each one they use has to be in the
  // dependency list. One left out would keep showing its old state in the header.
  useNavigationOptions(
    useMemo((): HeaderOptions => {
      // Outside iOS this stays undefined, which leaves the header without a style of its own
      // unless the load is unavailable.
      const plain = Device.isiOS ? { backgroundColor: getColor(theme, ColorGroup.BLACK_WHITE) } : undefined;
      const subtitleColor = getColor(theme, isUnavailable ? ColorGroup.ERROR_RED : ColorGroup.TEXT_GRAY);
      return {
        headerStyle: isUnavailable ? { backgroundColor: getColor(theme, ColorGroup.BANNER_ORANGE) } : plain,
        headerTitle: () => (
          <CustomScreenHeader
            subtitle={state && `(${state})`}
            subtitleStyle={{ color: subtitleColor }}
            title={t(T.routing.loadDetails)}
          />
        ),
        headerBackImage: () => <CustomHeaderBackImage />,
        headerPressColor: getColor(theme, ColorGroup.RIPPLE_GREEN),
        headerRight: hasMenu
          ? () => (
              <LoadDetailsHeaderOverflowMenu
                archivingFlowID={archivingFlowID}
                brokerId={brokerId}
                isBlocked={isBlocked}
                isFavorite={isFavorite}
                isFromBackhauls={isFromBackhauls}
                isOnboarded={onboarded}
              />
            )
          : undefined,
      };
    }, [
      theme,
      isUnavailable,
      state,
      hasMenu,
      archivingFlowID,
      brokerId,
      isBlocked,
      isFavorite,
      isFromBackhauls,
      onboarded,
    ]),
  );
};
