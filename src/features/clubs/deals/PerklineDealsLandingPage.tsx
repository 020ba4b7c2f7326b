/*
 * Shows a deal as a banner and beneath it the grid of products that useDealProducts finds for it.
 * The banner is the grid's header, so it is there while products are still being read and when the
 * reading has failed.
 */
import { StyleSheet, View } from 'react-native';
import { themed, usePalette } from '../../../shell/colorThemes';
import { Header } from '../../../shell/header/Header';
import type { PageProps } from '../../../shell/routes';
import { heightPx, widthPx } from '../../../shell/sizing';
import { ToastMessage } from '../../../shell/widgets/ToastMessage';
import { ProductGrid } from '../../catalogue/ProductGrid';
import { SectionFailure } from '../../loyalty/SectionFailure';
import { clubTexts } from '../texts';
import { DealPicture } from './DealPicture';
import { useDealProducts } from './useDealProducts';

/** The products of one deal. */
export function PerklineDealsLandingPage({ route }: PageProps<'PerklineDealsLandingPage'>) {
  const deal = route.params?.promo ?? {};
  // One message has two places. Without products it stands in the banner next to a retry; with
  // products it goes to the toast, which hideMessage closes. Both conditions look at products, so
  // it doesn't appear twice.
  const { products, isReading, retry, message, hideMessage } = useDealProducts(deal);
  const palette = usePalette();
  const styles = pageStyles(palette);
  const banner = (
    <View style={styles.banner}>
      <View style={styles.deal}>
        <DealPicture deal={deal} height={widthPx(320)} radius={10} stickerSize={widthPx(66)} />
      </View>
      {!products && !isReading && <SectionFailure about={clubTexts.PerklineDeals} message={message} retry={retry} />}
    </View>
  );
  // The grid is told that more is to come only during a reading without products; during a later
  // one the products already there stay.
  return (
    <View style={styles.page}>
      <Header back color={palette.GrayWhite}>
        {clubTexts.PerklineDeals}
      </Header>
      <ProductGrid products={products ?? []} header={banner} more={!products && isReading} />
      <ToastMessage
        visible={!!products && message !== ''}
        message={message}
        bgColor={palette.Gray800}
        onDismiss={hideMessage}
      />
    </View>
  );
}

const pageStyles = themed((palette) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: palette.PrimaryBG },
    banner: { marginVertical: heightPx(16), gap: heightPx(16) },
    deal: { marginHorizontal: widthPx(16) },
  }),
);
