/*
 * Builds the accounts that the shop starts with, and the people around them: card holders without
 * an account, Google sign-ins and a personal banner. Every account starts in newCustomer, which
 * fills in a complete empty record; the functions for single people then lay their own fields over
 * it. Loyalty statements, inboxes and children's birth dates are counted from the day of the call,
 * so they keep their distance from today. seedCustomers makes new records each time, while
 * cardHolders and googleAccounts are constants shared by their importers.
 */
import { createHash, randomUUID } from 'node:crypto';
import {
  type Customer,
  type CustomerProfile,
  daysAgo,
  type InboxMessage,
  type LoyaltyDetails,
  shopTime,
} from '../backEnd';
import { newBasket } from '../basket';
import { mediaAddress } from '../medias/medias';

/**
 * newCustomer gives this to each account it makes; thandi replaces it with one of her own.
 */
export const usualPassword = 'Perkline#1';

/** "2025-03-12", so many days before today. */
export const dateAgo = (days: number) => shopTime(daysAgo(days)).slice(0, 10);

/** The birth date of somebody who has been this old for a hundred days. */
export const birthDate = (age: number) => {
  // The birthday is put a hundred days back so that the age holds today, well away from the next
  // birthday. "2025-03-12" splits into the year "2025" and the rest "03" and "12".
  const [year, ...rest] = dateAgo(100).split('-');
  // Taking the age from the year alone can land on a 29 February that does not exist: 2024-02-29
  // at age 1 would be 2023-02-29, so it becomes 2023-02-28. The replacement is made in leap years
  // too.
  return [Number(year) - age, ...rest].join('-').replace('-02-29', '-02-28');
};

/**
 * Lower case comes first so that the same address in other capitals gives the same 64 hex digits.
 * Spaces are not trimmed. The inbox uses this for message ids as well, so "M1" is hashed as "m1".
 */
export const hashedEmail = (email: string) => createHash('sha256').update(email.toLowerCase()).digest('hex');

/**
 * What newCustomer needs to know of somebody. person derives the id and the address from the name,
 * while specialAccounts writes them out itself.
 */
type Person = {
  id: string;
  email: string;
  /**
   * Thirteen digits kept as text, because a number would lose the leading zero.
   */
  card: string;
  firstName: string;
  lastName: string;
  mobile: string;
  /**
   * Also the start of the id of the favourites list, and the first half of a key in campaigns, as
   * in "P1001/home-banner".
   */
  personID: string;
};

const person = (firstName: string, lastName: string, mobile: string, card: string, personID: string): Person => {
  const id = firstName.split(' ')[0].toLowerCase();
  return { id, email: `${id}@example.com`, card, firstName, lastName, mobile, personID };
};

/** A customer who has nothing but an account. */
export function newCustomer(details: Person, profile: Partial<CustomerProfile> = {}): Customer {
  // The e-mail address is left out here because the record and the hash take the lower-case form
  // made below. The profile argument is spread last within the profile, so its fields win over the
  // defaults, as SAResident does for Maria. All lists, the basket and the medication cart id are
  // made anew on each call, so changing one customer leaves the others alone.
  const { id, card, firstName, lastName, mobile, personID } = details;
  const email = details.email.toLowerCase();
  return {
    id,
    email,
    card,
    password: usualPassword,
    profile: {
      emailAddress: email,
      firstName,
      lastName,
      personID,
      hashedEmailId: hashedEmail(email),
      chatEnabled: true,
      babyClubFlag: false,
      SAResident: true,
      gender: '0',
      contactDetails: [{ typeID: '2', number: mobile }],
      segmentDetails: [],
      ...profile,
    },
    loyalty: loyaltyStatement(card, {}),
    addresses: '03',
    cart: null,
    medicationCart: null,
    lists: [{ id: `${personID}-1`, name: 'Favourites', type: 'wish', products: [] }],
    interests: [],
    orders: [],
    billOrders: [],
    vouchers: [],
    patient: { result: { code: '10' } },
    scripts: {},
    medicationOrders: [],
    deals: { locked: false, promotions: [] },
    children: [],
    billers: [],
    eBucks: null,
    inbox: [],
    basket: newBasket(),
    medicationCartID: randomUUID(),
  };
}

/**
 * All optional: an empty object gives the statement of somebody who has earned nothing.
 */
type Statement = { points?: number; cashback?: string; transactions?: object[]; cashbackEntries?: object[] };

/**
 * The balance is split so that the parts add up: 123 points are 103 base, 10 bonus and 10 partner
 * points. At 0 the bucket list is empty, the partner balance is 0 and 50 points are still needed
 * to qualify; from 50 points on, none are. Points other than 0 should be at least 20, or the base
 * part falls below zero.
 */
