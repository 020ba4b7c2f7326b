import { pageConstants } from '../core/pageConstants';
import { useAppNavigation } from './routes';

/** Opens the page of a product above the one that shows. */
export function useOpenProduct() {
  const navigation = useAppNavigation();
  return (productCode: string) =>
    navigation.push(pageConstants.ShoppingNavigator, {
      screen: pageConstants.ProductDetailsPage,
      params: { productCode },
    });
}
