/*
 * Shows the toll of a load's route and offers rows that open the route in PC Miler or in a maps
 * app. The toll comes from the route info in the store, while the map links are built from the
 * load's own origin and destination, so they do not depend on that info. The PC Miler row is drawn
 * in every case; the other two vanish when either end of the route has no usable address.
 */
import { memo, type ReactNode } from 'react';
import { IS_BACKHAUL_DISPLAY, PCMILER_LOAD } from '@/component/loadDetails/params';
import { type LoadCardProps, LoadSearchDetailsType } from '@/component/loadDetails/types';
import { AccordionInfoStatus, AccordionItemBase } from '@/component/ui/accordion/AccordionItemBase';
import { SubtitleText } from '@/component/ui/accordion/pieces';
import { ColoredView } from '@/component/ui/container/containers';
import { useSelector } from '@/component/ui/hooks/store';
import { useUrlLink } from '@/component/ui/hooks/urlLinks';
import { RightCaretIcon } from '@/component/ui/icon/arrows';
import { AppleMapLogo, GoogleMapLogo, PcMilerLogo } from '@/component/ui/icon/illustration/logos';
import { RouteIcon } from '@/component/ui/icon/places';
import { SvgWrapper } from '@/component/ui/icon/SvgWrapper';
import { ListItem } from '@/component/ui/list/ListItem';
import { useNavigation } from '@/component/ui/navigation/useNavigation';
import { ColorGroup } from '@/component/ui/theme/colors';
import { T, t } from '@/i18n/t';
import { Device } from '@/platform/device';
import { loadInfoOf } from '@/store/loadDetails/selectors';
import { getAppleMapsLink, getGoogleMapsLink } from '@/util/domain/links';
import type { Load } from '@/util/domain/load';
import type { BaseLocation } from '@/util/location/types';
import { displayCurrencyOrDash } from '@/util/number/currency';
import { navigatePush } from '@/wiring/navigateUtil';
import { NavigationRoutes } from '@/wiring/routes';

/** Plain text; the links encode it. A place without city or state is named by the part that it has. */
export const locationToAddress = (location?: BaseLocation): string | undefined =>
  [location?.address?.city, location?.address?.state].filter(Boolean).join(', ') || undefined;

const ItemBorder = () => <ColoredView backgroundColor={ColorGroup.BORDER_GRAY} style={{ height: 1 }} />;

type RowProps = { title: string; icon: ReactNode; onPress: () => void; testID: string };

/**
 * The title, press handler and test ID pass straight through to ListItem; only the icon is renamed
 * on the way.
 */
const MapRow = ({ icon, ...rest }: RowProps) => (
  <ListItem
    {...rest}
    leftIcon={icon}
    rightIcon={<SvgWrapper stroke={ColorGroup.TEXT_GRAY} Svg={RightCaretIcon} />}
  />
);

/**
 * Both ends are needed, as a link with one would not describe a route. An origin with a city but
 * no state still counts, under the city's name; a location with neither makes the whole result
 * undefined.
 */
const useWay = ({ originLocation, destinationLocation }: Load) => {
  const from = locationToAddress(originLocation);
  const to = locationToAddress(destinationLocation);
  return from && to ? { from, to } : undefined;
};

/**
 * The border belongs to this row, so where the row is absent no second line appears above the
 * Google row.
 */
export const AppleMapsLink = ({ load }: { load: Load }) => {
  // Hooks stay above the early return so that their order is the same on every render. The
  // function returned here is called while rendering, and its result is the press handler.
  const open = useUrlLink();
  const way = useWay(load);
  const title = t(T.loadDetails.mapTolls.appleMap);
  if (!Device.isiOS || !way) return null;
  return (
    <>
      <MapRow
        icon={<AppleMapLogo />}
        onPress={open(getAppleMapsLink(way.from, way.to), title)}
        testID="apple_map"
        title={title}
      />
      <ItemBorder />
    </>
  );
};

/**
 * Has no platform check, unlike the Apple row, and draws no border after itself because it closes
 * the list.
 */
export const GoogleMapsLink = ({ load }: { load: Load }) => {
  const open = useUrlLink();
  const way = useWay(load);
  const title = t(T.loadDetails.mapTolls.googleMap);
  if (!way) return null;
  return (
    <MapRow
      icon={<GoogleMapLogo />}
      onPress={open(getGoogleMapsLink(way.from, way.to), title)}
      testID="google_map"
      title={title}
    />
  );
};

type Props = Pick<LoadCardProps, 'load' | 'screenType' | 'onCollapse'>;

/** What the tolls come to, and the ways to see the route. */
export const MapsRouteAccordionCard = memo(({ load, screenType, onCollapse }: Props) => {
  const navigation = useNavigation();
  // The result is destructured at once, so the selector has to give an object even for a load
  // whose route was not requested yet.
  const { isLoadingRouteInfo, routeInfo } = useSelector(loadInfoOf(load.id));
  const found = routeInfo ? AccordionInfoStatus.AVAILABLE : AccordionInfoStatus.UNAVAILABLE;
  const { header, subtitle, pcmilerMap } = T.loadDetails.mapTolls;
  // Hands over the whole load, plus a flag that is true only when this page was opened from the
  // backhaul list type.
  const openPcMiler = () =>
    navigatePush(navigation, NavigationRoutes.PCMiler, {
      [PCMILER_LOAD]: load,
      [IS_BACKHAUL_DISPLAY]: screenType === LoadSearchDetailsType.Backhaul,
    });
  // Loading takes precedence over info that is already there. The content is kept when the info is
  // unavailable, since the rows work without it. The toll is compared with null, so a toll of 0
  // still gets its subtitle, while a missing one gives none.
  return (
    <AccordionItemBase
      accessibilityLabel={t(header)}
      hasContentWhenUnavailable
      header={t(header)}
      iconSVG={<SvgWrapper stroke={ColorGroup.TEXT_GRAY} Svg={RouteIcon} />}
      onCollapse={onCollapse}
      status={isLoadingRouteInfo ? AccordionInfoStatus.LOADING : found}
      subtitle={
        routeInfo?.toll != null && (
          <SubtitleText color={ColorGroup.SUBTEXT_GRAY} testID="toll">
            {t(subtitle, { toll: displayCurrencyOrDash(routeInfo.toll) })}
          </SubtitleText>
        )
      }
      testID="route_map_card"
    >
      <MapRow icon={<PcMilerLogo />} onPress={openPcMiler} testID="pcmiler" title={t(pcmilerMap)} />
      <ItemBorder />
      <AppleMapsLink load={load} />
      <GoogleMapsLink load={load} />
    </AccordionItemBase>
  );
});
MapsRouteAccordionCard.displayName = 'MapsRouteAccordionCard';
