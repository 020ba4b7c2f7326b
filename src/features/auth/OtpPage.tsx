import { useState } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { appConstants } from '../../core/appConstants';
import { type ThemePalette, usePalette } from '../../shell/colorThemes';
import { Header } from '../../shell/header/Header';
import type { PageProps } from '../../shell/routes';
import { fontPx, heightPx } from '../../shell/sizing';
import { Loader } from '../../shell/widgets/Loader';
import { Text } from '../../shell/widgets/Text';
import { ToastMessage } from '../../shell/widgets/ToastMessage';
import { FormPage } from './FormPage';
import { OtpHelp } from './OtpHelp';
import { PinField } from './PinField';
import type { OtpPageParameter } from './routes';
import { useOtp } from './useOtp';

/** Takes the one-time PIN that the screen before has had sent; the parameter says what it confirms. */
export function OtpPage(props: PageProps<'OtpPage'>) {
  const { parameter } = props.route.params;
  const page = useOtp(props);
  const [isHelping, setIsHelping] = useState(false);
  const { top } = useSafeAreaInsets();
  const palette = usePalette();
  const styles = pageStyles(palette);

  const isContactChange = !!parameter.changeUserDetails;
  const color = isContactChange ? palette.GrayWhite : undefined;
  const title = isContactChange ? appConstants.EnterOtp : appConstants.EnterYourOTP;

  return (
    <>
      <FormPage
        color={color}
        header={
          <Header back color={color}>
            {isContactChange && ' '}
          </Header>
        }
        title={title}
        note={<SentTo {...parameter} />}
      >
        <PinField ref={page.field} label={title} value={page.pin} onChange={page.setText} />
        <Pressable
          role="button"
          onPress={() => setIsHelping(true)}
          style={({ pressed }) => [styles.help, pressed && styles.pressed]}
        >
          <Text style={styles.helpText}>{appConstants.DidntGetOtp}</Text>
        </Pressable>
      </FormPage>
      {isHelping && <OtpHelp onResend={page.resendOtp} onClose={() => setIsHelping(false)} />}
      <ToastMessage
        visible={page.toast.message !== ''}
        message={page.toast.message}
        bgColor={page.toast.isFailure ? palette.Red900 : palette.Green}
        top={top + heightPx(290)} // below the cells: the keyboard covers the bottom
        onDismiss={page.hideToast}
      />
      <Loader showLoader={page.isLoading} />
    </>
  );
}

function SentTo({ changeUserDetails, maskedEmail, mobileLastDigits = '' }: OtpPageParameter) {
  const styles = pageStyles(usePalette());
  if (changeUserDetails) return `${appConstants.SentOTP}${changeUserDetails.label.toLowerCase()}.`;
  return (
    <>
      {appConstants.WeSentOtpTo}
      {!!maskedEmail && (
        <>
          <Text style={styles.address}>{maskedEmail}</Text>
          {` ${appConstants.And} `}
        </>
      )}
      <Text style={styles.address}>{`**${mobileLastDigits}`}</Text>
    </>
  );
}

const pageStyles = (palette: ThemePalette) =>
  StyleSheet.create({
    address: { fontFamily: 'Roboto-Bold' },
    help: { marginTop: heightPx(136), minHeight: 44, justifyContent: 'center' }, // its text stands 148 below the cells
    pressed: { opacity: 0.6 },
    helpText: {
      fontFamily: 'Roboto-Medium',
      fontSize: fontPx(14),
      lineHeight: fontPx(20),
      textDecorationLine: 'underline',
      color: palette.PrimaryColor,
    },
  });
