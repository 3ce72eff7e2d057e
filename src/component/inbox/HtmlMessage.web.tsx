import { type SyntheticEvent, useEffect, useRef, useState } from 'react';
import { pageOf, sizeOf } from './html';
import type { HtmlMessageProps } from './HtmlMessage.types';

/** No script runs in there, so the app may look inside and measure. */
const sandbox = 'allow-same-origin allow-popups allow-popups-to-escape-sandbox';

export const HtmlMessage = ({ content, title }: HtmlMessageProps) => {
  const [height, setHeight] = useState(1);
  const observer = useRef<ResizeObserver>(undefined);
  useEffect(() => () => observer.current?.disconnect(), []);

  const measure = ({ currentTarget: { contentDocument: page } }: SyntheticEvent<HTMLIFrameElement>) => {
    observer.current?.disconnect();
    if (!page) return;
    // Pictures arrive later than the page.
    observer.current = new ResizeObserver(() => {
      const { offsetHeight, clientWidth, scrollWidth } = page.documentElement;
      setHeight(known => sizeOf(offsetHeight, clientWidth, scrollWidth)?.height ?? known);
    });
    observer.current.observe(page.documentElement);
  };
  return (
    <iframe
      onLoad={measure}
      referrerPolicy="no-referrer"
      sandbox={sandbox}
      srcDoc={pageOf(content)}
      // A page without a ground of its own counts on a white one, also in a dark app.
      style={{ width: '100%', height, border: 0, margin: '20px 0', backgroundColor: 'white' }}
      title={title}
    />
  );
};
