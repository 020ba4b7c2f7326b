import { dBConstants } from '../../core/dBConstants';
import { Utility } from '../../core/Utility';
import { useReading } from '../../shell/useReading';
import { PerklineDetails } from './perklineDetails';

export type Membership = { BabyClub: boolean; SeniorsClub: boolean };

/** The clubs that the member belongs to. */
export async function readMembership(): Promise<Membership> {
  await PerklineDetails(); // brings the profile up to date, which tells it
  const [baby, seniors] = await Promise.all([
    Utility.getSecureValue(dBConstants.BabyClub),
    Utility.getSecureValue(dBConstants.SeniorsClub),
  ]);
  return { BabyClub: baby === true, SeniorsClub: seniors === true };
}

/** Unknown until the phone's storage has answered. */
export const useMembership = () => useReading('club membership', readMembership).value;
