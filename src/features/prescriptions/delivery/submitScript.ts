import { apiConstants } from '../../../core/apiConstants';
import { appConstants } from '../../../core/appConstants';
import { errorConstants } from '../../../core/errorConstants';
import { navigationRef } from '../../../core/navigationRef';
import { pageConstants } from '../../../core/pageConstants';
import { fetchScripts, forgetPatient, type PatientScripts } from '../../../core/patientRecords';
import { ownMessage } from '../../../core/serviceAnswer';
import { sameSignIn } from '../../../core/signIn';
import { colorThemes } from '../../../shell/colorThemes';
import { showToast } from '../../../shell/widgets/toast';
import { type PharmacyAnswer, scriptRefusal } from '../../pharmacy/pharmacyAnswers';
import { type RefillRow, refillRows } from '../../pharmacy/refillRows';
import {
  createMultpleScriptRequest,
  createNewRequest,
  createScriptRequest,
  type NewScriptOrder,
  type RepeatOrder,
  type ScriptRequest,
  type ScriptRequestContext,
  whatIsOrdered,
} from '../../pharmacy/scriptOrder';
import { hasLeft, mayOrder, openTakenOrder, sendOrder } from '../../pharmacy/submission';
import { pharmacyTexts } from '../../pharmacy/texts';
import { refillKey } from '../refills/refillKey';
import type { ScriptSubmittedParams } from '../routes';
import { prescriptionTexts } from '../texts';

/** How an order ended: taken under a number; refused; or nobody knows. */
type Outcome = { number: string } | { refusal: string; isUnclear?: boolean };

async function submit(body: ScriptRequest, isSame: () => Promise<boolean>): Promise<Outcome> {
  const order = { orderNo: body.script.orderNo, medicines: whatIsOrdered(body), isSame };
  const answer = await sendOrder<PharmacyAnswer>(apiConstants.SubmitScript, body, order);
  if (answer === 'unsent') return { refusal: errorConstants.ConnectionError };
  if (answer === 'left') return { refusal: errorConstants.TryAgain };
  if (answer === 'lost') return { refusal: pharmacyTexts.OrderUnclear, isUnclear: true };
  const refusal = scriptRefusal(answer);
  return refusal ? { refusal } : { number: answer.RFM ?? '' };
}

async function openTaken(message: string, params: ScriptSubmittedParams) {
  await openTakenOrder('PharmacyNavigator', pageConstants.MedicationOrderSubmittedPage, params);
  showToast({ message, bgColor: colorThemes.lightModeColor.colors.Green900, hideTime: 4000 });
}

/** "Brontela Syrup 100ml (Sipho)"; a new prescription's medicine has no names yet. */
const medicinesOf = ({ patient, script }: ScriptRequest) =>
  (script.scriptLines ?? [{ name: appConstants.OrderPrescription }]).map(
    ({ name }) => `${name} (${patient.patientDetails.firstName})`,
  );

/** Orders the medicine of a new prescription; gives a message when that failed. */
export async function submitScript(context: ScriptRequestContext<NewScriptOrder>): Promise<string | undefined> {
  const isSame = await sameSignIn();
  const { params, isDelivery } = context;
  const built = createScriptRequest(params.patient, context);
  if (built.missing) return built.message;
  const { body } = built;

  if (!(await mayOrder(whatIsOrdered(body)))) return undefined;
  const outcome = await submit(body, isSame);
  if (await hasLeft(isSame, 'number' in outcome ? 'whole' : undefined)) return undefined;
  if ('refusal' in outcome) return outcome.refusal;
  const { pharmacyName, pharmacyContactNumber } = body.script.pharmacy;
  await openTaken('Success', {
    orderID: outcome.number,
    name: params.patient?.patientDetails?.firstName,
    scriptImage: params.scriptImage,
    isDelivery,
    acceptGeneric: params.acceptGeneric,
    multipleScript: false,
    deliveryPharmacy: pharmacyName,
    deliveryPharmacyNumber: pharmacyContactNumber,
  });
}

/** Whether the pharmacy still has the chosen repeats as they were shown. */
function areSame({ repeatData = [], scriptHistory = {} }: RepeatOrder, latest: PatientScripts): boolean {
  const stateOf = (row: RefillRow, scripts: PatientScripts) =>
    [refillKey(row, scripts), row._repeatsRemaining, row._hasBlockRepeatScriptLag === true].join();
  const states = refillRows(latest).map((row) => stateOf(row, latest));
  return repeatData.every((row) => states.includes(stateOf(row, scriptHistory)));
}

/**
 * Orders repeats, all at once: those of each patient and doctor are an order of their own. As soon as one was taken the
 * customer learns its number, and which medicine doesn't come with it; otherwise gives a message.
 */
export async function submitMultpleScript(context: ScriptRequestContext<RepeatOrder>): Promise<string | undefined> {
  const isSame = await sameSignIn();
  const { params, isDelivery } = context;

  // They may have been ordered meanwhile: on another phone, or here by an order whose answer was lost.
  const latest = await fetchScripts();
  if (!latest) return errorConstants.TryAgain;
  if (latest.fetch_status === 'Fail' || !latest.patient) return ownMessage(latest) ?? errorConstants.TryAgain;
  if (!areSame(params, latest)) {
    const list = { screen: pageConstants.YourScriptsPage, merge: true }; // what else was chosen stays so
    navigationRef.navigate(pageConstants.PharmacyNavigator, list);
    showToast({ message: prescriptionTexts.RepeatsChanged, hideTime: 10_000 });
    return undefined;
  }

  const built = createMultpleScriptRequest(context);
  if (built.missing) return built.message;
  const requests = createNewRequest(built.body);
  const may = await mayOrder(requests.flatMap(whatIsOrdered));
  if (may === 'asked') return submitMultpleScript(context); // another phone may have ordered them meanwhile
  if (!may) return undefined;
  await forgetPatient(); // should the app end now, the kept list would offer the same again
  const numbers: string[] = [];
  const outcomes = await Promise.all(
    requests.map(async (request) => {
      const outcome = await submit(request, isSame);
      if ('number' in outcome) numbers.push(outcome.number); // in the order of the answers
      return { medicines: medicinesOf(request), ...outcome };
    }),
  );
  const failed = outcomes.flatMap((outcome) => ('refusal' in outcome ? outcome : []));
  if (await hasLeft(isSame, numbers.length ? (failed.length ? 'part' : 'whole') : undefined)) return undefined;

  if (!numbers.length) {
    await forgetPatient();
    const open = failed.find(({ isUnclear }) => isUnclear) ?? failed.find(({ refusal }) => refusal === offline);
    return open?.refusal ?? errorConstants.UnableToSubmitScript;
  }
  const medicines = (isUnclear: boolean) =>
    failed.filter((outcome) => !!outcome.isUnclear === isUnclear).flatMap((outcome) => outcome.medicines);
  const { pharmacyName, pharmacyContactNumber } = requests[0].script.pharmacy;
  await openTaken(errorConstants.ScriptsSubmitted, {
    orderID: numbers,
    isDelivery,
    acceptGeneric: params.generic,
    multipleScript: true,
    deliveryPharmacy: pharmacyName,
    deliveryPharmacyNumber: pharmacyContactNumber,
    notSubmitted: medicines(false),
    unclear: medicines(true),
  });
}

const offline = errorConstants.ConnectionError;
