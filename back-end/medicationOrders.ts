import { appBase, type BackEnd, type Customer, type Fields, fieldsOf, isRecord, Refusal, textOf } from './backEnd';
import { dateAgo } from './seeds/customers';
import { storeOf } from './seeds/stores';

/** Instructions for the pharmacist that bring a certain answer. */
const plannedAnswers: Record<string, object> = {
  code01: { code: '01', message: ['Store does not exist'] },
  code04: { code: '04', message: ['Script image is not readable'] },
  exception: { code: 'Exception', message: ['The order could not be read'] },
  serviceerror: { code: 'ServiceError', message: 'The pharmacy takes no orders at the moment' },
  errors: { errors: [{ message: 'The order was refused' }] },
};

/** Where medicine is brought to, and by which store. */
const deliveryAreas = [
  { area: 'sea point', storeID: '410', storeContactNumber: '021 555 0110' },
  { area: 'green point', storeID: '409', storeContactNumber: '021 555 0109' },
  { area: 'claremont', storeID: '401', storeContactNumber: '021 555 0101' },
];

const recordIn = (fields: Fields, member: string): Fields => {
  const value = fields[member];
  return isRecord(value) ? value : {};
};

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
  const answers = new Map<string, object>();
  let lastNumber = 700_000;
  backEnd.onStart(() => {
    answers.clear();
    lastNumber = 700_000;
  });

  /** Books each order under a number of its own, even when it is for the same medicine. */
  const book = (customer: Customer, orderNo: string, body: Fields): string => {
    lastNumber++;
    customer.medicationOrders.push({ orderNo, number: `${lastNumber}`, body });
    return `${lastNumber}`;
  };

  /** An order that comes again, since its answer was lost, gets the first answer and is not carried out again. */
  const answerOnce = ({ id }: Customer, orderNo: string, carryOut: () => object): object => {
    if (!orderNo) throw new Refusal(400, 'ValidationError', 'The order has no "orderNo"');
    const key = `${id} ${orderNo}`;
    const answer = answers.get(key) ?? carryOut();
    answers.set(key, answer);
    return answer;
  };

  const orderScript = (customer: Customer, body: Fields, orderNo: string): object => {
    const [patient, script] = [recordIn(body, 'patient'), recordIn(body, 'script')];
    const comments = textOf(script.additionalComments).trim().toLowerCase();
    if (plannedAnswers[comments]) return plannedAnswers[comments];
    const firstName = textOf(recordIn(patient, 'patientDetails').firstName).toLowerCase();
    if (comments === `refuse ${firstName}`) return { code: '04', message: ['The order was refused'] };

    const ostrandId = recipientId(customer, body.isForSelf, patient);
    if (!ostrandId) return { code: '04', message: ['The patient is not known'] };
    if (!storeOf(textOf(recordIn(script, 'pharmacy').storeId))) return plannedAnswers.code01;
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

  routes.post(`${appBase}/onlinescripts/rfm`, (context) => {
    const customer = backEnd.customerOf(context);
    const body = fieldsOf(context);
    const orderNo = textOf(recordIn(body, 'script').orderNo);
    return context.json(answerOnce(customer, orderNo, () => orderScript(customer, body, orderNo)));
  });

  routes.post(`${appBase}/onlinescripts/deliveryAddressValidation`, (context) => {
    backEnd.customerOf(context);
    const address = textOf(fieldsOf(context).address).toLowerCase();
    const near = deliveryAreas.find(({ area }) => address.includes(area));
    if (near) {
      const { storeID, storeContactNumber } = near;
      return context.json({ isDeliveryPossible: true, storeID, storeName: storeOf(storeID)?.name, storeContactNumber });
    }
    if (address.includes('gardens')) return context.json({ errors: [{ message: 'The address is not clear' }] });
    return context.json({ isDeliveryPossible: false });
  });
}
