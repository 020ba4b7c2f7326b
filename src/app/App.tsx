import { useEffect, useState } from 'react';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { appConstants } from '../core/appConstants';
import { dBConstants } from '../core/dBConstants';
import { store } from '../core/store';
import { reportCrashes } from '../platform/crash';
import { geocoder } from '../platform/geocoder';
import { askForNotifications } from '../platform/notifications';
import { restartOnChange } from '../platform/otherTabs';
import { hideSplash } from '../platform/splash';
import { TrackError } from '../platform/trackError';
import { loadFonts } from '../shell/fonts';
import { ErrorScreen } from './ErrorScreen';
import { Navigator } from './Navigator';
import { type Start, startUp } from './startUp';

// A browser knows no edges that a phone's glass would hide.
const noEdges = { frame: { x: 0, y: 0, width: 0, height: 0 }, insets: { top: 0, right: 0, bottom: 0, left: 0 } };
const windowMetrics = initialWindowMetrics ?? noEdges;

reportCrashes();
geocoder.init(appConstants.GoogleKey());
const fonts = loadFonts().catch(TrackError);
restartOnChange(dBConstants.IsLoggedIn); // what a tab shows must never belong to another customer than its requests
startUp(); // doesn't wait for the first drawing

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
    // An iPhone keeps the face in which it first drew a text.
    Promise.all([startUp(), fonts]).then(([start]) => setFirst(start));
    startUp.forget(); // after a failure the app reads anew who is signed in
    askForNotifications().catch(TrackError);
  }, []);

  return first ? <Navigator {...first} /> : null;
}
