import { errorConstants } from '../../core/errorConstants';
import { delay } from '../../platform/delay';
import {
  askLists,
  changeLists,
  codesIn,
  codesText,
  holds,
  isReadOnly,
  type ListService,
  loadLists,
  rememberMove,
  type ShoppingList,
  shownName,
} from './lists';
import { listTexts } from './texts';

/** A list to put products into; without an id it is still to be made. */
export type ListChoice = { listId?: string; listName: string };

/** Finds the list that products are moved from. */
type FindList = (lists: ShoppingList[]) => ShoppingList | undefined;

/** The list that a product is taken out of: the last one that has it and can be changed. */
export const holderOf =
  (code: string): FindList =>
  (lists) =>
    lists.filter((list) => holds(list, code) && !isReadOnly(list)).at(-1);

/** How a change ended, and whether the product may now be put elsewhere. */
export type ListOutcome = { message: string; isDone: boolean; canMove?: boolean };

export const notDone: ListOutcome = { message: errorConstants.PleaseTryAgainComeBackLater, isDone: false };

/**
 * Moves products into the list that the customer chose: one by its code, or a `codesText`. When that fails half-way they go
 * back to where they were.
 */
export async function moveProducts(codes: string, from: FindList, choice: ListChoice): Promise<ListOutcome> {
  const { listId, listName } = choice;
  const isDone = await changeLists(async (service) => {
    const source = from((await loadLists()) ?? [])?.listId;
    if (!source) return false;
    const target = listId || (await service.create(listName));
    return !!target && move(service, codes, source, target);
  });
  if (!isDone) return notDone;
  return { message: listTexts.AddedTo + (listId ? shownName(listName) : listName), isDone, canMove: true };
}

async function move(service: ListService, codes: string, source: string, target: string): Promise<boolean> {
  await rememberMove(source, codesIn(codes));
  const hasLeft = await service.removeProducts(source, codes);
  const isDone = hasLeft && (await service.addProducts(target, codes));
  if (isDone || (await isWhole(service, codesIn(codes), source))) await rememberMove(source);
  return isDone;
}

/** Puts back what is missing from a list, also when the connection takes a few seconds to return. */
async function isWhole(service: ListService, codes: string[], listId: string): Promise<boolean> {
  for (const pause of [0, 1000, 3000]) {
    await delay(pause);
    const list = (await askLists())?.find((each) => each.listId === listId);
    const missing = codes.filter((code) => list && !holds(list, code));
    if (list && (missing.length === 0 || (await service.addProducts(listId, codesText(missing))))) return true;
  }
  return false;
}
