import { closingToday } from '../location/storeFacts';
import type { Store } from '../location/stores';

/** "Closes 7pm", as the store says for today; undefined where it says nothing. */
export function closingTime(store: Store, now = new Date()): string | undefined {
  const today = store.openingHoursList?.[0]?.weekDayOpeningList?.[now.getDay()];
  if (!today?.closingTime) return undefined;
  return closingToday(store, now).replace(/(\d+):(\d\d)/, (_time, hour, minutes) => {
    const half = hour % 24 < 12 ? 'am' : 'pm';
    return `${hour % 12 || 12}${minutes === '00' ? '' : `:${minutes}`}${half}`;
  });
}
