import type { Undescribed } from '../../shell/routes';

/** The parameters of this area's screens. */
export type AccountRoutes = Undescribed<
  | 'MyAccountPage'
  | 'ProfilePage'
  | 'MyProfileLandingPage'
  | 'EditProfilePage'
  | 'AddDependantPage'
  | 'EnterNewDetailsPage'
  | 'ProfilePicPage'
  | 'ShopManagementPage'
  | 'ChangePasswordPage'
  | 'HelpCenterPage'
  | 'AppSettingsPage'
  | 'NotificationPage'
  | 'BurgerMenuPage'
>;
