/*
 * Draws a route and its stops on a map sized to the window. The page can take calls once it has
 * loaded, while the route may come earlier or later, so an effect waits for both and runs again
 * when the route changes.
 */
import { useEffect, useRef, useState } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { themedOpacity } from '@/component/ui/theme/colors';
import { useTheme } from '@/component/ui/theme/useTheme';
import { MapWebView } from './MapWebView';
import type { PageHandle } from './pageFrame.types';
import { type RouteLegs, stopsOf } from './routePoints';

type Props = { routePath?: RouteLegs; setScrollState?: (enabled: boolean) => void };

export const RouteMap = ({ routePath, setScrollState }: Props) => {
  // A window of 400 by 800 gives a map of 400 by 400; one of 1200 by 800 gives 1200 by 480.
  const window = useWindowDimensions();
  const theme = useTheme();
  const page = useRef<PageHandle>(null);
  const [hasLoaded, setHasLoaded] = useState(false);

  useEffect(() => {
    if (!hasLoaded || !routePath?.length) return;
    // The page takes one list of points, so the legs are joined in order, with longitude still
    // first; stopsOf needs the legs apart to find where each ends.
    page.current?.call('drawPath', routePath.flat());
    page.current?.call('drawStops', stopsOf(routePath));
  }, [hasLoaded, routePath]);

  // A finger on the map does not scroll the page: there must be room left beside it, also on a wide screen.
  const size = { width: window.width, height: Math.min(window.width, 0.6 * window.height) };
  return (
    <View style={[size, { opacity: themedOpacity(theme) }]} testID="route_map">
      <MapWebView
        onLoadEnd={() => setHasLoaded(true)}
        setScrollState={setScrollState}
        style={size}
        webViewRef={page}
      />
    </View>
  );
};
