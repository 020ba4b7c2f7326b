/*
 * Draws the product lists of a placed order. A shopping order is split into its deliveries, each
 * with a numbered bar and its expected time, while medicine is one plain list. Both turn their own
 * record shapes into the same Product row, which opens the product when pressed. Shopping lines
 * are first joined by sku with the cart's product details, because the delivery entries lack the
 * title and vendor.
 */
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { appConstants } from '../../core/appConstants';
import { imageConstants } from '../../core/imageConstants';
import { moneyText, toCents } from '../../core/money';
import { recordsIn } from '../../core/records';
import { themed, usePalette } from '../../shell/colorThemes';
import { heightPx, widthPx } from '../../shell/sizing';
import { typeScale } from '../../shell/typeScale';
import { useOpenProduct } from '../../shell/useOpenProduct';
import { HalwenImageUri } from '../../shell/widgets/HalwenImageUri';
import { Picture } from '../../shell/widgets/Picture';
import { Pill } from '../../shell/widgets/Pill';
import { Text } from '../../shell/widgets/Text';
import { Touchable } from '../../shell/widgets/Touchable';
import { deliveryTime } from '../checkout/deliveryTime';
import { checkoutTexts } from '../checkout/texts';
import { pictureAddress } from '../content/contentLinks';
import type { OtcCheckoutResult } from '../pharmacy/otcOrder';
import { underWay } from './OrderHistoryStatusOverlay';
import { Heading, ProductsPanel } from './OrderParts';
import { isCollected, type OrderConfirmAnswer } from './orderRecords';
import { orderTexts } from './texts';

/** The products of a shopping order that was just paid for: what comes together stands together. */
export function SourcedProducts({ cart }: { cart: NonNullable<OrderConfirmAnswer['cart']> }) {
  const styles = productStyles(usePalette());
  // The wording follows the first delivery mode and holds for each bar of the order; the bars
  // differ by their number, which counts from 1.
  const label = isCollected(cart.deliveryModes?.[0]?.deliveryMode) ? checkoutTexts.Collection : checkoutTexts.Delivery;
  return (
    <ProductsPanel>
      <View style={styles.row}>
        <Heading>{appConstants.YourProducts}</Heading>
        <Pill color={underWay}>{appConstants.Processing}</Pill>
      </View>
      {recordsIn(cart.sourcingEntries).map(({ minimumETA, maximumETA, products }, place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: deliveries have nothing but their places
        <Fragment key={place}>
          <View style={[styles.row, styles.bar]}>
            <Text style={styles.delivery}>{`${label}${place + 1}`}</Text>
            <Text style={styles.time}>{deliveryTime(minimumETA, maximumETA)}</Text>
          </View>
          {recordsIn(products).map(({ sku, imageURL, brand, quantity, totalPrice }, index) => {
            // The delivery entry has the quantity and price, the cart's product list the title and
            // vendor. A sku that is not in the list gives an empty object, so the row is still
            // drawn, without a title. Its vendor is then undefined, which differs from 'OTD', so
            // the row gets the returns picture as well.
            const { vendorCode, title } = recordsIn(cart.products).find((product) => product.sku === sku) ?? {};
            return (
              <Product
                key={sku}
                isFirst={index === 0}
                sku={sku}
                imageURL={imageURL}
                name={brand}
                title={title}
                price={totalPrice}
                quantity={quantity}
                dropShip={vendorCode !== 'OTD'}
              />
            );
          })}
        </Fragment>
      ))}
    </ProductsPanel>
  );
}

/** The medicine of an order from the shelf. */
export const MedicineProducts = ({ lines }: { lines: OtcCheckoutResult['productDetials'] }) => (
  <ProductsPanel>
    <Heading>{appConstants.YourProducts}</Heading>
    {recordsIn(lines).map(({ sku, imageURL, description, title, totalPrice, quantity, quantityAdded }, index) => (
      <Product
        key={sku}
        isFirst={index === 0}
        sku={sku}
        imageURL={imageURL}
        name={description}
        title={title}
        price={totalPrice}
        quantity={quantityAdded || quantity}
      />
    ))}
  </ProductsPanel>
);

