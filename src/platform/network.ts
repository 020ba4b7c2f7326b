import NetInfo from '@react-native-community/netinfo';

// An iPhone would otherwise ask a public address every minute whether the internet can be reached.
NetInfo.configure({ reachabilityShouldRun: () => false });

/** Whether the phone has a connection. While the phone cannot tell yet, it counts as offline. */
export async function isConnected(): Promise<boolean> {
  return (await NetInfo.fetch()).isConnected === true;
}
