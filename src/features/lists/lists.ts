import { onlyShown } from '../../core/onlyShown';
import { useSyncExternalStore } from 'react';
import { apiConstants } from '../../core/apiConstants';
import { dBConstants } from '../../core/dBConstants';
import { keptAnswer } from '../../core/keptAnswer';
import { recordsIn } from '../../core/records';
import type { ServiceAnswer } from '../../core/serviceAnswer';
import { deleteService, getService, postService, putService } from '../../core/services';
import { sameSignIn } from '../../core/signIn';
import { Utility } from '../../core/Utility';
import { onChangeInOtherTab } from '../../platform/otherTabs';
import { TrackError } from '../../platform/trackError';
import { listTexts } from './texts';

/** One of the customer's lists. */
export type ShoppingList = {
  listId: string;
  listName: string;
  /** "wish": the favourites; "recommend": chosen for the customer, who can't change it; else one of her own. */
  listType: string;
  /** The codes of its products, with a comma between them or behind each. */
  skuList: string;
};

type ListsAnswer = { wishList?: Partial<ShoppingList>[] | null };

const isOfType = (type: string) => (list: Pick<ShoppingList, 'listType'>) => list.listType.toLowerCase() === type;
export const isFavourites = isOfType('wish');
export const isReadOnly = isOfType('recommend');

export const codesIn = (text: string) => [...new Set(text.split(',').filter(Boolean))];
/** Several products, as requests name them. */
export const codesText = (codes: readonly string[]) => codes.map((code) => `${code},`).join('');

export const holds = ({ skuList }: ShoppingList, code: string) => codesIn(skuList).includes(code);

/** How messages name a list. */
export const shownName = (name: string) => (name === 'Favourites' ? listTexts.MyFavourites : name);
export const itemCount = ({ skuList }: ShoppingList) => codesIn(skuList).length + listTexts.Items;

// What the app knows of the lists

/** Another number after each change: what was asked for before it is out of date. */
let changes = 0;

const isAnswered = (answer: ServiceAnswer<ListsAnswer>) =>
  answer.fetch_status !== 'Fail' && !('errors' in answer || 'error' in answer);

const kept = keptAnswer<ListsAnswer>({
  key: dBConstants.ExistingLists,
  ask: () => onlyShown(getService.serviceCall<ListsAnswer>(apiConstants.ExistingListsUrl, {}, true)),
  isGood: (answer) => isAnswered(answer) && 'wishList' in answer,
  lastChange: () => changes,
});

type Known = { lists?: ShoppingList[]; codes: ReadonlySet<string>; isCurrent: boolean; askedAt: number };
const nothing: Known = { codes: new Set(), isCurrent: false, askedAt: 0 };

/** What all hearts and pages show. It goes with the last of them, since the next one may be another customer's. */
let known = nothing;
const watchers = new Set<() => void>();

const textOf = (value: unknown) => `${value ?? ''}`;

function listsIn(answer: ServiceAnswer<ListsAnswer> | null): ShoppingList[] | undefined {
  if (!answer || answer.fetch_status === 'Fail' || !isAnswered(answer)) return undefined;
  return recordsIn(answer.wishList).map(({ listId, listName, listType, skuList }) => ({
    listId: textOf(listId),
    listName: textOf(listName),
    listType: textOf(listType),
    skuList: textOf(skuList),
  }));
}

function show(lists: ShoppingList[] | undefined) {
  if (lists && watchers.size > 0) {
    const codes = new Set(lists.flatMap(({ skuList }) => codesIn(skuList)));
    known = { lists, codes, isCurrent: true, askedAt: Date.now() };
    for (const drawAgain of watchers) drawAgain();
  }
  return lists;
}

/** The lists as the server has them now; undefined when they can't be had. */
export const askLists = async () => listsIn(await kept.refresh());
/** The same for a page, which all that shows of the lists then follows. */
export async function refreshLists() {
  const lists = await askLists();
  return show(lists && (await putBack(lists)) ? await askLists() : lists);
}
/** The kept lists, else the server's. */
export const loadLists = async () => show(listsIn(await kept.load()));

function watch(drawAgain: () => void) {
  watchers.add(drawAgain);
  // However many hearts a page brings along, one of them asks. After a failure the next page's do it again.
  if (!known.isCurrent && Date.now() - known.askedAt > 1000) {
    known = { ...known, askedAt: Date.now() };
    loadLists().catch(TrackError);
  }
  return () => {
    watchers.delete(drawAgain);
    if (watchers.size === 0) known = nothing;
  };
}

// The tabs of a browser share what is kept.
onChangeInOtherTab([dBConstants.ExistingLists], () => {
  if (watchers.size > 0) loadLists().catch(TrackError);
});

/** Whether a product stands in any list. */
export const useIsListed = (code: string) => useSyncExternalStore(watch, () => known.codes.has(code));

