import { useEffect, useEffectEvent, useRef } from 'react';
import type { WebFrameProps } from './WebFrame';

/**
 * A browser tells where a frame is only while it shows pages of the app's own origin, as the local back end's are; of any
 * other it says no more than that it has loaded.
 */
export function WebFrame({ url, headers, onAddress, onLoadEnd, onFailure }: WebFrameProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const isOwn = new URL(url, window.location.href).origin === window.location.origin;
  const sent = isOwn && headers ? JSON.stringify(headers) : undefined;

  const fail = useEffectEvent(() => onFailure?.());
  const onLoad = () => {
    const address = addressOf(frame.current);
    if (address === 'about:blank') return;
    if (address) onAddress?.(address);
    if (address || !isOwn) onLoadEnd?.();
    else onFailure?.(); // the browser's own page about it has another origin
  };

  useEffect(() => {
    const shown = frame.current;
    if (!sent || !shown) return;
    const stop = new AbortController();
    writePage(shown, url, { headers: JSON.parse(sent), signal: stop.signal }).catch(() => {
      if (!stop.signal.aborted) fail();
    });
    return () => stop.abort();
  }, [url, sent]);

  return (
    <iframe
      ref={frame}
      title="Web page"
      src={sent ? undefined : url}
      onLoad={onLoad}
      style={{ flex: 1, width: '100%', border: 0 }}
    />
  );
}

function addressOf(frame: HTMLIFrameElement | null) {
  try {
    return frame?.contentWindow?.location.href;
  } catch {
    return undefined;
  }
}

/** A frame sends no headers, so the app fetches the page with them and writes it there. */
async function writePage(frame: HTMLIFrameElement, url: string, request: RequestInit) {
  const answer = await fetch(url, { ...request, cache: 'no-store' });
  const text = await answer.text();
  const page = frame.contentDocument;
  page?.open();
  frame.contentWindow?.history.replaceState(null, '', answer.url);
  page?.write(text);
  page?.close();
}
