import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import {
  CameraType,
  type ImagePickerAsset,
  type ImagePickerResult,
  launchCameraAsync,
  launchImageLibraryAsync,
  requestCameraPermissionsAsync,
} from 'expo-image-picker';
import { isDevice } from 'expo-device';
import { PermissionsAndroid, Platform, type Rationale } from 'react-native';

export type Photo = {
  /** Where a picture finds it while the app runs. */
  address: string;
  /** The same as bare Base64, a JPEG. */
  base64: string;
};

/** A photo as it was taken. `readPhoto` makes one of it that can be sent. */
export type TakenPhoto = ImagePickerAsset;

/** Why there is no photo. "postponed": the customer would rather be asked for the camera later. */
export type NoPhoto = 'cancelled' | 'postponed' | 'refused' | 'unavailable';

async function cameraHindrance(rationale: Rationale): Promise<NoPhoto | undefined> {
  if (Platform.OS === 'ios' && isDevice === false) return 'unavailable'; // a simulator's camera would end the app
  if (Platform.OS !== 'android') return (await requestCameraPermissionsAsync()).granted ? undefined : 'refused';
  const answer = await PermissionsAndroid.request(PermissionsAndroid.PERMISSIONS.CAMERA, rationale);
  if (answer === PermissionsAndroid.RESULTS.GRANTED) return undefined;
  return answer === PermissionsAndroid.RESULTS.DENIED ? 'postponed' : 'refused';
}

const chosenIn = ({ assets }: ImagePickerResult): TakenPhoto | NoPhoto => assets?.[0] ?? 'cancelled';

/**
 * Opens the phone's camera. A browser on a phone does so too, on a computer it asks for a file. `rationale` is what
 * Android says when it asks for the permission once more.
 */
export async function takePhoto(rationale: Rationale): Promise<TakenPhoto | NoPhoto> {
  const hindrance = await cameraHindrance(rationale);
  if (hindrance) return hindrance;
  try {
    return chosenIn(await launchCameraAsync({ mediaTypes: 'images', quality: 1, cameraType: CameraType.back }));
  } catch (error) {
    const { code } = error as { code?: string };
    if (code === 'ERR_MISSING_ACTIVITY_TO_HANDLE_INTENT') return 'unavailable';
    if (code === 'ERR_USER_REJECTED_PERMISSIONS' || code === 'ERR_MISSING_CAMERA_PERMISSION') return 'refused';
    throw error;
  }
}

/** Opens the photos on the phone. */
export const choosePhoto = async () => chosenIn(await launchImageLibraryAsync({ mediaTypes: 'images', quality: 1 }));

/** The photo as it can be sent: whole and upright, and no larger than `box`. Fails when the file is no picture. */
export async function readPhoto({ uri, width, height }: TakenPhoto, box: { width: number; height: number }) {
  const photo = ImageManipulator.manipulate(uri);
  const scale = Math.min(box.width / width, box.height / height);
  if (scale < 1) photo.resize({ width: Math.floor(width * scale), height: Math.floor(height * scale) });
  const drawn = await photo.renderAsync();
  const { uri: address, base64 } = await drawn.saveAsync({ base64: true, compress: 1, format: SaveFormat.JPEG });
  photo.release();
  drawn.release();
  if (!base64) throw new Error('The photo is empty');
  return { address, base64 } satisfies Photo;
}
