import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useAppNavigation } from '../../shell/routes';
import { widthPx } from '../../shell/sizing';
import { useReading } from '../../shell/useReading';
import { Strip } from '../../shell/widgets/Strip';
import { useCartLines } from '../cart/useCartLines';
import { campaignOf } from '../content/campaigns';
import { ContentBlock } from '../content/ContentBlock';
import { linkDestination, listingOf } from '../content/contentLinks';
import type { CmsComponentRecord } from '../content/contentPage';
import { loadProducts, lookedUpProduct } from '../../core/multiSkuProducts';
import { ProductTile, tileHeight } from './ProductTile';
import { TilePlaces } from '../../shell/widgets/TilePlaces';
import { tilesOf } from '../../core/tileProduct';

export type ProductCarouselProps = {
  title?: string;
  /** The block's product codes, separated by commas. */
  data?: string;
  linkName?: string;
  linkUrl?: string;
  /** The block as its page delivered it: a personalised one may show the products of a campaign. */
  component?: CmsComponentRecord;
  /** "MyHalwen": the strip over a banner of the home tab. */
  type?: 'MyHalwen';
  /** Replaces the block's own frame. */
  style?: StyleProp<ViewStyle>;
};

/** A heading, an optional link and a strip of products. A block for which there are none draws nothing. */
export function ProductCarousel({ title, data, linkName, linkUrl, component, type, style }: ProductCarouselProps) {
  const navigation = useAppNavigation();
  const products = useProducts(data, component);
  const countInCart = useCartLines();
  if (products?.length === 0) return null;

  const openLink = () =>
    navigation.navigate('Shop', {
      screen: linkDestination(linkUrl, ['all-brands']),
      params: listingOf(title, linkUrl),
      initial: false,
    });

  return (
    <ContentBlock title={title} linkName={linkName} onLink={openLink} style={style}>
      <Strip gap={0} width={type === 'MyHalwen' ? undefined : widthPx(375)}>
        {products ? (
          products.map((product) => (
            <ProductTile
              key={product.id}
              {...product}
              cartCount={countInCart(product.sku, product.otcFlag)}
              heartShown={type !== 'MyHalwen'}
              style={styles.tile}
            />
          ))
        ) : (
          <TilePlaces count={3} width={widthPx(155.5)} height={tileHeight} style={styles.place} />
        )}
      </Strip>
    </ContentBlock>
  );
}

/** The products of a campaign chosen for this customer, else the block's own. None are known while they load. */
function useProducts(data: string | undefined, component: CmsComponentRecord = {}) {
  // Looked up at each visit, as prices and stock change.
  const { value, isReading } = useReading(`${data} ${component.target}`, () => findProducts(data, component));
  return value ?? (isReading ? undefined : []);
}

async function findProducts(data: string | undefined, component: CmsComponentRecord) {
  const campaign = await campaignOf(component);
  const codes = campaign?.products || data;
  if (!codes) return [];
  const products = await loadProducts(codes);
  return products && tilesOf(products, lookedUpProduct);
}

const styles = StyleSheet.create({
  tile: { width: widthPx(155.5), marginRight: widthPx(14) },
  place: { marginRight: widthPx(14) },
});
