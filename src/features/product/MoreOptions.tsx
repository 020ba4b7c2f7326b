import { StyleSheet, View } from 'react-native';
import { imageConstants } from '../../core/imageConstants';
import { themed, usePalette } from '../../shell/colorThemes';
import { fontPx, heightPx, widthPx } from '../../shell/sizing';
import { LeadingRow } from '../../shell/widgets/LeadingRow';
import { OverlaySheet } from '../../shell/widgets/OverlaySheet';
import { openSheet } from '../../shell/widgets/openSheet';
import { Picture } from '../../shell/widgets/Picture';
import { Text } from '../../shell/widgets/Text';
import { Touchable } from '../../shell/widgets/Touchable';
import { WishListHeart } from '../lists/FavouriteHeart';
import { findInStore } from './findInStore';
import { ProductStrip } from './ProductStrip';
import { productTexts } from './texts';
import { useNotifyMe } from './useNotifyMe';

type SoldOutProduct = {
  /** The product's code. */
  id: string;
  brand?: string;
  name?: string;
  /** The picture's whole address. */
  picture?: string;
  /** It may still stand in a store. */
  showFind: boolean;
  /** Medicine: nobody is told when it is back. */
  otcFlag: boolean;
};

type MoreOptionsButtonProps = SoldOutProduct & {
  /** "list": a question mark, for rows. Else a small button. */
  type?: 'list';
};

/** Stands where a product that is sold out online would be added to the cart, and tells what can be done instead. */
export function MoreOptionsButton({ type, ...product }: MoreOptionsButtonProps) {
  const styles = buttonStyles(usePalette());
  const open = () => openSheet<void>((close) => <ProductSoldOutOnlineOverlay {...product} closeModal={close} />);
  return (
    <Touchable
      role="button"
      aria-label={[productTexts.MoreOptions, product.brand, product.name].filter(Boolean).join(', ')}
      onPress={open}
      style={styles.area}
    >
      {type === 'list' ? (
        <Picture source={imageConstants.QuestionMarkCircleDark} width={widthPx(24)} height={widthPx(24)} />
      ) : (
        <View style={styles.button}>
          <Text numberOfLines={1} style={styles.text}>
            {productTexts.MoreOptions}
          </Text>
        </View>
      )}
    </Touchable>
  );
}

function ProductSoldOutOnlineOverlay({ closeModal, ...product }: SoldOutProduct & { closeModal: () => void }) {
  const { id, brand, name, picture, showFind, otcFlag } = product;
  const notifyMe = useNotifyMe(id);
  return (
    <OverlaySheet modalVisible enableAutoHeight="auto" heading={productTexts.ProductIsSoldOut} closeModal={closeModal}>
      <View style={{ paddingTop: heightPx(16), paddingBottom: heightPx(24) }}>
        <ProductStrip {...product} />
        {showFind && (
          <LeadingRow
            role="button"
            picture={imageConstants.StoreFront}
            name={productTexts.FindInStore}
            onPress={() => findInStore({ sku: id, brand, name, picture })}
          />
        )}
        {!otcFlag && (
          <LeadingRow
            role="button"
            picture={imageConstants.Sms}
            name={productTexts.NotifyMeOnline}
            onPress={notifyMe}
          />
        )}
        <WishListHeart type="soldOutOverlay" productSku={id} iconSize={24} />
      </View>
    </OverlaySheet>
  );
}

const buttonStyles = themed((palette) =>
  StyleSheet.create({
    // Reaches beyond what is seen.
    area: { flexShrink: 0, padding: 10, margin: -10 },
    button: {
      minWidth: widthPx(82),
      height: heightPx(24),
      paddingHorizontal: widthPx(6),
      borderWidth: 1,
      borderColor: palette.PrimaryColor,
      borderRadius: 100,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: palette.GrayWhite,
    },
    text: {
      fontFamily: 'Roboto-Medium',
      fontSize: fontPx(11),
      lineHeight: fontPx(14),
      color: palette.PrimaryColor,
    },
  }),
);
