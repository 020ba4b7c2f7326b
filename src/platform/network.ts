import NetInfo from '@react-native-community/netinfo';

// An iPhone would otherwise ask a public address every minute whether the internet can be reached.
NetInfo.configure({ reachabilityShouldRun: () => false });

/** Whether the phone has a connection. While the phone cannot tell yet, it counts as offline. */
export async function isConnected(): Promise<boolean> {
  return (await NetInfo.fetch()).isConnected === true;
}

/** Whether the connection was lost; if so, it answers only when there is one again. */
export async function connectionCameBack(): Promise<boolean> {
  if (await isConnected()) return false;
  await new Promise<void>((resolve) => {
    const stop = NetInfo.addEventListener((state) => {
      if (!state.isConnected) return;
      resolve();
      setTimeout(() => stop()); // the first news may come before there is anything to stop
    });
  });
  return true;
}
