/*
 * Maps the name of each account page to a function that imports its module when called, so that no
 * page is loaded along with this table. Checking with satisfies, rather than a type annotation,
 * keeps the exact type of each entry for those who use the table.
 */
import type { PageTable } from '../../shell/routes';

export const accountPages = {
  MyAccountPage: async () => (await import('./MyAccountPage')).MyAccountPage,
  EditProfilePage: async () => (await import('./profile/EditProfilePage')).EditProfilePage,
  // Loads the redirect and not the form: whoever opens this name lands on EditProfilePage with
  // isMedical set.
  MedicalDetailsPage: async () => (await import('./profile/MedicalDetailsRoute')).MedicalDetailsRoute,
  AddDependantPage: async () => (await import('./profile/AddDependantPage')).AddDependantPage,
  EnterNewDetailsPage: async () => (await import('./EnterNewDetailsPage')).EnterNewDetailsPage,
  ProfilePicPage: async () => (await import('./ProfilePicPage')).ProfilePicPage,
  ChangePasswordPage: async () => (await import('./ChangePasswordPage')).ChangePasswordPage,
  AppSettingsPage: async () => (await import('./AppSettingsPage')).AppSettingsPage,
  HelpCenterPage: async () => (await import('./HelpCenterPage')).HelpCenterPage,
  ProfilePage: async () => (await import('./ProfilePage')).ProfilePage,
  MyProfileLandingPage: async () => (await import('./MyProfileLandingPage')).MyProfileLandingPage,
  ShopManagementPage: async () => (await import('./ShopManagementPage')).ShopManagementPage,
  NotificationPage: async () => (await import('./inbox/NotificationPage')).NotificationPage,
} satisfies PageTable;
