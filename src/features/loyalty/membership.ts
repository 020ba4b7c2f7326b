import { dBConstants } from '../../core/dBConstants';
import { isSignedIn } from '../../core/signIn';
import { Utility } from '../../core/Utility';
import { useReading } from '../../shell/useReading';
import { isMemberKnown } from './perklineDetails';

export type Membership = { BabyClub: boolean; SeniorsClub: boolean };

/** The clubs that the member belongs to, and a visitor to none; undefined while the member's profile can't be had. */
export async function readMembership(): Promise<Membership | undefined> {
  if (!(await isMemberKnown()) && (await isSignedIn())) return undefined;
  const [baby, seniors] = await Promise.all([
    Utility.getSecureValue(dBConstants.BabyClub),
    Utility.getSecureValue(dBConstants.SeniorsClub),
  ]);
  return { BabyClub: baby === true, SeniorsClub: seniors === true };
}

export const useMembership = () => useReading('club membership', readMembership).value;
