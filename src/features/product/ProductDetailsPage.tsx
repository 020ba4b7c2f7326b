import { StyleSheet, View } from 'react-native';
import { apiConstants } from '../../core/apiConstants';
import { imageConstants } from '../../core/imageConstants';
import { estimateText } from '../../core/tileProduct';
import { themed, usePalette } from '../../shell/colorThemes';
import { Header } from '../../shell/header/Header';
import type { PageProps } from '../../shell/routes';
import { heightPx, widthPx } from '../../shell/sizing';
import { PageFailure } from '../../shell/widgets/PageFailure';
import { PageScroll } from '../../shell/widgets/PageScroll';
import { Picture } from '../../shell/widgets/Picture';
import { Blocks } from '../content/Blocks';
import { Waiting } from '../content/PageBlocks';
import { useContentPage } from '../content/useContentPage';
import { BuyBar } from './BuyBar';
import { DeliveryCard } from './DeliveryCard';
import { FindInStoreCard } from './FindInStoreCard';
import { Gallery, pictureSize } from './Gallery';
import { ProductHead } from './ProductHead';
import { ProductInformation } from './ProductInformation';
import { isInStores, type PdpData } from './product';
import { Reviews } from './Reviews';
import { useReviewNotice } from './reviewNotice';
import { productTexts } from './texts';
import { useNotifyMe } from './useNotifyMe';
import { useProduct } from './useProduct';

/** What a link without a code opens. */
const usualProduct = '41481';

/** Everything about one product, and the way into the cart. */
export function ProductDetailsPage({ route }: PageProps<'ProductDetailsPage'>) {
  const productCode = route.params?.productCode || usualProduct;
  const { product, isReading, retry } = useProduct(productCode);
  useReviewNotice();
  const palette = usePalette();
  const styles = pageStyles(palette);
  return (
    <View style={styles.page}>
      <Header back cart color={palette.GrayWhite}>
        {' '}
      </Header>
      {product && <ProductContent product={product} productCode={productCode} />}
      {!product && isReading && <ComingProduct />}
      {!product && !isReading && <PageFailure onPress={retry} />}
    </View>
  );
}

const eta = { start: productTexts.GetItIn, end: productTexts.WorkingDays };

function ProductContent({ product, productCode }: { product: PdpData; productCode: string }) {
  const { page: deliveryTimes } = useContentPage(apiConstants.PdpDeliveryTimesUrl, 'PdpDeliveryTimes');
  const { page: goesWithIt } = useContentPage(apiConstants.PdpShoppingUrl, 'PdpShoppingUrl');
  const notifyMe = useNotifyMe(productCode);
  return (
    <>
      <PageScroll showsVerticalScrollIndicator={false} contentContainerStyle={{ paddingBottom: heightPx(32) }}>
        <Gallery product={product} />
        <ProductHead product={product} productCode={productCode} />
        <DeliveryCard
          otcFlag={product.otcFlag}
          stockLevelStatus={product.stock?.stockLevelStatus}
          eTAText={estimateText(product.ETADetails, eta)}
          deliveryTimesData={deliveryTimes}
          handleNotifyMe={notifyMe}
        />
        {isInStores(product) && <FindInStoreCard product={product} />}
        <ProductInformation product={product} />
        <Reviews product={product} />
        <Blocks page={goesWithIt} />
      </PageScroll>
      <BuyBar product={product} notifyMe={notifyMe} />
    </>
  );
}

/** Keeps the places of picture, name and price. */
function ComingProduct() {
  const styles = pageStyles(usePalette());
  const place = (width: number, height: number) => (
    <Picture source={imageConstants.LoaderGif} resizeMode="stretch" {...{ width, height }} style={styles.place} />
  );
  return (
    <Waiting style={styles.coming}>
      <View style={styles.comingPicture}>{place(pictureSize, pictureSize)}</View>
      {place(widthPx(96), heightPx(20))}
      {place(widthPx(280), heightPx(28))}
      {place(widthPx(128), heightPx(16))}
    </Waiting>
  );
}

const pageStyles = themed((palette) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: palette.PrimaryBG },
    coming: { flex: 1, paddingHorizontal: widthPx(16), gap: heightPx(8), backgroundColor: palette.GrayWhite },
    comingPicture: { height: heightPx(375), alignItems: 'center', justifyContent: 'center' },
    place: { borderRadius: 8 },
  }),
);
