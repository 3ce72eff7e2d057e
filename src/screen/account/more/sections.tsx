/*
 * Builds the blocks of a menu: lists of rows for tools, services and general entries, and a footer
 * with the app version. The lists turn routes into press handlers through `useOpen` and leave the
 * drawing to `MoreSectionContainer`. The footer keeps a tap count of its own and opens the debug
 * screen after a quick series of taps.
 */
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useIsBidsEnabled, useIsParadeBidListEnabled } from '@/component/bids/switches';
import { useVavoravfundingNavigation } from '@/component/partners/offers';
import { useDispatch, useSelector } from '@/component/ui/hooks/store';
import { DocumentIcon } from '@/component/ui/icon/documents';
import { Logo } from '@/component/ui/icon/illustration/logos';
import { AvailabilityIcon, ShareIcon } from '@/component/ui/icon/loads';
import {
  BidIcon,
  FuelAdvanceIcon,
  FuelCardIcon,
  GetPaidFasterIcon,
  ProfitCalculatorIcon,
  RateCheckIcon,
} from '@/component/ui/icon/money';
import { CompanyIcon } from '@/component/ui/icon/people';
import {
  HelpIcon,
  RoadsideAssistanceIcon,
  SettingsIcon,
  TruckingAuthorityIcon,
} from '@/component/ui/icon/tools';
import { useNavigation } from '@/component/ui/navigation/useNavigation';
import { TextBody } from '@/component/ui/text/texts';
import { ColorGroup } from '@/component/ui/theme/colors';
import { useDarkMode } from '@/component/ui/theme/useTheme';
import { CompositeTouchableWithoutFeedback } from '@/component/ui/touchable/CompositeTouchable';
import { T, t } from '@/i18n/t';
import { Device } from '@/platform/device';
import { onShareApp } from '@/store/appActions/share';
import { countUnreadBids } from '@/store/bids/selectors';
import { setShowBrokerAsPossibleRecipient } from '@/store/documents/actions';
import { navigatePush } from '@/wiring/navigateUtil';
import { NavigationRoutes as Route } from '@/wiring/routes';
import { type MenuRow, MoreSectionContainer } from './MoreSectionContainer';

const { listItems, accessibility, version } = T.moreScreen;
/** `open(route)` is what a press does. */
const useOpen = () => {
  const navigation = useNavigation();
  // The hook runs once per section, and the function it returns is no hook, so it may be called
  // freely while rows are built, even inside a condition or a handler. Calling it only prepares a
  // handler; navigation waits for the press.
  return (route: Route) => () => {
    navigatePush(navigation, route);
  };
};

/**
 * The route opened and the `markKey` may differ: the rate check row opens `RateCheckMore` but is
 * marked under `RateCheck`. Changing one does not call for changing the other.
 */
export const ToolsSection = () => {
  const open = useOpen();
  const dispatch = useDispatch();
  const isBiddingOn = useIsBidsEnabled();
  const isParadeBiddingOn = useIsParadeBidListEnabled();
  const unreadBids = useSelector(countUnreadBids);
  // Built on each render, whether shown or not, because the hooks that feed it must run
  // unconditionally. The switches only decide whether it is put into the list.
  const bids: MenuRow = {
    testID: 'bids',
    text: t(T.common.bids.title),
    Icon: BidIcon,
    onPress: open(Route.Bids),
    markKey: Route.Bids,
    unreadCount: unreadBids,
  };
  // Either bidding switch is enough to show the bids row, which then comes first. With both off an
  // empty array is spread, so no gap or placeholder stays behind.
  return (
    <MoreSectionContainer
      rows={[
        ...(isBiddingOn || isParadeBiddingOn ? [bids] : []),
        {
          testID: 'rate_check',
          text: t(listItems.rateCheck),
          Icon: RateCheckIcon,
          onPress: open(Route.RateCheckMore),
          markKey: Route.RateCheck,
        },
        {
          testID: 'profit_calculator',
          text: t(listItems.profitCalculator),
          Icon: ProfitCalculatorIcon,
          onPress: open(Route.ProfitCalculatorMore),
          markKey: Route.ProfitCalculator,
        },
        {
          testID: 'load_availability',
          text: t(T.routing.loadAvailability),
          Icon: AvailabilityIcon,
          onPress: open(Route.LoadAvailabilityScreen),
          markKey: Route.LoadAvailabilityScreen,
        },
        {
          testID: 'my_documents',
          text: t(listItems.myDocuments),
          Icon: DocumentIcon,
          // A handler of its own, as the store has to be set before the documents open; a flag
          // left at true from elsewhere would otherwise still hold there.
          onPress: () => {
            // There is no load here whose broker could get them.
            dispatch(setShowBrokerAsPossibleRecipient(false));
            // `open` returns a handler, hence the second pair of parentheses; without them the
            // press would not navigate.
            open(Route.MyDocumentsFolders)();
          },
          markKey: Route.MyDocumentsFolders,
        },
        {
          testID: 'tagged_companies',
          text: t(listItems.companies),
          Icon: CompanyIcon,
          onPress: open(Route.Companies),
          markKey: Route.CompaniesList,
        },
      ]}
      title={t(listItems.tools)}
    />
  );
};

