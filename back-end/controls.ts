/*
 * Lets a control request change the back end's state and plan answers for coming requests, and
 * lets others read what has arrived. A middleware logs each request to the app's services and
 * looks for the first plan that fits; the plan may delay, hold, answer or cut the request, and
 * without one the route runs as usual. A control request has all its members checked before the
 * first of them takes effect. The log, the plans and the holds are shared by the middleware and
 * the control routes, and a reset replaces all three.
 */
import type { ContentfulStatusCode } from 'hono/utils/http-status';
import {
  type BackEnd,
  billKinds,
  type Call,
  ConnectionCut,
  type CustomerRecord,
  type Device,
  type Fields,
  isRecord,
  type Order,
} from './backEnd';
import { newOrder, orderCategories, orderStates } from './orderRecord';
import { seedCustomers } from './seeds/customers';

type Answer = { json?: unknown; text?: string; status?: ContentfulStatusCode };

/** Requests that wait under a name. */
type Hold = { name: string; released: Promise<Answer>; release: (answer: Answer) => void };

/**
 * A plan with neither `json`, `text` nor `status` lets the route do its work, after any delay or
 * hold, and can still cut the connection.
 */
type Plan = Answer & {
  path: RegExp;
  method?: string;
  customer?: string;
  /** How many requests it still serves. */
  left: number;
  cut?: 'before' | 'after';
  delay: number;
  hold?: Hold;
};

/** What the log tells of one request. */
export type LoggedRequest = {
  /**
   * Counts from 1 and starts again after a reset.
   */
  n: number;
  time: string;
  method: string;
  path: string;
  query: Record<string, string>;
  headers: Record<string, string>;
  body: unknown;
  customer: string | null;
  /** null while there is no answer, and for good when the connection was cut. */
  status: number | null;
};

/** What the app asks for; the rest are controls, pictures and files of the exported page. */
const services =
  /^\/((rest|authorizationserver|payment|eBucksService|maps|1|outside|gateway|pages|halwen\/en)\/|(help|virtual-doctor)$)/;

/**
 * Marks a mistake in the control request itself. The control route turns it into a 400 and throws
 * any other error on.
 */
class WrongControl extends Error {}

function demand(isRight: boolean, message: string): asserts isRight {
  if (!isRight) throw new WrongControl(message);
}

type Check = (value: unknown) => boolean;
const isText = (value: unknown): value is string => typeof value === 'string';
const isWhole = (value: unknown): value is number => Number.isInteger(value) && Number(value) >= 0;
const isOneOf =
  (...values: unknown[]) =>
  (value: unknown) =>
    values.includes(value);
const isListOf = (isItem: Check) => (value: unknown) => Array.isArray(value) && value.every(isItem);
const isNullOr = (isValue: Check) => (value: unknown) => value === null || isValue(value);
/**
 * `[['100009', 4]]` passes; `['100001']` does not, nor does a line with a quantity of 0.
 */
const areLines = isListOf(
  (line) => Array.isArray(line) && line.length === 2 && isText(line[0]) && isWhole(line[1]) && line[1] > 0,
);
const isCart = isNullOr(areLines);
/**
 * Keyed by the members of `Order`, so a member added to that type does not compile until it has a
 * check here.
 */
const orderChecks: Record<keyof Order, Check> = {
  orderNumber: isText,
  category: isOneOf(...orderCategories),
  status: isOneOf(...orderStates),
  placed: isText,
  storeCode: isText,
  products: areLines,
  total: isWhole,
  charged: isWhole,
  voucher: isWhole,
  cashback: isWhole,
  eBucks: isWhole,
  payType: isText,
  cartID: isText,
  addresses: isListOf(isRecord),
  parcels: isListOf((parcel) => isRecord(parcel) && areLines(parcel.products) && isListOf(isText)(parcel.stages)),
  undelivered: (value) => isRecord(value) && areLines(value.products) && isText(value.message),
  recipients: isListOf(isRecord),
  asks: isWhole,
};
/** What is left out gets its usual value. */
const isOrder: Check = (order) =>
  isRecord(order) &&
  isText(order.orderNumber) &&
  Object.entries(order).every(([member, value]) => (orderChecks as Record<string, Check | undefined>)[member]?.(value));
