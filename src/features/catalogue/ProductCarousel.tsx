import { useEffect, useState } from 'react';
import { Pressable, ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { TrackError } from '../../core/trackError';
import { type ThemePalette, usePalette } from '../../shell/colorThemes';
import { useAppNavigation } from '../../shell/routes';
import { fontPx, heightPx, widthPx } from '../../shell/sizing';
import { Text } from '../../shell/widgets/Text';
import { useCartLines } from '../cart/useCartLines';
import { campaignOf } from '../content/campaigns';
import { LinkGenerate, linkDestination } from '../content/contentLinks';
import type { CmsComponentRecord } from '../content/contentPage';
import { loadProducts, type MultiSkuProduct } from './multiSkuProducts';
import { ProductTile } from './ProductTile';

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

/** A heading, an optional link and a strip of products. Draws nothing while it has no product. */
export function ProductCarousel({ title, data, linkName, linkUrl, component, type, style }: ProductCarouselProps) {
  const navigation = useAppNavigation();
  const products = useProducts(data, component);
  const countInCart = useCartLines();
  const styles = carouselStyles(usePalette());
  if (products.length === 0) return null;

  const openLink = () =>
    navigation.navigate('Shop', {
      screen: linkDestination(linkUrl, ['all-brands']),
      params: { title, linkURL: LinkGenerate(linkUrl), trackTitle: title },
      initial: false,
    });

  return (
    <View style={style ?? styles.frame}>
      <View style={styles.heading}>
        <Text role="heading" style={styles.title}>
          {title}
        </Text>
        {linkName ? (
          <Pressable role="link" aria-label={`${linkName} ${title ?? ''}`.trim()} onPress={openLink} hitSlop={14}>
            <Text style={styles.link}>{linkName}</Text>
          </Pressable>
        ) : null}
      </View>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        style={{ width: widthPx(type === 'MyHalwen' ? 343 : 375) }}
        contentContainerStyle={styles.strip}
      >
        {products.map((product) => (
          <ProductTile key={product.code} product={product} cartCount={countInCart(product.code, product.otcFlag)} />
        ))}
      </ScrollView>
    </View>
  );
}

/** The products of a campaign chosen for this customer, else the block's own. */
function useProducts(data: string | undefined, component: CmsComponentRecord | undefined) {
  const [products, setProducts] = useState<MultiSkuProduct[]>([]);
  const { isPersonalised, target } = component ?? {};

  useEffect(() => {
    let isCurrent = true;
    (async () => {
      const campaign = await campaignOf({ isPersonalised, target });
      const codes = campaign?.products || data;
      const found = codes ? await loadProducts(codes) : undefined;
      if (isCurrent) setProducts(found ?? []);
    })().catch(TrackError);
    return () => {
      isCurrent = false;
    };
  }, [data, isPersonalised, target]);

  return products;
}

const carouselStyles = (palette: ThemePalette) =>
  StyleSheet.create({
    frame: {
      marginTop: heightPx(8),
      paddingVertical: heightPx(24),
      borderRadius: widthPx(8),
      backgroundColor: palette.GrayWhite,
    },
    heading: {
      width: widthPx(343),
      marginBottom: heightPx(16),
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      alignSelf: 'center',
    },
    title: {
      maxWidth: widthPx(270),
      fontFamily: 'ITCAvantGardeStd-Demi',
      fontSize: fontPx(18),
      lineHeight: fontPx(24),
      letterSpacing: 0.1,
      color: palette.PrimaryDarkColor,
    },
    link: { fontFamily: 'Roboto-Medium', fontSize: fontPx(14), lineHeight: fontPx(20), color: palette.PrimaryColor },
    strip: { minWidth: widthPx(365), paddingLeft: widthPx(16) },
  });
