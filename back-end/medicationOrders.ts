import {
  appBase,
  type BackEnd,
  type Customer,
  type Fields,
  fieldsOf,
  isRecord,
  recordIn,
  Refusal,
  textOf,
} from './backEnd';
import { endMedicationCart, linesOf, totalsOf } from './basket';
import { linesIn, medicineRecord } from './cart';
import { moneyText } from './money';
import { newOrder } from './orderRecord';
import { dateAgo } from './seeds/customers';
import { isPharmacy, storeOf } from './seeds/stores';

/** Instructions for the pharmacist that bring a certain answer. */
const plannedAnswers: Record<string, object> = {
  code01: { code: '01', message: ['Store does not exist'] },
  code04: { code: '04', message: ['Script image is not readable'] },
  exception: { code: 'Exception', message: ['The order could not be read'] },
  serviceerror: { code: 'ServiceError', message: 'The pharmacy takes no orders at the moment' },
  errors: { errors: [{ message: 'The order was refused' }] },
};

/** Where medicine is brought to, and by which store. */
const deliveryAreas: Record<string, string> = { 'sea point': '410', 'green point': '409', claremont: '401' };

/**
 * The identifier of the person an order is for; "" unless it is the customer or one of the customer's dependants, as
 * the order says. A customer who is no patient yet is "ME".
 */
function recipientId({ patient: { patient, dependants = [] } }: Customer, isForSelf: unknown, about: Fields): string {
  const ostrandId = textOf(recordIn(about, 'patientIdentifier').ostrandId);
  const members = isForSelf === true ? [patient] : dependants;
  const isKnown = members.some((member) => member?.patientIdentifier?.ostrandId === ostrandId);
  return isKnown || (isForSelf === true && ostrandId === 'ME') ? ostrandId : '';
}

/** The line of somebody's own scripts that a repeat order names. */
function scriptLine({ scripts }: Customer, ostrandId: string, wanted: unknown) {
  if (!isRecord(wanted)) return undefined;
  const entries = [scripts.patient, ...(scripts.dependants ?? [])];
  const entry = entries.find((each) => each?.patient.patientIdentifier?.ostrandId === ostrandId);
  return entry?.scriptCurrent
    ?.find(({ prescriptionDetails }) => prescriptionDetails.scriptNo === textOf(wanted.ostrandScriptNo))
    ?.scriptLines.find(({ itemId }) => itemId === wanted.itemId);
}

/** What is ordered from a pharmacy. An order changes nobody's patient record. */
export function medicationOrders(backEnd: BackEnd) {
  const { routes } = backEnd;
  let lastNumber = 700_000;
  backEnd.onStart(() => {
    lastNumber = 700_000;
  });

  /** Books each order that arrives, even when it is for the same medicine: so a double one shows. */
  const book = (customer: Customer, orderNo: string, body: Fields): string => {
    if (!orderNo) throw new Refusal(400, 'ValidationError', 'The order has no "orderNo"');
    lastNumber++;
    customer.medicationOrders.push({ orderNo, number: `${lastNumber}`, body });
    return `${lastNumber}`;
  };

  const orderScript = (customer: Customer, body: Fields, orderNo: string): object => {
    const [patient, script] = [recordIn(body, 'patient'), recordIn(body, 'script')];
    const comments = textOf(script.additionalComments).trim().toLowerCase();
    if (plannedAnswers[comments]) return plannedAnswers[comments];
    const firstName = textOf(recordIn(patient, 'patientDetails').firstName).toLowerCase();
    if (comments === `refuse ${firstName}`) return { code: '04', message: ['The order was refused'] };

    const ostrandId = recipientId(customer, body.isForSelf, patient);
    if (!ostrandId) return { code: '04', message: ['The patient is not known'] };
    if (!isPharmacy(textOf(recordIn(script, 'pharmacy').storeId))) return plannedAnswers.code01;
    const wanted = Array.isArray(script.scriptLines) ? script.scriptLines : [];
    const [photo] = Array.isArray(script.scriptImage) ? script.scriptImage : [];
    if (!wanted.length && !photo) return plannedAnswers.code04;
    const lines = wanted.flatMap((line) => scriptLine(customer, ostrandId, line) ?? []);
    if (lines.length < wanted.length) return { code: '04', message: ['The medicine is on no script of the patient'] };

    for (const line of lines) {
      line.repeatNumber++;
      line.blockRepeatScript = true;
      line.nextRepeatDate = dateAgo(-28);
    }
    return { code: 'Success', RFM: book(customer, orderNo, body) };
  };

  /** Medicine from the shelf, paid for when it is collected. */
  const orderFromCart = (customer: Customer, body: Fields, orderNo: string): object => {
    const details = recordIn(body, 'rfmDetails');
    const storeId = textOf(recordIn(recordIn(details, 'script'), 'pharmacy').storeId);
    const products = linesIn(recordIn(body, 'cartDetails').modifiedProducts);
    const lines = linesOf(products);
    const planned = products.map(([code]) => Number(/^9500(\d\d)$/.exec(code)?.[1])).find(Boolean);
    if (planned) return { result: { code: `${planned}` } };
    const isMedicine =
      lines.length > 0 && lines.length === products.length && lines.every((line) => line.product.nappiCode);
    if (
      !isMedicine ||
      !isPharmacy(storeId) ||
      !recipientId(customer, details.isForSelf, recordIn(details, 'patient'))
    ) {
      return { result: { code: '1' } };
    }

    const orderNumber = book(customer, orderNo, body);
    const order = {
      orderNumber,
      category: 'Over-the-Counter orders',
      storeCode: storeId,
      products,
      charged: 0,
    } as const;
    customer.orders.unshift(newOrder(order));
    endMedicationCart(customer);
    return {
      result: { code: '0' },
      orderNumber,
      totalFare: moneyText(totalsOf(lines).total),
      storeDetails: { storeId },
      productDetials: lines.map(medicineRecord),
    };
  };

  routes.post(`${appBase}/pwaCart/otcCartCheckOut`, (context) => {
    const customer = backEnd.customerOf(context);
    const body = fieldsOf(context);
    const orderNo = textOf(recordIn(recordIn(body, 'rfmDetails'), 'script').orderNo);
    return context.json(orderFromCart(customer, body, orderNo));
  });

  routes.post(`${appBase}/onlinescripts/rfm`, (context) => {
    const customer = backEnd.customerOf(context);
    const body = fieldsOf(context);
    const orderNo = textOf(recordIn(body, 'script').orderNo);
    return context.json(orderScript(customer, body, orderNo));
  });

  routes.post(`${appBase}/onlinescripts/deliveryAddressValidation`, (context) => {
    backEnd.customerOf(context);
    const address = textOf(fieldsOf(context).address).toLowerCase();
    const area = Object.keys(deliveryAreas).find((name) => address.includes(name));
    if (!area && address.includes('gardens'))
      return context.json({ errors: [{ message: 'The address is not clear' }] });
    const store = storeOf(deliveryAreas[area ?? '']);
    if (!store) return context.json({ isDeliveryPossible: false });
    const storeContactNumber = store.phones?.[0][0];
    return context.json({ isDeliveryPossible: true, storeID: store.code, storeName: store.name, storeContactNumber });
  });
}
