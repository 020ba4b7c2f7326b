/*
 * Draws a store as a pressable LeadingRow; missing or empty address lines are filtered out before
 * joining, so no stray comma is left.
 */
import { LeadingRow } from '../../../shell/widgets/LeadingRow';
import type { Store } from '../stores';

type StoreRowProps = { store: Store; isChosen?: boolean; isLast?: boolean; onPress: () => void };

/** A store to collect an order from. */
export const StoreRow = ({ store: { displayName = '', address }, ...row }: StoreRowProps) => (
  <LeadingRow
    {...row}
    role="button"
    name={displayName}
    note={[address?.line1, address?.line2].filter(Boolean).join(', ')}
    hasShortNote
  />
);
