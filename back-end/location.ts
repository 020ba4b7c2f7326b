import { codeIn } from './auth';
import {
  type Address,
  appBase,
  type BackEnd,
  type Customer,
  type Fields,
  fieldsOf,
  Refusal,
  shopBase,
  textOf,
} from './backEnd';
import { distanceBetween, positionOf } from './distance';
import { type Position, type Store, storeOf, stores } from './seeds/stores';

type Outcome = { code: string; message: string };

const capeTown = { town: 'Cape Town', province: 'Western Cape' };

/** Saved addresses and the stores. */
export function location(backEnd: BackEnd) {
  const { routes } = backEnd;
  let lastKey = 0;
  backEnd.onStart(() => {
    lastKey = 8900;
    const thandi = backEnd.findCustomer('thandi@example.com');
    // biome-ignore format: one address a line
    if (thandi) thandi.addresses = [
      { ...capeTown, pk: '8801', type: 'Home', line1: '12 Main Road', line2: 'Flat 3', suburb: 'Claremont', pinCode: '7708' },
      { ...capeTown, pk: '8802', type: 'office', line1: '5 Long Street', line2: '', suburb: 'Gardens', pinCode: '8001' },
      { ...capeTown, pk: '8803', type: '', line1: '2 Kloof Road', line2: '', suburb: 'Sea Point', pinCode: '8005' },
    ];
    const pieter = backEnd.findCustomer('pieter@example.com');
    if (pieter) pieter.addresses = null;
  });

  routes.get(`${appBase}/fetchAddress`, (context) => {
    const { addresses } = backEnd.customerOf(context);
    if (addresses === null) return context.json({});
    if (typeof addresses === 'string') return context.json({ result: { code: addresses } });
    return context.json({ result: { code: '0' }, addresses });
  });

  function changeAddress(customer: Customer, fields: Fields): Outcome {
    const saved = Array.isArray(customer.addresses) ? customer.addresses : [];
    const { action } = fields;
    const pk = action === 'add' ? `${lastKey + 1}` : textOf(fields.pk);
    if (action !== 'add' && !saved.some((address) => address.pk === pk)) {
      return { code: '04', message: 'This address is no longer saved' };
    }
    if (action === 'delete') {
      const left = saved.filter((address) => address.pk !== pk);
      customer.addresses = left.length ? left : '03';
      return { code: '02', message: pk };
    }
    if (action !== 'add' && action !== 'update') return { code: '03', message: 'This change is unknown' };

    const address = addressIn(fields, pk);
    const planned = codeIn(address.pinCode, /^99(\d\d)$/);
    if (planned) return { code: planned, message: 'This address was refused' };
    if (!/^\d{4}$/.test(address.pinCode) || address.pinCode === '0000') {
      return { code: '06', message: 'The postal code is not valid' };
    }
    const { line1, suburb, town, province } = address;
    if (![line1, suburb, town, province].every(Boolean)) return { code: '03', message: 'The address is not complete' };
    if (action === 'add') {
      lastKey++;
      customer.addresses = [...saved, address];
      return { code: '0', message: pk };
    }
    customer.addresses = saved.map((other) => (other.pk === pk ? address : other));
    return { code: '01', message: pk };
  }

  routes.post(`${appBase}/address`, (context) =>
    context.json(changeAddress(backEnd.customerOf(context), fieldsOf(context))),
  );

  routes.get(`${shopBase}/stores`, (context) => {
    const { latitude, longitude, query, sku, currentPage, pageSize } = context.req.query();
    const from = positionOf(latitude, longitude);
    const found = query?.trim() ? storesNamed(query) : from ? storesNear(from) : [];
    const size = Number(pageSize) || 20;
    const first = (Number(currentPage) || 0) * size;
    const page = found.slice(first, first + size).map((store) => storeRecord(store, from, sku));
    return context.json(page.length ? { stores: page } : {});
  });

  routes.get(`${shopBase}/stores/:code`, (context) => {
    const store = storeOf(context.req.param('code'));
    if (!store) throw new Refusal(400, 'UnknownIdentifierError', 'There is no such store');
    return context.json(storeRecord(store));
  });
}

function addressIn(fields: Fields, pk: string): Address {
  const field = (name: keyof Address) => textOf(fields[name]).trim();
  return {
    pk,
    type: field('type'),
    line1: field('line1'),
    line2: field('line2'),
    suburb: field('suburb'),
    town: field('town'),
    province: field('province'),
    pinCode: field('pinCode'),
  };
}

/** How far a customer may have to drive to a store that is still offered. */
const mostKilometres = 100;

const storesNear = (from: Position): Store[] =>
  stores
    .map((store) => ({ store, distance: distanceBetween(from, store.position) }))
    .filter(({ distance }) => distance <= mostKilometres)
    .sort((a, b) => a.distance - b.distance)
    .map(({ store }) => store);

/** Those whose name or address holds every typed word. */
function storesNamed(query: string): Store[] {
  const words = query.toLowerCase().split(/\s+/);
  return stores.filter(({ name, line1, line2, town, postalCode }) => {
    const text = [name, line1, line2, town, postalCode].join(' ').toLowerCase();
    return words.every((word) => text.includes(word));
  });
}

const weekDays = ['Sunday', 'Monday', 'Tuesday', 'Wednesday', 'Thursday', 'Friday', 'Saturday'];

/** Equal times mean that a store stays closed. */
function openingHours(closes: Store['closes']) {
  if (closes === undefined) return undefined;
  const time = (hour: number, minute = 0) => ({ hour, minute });
  const closed = { openingTime: time(8), closingTime: time(8) };
  const open = (from: number) => (closes ? { openingTime: time(from), closingTime: time(...closes) } : closed);
  return [
    {
      weekDayOpeningList: weekDays.map((weekDay, day) => ({ weekDay, ...open(day ? 8 : 9) })),
      specialDayOpeningList: [
        { name: 'Public holidays', ...open(9) },
        { name: 'Christmas Day', ...closed },
      ],
    },
  ];
}

/** A store as the app gets it; what it lacks is missing. */
function storeRecord(store: Store, from?: Position, sku?: string) {
  const { code, name, line1, line2, town, postalCode, position, phones, pickUp, isPharmacy, isClinic } = store;
  const [longitude, latitude] = position;
  const services = [isPharmacy && 'Pharmacy', isClinic && 'Clinic'].filter((service) => typeof service === 'string');
  return {
    name: code,
    displayName: name,
    address: {
      line1,
      line2,
      town,
      postalCode,
      formattedAddress: [line1, line2, town, postalCode].filter(Boolean).join(', '),
    },
    geoPoint: store.isUnmapped ? undefined : { latitude, longitude },
    formattedDistance: from && `${distanceBetween(from, position).toFixed(1)} Km`,
    openingHoursList: openingHours(store.closes),
    featureAttrList: services.map((feature) => ({
      feature,
      clinic: feature === 'Clinic',
      pharmacy: feature === 'Pharmacy',
    })),
    features: [pickUp, ...services].filter(Boolean).map((value) => ({ value })),
    phoneNumberLists: phones?.map((number) => ({ number })),
    stock: sku ? store.stock : undefined,
  };
}
