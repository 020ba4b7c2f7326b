import { StyleSheet, View } from 'react-native';
import { appConstants } from '../../core/appConstants';
import { themed, usePalette } from '../../shell/colorThemes';
import { Header } from '../../shell/header/Header';
import { heightPx, widthPx } from '../../shell/sizing';
import { typeScale } from '../../shell/typeScale';
import { CartPanel } from '../../shell/widgets/CartPanel';
import { CustomButton } from '../../shell/widgets/CustomButton';
import { Feedback } from '../../shell/widgets/Feedback';
import { PageScroll } from '../../shell/widgets/PageScroll';
import { PriceBar } from '../../shell/widgets/PriceBar';
import { Text } from '../../shell/widgets/Text';
import { TotalRow } from '../../shell/widgets/TotalRow';
import { showHelp } from '../../shell/widgets/showHelp';
import { CartFailure } from './parts/CartFailure';
import { ProductOrderCard } from './ProductOrderCard';
import { totalText, useMedicationCart } from './useMedicationCart';

/** The cart with medicine, which is collected and paid in a pharmacy. */
export function OTCCartPage() {
  const palette = usePalette();
  const styles = pageStyles(palette);
  const { cart, feedback, isVisitor, retry, remove, checkOut, beginChange, endChange } = useMedicationCart();

  return (
    <View style={styles.page}>
      <Header back help helpPress={() => showHelp(appConstants.OTCHelpData)} color={palette.GrayWhite}>
        {appConstants.OTCCartPage}
      </Header>
      {!cart && !feedback.isLoading && <CartFailure isVisitor={isVisitor} retry={retry} />}
      {cart && (
        <PageScroll style={styles.lines}>
          <Text style={styles.note}>{appConstants.CollectingOrders}</Text>
          <CartPanel>
            {cart.products?.map((line) => (
              <ProductOrderCard
                key={line.sku}
                type="Cart"
                otcFlag
                code={line.sku}
                imageUrl={line.imageURL}
                brand={line.description}
                title={line.title}
                totalPrice={line.totalPrice}
                quantity={Number(line.quantity)}
                onRemove={remove}
                onUpdate={endChange}
                loaderHandle
                loaderHandleFunction={beginChange}
              />
            ))}
          </CartPanel>
        </PageScroll>
      )}
      <Feedback {...feedback} hasOwnPlace />
      {cart && (
        <PriceBar>
          <TotalRow label={appConstants.Total} amount={totalText(cart)} />
          <CustomButton color={palette.Green900} textStyles={styles.button} onPress={checkOut}>
            {appConstants.CheckOut}
          </CustomButton>
        </PriceBar>
      )}
    </View>
  );
}

const pageStyles = themed((palette) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: palette.GrayWhite },
    lines: { flex: 1 },
    note: {
      margin: widthPx(16),
      marginBottom: 0,
      paddingVertical: heightPx(12),
      paddingHorizontal: widthPx(12),
      borderRadius: 8,
      ...typeScale.body,
      color: '#3A5A13',
      backgroundColor: '#F3F9EB',
    },
    // White is too faint on the green.
    button: { color: palette.PrimaryDarkColor },
  }),
);
