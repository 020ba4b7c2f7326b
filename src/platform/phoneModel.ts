import { designName, modelId, modelName, osName, osVersion } from 'expo-device';

export const phoneModel = {
  /** The maker's own name for the model, such as "iPhone7,2". */
  id: String(modelId ?? designName ?? ''),
  name: modelName ?? '',
  system: osName ?? '',
  systemVersion: osVersion ?? '',
};
