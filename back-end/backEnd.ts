import { randomUUID } from 'node:crypto';
import { type Context, Hono } from 'hono';
import type { ContentfulStatusCode } from 'hono/utils/http-status';
import type { Basket } from './basket';
import type { VerifiedBill } from './bills';
import type { GatewayPayment } from './gateway';

/** The shop's services, and below them those made for the app. */
export const shopBase = '/rest/v2/halwen';
export const appBase = `${shopBase}/halwenapp`;

/** What came with a request: the members of a JSON body or the decoded fields of a form. Nothing about them is sure. */
export type Fields = Record<string, unknown>;

export type BackEndEnv = {
  Variables: {
    /** The parsed JSON, the decoded fields of a form, or the text that came instead. */
    body: unknown;
  };
};
export type Call = Context<BackEndEnv>;

/** What a customer has: `GET /control/customer/E-MAIL` shows it, `POST /control` replaces its members. */
export type CustomerRecord = {
  profile: CustomerProfile;
  /** "missing": the profile answer lacks the field. */
  loyalty: LoyaltyDetails | null | 'missing';
  /** null: an answer with neither `result` nor `addresses`; a code: an answer with only that `result`. */
  addresses: Address[] | null | string;
  /** null while the customer has never had one. */
  cart: CartLine[] | null;
  medicationCart: CartLine[] | null;
  lists: ProductList[];
  interests: string[];
  /** Newest first, as the three that follow. */
  orders: Order[];
  billOrders: BillOrder[];
  /** Orders of gift vouchers. */
  vouchers: Order[];
  patient: PatientProfile;
  scripts: PatientScripts;
  medicationOrders: MedicationOrder[];
  /** null: the answer is a list of `errors`. */
  deals: { locked: boolean; promotions: Deal[] } | null;
  children: Child[];
  billers: Biller[];
  eBucks: EBucksAccount | null;
  inbox: InboxMessage[];
};

export type Customer = CustomerRecord & {
  /** Stays the same when the e-mail address changes, and is never given to another customer. */
  readonly id: string;
  /** The address that signs in; the profile shows its own. */
  email: string;
  password: string;
  /** The number on the loyalty card, which a customer without a statement has too. */
  card: string;
  basket: Basket;
  medicationCartID: string;
};

export type CustomerProfile = {
  emailAddress?: string;
  title?: string;
  firstName: string;
  lastName: string;
  idNumber?: string;
  /** "1985-03-12T00:00:00+0200" */
  dateOfBirth?: string;
  gender?: '0' | '1';
  personID?: string;
  hashedEmailId?: string;
  chatEnabled?: boolean;
  babyClubFlag?: boolean;
  SAResident?: boolean;
  barCodeImage?: { url: string };
  barCodePerklineImage?: string;
  /** `typeID` "2" is the mobile, "4" the alternative number. */
  contactDetails?: { typeID: string; number: string }[];
  segmentDetails?: { segmentID: number }[];
  [more: string]: unknown;
};

export type LoyaltyDetails = {
  perklineNumber: string;
  pointsStatement?: Record<string, unknown>;
  cbrStatement?: Record<string, unknown>;
  [more: string]: unknown;
};

/** `type` is the name that the customer gave it. */
export type Address = {
  pk: string;
  type: string;
  line1: string;
  line2: string;
  suburb: string;
  town: string;
  province: string;
  pinCode: string;
};

export type CartLine = [code: string, quantity: number];
export type ProductList = { id?: string; name: string; type: string; products: string[] };
/** Sums are in cents. */
export type Order = {
  orderNumber: string;
  category: 'Shopping Orders' | 'Over-the-Counter orders' | 'Gift Voucher Orders';
  status: 'processing' | 'completed';
  /** "2025-03-12T14:05:00+0200" */
  placed: string;
  /** Where it is collected; a courier brings the others. */
  storeCode?: string;
  products: CartLine[];
  /** With the delivery, before cashback and eBucks. */
  total: number;
  /** How often it was paid for. */
  charged: number;
  voucher?: number;
  cashback?: number;
  eBucks?: number;
  /** The method chosen for the rest, as "CREDITCARD". */
  payType?: string;
  /** The cart that it was. */
  cartID?: string;
  addresses?: OrderAddress[];
  parcels?: Parcel[];
  undelivered?: { products: CartLine[]; message: string };
  /** Who gets the gift vouchers that it is about. */
  recipients?: VoucherRecipient[];
  /** How often the app has asked whether it is placed. */
  asks?: number;
};
/** `type` is "delivery" or "billing". */
export type OrderAddress = Partial<Omit<Address, 'pk'>> & { deliveryInstruction?: string };
export type Parcel = {
  trackingID: string;
  products: CartLine[];
  /** When it was taken up, sent off, out for delivery (or ready to be collected) and handed over, as far as it came. */
  stages: string[];
};
/** `mobile` without its first 0, `amount` in cents. */
export type VoucherRecipient = { name: string; mobile: string; amount: number };
export const billKinds = ['BILLPAYMENT', 'PREPAIDELECTRICITY', 'TRAFFICFINES', 'DSTV'] as const;
export type BillKind = (typeof billKinds)[number];
export type BillOrder = {
  guid: string;
  halwenUtilityOrderType: BillKind;
  prepaidMeterType?: 'ELECTRICITY SALE' | 'WATER SALE' | 'GAS SALE';
  utilityBillerName: string;
  /** The bill, fine, meter or account that it pays. */
  number?: string;
  placed: string;
  /** In cents. */
  total: number;
  charged: number;
  isRefunded?: boolean;
  /** How often the app has asked how the payment ended. */
  asks?: number;
};
export type MedicationOrder = { orderNo: string; number: string; body: Fields };

