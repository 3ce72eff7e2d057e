/*
 * Offers the calls with which the app draws on the map and moves it, and posts taps back. The view
 * is created first, since the pins and the five shape layers are added to its map. Each shape call
 * builds a fresh list of shapes for its own layer, and an empty list wipes that layer. Missing
 * coordinates become NaN, so a call without arguments clears the drawing.
 */
import {
  circle,
  circleMarker,
  featureGroup,
  type FitBoundsOptions,
  latLngBounds,
  type LatLngTuple,
  type Layer,
  marker,
  polyline,
  rectangle,
} from 'leaflet';
import type { MapPin, PathPoint, StopPoint } from '@/component/map/messages';
import { countedDisc, createPins } from './pins';
import { areaAround, createView, METRES_PER_MILE, type Post, type ViewSettings } from './view';

const GREEN = '#078624';
const ORANGE = '#dc940a';
const BLUE = '#0a7386';
const WHITE = '#ffffff';

/** Pixels. The zoom buttons lie at the left. */
const aroundStops = { paddingTopLeft: [80, 24], paddingBottomRight: [24, 24] } satisfies FitBoundsOptions;

/**
 * Number.isFinite converts nothing, so null, NaN and numeric strings all count as unknown.
 */
const areKnown = (...values: readonly number[]) => values.every(Number.isFinite);

/** Draws on the map. Each call replaces what the same one drew before, or takes it away. */
export const createTvxApi = (element: HTMLElement, settings: ViewSettings, post: Post) => {
  const { map, goTo } = createView(element, settings, post);
  map.on('click', () => post({ func: 'onTap' }));
  const pins = createPins(map, area =>
    post({
      func: 'onTapGroup',
      minlat: area.getSouth(),
      minlong: area.getWest(),
      maxlat: area.getNorth(),
      maxlong: area.getEast(),
    }),
  );

  /** Keeps its place below what is created after it. */
  const createLayer = () => {
    // Each layer has a group of its own, so clearing one drawing leaves the others alone.
    const drawn = featureGroup().addTo(map);
    return (shapes: readonly Layer[]) => {
      drawn.clearLayers();
      shapes.forEach(shape => drawn.addLayer(shape));
    };
  };
  const showRadius = createLayer();
  const showBox = createLayer();
  const showPath = createLayer();
  const showStops = createLayer();
  const showUser = createLayer();

  return {
    setLocations: (locations: readonly MapPin[] = []) => pins.set(locations),
    flyTo: (lat: number, long: number, radius: number) => {
      // An unknown value leaves the map where it is.
      if (areKnown(lat, long, radius)) goTo(areaAround(lat, long, radius), true);
    },
    jumpTo: (lat: number, long: number, radius: number, animate = false) => {
      if (areKnown(lat, long, radius)) goTo(areaAround(lat, long, radius), animate);
    },
    setUserPosition: (lat = NaN, long = NaN) => {
      const look = {
        radius: 8,
        weight: 3,
        color: WHITE,
        fillColor: BLUE,
        fillOpacity: 1,
        interactive: false,
      };
      showUser(areKnown(lat, long) ? [circleMarker([lat, long], look)] : []);
    },
    setResultRadius: (lat = NaN, long = NaN, radius = NaN) => {
      // The app gives miles and circle wants metres: 50 miles become 80467.2. The user's dot is a
      // circleMarker instead, whose radius is in pixels and stays the same at any zoom.
      const look = { radius: radius * METRES_PER_MILE, weight: 2, color: GREEN, fillOpacity: 0.08 };
      showRadius(areKnown(lat, long, radius) ? [circle([lat, long], { ...look, interactive: false })] : []);
    },
    setSelectionBox: (minLat = NaN, minLong = NaN, maxLat = NaN, maxLong = NaN) => {
      // The same box is drawn and handed to the pins, so the marked discs match the rectangle.
      // Without a box the selection ends too.
      const box = areKnown(minLat, minLong, maxLat, maxLong)
        ? latLngBounds([minLat, minLong], [maxLat, maxLong])
        : undefined;
      showBox(box ? [rectangle(box, { weight: 2, color: ORANGE, interactive: false })] : []);
      pins.select(box);
    },
    setRoutePath: (points: readonly PathPoint[]) => {
      // Path points come with the longitude first and Leaflet wants the latitude first: [-96.5,
      // 39.5] turns into [39.5, -96.5]. Stops already have the latitude first.
      const path = points.flatMap(([long = NaN, lat = NaN]): LatLngTuple[] =>
        areKnown(lat, long) ? [[lat, long]] : [],
      );
      showPath(path.length > 0 ? [polyline(path, { weight: 5, color: GREEN, interactive: false })] : []);
      // An empty path has no bounds to fit, so it only wipes the line and the view stays.
      if (path.length > 0) goTo(latLngBounds(path), false, aroundStops);
    },
    setStopLocations: (points: readonly StopPoint[]) =>
      showStops(
        points
          .filter(([lat, long]) => areKnown(lat, long))
          .map(([lat, long], index) =>
            marker([lat, long], { icon: countedDisc(index + 1), interactive: false }),
          ),
      ),
  };
};
