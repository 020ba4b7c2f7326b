import { StyleSheet, View } from 'react-native';
import { BASE_URL } from '../../core/apiConstants';
import { appConstants } from '../../core/appConstants';
import { errorConstants } from '../../core/errorConstants';
import { imageConstants } from '../../core/imageConstants';
import { recordsIn } from '../../core/records';
import { TrackError } from '../../platform/trackError';
import { shareText } from '../../platform/share';
import { themed, usePalette } from '../../shell/colorThemes';
import { heightPx, widthPx } from '../../shell/sizing';
import { typeScale } from '../../shell/typeScale';
import { Picture } from '../../shell/widgets/Picture';
import { Pill } from '../../shell/widgets/Pill';
import { Text } from '../../shell/widgets/Text';
import { showToast } from '../../shell/widgets/toast';
import { Touchable } from '../../shell/widgets/Touchable';
import { useOpenPromotion } from '../../shell/widgets/PromotionLink';
import { type Promotion, ratingText } from '../../core/tileProduct';
import { type PdpData, priceOf } from './product';
import { productTexts } from './texts';
import { Variants } from './Variants';

/** What a product is called, what else there is of it, and what it brings. */
export function ProductHead({ product, productCode }: { product: PdpData; productCode: string }) {
  const palette = usePalette();
  const styles = headStyles(palette);
  const { code, brand, name, averageRating, otcFlag } = product;
  return (
    <View style={styles.head}>
      <View style={styles.row}>
        <View style={styles.texts}>
          {!!brand && <Text style={styles.brand}>{brand}</Text>}
          <Text role="heading" isTitle style={styles.name}>
            {name}
          </Text>
          <Text style={styles.code}>
            {otcFlag && appConstants.ScheduleOne}
            {appConstants.ProductId + code}
          </Text>
        </View>
        <View style={styles.side}>
          <Touchable
            role="button"
            aria-label={productTexts.Share}
            onPress={() => share(productCode, palette.Green900)}
            style={styles.share}
          >
            <Picture source={imageConstants.Share} width={widthPx(24)} height={widthPx(24)} />
          </Touchable>
          {!!averageRating && (
            <Pill picture={imageConstants.Star} isPictureLast>
              {ratingText(averageRating)}
            </Pill>
          )}
        </View>
      </View>
      <Variants {...product} />
      <View style={styles.notes}>
        <View style={styles.note}>
          <Text style={styles.noteText}>{otcFlag ? appConstants.OTCText : pointsText(product)}</Text>
        </View>
        {recordsIn(product.potentialPromotions).map((promotion, place) => (
          <PromotionNote key={promotion.code ?? place} {...promotion} />
        ))}
      </View>
    </View>
  );
}

async function share(productCode: string, bgColor: string) {
  try {
    const outcome = await shareText(`${BASE_URL}/p/${encodeURIComponent(productCode)}`);
    if (outcome === 'copied') showToast({ message: productTexts.LinkCopied, bgColor, isOfPage: true });
  } catch (error) {
    TrackError(error);
    showToast({ message: errorConstants.TryAgain, isOfPage: true });
  }
}

/** One point for each R5. */
const pointsText = (product: PdpData) =>
  appConstants.YouWillEarn + Math.floor(priceOf(product) / 500) + appConstants.PerklineCart;

function PromotionNote({ code, description }: Promotion) {
  const styles = headStyles(usePalette());
  const open = useOpenPromotion({ code, promotionDescription: description });
  return (
    <Touchable role="link" onPress={open} style={styles.promotion}>
      <Text style={styles.noteText}>
        {description}
        {'. '}
        <Text style={styles.link}>{productTexts.SeePromotions}</Text>
      </Text>
    </Touchable>
  );
}

const headStyles = themed((palette) => {
  const box = { paddingVertical: heightPx(12), paddingHorizontal: widthPx(16), borderRadius: 8 };
  return StyleSheet.create({
    head: {
      paddingTop: heightPx(12),
      paddingBottom: heightPx(24),
      gap: heightPx(20),
      borderBottomLeftRadius: widthPx(8),
      borderBottomRightRadius: widthPx(8),
      backgroundColor: palette.GrayWhite,
    },
    row: { paddingHorizontal: widthPx(16), flexDirection: 'row', gap: widthPx(16) },
    texts: { flex: 1, gap: heightPx(4) },
    brand: { ...typeScale.link, color: palette.Gray700 },
    name: { ...typeScale.name, color: palette.PrimaryDarkColor },
    code: { ...typeScale.small, color: palette.Gray700 },
    side: { alignItems: 'flex-end', gap: heightPx(12) },
    share: { margin: -10, padding: 10 },
    notes: { paddingHorizontal: widthPx(16), gap: heightPx(8) },
    note: { ...box, backgroundColor: palette.PrimaryBG },
    promotion: { ...box, minHeight: 44, backgroundColor: '#F3F9EB' },
    noteText: { ...typeScale.body, color: palette.PrimaryDarkColor },
    link: { fontFamily: 'Roboto-Medium', color: palette.PrimaryColor, textDecorationLine: 'underline' },
  });
});
