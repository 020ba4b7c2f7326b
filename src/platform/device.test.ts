import AsyncStorage from '@react-native-async-storage/async-storage';
import { getUniqueId } from './device';

test('an installation whose key is lost gets a new name', async () => {
  await AsyncStorage.setItem('secure:InstallationId', btoa('sealed with the key of a former phone'));
  expect(await getUniqueId()).toMatch(/^[\da-f-]{36}$/);
});
