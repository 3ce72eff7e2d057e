/*
 * Draws one load as a scrolling page: route map, save and share bar, cards, and a fixed bar below
 * for calling, bidding and writing. The page handles calls, emails and bids itself and leaves
 * notes, papers and the large map to the host. Calls from the cards and from the bottom bar go
 * through the same after-call hook, which marks the load as called and may open the feedback
 * dialog. The page is memoized, so it relies on the host object keeping its identity between
 * renders.
 */
import { memo, useRef } from 'react';
import { type ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { createBidSummaryNavigationParams, createPlaceBidNavigationParams } from '@/component/bids/params';
import { LoadDetailsAlertMessageBar } from '@/component/loadDetails/actions/AlertMessageBar';
import { LoadDetailsBottomBar } from '@/component/loadDetails/actions/LoadDetailsBottomBar';
import { onLoadEmail } from '@/component/loadDetails/actions/openForms';
import { SaveAndShareBar } from '@/component/loadDetails/actions/SaveAndShareBar';
import { LoadInfoCards } from '@/component/loadDetails/cards/LoadInfoCards';
import { useAfterCall } from '@/component/loadDetails/feedback/useAfterCall';
import { LoadSearchDetailsType } from '@/component/loadDetails/types';
import { ColoredView } from '@/component/ui/container/containers';
import { ScrollableContainer } from '@/component/ui/form/ScrollableContainer';
import { useLatest } from '@/component/ui/hooks/rendering';
import { useDispatch, useSelector } from '@/component/ui/hooks/store';
import { ExpandMapIcon } from '@/component/ui/icon/places';
import { SvgWrapper } from '@/component/ui/icon/SvgWrapper';
import { ImageBase64 } from '@/component/ui/image/images';
import { IndeterminateProgressBar } from '@/component/ui/list/IndeterminateProgressBar';
import { useNavigation } from '@/component/ui/navigation/useNavigation';
import { TextContentDetail } from '@/component/ui/text/texts';
import { ColorGroup } from '@/component/ui/theme/colors';
import { Spacing } from '@/component/ui/theme/tokens';
import { Touchable } from '@/component/ui/touchable/Touchable';
import { T, t } from '@/i18n/t';
import { createCallLoadTrackData, track } from '@/reporting/tracking';
import { callLoad } from '@/store/loadDetails/actions';
import { isMessagingOn } from '@/store/messages/selectors';
import { getBidLoadInfoFromLoad } from '@/util/bids/bid';
import type { Load } from '@/util/domain/load';
import { navigatePush } from '@/wiring/navigateUtil';
import { NavigationRoutes } from '@/wiring/routes';

/** What a details screen does for its page. The functions stay the same from drawing to drawing. */
export type LoadPageHost = {
  /**
   * Backhaul changes the origin name that is handed to the cards.
   */
  screenType: LoadSearchDetailsType;
  originUI?: string;
  /**
   * The three optional flags hide something when true; leaving one out keeps the button.
   */
  shouldHideMessageButton?: boolean;
  shouldHideBidButton?: boolean;
  shouldNotShowHideButton?: boolean;
  onNotePress: (load: Load) => void;
  onDocumentStepperPress: () => void;
  onMapViewPress: (load: Load) => void;
  onManageDocumentsPress: () => void;
};

/**
 * Width over height of the thumbnail: a window 390 wide gives a map 130 high.
 */
const MAP_RATIO = 3;

/**
 * The store keeps one map at a time, while several pages may be mounted. The thumbnail therefore
 * compares load IDs before it uses the picture, the loading state or the failure.
 */
const RouteThumbnail = ({ loadID, onPress }: { loadID: string; onPress: () => void }) => {
  const { width } = useWindowDimensions();
  // Another load's map is no map.
  const { map, isLoading } = useSelector(({ loadDetailsMap }) => loadDetailsMap);
  const isOwn = useSelector(({ loadDetailsMap }) => loadDetailsMap.loadID === loadID);
  const size = { width: '100%', height: width / MAP_RATIO } as const;
  // An empty string stored for this very load means the map failed, and the message replaces the
  // picture and its press handler. Without the ownership check, the failure of one load would show
  // on its neighbours too.
  if (isOwn && map === '') {
    return (
      <View style={[styles.map, size]}>
        <TextContentDetail color={ColorGroup.SUBTEXT_GRAY} testID="map_failed">
          {t(T.common.errors.mapDataFailed)}
        </TextContentDetail>
      </View>
    );
  }
  // If the stored map belongs to another load, the image gets an empty string and no loading
  // animation, but the frame keeps its size and can still be pressed.
  return (
    <Touchable
      accessibilityLabel={t(T.common.pcMiler.title)}
      onPress={onPress}
      style={size}
      testID="route_map"
    >
      <ImageBase64
        image={(isOwn && map) || ''}
        isAnimated={isOwn && isLoading}
        resizeMode="contain"
        style={styles.picture}
        viewStyle={size}
      />
      <ColoredView style={styles.mapButton}>
        <SvgWrapper height={20} stroke={ColorGroup.TEXT_GRAY} Svg={ExpandMapIcon} width={20} />
      </ColoredView>
    </Touchable>
  );
};

/**
 * Compared shallowly by memo, so a load or host rebuilt on each render would redraw the whole page
 * each time.
 */
type Props = {
  load: Load;
  isLoading: boolean;
  /** Not one that a swipe is about to uncover. */
  isCurrentlyDisplaying: boolean;
  archivingFlowID?: string;
  host: LoadPageHost;
};

/** A load from its route to the user's note, with the ways to its poster below. */
export const LoadPage = memo(({ load, isLoading, isCurrentlyDisplaying, archivingFlowID, host }: Props) => {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const scrollView = useRef<ScrollView>(null);
  // A ref and not state, because it changes during scrolling and must not redraw the page. It is
  // read when a card asks to be brought up.
  const offset = useRef(0);
  const canWrite = useSelector(isMessagingOn);
  const { currentScreen, previousScreen } = useSelector(state => state.navigation);
  // Runs for placed calls only, as the hook returns early for others. It records the call in the
  // store and in tracking.
  const afterCall = useAfterCall(load, () => {
    dispatch(callLoad(load.id, true));
    track(createCallLoadTrackData(load.id, currentScreen, previousScreen));
  });
  // Shared by the cards and the bottom bar.
  const openEmail = useLatest(() => onLoadEmail(load));
  // A missing count is taken as zero. A load with two bids opens the summary; one with none, or
  // without negotiations, goes straight to placing a bid.
  const openBids = () => {
    const hasBids = (load.rateNegotiations?.numberOfBids ?? 0) > 0;
    if (hasBids) {
      const params = createBidSummaryNavigationParams(getBidLoadInfoFromLoad(load));
      navigatePush(navigation, NavigationRoutes.BidSummary, params);
    } else {
      navigatePush(navigation, NavigationRoutes.PlaceBid, createPlaceBidNavigationParams(load));
    }
  };
  // Takes the card's position on the screen and adds what is already scrolled. With an offset of
  // 100 and a card at 500, it scrolls to 100 + 500 - 200 = 400, which puts the card at 200. A card
  // at 150 is high enough and nothing moves. TOP is declared further down, which works because
  // this runs long after the module has loaded.
  const scrollToVisible = useLatest((y: number) => {
    if (y > TOP) scrollView.current?.scrollTo({ y: offset.current + y - TOP, animated: true });
  });

  // Messaging must be on, the host must not hide the button, and the load must state outright that
  // a conversation can be started. A load without conversation data gets no button.
  const shouldShowMessageButton =
    canWrite && !host.shouldHideMessageButton && load.conversation?.canInitiateConversation === true;
  // Backhauls get a suffix on their origin below, such as LoadSearchDetails_Backhauls. A host
  // without an origin passes undefined on, with no suffix added.
  const isBackhaul = host.screenType === LoadSearchDetailsType.Backhaul;
  // The alert bar and the feedback dialog are mounted only on the page in view. The dialog's
  // visibility lives in the hook above and outlasts a swipe away, but its step does not: mounted
  // again, it starts at the first question.
  return (
    <View style={styles.page} testID="load_page">
      <ScrollableContainer
        onScroll={({ nativeEvent }) => {
          offset.current = nativeEvent.contentOffset.y;
        }}
        ref={scrollView}
        scrollEventThrottle={50}
        style={styles.scroll}
        testID="load_page_scroll"
      >
        <RouteThumbnail loadID={load.id} onPress={() => host.onMapViewPress(load)} />
        <SaveAndShareBar
          isCurrentlyDisplaying={isCurrentlyDisplaying}
          isLoading={isLoading}
          load={load}
          onUpdateStatus={host.onDocumentStepperPress}
          shouldNotShowHideButton={host.shouldNotShowHideButton === true}
        />
        {isCurrentlyDisplaying && <LoadDetailsAlertMessageBar loadID={load.id} />}
        <LoadInfoCards
          archivingFlowID={archivingFlowID}
          isCurrentlyDisplaying={isCurrentlyDisplaying}
          isLoading={isLoading}
          load={load}
          onDocumentStepperPress={host.onDocumentStepperPress}
          onEmailPress={openEmail}
          onLoadCalled={afterCall.onLoadCalled}
          onManageDocumentsPress={host.onManageDocumentsPress}
          onNotePress={() => host.onNotePress(load)}
          originUI={host.originUI && isBackhaul ? `${host.originUI}_Backhauls` : host.originUI}
          screenType={host.screenType}
          scrollToVisible={scrollToVisible}
          shouldShowMessageButton={shouldShowMessageButton}
        />
      </ScrollableContainer>
      {isCurrentlyDisplaying && afterCall.dialog}
      <IndeterminateProgressBar isVisible={isLoading} />
      <LoadDetailsBottomBar
        isLoading={isLoading}
        load={load}
        onLoadCalled={afterCall.onLoadCalled}
        onPressBid={openBids}
        onPressEmail={openEmail}
        shouldShowBidButton={!host.shouldHideBidButton}
        shouldShowMessageButton={shouldShowMessageButton}
      />
    </View>
  );
});
// The arrow function inside memo has no name of its own, so developer tools need this one.
LoadPage.displayName = 'LoadPage';

/** A card that begins below this line of the phone is brought up to it. */
const TOP = 200;

/**
 * The map button's radius of 17 is half of its 34 by 34 size, which makes it a circle.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  scroll: { flex: 1 },
  map: { alignItems: 'center', justifyContent: 'center' },
  picture: { width: '100%', height: '100%' },
  mapButton: {
    position: 'absolute',
    right: Spacing.InterElementHorizontal,
    bottom: Spacing.InterElementVertical,
    width: 34,
    height: 34,
    borderRadius: 17,
    alignItems: 'center',
    justifyContent: 'center',
    opacity: 0.9,
  },
});
