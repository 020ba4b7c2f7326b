import { memo, useEffect, useState } from 'react';
import { FlatList, StyleSheet } from 'react-native';
import { appConstants } from '../../../core/appConstants';
import { errorConstants } from '../../../core/errorConstants';
import { imageConstants } from '../../../core/imageConstants';
import { widthPx } from '../../../shell/sizing';
import { PageFailure } from '../../../shell/widgets/PageFailure';
import { PageNotice } from '../../../shell/widgets/PageNotice';
import { TilePlaces } from '../../../shell/widgets/TilePlaces';
import { useCartLines } from '../../cart/useCartLines';
import { More, ProductGrid, WaitingGrid } from '../ProductGrid';
import { roomForSwitch } from './AlgoliaSwitch';
import { cardHeight, ProductCard } from './ProductCard';
import { searchTexts } from './texts';
import type { FoundProduct, ProductSearch } from './useProductSearch';

type SearchListingProps = Pick<ProductSearch, 'found' | 'more' | 'loadMore' | 'retry'> & {
  /** Rows in place of tiles. */
  list: boolean;
};

/** What a search has found. */
export function SearchListingComponent({ found, more, loadMore, retry, list }: SearchListingProps) {
  if (!found) return <WaitingGrid />;
  const { id, products, question } = found;
  if (!products) return <PageFailure action={errorConstants.PleaseTryAgain} onPress={retry} />;
  if (products.length === 0) return <NothingFound text={question.text} />;
  const results = { products, more, onEnd: loadMore };
  return list ? (
    <ProductList key={id} {...results} />
  ) : (
    <ProductGrid {...results} answer={id} roomBelow={roomForSwitch} />
  );
}

/** A word that nothing fits is often only unfinished: the customer reads of it after a while. */
function NothingFound({ text }: { text: string }) {
  const [isSure, setIsSure] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsSure(true), 5000);
    return () => clearTimeout(timer);
  }, []);
  if (!isSure) return <WaitingGrid />;
  return (
    <PageNotice
      picture={imageConstants.EmptyCart}
      title={appConstants.SorryWeFoundNoResults + text}
      note={searchTexts.NoResultsNote}
    />
  );
}

type ProductListProps = { products: FoundProduct[]; more: ProductSearch['more']; onEnd: () => void };

function ProductList({ products, more, onEnd }: ProductListProps) {
  const countInCart = useCartLines();
  return (
    <FlatList
      data={products}
      keyExtractor={({ id }) => id}
      renderItem={({ item }) => <Row product={item} count={countInCart(item.sku, item.otcFlag)} />}
      extraData={countInCart}
      getItemLayout={(_products, index) => ({ length: cardHeight, offset: cardHeight * index, index })}
      initialNumToRender={10}
      windowSize={5}
      onEndReachedThreshold={0.5}
      onEndReached={() => more === true && onEnd()}
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode="on-drag"
      contentContainerStyle={styles.content}
      ListFooterComponent={
        more === 'failed' ? (
          <More hasFailed onRetry={onEnd} />
        ) : more ? (
          <TilePlaces count={2} width={widthPx(375)} height={cardHeight} />
        ) : null
      }
    />
  );
}

/** Drawn again only when something about its product changes. */
const Row = memo(ProductCard);

const styles = StyleSheet.create({ content: { paddingBottom: roomForSwitch } });
