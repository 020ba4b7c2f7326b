import { memo, useEffect, useState } from 'react';
import { FlatList, StyleSheet } from 'react-native';
import { appConstants } from '../../../core/appConstants';
import { imageConstants } from '../../../core/imageConstants';
import { widthPx } from '../../../shell/sizing';
import { PageFailure } from '../../../shell/widgets/PageFailure';
import { PageNotice } from '../../../shell/widgets/PageNotice';
import { scrollPage } from '../../../shell/widgets/PageScroll';
import { TilePlaces } from '../../../shell/widgets/TilePlaces';
import { useCartLines } from '../../cart/useCartLines';
import { More, ProductGrid, WaitingGrid } from '../ProductGrid';
import { roomForSwitch } from './AlgoliaSwitch';
import { cardHeight, ProductCard } from './ProductCard';
import { searchTexts } from './texts';
import type { FoundProduct, ProductSearch } from './useProductSearch';

type SearchListingProps = Pick<ProductSearch, 'found' | 'more' | 'loadMore' | 'retry' | 'clear'> & {
  /** Rows in place of tiles. */
  list: boolean;
};

/** What a search has found. */
export function SearchListingComponent({ found, more, loadMore, retry, clear, list }: SearchListingProps) {
  if (!found) return <WaitingGrid />;
  const { id, products, question } = found;
  if (!products) return <PageFailure onPress={retry} />;
  if (products.length === 0) return <NothingFound {...question} clear={clear} />;
  const results = { products, more, onEnd: loadMore };
  return list ? (
    <ProductList key={id} {...results} />
  ) : (
    <ProductGrid {...results} answer={id} roomBelow={roomForSwitch} />
  );
}

/** A word that nothing fits is often only unfinished: the customer reads of it after a while. */
function NothingFound({ text, chosen, clear }: Pick<ProductSearch, 'text' | 'chosen' | 'clear'>) {
  const [isSure, setIsSure] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsSure(true), 5000);
    return () => clearTimeout(timer);
  }, []);
  if (!isSure) return null; // nothing is on its way, either
  const notice = { picture: imageConstants.EmptyCart, title: appConstants.SorryWeFoundNoResults + text };
  return Object.values(chosen).some((values) => values.length > 0) ? (
    <PageNotice {...notice} note={searchTexts.FiltersInForce} action={appConstants.ClearAll} onPress={clear} />
  ) : (
    <PageNotice {...notice} note={searchTexts.NoResultsNote} />
  );
}

type ProductListProps = { products: FoundProduct[]; more: ProductSearch['more']; onEnd: () => void };

function ProductList({ products, more, onEnd }: ProductListProps) {
  const countInCart = useCartLines();
  return (
    <FlatList
      renderScrollComponent={scrollPage}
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