function loyaltyStatement(
  card: string,
  { points = 0, cashback = '0.00', transactions = [], cashbackEntries = [] }: Statement,
): LoyaltyDetails {
  const logo = (name: string) => mediaAddress('logo', { name });
  // The period runs from 53 days back to 8 days ahead, a negative count being a day to come, so
  // today lies within it whenever the record is made.
  return {
    perklineNumber: card,
    pointsStatement: {
      startDate: shopTime(daysAgo(53)),
      endDate: shopTime(daysAgo(-8)),
      africaAccount: {
        pointsBalance: points,
        pointsToQualify: Math.max(0, 50 - points),
        psTransactions: { psTransactionList: transactions },
        ps_PointsBuckets: {
          psPointList: points
            ? [
                { name: 'Base Points', value: points - 20, logoUrl: logo('Perkline') },
                { name: 'bonus points ', value: 10, logoUrl: logo('Perkline') },
              ]
            : [],
        },
        ps_PartnerPoints: { balance: points ? 10 : 0, iconImageUrl: logo('Partners') },
      },
    },
    cbrStatement: { africaCBRAccount: { cbrBalance: cashback, cbrTransactionList: cashbackEntries } },
  };
}

function thandi(): Customer {
  // Kept apart because it is needed twice: for the account and for the fuller loyalty statement
  // that replaces the empty one.
  const card = '0211111111111';
  // The first six digits of the id number repeat the birth date, 850312 for 12 March 1985. The
  // other customers with an id number keep to this too, so change both together.
  const customer = newCustomer(person('Thandi', 'Nkosi', '0821234567', card, 'P1001'), {
    idNumber: '8503120123083',
    dateOfBirth: '1985-03-12T00:00:00+0200',
    babyClubFlag: true,
    barCodeImage: { url: mediaAddress('portrait', { name: 'Thandi Nkosi', gender: 'female' }) },
    segmentDetails: [{ segmentID: 100020 }],
  });
  // One point for each full R5, rounded down: 123.4 earns 24 and 89.9 earns 17. The entry that
  // redeems points is written out below because it spends nothing and carries a redeemAmount.
  const purchase = (id: string, days: number, location: string, spent: number) => ({
    id,
    date: shopTime(daysAgo(days)),
    location,
    spent,
    earned: Math.floor(spent / 5),
    redeemFlag: false,
  });
  // An entry of cashback paid out; the one that was redeemed has other fields and is written out
  // below.
  const issued = (days: number, amountIssued: number) => ({
    issueDate: shopTime(daysAgo(days)),
    amountIssued,
    isRedeem: false,
    storeId: 0,
    storeName: 'HALWEN',
    coins: 1,
  });
  // The spread must come first, or the empty defaults would overwrite what follows. Points and
  // cashback are given figures, not sums of the entries, so editing an entry does not change the
  // balance. Both lists are out of date order on purpose of nothing but their own writing, so a
  // reader that needs an order must sort. The second child has no name and a date 120 days ahead.
  // The billers repeat numbers and names from seedBillOrders.
  return {
    ...customer,
    password: 'Rooibos&1=+a',
    loyalty: loyaltyStatement(card, {
      points: 123,
      cashback: '112.50',
      transactions: [
        purchase('T3', 20, 'Halwen Claremont', 123.4),
        purchase('T5', 3, 'ONLINE STORE-CAPE  TOWN', 245),
        purchase('T1', 41, 'Halwen Sea Point', 89.9),
        {
          id: 'T4',
          date: shopTime(daysAgo(12)),
          location: 'Halwen Claremont',
          spent: 0,
          earned: 0,
          redeemFlag: true,
          redeemAmount: 50,
        },
        purchase('T2', 33, 'Halwen V&A Waterfront', 160),
      ],
      cashbackEntries: [
        issued(114, 2.3),
        issued(53, 6.6),
        {
          issueDate: shopTime(daysAgo(12)),
          isRedeem: true,
          redeemAmount: 50,
          storeId: 401,
          storeName: 'Halwen Claremont',
          coins: 0,
        },
        issued(175, 1.1),
      ],
    }),
    children: [
      { firstName: 'Amahle', lastName: 'Nkosi', childDOB: birthDate(1), gender: 'GIRL' },
      { firstName: '', lastName: '', childDOB: dateAgo(-120), gender: 'BOY' },
    ],
    billers: [
      { pk: '7701', utilityType: 'PREPAIDELECTRICITY', billerDetails: '04123456781', billerCustomName: 'Home' },
      { pk: '7702', utilityType: 'PREPAIDELECTRICITY', billerDetails: '04123456780', billerCustomName: 'Granny' },
      { pk: '7703', utilityType: 'DSTV', billerDetails: '10203042', billerCustomName: 'T Nkosi' },
    ],
    inbox: thandisInbox(),
  };
}