export const ServicesSection = () => {
  const open = useOpen();
  // The targets of the first two rows are chosen by this hook, while their `markKey` values are
  // fixed, so the mark stays under one name whichever route is in force.
  const { fuelAdvanceRoute, getPaidFasterRoute } = useVavoravfundingNavigation();
  return (
    <MoreSectionContainer
      rows={[
        {
          testID: 'fuel_advance',
          text: t(listItems.fuelAdvance),
          Icon: FuelAdvanceIcon,
          onPress: open(fuelAdvanceRoute),
          markKey: Route.FuelAdvance,
        },
        {
          testID: 'get_paid_faster',
          text: t(listItems.getPaidFaster),
          Icon: GetPaidFasterIcon,
          onPress: open(getPaidFasterRoute),
          markKey: Route.GetPaidFaster,
        },
        {
          testID: 'save_pump',
          text: t(listItems.savePump),
          Icon: FuelCardIcon,
          onPress: open(Route.SaveAtThePumpMore),
          markKey: Route.SaveAtThePump,
        },
        {
          testID: 'roadside_assistance',
          text: t(listItems.roadsideAssistance),
          Icon: RoadsideAssistanceIcon,
          onPress: open(Route.RoadsideAssistance),
          markKey: Route.RoadsideAssistance,
        },
        {
          testID: 'trucking_authority',
          text: t(listItems.truckingAuthority),
          Icon: TruckingAuthorityIcon,
          onPress: open(Route.TruckingAuthority),
          markKey: Route.TruckingAuthority,
        },
      ]}
      title={t(listItems.services)}
    />
  );
};

/**
 * The share row is the odd one out: it opens no route, so it has neither a chevron nor a
 * `markKey`.
 */
export const MoreSection = () => {
  const open = useOpen();
  return (
    <MoreSectionContainer
      rows={[
        {
          testID: 'settings',
          text: t(listItems.settings),
          accessibilityLabel: t(accessibility.buttons.settings),
          Icon: SettingsIcon,
          onPress: open(Route.Settings),
          markKey: Route.Settings,
        },
        {
          testID: 'help',
          text: t(listItems.help),
          Icon: HelpIcon,
          onPress: open(Route.Help),
          markKey: Route.Help,
        },
        {
          testID: 'share_app',
          text: t(listItems.shareApp),
          Icon: ShareIcon,
          // `void` discards the result, so the press handler itself returns nothing.
          onPress: () => void onShareApp(),
          hasNoChevron: true,
        },
      ]}
      title={t(listItems.more)}
    />
  );
};

/**
 * Number of taps in an unbroken series that opens the debug screen.
 */
const TAPS_TO_DEBUG = 5;
/**
 * Limit between two neighbouring taps, not for the whole series: five taps 500 ms apart take 2000
 * ms and still count.
 */
const LONGEST_PAUSE_MS = 600;

/** Five quick taps open the tools for support. */
export const AppVersionSection = () => {
  const navigation = useNavigation();
  // A ref rather than state, because counting needs no new render. With `last` at 0 the first tap
  // lies far beyond the pause limit and starts a series at 1.
  const taps = useRef({ count: 0, last: 0 });
  const isDark = useDarkMode();
  const text = `${t(version)} ${Device.visibleAppVersion}`;
  const tap = () => {
    const now = Date.now();
    const { count, last } = taps.current;
    // The comparison is strict: a gap of 599 ms continues the series, one of 600 ms starts it
    // anew.
    const isNext = now - last < LONGEST_PAUSE_MS;
    // A late tap is not thrown away but becomes the first of a new series. After taps at 0, 500
    // and 1500 ms the count runs 1, 2, 1.
    taps.current = { count: isNext ? count + 1 : 1, last: now };
    if (taps.current.count !== TAPS_TO_DEBUG) return;
    // Cleared before navigating, so a sixth quick tap counts as 1 and another five are needed to
    // open the screen again.
    taps.current.count = 0;
    navigatePush(navigation, Route.Debug);
  };
  return (
    <CompositeTouchableWithoutFeedback
      accessibilityLabel={text}
      onPress={tap}
      style={styles.version}
      testID="app_version"
    >
      <View style={{ opacity: isDark ? 0.5 : 1 }}>
        <Logo />
      </View>
      <TextBody color={ColorGroup.SUBTEXT_GRAY} style={styles.versionText}>
        {text}
      </TextBody>
    </CompositeTouchableWithoutFeedback>
  );
};

const styles = StyleSheet.create({
  version: { alignItems: 'center', marginTop: 30 },
  versionText: { marginVertical: 20 },
});
