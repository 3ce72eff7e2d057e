import type { WebPageProps } from './webPage.types';

export const WebPage = ({ url, title }: WebPageProps) => (
  <iframe
    referrerPolicy="no-referrer"
    sandbox="allow-scripts allow-same-origin allow-popups"
    src={url}
    style={{ border: 0, flex: 1, width: '100%' }}
    title={title}
  />
);
