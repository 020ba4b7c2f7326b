/*
 * Draws a payment that succeeded, in two layouts chosen by `hasTokens`: a card with the tokens and
 * a total below the rows, or a card with a picture and the amount paid. Whether the page was
 * opened from the history then changes the heading, the colours and how the amount is written. The
 * rows and tokens arrive ready made; just the heading, the picture and the instruction are looked
 * up here. Missing data leaves its part out and does not stop the rest.
 */
import { StyleSheet, View } from 'react-native';
import { appConstants } from '../../../core/appConstants';
import { errorConstants } from '../../../core/errorConstants';
import { imageConstants } from '../../../core/imageConstants';
import { shareText } from '../../../platform/share';
import { TrackError } from '../../../platform/trackError';
import { themed, usePalette } from '../../../shell/colorThemes';
import { IconButton } from '../../../shell/header/HeaderButtons';
import { heightPx, widthPx } from '../../../shell/sizing';
import { typeScale } from '../../../shell/typeScale';
import { PageScroll } from '../../../shell/widgets/PageScroll';
import { Picture } from '../../../shell/widgets/Picture';
import { ReceiptRow } from '../../../shell/widgets/ReceiptRow';
import { Text } from '../../../shell/widgets/Text';
import { showToast } from '../../../shell/widgets/toast';
import { TotalRow } from '../../../shell/widgets/TotalRow';
import type { TransactionParams } from '../routes';
import { billTexts } from '../texts';
import { instructionFor, paidFor, type ResultKind } from './kinds';
import { saleToken } from './receipt';
import type { Result } from './useResult';

/**
 * Takes the paid member out of the union, so a receipt cannot be drawn without its answer, rows
 * and tokens.
 */
type ReceiptProps = Extract<Result, { state: 'paid' }> & { params: TransactionParams | undefined; kind: ResultKind };

/** What was paid for, and all that the back end tells of it. */
export function Receipt({ answer, rows, tokens, params, kind: { hasTokens } }: ReceiptProps) {
  const styles = receiptStyles(usePalette());
  // An earlier purchase gets the paler card and `Reedem` before its amount, and never the line
  // about points. Right after a payment that line shows for every sale with tokens, and otherwise
  // where `earnsPoints` is set: for `payBill`, but not for `trafficFine`.
  const isEarlier = params?.fromPage === 'transactionDetail';
  // The two sources use different names for one thing: `BILLPAYMENT` from the history and
  // `payBill` after a payment both find a bill, each with its own heading. An unknown name gives
  // undefined, and then the heading stays empty and the picture is left out.
  const paid = paidFor(isEarlier ? params.data.halwenUtilityOrderType : params?.fromPage);
  const { totalAmount } = answer.orderData ?? {};
  // A missing total becomes an empty text and not the word "undefined". With 100.00, the total of
  // an earlier sale reads "R 100.00", and that of a new one "100.00".
  const amount = `${totalAmount ?? ''}`;
  const { TransactionSuccessful, PrepaidPurchase, Reedem, YouPaid, TotalPaid } = appConstants;
  const prepaidHeading = isEarlier ? PrepaidPurchase : TransactionSuccessful;

  return (
    <PageScroll contentContainerStyle={styles.content}>
      <View style={styles.heading}>
        <Text role="heading" style={styles.title}>
          {hasTokens ? prepaidHeading : paid?.heading}
        </Text>
        {tokens.length > 0 && <ShareButton token={saleToken(answer)} />}
      </View>
      {hasTokens ? (
        tokens.length > 0 && (
          <Tokens
            tokens={tokens}
            slipName={answer.dataResponse?.prepaidElectricityData?.slipName ?? ''}
            isEarlier={isEarlier}
          />
        )
      ) : (
        <View style={[styles.card, isEarlier && styles.earlier]}>
          {paid && <Picture source={paid.picture} width={widthPx(56)} height={widthPx(56)} />}
          <Text style={[styles.paid, isEarlier && styles.blue]}>
            {`${YouPaid} ${isEarlier ? Reedem : ''}${amount}`}
          </Text>
        </View>
      )}
      {!isEarlier && (hasTokens || paid?.earnsPoints) && (
        <View style={styles.points}>
          <Picture source={imageConstants.PerklineIcon} width={widthPx(24)} height={widthPx(24)} />
          <Text style={styles.pointsText}>{appConstants.EarnedPoints}</Text>
        </View>
      )}
      {rows.map(({ lebel, value }) => (
        <ReceiptRow key={lebel} label={lebel}>
          {value.trim()}
        </ReceiptRow>
      ))}
      {hasTokens && (
        <View style={styles.total}>
          <TotalRow label={TotalPaid} amount={isEarlier ? `${Reedem} ${amount}` : amount} />
        </View>
      )}
    </PageScroll>
  );
}

