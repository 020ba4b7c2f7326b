import { useEffect, useState } from 'react';
import { Provider } from 'react-redux';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { appConstants } from '../core/appConstants';
import { TrackError } from '../core/trackError';
import { geocoder } from '../platform/geocoder';
import { askForNotifications } from '../platform/notifications';
import { hideSplash } from '../platform/splash';
import { ErrorScreen } from './ErrorScreen';
import { loadFonts } from './fonts';
import { Navigator } from './Navigator';
import { type Start, startUp } from './startUp';
import { store } from './store';

// A browser knows no edges that a phone's glass would hide.
const noEdges = { frame: { x: 0, y: 0, width: 0, height: 0 }, insets: { top: 0, right: 0, bottom: 0, left: 0 } };
const windowMetrics = initialWindowMetrics ?? noEdges;

geocoder.init(appConstants.GoogleKey());
loadFonts().catch(TrackError);
let start: Promise<Start> | undefined = startUp(); // doesn't wait for the first drawing

export function App() {
  return (
    <ErrorScreen>
      <SafeAreaProvider initialMetrics={windowMetrics}>
        <Provider store={store}>
          <Started />
        </Provider>
      </SafeAreaProvider>
    </ErrorScreen>
  );
}

/** Stays empty until it is known which screen comes first. */
function Started() {
  const [first, setFirst] = useState<Start>();

  useEffect(() => {
    hideSplash();
    (start ?? startUp()).then(setFirst);
    start = undefined; // after a failure the app reads anew who is signed in
    askForNotifications().catch(TrackError);
  }, []);

  return first ? <Navigator {...first} /> : null;
}
