/*
 * Draws the HTML page in a native web view and links it to the app in both directions. Calls
 * through the ref are turned into JavaScript statements and injected, and texts posted by the page
 * go to onText. On Android it first asks the system whether web pages can be drawn at all, showing
 * a loading page meanwhile and, if not, a message with a button to the store.
 */
import { hasPlatformFeatureAsync } from 'expo-device';
import { useEffect, useImperativeHandle, useRef, useState } from 'react';
import { WebView } from 'react-native-webview';
import { useUrlLink } from '@/component/ui/hooks/urlLinks';
import { LoadingPage } from '@/component/ui/layout/LoadingPage';
import { FullScreenErrorMessage } from '@/component/ui/message/FullScreenMessage';
import { ColorGroup, getColor } from '@/component/ui/theme/colors';
import { useTheme } from '@/component/ui/theme/useTheme';
import { T, t } from '@/i18n/t';
import { Device } from '@/platform/device';
import type { PageFrameProps } from './pageFrame.types';
import { statementOf } from './statement';

const SYSTEM_WEB_VIEW = 'market://details?id=com.google.android.webview';

const { title, subtitle, download } = T.loadSearch.mapError;

/** Android lets the user remove what draws web pages; nothing is known until the system has answered. */
const useHasWebView = () => {
  // True on iOS at once. Elsewhere false || undefined gives undefined, not false, so the error
  // does not flash up before the system has answered.
  const [hasWebView, setHasWebView] = useState<boolean | undefined>(Device.isiOS || undefined);
  useEffect(() => {
    if (Device.isiOS) return;
    // A failed query counts as a missing web view, so the user gets the message instead of endless
    // loading.
    hasPlatformFeatureAsync('android.software.webview').then(setHasWebView, () => setHasWebView(false));
  }, []);
  return hasWebView;
};

export const PageFrame = ({ html, ref, onLoadEnd, onText }: PageFrameProps) => {
  const webView = useRef<WebView>(null);
  const hasWebView = useHasWebView();
  const openLink = useUrlLink();
  const backgroundColor = getColor(useTheme(), ColorGroup.BLACK_WHITE);
  useImperativeHandle(
    ref,
    () => ({
      // For call('setSelectionBox') the page runs "setSelectionBox(); true;". The closing true
      // gives the script a plain result, as the library asks for. Before the web view is mounted
      // the call is dropped without an error.
      call: (...call) => webView.current?.injectJavaScript(`${statementOf(call)} true;`),
    }),
    [],
  );

  // The hooks above must run on each render, so these returns come after them.
  if (hasWebView === undefined) return <LoadingPage />;
  if (!hasWebView) {
    return (
      <FullScreenErrorMessage
        buttonLabel={t(download)}
        onButtonPress={openLink(SYSTEM_WEB_VIEW, 'Google Play')}
        style={{ backgroundColor }}
        subtitle={t(subtitle)}
        title={t(title)}
      />
    );
  }
  // The whitelist admits each address so that the check above it decides: an address outside the
  // list would be handed to the system to open instead.
  return (
    <WebView
      onLoadEnd={onLoadEnd}
      onMessage={({ nativeEvent }) => onText(nativeEvent.data)}
      // Whatever else is asked for would take the place of the map.
      onShouldStartLoadWithRequest={({ url }) => url.startsWith('about:')}
      originWhitelist={['*']}
      ref={webView}
      setSupportMultipleWindows={false}
      source={{ html }}
    />
  );
};