export type Result = { code: string; message?: string };
export type PatientProfile = {
  result: Result;
  patient?: PatientMember;
  dependants?: PatientMember[];
  errors?: { message: string }[];
};
export type PatientMember = {
  patientIdentifier?: { ostrandId: string; hybrisId?: string };
  patientDetails: { firstName: string; lastName: string; [more: string]: unknown };
  validated?: boolean;
  result?: Result;
};
export type PatientScripts = { patient?: MemberScripts; dependants?: MemberScripts[] };
export type MemberScripts = { result: Result; patient: PatientMember; scriptCurrent?: CurrentScript[] };
export type CurrentScript = {
  prescriptionDetails: { scriptNo: string; [more: string]: unknown };
  scriptLines: ScriptLine[];
  [more: string]: unknown;
};
/** `repeatNumber` of `repeatTotal` have been dispensed; the next one waits while `blockRepeatScript` holds. */
export type ScriptLine = {
  itemId: number;
  repeatNumber: number;
  repeatTotal: number;
  nextRepeatDate: string;
  blockRepeatScript: boolean;
  [more: string]: unknown;
};

/** `products` are the codes that the deal leads to. */
export type Deal = { promotionID: string; products: string[]; [more: string]: unknown };
/** A pregnancy has no names and its expected date as `childDOB`. */
export type Child = {
  firstName: string;
  lastName: string;
  childDOB: string;
  gender: 'BOY' | 'GIRL';
  pregnent?: boolean;
};
export type Biller = { pk: string; utilityType: string; billerDetails: string; billerCustomName: string };
/** `balance` in eB, ten to the rand. */
export type EBucksAccount = { cardNumber: string; accountNumber: string; accountName: string; balance: number };
export type InboxMessage = {
  id: string;
  alert: string;
  subject: string;
  title: string;
  url: string | null;
  read: boolean;
  messageHash: string;
  /** "31/12/2025, 14:05:00" in the shop's time */
  sendDateUtc: string | null;
  /** As Android gives them. */
  keys: Record<string, string> | 'N';
};

/** Thrown in place of an answer: the request fails as over a broken connection. */
export class ConnectionCut extends Error {}

/** Thrown anywhere in a route, it becomes the answer {`errors` [{`type`, `message`}]}. */
export class Refusal extends Error {
  constructor(
    readonly status: ContentfulStatusCode,
    readonly type: string,
    message: string,
  ) {
    super(message);
  }
}

type Token = { customerId?: string; until: number };

export type OutsideEvent = { service: string; name: string; data: unknown };

/** What the web page uses in place of the phone's sensor and scanner. */
export type Device = { biometrics: 'accepts' | 'refuses' | 'none'; scan: string | null };

const tokenSeconds = 43199;

/** One local back end with all it remembers; two of them share nothing. */
export class BackEnd {
  /** A feature registers its routes here. Headers, token and body are checked before they run. */
  readonly routes = new Hono<BackEndEnv>();
  customers: Customer[] = [];
  /** Values of remote configuration that differ from the app's defaults. */
  config: Record<string, string> = {};
  device: Device = { biometrics: 'none', scan: null };
  events: OutsideEvent[] = [];

  /** For each request that sent a one-time PIN, by the request's own token: whom or what the PIN proves. */
  readonly pins = new Map<string, string>();
  /** What customers are about to pay, or have paid, at the payment gateway, by its reference. */
  readonly payments = new Map<string, GatewayPayment>();
  /** The bills, fines, meters and accounts that can be paid, by the reference that their verification gave. */
  readonly verifiedBills = new Map<string, VerifiedBill>();

  private readonly starts: (() => void)[] = [];
  private readonly tokens = new Map<string, Token>();
  private seen = new Set<string>();
  private lastOrder = 0;

  constructor() {
    this.routes.use(async (context, next) => {
      context.set('body', parsedBody(await context.req.text(), context.req.header('content-type') ?? ''));
      await next();
    });
    this.routes.onError((error, context) => {
      if (error instanceof ConnectionCut) throw error;
      if (!(error instanceof Refusal)) console.error(error);
      const { status, type } = error instanceof Refusal ? error : { status: 500 as const, type: 'ServerError' };
      return context.json({ errors: [{ type, message: error.message }] }, status);
    });
  }

