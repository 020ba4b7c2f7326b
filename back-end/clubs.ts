/*
 * Gives out the children on a customer's record and takes a posted list that replaces them once
 * its entries pass the shape check. A posted list also puts the customer in the baby club segment,
 * and the submission is answered with a content page instead of the list.
 */
import { type BackEnd, type Child, fieldsOf, isRecord, Refusal, shopBase, textOf } from './backEnd';
import { contentPages } from './content';

const babyClubSegment = 100020;
const mostChildren = 6;

/** The baby club: the app posts its list whole. */
export function clubs(backEnd: BackEnd) {
  const { routes } = backEnd;

  // Takes `pregnent` out of each child, so the app does not get it back even when it was stored.
  routes.get(`${shopBase}/babyclub/load`, (context) =>
    context.json({ children: backEnd.customerOf(context).children.map(({ pregnent: _pregnent, ...child }) => child) }),
  );

  routes.post(`${shopBase}/babyclub/submit`, (context) => {
    const customer = backEnd.customerOf(context);
    const { children } = fieldsOf(context);
    if (children !== undefined) {
      if (!Array.isArray(children) || children.length > mostChildren || !children.every(isChild)) {
        throw new Refusal(400, 'ValidationError', 'We could not read your children');
      }
      customer.children = children;
      const { segmentDetails = [] } = customer.profile;
      // Submitting a second time must not add the segment twice.
      if (!segmentDetails.some(({ segmentID }) => segmentID === babyClubSegment)) {
        customer.profile.segmentDetails = [...segmentDetails, { segmentID: babyClubSegment }];
      }
    }
    return context.json(contentPages.get('perkline/babyclub/welcome') ?? {});
  });
}

const isChild = (entry: unknown): entry is Child =>
  isRecord(entry) &&
  /^\d{4}-\d\d-\d\d$/.test(textOf(entry.childDOB)) &&
  ['BOY', 'GIRL'].includes(textOf(entry.gender)) &&
  [entry.firstName, entry.lastName].every((name) => typeof name === 'string' && name.length <= 30);
