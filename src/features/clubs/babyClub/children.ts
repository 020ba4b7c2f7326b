import { apiConstants } from '../../../core/apiConstants';
import { customerDetails, isFound, segmentKeys } from '../../../core/customerProfile';
import { dBConstants } from '../../../core/dBConstants';
import { errorConstants } from '../../../core/errorConstants';
import { inCustomersTurn } from '../../../core/inCustomersTurn';
import { recordsIn } from '../../../core/records';
import { fetchFail, ownMessage, type ServiceAnswer } from '../../../core/serviceAnswer';
import { getService, postService } from '../../../core/services';
import { sameSignIn } from '../../../core/signIn';
import type { CmsComponentRecord } from '../../content/contentPage';

/** A child of the club, or a pregnancy: that has no names, and its expected date as `childDOB` ("2024-03-05"). */
export type BabyClubChild = {
  firstName?: string | null;
  lastName?: string | null;
  childDOB?: string | null;
  gender?: string | null;
  pregnent?: boolean;
};

export const mostChildren = 6;

type Refused = { errors?: { message?: string }[]; error?: unknown };

/** The club's list at one moment. Of two lists the one with the higher number was asked for later. */
export type ChildrenList = { children: BabyClubChild[]; asOf: number };

let asked = 0;

/** The club's list as the back end has it now. Without a list there is no answer: what is built on it gets posted. */
export async function loadChildren(): Promise<ServiceAnswer<ChildrenList>> {
  const asOf = ++asked;
  const answer = orRefusal(
    await getService.serviceCall<Refused & { children?: BabyClubChild[] | null }>(apiConstants.FetchLoadUrl, {}, true),
  );
  if (answer.fetch_status === 'Fail') return answer;
  if (!Array.isArray(answer.children) && !(await isNewcomer())) return fetchFail(errorConstants.TryAgain);
  return { children: recordsIn(answer.children), asOf };
}

/** Whoever hasn't joined the club yet may have no list. The back end tells: the phone may not know it yet. */
async function isNewcomer(): Promise<boolean> {
  const customer = await customerDetails();
  const segments = isFound(customer) ? customer.segmentDetails : undefined;
  return !!segments && segments.every(({ segmentID }) => segmentKeys[segmentID] !== dBConstants.BabyClub);
}

function orRefusal<T extends Refused>(answer: ServiceAnswer<T>): ServiceAnswer<T> {
  const isRefused = answer.fetch_status !== 'Fail' && (answer.errors || answer.error);
  return isRefused ? fetchFail(ownMessage(answer) ?? errorConstants.TryAgain) : answer;
}

/** Makes the wanted list of the one that there is; a text says why that can't be. */
type Wish = (children: BabyClubChild[]) => BabyClubChild[] | string;

/** What the back end says to whoever has changed the list. */
type Reply = { components?: readonly CmsComponentRecord[] | null };

type Changed = { refusal: string } | { list: ChildrenList; reply?: Reply };

/**
 * For one form that changes the club's list; begin it when the form opens. The back end takes the list whole and drops
 * whoever isn't named, so each change is made of the list that it has a moment before. It belongs to whoever was signed
 * in when the form opened: once they have left, nothing is sent, and there is no outcome.
 */
export function childrenForm() {
  const signIn = sameSignIn();
  let tried: { from: BabyClubChild[]; to: BabyClubChild[] } | undefined;

  const change = async (wish: Wish): Promise<Changed | undefined> => {
    const isSame = await signIn;
    const before = await loadChildren();
    if (!(await isSame())) return undefined;
    if (before.fetch_status === 'Fail') return { refusal: before.fetch_message };

    // The last try may have been made although nobody heard of it. This one takes its place.
    const from = tried && isSameList(tried.to, before.children) ? tried.from : before.children;
    const to = wish(from);
    if (typeof to === 'string') return { refusal: to };
    tried = { from, to };

    const answer = await submit(to);
    const reply = orRefusal(answer);
    const after = await loadChildren();
    if (!(await isSame())) return undefined;
    const now = after.fetch_status === 'Fail' ? undefined : after;
    // After a lost answer the list itself tells whether the change was made.
    const isFound = answer.fetch_status === 'Fail' && !isSameList(from, to) && isSameList(to, now?.children);
    if (reply.fetch_status === 'Fail' && !isFound) return { refusal: errorConstants.PleaseTryAgainComeBackLater };
    tried = undefined;
    return {
      list: now ?? { children: to, asOf: ++asked },
      reply: reply.fetch_status === 'Fail' ? undefined : reply,
    };
  };

  return (wish: Wish) => inCustomersTurn('baby club', () => change(wish));
}

const submit = (children: BabyClubChild[]) =>
  postService.serviceCall<Reply & Refused>(
    apiConstants.BabyClubSubmitUrl,
    { babyClubDueDate: '', children, isAlreadyParent: true },
    true,
  );

const described = ({ firstName, lastName, childDOB, gender }: BabyClubChild) =>
  JSON.stringify([firstName || '', lastName || '', childDOB || '', gender || '']);

/** Whether both are about the same child. The back end gives its children no number. */
export const isSameChild = (one: BabyClubChild, other: BabyClubChild) => described(one) === described(other);

/** The list with one more child, unless it is there already: whoever couldn't see the list may tell of a child again. */
export const withChild = (children: BabyClubChild[], child: BabyClubChild) =>
  child.firstName && children.some((known) => isSameChild(known, child)) ? children : [...children, child];

/** In whatever order. */
function isSameList(one: BabyClubChild[], other: BabyClubChild[] = []) {
  const [first, second] = [one, other].map((children) => children.map(described).sort().join());
  return first === second;
}
