import { useState } from 'react';
import { useSelector } from 'react-redux';
import { appConstants } from '../../core/appConstants';
import { getExistingCart } from '../../core/cartLookups';
import { errorConstants } from '../../core/errorConstants';
import { toCents } from '../../core/money';
import type { AppState } from '../../core/store';
import { useReading } from '../../shell/useReading';
import { addToCarts } from '../cart/changeCart';
import { lookUp } from './listContents';
import { changeLists, codesIn, codesText, isFavourites, refreshLists, type ShoppingList, useLists } from './lists';
import { moveProducts } from './moveProducts';
import { pickList } from './pickList';
import { listTexts } from './texts';
import { useListChange } from './useListChange';

/** The products of a list, and what the customer does with them. Without an id it is that of the favourites. */
export function useListContents(listId: string | undefined) {
  const find = (lists: ShoppingList[] | undefined) =>
    lists?.find((list) => (listId ? list.listId === listId : isFavourites(list)));
  const lists = useLists();
  const list = find(lists);
  const codes = list && codesIn(list.skuList);
  // Looked up anew only when something has come into the list: what was moved or deleted has gone at once.
  const [asked, setAsked] = useState(codes);
  if (codes?.some((code) => !asked?.includes(code))) setAsked(codes);
  const change = useListChange();
  const [selected, setSelected] = useState<readonly string[]>(); // none outside the edit mode

  const reading = useReading('lists', refreshLists);
  const lookingUp = useReading(`products ${asked}`, () => lookUp(asked ?? []));
  const found = lookingUp.value;
  const products = lists && (codes ? found?.filter(({ code }) => codes.includes(code)) : found);
  const unsold = (found && codes?.filter((code) => !found.some((product) => product.code === code))) ?? [];

  const edit = (isEditing: boolean) => setSelected(isEditing ? [] : undefined);
  const toggle = (code: string) =>
    setSelected((chosen = []) =>
      chosen.includes(code) ? chosen.filter((other) => other !== code) : [...chosen, code],
    );
  const toggleAll = () => setSelected((chosen) => (chosen?.length === codes?.length ? [] : codes));

  /** Runs what a button does with the selection; without one it says so. */
  const withSelection = (action: (chosen: readonly string[]) => unknown) => () =>
    selected?.length ? action(selected) : change(async () => ({ message: listTexts.SelectProduct, isDone: false }));

  const move = async (chosen: string, sku?: string) => {
    const choice = await pickList({ title: listTexts.MoveToList, sku });
    if (!choice) return;
    edit(false);
    change(() => moveProducts(chosen, find, choice));
  };

  const remove = (chosen: readonly string[]) => {
    edit(false);
    change(async () => {
      const isDone = await changeLists(
        async (service) => !!list && service.removeProducts(list.listId, codesText(chosen)),
      );
      return { isDone, message: isDone ? appConstants.SuccessullyDeleted : errorConstants.ProductCantRemoved };
    });
  };

  return {
    products,
    /** How many products of the list can't be shown, since the shop no longer has them. */
    unsoldCount: unsold.length,
    isReading: reading.isReading || lookingUp.isReading,
    retry: () => {
      reading.retry();
      lookingUp.retry();
    },
    selected,
    edit,
    toggle,
    toggleAll,
    moveOne: (code: string) => move(code, code),
    moveSelected: withSelection((chosen) => move(codesText(chosen))),

    deleteSelected: withSelection(remove),
    removeUnsold: () => remove(unsold),

    addSelected: withSelection((chosen) => {
      edit(false);
      change(async () => {
        const inStock = (await lookUp(chosen))?.filter(({ isSoldOut }) => !isSoldOut) ?? [];
        const codesOf = (isMedication: boolean) =>
          inStock.filter(({ otcFlag }) => otcFlag === isMedication).map(({ sku }) => sku);
        const isDone = await addToCarts({ shopping: codesOf(false), medication: codesOf(true) });
        return { isDone, message: isDone ? listTexts.AddedToCart : listTexts.NotAddedToCart };
      });
    }),
  };
}

/** What the customer saves on a product that is in the cart; undefined without a saving. */
export function useSavings() {
  const change = useSelector((state: AppState) => state.cartItem);
  const { value } = useReading(
    'savings',
    async () => {
      const answer = await getExistingCart();
      return answer.fetch_status === 'Fail' ? undefined : (answer.cart?.products ?? []);
    },
    { again: [change] },
  );
  return (sku: string) => {
    const saving = value?.find((line) => line.sku === sku)?.promotionalDiscount;
    return toCents(saving) ? saving : undefined;
  };
}
