import { StyleSheet, View } from 'react-native';
import { appConstants } from '../../../core/appConstants';
import { imageConstants } from '../../../core/imageConstants';
import { pageConstants } from '../../../core/pageConstants';
import { themed, usePalette } from '../../../shell/colorThemes';
import { Header } from '../../../shell/header/Header';
import { useAppNavigation } from '../../../shell/routes';
import { heightPx, widthPx } from '../../../shell/sizing';
import { typeScale } from '../../../shell/typeScale';
import { CustomButton } from '../../../shell/widgets/CustomButton';
import { PageScroll } from '../../../shell/widgets/PageScroll';
import { openSheet } from '../../../shell/widgets/openSheet';
import { Picture } from '../../../shell/widgets/Picture';
import { requireSignIn } from '../../../shell/widgets/requireSignIn';
import { Text } from '../../../shell/widgets/Text';
import { useAsked } from '../../checkout/useAsked';
import type { VoucherRecipient } from '../routes';
import { Voucher } from './Voucher';

/** Explains gift vouchers, and begins a basket with the first. */
export function CreateVoucherPage() {
  const navigation = useAppNavigation();
  const styles = pageStyles(usePalette());
  const create = useAsked(
    async () =>
      (await requireSignIn()) ? openSheet<VoucherRecipient>((answer) => <Voucher onAnswer={answer} />) : undefined,
    (voucher) => navigation.navigate(pageConstants.DigitalVouchersPage, { voucherData: [voucher] }),
  );

  return (
    <View style={styles.page}>
      <Header back color={styles.page.backgroundColor}>
        {appConstants.DigitalVouchers}
      </Header>
      <PageScroll contentContainerStyle={styles.content}>
        <Picture source={imageConstants.DigitalVouchersIllustration} width={widthPx(280)} height={widthPx(210)} />
        <Text role="heading" textBreakStrategy="balanced" style={styles.title}>
          {appConstants.CreateAndSendVoucher}
        </Text>
        <Text style={styles.text}>{appConstants.SMSaDigitalVoucher}</Text>
        <Text style={styles.text}>{appConstants.VoucherDescription}</Text>
        <CustomButton marginTop={heightPx(8)} onPress={create}>
          {appConstants.CreateAVoucher}
        </CustomButton>
      </PageScroll>
    </View>
  );
}

const pageStyles = themed((palette) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: palette.GrayWhite },
    content: { padding: widthPx(16), paddingBottom: heightPx(32), gap: heightPx(16), alignItems: 'center' },
    title: { marginTop: heightPx(8), ...typeScale.name, textAlign: 'center', color: palette.PrimaryDarkColor },
    text: { width: '100%', ...typeScale.lead, color: palette.Gray800 },
  }),
);
