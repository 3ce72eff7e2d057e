import { useEffect, useImperativeHandle, useRef } from 'react';
import { T, t } from '@/i18n/t';
import type { PageFrameProps } from './pageFrame.types';

/** The page runs without rights to the app around it: the two only send each other messages. */
export const PageFrame = ({ html, ref, onLoadEnd, onText }: PageFrameProps) => {
  const frame = useRef<HTMLIFrameElement>(null);

  // The frame has no address that could be named here.
  useImperativeHandle(
    ref,
    () => ({
      call: (...call) => frame.current?.contentWindow?.postMessage(call, '*'),
    }),
    [],
  );

  useEffect(() => {
    const listen = ({ source, data }: MessageEvent<unknown>) => {
      if (source !== null && source === frame.current?.contentWindow) onText(data);
    };
    window.addEventListener('message', listen);
    return () => window.removeEventListener('message', listen);
  }, [onText]);

  return (
    <iframe
      onLoad={onLoadEnd}
      ref={frame}
      sandbox="allow-scripts"
      srcDoc={html}
      style={style}
      title={t(T.common.viewKeys.map)}
    />
  );
};

const style = { width: '100%', height: '100%', border: 0 };
