import { appConstants } from '../../core/appConstants';
import { errorConstants } from '../../core/errorConstants';
import { forgetPatient } from '../../core/patientRecords';
import { type Answered, refusesToken, type ServiceAnswer } from '../../core/serviceAnswer';
import { postService } from '../../core/services';
import { isSignedIn } from '../../core/signIn';
import { uuid } from '../../platform/hashing';
import type { Routes } from '../../shell/routes';
import { showToast } from '../../shell/widgets/toast';
import { openOverStart } from '../payment/afterResult';

/**
 * What the back end said of an order, or "unsent" when it can't have arrived, and "lost" when it may have: then nobody
 * can say yet what became of it. "left": its customer is signed out, and it isn't sent for the next one.
 */
export type Submitted<T> = Answered<T> | 'unsent' | 'lost' | 'left';

type Sending = {
  orderNo: string;
  /** The first body that may have arrived, though its answer was lost. */
  lost?: object;
  answer?: Promise<Submitted<unknown>>;
};

/** The orders that the back end hasn't answered yet, by what is ordered. */
const unanswered = new Map<string, Sending>();

/**
 * An order of medicine on its way to the pharmacy. `about` tells one from another: sent again without an answer, the
 * same order keeps its number, by which the back end books it once. Whoever sends it while it is under way gets the
 * answer that is awaited already. `isSame` tells whether its customer is still the one who is signed in.
 */
export function medicineOrder(about: string, isSame: () => Promise<boolean>) {
  const order: Sending = unanswered.get(about) ?? { orderNo: uuid() };
  let hasLeft = false;

  async function post<T>(path: string, body: object, isVerdict: (answer: T) => boolean): Promise<Submitted<T>> {
    hasLeft ||= !(await isSame());
    const answer: ServiceAnswer<T> | undefined = hasLeft
      ? undefined
      : await postService.serviceCall<T>(path, body, true);
    order.answer = undefined;
    hasLeft ||= refusesToken(answer); // the sign-out that follows takes its time
    if (!answer || hasLeft) return 'left';
    if (answer.fetch_status !== 'Fail' && isVerdict(answer)) {
      unanswered.delete(about);
      return answer;
    }
    const isOffline = answer.fetch_status === 'Fail' && answer.fetch_message === errorConstants.ConnectionError;
    if (!isOffline) order.lost ??= body;
    return order.lost ? 'lost' : 'unsent';
  }

  return {
    /** Belongs into the body. */
    orderNo: order.orderNo,
    /** What was sent before under this number. If it has arrived, nothing else will be booked any more. */
    lost: order.lost,
    /** For whoever finds out that it has not. */
    forgetLost() {
      order.lost = undefined;
    },
    /** For whoever finds out that it was refused: it would be refused under this number again. */
    forget() {
      unanswered.delete(about);
    },
    /** `isVerdict` tells an answer about the order from a server's error, which says nothing of it. */
    send<T>(path: string, body: object, isVerdict: (answer: T) => boolean) {
      unanswered.set(about, order);
      order.answer ??= post(path, body, isVerdict);
      return order.answer as Promise<Submitted<T>>;
    },
  };
}

/** Whoever was signed out while the order was under way hears that it was taken; the next customer doesn't. */
export async function tellTaken(): Promise<undefined> {
  if (!(await isSignedIn())) showToast({ message: appConstants.MedicationOrderSubmitted, hideTime: 10_000 });
}

/**
 * Shows that an order was taken. The steps that led to it are gone, so that nobody comes back to them and orders the
 * same again, and everybody reads the patient's new record.
 */
export async function openTakenOrder<Name extends keyof Routes>(...result: Parameters<typeof openOverStart<Name>>) {
  await forgetPatient();
  openOverStart(...result);
}
