import { cors } from 'hono/cors';
import { account } from './account';
import { auth } from './auth';
import { BackEnd } from './backEnd';
import { billPayments } from './billPayments';
import { bills } from './bills';
import { cart } from './cart';
import { catalogue } from './catalogue';
import { chat } from './chat';
import { checkout } from './checkout';
import { clubs } from './clubs';
import { content } from './content';
import { controls } from './controls';
import { eBucks } from './eBucks';
import { gateway } from './gateway';
import { listing } from './listing';
import { lists } from './lists';
import { location } from './location';
import { medicationOrders } from './medicationOrders';
import { orders } from './orders';
import { outside } from './outside';
import { pages } from './pages';
import { payment } from './payment';
import { perkline } from './perkline';
import { pharmacy } from './pharmacy';
import { places } from './places';
import { productPage } from './productPage';
import { registration } from './registration';
import { search } from './search';
import { seedCustomers } from './seeds/customers';
import { vouchers } from './vouchers';

const features = [
  registration,
  account,
  content,
  catalogue,
  listing,
  search,
  productPage,
  lists,
  cart,
  checkout,
  eBucks,
  payment,
  vouchers,
  gateway,
  location,
  places,
  pharmacy,
  medicationOrders,
  orders,
  bills,
  billPayments,
  perkline,
  clubs,
];

/** Everything the app calls, without a port: `request(url, init)` has the form of `fetch`. */
export function createBackEnd() {
  const backEnd = new BackEnd();
  backEnd.onStart(() => {
    backEnd.customers = seedCustomers();
  });
  // The development server serves the app from an origin of its own.
  backEnd.routes.use(
    cors({
      origin: (origin) => origin,
      credentials: true,
      allowHeaders: [
        ...['authorization', 'cache-control', 'content-type', 'appversion', 'source', 'apptype'],
        ...['x-algolia-application-id', 'x-algolia-api-key'],
      ],
    }),
  );
  for (const register of [controls, outside, chat, auth, ...features, pages]) register(backEnd);
  return backEnd.routes;
}
