import { StyleSheet, View } from 'react-native';
import { appConstants } from '../../../core/appConstants';
import { imageConstants, type PictureSource } from '../../../core/imageConstants';
import { moneyText, toCents } from '../../../core/money';
import { themed, usePalette } from '../../../shell/colorThemes';
import { heightPx, widthPx } from '../../../shell/sizing';
import { typeScale } from '../../../shell/typeScale';
import { Picture } from '../../../shell/widgets/Picture';
import { Text } from '../../../shell/widgets/Text';
import { Thumbnails } from '../../../shell/widgets/Thumbnails';
import { Touchable } from '../../../shell/widgets/Touchable';

type CartOrderComponentProps = {
  title: string;
  /** Where it goes. */
  description: string;
  descImage: PictureSource;
  /** Whole addresses. */
  productsGallery: string[];
  totalPrice: string | undefined;
  viewCart: () => void;
};

/** One of the two carts in short; a press opens it. */
export function CartOrderComponent(props: CartOrderComponentProps) {
  const { title, description, descImage, productsGallery, totalPrice, viewCart } = props;
  const styles = cardStyles(usePalette());
  const total = moneyText(toCents(totalPrice) ?? 0);
  return (
    <Touchable
      role="link"
      aria-label={[title, description, total].filter(Boolean).join(', ')}
      onPress={viewCart}
      style={styles.card}
    >
      <View style={styles.row}>
        <View style={styles.texts}>
          <Text style={styles.title}>{title}</Text>
          <Text style={styles.description}>{description}</Text>
        </View>
        <Picture source={descImage} width={widthPx(40)} height={widthPx(40)} />
      </View>
      <View style={styles.pictures}>
        <Thumbnails pictures={productsGallery} most={4} />
      </View>
      <View style={[styles.row, styles.end]}>
        <Text style={styles.total}>{total}</Text>
        <View style={styles.link}>
          <Text style={styles.linkText}>{appConstants.ViewCart}</Text>
          <Picture source={imageConstants.ChevronsmallRight} width={widthPx(16)} height={widthPx(16)} />
        </View>
      </View>
    </Touchable>
  );
}

const cardStyles = themed((palette) =>
  StyleSheet.create({
    card: { padding: widthPx(16), paddingVertical: heightPx(24), backgroundColor: palette.GrayWhite },
    row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: widthPx(16) },
    texts: { flex: 1, gap: heightPx(4) },
    title: { ...typeScale.name, fontSize: typeScale.heading.fontSize * (20 / 18), color: palette.PrimaryDarkColor },
    description: { ...typeScale.body, color: palette.Gray700 },
    // The pictures come later.
    pictures: { minHeight: widthPx(56), marginVertical: heightPx(16) },
    end: { paddingTop: heightPx(16), borderTopWidth: 1, borderTopColor: palette.Line },
    total: { ...typeScale.price, color: palette.PrimaryColor },
    link: { flexDirection: 'row', alignItems: 'center', gap: widthPx(8) },
    linkText: { ...typeScale.link, color: palette.PrimaryColor },
  }),
);
