/*
 * Reads the products of one deal and turns them into tiles, together with a message for when there
 * are none. An answer counts when it didn't fail and carries the code of the deal asked for. The
 * tiles then become the reading's value, while messageOf words the other outcomes.
 */
import { useState } from 'react';
import { apiConstants } from '../../../core/apiConstants';
import { errorConstants } from '../../../core/errorConstants';
import { onlyShown } from '../../../core/onlyShown';
import { recordsIn } from '../../../core/records';
import type { ServiceAnswer } from '../../../core/serviceAnswer';
import { postService } from '../../../core/services';
import { type CatalogueRecord, commonOf, isOutOfStock, type TileProduct, tilesOf } from '../../../core/tileProduct';
import { useReading } from '../../../shell/useReading';
import type { Promo } from '../../loyalty/promotions';
import { clubTexts } from '../texts';

type DealProduct = Omit<CatalogueRecord, 'images' | 'sku'> & {
  code: string;
  imageUrl?: string;
  /** As it is shown. */
  pricevalue?: string;
  stockStatus?: string;
};

type DealAnswer = {
  /** The deal that the products belong to. */
  code?: string;
  productList?: DealProduct[];
  errors?: { message?: string }[];
};

/**
 * The overrides follow the spread, so they win over what commonOf gives. The single `imageUrl` is
 * wrapped in a list because commonOf takes `images`.
 */
const dealProduct = (product: DealProduct): TileProduct => ({
  ...commonOf({ ...product, images: [{ url: product.imageUrl }] }),
  id: product.code,
  sku: product.code,
  price: product.pricevalue ?? '',
  isSoldOut: isOutOfStock(product.stockStatus),
  showFind: false, // nothing tells whether a store may have it
});

/**
 * Called when no tile came out. With no failure and no `errors`, three products under another
 * deal's code give the data error, while an empty list gives NoProducts. Even an empty `errors`
 * array counts as an error.
 */
function messageOf(answer: ServiceAnswer<DealAnswer>) {
  if (answer.fetch_status === 'Fail') return answer.fetch_message;
  if (answer.errors) return recordsIn(answer.errors)[0]?.message || errorConstants.DataAccessing;
  return answer.productList?.length ? errorConstants.DataAccessing : clubTexts.NoProducts;
}

/** The products of a deal, asked for at each visit. Those that show stay when the next answer brings none. */
export function useDealProducts({ promotionID }: Promo) {
  const [message, setMessage] = useState('');

  const { value, isReading, retry } = useReading(`deal ${promotionID}`, async () => {
    const body = { promotionId: promotionID };
    const answer = await onlyShown(postService.serviceCall<DealAnswer>(apiConstants.FetchPerklineProducts, body, true));
    const isOfDeal = answer.fetch_status !== 'Fail' && !!promotionID && answer.code === promotionID;
    const products = isOfDeal ? tilesOf(answer.productList, dealProduct) : [];
    setMessage(products.length ? '' : messageOf(answer));
    // Undefined, not an empty array, marks a reading that brought nothing.
    return products.length ? products : undefined;
  });

  return { products: value, isReading, retry, message, hideMessage: () => setMessage('') };
}
