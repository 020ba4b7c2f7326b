import { Platform } from 'react-native';
import { report } from './outside';
import { quietMoment } from './quietMoment';

/** Measures a request until `stop`. The address must hold nothing personal. */
export function startHttpMetric(address: string, method: string) {
  const start = Date.now();
  return {
    stop(status: number, contentType: string | null) {
      const milliseconds = Date.now() - start;
      // What was asked for is drawn first.
      quietMoment().then(() => report('metric', 'http', { address, method, status, contentType, milliseconds }));
    },
  };
}

/** Measures a stretch of the app's work until `stop`, which sends it with what was put on it. */
export function startTrace(name: string) {
  const start = Date.now();
  const attributes: Record<string, string> = {};
  const metrics: Record<string, number> = {};
  return {
    putAttribute: (attribute: string, value: string) => {
      attributes[attribute] = value;
    },
    putMetric: (metric: string, value: number) => {
      metrics[metric] = value;
    },
    stop: () => report('trace', name, { ...attributes, ...metrics, milliseconds: Date.now() - start }),
  };
}

/** Android also tells how a screen was drawn; elsewhere there is nothing to start. */
export function startScreenTrace(name: string) {
  if (Platform.OS !== 'android') return null;
  const start = Date.now();
  return { stop: () => report('trace', name, { screen: true, milliseconds: Date.now() - start }) };
}
