import type { PatientDetails } from '../../core/patientRecords';
import type { Undescribed } from '../../shell/routes';
import type { Store } from '../location/stores';

export type ContactLabel = 'Email address' | 'Cell number' | 'Alternate number';

export type EditProfileParams = {
  /** A contact that the customer has just changed by a PIN. */
  parameter?: { toastVisible?: boolean; label?: ContactLabel; value?: string };
  /** The preferred pharmacy, chosen in the store finder. */
  store?: Store;
  /** A child who is to be registered. */
  dependant?: PatientDetails;
};

/** The parameters of this area's screens. */
export type AccountRoutes = Undescribed<
  | 'MyAccountPage'
  | 'ProfilePage'
  | 'MyProfileLandingPage'
  | 'EnterNewDetailsPage'
  | 'ProfilePicPage'
  | 'ShopManagementPage'
  | 'ChangePasswordPage'
  | 'HelpCenterPage'
  | 'AppSettingsPage'
  | 'NotificationPage'
  | 'BurgerMenuPage'
> & { EditProfilePage: EditProfileParams | undefined; AddDependantPage: undefined };
