import { type FitBoundsOptions, latLng, type LatLngBounds, map as createMap, tileLayer } from 'leaflet';
import type { MapPageMessage } from '@/component/map/messages';

export type Post = (message: MapPageMessage) => void;

export type ViewSettings = {
  /** Where the pictures of the ground are; without them it stays plain. */
  tiles?: string;
  /** Whoever made them. */
  site?: string;
};

export const METRES_PER_MILE = 1609.344;
const NORTH_AMERICA: [lat: number, long: number] = [39.5, -96.5];

/** Of what is in view, so that a search of it does not zoom out. */
const SEARCHED = 0.97;

export const areaAround = (lat: number, long: number, radius: number): LatLngBounds =>
  latLng(lat, long).toBounds(2 * radius * METRES_PER_MILE);

/** The ground, and where on it the user looks. Only his own moves are told. */
export const createView = (element: HTMLElement, { tiles, site }: ViewSettings, post: Post) => {
  const map = createMap(element, {
    center: NORTH_AMERICA,
    zoom: 3,
    minZoom: 2,
    maxZoom: 16,
    zoomSnap: 0.5,
    trackResize: false,
    worldCopyJump: true,
  });
  const makerLink = site && `<a href="${encodeURI(site)}">${new URL(site).host}</a>`;
  map.attributionControl.setPrefix(makerLink || false);
  if (tiles) tileLayer(tiles).addTo(map);

  /** Where the app wants the map to be, until the user moves it. */
  let wanted: { area: LatLngBounds; room?: FitBoundsOptions } | undefined = {
    area: areaAround(...NORTH_AMERICA, 1500),
  };
  let hasUserTouched = false;

  const goTo = (area: LatLngBounds, isAnimated: boolean, room?: FitBoundsOptions) => {
    const { x, y } = map.getSize();
    hasUserTouched = false;
    wanted = { area, room };
    // Nothing fits into a map that is not shown yet.
    if (x === 0 || y === 0) return;
    if (isAnimated) map.flyToBounds(area, { ...room, duration: 0.8 });
    else map.fitBounds(area, { ...room, animate: false });
  };

  for (const type of ['pointerdown', 'wheel', 'keydown']) {
    element.addEventListener(type, () => (hasUserTouched = true), { capture: true, passive: true });
  }
  map.on('moveend', () => {
    if (!hasUserTouched) return;
    wanted = undefined;
    const middle = map.getCenter();
    const bounds = map.getBounds();
    const metres = Math.min(
      middle.distanceTo([middle.lat, bounds.getEast()]),
      middle.distanceTo([bounds.getNorth(), middle.lng]),
    );
    const { lat, lng } = middle.wrap();
    post({ func: 'onPanZoom', lat, long: lng, fillRadius: (metres / METRES_PER_MILE) * SEARCHED });
  });

  new ResizeObserver(([entry]) => {
    if (!entry?.contentRect.width || !entry.contentRect.height) return;
    const before = hasUserTouched;
    hasUserTouched = false;
    map.invalidateSize({ animate: false, pan: false });
    if (wanted) goTo(wanted.area, false, wanted.room);
    hasUserTouched = before;
  }).observe(element);

  return { map, goTo };
};