/**
 * A message must bring its id, alert and keys; any other field replaces a default.
 */
type Message = Pick<InboxMessage, 'id' | 'alert' | 'keys'> & Partial<InboxMessage>;

/**
 * The subject repeats the alert, and a message counts as read and undated unless it says
 * otherwise. Spreading the rest last is what lets M1 be unread.
 */
const message = ({ id, alert, ...more }: Message): InboxMessage => ({
  id,
  alert,
  subject: alert,
  title: 'Halwen',
  url: null,
  read: true,
  messageHash: hashedEmail(id),
  sendDateUtc: null,
  ...more,
});

function thandisInbox(): InboxMessage[] {
  // Takes parts of a day too: 1 / 24 / 60 is one minute and 1.5 is 36 hours.
  const sent = (days: number) => {
    const [date, clock] = shopTime(daysAgo(days)).split('T');
    // Turns the date round and cuts the clock after the seconds, so that 2025-03-12T10:15:30 with
    // its offset reads "12/03/2025, 10:15:30".
    return `${date.split('-').reverse().join('/')}, ${clock.slice(0, 8)}`;
  };
  // The messages cover the forms that a reader has to cope with: keys may be a plain string as in
  // M6, the date may be null as in M7 or no date at all as in M8, and UrlType may be absent.
  return [
    message({
      id: 'M1',
      alert: 'Great news! Your product Rooibos Hand Cream is back in stock.',
      read: false,
      sendDateUtc: sent(1 / 24 / 60),
      keys: { Category: 'General', UrlType: '2', sku: '100003' },
    }),
    message({
      id: 'M2',
      alert: 'Your repeat medicine is ready to be ordered.',
      sendDateUtc: sent(1.5),
      keys: { Category: 'Pharmacy', UrlType: '2' },
    }),
    message({
      id: 'M3',
      alert: 'You have earned cashback. See what you can do with it.',
      url: 'https://halwen.example/perkline',
      sendDateUtc: sent(5),
      keys: { Category: 'Perkline', UrlType: '9' },
    }),
    message({
      id: 'M4',
      alert: 'Your order OH100001 has been received.',
      sendDateUtc: sent(10),
      keys: { Category: 'General', UrlType: '10', orderNumber: 'OH100001' },
    }),
    message({
      id: 'M5',
      alert: 'Three for the price of two on all Novara products.',
      sendDateUtc: sent(20),
      keys: { Category: 'Promotions', UrlType: '9' },
    }),
    message({ id: 'M6', alert: 'Welcome to Halwen.', sendDateUtc: sent(40), keys: 'N' }),
    message({ id: 'M7', alert: 'Thank you for your visit.', keys: { Category: 'General', UrlType: '0' } }),
    message({ id: 'M8', alert: 'Something is coming.', sendDateUtc: 'soon', keys: { Category: 'General' } }),
  ];
}

function otherCustomers(): Customer[] {
  const pieter = newCustomer(person('Pieter', 'Botha', '0832345678', '0212222222222', 'P1002'), {
    idNumber: '7907045123089',
    dateOfBirth: '1979-07-04T00:00:00+0200',
    gender: '1',
    segmentDetails: [{ segmentID: 100013 }],
  });
  // Has neither id number nor birth date in the profile, unlike the other customers made here.
  const maria = newCustomer(person('Maria Luisa', 'Santos', '0843456780', '0215555555555', 'P1003'), {
    SAResident: false,
  });
  const ayesha = newCustomer(person('Ayesha', 'Patel', '0824567891', '0216666666666', 'P1004'), {
    idNumber: '9011230123083',
    dateOfBirth: '1990-11-23T00:00:00+0200',
  });
  const johan = newCustomer(person('Johan', 'Smit', '0835678902', '0217777777777', 'P1005'), {
    idNumber: '5502085123081',
    dateOfBirth: '1955-02-08T00:00:00+0200',
    gender: '1',
    segmentDetails: [{ segmentID: 100007 }],
  });
  const naledi = newCustomer(person('Naledi', 'Moyo', '0846789013', '0218888888888', 'P1006'), {
    idNumber: '8805300123084',
    dateOfBirth: '1988-05-30T00:00:00+0200',
  });
  const siobhan = newCustomer(person('Siobhan', "O'Brien", '0827890124', '0219999999999', 'P1007'), {
    idNumber: '9401170123088',
    dateOfBirth: '1994-01-17T00:00:00+0200',
  });

  // Loyalty takes three forms here: a statement, null for Maria and the word "missing" for Ayesha,
  // so code that reads it must tell them apart. Pieter has exactly 50 points, which leaves 0 to
  // qualify. The last three stay as newCustomer made them.
  return [
    {
      ...pieter,
      loyalty: loyaltyStatement(pieter.card, { points: 50 }),
      inbox: [message({ id: 'M11', alert: 'Welcome to Halwen.', keys: { Category: 'General', UrlType: '0' } })],
    },
    {
      ...maria,
      loyalty: null,
      deals: null,
    },
    {
      ...ayesha,
      loyalty: 'missing',
    },
    johan,
    naledi,
    siobhan,
  ];
}

