import Constants from 'expo-constants';

/** On the web page the browser stands for the phone. */
export const phoneModel = {
  id: 'browser',
  name: Constants.deviceName ?? '',
  system: 'Web',
  systemVersion: navigator.userAgent.match(/(?:Chrome|Firefox|Version)\/([\d.]+)/)?.[1] ?? '',
};
