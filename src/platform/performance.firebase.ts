import { getPerformance, type HttpMethod, httpMetric, newScreenTrace, trace } from '@react-native-firebase/perf';
import { Platform } from 'react-native';
import { attempt } from './attempt';

function started<T extends { start: () => void }>(measure: () => T) {
  return attempt(() => {
    const running = measure();
    running.start();
    return running;
  });
}

/** Measures a request until `stop`. The address must hold nothing personal. */
export function startHttpMetric(address: string, method: string) {
  const metric = started(() => httpMetric(getPerformance(), address, method as HttpMethod));
  return {
    stop: (status: number, contentType: string | null) =>
      attempt(() => {
        metric?.setHttpResponseCode(status);
        metric?.setResponseContentType(contentType);
        metric?.stop();
      }),
  };
}

/** Measures a stretch of the app's work until `stop`, which sends it with what was put on it. */
export function startTrace(name: string) {
  const running = started(() => trace(getPerformance(), name));
  return {
    putAttribute: (attribute: string, value: string) => attempt(() => running?.putAttribute(attribute, value)),
    putMetric: (metric: string, value: number) => attempt(() => running?.putMetric(metric, value)),
    stop: () => attempt(() => running?.stop()),
  };
}

/** Android also tells how a screen was drawn; elsewhere there is nothing to start. */
export function startScreenTrace(name: string) {
  if (Platform.OS !== 'android') return null;
  const running = started(() => newScreenTrace(getPerformance(), name));
  return { stop: () => attempt(() => running?.stop()) };
}
