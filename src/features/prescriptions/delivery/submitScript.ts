import { apiConstants } from '../../../core/apiConstants';
import { appConstants } from '../../../core/appConstants';
import { getCustomerDetails } from '../../../core/customerProfile';
import { errorConstants } from '../../../core/errorConstants';
import { navigationRef } from '../../../core/navigationRef';
import { pageConstants } from '../../../core/pageConstants';
import { fetchScripts, forgetPatient, type PatientMember, type PatientScripts } from '../../../core/patientRecords';
import { ownMessage } from '../../../core/serviceAnswer';
import { sameSignIn } from '../../../core/signIn';
import { colorThemes } from '../../../shell/colorThemes';
import { askYesNo } from '../../../shell/widgets/ConfirmCard';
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
import { digestsOf, hasLeft, medicineOrder, openOrderOf, openTakenOrder } from '../../pharmacy/submission';
import { pharmacyTexts } from '../../pharmacy/texts';
import { refillKey } from '../refills/refillKey';
import type { ScriptSubmittedParams } from '../routes';
import { prescriptionTexts } from '../texts';

/** How an order ended: taken under a number; refused; or nobody knows. */
type Outcome = { number: string } | { refusal: string; isUnclear?: boolean };

/**
 * Sends an order. One whose answer was lost goes out again under its number, by which the pharmacy books it once. An
 * error may be the server's own; the same number meets it again only when the order is refused.
 */
async function submit(request: ScriptRequest, order: ReturnType<typeof medicineOrder>): Promise<Outcome> {
  const body = { ...request, script: { ...request.script, orderNo: order.orderNo } };
  let tries = 0;
  let errors = 0;
  const post = () => {
    tries++;
    return order.send<PharmacyAnswer>(apiConstants.SubmitScript, body, (answer) => {
      if (answer.errors?.length) errors++;
      return !!answer.code || (errors === 2 && tries === 2);
    });
  };

  let answer = await post();
  if (answer === 'lost') answer = await post();
  if (answer === 'lost' && errors === 1) answer = await post();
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

/** "Halwen Sea Point 021 555 0110" */
const pharmacyIn = ({ script: { pharmacy } }: ScriptRequest) =>
  [pharmacy.pharmacyName, pharmacy.pharmacyContactNumber].filter(Boolean).join(' ');

/** Orders the medicine of a new prescription; gives a message when that failed. */
export async function submitScript(context: ScriptRequestContext<NewScriptOrder>): Promise<string | undefined> {
  const isSame = await sameSignIn();
  if (!(await getCustomerDetails())) return errorConstants.TryAgain; // the order's number is kept with its customer
  const { params, isDelivery } = context;
  const built = createScriptRequest(params.patient, context);
  if (built.missing) return built.message;
  const { body } = built;

  const [whole, ...about] = await digestsOf([JSON.stringify(body, withoutPhotos), ...whatIsOrdered(body)]);
  const [photo, person] = about;
  let earlier = await openOrderOf([photo]);
  const similar = earlier ?? (await openOrderOf([person]));
  if (similar && !earlier) {
    const isAgain = await askWhetherSame(params.patient);
    if (isAgain === undefined) return undefined;
    if (isAgain) earlier = similar;
  }
  const first = { whole, pharmacy: pharmacyIn(body) };
  const outcome = await submit(body, medicineOrder({ about, first, earlier, isSame }));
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
    changedLate:
      earlier?.first && earlier.first.whole !== whole
        ? medicinesOf(body).map((name) => `${name}: ${earlier.first?.pharmacy}`)
        : [],
  });
}

/** A prescription that was photographed once more looks like another one, and the first may have arrived. */
const askWhetherSame = (patient?: PatientMember) =>
  askYesNo({
    title: prescriptionTexts.IsSameScript,
    text: `${prescriptionTexts.ScriptUnclear}${patient?.patientDetails?.firstName ?? ''}.`,
    yes: prescriptionTexts.SameScript,
    no: prescriptionTexts.OtherScript,
  });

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
  if (!(await getCustomerDetails())) return errorConstants.TryAgain;
  const { params, isDelivery } = context;
  const built = createMultpleScriptRequest(context);
  if (built.missing) return built.message;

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

  const requests = createNewRequest(built.body);
  const orders: ReturnType<typeof medicineOrder>[] = [];
  for (const request of requests) {
    const about = await digestsOf(whatIsOrdered(request));
    orders.push(medicineOrder({ about, earlier: await openOrderOf(about, orders), isSame }));
  }
  await forgetPatient(); // should the app end now, the kept list would offer the same again
  const numbers: string[] = [];
  const outcomes = await Promise.all(
    requests.map(async (request, index) => {
      const outcome = await submit(request, orders[index]);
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

/** The order's number is another one each time, and photos are large. */
const withoutPhotos = (member: string, value: unknown) =>
  ['orderNo', 'scriptImage'].includes(member) ? undefined : value;
