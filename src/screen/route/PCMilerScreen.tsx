/*
 * Gathers the figures of one truck route and shows them around a map. The screen takes the load
 * from the navigation parameters, and TripOfLoad sends the requests for it and reads the answers
 * back from the store under the load's ID. Trip is rendered once directions are there, so the
 * parts below it need no check for them. Its retry and download buttons dispatch actions for the
 * same load ID, and their progress returns through the trip entry. Closing the screen dispatches
 * closeTrip for that ID.
 */
import { useState } from 'react';
import { ScrollView } from 'react-native';
import { IS_BACKHAUL_DISPLAY, PCMILER_LOAD } from '@/component/loadDetails/params';
import { RouteMap } from '@/component/map/RouteMap';
import { AccordionInfoStatus, AccordionItemBase } from '@/component/ui/accordion/AccordionItemBase';
import { MeasuredCard, useCardsInView } from '@/component/ui/accordion/cardsInView';
import { SubtitleText } from '@/component/ui/accordion/pieces';
import { ColoredView } from '@/component/ui/container/containers';
import { useOnOpen } from '@/component/ui/hooks/rendering';
import { useDispatch, useSelector } from '@/component/ui/hooks/store';
import { useNeeds } from '@/component/ui/hooks/useNeeds';
import { MileageIcon } from '@/component/ui/icon/money';
import { RouteIcon } from '@/component/ui/icon/places';
import { SvgWrapper } from '@/component/ui/icon/SvgWrapper';
import { LoadingPage } from '@/component/ui/layout/LoadingPage';
import { ScreenView } from '@/component/ui/layout/ScreenView';
import { FullScreenMaintenanceMessage } from '@/component/ui/message/FullScreenMessage';
import { useRouteParams } from '@/component/ui/navigation/useNavigation';
import { ColorGroup } from '@/component/ui/theme/colors';
import { T, t } from '@/i18n/t';
import { getLoadDetailsArchivingFlowID } from '@/store/loadDetails/selectors';
import {
  closeTrip,
  exportReport,
  fetchExportReport,
  fetchRouteDirections,
  fetchStateMileage,
  fetchUiSettings,
  patchUiSettings,
  postRoutePath,
} from '@/store/route/actions';
import type { TripRoute } from '@/store/route/types';
import type { Load } from '@/util/domain/load';
import { isWithManualPostedExtraStops } from '@/util/load/status';
import { convertLoadToMileageRoutesPostRequest } from '@/util/route/request';
import type { RouteDirections } from '@/util/route/types';
import type { NavigationRoutes } from '@/wiring/routes';
import { DirectionsList } from './DirectionsList';
import { IftaFuelTax } from './IftaFuelTax';
import { StopsInfo, SummaryRoadInfo } from './RoadInfo';

const texts = T.common.pcMiler;

const Line = () => <ColoredView backgroundColor={ColorGroup.BORDER_GRAY} style={{ height: 1 }} />;

type CardProps = { title: string; subtitle: string };

/**
 * Both accordion cards take their shared props from here. The title serves twice, as visible
 * header and as accessibility label, so the two cannot drift apart.
 */
const cardTexts = ({ title, subtitle }: CardProps) => ({
  accessibilityLabel: title,
  header: title,
  status: AccordionInfoStatus.AVAILABLE,
  subtitle: (
    <SubtitleText color={ColorGroup.SUBTEXT_GRAY} numberOfLines={1}>
      {subtitle}
    </SubtitleText>
  ),
});

type TripProps = { load: Load; trip: TripRoute; directions: RouteDirections; flowID?: string };