const isBillOrder: Check = (order) =>
  isRecord(order) &&
  isText(order.guid) &&
  isText(order.placed) &&
  isOneOf(...billKinds)(order.halwenUtilityOrderType) &&
  isText(order.utilityBillerName) &&
  isWhole(order.total) &&
  isWhole(order.charged);

const recordChecks: Record<keyof CustomerRecord, Check> = {
  profile: isRecord,
  // Three different states are allowed: a record, null and the word 'missing'.
  loyalty: (value) => value === null || value === 'missing' || isRecord(value),
  addresses: (value) => value === null || isText(value) || isListOf(isRecord)(value),
  cart: isCart,
  medicationCart: isCart,
  lists: isListOf(
    (list) => isRecord(list) && isText(list.name) && isText(list.type) && isListOf(isText)(list.products),
  ),
  interests: isListOf(isText),
  orders: isListOf(isOrder),
  billOrders: isListOf(isBillOrder),
  vouchers: isListOf(isOrder),
  patient: isRecord,
  scripts: isRecord,
  medicationOrders: isListOf(isRecord),
  deals: isNullOr((value) => isRecord(value) && isListOf(isRecord)(value.promotions)),
  children: isListOf(isRecord),
  billers: isListOf(isRecord),
  eBucks: isNullOr(isRecord),
  inbox: isListOf(isRecord),
};
const deviceChecks: Record<keyof Device, Check> = {
  biometrics: isOneOf('accepts', 'refuses', 'none'),
  scan: isNullOr(isText),
};
/**
 * Null is allowed because it is the way to remove a setting.
 */
const isSetting = isNullOr((value) => ['string', 'number', 'boolean'].includes(typeof value));
const configChecks: Record<string, Check> = {
  forceUpdate: isSetting,
  softUpdate: isSetting,
  forceLogout: isSetting,
  maintenance: isSetting,
  versionNumber: isSetting,
  accountTime: isSetting,
  pharmacyTime: isSetting,
  softUpdateTime: isSetting,
  clearAccount: isSetting,
  clearPharmacy: isSetting,
};
const answerChecks: Record<string, Check> = {
  json: () => true,
  text: isText,
  status: (value) => isWhole(value) && value >= 200 && value <= 599,
};
const planChecks: Record<string, Check> = {
  ...answerChecks,
  path: isText,
  method: isOneOf('GET', 'POST', 'PUT', 'DELETE'),
  customer: isText,
  times: isWhole,
  cut: isOneOf('before', 'after'),
  delay: isWhole,
  hold: isText,
};

/**
 * Throws at the first member that is unknown or wrong. Members that are left out are not reported,
 * so a caller that needs one must demand it itself.
 */
function checkMembers(name: string, value: unknown, checks: Record<string, Check>): asserts value is Fields {
  demand(isRecord(value), `${name}: a record is wanted`);
  for (const [member, entry] of Object.entries(value)) {
    // Looks at own members only; otherwise a name such as "toString" would be found on the
    // prototype and be called as a check.
    demand(Object.hasOwn(checks, member), `${name}: unknown member "${member}"`);
    demand(checks[member](entry), `${name}: wrong value of "${member}"`);
  }
}

/** "/pwaCart" stands for every path that ends so, "*" for any characters. */
function pathPattern(text: string): RegExp {
  const parts = text.split('*').map((part) => part.replace(/[.*+?^${}()|[\]\\]/g, '\\$&'));
  return new RegExp(`${parts.join('.*')}$`);
}

function newHold(name: string): Hold {
  // A placeholder until the promise hands over its `resolve`. That happens while the promise is
  // being constructed, so the returned hold already has the real function.
  let release: Hold['release'] = () => {};
  const released = new Promise<Answer>((resolve) => {
    release = resolve;
  });
  return { name, released, release };
}

function plannedResponse(context: Call, { json, text, status }: Answer): Response | undefined {
  // Compares with undefined because null is a real JSON answer.
  if (json !== undefined) return context.json(json, status);
  // A status alone gives an empty body with that status. With nothing given the result is
  // undefined, which tells `follow` to run the route.
  return text !== undefined || status ? context.html(text ?? '', status) : undefined;
}

/**
 * How tests and demonstrations steer the back end and see what reached it. To be registered before every feature: it
 * logs the app's requests and gives the planned answers before any route sees them.
 */
