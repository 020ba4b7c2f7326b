import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { loadProducts, lookedUpProduct, type MultiSkuProduct } from '../../core/multiSkuProducts';
import { type TileProduct, tilesOf } from '../../core/tileProduct';
import { TrackError } from '../../platform/trackError';
import { heightPx } from '../../shell/sizing';
import { useCartLines } from '../cart/useCartLines';
import { campaignOf } from '../content/campaigns';
import type { CmsComponentRecord } from '../content/contentPage';
import { HomeCard } from './HomeCard';
import { RecommendedProduct } from './RecommendedProduct';

type Recommendation = {
  additionalInfo?: string;
  title?: string;
  /** Missing when they could not be had: the card then shows its heading alone. */
  products?: TileProduct[];
};

/** A card of recommended products; one without products to recommend draws nothing. */
export function RecommendedList({ data }: { data: CmsComponentRecord }) {
  const recommendation = useRecommendation(data);
  const countInCart = useCartLines();
  if (!recommendation || recommendation.products?.length === 0) return null;

  return (
    <HomeCard
      note={recommendation.additionalInfo}
      title={recommendation.title}
      logo={data.logo}
      paddingTop={heightPx(24)}
    >
      <View style={styles.products}>
        {recommendation.products?.map((product) => (
          <RecommendedProduct
            key={product.id}
            product={product}
            cartCount={countInCart(product.sku, product.otcFlag)}
          />
        ))}
      </View>
    </HomeCard>
  );
}

/** Asked for once: the products stay while the home tab is open. */
function useRecommendation(data: CmsComponentRecord) {
  const [component] = useState(data);
  const [recommendation, setRecommendation] = useState<Recommendation>();

  useEffect(() => {
    recommend(component).then(setRecommendation).catch(TrackError);
  }, [component]);

  return recommendation;
}

/** The rows have less room than tiles: they describe the product by its first picture and its short text. */
const recommended = (product: MultiSkuProduct): TileProduct => ({
  ...lookedUpProduct(product),
  name: product.description,
  image: product.images?.[0]?.url,
});

async function recommend(component: CmsComponentRecord): Promise<Recommendation | undefined> {
  const { description } = component;
  if (!description) return;
  const campaign = await campaignOf(component);
  const products = (await loadProducts(campaign?.products || description)) ?? (await loadProducts(description));
  return {
    additionalInfo: campaign?.additionalInfo ?? component.additionalInfo,
    title: campaign?.titleText ?? component.title,
    products: products && tilesOf(products, recommended),
  };
}

const styles = StyleSheet.create({ products: { paddingBottom: heightPx(32), alignItems: 'center' } });
