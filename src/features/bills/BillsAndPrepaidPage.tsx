import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { appConstants } from '../../core/appConstants';
import { imageConstants } from '../../core/imageConstants';
import { pageConstants } from '../../core/pageConstants';
import { recordsIn } from '../../core/records';
import { themed, usePalette } from '../../shell/colorThemes';
import { Header } from '../../shell/header/Header';
import { useAppNavigation } from '../../shell/routes';
import { heightPx, widthPx } from '../../shell/sizing';
import { typeScale } from '../../shell/typeScale';
import { Feedback } from '../../shell/widgets/Feedback';
import { HalwenImageUri } from '../../shell/widgets/HalwenImageUri';
import { LeadingRow } from '../../shell/widgets/LeadingRow';
import { PageFailure } from '../../shell/widgets/PageFailure';
import { PageScroll } from '../../shell/widgets/PageScroll';
import { SignInNotice } from '../../shell/widgets/SignInNotice';
import { Text } from '../../shell/widgets/Text';
import { TextLink } from '../../shell/widgets/TextLink';
import { Touchable } from '../../shell/widgets/Touchable';
import type { BillPayService, CaptureParameter, UtilityOrderSummary } from './billRecords';
import { TransactionRow } from './TransactionRow';
import { billTexts } from './texts';
import { useBills } from './useBills';

/** Where paying bills and buying prepaid begins: what can be paid for, and the latest payments. */
export function BillsAndPrepaidPage() {
  const { bills, retry, feedback } = useBills();
  const { bottom } = useSafeAreaInsets();
  const palette = usePalette();
  const styles = pageStyles(palette);

  const content = () => {
    if (!bills) return null;
    if (bills === 'no customer') {
      return (
        <SignInNotice
          picture={imageConstants.EmptyList}
          title={billTexts.SignInForBills}
          note={billTexts.SignInForBillsNote}
        />
      );
    }
    const { services, history, customer } = bills;
    const transactions = history?.orderDataList && recordsIn(history.orderDataList);
    if (!services && !transactions?.length) return <PageFailure onPress={retry} />;
    return (
      <PageScroll contentContainerStyle={[styles.content, { paddingBottom: heightPx(24) + bottom }]}>
        {services ? (
          <>
            <Text role="heading" isTitle style={styles.title}>
              {services.title}
            </Text>
            <Text style={styles.note}>{services.title_message}</Text>
            <View style={styles.tiles}>
              {recordsIn(services.billPayServices).map((service) => (
                <ServiceTile key={service.uid} service={service} customer={customer} />
              ))}
            </View>
          </>
        ) : (
          <PageFailure onPress={retry} />
        )}
        {(transactions || !history) && <View style={styles.divider} />}
        {transactions && <RecentTransactions transactions={transactions} />}
        {!history && (
          <LeadingRow
            isCard
            isBlue
            role="button"
            name={appConstants.Retry}
            note={billTexts.NoTransactions}
            onPress={retry}
          />
        )}
      </PageScroll>
    );
  };

  return (
    <View style={styles.page}>
      <Header back />
      {content()}
      <Feedback {...feedback} bgColor={palette.Red900} />
    </View>
  );
}

const capturePages = {
  '1001': pageConstants.AddBillPage,
  '1002': pageConstants.AddPrepaidMeterPage,
  '1003': pageConstants.PayTrafficFinePage,
  '1004': pageConstants.AddDStvPage,
} as const;

type ServiceTileProps = { service: BillPayService; customer: Pick<CaptureParameter, 'name' | 'email'> };

function ServiceTile({ service, customer }: ServiceTileProps) {
  const navigation = useAppNavigation();
  const styles = pageStyles(usePalette());
  const { uid = '', type: serviceType = '', facelift_image, facelift_title } = service;
  const [first, second = ''] = `${facelift_title ?? ''}`.split('|');
  const content = (
    <>
      <HalwenImageUri source={facelift_image} width={widthPx(40)} height={widthPx(40)} />
      <Text style={[styles.service, { maxWidth: widthPx(uid === '1003' ? 100 : 120) }]}>
        {uid === '1001' ? `${first}\n${second}` : facelift_title}
      </Text>
    </>
  );
  const page = Object.hasOwn(capturePages, uid) && capturePages[uid as keyof typeof capturePages];
  if (!page) return <View style={styles.tile}>{content}</View>;
  const open = () => navigation.navigate(page, { parameter: { ...customer, serviceType, uid } });
  return (
    <Touchable role="link" onPress={open} style={styles.tile}>
      {content}
    </Touchable>
  );
}

const shownTransactions = 3;

function RecentTransactions({ transactions }: { transactions: UtilityOrderSummary[] }) {
  const navigation = useAppNavigation();
  const styles = pageStyles(usePalette());
  const latest = transactions.slice(0, shownTransactions);
  return (
    <View style={styles.card}>
      <View style={styles.cardHead}>
        <Text role="heading" style={styles.heading}>
          {appConstants.RecentTransactions}
        </Text>
        <TextLink
          isUnderlined={false}
          onPress={() => navigation.navigate(pageConstants.TransactionHistoryPage, { data: transactions })}
        >
          {appConstants.ViewAll.trim()}
        </TextLink>
      </View>
      {latest.map((order, place) => (
        <TransactionRow
          key={order.halwenOrderCode ?? place}
          order={order}
          longestName={20}
          isLast={place === latest.length - 1}
        />
      ))}
    </View>
  );
}

const pageStyles = themed((palette) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: palette.PrimaryBG },
    content: { paddingTop: heightPx(8), paddingHorizontal: widthPx(16) },
    title: { ...typeScale.title, color: palette.PrimaryDarkColor },
    note: { marginTop: heightPx(4), ...typeScale.body, color: palette.Gray800 },
    tiles: {
      marginTop: heightPx(16),
      rowGap: widthPx(8),
      flexDirection: 'row',
      flexWrap: 'wrap',
      justifyContent: 'space-between',
    },
    tile: {
      width: '48.8%',
      minHeight: heightPx(120),
      padding: widthPx(16),
      gap: heightPx(8),
      borderRadius: 8,
      backgroundColor: palette.GrayWhite,
    },
    service: { ...typeScale.button, color: palette.PrimaryDarkColor },
    divider: { height: 1, marginVertical: heightPx(24), backgroundColor: palette.LineOnBG },
    card: {
      paddingVertical: heightPx(8),
      paddingHorizontal: widthPx(16),
      borderRadius: 8,
      backgroundColor: palette.GrayWhite,
    },
    cardHead: { minHeight: 44, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
    heading: { ...typeScale.heading, color: palette.PrimaryDarkColor },
  }),
);
