import { Platform } from 'react-native';

/** Where a phone finds the local back end: the Android emulator knows the computer under an address of its own. */
export const serverOrigin = Platform.OS === 'android' ? 'http://10.0.2.2:8080' : 'http://127.0.0.1:8080';
