import { FlatList, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { appConstants } from '../../core/appConstants';
import type { CartLine } from '../../core/cartLookups';
import { themed, usePalette } from '../../shell/colorThemes';
import { Header } from '../../shell/header/Header';
import { heightPx, widthPx } from '../../shell/sizing';
import { typeScale } from '../../shell/typeScale';
import { CartPanelRow } from '../../shell/widgets/CartPanelRow';
import { Feedback } from '../../shell/widgets/Feedback';
import { scrollPage } from '../../shell/widgets/PageScroll';
import { Text } from '../../shell/widgets/Text';
import { CartFailure } from './parts/CartFailure';
import { MissedReceivePromotion, ReducedNote, SoldOutNote } from './parts/CartNotes';
import { EmptyCart } from './parts/EmptyCart';
import { showHelp } from '../../shell/widgets/showHelp';
import { PriceBreakup } from './parts/PriceBreakup';
import { ProductOrderCard } from './ProductOrderCard';
import { cartTexts } from './texts';
import { useOpenPaymentOffer } from './useOpenPaymentOffer';
import { useShoppingCart } from './useShoppingCart';

/** The cart that is delivered or collected, and paid in the app. */
export function ShoppingCartPage() {
  const palette = usePalette();
  const styles = pageStyles(palette);
  const { bottom } = useSafeAreaInsets();
  const shopping = useShoppingCart();
  const { priced, products, modified, feedback } = shopping;
  const offer = useOpenPaymentOffer(feedback.message);
  const lines = priced?.cart.products ?? [];
  const soldOut = modified.filter(({ quantityAdded }) => Number(quantityAdded) === 0);

  return (
    <View style={styles.page}>
      <Header back help helpPress={() => showHelp(appConstants.ShoppingHelpData)} color={palette.GrayWhite}>
        {appConstants.ShoppingCart}
      </Header>
      {!priced && !feedback.isLoading && <CartFailure isVisitor={shopping.isVisitor} retry={shopping.retry} />}
      {priced && (
        <FlatList
          renderScrollComponent={scrollPage}
          data={lines}
          keyExtractor={({ sku }) => sku}
          initialNumToRender={6}
          windowSize={5}
          contentContainerStyle={[styles.content, { paddingBottom: bottom }]}
          ListHeaderComponent={
            <View style={styles.head}>
              {lines.length > 0 && <Points count={priced.cart.perklinePoints} />}
              {soldOut.map(({ sku }) => (
                <SoldOutNote key={sku} name={products[sku]?.description ?? products[sku]?.name} />
              ))}
            </View>
          }
          renderItem={({ item, index }) => (
            <CartPanelRow isFirst={index === 0}>
              <Line line={item} shopping={shopping} />
            </CartPanelRow>
          )}
          ListEmptyComponent={<EmptyCart />}
          ListFooterComponentStyle={styles.foot}
          ListFooterComponent={
            lines.length > 0 ? (
              <PriceBreakup
                cart={priced.cart}
                buttonText={cartTexts.Checkout}
                buttonPress={shopping.checkOut}
                voucherApply={shopping.voucherApply}
              />
            ) : null
          }
        />
      )}
      <Feedback {...feedback} {...offer} hasOwnPlace marginBottom={heightPx(8) + bottom} />
    </View>
  );
}

type LineProps = { line: CartLine; shopping: ReturnType<typeof useShoppingCart> };

function Line({ line, shopping }: LineProps) {
  const product = shopping.products[line.sku];
  const isReduced = shopping.modified.some(({ sku }) => sku === line.sku);
  return (
    <>
      <ProductOrderCard
        type="Cart"
        code={line.sku}
        imageUrl={product?.images?.[0]?.url}
        potentialPromotions={product?.potentialPromotions}
        brand={product?.brand}
        title={line.title ?? product?.description}
        etaStrings={eta}
        etaDetails={product?.ETADetails}
        promotionalDiscount={line.promotionalDiscount}
        modifiedProduct={isReduced}
        totalPrice={line.totalPrice}
        quantity={Number(line.quantity)}
        onRemove={shopping.remove}
        onUpdate={shopping.endChange}
        loaderHandle
        loaderHandleFunction={shopping.beginChange}
      />
      {isReduced && <ReducedNote />}
      <MissedReceivePromotion applied={line.appliedPromoDescription} />
    </>
  );
}

const eta = { start: cartTexts.DeliveredIn, end: cartTexts.WorkingDays };

function Points({ count }: { count?: number | string }) {
  const styles = pageStyles(usePalette());
  return (
    <Text style={styles.points}>
      {appConstants.YouWillEarn}
      <Text style={styles.count}>{count}</Text>
      {appConstants.PerklineCart}
    </Text>
  );
}

const pageStyles = themed((palette) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: palette.PrimaryBG },
    content: { flexGrow: 1 },
    head: { marginBottom: heightPx(8), gap: heightPx(8) },
    foot: { marginTop: heightPx(8) },
    points: {
      marginTop: heightPx(12),
      marginBottom: heightPx(4),
      paddingHorizontal: widthPx(16),
      ...typeScale.body,
      textAlign: 'center',
      color: palette.PrimaryDarkColor,
    },
    count: { fontFamily: 'Roboto-Bold' },
  }),
);
