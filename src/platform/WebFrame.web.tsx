import { useEffect, useEffectEvent, useRef } from 'react';
import { pageOpens } from './framedPages.web';
import type { WebFrameProps } from './WebFrame';

/** How long the first page may take. */
const patience = 60_000;

/**
 * What the pages store lies apart from what the browser keeps, and ends with the page around them: whoever signs in on
 * one isn't left signed in for the next customer. Only Chromium and its kin know this word.
 */
const apart = { credentialless: '' };

/**
 * A browser tells where a frame is only while it shows pages of the app's own origin, as the local back end's are; of any
 * other it says no more than that it has loaded.
 */
export function WebFrame({ url, headers, onAddress, onLoadEnd, onFailure }: WebFrameProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const isOwn = new URL(url, window.location.href).origin === window.location.origin;
  const sent = isOwn && headers ? JSON.stringify(headers) : undefined;

  const waiting = useRef<ReturnType<typeof setTimeout>>(undefined);

  const fail = useEffectEvent(() => onFailure?.());
  const onLoad = () => {
    const address = addressOf(frame.current);
    if (address === 'about:blank') return;
    clearTimeout(waiting.current);
    if (address) onAddress?.(address);
    if (address || !isOwn) onLoadEnd?.();
  };

  // Not every browser says that a page could not be had. Its own page about it has another origin.
  useEffect(() => {
    pageOpens();
    waiting.current = setTimeout(() => fail(), patience);
    const look = setInterval(() => isOwn && !addressOf(frame.current) && fail(), 1000);
    return () => {
      clearTimeout(waiting.current);
      clearInterval(look);
    };
  }, [isOwn]);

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
      {...apart}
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
