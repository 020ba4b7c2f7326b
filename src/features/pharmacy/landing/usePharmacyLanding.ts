import { useRef, useState } from 'react';
import { errorConstants } from '../../../core/errorConstants';
import { getPharmacyProfile, getScripts, type PatientProfile, type PatientScripts } from '../../../core/patientRecords';
import { recordsIn } from '../../../core/records';
import type { ServiceAnswer } from '../../../core/serviceAnswer';
import { isSignedIn } from '../../../core/signIn';
import { useReading } from '../../../shell/useReading';
import { type RefillRow, refillRows } from '../refillRows';

export type Landing = {
  profile?: PatientProfile;
  scripts?: PatientScripts;
  /** The family's medicines; missing while nobody has a current prescription. */
  rows?: RefillRow[];
  /** Nothing stands in the way of a first prescription. */
  isInvited: boolean;
  /** What keeps the pharmacy from showing prescriptions. */
  message: string;
};

/** Why the patient's record can't be used; nothing when it can, or when there is none yet. */
function profileProblem(profile: ServiceAnswer<PatientProfile> | null): string {
  if (!profile) return errorConstants.TryAgain;
  if (profile.fetch_status === 'Fail') return profile.fetch_message;
  const { code, message } = profile.result ?? {};
  if (code === '14') return errorConstants.PleaseTryAgainComeBackLater;
  if (message?.includes('my medicine')) return errorConstants.PleaseRegisterForPharmacyServices;
  return code === '0' || code === '10' ? '' : message || errorConstants.TryAgain;
}

async function readLanding(): Promise<Landing> {
  const profile = await getPharmacyProfile();
  const answer = await getScripts();
  if (!(await isSignedIn())) return { isInvited: false, message: '' }; // a guest, whom a link has brought
  const scripts = answer?.fetch_status === 'Fail' ? undefined : (answer ?? undefined);
  const members = [scripts?.patient, ...recordsIn(scripts?.dependants)];
  const message = answer?.fetch_status === 'Fail' ? answer.fetch_message : profileProblem(profile);
  return {
    profile: profile?.fetch_status === 'Fail' ? undefined : (profile ?? undefined),
    scripts,
    rows: scripts && members.some((member) => member?.result?.code === '42') ? refillRows(scripts) : undefined,
    isInvited: message === '',
    message,
  };
}

/** What the Pharmacy tab knows of its customer; read again whenever the tab gains focus. */
export function usePharmacyLanding() {
  const wasRefused = useRef(false); // from then on the tab invites nobody, until it is opened anew or asked to try again
  const { value: landing, retry } = useReading('patient', async () => {
    const latest = await readLanding();
    wasRefused.current ||= !latest.isInvited;
    return { ...latest, isInvited: !wasRefused.current };
  });
  const [dismissed, setDismissed] = useState<Landing>();
  return {
    landing,
    message: landing && landing !== dismissed ? landing.message : '',
    dismiss: () => setDismissed(landing),
    retry: () => {
      wasRefused.current = false;
      retry();
    },
  };
}