const Trip = ({ load, trip, directions, flowID }: TripProps) => {
  const dispatch = useDispatch();
  const { scrollProps, bringIntoView } = useCardsInView();
  // The map is given the setter, so it can stop the page from scrolling and let it go again. It
  // starts as true, which keeps the page scrollable until the map says otherwise.
  const [canScroll, setCanScroll] = useState(true);
  // Can be absent while the settings are still on their way. The fuel tax card then gets
  // autoExpand false, because the comparison below asks for exactly true.
  const uiSettings = useSelector(state => state.pcmiler.uiSettings);
  const hasManualStops = isWithManualPostedExtraStops(load.extraStops, load.numberOfStops);
  // Sends the settings back whole with just this flag replaced. Without loaded settings nothing is
  // sent, since the patch would then hold this one flag and none of the others.
  const keepOpen = (iftaFuelTaxIsExpanded: boolean) => {
    if (uiSettings) dispatch(patchUiSettings({ ...uiSettings, iftaFuelTaxIsExpanded }));
  };
  return (
    <ScrollView {...scrollProps} scrollEnabled={canScroll} testID="trip">
      <RouteMap routePath={trip.route?.geometry?.coordinates} setScrollState={setCanScroll} />
      <SummaryRoadInfo directions={directions} load={load} />
      <Line />
      <StopsInfo directions={directions} load={load} />
      <Line />
      <MeasuredCard onOpened={bringIntoView}>
        {onOpened => (
          <AccordionItemBase
            {...cardTexts({ title: t(texts.iftaReport), subtitle: t(texts.stateByStateReport) })}
            autoExpand={uiSettings?.iftaFuelTaxIsExpanded === true}
            iconSVG={<SvgWrapper stroke={ColorGroup.TEXT_GRAY} Svg={MileageIcon} />}
            onCollapse={onOpened}
            onPress={keepOpen}
            testID="ifta"
          >
            <IftaFuelTax
              isLoading={trip.isLoadingStateMileage}
              isLoadingReport={trip.isLoadingReport}
              onDownload={() => dispatch(exportReport(load.id, convertLoadToMileageRoutesPostRequest(load)))}
              onRetry={() => dispatch(fetchStateMileage(load.id, flowID))}
              stateMileage={trip.stateMileage}
            />
          </AccordionItemBase>
        )}
      </MeasuredCard>
      <MeasuredCard onOpened={bringIntoView}>
        {onOpened => (
          <AccordionItemBase
            {...cardTexts({ title: t(texts.routing.title), subtitle: t(texts.routeInfo) })}
            iconSVG={<SvgWrapper stroke={ColorGroup.TEXT_GRAY} Svg={RouteIcon} />}
            onCollapse={onOpened}
            testID="routing"
          >
            <DirectionsList directions={directions} shouldShowStops={!hasManualStops} />
          </AccordionItemBase>
        )}
      </MeasuredCard>
    </ScrollView>
  );
};

type TripOfLoadProps = { load: Load; flowID?: string };

const TripOfLoad = ({ load, flowID }: TripOfLoadProps) => {
  const dispatch = useDispatch();
  // Undefined until the store has an entry for this load, which the checks below treat as loading.
  const trip = useSelector(state => state.pcmiler.trips[load.id]);
  const request = convertLoadToMileageRoutesPostRequest(load);

  // When the stops were posted by hand, the map request goes out with an empty extraStops list,
  // while directions and report keep the request with the load as it is. In the other case all
  // three share the same request object.
  useNeeds(() => {
    const hasManualStops = isWithManualPostedExtraStops(load.extraStops, load.numberOfStops);
    // The map cannot show stops that nobody has listed.
    const mapRequest = hasManualStops
      ? convertLoadToMileageRoutesPostRequest({ ...load, extraStops: [] })
      : request;
    return [
      fetchRouteDirections(load.id, request),
      postRoutePath(load.id, mapRequest),
      fetchStateMileage(load.id, flowID),
      fetchExportReport(load.id, request),
      fetchUiSettings(),
    ];
  }, []);
  // Opening does nothing here except hand back the cleanup, which dispatches closeTrip when the
  // screen goes away. The void keeps the cleanup from returning the result of the dispatch.
  useOnOpen(() => () => void dispatch(closeTrip(load.id)));

  // This test has to come before the one for directions. On the first render there may be no entry
  // yet, and the maintenance message would flash up before a request had a chance to answer.
  if (!trip || trip.isLoading) return <LoadingPage />;
  // Loading has ended without directions. The button repeats the directions request alone, not the
  // other four.
  if (!trip.directions) {
    return (
      <FullScreenMaintenanceMessage onButtonPress={() => dispatch(fetchRouteDirections(load.id, request))} />
    );
  }
  return <Trip directions={trip.directions} flowID={flowID} load={load} trip={trip} />;
};

/** The way a truck takes with the load: map, stops, tolls, and the miles in each state for the fuel tax. */
export const PCMilerScreen = () => {
  const { [PCMILER_LOAD]: given, [IS_BACKHAUL_DISPLAY]: isBackhaul = false } =
    useRouteParams<NavigationRoutes.PCMiler>();
  // A later change of the load must not stand beside the figures of this route.
  const [load] = useState(given);
  // Goes along with the state mileage requests only, both the first one and the retry.
  const flowID = useSelector(state => getLoadDetailsArchivingFlowID(state, isBackhaul));
  return (
    <ScreenView testID="pcmiler_screen">
      {load ? <TripOfLoad flowID={flowID} load={load} /> : <FullScreenMaintenanceMessage />}
    </ScreenView>
  );
};
