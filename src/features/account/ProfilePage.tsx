import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { appConstants } from '../../core/appConstants';
import { imageConstants } from '../../core/imageConstants';
import { pageConstants } from '../../core/pageConstants';
import { getVersion } from '../../platform/device';
import { themed, usePalette } from '../../shell/colorThemes';
import { Avatar } from '../../shell/header/Avatar';
import type { PageProps } from '../../shell/routes';
import { heightPx, widthPx } from '../../shell/sizing';
import { typeScale } from '../../shell/typeScale';
import { useReading } from '../../shell/useReading';
import { LeadingRow } from '../../shell/widgets/LeadingRow';
import { Loader } from '../../shell/widgets/Loader';
import { Picture } from '../../shell/widgets/Picture';
import { Text } from '../../shell/widgets/Text';
import { TextLink } from '../../shell/widgets/TextLink';
import { Touchable } from '../../shell/widgets/Touchable';
import { askToDeleteAccount } from './askToDeleteAccount';
import { forCustomer, useCustomer } from './customer';
import { MenuPage } from './MenuPage';
import { askToSignOut } from './askToSignOut';
import { accountTexts } from './texts';

/** The account as a full-screen menu: where the stack begins when nobody says which of its pages to open. */
export function ProfilePage({ navigation }: PageProps<'ProfilePage'>) {
  const { value: customer, isReading } = useCustomer();
  const { value: version } = useReading('version', getVersion);
  const { top } = useSafeAreaInsets();
  const palette = usePalette();
  const styles = pageStyles(palette);

  const name = customer ? `${customer.firstName} ${customer.lastName}`.trim() || accountTexts.GuestUser : '';
  const photo = customer?.photo ?? '';
  const openPhoto = forCustomer(() =>
    navigation.navigate(pageConstants.ProfilePicPage, { parameter: { profilePic: photo, profileName: name } }),
  );

  const rows = [
    {
      name: appConstants.MyProfile,
      note: accountTexts.ManageProfile,
      picture: imageConstants.AccountCircle,
      onPress: forCustomer(() => navigation.navigate(pageConstants.MyProfileLandingPage)),
    },
    {
      name: accountTexts.ShoppingManagement,
      note: accountTexts.ManageShopping,
      picture: imageConstants.ShoppingCart,
      onPress: forCustomer(() => navigation.navigate(pageConstants.ShopManagementPage)),
    },
    {
      name: accountTexts.ToolsAndServices,
      note: accountTexts.PayBills,
      picture: imageConstants.Shop,
      onPress: () =>
        navigation.navigate(pageConstants.BillsAndPrepaidNavigator, { screen: pageConstants.BillsAndPrepaidPage }),
    },
    {
      name: accountTexts.MyStore,
      note: accountTexts.FindStore,
      picture: imageConstants.StoreFront,
      onPress: () => navigation.navigate(pageConstants.StoreLocatorPage),
    },
    {
      name: appConstants.HelpCentre,
      note: accountTexts.NeedHelp,
      picture: imageConstants.QuestionOutline,
      onPress: () => navigation.navigate(pageConstants.HelpCenterPage),
    },
    {
      name: accountTexts.DeleteAccount,
      note: accountTexts.DeletingData,
      picture: imageConstants.Delete,
      onPress: forCustomer(() => askToDeleteAccount(navigation)),
    },
    {
      name: appConstants.AppSettings,
      note: accountTexts.SetPreferences,
      picture: imageConstants.Settings,
      onPress: () => navigation.navigate(pageConstants.AppSettingsPage),
    },
  ];

  return (
    <>
      <MenuPage
        color={palette.Gray300}
        header={
          <View style={[styles.bar, { paddingTop: top }]}>
            <Touchable role="button" aria-label={appConstants.Close} onPress={navigation.goBack} style={styles.control}>
              <Picture source={imageConstants.Close} width={widthPx(24)} height={widthPx(24)} />
            </Touchable>
            <Touchable
              role="link"
              aria-label={appConstants.Notifications}
              onPress={forCustomer(() => navigation.navigate(pageConstants.NotificationPage))}
              style={styles.control}
            >
              <Picture source={imageConstants.NotificationsSVG} width={widthPx(24)} height={widthPx(24)} />
              <View style={styles.badge}>
                <Text style={styles.count}>0</Text>
              </View>
            </Touchable>
          </View>
        }
      >
        <View style={styles.customer}>
          <Touchable role="button" aria-label={accountTexts.EditPhoto} onPress={openPhoto} style={styles.gauge}>
            <Picture
              source={imageConstants.ProfileGauge}
              width={widthPx(120)}
              height={widthPx(120)}
              style={StyleSheet.absoluteFill}
            />
            <Avatar source={photo} name={name} size={90} />
          </Touchable>
          <View style={styles.chip}>
            <Text style={styles.chipText}>{accountTexts.NoCashback}</Text>
          </View>
          <Text role="heading" isTitle style={styles.name}>
            {name}
          </Text>
        </View>
        <View style={styles.rows}>
          {rows.map((row) => (
            <LeadingRow key={row.name} isCard {...row} />
          ))}
        </View>
        <View style={styles.foot}>
          <TextLink role="button" isUnderlined={false} onPress={forCustomer(askToSignOut)}>
            {appConstants.SignOut}
          </TextLink>
          <Text style={styles.version}>{version}</Text>
        </View>
      </MenuPage>
      <Loader showLoader={isReading && !customer} />
    </>
  );
}

const pageStyles = themed((palette) =>
  StyleSheet.create({
    bar: { paddingHorizontal: widthPx(12), flexDirection: 'row', justifyContent: 'space-between' },
    control: { width: 44, height: 44, marginVertical: heightPx(6), alignItems: 'center', justifyContent: 'center' },
    badge: {
      position: 'absolute',
      top: 6,
      right: 6,
      width: widthPx(14),
      height: widthPx(14),
      borderRadius: widthPx(7),
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: palette.Red900,
    },
    count: { ...typeScale.pill, fontSize: typeScale.pill.fontSize * 0.75, color: palette.GrayWhite },
    customer: { alignItems: 'center' },
    gauge: { width: widthPx(120), height: widthPx(120), alignItems: 'center', justifyContent: 'center' },
    chip: {
      marginTop: heightPx(-20),
      paddingHorizontal: widthPx(10),
      paddingVertical: heightPx(4),
      borderRadius: 100,
      backgroundColor: palette.Blue800,
    },
    chipText: { ...typeScale.pill, fontVariant: ['tabular-nums'], color: palette.GrayWhite },
    name: {
      ...typeScale.name,
      minHeight: typeScale.name.lineHeight,
      marginTop: heightPx(12),
      textAlign: 'center',
      color: palette.PrimaryDarkColor,
    },
    rows: { marginTop: heightPx(20), gap: heightPx(8) },
    foot: { marginTop: heightPx(16), alignItems: 'center' },
    version: { ...typeScale.small, color: palette.Gray700 },
  }),
);
