import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { appConstants } from '../../../core/appConstants';
import { usePalette } from '../../../shell/colorThemes';
import { Header } from '../../../shell/header/Header';
import type { PageProps } from '../../../shell/routes';
import { heightPx } from '../../../shell/sizing';
import { Feedback } from '../../../shell/widgets/Feedback';
import { Text } from '../../../shell/widgets/Text';
import { TextLink } from '../../../shell/widgets/TextLink';
import { FormPage } from '../../../shell/widgets/FormPage';
import { PinField } from './PinField';
import type { OtpPageParameter } from '../routes';
import { useOtp } from './useOtp';

/** Takes the one-time PIN that the screen before has had sent; the parameter says what it confirms. */
export function OtpPage(props: PageProps<'OtpPage'>) {
  const { parameter } = props.route.params;
  const page = useOtp(props);
  const { top } = useSafeAreaInsets();
  const palette = usePalette();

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
        <View style={styles.pin}>
          <PinField label={title} value={page.pin} onChange={page.setText} />
        </View>
        <View style={styles.help}>
          <TextLink role="button" onPress={page.help}>
            {appConstants.DidntGetOtp}
          </TextLink>
        </View>
      </FormPage>
      <Feedback
        {...page.feedback}
        bgColor={palette.Red900}
        top={top + heightPx(isContactChange ? 266 : 282)} // below the cells: the keyboard covers the bottom
      />
    </>
  );
}

function SentTo({ changeUserDetails, maskedEmail, mobileLastDigits }: OtpPageParameter) {
  if (changeUserDetails) return `${appConstants.SentOTP}${changeUserDetails.label.toLowerCase()}.`;
  return (
    <>
      {appConstants.WeSentOtpTo}
      {!!maskedEmail && <Text style={styles.address}>{maskedEmail}</Text>}
      {!!maskedEmail && !!mobileLastDigits && ` ${appConstants.And} `}
      {!!mobileLastDigits && <Text style={styles.address}>{`**${mobileLastDigits}`}</Text>}
    </>
  );
}

const styles = StyleSheet.create({
  address: { fontFamily: 'Roboto-Bold' },
  pin: { marginTop: heightPx(4) }, // 30 below the line above
  help: { marginTop: heightPx(136) }, // its text stands 148 below the cells
});
