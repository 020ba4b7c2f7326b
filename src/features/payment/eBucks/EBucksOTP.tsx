import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { appConstants } from '../../../core/appConstants';
import { errorConstants } from '../../../core/errorConstants';
import { textOf } from '../../../core/records';
import { usePalette } from '../../../shell/colorThemes';
import { Header } from '../../../shell/header/Header';
import { heightPx } from '../../../shell/sizing';
import { useAction } from '../../../shell/useAction';
import { Feedback } from '../../../shell/widgets/Feedback';
import { FormPage } from '../../../shell/widgets/FormPage';
import { SlidingWindow } from '../../../shell/widgets/SlidingWindow';
import { Text } from '../../../shell/widgets/Text';
import { TextLink } from '../../../shell/widgets/TextLink';
import { PinField } from '../../auth/signIn/PinField';
import { askEBucks, askEBucksRecord, queryOf, tellsOf } from '../../checkout/eBucks';
import { paymentTexts } from '../texts';

type EBucksOTPProps = {
  /** The request that had the PIN sent; it sends another one. */
  url: string;
  sessionKey: string;
  accountNumber: string;
  eBucks: string;
  /** Of the mobile number that has the PIN. */
  lastDigits: string;
  /** True once the amount has been paid. */
  onAnswer: (isPaid?: boolean) => void;
};

/** Takes the one-time PIN that confirms a payment with eBucks: a window for `openSheet`. */
export function EBucksOTP({ url, sessionKey, accountNumber, eBucks, lastDigits, onAnswer }: EBucksOTPProps) {
  const { start, feedback } = useAction();
  const [code, setCode] = useState('');
  const { top } = useSafeAreaInsets();
  const { Red900 } = usePalette();

  const validate = async (otp: string) => {
    const query = queryOf({
      source: appConstants.Source,
      eBucksAmount: eBucks,
      userEnteredOTP: otp,
      eBucksSessionKey: sessionKey,
      eBucksAccountNumber: accountNumber,
    });
    const answer = await askEBucks(`/eBucksService/validateOTP?${query}`);
    if (answer === undefined) return errorConstants.PleaseTryAgain;
    if (!tellsOf('successful', answer)) return paymentTexts.InvalidOtp;
    onAnswer(true);
    return undefined;
  };
  const setText = (typed: string) => {
    setCode(typed);
    if (typed.length === 6) start(() => validate(typed));
  };
  const handleResend = async () => {
    const mobile = textOf((await askEBucksRecord(url))?.eBucksData?.otpMobileNumber);
    return mobile.length > 2 ? { message: paymentTexts.OtpResent, isGood: true } : paymentTexts.OtpNotSent;
  };

  return (
    <SlidingWindow label={appConstants.EBucks} onBack={() => onAnswer()}>
      <FormPage
        header={<Header back close onBack={() => onAnswer()} />}
        title={appConstants.EnterYourOTP}
        note={
          <>
            {appConstants.WeSentOtpTo}
            <Text style={styles.number}>{`******${lastDigits}.`}</Text>
          </>
        }
      >
        <PinField label={appConstants.EnterYourOTP} value={code} onChange={setText} />
        <TextLink role="button" onPress={() => start(handleResend)}>
          {appConstants.DidntGetOtp}
        </TextLink>
      </FormPage>
      <Feedback
        {...feedback}
        bgColor={Red900}
        top={top + heightPx(330)} // below the cells and the link: the keyboard covers the bottom
      />
    </SlidingWindow>
  );
}

const styles = StyleSheet.create({ number: { fontFamily: 'Roboto-Bold' } });
