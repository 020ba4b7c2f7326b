import { StyleSheet } from 'react-native';
import { appConstants } from '../../core/appConstants';
import { pageConstants } from '../../core/pageConstants';
import type { TileProduct } from '../../core/tileProduct';
import { usePalette } from '../colorThemes';
import { useAppNavigation } from '../routes';
import { typeScale } from '../typeScale';
import { Text } from './Text';
import { Touchable } from './Touchable';

type ShownPromotion = TileProduct['promotions'][number];

/** Opens the list of all products of a promotion. */
export function useOpenPromotion({ code, promotionDescription }: ShownPromotion) {
  const navigation = useAppNavigation();
  return () =>
    navigation.navigate('Shop', {
      screen: pageConstants.CategoryListingPage,
      params: {
        title: appConstants.Promotion,
        promotionText: promotionDescription,
        linkURL: `OH1?q=%3Arelevance%3AallPromotions%3A${code}`,
      },
      initial: false,
    });
}

/** Each leads to all products of one promotion. */
export const PromotionLinks = ({ promotions }: { promotions: ShownPromotion[] }) =>
  promotions.map((promotion, place) => <PromotionLink key={promotion.code} {...promotion} isFirst={place === 0} />);

function PromotionLink({ isFirst, ...promotion }: ShownPromotion & { isFirst: boolean }) {
  const openPromotion = useOpenPromotion(promotion);
  const { PrimaryColor } = usePalette();
  return (
    <Touchable
      role="link"
      aria-label={[appConstants.SeePromotions, promotion.promotionDescription].filter(Boolean).join(', ')}
      // Further up, the next one would take the presses of the one before.
      hitSlop={{ top: isFirst ? 16 : 0, bottom: 2, right: 16 }}
      onPress={openPromotion}
    >
      <Text style={[styles.link, { color: PrimaryColor }]}>{appConstants.SeePromotions}</Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({ link: { ...typeScale.pill, textDecorationLine: 'underline' } });
