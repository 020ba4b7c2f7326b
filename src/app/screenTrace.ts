import { eventListener } from '../core/eventListener';
import { logScreenView } from '../platform/analytics';
import { report } from '../platform/outside';
import { startScreenTrace, startTrace } from '../platform/performance';
import { TrackError } from '../platform/trackError';

/** Reports that the user sees a screen. Nobody waits for it. */
export async function screenTrace(screen_name: string) {
  try {
    const trace = startTrace(screen_name);
    const drawing = startScreenTrace(screen_name);
    logScreenView(screen_name);
    eventListener.trackAction(screen_name);
    report('event', screen_name, { user: 'App User' });
    trace.putAttribute('user', 'App User');
    trace.putMetric('credits', 30);
    await trace.stop();
    await drawing?.stop();
  } catch (error) {
    TrackError(error);
  } finally {
    console.debug('View', screen_name);
  }
}
