/*
 * Connects a search's pins in the store with a map page running in a web view. Results flow from
 * the store to the page through calls on its handle, once the page has loaded. Taps and movements
 * come back as messages, which open the loads of a pin or remember the area now in view. Searching
 * that area dispatches a new fetch, whose pins take the same way back to the page.
 */
import isEqual from 'fast-deep-equal';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { MapWebView } from '@/component/map/MapWebView';
import type { MapPageMessage, MapPin } from '@/component/map/messages';
import type { PageHandle } from '@/component/map/pageFrame.types';
import { useDispatch, useSelector } from '@/component/ui/hooks/store';
import { CurrentLocationIcon } from '@/component/ui/icon/places';
import { useNavigation } from '@/component/ui/navigation/useNavigation';
import { Spacing } from '@/component/ui/theme/tokens';
import { T, t } from '@/i18n/t';
import type { Search } from '@/store/loadSearch/searches';
import type { GeoLoadGroup } from '@/store/mapSearch/types';
import { displayToast } from '@/store/toast/actions';
import { type Geolocation, LocationType } from '@/util/domain/region';
import { clipLatLongValue } from '@/util/location/suggestions';
import { DEFAULT_LOAD_SEARCH_RADIUS } from '@/util/location/types';
import { navigatePush } from '@/wiring/navigateUtil';
import { FABDark } from './FABDark';
import { SearchAreaButton } from './SearchAreaButton';
import { useFlightToUser } from './useFlightToUser';

/**
 * Has the fields of the page's pan and zoom message, which is stored as it comes.
 */
type Area = { lat: number; long: number; fillRadius: number };

/**
 * The page takes pins as texts: latitude 41.5, longitude -87 and count 3 become '41.5', '-87' and
 * '3'. A group without a location is dropped, as it cannot be placed.
 */
const toPins = (groups: readonly GeoLoadGroup[]): MapPin[] =>
  groups.flatMap(({ geolocation, count }): MapPin[] =>
    geolocation ? [[String(geolocation.latitude), String(geolocation.longitude), String(count)]] : [],
  );

/** A search that found nothing anywhere has its middle nowhere. */
const isSomewhere = (center?: Geolocation): center is Geolocation =>
  Boolean(center?.latitude && center.longitude);

/** Where the found loads start. A pin opens its loads, and a moved map can be searched where it is. */
export const SearchMap = ({ search: { list, map, routes } }: { search: Search }) => {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const page = useRef<PageHandle>(null);
  // Holds back drawing and the search button until the page has finished loading.
  const [isLoaded, setIsLoaded] = useState(false);
  /** What the user sees and has not searched yet. */
  const [newArea, setNewArea] = useState<Area>();
  const { pins, center, radius, isLoadingPins, didPinsFail } = useSelector(state => state[map.key]);
  const request = useSelector(state => state[list.key].listSearchRequest);

  // The result last sent to the page, kept in a ref because changing it must not cause a render.
  const drawn = useRef<unknown>(undefined);
  useEffect(() => {
    // While new pins are loading the page keeps its present drawing.
    if (!isLoaded || isLoadingPins) return;
    const tell = (text: string) => dispatch(displayToast(text, Date.now()));
    // A failure only shows a message. The drawing and the remembered result stay untouched, so
    // getting the same pins afterwards needs no redraw.
    if (didPinsFail) {
      tell(t(T.loadSearch.errorFetchingResults.subtitle));
      return;
    }
    const found = { pins, center, radius };
    // Equal results are not drawn twice, even if the store holds new objects. An empty result
    // passes on purpose, so that the user is told again that nothing was found.
    if (pins.length > 0 && isEqual(drawn.current, found)) return;
    drawn.current = found;
    const shown = pins.length > 0 ? toPins(pins) : undefined;
    page.current?.call('setSelectionBox');
    if (isSomewhere(center)) {
      const { latitude, longitude } = center;
      // A missing radius or one of 0 is replaced by the default.
      page.current?.call('drawSearchArea', shown, latitude, longitude, radius || DEFAULT_LOAD_SEARCH_RADIUS);
    } else page.current?.call('setLocations', shown);
    if (!shown) tell(t(T.loadSearch.mapError.noLoadsFound));
  }, [dispatch, isLoaded, isLoadingPins, didPinsFail, pins, center, radius]);

  // An area the user moved to belongs to the former request, so a new request discards it.
  useEffect(() => setNewArea(undefined), [request]);

  const flyToUser = useFlightToUser(page, isLoaded, radius, setNewArea);

  const take = (message: MapPageMessage) => {
    if (message.func === 'onPanZoom') setNewArea(message);
    if (message.func === 'onTap') page.current?.call('setSelectionBox');
    // What follows concerns only a tapped pin group, whose message carries the corners of its
    // bounds.
    if (message.func !== 'onTapGroup') return;
    const { minlat, minlong, maxlat, maxlong } = message;
    // The bounds go into the store before the navigation, so they are set by the time the list of
    // that pin opens.
    dispatch(
      map.actions.setMapSearchBounds({
        minLatitude: minlat,
        minLongitude: minlong,
        maxLatitude: maxlat,
        maxLongitude: maxlong,
      }),
    );
    navigatePush(navigation, routes.loadsOfPin);
    page.current?.call('setSelectionBox', minlat, minlong, maxlat, maxlong);
  };

  const search = () => {
    // Without a moved area origin is undefined and the request goes out unchanged, as when trying
    // again after a failure. Otherwise the coordinates are clipped with a precision of 2 and the
    // radius loses its fraction: 52.9 becomes 52.
    const origin = newArea && {
      type: LocationType.GEOLOCATION as const,
      geolocation: {
        latitude: clipLatLongValue(newArea.lat, 2),
        longitude: clipLatLongValue(newArea.long, 2),
      },
      radius: Math.trunc(newArea.fillRadius),
    };
    dispatch(map.actions.fetchGeoLoads(request, origin));
  };

  // The search button appears only when there is a new area, a search under way or a failure to
  // retry.
  return (
    <View style={styles.map} testID="search_map">
      <MapWebView onLoadEnd={() => setIsLoaded(true)} onMessage={take} webViewRef={page} />
      {isLoaded && (newArea || isLoadingPins || didPinsFail) && (
        <SearchAreaButton didFail={didPinsFail} isLoading={isLoadingPins} onPress={search} />
      )}
      <FABDark
        accessibilityLabel={t(T.locationPicker.options.currentLocation)}
        Icon={CurrentLocationIcon}
        onPress={flyToUser}
        style={styles.toUser}
        testID="fly_to_user"
      />
    </View>
  );
};

/**
 * The button to the user's position floats above the map instead of taking space from it.
 */
const styles = StyleSheet.create({
  map: { flex: 1 },
  toUser: { position: 'absolute', right: Spacing.ScreenSide, bottom: 30 },
});
