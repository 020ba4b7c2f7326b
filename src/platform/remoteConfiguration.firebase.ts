import { fetchAndActivate, getRemoteConfig, getValue } from '@react-native-firebase/remote-config';

/** Values that are no older serve without asking. Firebase's own 12 hours would keep an order to update waiting. */
const minimumFetchIntervalMillis = 300_000;

export const remoteConfiguration = {
  setDefaults(values: Record<string, string | number | boolean>) {
    getRemoteConfig().defaultConfig = values;
  },

  /** Asks for the values set at the service and puts them in force. */
  async fetchAndActivate() {
    const service = getRemoteConfig();
    service.settings = { ...service.settings, minimumFetchIntervalMillis };
    await fetchAndActivate(service);
  },

  /** The value set at the service, else the default. */
  getValue: (name: string) => getValue(getRemoteConfig(), name),
};
