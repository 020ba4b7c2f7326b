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

/** Moves products into the list that the customer chose. When that fails half-way they go back to where they were. */
export async function moveProducts(codes: string, from: FindList, choice: ListChoice): Promise<ListOutcome> {
  const { listId, listName } = choice;
  const isDone = await changeLists(async (service) => {
    if (listId) return move(service, codes, from, async () => listId);
    if (!(await service.create(listName))) return false;
    // The server may keep a name without the blanks around it.
    const isNamed = (list: ShoppingList) => list.listName.trim() === listName.trim();
    return move(service, codes, from, async () => (await askLists())?.find(isNamed)?.listId);
  });
  if (!isDone) return notDone;
  return { message: listTexts.AddedTo + (listId ? shownName(listName) : listName), isDone, canMove: true };
}

async function move(
  service: ListService,
  codes: string,
  from: FindList,
  findTarget: () => Promise<string | undefined>,
) {
  const source = from((await loadLists()) ?? [])?.listId;
  if (!source) return false;
  let target: string | undefined;
  if (await service.removeProducts(source, codes)) {
    target = await findTarget();
    if (target && (await service.addProducts(target, codes))) return true;
  }
  return hasArrived(service, codesIn(codes), source, target);
}

/**
 * After a failure or a lost answer the lists themselves tell how far the move got. What is missing from the first one is
 * put back there, also when the connection takes a few seconds to return.
 */
async function hasArrived(
  service: ListService,
  codes: string[],
  source: string,
  target: string | undefined,
): Promise<boolean> {
  for (const pause of [0, 1000, 3000]) {
    await delay(pause);
    const lists = await askLists();
    if (!lists) continue;
    const isIn = (id: string | undefined) => (code: string) =>
      lists.some((list) => list.listId === id && holds(list, code));
    const missing = codes.filter((code) => !isIn(source)(code));
    const hasLeft = missing.length === codes.length || source === target;
    if (hasLeft && codes.every(isIn(target))) return true;
    if (missing.length === 0 || (await service.addProducts(source, codesText(missing)))) return false;
  }
  return false;
}
