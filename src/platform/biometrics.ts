export type Sensor = {
  /** The phone can check its user, by its own PIN or pattern too. */
  available: boolean;
  /** What the sensor reads; null when no finger or face is set up. */
  kind: 'Fingerprint' | 'Face' | null;
};

// Loaded when somebody first asks for a sensor.
const authentication = () => require('expo-local-authentication') as typeof import('expo-local-authentication');

export async function sensor(): Promise<Sensor> {
  const phone = authentication();
  const level = await phone.getEnrolledLevelAsync();
  if (level === phone.SecurityLevel.NONE) return { available: false, kind: null };
  if (level === phone.SecurityLevel.SECRET) return { available: true, kind: null };
  const kinds = await phone.supportedAuthenticationTypesAsync();
  const readsFaces = kinds.includes(phone.AuthenticationType.FACIAL_RECOGNITION);
  return { available: true, kind: readsFaces ? 'Face' : 'Fingerprint' };
}

/** Has the user prove who they are; true when they did. */
export async function prompt(title: string, cancel: string): Promise<boolean> {
  const { authenticateAsync } = authentication();
  return (await authenticateAsync({ promptMessage: title, cancelLabel: cancel })).success;
}
