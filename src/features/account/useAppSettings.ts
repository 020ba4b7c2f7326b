import { useState } from 'react';
import { Platform } from 'react-native';
import { dBConstants } from '../../core/dBConstants';
import { errorConstants } from '../../core/errorConstants';
import { Utility } from '../../core/Utility';
import { sensor } from '../../platform/biometrics';
import { openPositionSettings } from '../../platform/position';
import { TrackError } from '../../platform/trackError';
import { type Outcome, useAction } from '../../shell/useAction';
import { useReading } from '../../shell/useReading';
import { LocationUtils, RequestLocationUtils, requestResolutionSettings } from '../location/mapRegion';
import { locationTexts } from '../location/texts';
import { forCustomer } from './customer';
import { accountTexts } from './texts';

const { IsBiometric, IsQuickAccess, IsShake, IsLocation } = dBConstants;

type Settings = { biometrics: boolean; quickAccess: boolean; shake: boolean; location: boolean };

const stored = async (): Promise<Omit<Settings, 'location'>> => ({
  biometrics: (await Utility.getSecureValue(IsBiometric)) === true,
  quickAccess: (await Utility.getJsonValue(IsQuickAccess)) === true,
  shake: (await Utility.getJsonValue(IsShake)) === true,
});

/** Whether the phone reads a finger or a face. One that can't tell keeps the switch. */
const hasSensor = () =>
  sensor().then(
    ({ kind }) => kind !== null,
    (error) => {
      TrackError(error);
      return true;
    },
  );

/** The switches that lie on the phone. They count once they are saved. */
export function useAppSettings() {
  const { start, feedback } = useAction();
  const [settings, setSettings] = useState<Settings>({
    biometrics: false,
    quickAccess: false,
    shake: false,
    location: false,
  });
  const [isChanged, setIsChanged] = useState(false);
  const { value: canUseBiometrics = true } = useReading('app settings', async () => {
    const [isThere, read, location] = await Promise.all([hasSensor(), stored(), LocationUtils()]);
    setSettings({ ...read, location });
    return isThere;
  });

  const change = (changes: Partial<Settings>) => {
    setSettings((before) => ({ ...before, ...changes }));
    setIsChanged(true);
  };

  const save = async () => {
    const { location, ...wanted } = settings;
    await Utility.setValue(IsQuickAccess, wanted.quickAccess);
    await Utility.setValue(IsShake, wanted.shake);
    await Utility.setValue(IsLocation, location);
    await Utility.setSecureValue(IsBiometric, wanted.biometrics);
    const kept = { ...(await stored()), location: await Utility.getValue(IsLocation) };
    const isKept = (Object.keys(settings) as (keyof Settings)[]).every((name) => kept[name] === settings[name]);
    return isKept ? { message: accountTexts.SettingsUpdated, isGood: true } : errorConstants.TryAgain;
  };

  const allowLocation = async (): Promise<string | Outcome | undefined> => {
    requestResolutionSettings();
    const wasAllowed = await LocationUtils();
    const isAllowed = wasAllowed || (await RequestLocationUtils()) === 'granted' || (await LocationUtils());
    if (isAllowed && !wasAllowed) change({ location: true });
    else if (Platform.OS === 'web') {
      return isAllowed ? { message: accountTexts.LocationIsOn, isGood: true } : locationTexts.AllowInBrowser;
    } else await openPositionSettings();
    return undefined;
  };

  return {
    settings,
    isChanged,
    canUseBiometrics,
    switchBiometrics: () => change({ biometrics: !settings.biometrics }),
    switchQuickAccess: () => change({ quickAccess: !settings.quickAccess }),
    allowLocation: () => start(allowLocation),
    // They open the account and the card of the customer who signed in last: no visitor decides on that.
    save: forCustomer(() => start(save)),
    feedback,
  };
}
