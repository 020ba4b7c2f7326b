/** Whether the browser has a connection. */
export async function isConnected(): Promise<boolean> {
  return navigator.onLine;
}

/** Whether the connection was lost; if so, it answers only when there is one again. */
export async function connectionCameBack(): Promise<boolean> {
  if (navigator.onLine) return false;
  await new Promise((resolve) => window.addEventListener('online', resolve, { once: true }));
  return true;
}
