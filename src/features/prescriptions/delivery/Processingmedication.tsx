import { useCallback } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { appConstants } from '../../../core/appConstants';
import { errorConstants } from '../../../core/errorConstants';
import { imageConstants } from '../../../core/imageConstants';
import { forgetPatient } from '../../../core/patientRecords';
import { useBackKey } from '../../../platform/backKey';
import { themed, usePalette } from '../../../shell/colorThemes';
import { Header } from '../../../shell/header/Header';
import { openHome } from '../../../shell/openHome';
import type { PageProps } from '../../../shell/routes';
import { heightPx, widthPx } from '../../../shell/sizing';
import { typeScale } from '../../../shell/typeScale';
import { DraggableSheet } from '../../../shell/widgets/DraggableSheet';
import { LottieAnimation } from '../../../shell/widgets/LottieAnimation';
import { PageScroll } from '../../../shell/widgets/PageScroll';
import { Text } from '../../../shell/widgets/Text';
import { prescriptionTexts } from '../texts';
import { MedicationOrderDetails } from './MedicationOrderDetails';

/** What becomes of an order of medicine, under which number, and what it didn't take along. */
export function Processingmedication({ route }: PageProps<'Processingmedication'>) {
  const order = route.params;
  const numbers = [order.orderID].flat();
  const { bottom } = useSafeAreaInsets();
  const { GrayWhite } = usePalette();
  const styles = pageStyles(usePalette());

  /** The pharmacy may have changed its records meanwhile. */
  const close = useCallback(() => {
    forgetPatient();
    openHome();
    return true;
  }, []);
  useBackKey(close);

  const sms =
    order.isDelivery === 'Delivery' ? appConstants.WeWillSendyouanSMSDelivery : appConstants.WeWillSendyouanSMS;
  return (
    <View style={styles.page}>
      <Header close onBack={close} color={GrayWhite}>
        {numbers.length > 1 ? prescriptionTexts.MedicationOrder : prescriptionTexts.Number + numbers.join('')}
      </Header>
      <PageScroll contentContainerStyle={[styles.content, { paddingBottom: heightPx(120) + bottom }]}>
        <Text role="heading" textBreakStrategy="balanced" style={styles.title}>
          {appConstants.ProcessingMedication}
        </Text>
        <Doubtful heading={errorConstants.UnableToSubmitScript} medicines={order.notSubmitted} />
        <Doubtful heading={prescriptionTexts.Unclear} medicines={order.unclear} />
        <LottieAnimation source={imageConstants.JSONProcessingOrder} />
        <Text style={styles.text}>{sms.trim()}</Text>
        <Text style={styles.text}>{appConstants.YouMayReceive}</Text>
      </PageScroll>
      <DraggableSheet snapPoints={[heightPx(80) + bottom, '90%']}>
        <View style={[styles.sheet, { paddingBottom: heightPx(24) + bottom }]}>
          <MedicationOrderDetails order={order} />
        </View>
      </DraggableSheet>
    </View>
  );
}

/** Medicine that doesn't come with the order, or not for sure as it was asked for. */
function Doubtful({ heading, medicines = [] }: { heading: string; medicines?: string[] }) {
  const styles = pageStyles(usePalette());
  if (!medicines.length) return null;
  return (
    <View role="alert" style={styles.missing}>
      <Text style={[styles.red, styles.strong]}>{heading}</Text>
      {medicines.map((medicine) => (
        <Text key={medicine} style={styles.red}>
          {medicine}
        </Text>
      ))}
    </View>
  );
}

const pageStyles = themed((palette) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: palette.GrayWhite },
    content: { paddingHorizontal: widthPx(16), alignItems: 'center', gap: heightPx(16) },
    title: { ...typeScale.name, maxWidth: widthPx(300), textAlign: 'center', color: palette.PrimaryDarkColor },
    text: { ...typeScale.lead, textAlign: 'center', color: palette.Gray800 },
    missing: {
      width: '100%',
      padding: widthPx(16),
      borderWidth: 1,
      borderColor: palette.Red800,
      borderRadius: 8,
      gap: heightPx(4),
      backgroundColor: 'rgba(227, 25, 58, 0.06)',
    },
    red: { ...typeScale.lead, color: palette.Red900 },
    strong: { fontFamily: 'Roboto-Medium' },
    sheet: { width: '100%', paddingHorizontal: widthPx(16) },
  }),
);
