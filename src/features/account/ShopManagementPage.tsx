import { StackActions } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { pageConstants } from '../../core/pageConstants';
import { usePalette } from '../../shell/colorThemes';
import { Header } from '../../shell/header/Header';
import type { PageProps } from '../../shell/routes';
import { heightPx } from '../../shell/sizing';
import { LeadingRow } from '../../shell/widgets/LeadingRow';
import { forCustomer } from './customer';
import { MenuPage } from './MenuPage';
import { accountTexts } from './texts';

const { ShoppingNavigator, PerklineNavigator, ...pages } = pageConstants;

const ways = [
  [accountTexts.MyList, ShoppingNavigator, pages.MyListPage],
  [accountTexts.Addresses, ShoppingNavigator, pages.SavedAddressPage],
  [accountTexts.OrderHistory, ShoppingNavigator, pages.MyOrderPage],
  [accountTexts.DigitalVouchers, ShoppingNavigator, pages.CreateVoucherPage],
  [accountTexts.CyclePage, PerklineNavigator, pages.CyclePage],
];

/** Ways into the shop and the loyalty card. */
export function ShopManagementPage({ navigation }: PageProps<'ShopManagementPage'>) {
  const { Gray300 } = usePalette();
  return (
    <MenuPage
      header={
        <Header back color={Gray300}>
          {accountTexts.ShoppingMenu}
        </Header>
      }
      color={Gray300}
    >
      <View style={styles.ways}>
        {ways.map(([name, stack, screen]) => (
          <LeadingRow
            key={name}
            isCard
            name={name}
            onPress={forCustomer(() => navigation.dispatch(StackActions.push(stack, { screen })))}
          />
        ))}
      </View>
    </MenuPage>
  );
}

const styles = StyleSheet.create({ ways: { paddingTop: heightPx(8), gap: heightPx(8) } });
