import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { TrackError } from '../../core/trackError';
import { heightPx } from '../../shell/sizing';
import { useCartLines } from '../cart/useCartLines';
import { loadProducts, type MultiSkuProduct } from '../catalogue/multiSkuProducts';
import { campaignOf } from '../content/campaigns';
import type { CmsComponentRecord } from '../content/contentPage';
import { HomeCard } from './HomeCard';
import { RecommendedProduct } from './RecommendedProduct';

type Recommendation = {
  additionalInfo?: string;
  title?: string;
  /** Missing when they could not be had: the card then shows its heading alone. */
  products?: MultiSkuProduct[];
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
            key={product.code}
            product={product}
            cartCount={countInCart(product.code, product.otcFlag)}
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

async function recommend(component: CmsComponentRecord): Promise<Recommendation | undefined> {
  const { description } = component;
  if (!description) return;
  const campaign = await campaignOf(component);
  return {
    additionalInfo: campaign?.additionalInfo ?? component.additionalInfo,
    title: campaign?.titleText ?? component.title,
    products: (await loadProducts(campaign?.products || description)) ?? (await loadProducts(description)),
  };
}

const styles = StyleSheet.create({ products: { paddingBottom: heightPx(32), alignItems: 'center' } });
