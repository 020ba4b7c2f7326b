import { nativeApplicationVersion } from 'expo-application';
import Constants from 'expo-constants';
import { uuid } from './hashing';
import { loadOnce } from './loadOnce';
import { phoneModel } from './phoneModel';
import { secureStore } from './secureStore';
import { TrackError } from './trackError';

/** The installed version of the app. */
export const getVersion = async () => nativeApplicationVersion ?? Constants.expoConfig?.version ?? '';

/** Names this installation of the app. Made at its first start; the phone's own identifiers stay unread. */
export const getUniqueId = loadOnce(async () => {
  const kept = await secureStore.getItem('InstallationId');
  if (kept) return kept;
  const fresh = uuid();
  secureStore.setItem('InstallationId', fresh).catch(TrackError); // for the next start; this one need not wait
  return fresh;
});

/** The maker's own name for this model of phone. */
export const getDeviceId = async () => phoneModel.id;
export const getModel = async () => phoneModel.name;
export const getSystemName = async () => phoneModel.system;
export const getSystemVersion = async () => phoneModel.systemVersion;

/** The phone in the words that the back end keeps with a customer. */
export const describePhone = async () =>
  `osPlatform: ${await getSystemName()} deviceModel: ${await getModel()} deviceVersion: ${await getSystemVersion()}`;
