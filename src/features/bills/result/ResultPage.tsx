/*
 * Shows how a payment ended, on one page shared by two routes that differ only in their
 * `ResultKind`. `useResult` does the asking and gives nothing at first, then one of three states:
 * paid, refunded or unclear. Each state has its own body, and the header and the bar for calling
 * are fitted around it. `askAgain` is passed down to the unclear state alone, as the other two are
 * final.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { appConstants } from '../../../core/appConstants';
import { imageConstants } from '../../../core/imageConstants';
import { themed, usePalette } from '../../../shell/colorThemes';
import { Header } from '../../../shell/header/Header';
import { type PageProps, useAppNavigation } from '../../../shell/routes';
import { heightPx, widthPx } from '../../../shell/sizing';
import { typeScale } from '../../../shell/typeScale';
import { CustomButton } from '../../../shell/widgets/CustomButton';
import { Loader } from '../../../shell/widgets/Loader';
import { Picture } from '../../../shell/widgets/Picture';
import { PriceBar } from '../../../shell/widgets/PriceBar';
import { useSpoken } from '../../../shell/widgets/LiveRegion';
import { Text } from '../../../shell/widgets/Text';
import { call } from '../../location/storeFacts';
import { openBills } from '../../payment/afterResult';
import type { UtilityOrderResult } from '../../payment/utilityOrder';
import type { TransactionParams } from '../routes';
import { billTexts } from '../texts';
import { billResult, prepaidResult, type ResultKind } from './kinds';
import { Receipt } from './Receipt';
import { type Result, useResult } from './useResult';

/** The result of a bill, a fine or a television account: right after its payment, or from the history. */
export const TransactionDetaisPage = ({ route }: PageProps<'TransactionDetaisPage'>) => (
  <ResultPage params={route.params} kind={billResult} />
);

/** The same of a prepaid purchase, with the tokens for the meter. */
export const TransactionConfirmationPage = ({ route }: PageProps<'TransactionConfirmationPage'>) => (
  <ResultPage params={route.params} kind={prepaidResult} />
);

/**
 * `params` may be missing: the page then counts as one after a payment, and its Close leads to the
 * bills.
 */
type ResultPageProps = { params: TransactionParams | undefined; kind: ResultKind };

function ResultPage({ params, kind }: ResultPageProps) {
  const navigation = useAppNavigation();
  const { result, askAgain } = useResult(params, kind);
  const styles = pageStyles(usePalette());
  // There is no header yet, and so no Close button, until there is something to tell.
  if (!result) {
    return (
      <View style={styles.page}>
        <Loader showLoader />
      </View>
    );
  }

  const isEarlier = params?.fromPage === 'transactionDetail';
  // Only a paid result may show a date, since in the other states the order is not known to have
  // gone through.
  const date = result.state === 'paid' ? result.answer.orderData?.orderDate : undefined;
  // An earlier purchase has its date as title. The blank stands in when there is none, because
  // without a title the header would show the logo. After a payment the kind decides: a blank for
  // a prepaid sale, nothing for a bill.
  const title = isEarlier ? (date ?? ' ') : kind.title;
  // A refund takes away the help, the title and the bar for calling, and leaves its facts and
  // Close.
  const isRefunded = result.state === 'refunded';
  return (
    <View style={styles.page}>
      <Header
        leftHelp={!isRefunded}
        close
        onBack={isEarlier ? () => navigation.goBack() : openBills}
        color={styles.page.backgroundColor}
      >
        {isRefunded ? ' ' : title}
      </Header>
      {result.state === 'paid' && <Receipt {...result} params={params} kind={kind} />}
      {isRefunded && <Refund answer={result.answer} failureText={kind.failureText} />}
      {result.state === 'unclear' && <Unclear {...result} isEarlier={isEarlier} askAgain={askAgain} />}
      {!isRefunded && (
        <PriceBar>
          <CustomButton
            type="pharmacyWhite"
            color={styles.page.backgroundColor}
            onPress={() => call(appConstants.BillsAndPrepaidCallForQueries)}
          >
            {appConstants.CallForAnyQueries}
          </CustomButton>
        </PriceBar>
      )}
    </View>
  );
}

