/*
 * Shows how many loads start at each place as numbered discs on a Leaflet map, and reports taps as
 * areas. Each location becomes a marker whose load count lies in a shared WeakMap; single pins and
 * clusters get their icons from the same function, so both follow the count and the selected area
 * alike. New locations replace the old pins but keep the selection.
 */
import {
  divIcon,
  type FeatureGroup,
  type LatLngBounds,
  latLngBounds,
  type Map,
  type Marker,
  marker,
} from 'leaflet';
import { type MarkerCluster, MarkerClusterGroup } from 'leaflet.markercluster';
import type { MapPin } from '@/component/map/messages';

/** Fingers in gloves need more than the disc that they see. */
const TOUCH_SIZE = 44;

export const countedDisc = (count: number, className = '') =>
  divIcon({
    className: `div-icon-small ${className}`,
    html: `<span class="circle-small">${count}</span>`,
    iconSize: [TOUCH_SIZE, TOUCH_SIZE],
  });

/** The loads by where they start. Pins that would touch each other are drawn as one. */
export const createPins = (map: Map, onTap: (area: LatLngBounds) => void) => {
  const loadsAt = new WeakMap<Marker, number>();
  let selected: LatLngBounds | undefined;

  // Adds up loads, not markers: pins with 2, 3 and 1 loads make a cluster that says 6.
  const countOf = (group: readonly Marker[]) => group.reduce((sum, pin) => sum + (loadsAt.get(pin) ?? 0), 0);
  // A disc is marked only if all its pins lie in the selected area, so a cluster that straddles
  // the edge stays plain.
  const iconOf = (group: readonly Marker[]) =>
    countedDisc(
      countOf(group),
      group.every(pin => selected?.contains(pin.getLatLng())) ? 'selected-icon' : '',
    );

  // The plug-in describes itself by the types of the next Leaflet.
  const clusters = new MarkerClusterGroup({
    iconCreateFunction: (cluster: MarkerCluster) => iconOf(cluster.getAllChildMarkers()),
    clusterLabel: (cluster: MarkerCluster) => String(countOf(cluster.getAllChildMarkers())),
    // Pins that come in while the others move would stay away.
    animate: false,
    maxClusterRadius: 1.4 * TOUCH_SIZE,
    showCoverageOnHover: false,
    spiderfyOnMaxZoom: false,
    zoomToBoundsOnClick: false,
  }) as unknown as FeatureGroup & Pick<MarkerClusterGroup<Marker>, 'addLayers' | 'refreshClusters'>;
  const openCluster = ({
    layer,
    originalEvent,
  }: {
    layer?: MarkerCluster;
    originalEvent?: KeyboardEvent;
  }) => {
    // A click has no key and counts as Enter; of the key presses only Enter itself gets through.
    if (layer && (originalEvent?.key ?? 'Enter') === 'Enter') onTap(layer.getBounds());
  };
  clusters.on('clusterclick clusterkeypress', openCluster);
  map.addLayer(clusters);

  let pins: Marker[] = [];
  const createPin = (pin: MapPin): Marker[] => {
    // A location without a third value counts as one load. A value that is no finite number drops
    // the whole pin.
    const [latitude = NaN, longitude = NaN, count = 1] = pin.map(Number);
    if (![latitude, longitude, count].every(Number.isFinite)) return [];
    const created = marker([latitude, longitude]);
    // Must come before the icon is made, as the icon reads its count from here and would show 0.
    loadsAt.set(created, count);
    created.setIcon(iconOf([created]));
    created.on('click', () => onTap(latLngBounds([created.getLatLng()])));
    return [created];
  };

  return {
    set: (locations: readonly MapPin[]) => {
      clusters.clearLayers();
      pins = locations.flatMap(createPin);
      clusters.addLayers(pins);
    },
    select: (area: LatLngBounds | undefined) => {
      // Has to be set first, since both the pins and the refreshed clusters read it for their
      // icons.
      selected = area;
      pins.forEach(pin => pin.setIcon(iconOf([pin])));
      clusters.refreshClusters();
    },
  };
};
