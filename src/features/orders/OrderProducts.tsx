import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { appConstants } from '../../core/appConstants';
import { moneyText, toCents } from '../../core/money';
import { pageConstants } from '../../core/pageConstants';
import { recordsIn } from '../../core/records';
import { themed, usePalette } from '../../shell/colorThemes';
import { useAppNavigation } from '../../shell/routes';
import { heightPx, widthPx } from '../../shell/sizing';
import { typeScale } from '../../shell/typeScale';
import { Text } from '../../shell/widgets/Text';
import { Touchable } from '../../shell/widgets/Touchable';
import { ProductOrderCard } from '../cart/ProductOrderCard';
import { Heading, ProductsPanel } from './OrderParts';
import { OrderHistoryStatusOverlay } from './OrderHistoryStatusOverlay';
import type { CustomerOrderDetails, OrderedProduct, Parcel, VoucherRecipientRecord } from './orderRecords';
import { kindOf, parcelsOf } from './orderStatus';
import { orderTexts } from './texts';

type OrderProductsProps = { order: CustomerOrderDetails; orderNumber: string };

/** What was ordered: parcel by parcel, or the gift vouchers with who got them. */
export function OrderProducts({ order, orderNumber }: OrderProductsProps) {
  const styles = productStyles(usePalette());
  const { isDigital, isPaidInStore } = kindOf(order);
  if (isDigital) {
    return (
      <ProductsPanel>
        {recordsIn(order.digitalVoucher?.recipients).map((recipient, place) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: somebody may get two vouchers
          <VoucherRecipient key={place} place={place + 1} {...recipient} />
        ))}
      </ProductsPanel>
    );
  }

  const parcels = parcelsOf(order);
  const isSplit = parcels.length > 1;
  const shown = isSplit ? parcels.filter(({ parcel }) => recordsIn(parcel).length > 0) : parcels;
  const { unDeliveredProducts: undelivered } = order;
  return (
    <ProductsPanel>
      {undelivered && (
        <Card heading={appConstants.UndeliveredProducts} products={undelivered.products}>
          {!!undelivered.message && <Text style={styles.text}>{undelivered.message.replace(/<[^>]+>/g, '')}</Text>}
        </Card>
      )}
      {shown.map((parcel, place) => (
        <Card
          // biome-ignore lint/suspicious/noArrayIndexKey: the parcels of an order keep their places
          key={place}
          heading={isSplit ? `${appConstants.Parcel} ${place + 1}` : appConstants.YourProducts}
          products={parcel.parcel}
          tracked={isSplit || !isPaidInStore ? parcel : undefined}
          order={order}
          orderNumber={orderNumber}
        />
      ))}
      {!undelivered && shown.length === 0 && (
        <Card heading={appConstants.YourProducts}>
          <Text style={styles.text}>{orderTexts.NoParcelsYet}</Text>
        </Card>
      )}
    </ProductsPanel>
  );
}

type CardProps = Partial<OrderProductsProps> & {
  heading: string;
  products?: OrderedProduct[];
  /** The parcel, where the customer can follow it. */
  tracked?: Parcel;
  /** Below the products. */
  children?: ReactNode;
};

function Card({ heading, products, tracked, order, orderNumber, children }: CardProps) {
  const styles = productStyles(usePalette());
  return (
    <View style={styles.card}>
      <View style={styles.row}>
        <Heading>{heading}</Heading>
        {tracked && (
          <OrderHistoryStatusOverlay
            name={heading}
            deliveryMethod={order?.deliveryMethod}
            deliveryHighLevelTracking={tracked.deliveryHighLevelTracking}
          />
        )}
      </View>
      {tracked && <TrackingStrip parcel={tracked} method={order?.deliveryMethod} orderNumber={orderNumber} />}
      {recordsIn(products).map((product, place) => (
        <View key={product.sku} style={place > 0 && styles.lined}>
          <ProductOrderCard
            code={product.sku}
            imageUrl={product.productImageURL}
            title={product.title}
            brand={product.brandName}
            quantity={product.quantity}
            totalPrice={product.total}
            dropShip={product.vendorCode !== 'OTD'}
          />
        </View>
      ))}
      {children}
    </View>
  );
}