  /** Runs now and at every reset: a feature sets up here what it remembers, and adds its seeds to the customers. */
  onStart(start: () => void) {
    this.starts.push(start);
    start();
  }

  /** Everything as at the start, but tokens stay valid. */
  reset() {
    this.config = {};
    this.device = { biometrics: 'none', scan: null };
    this.events = [];
    this.pins.clear();
    this.payments.clear();
    this.verifiedBills.clear();
    this.lastOrder = 0;
    this.seen = new Set();
    for (const start of this.starts) start();
  }

  /** True at the first ask for this key since the last reset: for what is refused or unfinished only once. */
  isFirst(key: string): boolean {
    if (this.seen.has(key)) return false;
    this.seen.add(key);
    return true;
  }

  /** "OH100010" comes first, since the seeds end with "OH100009". */
  newOrderNumber(): string {
    this.lastOrder++;
    return `OH${100_009 + this.lastOrder}`;
  }

  /** "0" for the right PIN, else the code of what is wrong; `lost` when this token sent no PIN for that. */
  checkPin({ token, otp }: Fields, proves: string | undefined, lost: string): string {
    if (proves === undefined || this.pins.get(textOf(token)) !== proves) return lost;
    const typed = textOf(otp);
    if (typed === '123456') return '0';
    return /^0000\d\d$/.test(typed) ? typed.slice(4) : '03';
  }

  /** Gives customers, named by e-mail address, these members of their records: copies, which may change. */
  setRecords(records: Record<string, Partial<CustomerRecord>>) {
    for (const [email, record] of Object.entries(records)) {
      Object.assign(this.findCustomer(email) ?? {}, structuredClone(record));
    }
  }

  findCustomer(email: string): Customer | undefined {
    return this.customers.find((customer) => customer.email.toLowerCase() === email.trim().toLowerCase());
  }

  /** The answer of a successful grant: a customer's token, or a device's without a customer. */
  giveToken(customer?: Customer) {
    const token = randomUUID();
    this.tokens.set(token, { customerId: customer?.id, until: Date.now() + tokenSeconds * 1000 });
    return { access_token: token, token_type: 'bearer', expires_in: tokenSeconds };
  }

  withdrawTokens(customer: Customer) {
    for (const [token, { customerId }] of this.tokens) if (customerId === customer.id) this.tokens.delete(token);
  }

  /** Whether the request's token still counts. That of a customer who is gone does not. */
  hasToken(context: Call): boolean {
    const token = this.tokenOf(context);
    return !!token && (!token.customerId || !!this.callerOf(context));
  }

  /** The signed-in customer, or none when the request came with a device token. */
  callerOf(context: Call): Customer | undefined {
    const id = this.tokenOf(context)?.customerId;
    return id ? this.customers.find((customer) => customer.id === id) : undefined;
  }

  /** The customer whose data is asked for; a device token is refused. */
  customerOf(context: Call): Customer {
    const customer = this.callerOf(context);
    if (!customer) throw new Refusal(403, 'ForbiddenError', 'Access is denied');
    return customer;
  }

  private tokenOf(context: Call): Token | undefined {
    const token = this.tokens.get(/^bearer (.+)$/i.exec(context.req.header('authorization') ?? '')?.[1] ?? '');
    return token && token.until > Date.now() ? token : undefined;
  }
}

function parsedBody(text: string, contentType: string): unknown {
  if (contentType.startsWith('application/x-www-form-urlencoded')) return Object.fromEntries(new URLSearchParams(text));
  try {
    return text && JSON.parse(text);
  } catch {
    return text;
  }
}

export const isRecord = (value: unknown): value is Fields =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** A member that should be a record itself; an empty one when it is not. */
export function recordIn(fields: Fields, member: string): Fields {
  const value = fields[member];
  return isRecord(value) ? value : {};
}

/** The members of the request's body; none when there is no body. */
export function fieldsOf(context: Call): Fields {
  const body = context.get('body');
  return isRecord(body) ? body : {};
}

/** A field that should be a text; a number is taken as it is written, anything else is "". */
export const textOf = (value: unknown) =>
  typeof value === 'string' ? value : typeof value === 'number' ? `${value}` : '';

const day = 24 * 60 * 60 * 1000;

/** A moment that lies so many days before now. */
export const daysAgo = (days: number) => new Date(Date.now() - days * day);

/** "2025-03-12T14:05:00+0200": the shop's time, which knows no summer time. */
export const shopTime = (date: Date) => new Date(date.getTime() + day / 12).toISOString().replace(/\.\d+Z$/, '+0200');

/** The same value with whole addresses for the pictures in it, where the app does not put the server's address in front. */
export const withWholeAddresses = <T>(context: Call, value: T): T =>
  JSON.parse(JSON.stringify(value).replaceAll('"/medias/', `"${new URL(context.req.url).origin}/medias/`));
