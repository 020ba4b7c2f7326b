import AsyncStorage from '@react-native-async-storage/async-storage';

/** Texts under names, readable by whoever can read the phone's files. */
export const plainStore = {
  getItem: (name: string) => AsyncStorage.getItem(name),
  setItem: (name: string, text: string) => AsyncStorage.setItem(name, text),
  removeItems: (names: string[]) => AsyncStorage.multiRemove(names),
};
