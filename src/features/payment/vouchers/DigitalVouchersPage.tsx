import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { appConstants } from '../../../core/appConstants';
import { getCustomerDetails } from '../../../core/customerProfile';
import { dBConstants } from '../../../core/dBConstants';
import { errorConstants } from '../../../core/errorConstants';
import { imageConstants } from '../../../core/imageConstants';
import { moneyText } from '../../../core/money';
import { pageConstants } from '../../../core/pageConstants';
import { Utility } from '../../../core/Utility';
import { themed, usePalette } from '../../../shell/colorThemes';
import { Header } from '../../../shell/header/Header';
import type { PageProps } from '../../../shell/routes';
import { heightPx, widthPx } from '../../../shell/sizing';
import { typeScale } from '../../../shell/typeScale';
import { useAction } from '../../../shell/useAction';
import { useOneAtATime } from '../../../shell/useOneAtATime';
import { askYesNo } from '../../../shell/widgets/ConfirmCard';
import { CustomButton } from '../../../shell/widgets/CustomButton';
import { Feedback } from '../../../shell/widgets/Feedback';
import { PageScroll } from '../../../shell/widgets/PageScroll';
import { openSheet } from '../../../shell/widgets/openSheet';
import { Picture } from '../../../shell/widgets/Picture';
import { PlusEntry } from '../../../shell/widgets/PlusEntry';
import { Text } from '../../../shell/widgets/Text';
import { TotalRow } from '../../../shell/widgets/TotalRow';
import { Touchable } from '../../../shell/widgets/Touchable';
import type { VoucherRecipient } from '../routes';
import { Voucher } from './Voucher';
import { mostVouchers, recipientDigits } from './voucherRules';

/** The gift vouchers that are about to be bought. */
export function DigitalVouchersPage({ route, navigation }: PageProps<'DigitalVouchersPage'>) {
  const { run } = useOneAtATime();
  const payment = useAction();
  const [vouchers, setVouchers] = useState(route.params?.voucherData ?? []);
  const styles = pageStyles(usePalette());
  const total = vouchers.reduce((sum, { voucherAmount }) => sum + voucherAmount, 0);

  const write = (defaultVoucherData?: VoucherRecipient) =>
    openSheet<VoucherRecipient>((answer) => <Voucher defaultVoucherData={defaultVoucherData} onAnswer={answer} />);
  const edit = async (voucher: VoucherRecipient) => {
    const changed = await write(voucher);
    if (changed) setVouchers((before) => before.map((each) => (each === voucher ? changed : each)));
  };
  const add = async () => {
    const added = await write();
    if (added) setVouchers((before) => [...before, added]);
  };
  const askToDelete = async (voucher: VoucherRecipient) => {
    const isSure = await askYesNo({
      picture: imageConstants.Error,
      title: appConstants.AreYouSure,
      text: appConstants.ThisWillDeleteVoucher,
      yes: appConstants.YesDelete,
      no: appConstants.NoGoBack,
    });
    if (!isSure) return;
    if (vouchers.length === 1) navigation.goBack();
    else setVouchers((before) => before.filter((each) => each !== voucher));
  };

  const payVoucher = async () => {
    const isKnown = await getCustomerDetails(); // right after a sign-in the profile may still be on its way
    const [customerName, customerEmail] = await Promise.all(
      [dBConstants.FirstName, dBConstants.UserEmail].map((key) => Utility.getSecureValue<string>(key)),
    );
    if (!isKnown || !customerEmail) return errorConstants.TryAgain;
    const recipients = vouchers.map((voucher) => ({
      ...voucher,
      recipientphone: recipientDigits(voucher.recipientphone) ?? '', // the back end refuses a voucher for nobody
    }));
    navigation.navigate(pageConstants.CommonNavigator, {
      screen: pageConstants.SelectPaymentPage,
      params: { fromPage: 'digitalVouchers', recipients, customerName, customerEmail, totalVoucherAmount: total },
    });
  };

  return (
    <View style={styles.page}>
      <Header back color={styles.page.backgroundColor}>
        {appConstants.DigitalVouchers}
      </Header>
      <PageScroll contentContainerStyle={styles.content}>
        {vouchers.map((voucher, index) => (
          <VoucherCard
            // biome-ignore lint/suspicious/noArrayIndexKey: two vouchers may be the same, and a card keeps nothing
            key={index}
            voucher={voucher}
            onEdit={() => run(() => edit(voucher))}
            onDelete={() => run(() => askToDelete(voucher))}
          />
        ))}
        {vouchers.length < mostVouchers && (
          <PlusEntry onPress={() => run(add)}>{appConstants.AddAnotherVoucher}</PlusEntry>
        )}
        <TotalRow hasLine label={appConstants.Total} amount={moneyText(total * 100)} />
        <CustomButton onPress={() => payment.start(payVoucher)}>{appConstants.ContinueToPayment}</CustomButton>
      </PageScroll>
      <Feedback {...payment.feedback} hasOwnPlace />
    </View>
  );
}

type VoucherCardProps = { voucher: VoucherRecipient; onEdit: () => void; onDelete: () => void };

function VoucherCard({ voucher, onEdit, onDelete }: VoucherCardProps) {
  const { recipientname, recipientphone, voucherAmount } = voucher;
  const palette = usePalette();
  const styles = pageStyles(palette);
  const amount = appConstants.Reedem + voucherAmount;
  return (
    <View>
      <Touchable role="button" aria-label={`${appConstants.Edit}, ${amount}, ${recipientname}`} onPress={onEdit}>
        <LinearGradient
          colors={[palette.PrimaryColor, '#00AEEF']}
          start={{ x: 0, y: 0 }}
          end={{ x: 1, y: 1 }}
          style={styles.card}
        >
          <Picture source={imageConstants.HalwenWhite} width={widthPx(121)} height={widthPx(16)} />
          <Text style={styles.amount}>{amount}</Text>
          <Text style={styles.name}>{recipientname}</Text>
          <Text style={styles.phone}>{recipientphone}</Text>
        </LinearGradient>
      </Touchable>
      <Touchable
        role="button"
        aria-label={`${appConstants.Remove}, ${amount}, ${recipientname}`}
        onPress={onDelete}
        style={styles.delete}
      >
        <Picture source={imageConstants.CloseWhite} width={widthPx(24)} height={widthPx(24)} />
      </Touchable>
    </View>
  );
}

const pageStyles = themed((palette) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: palette.GrayWhite },
    content: { padding: widthPx(16), paddingBottom: heightPx(32), gap: heightPx(16) },
    card: { padding: widthPx(16), borderRadius: 16, overflow: 'hidden' },
    amount: { marginTop: heightPx(24), ...typeScale.figure, color: '#FFFFFF' },
    name: { marginTop: heightPx(8), ...typeScale.button, color: '#FFFFFF' },
    phone: { ...typeScale.body, fontVariant: ['tabular-nums'], color: '#FFFFFF' },
    delete: {
      position: 'absolute',
      top: 0,
      right: 0,
      width: 56,
      height: 56,
      alignItems: 'center',
      justifyContent: 'center',
    },
  }),
);
