/** Texts that only the account shows. */
export const accountTexts = {
  /** Behind the name of a contact, such as "Cell number". */
  Changed: ' changed',
  DetailsChanged: 'Details changed',
  InvalidIdNumber: 'Invalid ID number',
  NotRegistered: 'User not registered for my medicine',

  SignInForProfile: 'Sign in to see your details',
  MyAccount: 'My Account',
  GuestUser: 'Guest User',
  EditPhoto: 'Edit photo',

  ManageProfile: 'Manage your Halwen profile.',
  ShoppingManagement: 'Shopping management',
  ManageShopping: 'Manage your Halwen shopping needs.',
  ToolsAndServices: 'Tools & services',
  PayBills: 'Pay bills & buy prepaid services.',
  MyStore: 'My store',
  FindStore: 'Find your nearest store.',
  NeedHelp: 'Need help?',
  DeleteAccount: 'Delete Account',
  DeletingData: 'Deleting your account data.',
  SetPreferences: 'Set your app perferences here.',
  NoCashback: 'R0.00',
  DeletingAccount: 'Deleting your account',
  MaybeDeleted: 'We don’t know whether your account was deleted. Sign in to see.',

  ShoppingMenu: 'Shopping Management',
  MyList: 'My List',
  Addresses: 'Address Management',
  OrderHistory: 'Order History',
  DigitalVouchers: 'Digital Vouchers',
  CyclePage: 'CyclePage (To be removed)',

  PasswordChanged: 'Password changed successfully',
  PasswordUpdated: 'Password updated.',

  ProfilePhoto: 'Profile photo',
  PhotoUpdated: 'Profile photo updated.',
  PhotoRemoved: 'Profile photo removed.',

  SettingsUpdated: 'App settings updated',
  LocationIsOn: 'Your browser lets the app use your location',

  HelpAndFaqs: 'Help and FAQs',
  TermsAndConditions: 'Terms and conditions',
};
