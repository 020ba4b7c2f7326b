/*
 * Answers the utility payment requests: what can be paid for, whether a number is right and what
 * is owed on it, and the billers that a customer keeps. The last digit of a number picks the
 * outcome, so a request can bring about each case on purpose. A check that isn't refused leaves
 * its bill in backEnd.verifiedBills under the reference that the answer carries. Saved billers
 * live on the customer: one route lists them by kind, one adds or renames them, and one renames or
 * deletes them by pk.
 */
import { randomUUID } from 'node:crypto';
import {
  appBase,
  type BackEnd,
  type BillKind,
  billKinds,
  type Customer,
  daysAgo,
  fieldsOf,
  recordIn,
  shopBase,
  shopTime,
  textOf,
  withWholeAddresses,
} from './backEnd';
import { mediaAddress } from './medias/medias';
import { amountTable, billServices, captureTexts } from './seeds/bills';

export const utilityBase = `${appBase}/utilityPayment`;

export type VerifiedBill = { customerId: string; kind: BillKind; number: string };

/** How each kind names the number that is paid, and what it says of a right one: to the letter, as the app compares. */
const kinds: Record<BillKind, { field: string; success: string; biller: string }> = {
  BILLPAYMENT: { field: 'easypayNumber', success: 'Successful', biller: 'Umhlanga Water' },
  TRAFFICFINES: { field: 'noticeNumber', success: 'Successful', biller: 'Metro Traffic Fines' },
  DSTV: { field: 'customerNumber', success: 'Request successfully processed.', biller: 'DStv' },
  PREPAIDELECTRICITY: { field: 'meterNumber', success: 'Request successfully processed', biller: 'Cape Energy' },
};

/**
 * The kind decides which field is read, such as noticeNumber for TRAFFICFINES. Spaces around the
 * number go, so that its last character is the digit that decides.
 */
export const numberIn = (fields: Record<string, unknown>, kind: BillKind) => textOf(fields[kinds[kind].field]).trim();

/**
 * Gives back the entry of billKinds itself, which narrows unknown input to a BillKind; anything
 * but an exact match gives undefined.
 */
const kindOf = (type: unknown) => billKinds.find((kind) => kind === type);

/**
 * Only an order with an amount charged counts, so a fine whose order charged nothing can still be
 * paid.
 */
export const hasPaidFine = ({ billOrders }: Customer, fine: string) =>
  billOrders.some(
    ({ halwenUtilityOrderType, number, charged }) =>
      halwenUtilityOrderType === 'TRAFFICFINES' && number === fine && charged > 0,
  );

/** "5 March 2024" */
export const dayText = (placed: string) =>
  new Date(placed.slice(0, 10)).toLocaleDateString('en-GB', {
    day: 'numeric',
    month: 'long',
    year: 'numeric',
    timeZone: 'UTC',
  });

/** What is owed for a number, which its last digit tells. */
function amountsOf(kind: BillKind, digit: string) {
  // The order matters: a fine ending in 7 owes 0.0 and not 1500.00, while a fine ending in 3 owes
  // 1500.00 and not 450.75.
  if (digit === '7') return { correctAmount: '0.0' };
  if (kind === 'TRAFFICFINES') return { correctAmount: '1500.00' };
  if (digit === '3') return { correctAmount: '450.75' };
  // Here the answer names a least amount instead of a fixed one: 150 for DSTV and 1250.5 for the
  // other kinds when the digit is 2, and 0.0 for the digits left over.
  return { minAmount: digit !== '2' ? '0.0' : kind === 'DSTV' ? '150' : '1250.5' };
}

