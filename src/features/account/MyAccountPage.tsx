import { StyleSheet, View } from 'react-native';
import { appConstants } from '../../core/appConstants';
import { imageConstants } from '../../core/imageConstants';
import { marketingInbox } from '../../core/marketingInbox';
import { pageConstants } from '../../core/pageConstants';
import { isSignedIn } from '../../core/signIn';
import { themed, usePalette } from '../../shell/colorThemes';
import { Avatar } from '../../shell/header/Avatar';
import { Header } from '../../shell/header/Header';
import type { PageProps } from '../../shell/routes';
import { heightPx, widthPx } from '../../shell/sizing';
import { typeScale } from '../../shell/typeScale';
import { useReading } from '../../shell/useReading';
import { MenuCard } from '../../shell/widgets/MenuCard';
import { Picture } from '../../shell/widgets/Picture';
import { Text } from '../../shell/widgets/Text';
import { Touchable } from '../../shell/widgets/Touchable';
import { forCustomer, useCustomer } from './customer';
import { MenuPage } from './MenuPage';
import { SecurityCard } from './SecurityCard';
import { accountTexts } from './texts';
import { useNews } from './useNews';
import { usePreferenceCentre } from './usePreferenceCentre';

const capitalised = (name: string) => name.charAt(0).toUpperCase() + name.slice(1).toLowerCase();

const countUnread = async () => ((await isSignedIn()) ? marketingInbox.getUnreadMessageCount() : 0);

/** Where customers find everything of their account. */
export function MyAccountPage({ route, navigation }: PageProps<'MyAccountPage'>) {
  const { value: customer } = useCustomer();
  const { value: unread = 0 } = useReading('unread messages', countUnread, { again: [customer] }); // whose they are comes with the profile
  const news = useNews({ route, navigation });
  const openPreferences = usePreferenceCentre();
  const palette = usePalette();
  const styles = pageStyles(palette);

  const names = [customer?.firstName, customer?.lastName].map((name = '') => capitalised(name));
  const name = names.join(' ').trim() || (customer ? accountTexts.GuestUser : '');
  const photo = customer?.photo ?? '';
  const openPhoto = forCustomer(() =>
    navigation.navigate(pageConstants.ProfilePicPage, { parameter: { profilePic: photo, profileName: name } }),
  );

  return (
    <MenuPage
      feedback={news}
      header={
        <Header back color={palette.GrayWhite}>
          {accountTexts.MyAccount}
        </Header>
      }
      head={
        <View style={styles.customer}>
          <Touchable role="button" aria-label={accountTexts.EditPhoto} onPress={openPhoto}>
            <Avatar source={photo} name={name} size={100} />
            <View style={styles.edit}>
              <Picture source={imageConstants.EditWhite} width={widthPx(16)} height={widthPx(16)} />
            </View>
          </Touchable>
          <Text role="heading" style={styles.name}>
            {name}
          </Text>
        </View>
      }
    >
      <MenuCard
        heading={appConstants.Profile}
        entries={[
          {
            name: appConstants.PersonalAndMedicalDetails,
            picture: imageConstants.MultipleProfileOutline,
            onPress: forCustomer(() => navigation.navigate(pageConstants.EditProfilePage)),
          },
        ]}
      />
      <SecurityCard />
      <MenuCard
        heading={appConstants.ShoppingCap}
        entries={[
          {
            name: appConstants.AddressManagement,
            picture: imageConstants.PinDropBlueOutline,
            onPress: forCustomer(() =>
              navigation.navigate(pageConstants.ShoppingNavigator, { screen: pageConstants.SavedAddressPage }),
            ),
          },
        ]}
      />
      <MenuCard
        heading={appConstants.Communication}
        entries={[
          {
            name: appConstants.Notifications,
            picture: imageConstants.Notification,
            count: unread,
            onPress: forCustomer(() => navigation.navigate(pageConstants.NotificationPage)),
          },
          {
            name: appConstants.NotificationSettings,
            picture: imageConstants.NotificationSettings,
            onPress: openPreferences,
          },
          { name: appConstants.Subscriptions, picture: imageConstants.Mail, onPress: openPreferences },
        ]}
      />
    </MenuPage>
  );
}

const pageStyles = themed((palette) =>
  StyleSheet.create({
    customer: { alignItems: 'center' },
    edit: {
      position: 'absolute',
      right: 0,
      bottom: 0,
      width: widthPx(30),
      height: widthPx(30),
      borderRadius: widthPx(15),
      borderWidth: 2,
      borderColor: palette.GrayWhite,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: palette.PrimaryColor,
    },
    // Keeps its line while the name is read.
    name: {
      ...typeScale.heading,
      minHeight: typeScale.heading.lineHeight,
      marginTop: heightPx(12),
      textAlign: 'center',
      textTransform: 'uppercase',
      color: palette.PrimaryDarkColor,
    },
  }),
);
