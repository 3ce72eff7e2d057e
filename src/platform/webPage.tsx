import { WebView } from 'react-native-webview';
import type { WebPageProps } from './webPage.types';

/** A page of the web inside of a screen. It gets no way into the app. */
export const WebPage = ({ url, title, fallback }: WebPageProps) => (
  <WebView
    accessibilityLabel={title}
    originWhitelist={['https://*', 'http://*']}
    renderError={() => fallback}
    source={{ uri: url }}
  />
);