/** What can be paid for, and the numbers of bills, fines, meters and accounts. */
export function bills(backEnd: BackEnd) {
  const { routes } = backEnd;

  routes.post(`${utilityBase}/fetchBillPayServices`, (context) =>
    context.json(
      withWholeAddresses(context, {
        status: 'SUCCESS',
        title: 'Pay bills & buy prepaid',
        title_message: 'What would you like to pay for today?',
        billPayServices: billServices.map(({ uid, type, title, picture }) => ({
          uid,
          type,
          facelift_title: title,
          facelift_image: mediaAddress('tile', { name: picture, kind: 'icon' }),
        })),
      }),
    ),
  );

  // The table travels as a text inside the JSON, so a reader has to parse the message once more.
  routes.get(`${shopBase}/mobilefacelift/jsoncomponent/billpaydata`, (context) =>
    context.json({ message: JSON.stringify(amountTable) }),
  );

  routes.post(`${utilityBase}/fetchServiceByType`, (context) => {
    const kind = kindOf(fieldsOf(context).serviceType);
    if (!kind) return context.json({ code: 'Error' });
    const saved = backEnd.customerOf(context).billers.filter(({ utilityType }) => utilityType === kind);
    // Without saved billers the list is left out altogether, not sent empty, as spreading a length
    // of 0 adds no field.
    return context.json({
      code: 'Success',
      ...captureTexts[kind],
      ...(saved.length && {
        userSavedBillerDetailsList: saved.map(({ pk, billerDetails, billerCustomName }) => ({
          pk,
          billerDetails,
          billerCustomName,
        })),
      }),
    });
  });

  routes.post(`${utilityBase}/verifyUtilityDetails`, (context) => {
    const customer = backEnd.customerOf(context);
    const fields = recordIn(fieldsOf(context), 'dataRequest');
    const kind = kindOf(fields.utilityType);
    const number = kind && numberIn(fields, kind);
    // Stops an unknown kind as well as a missing or blank number, so that a last digit exists from
    // here on.
    if (!kind || !number) return context.json({ code: 'Error' });

    const digit = number.slice(-1);
    // Returns before a reference is made, so nothing is stored for such a number.
    if (digit === '6') {
      const dataResponse = { utilityBillerPayable: false, utilityResponseMessage: 'Invalid notice number' };
      return context.json({ code: 'Error', dataResponse });
    }
    const isAccount = kind === 'DSTV' || kind === 'PREPAIDELECTRICITY';
    // A 4 refuses only accounts and meters. A fine or bill ending in 4 passes with its success
    // text and is stored, yet is marked as not payable further down.
    const isRefused = digit === '5' || (digit === '4' && isAccount);
    const reference = randomUUID();
    // A refused number still gets a reference in its answer, but no bill lies under it.
    if (!isRefused) backEnd.verifiedBills.set(reference, { customerId: customer.id, kind, number });

    const { success, biller } = kinds[kind];
    const { firstName, lastName } = customer.profile;
    // With a 9 this is false and spreads to nothing, so the answer doesn't repeat the number. A
    // fine gets neither field either, because undefined values drop out of the JSON.
    const named = digit !== '9' && {
      customerNumber: kind === 'BILLPAYMENT' || kind === 'DSTV' ? number : undefined,
      meterNumber: kind === 'PREPAIDELECTRICITY' ? number : undefined,
    };
    // The code is Success even for a refused number; the message is what tells them apart.
    return context.json({
      code: 'Success',
      dataResponse: {
        utilityBillerPayable: digit !== '4' && !(kind === 'TRAFFICFINES' && hasPaidFine(customer, number)),
        utilityResponseMessage: isRefused ? 'Number not found' : success,
        utilityType: kind,
        utilityBiller: biller,
        UIReferenceNumber: reference,
        dueDate: dayText(shopTime(daysAgo(-14))),
        ...amountsOf(kind, digit),
        ...named,
        ...(kind === 'DSTV' && {
          customerInitial: firstName.slice(0, 1),
          customerSurname: lastName,
          customerAccountNumber: `8${number}`,
          customerAccountStatus: 'Active',
        }),
      },
    });
  });

  routes.post(`${utilityBase}/saveUserBillerDetails`, (context) => {
    const customer = backEnd.customerOf(context);
    const fields = recordIn(fieldsOf(context), 'dataRequest');
    const kind = kindOf(fields.utilityType);
    // Only DSTV has a field of its own here; the other kinds are read from meterNumber.
    const billerDetails = textOf(kind === 'DSTV' ? fields.dstvNumber : fields.meterNumber);
    if (!kind || !billerDetails || billerDetails.endsWith('8')) return context.json({ code: 'Error' });
    const holder = `${textOf(fields.customerInitial)} ${textOf(fields.customerSurname)}`;
    // The trim takes away the space that stays when the initial or the surname is empty.
    const billerCustomName = kind === 'DSTV' ? holder.trim() : textOf(fields.billerName);
    const known = customer.billers.find(
      (biller) => biller.utilityType === kind && biller.billerDetails === billerDetails,
    );
    // Saving the same kind and number again renames the entry and keeps its pk, so no duplicate
    // arises.
    if (known) known.billerCustomName = billerCustomName;
    else customer.billers.push({ pk: randomUUID(), utilityType: kind, billerDetails, billerCustomName });
    return context.json({ code: 'Success' });
  });

  routes.post(`${utilityBase}/editOrDeleteMeterNumber`, (context) => {
    const customer = backEnd.customerOf(context);
    const { action, pk, customerFirstName } = fieldsOf(context);
    const biller = customer.billers.find((saved) => saved.pk === pk);
    const name = textOf(customerFirstName).trim();
    // A deletion needs no name, while any other action counts as renaming and does. Code 2 means
    // that nothing changed, 1 renamed and 0 deleted.
    if (!biller || (action !== 'delete' && !name)) return context.json({ code: '2' });
    if (action !== 'delete') {
      biller.billerCustomName = name;
      return context.json({ code: '1' });
    }
    customer.billers = customer.billers.filter((saved) => saved !== biller);
    return context.json({ code: '0' });
  });
}