export function controls(backEnd: BackEnd) {
  let requests: LoggedRequest[] = [];
  let plans: Plan[] = [];
  let holds: Hold[] = [];

  backEnd.onStart(() => {
    requests = [];
    // A new array rather than an emptied one: `follow` compares the array itself to notice that a
    // reset came in between.
    plans = [];
    const waiting = holds;
    holds = [];
    // Without this release the held requests would wait for ever. They wake up, see that the plans
    // were replaced, and are cut.
    for (const hold of waiting) hold.release({});
  });

  /** After a reset in the same request only the seeds are there. */
  const checkCustomer = (email: string, control: Fields) => {
    const customers = control.reset ? seedCustomers() : backEnd.customers;
    const isKnown = customers.some((customer) => customer.email === email.toLowerCase());
    demand(isKnown, `unknown customer "${email}"`);
  };

  const newPlan = (plan: unknown, control: Fields): Plan => {
    checkMembers('answer', plan, planChecks);
    const { path, times = 1, delay = 0, hold, customer, ...rest } = plan as Answer & Record<string, never>;
    demand(isText(path), 'answer: "path" is missing');
    // Asks whether the member is present, not for its value, so `json: null` counts as something
    // to happen.
    demand(
      ['json', 'text', 'cut', 'delay', 'hold'].some((member) => member in plan),
      'answer: nothing to happen',
    );
    demand(!('status' in plan) || 'json' in plan || 'text' in plan, 'answer: "status" needs "json" or "text"');
    if (customer) checkCustomer(customer, control);
    return {
      ...rest,
      customer,
      path: pathPattern(path),
      left: times || Number.POSITIVE_INFINITY,
      delay,
      hold: hold && newHold(hold),
    };
  };

  // Each member checks its value and gives its effect, so that a wrong one changes nothing. They happen in this order.
  const members: Record<string, (value: unknown, control: Fields) => () => void> = {
    // Stands first so that the other members of the same request work on the fresh seeds and are
    // not wiped by it.
    reset: (value) => {
      demand(value === true, 'reset: only true');
      return () => backEnd.reset();
    },
    config: (value) => {
      checkMembers('config', value, configChecks);
      return () => {
        // New settings go over the old ones, and null drops a setting. With `maintenance` stored,
        // `{ maintenance: null, versionNumber: 5 }` leaves only `versionNumber`, as the text '5'.
        const kept = Object.entries({ ...backEnd.config, ...value }).filter(([, entry]) => entry !== null);
        backEnd.config = Object.fromEntries(kept.map(([name, entry]) => [name, `${entry}`]));
      };
    },
    device: (value) => {
      checkMembers('device', value, deviceChecks);
      // Members that are left out keep their present value.
      return () => Object.assign(backEnd.device, value);
    },
    customer: (value, control) => {
      demand(isRecord(value), 'customer: {"E-MAIL": {…}} is wanted');
      for (const [email, record] of Object.entries(value)) {
        checkCustomer(email, control);
        checkMembers(email, record, recordChecks);
      }
      return () => {
        const records = value as Record<string, Partial<CustomerRecord>>;
        // Orders and vouchers pass through `newOrder` only here, after every check in the request
        // has succeeded.
        for (const record of Object.values(records)) {
          if (record.orders) record.orders = record.orders.map(newOrder);
          if (record.vouchers) record.vouchers = record.vouchers.map(newOrder);
        }
        backEnd.setRecords(records);
      };
    },
    withdraw: (value, control) => {
      demand(isText(value), 'withdraw: an e-mail address is wanted');
      checkCustomer(value, control);
      return () => {
        const customer = backEnd.findCustomer(value);
        if (customer) backEnd.withdrawTokens(customer);
      };
    },
    answer: (value, control) => {
      // Accepts one plan or a list of them.
      const added = [value].flat().map((plan) => newPlan(plan, control));
      return () => {
        plans.push(...added);
        // A hold is known from the moment it is planned, so it can be released before its request
        // arrives; that request then passes without waiting.
        holds.push(...added.flatMap(({ hold }) => hold ?? []));
      };
    },
    release: (value) => {
      checkMembers('release', value, { ...answerChecks, name: isText });
      const { name, ...answer } = value;
      // Finds only holds from earlier control requests. One that `answer` brings in the same
      // request is not in the list yet, because effects run after all the checks.
      const released = holds.filter((hold) => hold.name === name);
      demand(released.length > 0, `release: nothing is held as "${name}"`);
      return () => {
        holds = holds.filter((hold) => hold.name !== name);
        for (const hold of released) hold.release(answer);
      };
    },
  };

  /** Gives the planned answer, or nothing when the request has been carried out. */
  const follow = async (plan: Plan, context: Call, next: () => Promise<void>) => {
    // Remembered before any waiting, to be compared once the delay and the hold are over.
    const plansBefore = plans;
    if (plan.delay) await new Promise((resolve) => setTimeout(resolve, plan.delay));
    const released = await plan.hold?.released;
    // What waited through a reset must not change the new state.
    if (plan.cut === 'before' || plans !== plansBefore) throw new ConnectionCut('The connection was cut');
    // What the release brings goes over the plan's own answer. A plan with status 500 that is
    // released with 503 answers 503.
    const response = plannedResponse(context, { ...plan, ...released });
    if (!response) await next();
    // Thrown after the route has run, so its changes stay although the caller sees a failure.
    if (plan.cut === 'after') throw new ConnectionCut('The connection was cut');
    return response;
  };

  backEnd.routes.use(async (context, next) => {
    const { pathname, searchParams } = new URL(context.req.url);
    if (!services.test(pathname)) return next();
    const customer = backEnd.callerOf(context)?.email ?? null;
    const { method } = context.req;
    const request: LoggedRequest = {
      n: requests.length + 1,
      time: new Date().toISOString(),
      method,
      path: pathname,
      query: Object.fromEntries(searchParams),
      headers: context.req.header(),
      body: context.get('body'),
      customer,
      status: null,
    };
    // Logged before it is answered, so a request that is still held can already be seen, with a
    // null status.
    requests.push(request);

    // Plans are kept in the order they were given, so the oldest that fits and is not used up
    // wins.
    const plan = plans.find(
      (each) =>
        each.left > 0 &&
        each.path.test(pathname) &&
        (!each.method || each.method === method) &&
        (!each.customer || each.customer.toLowerCase() === customer),
    );
    // Counted before the waiting starts, so a second request that arrives meanwhile gets the next
    // plan. A plan without limit starts at infinity and stays there.
    if (plan) plan.left--;
    const response = plan && (await follow(plan, context, next));
    if (!plan) await next();
    // When the route ran, the status is read from the context. A cut throws before this line,
    // which leaves the status null.
    request.status = (response ?? context.res).status;
    return response;
  });

  backEnd.routes.post('/control', (context) => {
    const control = context.get('body');
    try {
      demand(isRecord(control), 'a JSON object is wanted');
      for (const name of Object.keys(control)) demand(Object.hasOwn(members, name), `unknown member "${name}"`);
      // Goes by the order of `members`, not by the order in the posted object, so `reset` comes
      // first wherever it was written.
      const given = Object.entries(members).filter(([name]) => Object.hasOwn(control, name));
      // Runs all checks and collects the effects. An error here leaves the state untouched,
      // because no effect has been called yet.
      const effects = given.map(([name, effectOf]) => effectOf(control[name], control));
      for (const effect of effects) effect();
      return context.json({ ok: true });
    } catch (error) {
      if (!(error instanceof WrongControl)) throw error;
      return context.json({ message: error.message }, 400);
    }
  });

  backEnd.routes.get('/control/requests', (context) => {
    // Without a path the pattern is only the end anchor, which fits every request.
    const path = pathPattern(context.req.query('path') ?? '');
    return context.json(requests.filter((request) => path.test(request.path)));
  });

  backEnd.routes.get('/control/events', (context) => {
    const service = context.req.query('service');
    return context.json(backEnd.events.filter((event) => !service || event.service === service));
  });

  backEnd.routes.get('/control/customer/:email', (context) => {
    const customer = backEnd.findCustomer(context.req.param('email'));
    if (!customer) return context.json({ message: 'unknown customer' }, 404);
    // The keys of the checks double as the list of members to show, so what can be set can also be
    // read.
    const members = Object.keys(recordChecks) as (keyof CustomerRecord)[];
    return context.json(Object.fromEntries(members.map((member) => [member, customer[member]])));
  });
}
