/*
 * Shows an HTML message in a web view that grows to the height of its content. The injected script
 * posts the page's measures once it has loaded, readSize checks them, and the state sets the
 * height and lets only a wide page scroll.
 */
import { useState } from 'react';
import { WebView } from 'react-native-webview';
import { useUrlLink } from '@/component/ui/hooks/urlLinks';
import { ActivityIndicator } from '@/component/ui/theme/ActivityIndicator';
import { isRecord } from '@/util/misc/values';
import { pageOf, type PageSize, sizeOf } from './html';
import type { HtmlMessageProps } from './HtmlMessage.types';

/** Ours, and the only one that runs: the page's own are refused by its policy. */
const measure = `(() => {
  const { body } = document;
  const style = getComputedStyle(body);
  window.ReactNativeWebView.postMessage(JSON.stringify({
    height: body.clientHeight + parseInt(style.marginTop) + parseInt(style.marginBottom),
    width: body.clientWidth,
    contentWidth: body.scrollWidth,
  }));
})();
true;`;

/**
 * Text that is no JSON, no object or without a positive height gives undefined, and the caller
 * keeps the size it knows. Height 320, width 360 and contentWidth 500 give height 320 and isWide
 * true.
 */
const readSize = (text: string): PageSize | undefined => {
  try {
    const told: unknown = JSON.parse(text);
    return isRecord(told) ? sizeOf(told.height, told.width, told.contentWidth) : undefined;
  } catch {
    return undefined;
  }
};

const outsideLink = /^(https?|mailto|tel):/i;

export const HtmlMessage = ({ content, title }: HtmlMessageProps) => {
  const openLink = useUrlLink();
  const [size, setSize] = useState<PageSize>({ height: 1, isWide: false });
  return (
    <WebView
      accessibilityLabel={title}
      bounces={false}
      domStorageEnabled={false}
      injectedJavaScript={measure}
      onMessage={({ nativeEvent }) => setSize(known => readSize(nativeEvent.data) ?? known)}
      onShouldStartLoadWithRequest={({ url }) => {
        // The message itself can load under about:blank, so refusing that would leave the view
        // empty. Any other address never loads in here: web, mail and phone links open outside,
        // the rest do nothing.
        if (url.startsWith('about:')) return true;
        if (outsideLink.test(url)) openLink(url, 'browser')();
        return false;
      }}
      originWhitelist={['*']}
      renderLoading={() => <ActivityIndicator />}
      scrollEnabled={size.isWide}
      setSupportMultipleWindows={false}
      source={{ html: pageOf(content) }}
      startInLoadingState
      style={{ height: size.height, flex: 0, marginVertical: 20 }}
    />
  );
};
