import { appConstants } from '../../core/appConstants';
import { dBConstants } from '../../core/dBConstants';
import { errorConstants } from '../../core/errorConstants';
import { forceLogout } from '../../core/leaveAccount';
import { ownRecords } from '../../core/ownRecords';
import { forgetPatient } from '../../core/patientRecords';
import { type Answered, refusesToken } from '../../core/serviceAnswer';
import { postService } from '../../core/services';
import { hasSignInRunOut, isSignedIn } from '../../core/signIn';
import { sha256, uuid } from '../../platform/hashing';
import { oneByOne } from '../../platform/oneByOne';
import { colorThemes } from '../../shell/colorThemes';
import type { Routes } from '../../shell/routes';
import { showToast } from '../../shell/widgets/toast';
import { openOverStart } from '../payment/afterResult';
import { pharmacyTexts } from './texts';

/**
 * What the back end said of an order, or "unsent" when it can't have arrived, and "lost" when it may have: then nobody
 * can say yet what became of it. "left": its customer is signed out, and it isn't sent for the next one.
 */
export type Submitted<T> = Answered<T> | 'unsent' | 'lost' | 'left';

/** An order that was never answered, as the phone keeps it: it is known again, but nobody can read there what it holds. */
type OpenOrder = {
  orderNo: string;
  since: number;
  /** What is ordered, as `digestsOf` tells it. */
  about: string[];
  /** All that was chosen for it when it may have arrived first, as a digest, and the pharmacy. */
  first?: { whole: string; pharmacy: string };
};

const day = 24 * 60 * 60_000;
const { owner, read, write, own } = ownRecords<OpenOrder>(dBConstants.OpenMedicineOrders);

/** Puts an order in place of what was kept under its number, or takes that away. Several are sent at once. */
const keep = (orderNo: string, order?: Awaited<ReturnType<typeof read>>[number]) =>
  oneByOne(dBConstants.OpenMedicineOrders, async () => {
    const others = (await read()).filter((other) => other.orderNo !== orderNo);
    await write(order ? [order, ...others] : others);
  });

/** Tells what is ordered without saying it. */
export const digestsOf = (medicines: string[]) => Promise.all(medicines.map(sha256));

/**
 * The customer's order about any of this that was never answered. Of orders that are sent `together` no two are the same
 * one.
 */
export async function openOrderOf(
  about: string[],
  together: { orderNo: string }[] = [],
): Promise<OpenOrder | undefined> {
  const taken = together.map(({ orderNo }) => orderNo);
  return (await own()).find(
    (order) =>
      Date.now() - order.since < day &&
      !taken.includes(order.orderNo) &&
      order.about.some((digest) => about.includes(digest)),
  );
}

type Order = Pick<OpenOrder, 'about' | 'first'> & {
  /** The same order, perhaps with other choices, that was never answered. */
  earlier?: OpenOrder;
  /** Tells whether its customer is still the one who is signed in. */
  isSame: () => Promise<boolean>;
};

/**
 * An order of medicine on its way to the pharmacy. Until it is answered it keeps its number, by which the back end books
 * it once: also when the app ends meanwhile, or the customer signs out and in again.
 */
export function medicineOrder({ about, first, earlier, isSame }: Order) {
  const orderNo = earlier?.orderNo ?? uuid();
  let mayHaveArrived = !!earlier;
  const forget = () => keep(orderNo);

  return {
    /** Belongs into the body. */
    orderNo,
    /** For whoever finds out that it was refused: it would be refused under this number again. */
    forget,
    /** `isVerdict` tells an answer about the order from a server's error, which says nothing of it. */
    async send<T>(path: string, body: object, isVerdict: (answer: T) => boolean): Promise<Submitted<T>> {
      const open = { orderNo, since: Date.now(), about, first: earlier?.first ?? first };
      await keep(orderNo, { ...open, owner: await owner() });
      const answer = (await isSame()) ? await postService.serviceCall<T>(path, body, true) : undefined;
      const isRefused = !answer || refusesToken(answer); // the sign-out that follows takes its time
      if (!isRefused && answer.fetch_status !== 'Fail' && isVerdict(answer)) {
        await forget();
        return answer;
      }
      const isOffline = answer?.fetch_status === 'Fail' && answer.fetch_message === errorConstants.ConnectionError;
      mayHaveArrived ||= !isRefused && !isOffline;
      if (!mayHaveArrived) await forget();
      if (isRefused) return 'left';
      return mayHaveArrived ? 'lost' : 'unsent';
    },
  };
}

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
