/** Whether the browser has a connection. */
export async function isConnected(): Promise<boolean> {
  return navigator.onLine;
}
