import { useEffect, useState } from 'react';
import { Provider } from 'react-redux';
import { appConstants } from '../core/appConstants';
import { TrackError } from '../core/trackError';
import { geocoder } from '../platform/geocoder';
import { askForNotifications } from '../platform/notifications';
import { hideSplash } from '../platform/splash';
import { quietMoment } from './area';
import { ErrorScreen } from './ErrorScreen';
import { loadFonts } from './fonts';
import { Navigator } from './Navigator';
import { type Start, startUp } from './startUp';
import { store } from './store';

geocoder.init(appConstants.GoogleKey());
loadFonts().catch(TrackError);

export function App() {
  return (
    <ErrorScreen>
      <Provider store={store}>
        <Started />
      </Provider>
    </ErrorScreen>
  );
}

/** Stays empty until it is known which screen comes first. */
function Started() {
  const [start, setStart] = useState<Start>();

  useEffect(() => {
    hideSplash();
    startUp().then(setStart);
    askForNotifications().catch(TrackError);
    prepareChat().catch(TrackError);
  }, []);

  return start ? <Navigator {...start} /> : null;
}

async function prepareChat() {
  await quietMoment();
  const { freshchatInit } = await import('../features/pharmacy/freshchat');
  await freshchatInit();
}
