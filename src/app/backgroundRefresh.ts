import { apiConstants } from '../core/apiConstants';
import { type CustomerDetails, refreshCustomer } from '../core/customerProfile';
import { dBConstants } from '../core/dBConstants';
import { fetchPatient, fetchScripts, type PatientScripts } from '../core/patientRecords';
import type { ServiceAnswer } from '../core/serviceAnswer';
import { postService } from '../core/services';
import { isSignedIn, sameSignIn } from '../core/signIn';
import { Utility } from '../core/Utility';
import { describePhone, getVersion } from '../platform/device';
import { TrackError } from '../platform/trackError';

let isRefreshing = false;

/**
 * Fetches anew what has grown old of the customer's stored data. Nobody waits for it. One run at a time: a header asks
 * again as soon as it learns its customer's name.
 */
export async function updateDataItems(): Promise<void> {
  Utility.clearSecureValues([dBConstants.TempAccessToken]);
  if (isRefreshing) return;
  isRefreshing = true;
  await Promise.all([checkTempData(), checkPharmacyProfile(), checkScriptsData()]);
  isRefreshing = false;
}

/** The customer's profile; an empty record when the stored one is still fresh. */
export async function checkTempData(): Promise<ServiceAnswer<CustomerDetails>> {
  try {
    if (!(await isSignedIn()) || (await Utility.getSecureValue(dBConstants.TempData))) return {};
    return (await refreshCustomer()) ?? {};
  } catch (error) {
    TrackError(error);
    return {};
  }
}

/** The pharmacy's record of the customer. */
export async function checkPharmacyProfile(): Promise<void> {
  try {
    if ((await isSignedIn()) && !(await Utility.getSecureJson(dBConstants.PharmacyProfile))) await fetchPatient();
  } catch (error) {
    TrackError(error);
  }
}

/** The customer's prescriptions; an empty record when the stored ones are still fresh. */
export async function checkScriptsData(): Promise<ServiceAnswer<PatientScripts> | null> {
  try {
    if (!(await isSignedIn())) return null;
    return (await Utility.getSecureJson(dBConstants.ScriptsData)) ? {} : await fetchScripts();
  } catch (error) {
    TrackError(error);
    return null;
  }
}

type VersionAnswer = { result?: { code?: string } };

/** Tells the back end, once for each installed version, which version runs on which phone. */
export async function getAppVersion(): Promise<ServiceAnswer<VersionAnswer> | string | null> {
  try {
    if (!(await isSignedIn())) return null;
    const reported = await Utility.getJsonValue<string>(dBConstants.AppVersion);
    if (reported) return reported;
    const isSame = await sameSignIn();
    const email = await Utility.getSecureValue<string>(dBConstants.UserEmail);
    const appVersion = await getVersion();
    if (!email) {
      // Without a profile the next screen reports. A customer without an e-mail address cannot be reported: as long as
      // no version is stored, each screen would throw the content pages away.
      const hasProfile = await Utility.getSecureValue(dBConstants.CurrentData);
      if (hasProfile) await Utility.setJsonValue(dBConstants.AppVersion, appVersion);
      return null;
    }
    const osVersion = await describePhone();
    if (!(await isSame())) return null;
    const path = `${apiConstants.CustomerUrl}/${pathSegment(email)}/login/version`;
    const answer = await postService.serviceCall<VersionAnswer>(path, { uid: email, osVersion, appVersion }, true);
    if (answer.fetch_status !== 'Fail' && answer.result?.code && (await isSame())) {
      await Utility.setJsonValue(dBConstants.AppVersion, appVersion);
    }
    return answer;
  } catch (error) {
    TrackError(error);
    return null;
  }
}

/** One segment of a path. An ordinary e-mail address keeps its "@". */
const pathSegment = (text: string) => encodeURIComponent(text).replaceAll('%40', '@');
