import { memo, type ReactElement, startTransition, useEffect, useEffectEvent, useRef, useState } from 'react';
import { type NativeScrollEvent, type NativeSyntheticEvent, type ScrollView, StyleSheet, View } from 'react-native';
import { appConstants } from '../../core/appConstants';
import type { TileProduct } from '../../core/tileProduct';
import { usePalette } from '../../shell/colorThemes';
import { heightPx, widthPx } from '../../shell/sizing';
import { PageScroll } from '../../shell/widgets/PageScroll';
import { SmallButton } from '../../shell/widgets/SmallButton';
import { TilePlaces } from '../../shell/widgets/TilePlaces';
import { useCartLines } from '../cart/useCartLines';
import { Waiting } from '../content/PageBlocks';
import { ProductTile, tallTileHeight } from './ProductTile';

type ProductGridProps = {
  products: readonly TileProduct[];
  /** Scrolls along above the products. */
  header?: ReactElement;
  /** Whether more can be had; "failed" when they could not. */
  more?: boolean | 'failed';
  /** Asks for more: half a screen before the end, and after a failure when the customer wants it. */
  onEnd?: () => void;
  /** Another one brings the list back to its top, and keeps the tiles of products that stay. */
  answer?: number;
  /** For what floats above the end; else for the card of the tab bar. */
  roomBelow?: number;
};

/**
 * Products two by two, as many as there are: only what is near the screen is mounted. Give another list of products
 * another `key`, so that it begins at its top.
 */
export function ProductGrid({ products, header, more, onEnd, answer, roomBelow = heightPx(40) }: ProductGridProps) {
  const countInCart = useCartLines();
  const [scrolled, setScrolled] = useState(0);
  const [ahead, setAhead] = useState(0);
  const [stretch, setStretch] = useState<number>();
  const list = useRef<ScrollView>(null);
  const first = Math.max(2 * Math.floor((scrolled - screenHeight / 2) / rowHeight), 0);

  const inSight = Math.ceil((scrolled + screenHeight) / halfRow);
  const near = Math.min(Math.ceil((scrolled + screenHeight + ahead) / halfRow), products.length);

  /** Products that came while the list moves: their tiles follow in small steps as long as none of them is in sight. */
  const [drawable, setDrawable] = useState(products.length);
  const end = Math.min(near, Math.max(inSight, drawable));
  useEffect(() => {
    if (drawable < products.length) startTransition(() => setDrawable(end < near ? end + 2 : products.length));
  }, [drawable, products.length, end, near]);

  const offset = useRef(0);
  const isDrawing = useRef(false);
  /** Tiles come one by one, and the list goes on moving while they are made. */
  const draw = () => {
    const next = halfRow * Math.floor(offset.current / halfRow);
    // One stretch after the other: begun anew at each move, none would be finished before the list rests.
    if (isDrawing.current || next === scrolled) return;
    isDrawing.current = true;
    startTransition(() => setScrolled(next));
  };
  const catchUp = useEffectEvent(() => {
    isDrawing.current = false;
    draw();
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: it says that the last stretch is drawn
  useEffect(() => catchUp(), [scrolled]);

  const follow = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
    offset.current = contentOffset.y;
    draw();
    const next = Math.floor(contentOffset.y / stretchHeight);
    // Even the same value would make React begin anew with the tiles that it is drawing.
    if (next !== stretch) setStretch(next);
    const rest = contentSize.height - contentOffset.y - layoutMeasurement.height;
    if (more === true && rest < layoutMeasurement.height / 2) onEnd?.();
  };

  // What lies below the screen follows when the first products stand.
  useEffect(() => startTransition(() => setAhead(screenHeight)), []);

  // biome-ignore lint/correctness/useExhaustiveDependencies: it only tells one list from the next
  useEffect(() => list.current?.scrollTo({ y: 0, animated: false }), [answer]);

  return (
    <PageScroll
      ref={list}
      onScroll={follow}
      scrollEventThrottle={16}
      showsVerticalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode="on-drag"
      contentContainerStyle={{ paddingBottom: roomBelow }}
    >
      {header}
      <View style={[styles.grid, { height: rowHeight * Math.ceil(products.length / 2) }]}>
        {stretch !== undefined && <Places stretch={stretch} count={products.length} />}
        {products.slice(first, end).map((product, place) => (
          <GridTile
            key={product.id}
            place={first + place}
            product={product}
            cartCount={countInCart(product.sku, product.otcFlag)}
          />
        ))}
      </View>
      {more && <More hasFailed={more === 'failed'} onRetry={onEnd} />}
    </PageScroll>
  );
}

/** Where a tile stands. */
const placed = (place: number) => ({
  top: rowHeight * Math.floor(place / 2),
  left: (place % 2) * (tileWidth + columnGap),
});

/** Empty tiles far around the screen, so that a fast hand never reaches bare ground before the products are drawn. */
const Places = memo(({ stretch, count }: { stretch: number; count: number }) => {
  const first = Math.max((stretch - 1) * perStretch, 0);
  const length = Math.max(Math.min((stretch + 3) * perStretch, count) - first, 0);
  return Array.from({ length }, (_, index) => first + index).map((place) => <Place key={place} place={place} />);
});

const Place = memo(({ place }: { place: number }) => {
  const { GrayWhite } = usePalette();
  return <View style={[styles.tile, styles.place, placed(place), { backgroundColor: GrayWhite }]} />;
});

type GridTileProps = { place: number; product: TileProduct; cartCount: number | undefined };

/** Drawn again only when something about its product changes, however often the list moves. */
const GridTile = memo(({ place, product, cartCount }: GridTileProps) => (
  <View style={[styles.tile, placed(place)]}>
    <ProductTile {...product} cartCount={cartCount} showEta />
  </View>
));

export function More({ hasFailed, onRetry }: { hasFailed: boolean; onRetry?: () => void }) {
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
    <TilePlaces count={2} width={tileWidth} height={tallTileHeight} />
  </Waiting>
);

/** Covers the place of a grid that is on its way. */
export function WaitingGrid() {
  const { PrimaryBG } = usePalette();
  return (
    <View style={[styles.waiting, { backgroundColor: PrimaryBG }]}>
      <WaitingRow />
      <WaitingRow />
      <WaitingRow />
    </View>
  );
}

const tileWidth = widthPx(162.5);
const columnGap = widthPx(14);
const rowHeight = tallTileHeight + heightPx(16);
const halfRow = rowHeight / 2;
const screenHeight = heightPx(812);
const perStretch = 8;
const stretchHeight = (perStretch / 2) * rowHeight;

const styles = StyleSheet.create({
  grid: { width: 2 * tileWidth + columnGap, alignSelf: 'center' },
  tile: { position: 'absolute' },
  place: { width: tileWidth, height: tallTileHeight, borderRadius: widthPx(8) },
  row: {
    height: rowHeight,
    flexDirection: 'row',
    alignItems: 'flex-start',
    justifyContent: 'center',
    gap: columnGap,
  },
  failed: { height: rowHeight, alignItems: 'center', justifyContent: 'center' },
  waiting: { ...StyleSheet.absoluteFill, overflow: 'hidden' },
});
