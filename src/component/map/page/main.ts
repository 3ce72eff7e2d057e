import 'leaflet/dist/leaflet.css';
import './page.css';
import type { MapPageFunctions } from '@/component/map/messages';
import { createTvxApi } from './tvxApi';
import type { Post, ViewSettings } from './view';

declare global {
  interface Window {
    /** The service: a tile address without a host is below it. */
    MAPBASEROOT: string;
    MAP_SETTINGS: ViewSettings;
    ReactNativeWebView?: { postMessage: (text: string) => void };
  }
}

const post: Post = message => {
  const text = JSON.stringify(message);
  // What is told is no secret: the frame cannot know the address of the page around it.
  if (window.ReactNativeWebView) window.ReactNativeWebView.postMessage(text);
  else window.parent.postMessage(text, '*');
};

const start = (element: HTMLElement) => {
  const { tiles, site } = window.MAP_SETTINGS;
  const tilesAddress = tiles && !/^https?:/.test(tiles) ? `${window.MAPBASEROOT}/${tiles}` : tiles;
  const TVXAPI = createTvxApi(element, { tiles: tilesAddress, site }, post);
  const functions: MapPageFunctions = {
    setLocations: TVXAPI.setLocations,
    flyTo: TVXAPI.flyTo,
    jumpTo: TVXAPI.jumpTo,
    setUserPosition: TVXAPI.setUserPosition,
    setResultRadius: TVXAPI.setResultRadius,
    setSelectionBox: TVXAPI.setSelectionBox,
    drawSearchArea: (locations, lat, long, radius) => {
      TVXAPI.setLocations(locations);
      TVXAPI.flyTo(lat, long, radius);
      TVXAPI.setResultRadius(lat, long, radius);
    },
    drawPath: TVXAPI.setRoutePath,
    drawStops: TVXAPI.setStopLocations,
  };
  // A phone runs the calls in here, a browser sends them.
  Object.assign(window, functions, { TVXAPI });
  window.addEventListener('message', ({ source, data }: MessageEvent<unknown>) => {
    if (source !== window.parent || !Array.isArray(data)) return;
    const [name, ...inputs] = data as [keyof MapPageFunctions, ...never[]];
    if (Object.hasOwn(functions, name)) (functions[name] as (...inputs: never[]) => void)(...inputs);
  });
};

// A link must never take the place of the map.
document.addEventListener('click', event => {
  if (!(event.target instanceof Element) || !event.target.closest('a[target], a[href^="http"]')) return;
  event.preventDefault();
  post({ func: 'onTapSite' });
});

const element = document.getElementById('map');
if (element) start(element);
