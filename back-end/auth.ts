import settings from '../settings/development.json';
import { type BackEnd, type Call, type Customer, fieldsOf, isRecord, Refusal, shopBase, textOf } from './backEnd';
import { googleAccounts } from './seeds/customers';

const tokenPath = '/authorizationserver/oauth/token';
const registrationPath = `${shopBase}/customerids/oauthclient`;
const pinsPath = `${shopBase}/forgottenotptokens`;

/** The code that a made-up address or number brings, as in "find05@halwen.test". */
export const codeIn = (text: string, pattern: RegExp) => pattern.exec(text)?.slice(1).find(Boolean);

export const masked = (email: string) => email.replace(/^(..?).*@/, '$1****@');

type Mark = 'email' | 'card' | 'idNumber' | 'mobile';

const marks: Record<Mark, (customer: Customer) => string | undefined> = {
  email: (customer) => customer.email,
  card: (customer) => customer.card,
  idNumber: ({ profile }) => profile.idNumber,
  mobile: ({ profile }) => profile.contactDetails?.find(({ typeID }) => typeID === '2')?.number,
};

export function findAccount(backEnd: BackEnd, id: unknown, ...by: Mark[]): Customer | undefined {
  const wanted = textOf(id).trim().toLowerCase();
  return wanted ? backEnd.customers.find((customer) => by.some((mark) => marks[mark](customer) === wanted)) : undefined;
}

/** What is wrong with the headers: the name of the first wrong one. */
function wrongHeader({ req }: Call, isUnsigned: boolean, isForm: boolean): string | undefined {
  if (req.header('source') !== 'HalwenApp') return 'source';
  if (!req.header('appversion')) return 'appversion';
  if (isUnsigned && req.header('apptype') !== settings.apptype) return 'apptype';
  const type = isForm ? 'application/x-www-form-urlencoded' : 'application/json';
  return req.method === 'GET' || req.header('content-type')?.startsWith(type) ? undefined : 'Content-Type';
}

/** Device registration, tokens and forgotten passwords. To be registered before the features, whose calls it checks. */
export function auth(backEnd: BackEnd) {
  const { routes } = backEnd;
  // Like tokens, registrations outlive a reset.
  const secrets = new Map([['trusted_client', settings.oauthClientSecret]]);

  routes.use(async (context, next) => {
    const { pathname, searchParams } = new URL(context.req.url);
    if (!/^\/(rest|authorizationserver|payment|eBucksService)\//.test(pathname)) return next();

    const isGrant = pathname === tokenPath;
    const isForm = isGrant && searchParams.get('grant_type') === 'password';
    const isUnsigned = pathname === registrationPath || (isGrant && !isForm);
    const header = wrongHeader(context, isUnsigned, isForm);
    if (header) throw new Refusal(400, 'RequestHeaderError', `The header "${header}" is missing or wrong`);

    const needsToken = !isUnsigned && !isGrant && pathname !== `${shopBase}/titles`;
    if (needsToken && !backEnd.hasToken(context)) throw new Refusal(401, 'InvalidTokenError', 'Invalid access token');

    const body = context.get('body');
    if (body !== '' && !isRecord(body)) throw new Refusal(400, 'HttpMessageNotReadableError', 'The body is no record');
    return next();
  });

  routes.post(registrationPath, (context) => {
    const { mobileDeviceID, secret } = fieldsOf(context);
    const id = textOf(mobileDeviceID);
    if (!id || !textOf(secret)) return context.json({ code: '01', message: 'Device and secret are needed' });
    if (secrets.has(id)) return context.json({ code: '03' }); // the first secret stays: it proves the device
    secrets.set(id, textOf(secret));
    return context.json({ code: '02' });
  });

  /** The customer who signs in, or why nobody does. */
  const signIn = (form: Record<string, unknown>): Customer | string => {
    if ('otp' in form) {
      if (form.otpSecret !== settings.otpSecret) return '01';
      const customer = findAccount(backEnd, form.id, 'mobile');
      if (!customer) return '06';
      const code = backEnd.checkPin(form, customer.id, '02');
      if (code !== '0') return code;
      backEnd.pins.delete(textOf(form.token));
      return customer;
    }
    if ('social_token' in form) {
      const account = googleAccounts.find(({ accessToken }) => accessToken === form.social_token);
      return (account && backEnd.findCustomer(account.email)) ?? 'Bad credentials';
    }
    const customer = findAccount(backEnd, form.username, 'email', 'card', 'idNumber');
    return customer && customer.password === form.password ? customer : 'Bad credentials';
  };

  const isDisabled = ({ email }: Customer) =>
    email === 'locked@halwen.test' || (email === 'refused@halwen.test' && backEnd.isFirst(`sign-in ${email}`));

  routes.post(tokenPath, (context) => {
    const { client_id = '', client_secret, grant_type } = context.req.query();
    if (!client_secret || secrets.get(client_id) !== client_secret) {
      return context.json({ error: 'invalid_client', error_description: 'Bad client credentials' }, 401);
    }
    if (grant_type === 'client_credentials') return context.json(backEnd.giveToken());
    if (grant_type !== 'password' || client_id !== 'trusted_client') {
      return context.json({ error: 'unauthorized_client', error_description: 'Unauthorized grant type' }, 401);
    }
    const customer = signIn(fieldsOf(context));
    const refusal = typeof customer === 'string' ? customer : isDisabled(customer) && 'User is disabled';
    if (refusal || typeof customer === 'string') {
      return context.json({ error: 'invalid_grant', error_description: refusal }, 400);
    }
    return context.json(backEnd.giveToken(customer));
  });

  routes.post(`${pinsPath}/sendOTP`, (context) => {
    const { id, token } = fieldsOf(context);
    const code = codeIn(textOf(id), /^(?:reset(\d{3})@halwen\.test|0600000(\d{3}))$/);
    if (code) return context.json({ code });
    const customer = findAccount(backEnd, id, 'email', 'card', 'idNumber', 'mobile');
    if (!customer || !textOf(token)) return context.json({ code: '999' });
    backEnd.pins.set(textOf(token), customer.id);
    const mobileNo = marks.mobile(customer)?.slice(-4);
    return context.json({ code: '0', data: { id: masked(customer.email) }, mobileNo });
  });

  /** A password is only changed for the identifiers that the reset asks for. */
  const accountToReset = (id: unknown) => findAccount(backEnd, id, 'email', 'card', 'idNumber');

  routes.post(`${pinsPath}/validateOTP`, (context) => {
    const fields = fieldsOf(context);
    const customer = accountToReset(fields.id);
    const code = customer ? backEnd.checkPin(fields, customer.id, '02') : '01';
    return context.json(code === '0' ? { code, status: 'success' } : { code });
  });

  routes.post(`${pinsPath}/resetPassword`, (context) => {
    const fields = fieldsOf(context);
    const customer = accountToReset(fields.id);
    const password = textOf(fields.pwd);
    if (!customer || !password) return context.json({ code: '01' });
    const code = backEnd.checkPin(fields, customer.id, '02');
    if (code === '0') {
      customer.password = password;
      backEnd.pins.delete(textOf(fields.token));
    }
    return context.json({ code });
  });
}
