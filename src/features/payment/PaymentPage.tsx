import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { BASE_URL } from '../../core/apiConstants';
import { appConstants } from '../../core/appConstants';
import { themed, usePalette } from '../../shell/colorThemes';
import { Header } from '../../shell/header/Header';
import type { PageProps } from '../../shell/routes';
import { Loader } from '../../shell/widgets/Loader';
import { PageFailure } from '../../shell/widgets/PageFailure';
import { FramedPage } from './FramedPage';
import type { PaymentPageParams } from './routes';
import { paymentTexts } from './texts';
import { useGateway } from './useGateway';

/** The payment gateway's page. Its addresses tell how the payment ends; the cross leads out at any time. */
export function PaymentPage({ route }: PageProps<'PaymentPage'>) {
  const params: PaymentPageParams = route.params ?? { url: BASE_URL, fromPage: 'vouchers' };
  const { busy, isBroken, leave, onAddress, onFailure } = useGateway(params);
  const styles = pageStyles(usePalette());
  return (
    <SafeAreaView edges={['bottom']} style={styles.page}>
      <Header close onBack={leave} color={styles.page.backgroundColor} />
      {isBroken ? (
        <PageFailure action={appConstants.GoBack} onPress={leave} />
      ) : (
        <FramedPage url={params.url} onAddress={onAddress} onFailure={onFailure} />
      )}
      <Loader showLoader={busy} text={paymentTexts.Checking} />
    </SafeAreaView>
  );
}

const pageStyles = themed((palette) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: palette.GrayWhite },
  }),
);
