import { FlatList, StyleSheet, View } from 'react-native';
import { appConstants } from '../../core/appConstants';
import { themed, usePalette } from '../../shell/colorThemes';
import { Header } from '../../shell/header/Header';
import { heightPx, widthPx } from '../../shell/sizing';
import { typeScale } from '../../shell/typeScale';
import { CartPanelRow } from '../../shell/widgets/CartPanelRow';
import { CustomButton } from '../../shell/widgets/CustomButton';
import { Feedback } from '../../shell/widgets/Feedback';
import { scrollPage } from '../../shell/widgets/PageScroll';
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
        <FlatList
          renderScrollComponent={scrollPage}
          data={cart.products ?? []}
          keyExtractor={({ sku }) => sku}
          initialNumToRender={6}
          windowSize={5}
          style={styles.lines}
          ListHeaderComponent={<Text style={styles.note}>{appConstants.CollectingOrders}</Text>}
          renderItem={({ item: line, index }) => (
            <CartPanelRow isFirst={index === 0}>
              <ProductOrderCard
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
            </CartPanelRow>
          )}
        />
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
