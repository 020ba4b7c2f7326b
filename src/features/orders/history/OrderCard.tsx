import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { appConstants } from '../../../core/appConstants';
import { imageConstants } from '../../../core/imageConstants';
import { themed, usePalette } from '../../../shell/colorThemes';
import { heightPx, widthPx } from '../../../shell/sizing';
import { typeScale } from '../../../shell/typeScale';
import { Picture } from '../../../shell/widgets/Picture';
import { Pill } from '../../../shell/widgets/Pill';
import { Text } from '../../../shell/widgets/Text';
import { Thumbnails } from '../../../shell/widgets/Thumbnails';
import { Touchable } from '../../../shell/widgets/Touchable';
import { pictureAddress } from '../../content/contentLinks';
import { underWay } from '../OrderHistoryStatusOverlay';
import type { OrderHistoryEntry } from '../orderHistory';
import { slope } from '../OrderProducts';

type OrderCardProps = {
  order: OrderHistoryEntry;
  /** Says how far the order is. */
  hasStatus: boolean;
  onPress: () => void;
};

/** An order of the history. */
export function OrderCard({ order, hasStatus, onPress }: OrderCardProps) {
  const { orderNumber, statusDisplay, date, store, orderedProductsImages, noOfVouchersApplied, total = '' } = order;
  const styles = cardStyles(usePalette());
  return (
    <Touchable role="link" onPress={onPress} style={styles.card}>
      <View style={styles.row}>
        <Text style={styles.number}>{orderNumber && `#${orderNumber}`}</Text>
        {hasStatus && !!statusDisplay && <StatusPill status={statusDisplay} />}
      </View>
      <View style={styles.about}>
        <Text style={styles.quiet}>{date}</Text>
        <View style={styles.dot} />
        <Text style={[styles.quiet, styles.store]}>{store}</Text>
      </View>
      {Array.isArray(orderedProductsImages) ? (
        orderedProductsImages.length > 0 && (
          <Thumbnails pictures={orderedProductsImages.map((url) => pictureAddress({ url }))} most={4} />
        )
      ) : (
        <LinearGradient colors={['#005AAA', '#00AEEF']} start={slope.start} end={slope.end} style={styles.voucher}>
          <View style={styles.count}>
            <Text style={styles.countText}>{noOfVouchersApplied}</Text>
          </View>
        </LinearGradient>
      )}
      <View style={styles.row}>
        <Text style={styles.total}>{appConstants.Reedem + total.replace('R', '').replace(/\s/g, '')}</Text>
        <Picture source={imageConstants.ChevronsmallRight} width={widthPx(16)} height={widthPx(16)} />
      </View>
    </Touchable>
  );
}

function StatusPill({ status }: { status: string }) {
  const { Green900, Red900 } = usePalette();
  if (status === appConstants.Completed) return <Pill color={Green900}>{appConstants.Complete}</Pill>;
  const isUnderWay = status === appConstants.ProcessingText;
  return <Pill color={isUnderWay ? underWay : Red900}>{status[0].toUpperCase() + status.slice(1)}</Pill>;
}

const cardStyles = themed((palette) =>
  StyleSheet.create({
    card: { padding: widthPx(16), borderRadius: 8, gap: heightPx(12), backgroundColor: palette.GrayWhite },
    row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: widthPx(8) },
    number: { ...typeScale.button, flexShrink: 1, color: palette.PrimaryDarkColor },
    about: { marginTop: heightPx(-8), flexDirection: 'row', alignItems: 'center', gap: widthPx(8) },
    quiet: { ...typeScale.body, color: palette.Gray700 },
    store: { flex: 1 },
    dot: { width: 4, height: 4, borderRadius: 2, backgroundColor: palette.Gray600 },
    voucher: {
      width: widthPx(56),
      height: widthPx(56),
      borderRadius: 8,
      alignItems: 'center',
      justifyContent: 'center',
    },
    count: {
      width: widthPx(24),
      height: widthPx(24),
      borderRadius: widthPx(12),
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: '#FFFFFF',
    },
    countText: { ...typeScale.pill, fontVariant: ['tabular-nums'], color: '#003268' },
    total: { ...typeScale.price, color: palette.PrimaryColor },
  }),
);
