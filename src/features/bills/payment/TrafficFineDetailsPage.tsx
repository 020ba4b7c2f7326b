/*
 * Shows what is owed for a fine or a fixed bill and leads on to its payment. Everything shown
 * comes from the route parameters: the page requests nothing and keeps no state. The sum in the
 * text, the total in the bar and the amount passed on are all taken from one totalAmount, so they
 * have to be changed together.
 */
import { StyleSheet, View } from 'react-native';
import { appConstants } from '../../../core/appConstants';
import { moneyText, spacedMoneyText, toCents } from '../../../core/money';
import { pageConstants } from '../../../core/pageConstants';
import { themed, usePalette } from '../../../shell/colorThemes';
import { Header } from '../../../shell/header/Header';
import type { PageProps } from '../../../shell/routes';
import { heightPx, widthPx } from '../../../shell/sizing';
import { typeScale } from '../../../shell/typeScale';
import { CustomButton } from '../../../shell/widgets/CustomButton';
import { Indicator } from '../../../shell/widgets/Indicator';
import { PageScroll } from '../../../shell/widgets/PageScroll';
import { PriceBar } from '../../../shell/widgets/PriceBar';
import { ReceiptRow } from '../../../shell/widgets/ReceiptRow';
import { Text } from '../../../shell/widgets/Text';
import { TotalRow } from '../../../shell/widgets/TotalRow';
import type { VerifiedBill } from '../billRecords';
import { billTexts } from '../texts';

/** What a fine, or a bill with a fixed amount, costs before it is paid. */
export function TrafficFineDetailsPage({ route: { params }, navigation }: PageProps<'TrafficFineDetailsPage'>) {
  // There are two answers here. The dataResponse of the parameters gives the due date and is
  // passed on as it is; the one inside billData goes into the bill that is built below.
  const { easyPayNumber, noticeNumber, fineName, dataResponse, billData } = params;
  const { utilityBiller, utilityType } = billData;
  const [totalAmount] = params.totalAmount.split('.');
  // Both money formatters are given cents, so '250' becomes 25000 for them, while the payment page
  // gets the text.
  const cents = toCents(totalAmount) ?? 0;
  const styles = pageStyles(usePalette());

  // The bill is put together anew for the payment page, with billType 'trafficData' whichever of
  // the two kinds is paid. Its notice number is that of billData, not the one shown on this page.
  const paid: VerifiedBill = {
    billType: 'trafficData',
    utilityBiller,
    dataResponse: billData.dataResponse,
    utilityType,
    noticeNumber: billData.noticeNumber,
    meterNumber: '',
  };
  // The payment page sits inside another navigator, so its name and parameters are nested in those
  // of CommonNavigator.
  const pay = () =>
    navigation.navigate(pageConstants.CommonNavigator, {
      screen: pageConstants.SelectPaymentPage,
      params: {
        fromPage: 'trafficFine',
        easyPayNumber,
        totalAmount,
        dataResponse,
        billData: paid,
      },
    });

  // The row for the name of the fine is left out when there is none, while the receiver and the
  // due date keep their rows with an empty text. An empty notice number gives way to the EasyPay
  // number. The bar with the total is outside the scrolled part, so it stays in view.
  return (
    <View style={styles.page}>
      <Header back color={styles.page.backgroundColor}>
        <Indicator activeIndex={2} backgroundColor={styles.page.backgroundColor} />
      </Header>
      <PageScroll contentContainerStyle={styles.content}>
        <Text role="heading" isTitle style={styles.title}>
          {appConstants.TrafficFineDetails}
        </Text>
        <Text style={styles.sum}>
          <Text style={styles.strong}>{`${billTexts.YouOwe}${moneyText(cents)} `}</Text>
          {billTexts.ForTheFine}
        </Text>
        {!!fineName && <ReceiptRow label={appConstants.FineName}>{fineName}</ReceiptRow>}
        <ReceiptRow label={appConstants.ReceiverName}>{utilityBiller ?? ''}</ReceiptRow>
        <ReceiptRow label={`${appConstants.NoticeNumber} / ${appConstants.EasyPayNumber}`}>
          {noticeNumber || easyPayNumber}
        </ReceiptRow>
        <ReceiptRow label={appConstants.DueDate}>{dataResponse.dueDate ?? ''}</ReceiptRow>
      </PageScroll>
      <PriceBar>
        <TotalRow label={appConstants.TotalDue} amount={spacedMoneyText(cents)} />
        <CustomButton onPress={pay}>{appConstants.ProceedToPayment}</CustomButton>
      </PriceBar>
    </View>
  );
}

/**
 * The page's background colour is also read by the header and the indicator, so changing it here
 * changes all three.
 */
const pageStyles = themed((palette) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: palette.GrayWhite },
    content: { paddingTop: heightPx(8), paddingBottom: heightPx(24), paddingHorizontal: widthPx(16) },
    title: { ...typeScale.title, color: palette.PrimaryDarkColor },
    sum: { marginTop: heightPx(8), marginBottom: heightPx(12), ...typeScale.lead, color: palette.Gray800 },
    strong: { fontFamily: 'Roboto-Bold' },
  }),
);
