import type { PatientDetails } from '../../core/patientRecords';
import type { Store } from '../location/stores';

export type ContactLabel = 'Email address' | 'Cell number' | 'Alternate number';

export type EditProfileParams = {
  /** Opens what the pharmacy knows of the family. */
  isMedical?: boolean;
  /** A contact that the customer has just changed by a PIN. */
  parameter?: { toastVisible?: boolean; label?: ContactLabel; value?: string };
  /** The preferred pharmacy, chosen in the store finder. */
  store?: Store;
  /** A child who is to be registered. */
  dependant?: PatientDetails;
};

/** What a page that was left has to tell. */
type News = { message?: string; toastVisible?: boolean };

/** The parameters of this area's screens. */
export type AccountRoutes = {
  ProfilePage: undefined;
  ShopManagementPage: undefined;
  ChangePasswordPage: undefined;
  HelpCenterPage: undefined;
  AppSettingsPage: undefined;
  BurgerMenuPage: undefined;
  MyAccountPage: News | undefined;
  MyProfileLandingPage: News | undefined;
  EditProfilePage: EditProfileParams | undefined;
  MedicalDetailsPage: undefined;
  AddDependantPage: undefined;
  NotificationPage: undefined;
  /** The contact to change, as it is now. */
  EnterNewDetailsPage: { parameter: { label: ContactLabel; value?: string; keyboardType?: 'numeric' } };
  /** What the page before shows of the customer. */
  ProfilePicPage: { parameter: { profilePic: string; profileName: string } } | undefined;
};
