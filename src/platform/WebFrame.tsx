import { WebView } from 'react-native-webview';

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

/** Shows pages of the web, and follows where their links and forms lead. Fills its place. */
export const WebFrame = ({ url, headers, onAddress, onLoadEnd, onFailure }: WebFrameProps) => (
  <WebView
    source={{ uri: url, headers }}
    cacheEnabled={false}
    setSupportMultipleWindows={false}
    onNavigationStateChange={(state) => onAddress?.(state.url)}
    onLoad={onLoadEnd}
    onError={onFailure}
    onRenderProcessGone={onFailure}
    onContentProcessDidTerminate={onFailure}
  />
);
