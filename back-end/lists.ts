/*
 * Loads and changes a customer's lists of products. Loading returns them all with their codes
 * joined into one text; for changes, the method and the parts of the path after the base decide
 * what happens. A single part in a POST creates a list, and otherwise the first part must be the
 * id of one of the customer's own lists. Rules that are not met give the code for a refusal and
 * leave the lists alone.
 */
import { type BackEnd, type Call, type Customer, type ProductList, Refusal, shopBase } from './backEnd';
import { productOf } from './seeds/products';

const done = '00';
const refused = '99';

/**
 * A list without an id is addressed by its name.
 */
const idOf = ({ id, name }: ProductList) => id ?? name;
const isOwn = ({ type }: ProductList) => type === 'own';

/** Favourites and shopping lists. */
export function lists(backEnd: BackEnd) {
  const { routes } = backEnd;
  const listsPath = `${shopBase}/list/`;
  // Counts for all customers together and does not go down on deletion, so a new list never takes
  // the id of a deleted one before the next start.
  let created = 0;
  backEnd.onStart(() => {
    created = 0;
    backEnd
      .findCustomer('thandi@example.com')
      ?.lists.push(
        { id: 'P1001-2', name: 'Gifts', type: 'own', products: ['100001', '300001', '200001'] },
        { id: 'P1001-3', name: 'Broken', type: 'own', products: [] },
        { id: 'P1001-4', name: 'For you', type: 'recommend', products: ['100002'] },
      );
  });

  // A comma follows every code, the last one too: 100001 and 100003 become "100001,100003,".
  routes.get(`${listsPath}load`, (context) =>
    context.json({
      wishList: backEnd.customerOf(context).lists.map((list) => ({
        listId: idOf(list),
        listName: list.name,
        listType: list.type,
        skuList: list.products.map((code) => `${code},`).join(''),
      })),
    }),
  );

  function create(customer: Customer, name: string): string {
    if (!name.trim()) return refused;
    created++;
    customer.lists.push({ id: `${customer.id}-new-${created}`, name: name.trim(), type: 'own', products: [] });
    return done;
  }

  /** What follows the list's id is a name or product codes, by the method. */
  const changes: Record<string, (customer: Customer, list: ProductList, rest?: string) => string> = {
    PUT: (_customer, list, name = '') => {
      if (!isOwn(list) || !name.trim()) return refused;
      list.name = name.trim();
      return done;
    },
    POST: (_customer, list, codes = '') => {
      // All or nothing: one unknown code refuses the whole addition.
      const added = codesIn(codes);
      // One list of the seeds takes nothing, so that a failed addition can be seen.
      if (!added.length || list.type === 'recommend' || list.name === 'Broken' || !added.every(productOf))
        return refused;
      // The Set drops repeats and leaves a code that is already there in its place.
      list.products = [...new Set([...list.products, ...added])];
      return done;
    },
    DELETE: (customer, list, codes) => {
      // Without a second part the list itself goes. An address that ends in a slash has an empty
      // one instead, which removes nothing.
      if (codes === undefined) {
        if (!isOwn(list)) return refused;
        customer.lists = customer.lists.filter((other) => other !== list);
        return done;
      }
      if (list.type === 'recommend') return refused;
      const removed = codesIn(codes);
      // Codes that are not in the list are passed over, and the answer is still `done`.
      list.products = list.products.filter((code) => !removed.includes(code));
      return done;
    },
  };

  routes.on(Object.keys(changes), `${listsPath}*`, (context) => {
    const customer = backEnd.customerOf(context);
    const [first, rest, ...more] = segmentsAfter(listsPath, context);
    const { method } = context.req;
    // Comes before the search, because here the only part is a new name and not an id.
    if (method === 'POST' && rest === undefined) return context.json({ code: create(customer, first) });
    // Only this customer's lists are searched, so somebody else's id is refused like an unknown
    // one.
    const list = customer.lists.find((each) => idOf(each) === first);
    return context.json({ code: list && !more.length ? changes[method](customer, list, rest) : refused });
  });
}

const codesIn = (text: string) => text.split(',').filter(Boolean);

/** Parted before they are decoded: a name may hold a slash. */
function segmentsAfter(path: string, { req }: Call): string[] {
  try {
    // `1%2F2%25` stays one part and becomes "1/2%"; decoded first, it would fall into two. A
    // broken percent sign makes `decodeURIComponent` throw, which ends as a refusal with status
    // 400.
    return new URL(req.url).pathname.slice(path.length).split('/').map(decodeURIComponent);
  } catch {
    throw new Refusal(400, 'ValidationError', 'The address is not encoded as it should be');
  }
}
