import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { appConstants } from '../../../core/appConstants';
import { errorConstants } from '../../../core/errorConstants';
import { themed, usePalette } from '../../../shell/colorThemes';
import { Header } from '../../../shell/header/Header';
import { heightPx, widthPx } from '../../../shell/sizing';
import { typeScale } from '../../../shell/typeScale';
import { useAction } from '../../../shell/useAction';
import { CustomButton } from '../../../shell/widgets/CustomButton';
import { Feedback } from '../../../shell/widgets/Feedback';
import { FormPage } from '../../../shell/widgets/FormPage';
import { InputFieldLabel } from '../../../shell/widgets/InputFieldLabel';
import { MoneyRow } from '../../../shell/widgets/MoneyRow';
import { openSheet } from '../../../shell/widgets/openSheet';
import { SlidingWindow } from '../../../shell/widgets/SlidingWindow';
import { Text } from '../../../shell/widgets/Text';
import { Touchable } from '../../../shell/widgets/Touchable';
import { useAsked } from '../../checkout/useAsked';
import { EBucksAmount } from './EBucksAmount';
import { askEBucksRecord, type EBucksAccount, queryOf } from '../../checkout/eBucks';
import { paymentTexts } from '../texts';

type EBucksLoginProps = {
  cartID: string;
  /** What eBucks may pay at most, in cents. */
  cartTotal: number;
  /** Gets the amount in rand, once it has been paid. */
  onAnswer: (amount?: string) => void;
};

type Session = { key: string; accounts: EBucksAccount[] };

/** Signs in to eBucks and pays a part of the cart from one of the accounts there: a window for `openSheet`. */
export function EBucksLogin({ cartID, cartTotal, onAnswer }: EBucksLoginProps) {
  const { start, feedback } = useAction();
  const [number, setNumber] = useState('');
  const [pin, setPin] = useState('');
  const [wrong, setWrong] = useState({ number: false, pin: false });
  const [session, setSession] = useState<Session>();
  const { PrimaryLighterColor } = usePalette();

  const authenticateAccount = async () => {
    const query = queryOf({
      eBucksCardNumber: number,
      eBucksCardPin: pin,
      cartId: cartID,
      source: appConstants.Source,
    });
    const answer = await askEBucksRecord(`/eBucksService/authenticateeBucksDetails?${query}`);
    if (!answer) return errorConstants.PleaseTryAgain;
    const { eBucksAccountDetails: accounts, eBucksData = {} } = answer;
    if (accounts?.length) {
      setSession({ key: eBucksData.eBucksSessionKey ?? '', accounts });
      return undefined;
    }
    const { responseMessage = '' } = eBucksData;
    setWrong({ number: responseMessage.includes('Could not find'), pin: responseMessage.includes('Invalid PIN') });
    return responseMessage || errorConstants.PleaseTryAgain;
  };

  const handleAccountPress = useAsked(
    (account: EBucksAccount) =>
      openSheet<string>((answer) => (
        <EBucksAmount account={account} sessionKey={session?.key ?? ''} cartTotal={cartTotal} onAnswer={answer} />
      )),
    onAnswer,
  );

  return (
    <SlidingWindow label={appConstants.LoginToYoureBugsAccount} onBack={() => onAnswer()}>
      {session ? (
        <Accounts accounts={session.accounts} onChoose={handleAccountPress} onBack={() => setSession(undefined)} />
      ) : (
        <FormPage header={<Header close onBack={() => onAnswer()} />} title={appConstants.LoginToYoureBugsAccount}>
          <View style={fields}>
            <InputFieldLabel
              label={paymentTexts.CardNumber}
              value={number}
              outlineColor={PrimaryLighterColor}
              emitValue={(text) => {
                setNumber(plain(text));
                setWrong({ ...wrong, number: false });
              }}
              maxLength={35}
              keyboardType="number-pad"
              hasError={wrong.number}
              errorMessage={paymentTexts.WrongCardNumber}
            />
            <InputFieldLabel
              label={paymentTexts.Pin}
              value={pin}
              outlineColor={PrimaryLighterColor}
              emitValue={(text) => {
                setPin(plain(text));
                setWrong({ ...wrong, pin: false });
              }}
              maxLength={4}
              keyboardType="number-pad"
              secureTextEntry
              autoComplete="off"
              hasError={wrong.pin}
              errorMessage={paymentTexts.WrongPin}
            />
          </View>
          <CustomButton marginTop={heightPx(16)} onPress={() => start(authenticateAccount)}>
            {paymentTexts.Next}
          </CustomButton>
        </FormPage>
      )}
      <Feedback {...feedback} />
    </SlidingWindow>
  );
}

/** Card numbers are typed and pasted with signs between their groups. */
const plain = (text: string) => text.replace(/[- #*;,.<>{}[\]\\/]/g, '');

type AccountsProps = { accounts: EBucksAccount[]; onChoose: (account: EBucksAccount) => void; onBack: () => void };

function Accounts({ accounts, onChoose, onBack }: AccountsProps) {
  const styles = pageStyles(usePalette());
  return (
    <SafeAreaView edges={['bottom']} style={styles.page}>
      <Header back close onBack={onBack} color={styles.page.backgroundColor} />
      <ScrollView contentContainerStyle={styles.content}>
        <Text role="heading" isTitle style={styles.title}>
          {appConstants.SelectAnAccount}
        </Text>
        {accounts.map((account) => (
          <Touchable key={account.accountNumber} role="button" onPress={() => onChoose(account)} style={styles.card}>
            <MoneyRow label={appConstants.AccNo} amount={account.accountNumber} />
            <MoneyRow label={appConstants.AccName} amount={account.accountName} />
            <MoneyRow label={appConstants.Balance} amount={`${paymentTexts.EB} ${account.accountBalence ?? ''}`} />
          </Touchable>
        ))}
      </ScrollView>
    </SafeAreaView>
  );
}

const fields = { gap: heightPx(14) };

const pageStyles = themed((palette) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: palette.GrayWhite },
    content: { padding: widthPx(16), gap: heightPx(8) },
    title: { marginVertical: heightPx(16), ...typeScale.title, color: palette.PrimaryDarkColor },
    card: { padding: widthPx(16), borderRadius: 8, gap: heightPx(8), backgroundColor: palette.Gray300 },
  }),
);
