import type { StyleProp, ViewStyle } from 'react-native';
import { eventListener } from '../../core/eventListener';
import { imageConstants } from '../../core/imageConstants';
import { getProductItem } from '../../core/productEvents';
import { widthPx } from '../../shell/sizing';
import { LeadingRow } from '../../shell/widgets/LeadingRow';
import { Picture } from '../../shell/widgets/Picture';
import { Touchable } from '../../shell/widgets/Touchable';
import { changeLists, isFavourites, loadLists, shownName, useIsListed } from './lists';
import { holderOf, type ListOutcome, moveProducts, notDone } from './moveProducts';
import { pickList } from './pickList';
import { listTexts } from './texts';
import { useListChange } from './useListChange';

type WishListHeartProps = {
  /** The product's code. */
  productSku: string;
  /** The product, for whoever can't see what the heart stands on. */
  name?: string;
  /** A row of a menu. Otherwise the heart stands over the upper left corner of its container. */
  type?: 'soldOutOverlay';
  iconSize?: number;
  style?: StyleProp<ViewStyle>;
};

/** Filled while a list holds the product. A press puts that among the favourites, or takes it out of its list. */
export function WishListHeart({ productSku, name, type, iconSize = 16, style }: WishListHeartProps) {
  const isListed = useIsListed(productSku);
  const change = useListChange();

  const moveElsewhere = async () => {
    const choice = await pickList({ title: listTexts.AddToList, sku: productSku });
    if (choice) change(() => moveProducts(productSku, holderOf(productSku), choice), moveElsewhere);
  };
  const press = () => change(() => toggle(productSku, isListed), moveElsewhere);

  const picture = isListed ? imageConstants.HeartFill : imageConstants.Heart;
  if (type === 'soldOutOverlay') {
    const look = { picture, pictureSize: iconSize, name: listTexts.AddToWishlist };
    return <LeadingRow {...look} role="button" onPress={press} />;
  }
  const size = widthPx(iconSize);
  const spare = Math.max(44 - size, 0) / 2; // the touch area reaches beyond the heart
  const place = widthPx(12) - spare;
  return (
    <Touchable
      role="button"
      aria-label={[isListed ? listTexts.TakeOut : listTexts.AddToWishlist, name].filter(Boolean).join(', ')}
      onPress={press}
      style={[{ position: 'absolute', top: place, left: place, padding: spare }, style]}
    >
      <Picture source={picture} width={size} height={size} />
    </Touchable>
  );
}

/** The customer means what she sees: an empty heart adds, whatever the lists hold by now. */
const toggle = (sku: string, isListed: boolean): Promise<ListOutcome> =>
  changeLists(async (service) => {
    const lists = (await loadLists()) ?? [];
    const holder = isListed && holderOf(sku)(lists);
    if (holder) {
      const isDone = await service.removeProducts(holder.listId, sku);
      return isDone ? { message: listTexts.DeletedFrom + shownName(holder.listName), isDone } : notDone;
    }
    const favourites = lists.filter(isFavourites).at(-1);
    if (!favourites || !(await service.addProducts(favourites.listId, sku))) return notDone;
    eventListener.favorite(sku);
    getProductItem(sku, 'logAddToWishlist');
    return { message: listTexts.AddedTo + listTexts.MyFavourites, isDone: true, canMove: true };
  });