/** The lists, always as the last change has left them; undefined until they are known. */
export const useLists = () => useSyncExternalStore(watch, () => known.lists);

// Changes

let running = 0;

/**
 * Makes changes; whatever came of them, everybody then sees what the server holds. When that can't be had, the pages say so
 * in place of the lists as they were.
 */
export async function changeLists<T>(change: (service: ListService) => Promise<T>): Promise<T> {
  running++;
  try {
    return await change(listService(await sameSignIn()));
  } finally {
    running--;
    await Utility.clearSingleValue(dBConstants.ExistingLists);
    known = { ...known, isCurrent: false, askedAt: 0 };
    if (!(await refreshLists()) && !(await refreshLists())) {
      known = { ...known, lists: undefined };
      for (const drawAgain of watchers) drawAgain();
    }
  }
}

/** A name fills one segment of a path, whatever it holds. */
const inPath = (name: string) =>
  encodeURIComponent(name).replace(/[!'()*]/g, (sign) => `%${sign.charCodeAt(0).toString(16).toUpperCase()}`);

/** The list of a name. The server may keep that without the blanks around it. */
const isNamed = (name: string) => (list: ShoppingList) => list.listName.trim() === name.trim();

/**
 * Each tells whether the server did it; after a lost answer the lists themselves tell. `codes`: one product, or a
 * `codesText`. Nothing is sent any more once the customer has left: a list may bear the same name in the next one's account.
 */
function listService(isSame: () => Promise<boolean>) {
  const send = async (service: typeof postService, path: string, isMade: (lists: ShoppingList[]) => boolean) => {
    if (!(await isSame())) return false;
    const answer = await service.serviceCall<{ code?: string }>(apiConstants.ListModifyUrl + path, {}, true);
    changes++;
    if (!(await isSame())) return false;
    if (answer.fetch_status !== 'Fail') return answer.code === '00';
    const lists = await askLists();
    return !!lists && isMade(lists);
  };
  const find = (lists: ShoppingList[], listId: string) => lists.find((list) => list.listId === listId);

  return {
    /** Gives the id of the new list; "" when the lists can't be had. Undefined when there is none. */
    create: async (name: string): Promise<string | undefined> => {
      const earlier = (listsIn(await kept.load()) ?? []).map(({ listId }) => listId);
      const findNew = (lists: ShoppingList[]) =>
        lists.filter(isNamed(name)).find(({ listId }) => !earlier.includes(listId));
      const isDone = await send(postService, inPath(name), (lists) => !!findNew(lists));
      return isDone ? (findNew((await askLists()) ?? [])?.listId ?? '') : undefined;
    },
    rename: (listId: string, name: string) =>
      send(putService, `${listId}/${inPath(name)}`, (lists) =>
        lists.filter(isNamed(name)).some((list) => list.listId === listId),
      ),
    remove: (listId: string) => send(deleteService, listId, (lists) => lists.length > 0 && !find(lists, listId)),
    addProducts: (listId: string, codes: string) =>
      send(postService, `${listId}/${codes}`, (lists) => {
        const list = find(lists, listId);
        return !!list && codesIn(codes).every((code) => holds(list, code));
      }),
    removeProducts: (listId: string, codes: string) =>
      send(deleteService, `${listId}/${codes}`, (lists) => {
        const list = find(lists, listId);
        return !!list && !codesIn(codes).some((code) => holds(list, code));
      }),
  };
}

export type ListService = ReturnType<typeof listService>;

// Products on their way from one list into another

type OnTheWay = Record<string, string[]>;

const onTheWay = async () => (await Utility.getJsonValue<OnTheWay>(dBConstants.ProductsOnTheWay)) ?? {};

/** Remembers where products were before they leave that list; without codes, that they have arrived. */
export async function rememberMove(listId: string, codes: readonly string[] = []) {
  const { [listId]: _before, ...others } = await onTheWay();
  await Utility.setJsonValue(dBConstants.ProductsOnTheWay, codes.length > 0 ? { ...others, [listId]: codes } : others);
}

/**
 * A move may have ended between its two steps: with the connection, the sign-in or the app itself. What stands in no list
 * since goes back to where it was. A list's id tells whose it is, also after others have used the phone.
 */
async function putBack(lists: ShoppingList[]): Promise<boolean> {
  const lost = Object.entries(await onTheWay()).filter(([id]) => lists.some(({ listId }) => listId === id));
  const { addProducts } = listService(await sameSignIn());
  let hasChanged = false;
  for (const [listId, codes] of running > 0 ? [] : lost) {
    const missing = codes.filter((code) => !lists.some((list) => holds(list, code)));
    if (missing.length > 0 && !(await addProducts(listId, codesText(missing)))) continue;
    await rememberMove(listId);
    hasChanged ||= missing.length > 0;
  }
  return hasChanged;
}