/** Sends the sale's token to whoever stands at the meter. */
function ShareButton({ token }: { token: string }) {
  const { Green900 } = usePalette();
  const share = async () => {
    try {
      // The button shows as soon as there is any token, but the one to be shared may still be
      // empty. The customer is then told so, and nothing is passed on.
      if (!token) return showToast({ message: billTexts.NothingToShare, isOfPage: true });
      // The await has to stay inside the try: without it a rejected share would pass by the catch,
      // and the customer would hear nothing.
      const outcome = await shareText(token);
      // Copying leaves nothing to see, so it is confirmed; any other outcome passes without a
      // toast.
      if (outcome === 'copied') showToast({ message: billTexts.TokenCopied, bgColor: Green900, isOfPage: true });
    } catch (error) {
      TrackError(error);
      showToast({ message: errorConstants.TryAgain, isOfPage: true });
    }
  };
  return <IconButton name={billTexts.ShareToken} picture={imageConstants.Shareicon} onPress={share} />;
}

/**
 * `lebel` is also the key of its line, so two tokens of one sale need different labels. `value` is
 * shown through `inGroups`: 12345678901234567890 becomes "1234 5678 9012 3456 7890", and 123456789
 * becomes "1234 5678 9". A blank goes in only where another digit follows, so none is left at the
 * end. Fewer than eight digits, or a token that already has blanks, stay as they are.
 */
type TokensProps = { tokens: { lebel: string; value: string }[]; slipName: string; isEarlier: boolean };

/** What is typed into the meter, in its order: large, and in groups that can be read out. */
function Tokens({ tokens, slipName, isEarlier }: TokensProps) {
  const styles = receiptStyles(usePalette());
  // A slip name outside the table gives undefined: the picture and the instruction are left out,
  // and the tokens still show.
  const instruction = instructionFor(slipName);
  // After a payment this is false, which a style list ignores. It has to come last in the list, as
  // a later colour replaces an earlier one.
  const blue = isEarlier && styles.blue;
  return (
    <View style={[styles.card, isEarlier && styles.earlier, isEarlier && styles.upperCorners]}>
      {instruction && (
        <>
          <Picture source={instruction.picture} width={widthPx(56)} height={widthPx(56)} />
          <Text style={[styles.instruction, blue]}>{`${instruction.text} \n${billTexts.InTheOrderBelow}`}</Text>
        </>
      )}
      {tokens.map(({ lebel, value }, place) => (
        <View key={lebel} style={[styles.token, place > 0 && styles.lined, isEarlier && styles.blueLine]}>
          <Text style={[styles.tokenName, blue]}>{lebel.trim()}</Text>
          <Text selectable style={[styles.digits, blue]}>
            {inGroups(value)}
          </Text>
        </View>
      ))}
    </View>
  );
}

/** Some providers write a token without blanks. */
const inGroups = (token: string) => (/^\d{8,}$/.test(token) ? token.replace(/\d{4}(?=\d)/g, '$& ') : token);

/**
 * One sheet serves both the receipt and its tokens. Several entries only change another one and
 * must follow it in a style list: `earlier` and `upperCorners` come after `card`, `blue` after a
 * text style, and `blueLine` after `lined`. `blueLine` sets no width, so the first token, which is
 * not `lined`, gets no line from it.
 */
const receiptStyles = themed((palette) =>
  StyleSheet.create({
    content: { paddingTop: heightPx(8), paddingBottom: heightPx(24), paddingHorizontal: widthPx(16) },
    heading: { minHeight: 44, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
    title: { ...typeScale.title, flexShrink: 1, color: palette.PrimaryDarkColor },
    card: {
      marginTop: heightPx(12),
      padding: widthPx(16),
      paddingTop: heightPx(24),
      borderRadius: 8,
      gap: heightPx(16),
      alignItems: 'center',
      backgroundColor: palette.PrimaryColor,
    },
    earlier: { backgroundColor: palette.Line },
    upperCorners: { borderBottomLeftRadius: 0, borderBottomRightRadius: 0 },
    blue: { color: palette.PrimaryColor },
    paid: { ...typeScale.total, textAlign: 'center', color: palette.GrayWhite },
    instruction: { ...typeScale.body, fontFamily: 'Roboto-Bold', textAlign: 'center', color: palette.GrayWhite },
    token: { alignSelf: 'stretch', alignItems: 'center', gap: heightPx(2) },
    lined: { paddingTop: heightPx(16), borderTopWidth: 1, borderTopColor: 'rgba(255,255,255,0.3)' },
    blueLine: { borderTopColor: '#C5D0DB' },
    tokenName: { ...typeScale.body, textAlign: 'center', color: palette.PrimaryLighterColor },
    digits: { ...typeScale.total, textAlign: 'center', color: palette.GrayWhite },
    points: {
      marginVertical: heightPx(16),
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      gap: widthPx(8),
    },
    pointsText: { ...typeScale.link, flexShrink: 1, color: palette.PrimaryDarkColor },
    total: { paddingTop: heightPx(16) },
  }),
);
