import { checkoutTexts } from './texts';

type Days = number | string | undefined;

/** How many working days a delivery takes; "" where nobody knows. */
export function deliveryTime(minimum: Days, maximum: Days): string {
  const days = [...new Set([minimum, maximum].filter((count) => count !== undefined).map(String))];
  return days.length > 0 ? days.join(' - ') + checkoutTexts.WorkingDays : '';
}
