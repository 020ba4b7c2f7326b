import { StyleSheet, View } from 'react-native';
import { heightPx, widthPx } from '../../../shell/sizing';
import { HalwenImageUri } from '../../../shell/widgets/HalwenImageUri';
import { pictureAddress } from '../../content/contentLinks';
import { byCode, type ContentRenderer } from '../../content/contentRenderers';
import { PromoCard } from './PromoCard';
import { categoryTiles, featuredBrands } from './sharedBlocks';

/** Blocks of the promotions page from which its screen makes two choosers. */
const promotionFilters = ['promotion-filters-categories', 'promotion-filters-promotype'];

export const renderers = {
  ShopPromoLandingUrl: (component) =>
    promotionFilters.includes(component.code ?? '') ? undefined : <PromoCard component={component} />,
  ShopPromoNavigationUrl: ({ code, media }) => {
    const isTall = code === 'promotionsnavigation-promo-nav-beauty-fair';
    return (
      <View style={isTall && styles.tall}>
        <HalwenImageUri
          source={pictureAddress(media)}
          width={widthPx(300)}
          height={widthPx(isTall ? 344 : 170)}
          resizeMode="contain"
        />
      </View>
    );
  },
  ShopBrandsatozFeaturedUrl: byCode({ 'brandsatozfeatured-featured-brands': featuredBrands }),
  SearchLandingUrl: byCode({
    'shop-search-featured-brands': featuredBrands,
    'shop-search-top-categories': categoryTiles,
  }),
} satisfies Record<string, ContentRenderer>;

const styles = StyleSheet.create({ tall: { marginVertical: heightPx(1) } });
