import { StyleSheet, View } from 'react-native';
import { appConstants } from '../../core/appConstants';
import { imageConstants } from '../../core/imageConstants';
import { pageConstants } from '../../core/pageConstants';
import { themed, usePalette } from '../../shell/colorThemes';
import { Header } from '../../shell/header/Header';
import { openHome } from '../../shell/openHome';
import type { PageProps } from '../../shell/routes';
import { heightPx, widthPx } from '../../shell/sizing';
import { typeScale } from '../../shell/typeScale';
import { PageFailure } from '../../shell/widgets/PageFailure';
import { PageNotice } from '../../shell/widgets/PageNotice';
import { Text } from '../../shell/widgets/Text';
import { ToastMessage } from '../../shell/widgets/ToastMessage';
import { ListingChips } from './ListingChips';
import { ProductGrid, WaitingGrid } from './ProductGrid';
import { catalogueTexts } from './texts';
import { useListing } from './useListing';

/** The products of a category, a maker, a promotion or a choice among them. */
export function CategoryListingPage({ route, navigation }: PageProps<'CategoryListingPage'>) {
  const { breadCrumb, title, type } = route.params ?? {};
  const listing = useListing(route.params);
  const { shown, asked, hasFailed } = listing;
  const palette = usePalette();
  const styles = pageStyles(palette);

  const goBack = () => {
    if (type === 'landing') openHome();
    else navigation.goBack();
  };
  const openSearch = () =>
    navigation.navigate(pageConstants.ShoppingNavigator, { screen: pageConstants.AlgoliaSearchPage });

  return (
    <View style={styles.page}>
      <Header back onBack={goBack} search onSearch={openSearch}>
        {(asked ?? shown ?? { title }).title}
      </Header>
      <ListingChips {...listing} breadCrumb={breadCrumb} />
      <View style={styles.content}>
        {hasFailed && !shown && <PageFailure onPress={listing.retry} />}
        {shown?.products.length === 0 && (
          <PageNotice
            picture={imageConstants.EmptyCart}
            title={catalogueTexts.Sorry}
            note={catalogueTexts.NoProducts}
            action={appConstants.GoBack}
            onPress={goBack}
          />
        )}
        {!!shown?.products.length && (
          <ProductGrid
            key={shown.id}
            products={shown.products}
            header={<PromotionLine>{shown.promotionText}</PromotionLine>}
            more={listing.hasMore && (hasFailed ? 'failed' : true)}
            onEnd={listing.loadMore}
          />
        )}
        {/* Lies over the old list, which comes back as it was left when there is no answer. */}
        {(asked || (!shown && !hasFailed)) && <WaitingGrid />}
      </View>
      <ToastMessage
        visible={listing.message !== ''}
        message={listing.message}
        bgColor={palette.Red900}
        onDismiss={listing.hideMessage}
      />
    </View>
  );
}

/** What the promotion says whose products show. */
function PromotionLine({ children }: { children?: string }) {
  const styles = pageStyles(usePalette());
  if (!children?.trim()) return null;
  return (
    <View style={styles.promotion}>
      <Text style={styles.promotionText}>{children}</Text>
    </View>
  );
}

const pageStyles = themed((palette) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: palette.PrimaryBG },
    content: { flex: 1 },
    promotion: {
      width: widthPx(339),
      marginBottom: heightPx(16),
      paddingVertical: heightPx(12),
      paddingHorizontal: widthPx(16),
      borderRadius: 8,
      alignSelf: 'center',
      backgroundColor: palette.PrimaryLighterColor,
    },
    promotionText: { ...typeScale.body, color: palette.PrimaryDarkColor },
  }),
);
