import AsyncStorage from '@react-native-async-storage/async-storage';
import { withPageMemory } from './pageMemory';

/** Texts under names, readable by whoever can read the phone's files. */
export const plainStore = withPageMemory({
  getItem: (name) => AsyncStorage.getItem(name),
  setItem: (name, text) => AsyncStorage.setItem(name, text),
  removeItems: (names) => AsyncStorage.multiRemove(names),
});