/** Accounts that bring a certain answer: one cannot sign in, the others answer their deletion with the code in the name. */
function specialAccounts(): Customer[] {
  // "00" to "99", padded so that each code has two digits.
  const codes = Array.from({ length: 100 }, (_, code) => `${code}`.padStart(2, '0'));
  // "locked" takes index 0, so each code sits one further on: delete07 has index 8, card
  // 0240000000008, mobile 0690000008 and personID P2008. The padding restores the leading zero
  // that a number cannot hold. Putting another name in front would shift all these numbers.
  return ['locked', ...codes.map((code) => `delete${code}`)].map((name, index) =>
    newCustomer({
      id: name,
      email: `${name}@halwen.test`,
      card: `${240_000_000_000 + index}`.padStart(13, '0'),
      firstName: 'Lindiwe',
      lastName: 'Dube',
      mobile: `${690_000_000 + index}`.padStart(10, '0'),
      personID: `P${2000 + index}`,
    }),
  );
}

/** Everybody with an account, as at the start of a day. */
export const seedCustomers = (): Customer[] => [thandi(), ...otherCustomers(), ...specialAccounts()];

/** Somebody whom the shop knows by card but who has no online account. */
export type CardHolder = {
  /** How a look-up answers. */
  code: string;
  email: string;
  card: string;
  /**
   * Not in one notation: it may carry a country code, brackets and spaces, so comparing the bare
   * text can miss a match.
   */
  mobile: string;
  firstName: string;
  lastName: string;
  /**
   * May be empty, as for the first holder below.
   */
  idNumber: string;
  /**
   * A plain day such as "1990-03-05", without the time and offset that a customer's profile has.
   */
  dateOfBirth: string;
};

export const cardHolders: CardHolder[] = [
  {
    code: '0',
    email: 'ahmed@example.com',
    card: '0213333333333',
    mobile: '0843456789',
    firstName: 'Ahmed',
    lastName: 'Khan',
    idNumber: '',
    dateOfBirth: '1990-03-05',
  },
  {
    code: '02',
    email: 'refilwe@example.com',
    card: '0214444444444',
    mobile: '+27 (0)82 555 0101',
    firstName: 'Refilwe',
    lastName: 'Mokoena',
    idNumber: '9208110123080',
    dateOfBirth: '1992-08-11',
  },
];

/** Card and e-mail address that bring a certain look-up code. */
export function holderWithCode(code: string): CardHolder {
  // Expects two digits, which complete a card of 13 digits and a mobile number of 10: "07" gives
  // 0200000000007 and 0700000007. For "00" the answer is "0", while address, card and number keep
  // both digits.
  return {
    code: code === '00' ? '0' : code,
    email: `find${code}@halwen.test`,
    card: `02000000000${code}`,
    mobile: `07000000${code}`,
    firstName: 'Lindiwe',
    lastName: 'Dube',
    idNumber: '9001010123080',
    dateOfBirth: '1990-01-01',
  };
}

/** The accounts that the phone's Google sign-in offers. */
export const googleAccounts = [
  { email: 'thandi@example.com', givenName: 'Thandi', familyName: 'Nkosi', accessToken: 'google-thandi' },
  { email: 'pieter@example.com', givenName: 'Pieter', familyName: 'Botha', accessToken: 'google-pieter' },
];

/** Personalised content by "person/target". */
export const campaigns = (origin: string): Record<string, object | undefined> => ({
  'P1001/home-banner': {
    bannerImage: origin + mediaAddress('banner', { width: 343, height: 400, title: 'For you, Thandi', theme: 'skin' }),
    imageUrl: '/skin-care/c/OH200002?q=:relevance',
  },
});