type TrackingStripProps = { parcel: Parcel; method?: string; orderNumber?: string };

function TrackingStrip({ parcel, method, orderNumber }: TrackingStripProps) {
  const { trackingID: tracking = '', deliverylowLevelTracking: data } = parcel;
  const navigation = useAppNavigation();
  const palette = usePalette();
  const styles = productStyles(palette);
  const handleTracking = () =>
    navigation.navigate(pageConstants.ShoppingNavigator, {
      screen: pageConstants.OrderTrackingPage,
      params: {
        data,
        tracking,
        orderNumber,
        color: method === 'Standard Courier' ? palette.PrimaryDarkColor : palette.Green900,
      },
    });
  return (
    <View style={styles.strip}>
      <Text style={styles.tracking}>
        {`${appConstants.TrackingNum} `}
        <Text style={styles.number}>{tracking}</Text>
      </Text>
      <Touchable
        role="link"
        aria-label={`${appConstants.TrackParcel} ${tracking}`}
        onPress={handleTracking}
        style={styles.link}
      >
        <Text style={styles.linkText}>{appConstants.TrackParcel}</Text>
      </Touchable>
    </View>
  );
}

function VoucherRecipient({
  place,
  recipientName,
  recipientNumber,
  recipientVoucherAmount,
}: VoucherRecipientRecord & { place: number }) {
  const styles = productStyles(usePalette());
  const mobile = recipientNumber?.replace(/^(..)(...)(.*)$/, '0$1 $2 $3');
  return (
    <View style={[styles.card, styles.recipient]}>
      <LinearGradient colors={['#005AAA', '#00AEEF']} start={slope.start} end={slope.end} style={styles.badge}>
        <Text style={styles.place}>{place}</Text>
      </LinearGradient>
      <View style={styles.about}>
        <Text style={styles.name}>{recipientName}</Text>
        {!!mobile && <Text style={styles.text}>{mobile}</Text>}
        <Text style={styles.text}>{moneyText(toCents(recipientVoucherAmount) ?? 0) + orderTexts.OneVoucher}</Text>
      </View>
    </View>
  );
}

/** Of the colours of a gift voucher: slightly downwards. */
export const slope = { start: { x: 0.03, y: 0.33 }, end: { x: 0.97, y: 0.67 } };

const productStyles = themed((palette) =>
  StyleSheet.create({
    card: { padding: widthPx(16), borderRadius: 8, gap: heightPx(16), backgroundColor: palette.GrayWhite },
    row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: widthPx(8) },
    lined: { paddingTop: heightPx(16), borderTopWidth: 1, borderTopColor: palette.Line },
    text: { ...typeScale.body, color: palette.Gray800 },
    strip: {
      minHeight: heightPx(36),
      marginTop: heightPx(-4),
      paddingHorizontal: widthPx(12),
      borderRadius: 8,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      gap: widthPx(8),
      backgroundColor: palette.PrimaryBG,
    },
    tracking: { ...typeScale.small, flexShrink: 1, color: palette.Gray800 },
    number: { fontFamily: 'Roboto-Medium', color: palette.PrimaryDarkColor },
    // The touch area reaches beyond the strip.
    link: { flexShrink: 0, minHeight: 44, marginVertical: -6, justifyContent: 'center' },
    linkText: { ...typeScale.pill, textDecorationLine: 'underline', color: palette.PrimaryColor },
    recipient: { flexDirection: 'row', alignItems: 'center', gap: widthPx(16) },
    badge: {
      width: widthPx(56),
      height: widthPx(56),
      borderRadius: 8,
      alignItems: 'center',
      justifyContent: 'center',
    },
    place: { ...typeScale.total, color: '#FFFFFF' },
    about: { flex: 1 },
    name: { ...typeScale.button, color: palette.PrimaryDarkColor },
  }),
);