/**
 * The common form into which both lists bring their records. The optional fields may be missing in
 * the data, and the row then leaves their place blank or uses a fallback.
 */
type ProductProps = {
  /**
   * Serves as the key within its list and as the argument for opening the product.
   */
  sku: string;
  imageURL?: string;
  /**
   * The brand for shopping products, the description for medicine. It is cut to one line, while
   * the title below it may take two.
   */
  name?: string;
  title?: string;
  /**
   * Text as the back end writes it, with or without a currency sign and thousands commas, such as
   * '1,105.98' or 'R 625.00'.
   */
  price?: string;
  /**
   * For medicine this is quantityAdded, or quantity where the former is missing or 0. Without a
   * value the pill shows its label alone.
   */
  quantity?: number;
  /** Sent by its maker, not by us. */
  dropShip?: boolean;
  /**
   * The first row has no line above it. The count starts again in each delivery, so the row right
   * under a bar stays free of a line too.
   */
  isFirst: boolean;
};

/**
 * The whole row is one link, so a press on the picture, the text or the price opens the product.
 * The price is read into cents and written out again, so '1,105.98' shows as R1105.98; a price
 * that cannot be read counts as 0. The returns picture appears just for dropShip, which medicine
 * does not set.
 */
function Product({ sku, imageURL, name, title, price, quantity, dropShip, isFirst }: ProductProps) {
  const open = useOpenProduct();
  const palette = usePalette();
  const styles = productStyles(palette);
  return (
    <Touchable role="link" onPress={() => open(sku)} style={[styles.product, !isFirst && styles.lined]}>
      <View style={styles.picture}>
        <HalwenImageUri
          source={pictureAddress({ url: imageURL })}
          width={widthPx(81)}
          height={widthPx(81)}
          resizeMode="cover"
        />
        {dropShip && (
          <Picture
            source={imageConstants.ReturnsLogo}
            width={widthPx(24)}
            height={widthPx(24)}
            style={styles.returns}
          />
        )}
      </View>
      <View style={styles.about}>
        <View>
          <Text numberOfLines={1} style={styles.name}>
            {name}
          </Text>
          <Text numberOfLines={2} style={styles.title}>
            {title}
          </Text>
        </View>
        <View style={styles.row}>
          <Text style={styles.price}>{moneyText(toCents(price) ?? 0)}</Text>
          <Pill color={palette.Line}>{`${orderTexts.Quantity}${quantity ?? ''}`}</Pill>
        </View>
      </View>
    </Touchable>
  );
}

/**
 * The returns picture is placed absolutely in the lower left corner of the product picture, so it
 * lies over the image and takes no room of its own. The picture box hides its overflow, without
 * which the square image would cover the rounded corners. The style row serves the heading, the
 * bars and the price line alike.
 */
const productStyles = themed((palette) =>
  StyleSheet.create({
    row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: widthPx(8) },
    bar: {
      minHeight: heightPx(36),
      marginTop: heightPx(4),
      paddingVertical: heightPx(8),
      paddingHorizontal: widthPx(12),
      borderRadius: 8,
      backgroundColor: palette.Line,
    },
    delivery: { ...typeScale.link, color: palette.PrimaryDarkColor },
    time: { ...typeScale.small, color: palette.PrimaryDarkColor },
    product: { paddingVertical: heightPx(8), flexDirection: 'row', gap: widthPx(12) },
    lined: { paddingTop: heightPx(16), borderTopWidth: 1, borderTopColor: palette.LineOnBG },
    picture: {
      width: widthPx(81),
      height: widthPx(81),
      borderRadius: 4,
      overflow: 'hidden',
      backgroundColor: '#FFFFFF',
    },
    returns: { position: 'absolute', left: 0, bottom: 0 },
    about: { flex: 1, justifyContent: 'space-between', gap: heightPx(8) },
    name: { ...typeScale.button, color: palette.PrimaryDarkColor },
    title: { ...typeScale.body, color: palette.Gray800 },
    price: { ...typeScale.price, color: palette.PrimaryColor },
  }),
);