/** The payment has failed, and its money goes back. */
function Refund({ answer, failureText }: { answer: UtilityOrderResult } & Pick<ResultKind, 'failureText'>) {
  const styles = pageStyles(usePalette());
  const { responseCode, responseMessage, refundStatus, payuReference } = answer;
  // The same words as the heading below, passed on to be spoken as well as shown.
  useSpoken(appConstants.TransactionFailed);
  // `failureText` depends on the kind: the code "A/1" of a bill is shown as "A1", while a prepaid
  // sale keeps it. Missing values become empty texts before the call, as `failureText` needs a
  // string. The other two values skip it and are made empty only when drawn. A fact without a
  // value still shows its label, and the label is also its key.
  const facts = [
    [appConstants.ResponseCode, failureText(`${responseCode ?? ''}`)],
    [appConstants.ResponseMessage, failureText(`${responseMessage ?? ''}`)],
    [appConstants.RefundStatus, refundStatus],
    [appConstants.PaymentRefund, payuReference],
  ];
  return (
    <ScrollView role="alert" contentContainerStyle={styles.notice}>
      <Picture source={imageConstants.ErrorScenario} width={widthPx(212)} height={heightPx(172)} />
      <Text role="heading" style={[styles.title, styles.red]}>
        {appConstants.TransactionFailed}
      </Text>
      {facts.map(([label, value]) => (
        <Text key={label} selectable style={styles.text}>
          {`${label?.trim()} ${value ?? ''}`}
        </Text>
      ))}
    </ScrollView>
  );
}

/**
 * `isAsking` and `canAsk` are separate: the first chooses the note under the message, the second
 * decides whether there is a button to retry.
 */
type UnclearProps = Extract<Result, { state: 'unclear' }> & { isEarlier: boolean; askAgain: () => void };

/** Nobody knows yet how it ended: neither a success nor an amount may show. */
function Unclear({ message, isAsking, canAsk, isEarlier, askAgain }: UnclearProps) {
  const styles = pageStyles(usePalette());
  // The message comes from the result and is not fixed as in a refund: it may be the general one
  // or the back end's own words on a bill.
  useSpoken(message);
  // The note speaks of a payment made just now, so it is left out for an earlier purchase, which
  // shows its message and, where allowed, the button.
  return (
    <ScrollView role="alert" contentContainerStyle={styles.notice}>
      <Picture source={imageConstants.ErrorScenario} width={widthPx(212)} height={heightPx(172)} />
      <Text role="heading" textBreakStrategy="balanced" style={[styles.title, styles.red]}>
        {message}
      </Text>
      {!isEarlier && (
        <Text textBreakStrategy="balanced" style={styles.text}>
          {isAsking ? billTexts.StillAsking : billTexts.UnclearNote}
        </Text>
      )}
      {canAsk && (
        <CustomButton width={widthPx(200)} marginTop={heightPx(24)} onPress={askAgain}>
          {appConstants.Retry}
        </CustomButton>
      )}
    </ScrollView>
  );
}

/**
 * `page.backgroundColor` is also read as a plain value, for the header and the button, so it has
 * to stay a colour in this entry. `flexGrow` lets a short notice fill the height and stand in its
 * middle, while a long one can still scroll.
 */
const pageStyles = themed((palette) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: palette.GrayWhite },
    notice: {
      flexGrow: 1,
      padding: widthPx(32),
      gap: heightPx(4),
      alignItems: 'center',
      justifyContent: 'center',
    },
    title: { marginTop: heightPx(20), marginBottom: heightPx(4), ...typeScale.name, textAlign: 'center' },
    red: { color: palette.Red900 },
    text: { ...typeScale.lead, textAlign: 'center', color: palette.Gray800 },
  }),
);
