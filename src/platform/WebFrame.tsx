import { requireNativeModule } from 'expo';
import { useEffect, useEffectEvent, useState } from 'react';
import { Platform } from 'react-native';
import { WebView } from 'react-native-webview';
import { openLink } from './links';
import { isWebAddress } from './openable';
import { TrackError } from './trackError';

export type WebFrameProps = {
  /** A web address. */
  url: string;
  /** Go with the request for the first page. */
  headers?: Record<string, string>;
  /** Each address that the frame comes to. Some are told several times. */
  onAddress?: (address: string) => void;
  /** A page has loaded. */
  onLoadEnd?: () => void;
  /** A page could not be had, or has broken down. */
  onFailure?: () => void;
};

/** Kinds of address that a page shows in itself; all others belong to the phone, such as the dialler's. */
const belongsToPage = /^(https?|about|blob|data):/i;

function leadOn(address: string) {
  if (belongsToPage.test(address)) return true;
  openLink(address).catch(TrackError);
  return false;
}

/** What pages have stored on Android, where `incognito` only takes their cookies away (modules/page-storage). */
const pageStorage = () => requireNativeModule<{ clear: () => Promise<void> }>('PageStorage');

/** Shows pages of the web, and follows where their links and forms lead. Fills its place. */
export function WebFrame({ url, headers, onAddress, onLoadEnd, onFailure }: WebFrameProps) {
  const [opened, setOpened] = useState<{ uri: string }>();
  const [isClean, setIsClean] = useState(Platform.OS !== 'android');

  const clean = useEffectEvent(async () => {
    try {
      await pageStorage().clear();
      setIsClean(true);
    } catch (error) {
      TrackError(error);
      onFailure?.();
    }
  });
  useEffect(() => {
    if (!isClean) clean();
  }, [isClean]);

  if (!isClean) return null;
  return (
    <WebView
      source={opened ?? { uri: url, headers }}
      incognito // whoever signs in on a page isn't left signed in for the next customer
      cacheEnabled={false}
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={(request) => leadOn(request.url)}
      // What a page would open beside itself takes its place; a script has no business there.
      onOpenWindow={({ nativeEvent: { targetUrl } }) => isWebAddress(targetUrl) && setOpened({ uri: targetUrl })}
      onNavigationStateChange={(state) => onAddress?.(state.url)}
      onLoad={onLoadEnd}
      onError={onFailure}
      onRenderProcessGone={onFailure}
      onContentProcessDidTerminate={onFailure}
    />
  );
}
