import { apiConstants } from '../../../core/apiConstants';
import { appConstants } from '../../../core/appConstants';
import { errorConstants } from '../../../core/errorConstants';
import { pageConstants } from '../../../core/pageConstants';
import { forgetPatient } from '../../../core/patientRecords';
import { ownMessage } from '../../../core/serviceAnswer';
import { sameSignIn } from '../../../core/signIn';
import { colorThemes } from '../../../shell/colorThemes';
import { showToast } from '../../../shell/widgets/toast';
import { type PharmacyAnswer, scriptRefusal } from '../../pharmacy/pharmacyAnswers';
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
import { medicineOrder, openTakenOrder, tellTaken } from '../../pharmacy/submission';
import { pharmacyTexts } from '../../pharmacy/texts';
import type { ScriptSubmittedParams } from '../routes';

/**
 * How an order ended: taken under a number; refused; or nobody knows. `changedLate` names the medicine, and the pharmacy
 * that may have it already as it was ordered before a change.
 */
type Outcome = { number: string; changedLate: string[] } | { refusal: string; isUnclear?: boolean };

type IsSame = Awaited<ReturnType<typeof sameSignIn>>;

/** Under which name each medicine went out that nobody has answered for. */
const sentAs = new Map<string, string>();

/**
 * An order with medicine of one whose answer was lost goes out under that one's number, so that the pharmacy books it
 * once. Orders that are sent together have `names` of their own.
 */
function orderOf(medicines: string[], names: Set<string>, isSame: IsSame) {
  const before = medicines.map((medicine) => sentAs.get(medicine)).find((name) => name && !names.has(name));
  const name = before ?? medicines.join();
  names.add(name);
  for (const medicine of medicines) sentAs.set(medicine, name);
  return medicineOrder(name, isSame);
}

/**
 * Sends an order. One whose answer was lost goes out again under its number, by which the pharmacy books it once. An
 * error may be the server's own; the same number meets it again only when the order is refused.
 */
async function submit(request: ScriptRequest, isSame: IsSame, names = new Set<string>()): Promise<Outcome> {
  const medicines = whatIsOrdered(request);
  const { orderNo, send, lost } = orderOf(medicines, names, isSame);
  const body = { ...request, script: { ...request.script, orderNo } };
  const isChanged = !!lost && JSON.stringify(lost) !== JSON.stringify(body);
  const changedLate = isChanged ? medicinesOf(request).map((name) => `${name}: ${pharmacyIn(lost)}`) : [];
  let complaint: string | undefined;
  let errors = 0;
  const post = () =>
    send<PharmacyAnswer>(apiConstants.SubmitScript, body, (answer) => {
      complaint = ownMessage(answer);
      if (answer.errors?.length) errors++;
      return !!answer.code || errors === 2;
    });

  let answer = await post();
  const isUnclear = !!lost || answer === 'lost';
  if (answer === 'lost') answer = await post();
  if (answer === 'lost' && errors === 1) answer = await post();
  if (answer === 'unsent') return { refusal: errorConstants.ConnectionError };
  if (answer === 'left') return { refusal: errorConstants.TryAgain, isUnclear };
  if (answer === 'lost') return { refusal: complaint ?? pharmacyTexts.OrderUnclear, isUnclear: true };
  for (const medicine of medicines) sentAs.delete(medicine);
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
const pharmacyIn = (request: object) => {
  const { pharmacyName, pharmacyContactNumber } = (request as ScriptRequest).script.pharmacy;
  return [pharmacyName, pharmacyContactNumber].filter(Boolean).join(' ');
};

/** Orders the medicine of a new prescription; gives a message when that failed. */
export async function submitScript(context: ScriptRequestContext<NewScriptOrder>): Promise<string | undefined> {
  const isSame = await sameSignIn();
  const { params, isDelivery } = context;
  const built = createScriptRequest(params.patient, context);
  if (built.missing) return built.message;
  const { body } = built;

  const outcome = await submit(body, isSame);
  if (!(await isSame())) return 'number' in outcome ? tellTaken() : undefined;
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

/**
 * Orders repeats, all at once: those of each patient and doctor are an order of their own. As soon as one was taken the
 * customer learns its number, and which medicine doesn't come with it; otherwise gives a message.
 */
export async function submitMultpleScript(context: ScriptRequestContext<RepeatOrder>): Promise<string | undefined> {
  const isSame = await sameSignIn();
  const { params, isDelivery } = context;
  const built = createMultpleScriptRequest(context);
  if (built.missing) return built.message;

  const requests = createNewRequest(built.body);
  const names = new Set<string>();
  const numbers: string[] = [];
  const outcomes = await Promise.all(
    requests.map(async (request) => {
      const outcome = await submit(request, isSame, names);
      if ('number' in outcome) numbers.push(outcome.number); // in the order of the answers
      return { medicines: medicinesOf(request), ...outcome };
    }),
  );
  if (!(await isSame())) return numbers.length ? tellTaken() : undefined;

  const failed = outcomes.flatMap((outcome) => ('refusal' in outcome ? outcome : []));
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
    changedLate: outcomes.flatMap((outcome) => ('number' in outcome ? outcome.changedLate : [])),
  });
}

const offline = errorConstants.ConnectionError;
