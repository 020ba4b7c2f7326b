import NetInfo from '@react-native-community/netinfo';

/** Whether the phone has a connection. While the phone cannot tell yet, it counts as offline. */
export async function isConnected(): Promise<boolean> {
  return (await NetInfo.fetch()).isConnected === true;
}
