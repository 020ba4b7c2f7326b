import { CommonActions, DrawerActions, type NavigationProp, StackActions } from '@react-navigation/native';
import { useContext, useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { appConstants } from '../core/appConstants';
import { imageConstants } from '../core/imageConstants';
import { pageConstants } from '../core/pageConstants';
import { getVersion } from '../platform/device';
import { TrackError } from '../platform/trackError';
import { themed, usePalette } from '../shell/colorThemes';
import type { Routes } from '../shell/routes';
import { fontPx, heightPx, widthPx } from '../shell/sizing';
import { typeScale } from '../shell/typeScale';
import { useIsVisitor } from '../shell/useIsVisitor';
import { Picture } from '../shell/widgets/Picture';
import { Text } from '../shell/widgets/Text';
import { Touchable } from '../shell/widgets/Touchable';
import { DrawerStatusContext } from './drawerStatus';
import { MenuRow, MenuTile } from './MenuEntries';
import { askToSignOut } from '../features/account/askToSignOut';
import { forCustomer } from '../features/account/customer';
import { useMenuSignals } from './useMenuSignals';

type BurgerMenuPageProps = { navigation: Pick<NavigationProp<Routes>, 'navigate' | 'dispatch'> };

/** What is not a tab, the version and the way out: the drawer's content, and a page of the account's stack. */
export function BurgerMenuPage({ navigation }: BurgerMenuPageProps) {
  const { newOrders, billsBringPoints, markOrdersSeen } = useMenuSignals();
  const [version, setVersion] = useState('');
  const isVisitor = useIsVisitor();
  const isDrawer = useContext(DrawerStatusContext) === 'open';
  const styles = menuStyles(usePalette());

  useEffect(() => {
    getVersion().then(setVersion, TrackError);
  }, []);

  const openInShop = (screen: 'DepartmentsPage' | 'MyListPage') =>
    navigation.navigate('Shop', { screen, initial: false });
  const push = (stack: keyof Routes, screen: keyof Routes) => navigation.dispatch(StackActions.push(stack, { screen }));
  const openOrders = () => {
    markOrdersSeen();
    push(pageConstants.ShoppingNavigator, pageConstants.MyOrderPage);
  };

  return (
    <SafeAreaView style={styles.page}>
      <View style={styles.topBar}>
        <Picture source={imageConstants.HalwenLogoSVG2} width={widthPx(143)} height={widthPx(19)} label="Halwen" />
        <Touchable
          role="button"
          aria-label={appConstants.Close}
          onPress={() => navigation.dispatch(isDrawer ? DrawerActions.closeDrawer() : CommonActions.goBack())}
          style={styles.close}
        >
          <Picture source={imageConstants.CloseSmallCart} width={widthPx(30)} height={widthPx(30)} />
        </Touchable>
      </View>
      <ScrollView contentContainerStyle={styles.content}>
        <Touchable role="link" onPress={() => openInShop(pageConstants.DepartmentsPage)} style={styles.departments}>
          <Picture source={imageConstants.ShoppingCartRight} width={widthPx(24)} height={widthPx(24)} />
          <Text style={styles.departmentsText}>{appConstants.ShopByDepartment}</Text>
          <Picture source={imageConstants.ChevronRight} width={widthPx(24)} height={widthPx(24)} />
        </Touchable>

        <MenuRow
          picture={imageConstants.MultipleProfileOutline}
          text={appConstants.MyAccount}
          onPress={() => push(pageConstants.AccountNavigator, pageConstants.MyAccountPage)}
        />
        <MenuRow picture={imageConstants.ShipmentDeliver} text={appConstants.MyOrders} onPress={openOrders}>
          {newOrders > 0 && (
            <View style={styles.badge}>
              <Text style={styles.badgeText}>{newOrders}</Text>
            </View>
          )}
        </MenuRow>
        <MenuRow
          picture={imageConstants.List}
          text={appConstants.MyShoppingLists}
          onPress={() => openInShop(pageConstants.MyListPage)}
        />
        <MenuRow
          picture={imageConstants.Tag}
          text={appConstants.BuyAVoucher}
          onPress={() => push(pageConstants.ShoppingNavigator, pageConstants.CreateVoucherPage)}
        />
        <MenuRow
          picture={imageConstants.EnergyWaterPower}
          text={appConstants.PayBillsAndBuyPrepaid}
          onPress={() => push(pageConstants.BillsAndPrepaidNavigator, pageConstants.BillsAndPrepaidPage)}
        >
          {billsBringPoints && (
            <View style={styles.chip}>
              <Text style={styles.chipText}>{appConstants.GetPoints}</Text>
            </View>
          )}
        </MenuRow>

        <View style={styles.tiles}>
          <MenuTile
            picture={imageConstants.PinDropBlueOutline}
            text={appConstants.FindAStore}
            onPress={() => push(pageConstants.AccountNavigator, pageConstants.StoreLocatorPage)}
          />
          <MenuTile
            picture={imageConstants.Help}
            text={appConstants.HelpCentre}
            onPress={() => push(pageConstants.AccountNavigator, pageConstants.HelpCenterPage)}
          />
          <MenuTile
            picture={imageConstants.Settings}
            text={appConstants.AppSettings}
            onPress={() => push(pageConstants.AccountNavigator, pageConstants.AppSettingsPage)}
          />
        </View>

        <View style={styles.foot}>
          <Touchable role="button" onPress={forCustomer(askToSignOut)} style={styles.signOut}>
            <Text style={styles.signOutText}>{isVisitor ? appConstants.SignIn : appConstants.SignOut}</Text>
          </Touchable>
          <Text style={styles.version}>{appConstants.Version + (version || '6.2')}</Text>
        </View>
      </ScrollView>
    </SafeAreaView>
  );
}

const menuStyles = themed((palette) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: palette.GrayWhite },
    topBar: {
      minHeight: heightPx(56),
      paddingLeft: widthPx(17),
      paddingRight: widthPx(12),
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
    },
    close: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
    content: { flexGrow: 1, width: widthPx(300), alignSelf: 'center', paddingBottom: heightPx(24) },
    departments: {
      minHeight: heightPx(56),
      marginVertical: heightPx(8),
      paddingHorizontal: widthPx(12),
      borderRadius: 8,
      flexDirection: 'row',
      alignItems: 'center',
      backgroundColor: palette.PrimaryBG,
    },
    departmentsText: {
      flex: 1,
      marginLeft: widthPx(12),
      ...typeScale.link,
      color: palette.PrimaryDarkColor,
    },
    badge: {
      minWidth: widthPx(22),
      paddingHorizontal: widthPx(3), // for a long count
      height: widthPx(22),
      marginLeft: 'auto',
      borderRadius: widthPx(11),
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: palette.PrimaryColor,
    },
    badgeText: { fontFamily: 'Roboto-Medium', fontSize: fontPx(12), color: palette.GrayWhite },
    chip: {
      marginLeft: widthPx(8),
      paddingHorizontal: widthPx(8),
      paddingVertical: heightPx(4),
      borderRadius: 100,
      backgroundColor: palette.PrimaryBG,
    },
    chipText: {
      ...typeScale.pill,
      color: palette.PrimaryColor,
    },
    tiles: { marginTop: heightPx(24), flexDirection: 'row', justifyContent: 'space-between' },
    foot: { marginTop: 'auto', paddingTop: heightPx(24), alignItems: 'center' },
    signOut: { minHeight: 44, paddingHorizontal: widthPx(16), justifyContent: 'center' },
    signOutText: {
      ...typeScale.button,
      color: palette.PrimaryColor,
    },
    version: {
      ...typeScale.small,
      color: palette.Gray700,
    },
  }),
);
