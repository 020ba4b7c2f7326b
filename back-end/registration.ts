/*
 * Takes a person from look-up to account: findprofile tells what is known of an id, sendOTP
 * prepares a PIN, validateOTP checks it and returns the holder's details, and users creates the
 * customer. Between these calls backEnd.pins keeps, under the token of the request, the card or
 * contact that the PIN proves. Certain test addresses, cards and numbers carry two digits that
 * choose the answer's code, so that each outcome can be called up at will.
 */
import { createCipheriv, randomUUID } from 'node:crypto';
import settings from '../settings/development.json';
import { codeIn, findAccount, masked } from './auth';
import { appBase, type BackEnd, fieldsOf, textOf } from './backEnd';
import { type CardHolder, cardHolders, holderWithCode, newCustomer } from './seeds/customers';

export const isEmail = (text: string) => /^[^\s@/]+@[^\s@/]+\.[^\s@/]+$/.test(text);

/** "+27 (0)82 555 0101" as the app sends it back. */
const dialled = (mobile: string) => mobile.replace(/^\+27(?=.*\()/, '').replace(/[(){}\s]/g, '');

/** AES-128-CBC, filled up with zero bytes. */
function encrypt(record: object): string {
  const text = Buffer.from(JSON.stringify(record));
  // The length is taken in bytes, not characters. A text of 30 bytes gets 2 zeros; one of 32 gets
  // none, because the outer remainder turns 16 into 0.
  const padded = Buffer.concat([text, Buffer.alloc((16 - (text.length % 16)) % 16)]);
  // Automatic padding is off because the zeros are already there. The cipher then accepts only
  // whole blocks of 16 bytes, and final would throw without the filling above.
  const cipher = createCipheriv('aes-128-cbc', settings.cipherKey, settings.cipherVector).setAutoPadding(false);
  return Buffer.concat([cipher.update(padded), cipher.final()]).toString('base64');
}

function findHolder(...ids: unknown[]): CardHolder | undefined {
  const wanted = ids.map((id) => textOf(id).trim().toLowerCase()).filter(Boolean);
  const code = codeIn(wanted[0] ?? '', /^(?:02000000000(\d\d)|find(\d\d)@halwen\.test)$/);
  if (code) return holderWithCode(code);
  // The ids were put in lower case, so the e-mail addresses of the holders must be stored that way
  // to match. A mobile stored as "+27 (0)82 555 0101" is found by 0825550101.
  return cardHolders.find(({ card, email, mobile }) =>
    wanted.some((id) => [card, email, dialled(mobile)].includes(id)),
  );
}

/** The look-up of people who want an account, the PIN that proves who they are, and the new account. */
export function registration(backEnd: BackEnd) {
  const { routes } = backEnd;
  let registered = 0;
  // The count feeds the card and person numbers of new customers, so a fresh start numbers them
  // from the beginning again.
  backEnd.onStart(() => {
    registered = 0;
  });

  const sentTo = (email: string, mobile: string) => ({ id: masked(email), mobile: dialled(mobile).slice(-4) });

  routes.post(`${appBase}/findprofile`, (context) => {
    const { id, token, deviceToken } = fieldsOf(context);
    // Existing accounts are looked up before card holders, so somebody who has one gets 01 and a
    // first name whatever the holders' list says.
    const customer = findAccount(backEnd, id, 'email', 'card');
    if (customer) return context.json({ code: '01', firstName: customer.profile.firstName });

    const holder = findHolder(id);
    // Nobody found is treated like a holder with code 05. For 04 and 05 the code is sent twice, at
    // the top and inside result.
    const code = holder?.code ?? '05';
    if (!holder || code === '04' || code === '05') return context.json({ code, result: { code } });
    const { firstName, lastName, idNumber, dateOfBirth, email, mobile, card } = holder;
    if (['0', '10', '11'].includes(code)) {
      // The PIN will prove this card. It is filed under the token, or under the device's token
      // where the first is empty.
      backEnd.pins.set(textOf(token) || textOf(deviceToken), card);
      return context.json({ code, data: sentTo(email, mobile) });
    }
    // For this code the details travel inside the encrypted message, with the date of birth beside
    // it, and no PIN is prepared.
    if (code === '02') {
      const message = encrypt({ phone: mobile, email, firstName, lastName, perkline: card, saId: idNumber });
      return context.json({ code, dob: dateOfBirth, message });
    }
    if (code === '13' || code === '20') return context.json({ code, firstName, lastName, idNumber, dateOfBirth });
    return context.json(code === '01' ? { code, firstName } : { code });
  });

  routes.post(`${appBase}/sendOTP`, (context) => {
    const { token, event, emailId, mobileNo } = fieldsOf(context);
    const email = textOf(emailId).trim().toLowerCase();
    const mobile = textOf(mobileNo).replace(/\s/g, '');
    const code = codeIn(email, /^pin(\d\d)@halwen\.test$/) ?? codeIn(mobile, /^0600000\d(\d\d)$/);
    if (code) return context.json({ code });
    // Spaces were removed from the number before, so "082 555 0101" has the ten characters that
    // are needed at least.
    const isContact = isEmail(email) || /^\+?[\d().-]{10,}$/.test(mobile);
    if (!isContact || !textOf(token)) return context.json({ code: '07' });

    // A change of contact proves the new address or number itself, a registration the person behind it.
    const proves = event === 'UpdateDetails' ? email || mobile : findHolder(email, mobile)?.card;
    // A registration whose address and number belong to no card holder ends here, before anything
    // is stored for the token.
    if (!proves) return context.json({ code: '13' });
    backEnd.pins.set(textOf(token), proves);
    return context.json({ code: '0', data: sentTo(email, mobile) });
  });

  routes.post(`${appBase}/validateOTP`, (context) => {
    const fields = fieldsOf(context);
    const holder = findHolder(fields.id);
    // The card is the value that findprofile and sendOTP filed for a holder, so all three must
    // keep using the same one.
    const code = holder ? backEnd.checkPin(fields, holder.card, '06') : '01';
    if (!holder || code !== '0') return context.json({ code });
    const { mobile, card, email, firstName, lastName, idNumber, dateOfBirth } = holder;
    const userDetails = { firstName, lastName, idNumber, dateOfBirth, emailAddress: email };
    return context.json({ code, userDetails: { ...userDetails, phoneNo: dialled(mobile), perkline: card } });
  });

  routes.post(`${appBase}/users`, (context) => {
    const fields = fieldsOf(context);
    const email = textOf(fields.emailAddress).trim().toLowerCase();
    const [firstName, lastName, mobile, password, memberID] = [
      'firstName',
      'lastName',
      'cellNumber',
      'password',
      'memberID',
    ].map((name) => textOf(fields[name]).trim());
    const refuse = (code: number, message: string) => context.json({ code, message });
    if (!isEmail(email) || !firstName || !lastName || !mobile || !password)
      return refuse(1, 'Please check your details');
    if (password !== textOf(fields.confirmPassword).trim()) return refuse(1, 'The passwords differ');
    if (backEnd.findCustomer(email)) return refuse(2, 'An account with this e-mail address already exists');

    const code = Number(codeIn(email, /^create(\d\d)@halwen\.test$/) ?? 0);
    if (code && (code !== 54 || backEnd.isFirst(`create ${email}`))) return refuse(code, `Not created (${code})`);
    // A card counts only if perkline is the boolean true and the number is 02 with eleven more
    // digits. Otherwise the customer gets a new number below instead of a refusal.
    const holdsCard = fields.perkline === true && /^02\d{11}$/.test(memberID);
    if (holdsCard && findAccount(backEnd, memberID, 'card')) return refuse(54, 'This card belongs to another account');

    // Counted after the last refusal, so failed attempts use up no number. The first customer gets
    // card 0230000000001, padded to 13 digits, and person P3001.
    registered++;
    // 19900131 becomes 1990-01-31T00:00:00+0200. A text of another form stays as it is, and an
    // empty one is passed on as undefined.
    const born = textOf(fields.dateOfBirthString).replace(/^(\d{4})(\d\d)(\d\d)$/, '$1-$2-$3T00:00:00+0200');
    const customer = newCustomer(
      {
        id: randomUUID(),
        email,
        card: holdsCard ? memberID : `${230_000_000_000 + registered}`.padStart(13, '0'),
        firstName,
        lastName,
        mobile,
        personID: `P${3000 + registered}`,
      },
      {
        idNumber: textOf(fields.idNumber) || undefined,
        dateOfBirth: born || undefined,
        gender: fields.gender === '1' ? '1' : '0',
        SAResident: fields.SAResident !== false,
      },
    );
    backEnd.customers.push({ ...customer, password: textOf(fields.password) });
    return context.json({ code: 0 });
  });
}
