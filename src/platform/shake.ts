/** Calls back when the phone is shaken: a pull of more than 2.5 g, at most once a second. */
export function onShake(callback: () => void): () => void {
  const { Accelerometer } = require('expo-sensors') as typeof import('expo-sensors');
  let last = 0;
  Accelerometer.setUpdateInterval(100);
  const subscription = Accelerometer.addListener(({ x, y, z }) => {
    if (Math.hypot(x, y, z) < 2.5 || Date.now() - last < 1000) return;
    last = Date.now();
    callback();
  });
  return () => subscription.remove();
}
