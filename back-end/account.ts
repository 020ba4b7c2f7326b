import { randomUUID } from 'node:crypto';
import { codeIn, findAccount } from './auth';
import {
  appBase,
  type BackEnd,
  type Customer,
  type Fields,
  fieldsOf,
  shopBase,
  textOf,
  withWholeAddresses,
} from './backEnd';
import { barcodePng } from './medias/medias';
import { isEmail } from './registration';
import { hashedEmail } from './seeds/customers';

type Outcome = { code: string; message?: string };
const saved: Outcome = { code: '07' };

const mobileType = '2';
const alternateType = '4';

/** The profile, everything that changes it, and the end of an account. */
export function account(backEnd: BackEnd) {
  const { routes } = backEnd;
  let photos = new Map<string, Buffer>();
  backEnd.onStart(() => {
    photos = new Map();
  });

  routes.get(`${shopBase}/titles`, (context) =>
    context.json({
      titles: ['Mr', 'Mrs', 'Miss', 'Ms', 'Dr', 'Prof'].map((name) => ({ code: name.toLowerCase(), name })),
    }),
  );

  routes.get(`${appBase}/users/current/new`, (context) => {
    const { profile, loyalty, card } = backEnd.customerOf(context);
    const loyaltyDetails = loyalty === 'missing' ? undefined : withWholeAddresses(context, loyalty);
    return context.json({ result: { code: '0' }, barCodePerklineImage: barcodePng(card), ...profile, loyaltyDetails });
  });

  routes.post(`${appBase}/users/:email/login/version`, (context) => {
    const isOwn = backEnd.findCustomer(context.req.param('email')) === backEnd.customerOf(context);
    return context.json({ result: isOwn ? { code: '0' } : { code: '1', message: 'Guest user' } });
  });

  // Deletes the account that the path names, so that a request which names the wrong one is seen.
  routes.delete(`${appBase}/users/:email`, (context) => {
    backEnd.customerOf(context);
    const customer = backEnd.findCustomer(context.req.param('email'));
    if (!customer) return context.json({ code: '2', message: 'Guest user' });
    const code = `${Number(codeIn(customer.email, /^delete(\d\d)@halwen\.test$/) ?? 1)}`;
    if (code !== '2' && code !== '3') {
      backEnd.withdrawTokens(customer);
      backEnd.customers = backEnd.customers.filter((other) => other !== customer);
    }
    return context.json({ code });
  });

  const setNumber = ({ profile }: Customer, typeID: string, number: string) => {
    const others = profile.contactDetails?.filter((contact) => contact.typeID !== typeID) ?? [];
    profile.contactDetails = [...others, { typeID, number }];
  };

  /** A new address or number, proved by the PIN that was sent to it. */
  const changeContact = (customer: Customer, fields: Fields): Outcome => {
    const email = textOf(fields.emailId).trim().toLowerCase();
    const mobile = textOf(fields.cellNumber);
    const number = mobile || textOf(fields.alternateCellNumber);
    const pinCode = backEnd.checkPin(fields, email || number || undefined, '06');
    if (pinCode !== '0') return { code: pinCode };
    const refused = codeIn(email, /^save(\d\d)@halwen\.test$/) ?? codeIn(number, /^06100000(\d\d)$/);
    if (refused) return { code: refused };

    if (email) {
      const owner = backEnd.findCustomer(email);
      if (!isEmail(email)) return { code: '01' };
      if (owner && owner !== customer) return { code: '11' };
      customer.email = email;
      Object.assign(customer.profile, { emailAddress: email, hashedEmailId: hashedEmail(email) });
    } else if (mobile) {
      const owner = findAccount(backEnd, mobile, 'mobile');
      if (owner && owner !== customer) return { code: '10' };
      setNumber(customer, mobileType, mobile);
    } else {
      setNumber(customer, alternateType, number);
    }
    backEnd.pins.delete(textOf(fields.token));
    return saved;
  };

  const changePassword = (customer: Customer, fields: Fields): Outcome => {
    const password = textOf(fields.newPassword);
    if (textOf(fields.currentPassword) !== customer.password) return { code: '12' };
    if (!password || password !== fields.confirmNewPassword) return { code: '01' };
    customer.password = password;
    return saved;
  };

  const changePhoto = ({ profile }: Customer, picture: string): Outcome => {
    if (picture === 'remove') {
      profile.barCodeImage = undefined;
      return saved;
    }
    const photo = Buffer.from(picture, 'base64');
    if (!photoType(photo)) return { code: '01' };
    const name = randomUUID();
    photos.set(name, photo);
    profile.barCodeImage = { url: `/medias/photos/${name}` };
    return saved;
  };

  const changeDetails = ({ email, profile }: Customer, fields: Fields): Outcome => {
    const names = [fields.firstName, fields.lastName].filter((name) => name !== undefined).map(textOf);
    const refused = names.map((name) => nameRefusals[name.trim().toLowerCase()]).find(Boolean);
    if (refused) return refused;
    if (names.some((name) => /^once$/i.test(name.trim())) && backEnd.isFirst(`details ${email}`))
      return nameRefusals.refused;
    if (names.some((name) => !name.trim())) return { code: '01', message: 'Please provide your name' };

    const [year, month, day] = [fields.dob_yyyy, fields.dob_mm, fields.dob_dd].map(Number);
    if ('dob_yyyy' in fields || 'dob_mm' in fields || 'dob_dd' in fields) {
      const born = new Date(Date.UTC(year, month - 1, day));
      if (born.getUTCMonth() !== month - 1 || born.getUTCDate() !== day)
        return { code: '01', message: 'Invalid date of birth' };
      profile.dateOfBirth = `${born.toISOString().slice(0, 10)}T00:00:00+0200`;
    }
    if (fields.firstName !== undefined) profile.firstName = textOf(fields.firstName).trim();
    if (fields.lastName !== undefined) profile.lastName = textOf(fields.lastName).trim();
    for (const consent of ['marketingEmailConsentInfo', 'marketingSMSConsentInfo']) {
      if (typeof fields[consent] === 'boolean') profile[consent] = fields[consent];
    }
    return saved;
  };

  routes.post(`${appBase}/updateUserProfile`, (context) => {
    const customer = backEnd.customerOf(context);
    const fields = fieldsOf(context);
    if ('otp' in fields) return context.json(changeContact(customer, fields));
    if ('newPassword' in fields) return context.json(changePassword(customer, fields));
    if ('profilePic' in fields) return context.json(changePhoto(customer, textOf(fields.profilePic)));
    return context.json(changeDetails(customer, fields));
  });

  routes.get('/medias/photos/:name', (context) => {
    const photo = photos.get(context.req.param('name'));
    return photo ? context.body(new Uint8Array(photo), 200, { 'content-type': photoType(photo) }) : context.notFound();
  });
}

/** Names that bring a certain answer. */
const nameRefusals: Record<string, Outcome> = {
  fieldfault: { code: '01', message: 'Please check the name' },
  callcentre: { code: '03' },
  serverfault: { code: '08', message: 'The profile could not be saved' },
  refused: { code: '01', message: 'This name is refused' },
};

/** What the picture's first bytes say; "" when they are no photo's. */
const photoType = (photo: Buffer) =>
  photo.subarray(0, 3).toString('hex') === 'ffd8ff'
    ? 'image/jpeg'
    : photo.subarray(1, 4).toString('latin1') === 'PNG'
      ? 'image/png'
      : '';
