import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { apiConstants } from '../../core/apiConstants';
import { appConstants } from '../../core/appConstants';
import { imageConstants } from '../../core/imageConstants';
import { moneyText, toCents } from '../../core/money';
import { pageConstants } from '../../core/pageConstants';
import { recordsIn } from '../../core/records';
import { themed, usePalette } from '../../shell/colorThemes';
import { Header } from '../../shell/header/Header';
import { IconButton } from '../../shell/header/HeaderButtons';
import type { PageProps } from '../../shell/routes';
import { heightPx, widthPx } from '../../shell/sizing';
import { typeScale } from '../../shell/typeScale';
import { CustomButton } from '../../shell/widgets/CustomButton';
import { Indicator } from '../../shell/widgets/Indicator';
import { MoneyRow } from '../../shell/widgets/MoneyRow';
import { PageScroll } from '../../shell/widgets/PageScroll';
import { Text } from '../../shell/widgets/Text';
import { ToastMessage } from '../../shell/widgets/ToastMessage';
import { TotalRow } from '../../shell/widgets/TotalRow';
import { Touchable } from '../../shell/widgets/Touchable';
import { CashbackRow } from './CashbackRow';
import { SourcingTile } from './SourcingTile';
import { useTenders } from './tenders';
import { checkoutTexts } from './texts';
import { showYourItems } from './YourItemsOverLay';

/** What an order costs and when it comes, before it is paid. */
export function CheckOutOrderDetailsPage({ route, navigation }: PageProps<'CheckOutOrderDetailsPage'>) {
  const { response, request, data, productItems, code } = route.params;
  const palette = usePalette();
  const styles = pageStyles(palette);
  const { bottom } = useSafeAreaInsets();
  const tenders = useTenders();
  const [message, setMessage] = useState('');
  const total = toCents(data.total) ?? 0;
  const fee = toCents(data.fee) ?? 0;

  // The payment reads by itself what is paid with cashback.
  const continueToPayment = () =>
    navigation.push(pageConstants.CommonNavigator, {
      screen: pageConstants.SelectPaymentPage,
      params: { ...data, request, productItems, fromPage: appConstants.ShoppingCartText },
    });
  const openTerms = () =>
    navigation.push(pageConstants.WebviewNavigator, {
      screen: pageConstants.WebviewPage,
      params: { url: apiConstants.TAndCSelectPaymentUrl },
    });

  return (
    <View style={styles.page}>
      <Header back color={palette.GrayWhite}>
        <Indicator activeIndex={2} width={widthPx(23.5)} backgroundColor={palette.GrayWhite} />
      </Header>
      <View style={styles.heading}>
        <Text role="heading" isTitle style={styles.title}>
          {checkoutTexts.OrderDetails}
        </Text>
        <IconButton
          name={checkoutTexts.YourItems}
          picture={imageConstants.QuestionMarkCircleDark}
          onPress={showYourItems}
        />
      </View>
      <PageScroll
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[styles.content, { paddingBottom: heightPx(24) + bottom }]}
      >
        <View style={styles.tiles}>
          {recordsIn(response.cart?.sourcingEntries).map((entry, index) => (
            <SourcingTile
              // biome-ignore lint/suspicious/noArrayIndexKey: a delivery has no other name than its number
              key={index}
              name={`${code === '1' ? checkoutTexts.Collection : checkoutTexts.Delivery}${index + 1}`}
              entry={entry}
            />
          ))}
        </View>
        <View style={styles.amounts}>
          <CashbackRow tenders={tenders} balance={toCents(data.cashback) ?? 0} total={total} onApplied={setMessage} />
          <MoneyRow label={appConstants.DeliveryFee} amount={fee ? moneyText(fee) : checkoutTexts.Free} />
        </View>
        <TotalRow
          hasLine
          label={appConstants.Total}
          amount={moneyText(total - tenders.cashbackUsed)}
          note={`${appConstants.TotalIncludes} ${moneyText(toCents(data.tax) ?? 0)}${appConstants.VAT}`}
        />
        <CustomButton marginTop={heightPx(16)} onPress={continueToPayment}>
          {appConstants.ContinueToPayment}
        </CustomButton>
        <Touchable role="link" onPress={openTerms} style={styles.terms}>
          <Text style={styles.termsText}>
            {appConstants.PlacingOrder} <Text style={styles.link}>{appConstants.TermsandConditions}</Text>
          </Text>
        </Touchable>
      </PageScroll>
      <ToastMessage
        visible={message !== ''}
        message={message}
        bgColor={palette.Green900}
        hasOwnPlace
        marginBottom={heightPx(8) + bottom}
        onDismiss={() => setMessage('')}
      />
    </View>
  );
}

const pageStyles = themed((palette) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: palette.GrayWhite },
    heading: {
      // The button beside the title is higher, and reaches over what scrolls below.
      height: typeScale.name.lineHeight,
      zIndex: 1,
      marginTop: heightPx(16),
      paddingHorizontal: widthPx(16),
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
    },
    title: { ...typeScale.name, flexShrink: 1, color: palette.PrimaryDarkColor },
    content: { paddingTop: heightPx(16), paddingHorizontal: widthPx(16) },
    tiles: { gap: heightPx(8) },
    amounts: { marginVertical: heightPx(20), gap: heightPx(12) },
    terms: { minHeight: 44, marginTop: heightPx(4), justifyContent: 'center' },
    termsText: { ...typeScale.small, textAlign: 'center', color: palette.Gray700 },
    link: { textDecorationLine: 'underline', color: palette.PrimaryColor },
  }),
);
