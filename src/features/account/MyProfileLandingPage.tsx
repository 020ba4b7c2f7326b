import { appConstants } from '../../core/appConstants';
import { imageConstants } from '../../core/imageConstants';
import { pageConstants } from '../../core/pageConstants';
import { usePalette } from '../../shell/colorThemes';
import { Header } from '../../shell/header/Header';
import type { PageProps } from '../../shell/routes';
import { MenuCard } from '../../shell/widgets/MenuCard';
import { forCustomer } from './customer';
import { MenuPage } from './MenuPage';
import { SecurityCard } from './SecurityCard';
import { useNews } from './useNews';
import { usePreferenceCentre } from './usePreferenceCentre';

/** The profile's part of the account, as the full-screen menu opens it. */
export function MyProfileLandingPage({ route, navigation }: PageProps<'MyProfileLandingPage'>) {
  const news = useNews({ route, navigation });
  const openPreferences = usePreferenceCentre();
  const { Gray300 } = usePalette();
  return (
    <MenuPage
      feedback={news}
      header={
        <Header back color={Gray300}>
          {appConstants.MyProfile}
        </Header>
      }
      color={Gray300}
    >
      <MenuCard
        heading={appConstants.Details}
        entries={[
          {
            name: appConstants.EditProfileDetails,
            picture: imageConstants.MultipleProfileOutline,
            onPress: forCustomer(() => navigation.navigate(pageConstants.EditProfilePage)),
          },
        ]}
      />
      <SecurityCard />
      <MenuCard
        heading={appConstants.Communication}
        entries={[
          {
            name: appConstants.NotificationSettings,
            picture: imageConstants.NotificationsSVG,
            onPress: openPreferences,
          },
          { name: appConstants.Subscriptions, picture: imageConstants.Mail, onPress: openPreferences },
        ]}
      />
    </MenuPage>
  );
}
