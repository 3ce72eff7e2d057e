/*
 * Shows the map page, with a spinner until it has loaded and a retry message if its code cannot be
 * fetched. The HTML is imported on demand and given to PageFrame, whose texts come back through
 * take, are checked by readMapPageMessage and reach the parent as typed messages. The parent draws
 * on the map through webViewRef, and should wait for onLoadEnd before its first call. Touches
 * switch the scrolling of the surrounding page off and on.
 */
import { type Ref, useCallback, useEffect, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useLatest } from '@/component/ui/hooks/rendering';
import { useUrlLink } from '@/component/ui/hooks/urlLinks';
import { FullScreenMaintenanceMessage } from '@/component/ui/message/FullScreenMessage';
import { ActivityIndicator } from '@/component/ui/theme/ActivityIndicator';
import { ColorGroup, getColor, themedOpacity } from '@/component/ui/theme/colors';
import { useTheme } from '@/component/ui/theme/useTheme';
import { AppConfig } from '@/platform/config';
import { type MapPageMessage, readMapPageMessage } from './messages';
import { PageFrame } from './PageFrame';
import type { PageHandle } from './pageFrame.types';

/** The page holds a map library, which only those need who look at a map. */
const useHtml = () => {
  // Undefined until the import succeeds; PageFrame is not mounted before that, so webViewRef is
  // still empty.
  const [html, setHtml] = useState<string>();
  const [hasFailed, setHasFailed] = useState(false);
  // Serves the first attempt and the retry button. Clearing the failure first brings the spinner
  // back while the import runs again.
  const load = useCallback(() => {
    setHasFailed(false);
    import('./html').then(
      page => setHtml(page.html),
      () => setHasFailed(true),
    );
  }, []);
  useEffect(load, [load]);
  return { html, hasFailed, load };
};

type Props = {
  webViewRef: Ref<PageHandle>;
  style?: StyleProp<ViewStyle>;
  /** Lets a page around the map stand still while a finger moves the map. */
  setScrollState?: (enabled: boolean) => void;
  onLoadEnd?: () => void;
  onMessage?: (message: MapPageMessage) => void;
};

export const MapWebView = ({ webViewRef, style, setScrollState, onLoadEnd, onMessage }: Props) => {
  const theme = useTheme();
  const openLink = useUrlLink();
  const { html, hasFailed, load } = useHtml();
  const [hasLoaded, setHasLoaded] = useState(false);

  // The spinner goes when the page has loaded, not when the HTML has arrived, so there is no blank
  // stretch between the two.
  const finish = () => {
    setHasLoaded(true);
    onLoadEnd?.();
  };
  // PageFrame keeps one listener while the parent may pass a new onMessage on each render;
  // useLatest lets that listener reach the current one. Unreadable texts are dropped, and a tap on
  // the site link is answered here, without reaching onMessage.
  const take = useLatest((text: unknown) => {
    const message = readMapPageMessage(text);
    if (message?.func === 'onTapSite') openLink(AppConfig.MapSite, AppConfig.MapSite)();
    else if (message) onMessage?.(message);
  });
  // Runs on cancel as well as on end: if the system takes over the touch, no end follows, and the
  // page around the map would stay locked.
  const letScroll = () => setScrollState?.(true);

  if (hasFailed) return <FullScreenMaintenanceMessage onButtonPress={load} />;
  return (
    <View
      onTouchCancel={letScroll}
      onTouchEnd={letScroll}
      onTouchStart={() => setScrollState?.(false)}
      style={[styles.map, { opacity: themedOpacity(theme) }, style]}
      testID="map_web_view"
    >
      {html !== undefined && <PageFrame html={html} onLoadEnd={finish} onText={take} ref={webViewRef} />}
      {!hasLoaded && (
        <View pointerEvents="none" style={styles.cover}>
          <ActivityIndicator color={getColor(theme, ColorGroup.MAIN_ORANGE)} size="large" />
        </View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  map: { flex: 1 },
  cover: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
