import type { WebPageProps } from './webPage.types';

export const WebPage = ({ url, title }: WebPageProps) => (
  <iframe
    referrerPolicy="no-referrer"
    sandbox="allow-scripts allow-same-origin allow-popups"
    src={url}
    // A page without a ground of its own counts on a white one, also in a dark app.
    style={{ border: 0, flex: 1, width: '100%', backgroundColor: 'white' }}
    title={title}
  />
);
