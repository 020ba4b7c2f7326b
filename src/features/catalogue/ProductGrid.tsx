import { memo, type ReactElement } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { appConstants } from '../../core/appConstants';
import { heightPx, widthPx } from '../../shell/sizing';
import { SmallButton } from '../../shell/widgets/SmallButton';
import { useCartLines } from '../cart/useCartLines';
import { Waiting } from '../content/PageBlocks';
import { ProductTile, tallTileHeight } from './ProductTile';
import { TilePlaces } from './TilePlaces';
import type { TileProduct } from './tileProduct';

type ProductGridProps = {
  products: readonly TileProduct[];
  /** Scrolls along above the products. */
  header?: ReactElement;
  /** Whether more can be had; "failed" when they could not. */
  more?: boolean | 'failed';
  /** Asks for more: half a screen before the end, and after a failure when the customer wants it. */
  onEnd?: () => void;
};

/**
 * Products two by two, as many as there are: only what is near the screen is mounted. Give another list of products
 * another `key`, so that it begins at its top.
 */
export function ProductGrid({ products, header, more, onEnd }: ProductGridProps) {
  const countInCart = useCartLines();
  return (
    <FlatList
      data={products}
      numColumns={2}
      keyExtractor={({ id }) => id}
      renderItem={({ item }) => <GridTile product={item} cartCount={countInCart(item.sku, item.otcFlag)} />}
      extraData={countInCart}
      getItemLayout={(_products, row) => ({ length: rowHeight, offset: rowHeight * row, index: row })}
      initialNumToRender={3}
      maxToRenderPerBatch={1}
      updateCellsBatchingPeriod={16}
      windowSize={5}
      onEndReachedThreshold={0.5}
      onEndReached={() => more === true && onEnd?.()}
      showsVerticalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      columnWrapperStyle={styles.row}
      contentContainerStyle={styles.content}
      ListHeaderComponent={header}
      ListFooterComponent={more ? <More hasFailed={more === 'failed'} onRetry={onEnd} /> : null}
    />
  );
}

/** Drawn again only when something about its product changes, however often the list moves. */
const GridTile = memo(({ product, cartCount }: { product: TileProduct; cartCount: number | undefined }) => (
  <ProductTile {...product} cartCount={cartCount} showEta />
));

function More({ hasFailed, onRetry }: { hasFailed: boolean; onRetry?: () => void }) {
  if (!hasFailed) return <WaitingRow />;
  return (
    <View style={styles.failed}>
      <SmallButton look="outlined" height={40} onPress={() => onRetry?.()}>
        {appConstants.Retry}
      </SmallButton>
    </View>
  );
}

const WaitingRow = () => (
  <Waiting style={styles.row}>
    <TilePlaces count={2} width={widthPx(162.5)} height={tallTileHeight} />
  </Waiting>
);

/** Holds the place of a grid that is on its way. */
export const WaitingGrid = () => (
  <View style={styles.waiting}>
    <WaitingRow />
    <WaitingRow />
    <WaitingRow />
  </View>
);

const gap = heightPx(16);
const rowHeight = tallTileHeight + gap;

const styles = StyleSheet.create({
  row: { height: rowHeight, paddingBottom: gap, justifyContent: 'center', flexDirection: 'row', gap: widthPx(14) },
  content: { paddingBottom: heightPx(40) }, // the card of the tab bar covers the end
  failed: { height: rowHeight, alignItems: 'center', justifyContent: 'center' },
  waiting: { flex: 1, overflow: 'hidden' },
});
