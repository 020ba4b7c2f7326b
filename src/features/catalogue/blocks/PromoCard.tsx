import { StyleSheet, View } from 'react-native';
import { appConstants } from '../../../core/appConstants';
import { pageConstants } from '../../../core/pageConstants';
import { useAppNavigation } from '../../../shell/routes';
import { heightPx, widthPx } from '../../../shell/sizing';
import { linkDestination, listingOf, pictureAddress } from '../../content/contentLinks';
import type { CmsComponentRecord } from '../../content/contentPage';
import { PictureTile } from '../../content/PictureTile';

/** One promotion: a large picture that leads to its products, its brands, its club or a page of more promotions. */
export function PromoCard({ component: { title, linkUrl, media } }: { component: CmsComponentRecord }) {
  const navigation = useAppNavigation();

  const open = () => {
    const destination = linkDestination(linkUrl, ['all-brands', 'baby-club', '/rest/']);
    const params = { ...listingOf(appConstants.Promotion, linkUrl), promoNavigationUrl: linkUrl };
    if (destination === pageConstants.Clubpage) {
      navigation.navigate(pageConstants.PerklineNavigator, { screen: destination, params }); // Back leads here again
      return;
    }
    // The promotions are where the customer is already: their links lead on to a page of their own.
    const screen = destination === pageConstants.PromotionLandingPage ? pageConstants.PromoNavigationPage : destination;
    navigation.navigate('Shop', { screen, params, initial: false });
  };

  return (
    <View style={styles.card}>
      <PictureTile
        name={title || appConstants.Promotion}
        source={pictureAddress(media)}
        width={widthPx(343)}
        height={widthPx(344)}
        resizeMode="contain"
        onPress={open}
      />
    </View>
  );
}

const styles = StyleSheet.create({ card: { marginVertical: heightPx(5), alignItems: 'center' } });
