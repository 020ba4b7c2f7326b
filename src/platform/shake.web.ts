/** Calls back when the phone is shaken: a pull of more than 2.5 g, at most once a second. */
export function onShake(callback: () => void): () => void {
  let last = 0;
  const read = ({ accelerationIncludingGravity }: DeviceMotionEvent) => {
    const { x, y, z } = accelerationIncludingGravity ?? {};
    const pull = Math.hypot(x ?? 0, y ?? 0, z ?? 0) / 9.81; // browsers count in m/s²
    if (pull < 2.5 || Date.now() - last < 1000) return;
    last = Date.now();
    callback();
  };
  window.addEventListener('devicemotion', read);
  return () => window.removeEventListener('devicemotion', read);
}
