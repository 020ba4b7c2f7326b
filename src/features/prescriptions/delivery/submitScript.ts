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
import { firstReason, type PharmacyAnswer, scriptRefusal } from '../../pharmacy/pharmacyAnswers';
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

/**
 * How an order ended: taken under a number; refused; or nobody knows. `changedLate` names the medicine, and the pharmacy
 * that may have it already as it was ordered before a change.
 */
type Outcome = { number: string; changedLate: string[] } | { refusal: string; isUnclear?: boolean };

type Sending = { request: ScriptRequest; order: Awaited<ReturnType<typeof medicineOrder>> };

/**
 * Sends an order. One whose answer was lost goes out again under its number, by which the pharmacy books it once. An
 * error may be the server's own; the same number meets it again only when the order is refused.
 */
async function submit({ request, order }: Sending): Promise<Outcome> {
  const body = { ...request, script: { ...request.script, orderNo: order.orderNo } };
  const changedLate = order.isChanged() ? medicinesOf(request).map((name) => `${name}: ${order.firstPharmacy}`) : [];
  let complaint: string | undefined;
  let errors = 0;
  const post = () =>
    order.send<PharmacyAnswer>(apiConstants.SubmitScript, body, (answer) => {
      complaint = firstReason(answer);
      if (answer.errors?.length) errors++;
      return !!answer.code || errors === 2;
    });

  let answer = await post();
  if (answer === 'lost') answer = await post();
  if (answer === 'lost' && errors === 1) answer = await post();
  if (answer === 'unsent') return { refusal: errorConstants.ConnectionError };
  if (answer === 'left') return { refusal: errorConstants.TryAgain };
  if (answer === 'lost') return { refusal: complaint ?? pharmacyTexts.OrderUnclear, isUnclear: true };
  const refusal = scriptRefusal(answer);
  return refusal ? { refusal } : { number: answer.RFM ?? '', changedLate };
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

  const about = await digestsOf(whatIsOrdered(body));
  const [photo, person] = about;
  let earlier = await openOrderOf([photo]);
  const similar = earlier ?? (await openOrderOf([person]));
  if (similar && !earlier) {
    const isAgain = await askWhetherSame(params.patient);
    if (isAgain === undefined) return undefined;
    if (isAgain) earlier = similar;
  }
  const order = await medicineOrder({ about, whole: body, pharmacy: pharmacyIn(body), earlier, isSame });
  const outcome = await submit({ request: body, order });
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
    changedLate: outcome.changedLate,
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

/** The chosen repeats that the pharmacy no longer has as they were shown. */
function changedRepeats({ repeatData = [], scriptHistory = {} }: RepeatOrder, latest: PatientScripts): string[] {
  const stateOf = (row: RefillRow, scripts: PatientScripts) =>
    [refillKey(row, scripts), row._repeatsRemaining, row._hasBlockRepeatScriptLag === true].join();
  const states = refillRows(latest).map((row) => stateOf(row, latest));
  const changed = repeatData.filter((row) => !states.includes(stateOf(row, scriptHistory)));
  return changed.map((row) => refillKey(row, scriptHistory));
}

/**
 * Asks the pharmacy for the scripts, and gives the orders with medicine that has been ordered or changed since it was
 * shown; of the others none can have arrived. A text tells why nobody knows.
 */
async function findTaken(sendings: Sending[], params: RepeatOrder): Promise<Sending[] | string> {
  const latest = await fetchScripts();
  if (!latest) return errorConstants.TryAgain;
  if (latest.fetch_status === 'Fail' || !latest.patient) return ownMessage(latest) ?? errorConstants.TryAgain;
  const changed = changedRepeats(params, latest);
  const isTaken = ({ request }: Sending) => whatIsOrdered(request).some((medicine) => changed.includes(medicine));
  for (const sending of sendings) if (!isTaken(sending)) await sending.order.hasNotArrived();
  return sendings.filter(isTaken);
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

  const sendings: Sending[] = [];
  for (const request of createNewRequest(built.body)) {
    const about = await digestsOf(whatIsOrdered(request));
    const together = sendings.map(({ order }) => order);
    const earlier = await openOrderOf(about, together);
    const pharmacy = pharmacyIn(request);
    sendings.push({ request, order: await medicineOrder({ about, whole: request, pharmacy, earlier, isSame }) });
  }
  // Another phone of the customer may have ordered the same meanwhile.
  const unsent = sendings.filter(({ order }) => !order.isUnheard());
  const taken = unsent.length ? await findTaken(unsent, params) : [];
  if (typeof taken === 'string') return taken;
  if (!(await isSame())) return errorConstants.TryAgain;
  if (taken.length) {
    const list = { screen: pageConstants.YourScriptsPage, merge: true }; // what else was chosen stays so
    navigationRef.navigate(pageConstants.PharmacyNavigator, list);
    showToast({ message: prescriptionTexts.RepeatsChanged, hideTime: 10_000 });
    return undefined;
  }

  await forgetPatient(); // should the app end now, the kept list would offer the same again
  const numbers: string[] = [];
  const outcomes = await Promise.all(
    sendings.map(async (sending) => {
      const outcome = await submit(sending);
      if ('number' in outcome) numbers.push(outcome.number); // in the order of the answers
      return { ...sending, medicines: medicinesOf(sending.request), ...outcome };
    }),
  );
  const failed = outcomes.flatMap((outcome) => ('refusal' in outcome ? outcome : []));
  if (await hasLeft(isSame, numbers.length ? (failed.length ? 'part' : 'whole') : undefined)) return undefined;

  const unclear = failed.filter(({ isUnclear }) => isUnclear);
  if (unclear.length && (await isSame())) await findTaken(unclear, params);
  if (!numbers.length) {
    await forgetPatient();
    const open = unclear[0] ?? failed.find(({ refusal }) => refusal === offline);
    return open?.refusal ?? errorConstants.UnableToSubmitScript;
  }
  const medicines = (isUnclear: boolean) =>
    failed.filter((outcome) => !!outcome.isUnclear === isUnclear).flatMap((outcome) => outcome.medicines);
  const { pharmacyName, pharmacyContactNumber } = sendings[0].request.script.pharmacy;
  await openTaken(errorConstants.ScriptsSubmitted, {
    orderID: numbers,
    isDelivery,
    acceptGeneric: params.generic,
    multipleScript: true,
    deliveryPharmacy: pharmacyName,
    deliveryPharmacyNumber: pharmacyContactNumber,
    notSubmitted: medicines(false),
    unclear: medicines(true),
    changedLate: outcomes.flatMap((outcome) => ('number' in outcome ? outcome.changedLate : [])),
  });
}

const offline = errorConstants.ConnectionError;
