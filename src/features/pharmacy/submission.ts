import { appConstants } from '../../core/appConstants';
import { getCustomerDetails } from '../../core/customerProfile';
import { dBConstants } from '../../core/dBConstants';
import { errorConstants } from '../../core/errorConstants';
import { forceLogout } from '../../core/leaveAccount';
import { ownRecords } from '../../core/ownRecords';
import { forgetPatient } from '../../core/patientRecords';
import { type Answered, isServerError, refusesToken } from '../../core/serviceAnswer';
import { postService } from '../../core/services';
import { hasSignInRunOut, isSignedIn } from '../../core/signIn';
import { sha256 } from '../../platform/hashing';
import { oneByOne } from '../../platform/oneByOne';
import { colorThemes } from '../../shell/colorThemes';
import type { Routes } from '../../shell/routes';
import { askYesNo } from '../../shell/widgets/ConfirmCard';
import { showToast } from '../../shell/widgets/toast';
import { openOverStart } from '../payment/afterResult';
import { pharmacyTexts } from './texts';

/**
 * What the back end said of an order, or "unsent" when it can't have arrived, and "lost" when it may have: then nobody
 * can say what became of it. "left": its customer is signed out, and it isn't sent for the next one.
 */
export type Submitted<T> = Answered<T> | 'unsent' | 'lost' | 'left';

/** An order that was never answered. The phone keeps what it is about as digests, which nobody can read there. */
type OpenOrder = { orderNo: string; since: number; about: string[] };

const { owner, read, write } = ownRecords<OpenOrder>(dBConstants.OpenMedicineOrders);

/** Puts an order beside the others, or takes it away again. Several are sent at once. */
const keep = (orderNo: string, order?: Awaited<ReturnType<typeof read>>[number]) =>
  oneByOne(dBConstants.OpenMedicineOrders, async () => {
    const others = (await read()).filter((other) => other.orderNo !== orderNo);
    await write(order ? [order, ...others] : others);
  });

const digestsOf = (medicines: string[]) => Promise.all(medicines.map(sha256));

/**
 * Whether this may be ordered. The pharmacy may have it from an order that was never answered, perhaps before the app ended,
 * and the medicine would come twice: only the customer can find out. "asked" means yes, after a while in which another
 * phone may have ordered it.
 */
export async function mayOrder(medicines: string[]): Promise<boolean | 'asked'> {
  await getCustomerDetails(); // right after a sign-in nobody knows yet whose orders these are
  const customer = await owner();
  const about = await digestsOf(medicines);
  const open = (await read()).filter(
    (order) =>
      // Without a profile nobody knows it still, and the medicine alone tells.
      (!customer || !order.owner || order.owner === customer) && order.about.some((digest) => about.includes(digest)),
  );
  if (open.length === 0) return true;
  const isWanted = await askYesNo({
    title: pharmacyTexts.OrderAgain,
    text: pharmacyTexts.MayComeTwice,
    yes: pharmacyTexts.YesOrderAgain,
    no: pharmacyTexts.NotNow,
  });
  if (!isWanted) return false;
  for (const order of open) {
    const others = order.about.filter((digest) => !about.includes(digest)); // came with it, and may still come twice
    await keep(order.orderNo, others.length ? { ...order, about: others } : undefined);
  }
  return 'asked';
}

type Verdict = { code?: string; result?: object; errors?: object[] };

type Order = {
  orderNo: string;
  /** What tells the medicine from any other. */
  medicines: string[];
  /** Tells whether its customer is still the one who is signed in. */
  isSame: () => Promise<boolean>;
};

/** Sends an order, and only once: nobody has promised that the pharmacy knows it again. */
export async function sendOrder<T extends Verdict>(
  path: string,
  body: object,
  { orderNo, medicines, isSame }: Order,
): Promise<Submitted<T>> {
  const open = { orderNo, since: Date.now(), about: await digestsOf(medicines), owner: await owner() };
  if (await isSame()) await keep(orderNo, open); // else the owner is the next customer
  const answer = (await isSame()) ? await postService.serviceCall<T>(path, body, true) : undefined;
  let outcome: Submitted<T> = 'lost';
  if (!answer || refusesToken(answer)) outcome = 'left';
  else if (answer.fetch_status !== 'Fail') outcome = isVerdict(answer) ? answer : 'lost';
  else if (answer.fetch_message === errorConstants.ConnectionError) outcome = 'unsent';
  if (outcome !== 'lost') await keep(orderNo);
  return outcome;
}

/** A server that has only failed says nothing of the order, which may be booked. */
const isVerdict = (answer: Verdict) =>
  answer.errors?.length ? !isServerError(answer) : !!(answer.code || answer.result);

/**
 * Whether an order's customer has left before its end, which then belongs on no page. Whoever is signed out hears that it
 * was taken, at least in `part`; the next customer doesn't. Where the sign-in has only run out, the page that ordered is
 * still there and says what failed; after success it goes, since it would offer the same again.
 */
export async function hasLeft(isSame: Order['isSame'], taken?: 'whole' | 'part'): Promise<boolean> {
  if (await isSame()) return false;
  const isHere = await hasSignInRunOut();
  if (!taken) return !isHere;
  if (isHere) await forceLogout();
  const news =
    taken === 'whole'
      ? { message: appConstants.MedicationOrderSubmitted, bgColor: colorThemes.lightModeColor.colors.Green900 }
      : { message: pharmacyTexts.PartlyOrdered };
  if (!(await isSignedIn())) showToast({ ...news, hideTime: 10_000 });
  return true;
}

/**
 * Shows that an order was taken. The steps that led to it are gone, so that nobody comes back to them and orders the
 * same again, and everybody reads the patient's new record.
 */
export async function openTakenOrder<Name extends keyof Routes>(...result: Parameters<typeof openOverStart<Name>>) {
  await forgetPatient();
  openOverStart(...result);
}
