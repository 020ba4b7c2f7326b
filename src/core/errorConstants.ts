import { settings } from './settings';

const { supportNumber } = settings;

/** "0860123456" as people read it: "0860 123 456". */
export const inBlocks = (number: string) => number.replace(/^(\d{4})(\d{3})(\d{3})$/, '$1 $2 $3');

/**
 * Every failure and result message. Three entries end with a blank and are completed with a field's label:
 * `PleaseProvideYour` asks for a valid entry, `PleaseProvide` for the customer's own, `PleaseAcceptThe` for consent.
 */
export const errorConstants = {
  // General prompts and field-prompt prefixes
  PleaseProvideYour: 'Please provide a valid ',
  PleaseProvide: 'Please provide your ',
  PleaseProvideValidListName: 'Please provide a valid list name',
  PleaseAcceptThe: 'Please accept the ',
  PleaseSelectAStore: 'Please select a store',
  PasswordMismatch: 'Your password and password confirmation do not match',
  RegistrationIssue: 'There was a issue with your registration.',
  PleaseRegisterForPharmacy: 'Please register for pharmacy services.',
  NoScriptsAvailable: 'No Scripts available, please submit a new script.',

  // File size, transport failures and retries
  PDFSize: 'PDF must be less than 5 MB',
  TryAgain: `Please try again, come back later or call the Call Centre on ${supportNumber}`,
  ConnectionError: 'Currently, we are facing connectivity issue. Please try after some time.',
  Exception: 'Exception from server side',
  PleaseTryAgain: 'Please try again',
  PleaseTryAgainComeBackLater: `Please try again, come back later or call the Call Centre on ${supportNumber}`,
  PleaseRegisterForPharmacyServices: 'Please register for pharmacy services.',

  // Sign-in, one-time PIN, registration and profile results
  InvalidSecretKey: 'Invalid secret key',
  InvalidToken: 'Invalid token',
  InvalidOTP: 'Invalid Pin. Please enter the most recent pin received or request a new OTP.',
  OTPValidityExpired: 'OTP Validity Expired',
  UserLocked: `To protect your account, it has been disabled. Please call ${inBlocks(supportNumber)} for assistance.`,
  CustomerNotFound: 'Customer profile not found for the mobile number',
  MultipleCustomerProfiles:
    'Multiple customer profiles found for the mobile number. Please enter email address or Perkline number.',
  CustomerProfileFound: '1 Customer profile found and valid  otp, session, secret',
  UserNotFound: 'Customer Profile not found based on entered details.',
  AccountExists: 'Account exists',
  InvalidPerkline: 'Invalid Perkline',
  UserExistInMDM: 'User already exist in MDM, dont have profile in Hybris yet',
  DuplicateIDno: 'Duplicate ID no. exists',
  IssuedCardNotEnrolledMDM: 'Issued Card not enrolled in MDM',
  DataIsNotMatchingMDM: 'Data is not matching MDM',
  MDMConnectivityError: 'MDM connectivity not found',
  AccountNotFound: 'Account not found, please signup!',
  EmailEnteredNotRecognized: 'Email entered not recognized.',
  ValidationError: 'Validation error',
  InvalidEmailAndValidNumber: 'Invalid Email ID and Valid Mobile Number',
  ValidEmailAndInvalidNumber: 'Valid Email ID and InValid Mobile Number',
  InvalidEmailAndInvalidNumber: 'Invalid email ID or invalid mobile number',
  OtpFailedForEmail: 'OTP failed for only Email ID',
  UserLocked5OtpAttempts: 'User is Locked due to Max 5 invalid OTP attempts',
  UserLockedCallCenter: `We are unable to process your request at this time. Please call our Customer Service Centre on ${inBlocks(supportNumber)}.`,
  InvalidSession: 'Invalid Session',
  InvalidUserData: 'Invalid User data/No User Found',
  InvalidInputs: 'Invalid/Empty inputs',
  SameData: 'Same data(Nothing new to update)',
  ProfileUpdateFailed: 'Profile Update failed in Hybris',
  GuestUser: 'Guest user',
  NumberAlreadyInUse: 'This Mobile number already exists in our records. Please use a different mobile number.',
  EmailAlreadyInUse: 'This email address already exists in our records. Please use a different email address.',

  // Field checks
  InvalidEasyPayNumber: 'Invalid EasyPay number.',
  InvaliEmailAddress: 'Invalid email address',
  InvalidSurname: 'Invalid surname',
  InvalidFirstName: 'Invalid first name',
  InvalidCellNumber: 'Please provide a valid cell number',
  InvalidMeterNumber: 'Invalid meter number',
  InvalidMeterName: 'Invalid meter name',
  InvalidFineName: 'Invalid fine name',
  InvalidSchemeNumber: 'Invalid membership number',
  InvalidMedicalAidScheme: 'Invalid medical aid scheme',
  InvalidDependentCode: 'Invalid dependent code',
  ValidPassword: 'Please Enter a Valid Password',
  PleaseProvideAnOption: 'Please provide an option',
  NumberNotRecognised: 'Number not recognised',
  NewAndConfirmPassword: 'New password and Confirm new password is not same.',

  // Field prompts
  PleaseProvideYourFirstName: 'Please provide your First name',
  PleaseProvideYourSurname: 'Please provide your Surname',
  PleaseProvideYourContactNumber: 'Please provide your Contact number',
  PleaseProvideYourEmailAddress: 'Please provide your Email address',
  PleaseProvideYourIDNumber: 'Please provide your Id number',
  PleaseProvideYourPrefferedPharmacy: 'Please provide your Preffered pharmacy',
  PleaseProvideYourPhysicalAddress: 'Please provide your Physical address',
  PleaseProvideYourStreetAddress: 'Please provide your Street address',
  PleaseProvideYourSuburb: 'Please provide your Suburb',
  PleaseProvideYourCityTown: 'Please provide your City/Towm',
  PleaseProvideYourProvince: 'Please provide your Province',
  PleaseProvideYourPostalCode: 'Please provide your Postal code',
  PleaseProvideAValidPostalCode: 'Please provide a valid postal code',
  PleaseProvideYourNameOnMedicalAidCard: 'Please provide your Name on your medical aid card',
  PleaseProvideYourMedicalAidProvider: 'Please provide your Medical aid provider',
  PleaseProvideYourMedicalAidScheme: 'Please provide your Medical aid scheme',
  PleaseProvideYourSchemeNumber: 'Please provide your membership number',
  PleaseProvideYourMeterNumber: 'Please provide your Meter number',
  PleaseProvideValidMeterNumber: 'Please provide valid Meter number',
  PleaseProvideYourMeterName: 'Please provide your Meter name',
  PleaseProvideYourIDSmartCardOrCustomerNumber: 'Please provide your ID, Smart Card or Customer number',
  PleaseProvideValidIDSmartCardOrCustomerNumber: 'Please provide valid ID, Smart Card or Customer number',
  PleaseProvideYourEasyPayOrFineNoticeNumber: 'Please provide your EasyPay or fine notice number',
  PleaseProvideValidEasyPayOrFineNoticeNumber: 'Please provide valid EasyPay or fine notice number',
  PleaseProvideYourFineName: 'Please provide your Fine name',
  PleaseProvideYourEasyPayNumber: 'Please provide your EasyPay number',
  PleaseProvideValidEasyPayNumber: 'Please provide valid EasyPay number',
  PleaseProvideYourDateOfBirth: 'Please provide your Date of birth',
  PleaseAddYourAlliergies: 'Please add your Alliergies',

  // Amounts, addresses and other results
  PleaseEnterPaymentAmountLessThanR15000: 'Please enter payment amount less than R15,000',
  PleaseEnterNonZeroPaymentAmountLessThanR15000: 'Please enter non zero payment amount less than R15,000',
  NewPasswordError: "New Password doesn't meet password policy",
  ExceedingBabyLimit: 'Sorry, You can add up to 6 children only',
  DataAccessing: 'error in accessing data',
  PleaseProvideValidAddressLine1: 'Please provide valid address line 1',
  PleaseProvideValidAddressLine2: 'Please provide valid address line 2',
  PleaseProvideValidSuburb: 'Please provide valid suburb',
  PleaseProvideValidValidPostalCode: 'Please provide valid postal code',
  AppSettingsUpdated: 'App settings updated',
  PleaseCheckYourInternetConnectivity: 'Please check your internet connectivity',

  // Pharmacy profile, dependants and scripts
  DependantShouldBeunder: 'Dependent should be under 18 years of age.',
  ScriptsSubmitted: 'Scripts submitted',
  ProfileUpdatedSuccessfully: 'Profile updated successfully',
  ProfileCreatedSuccessfully: 'Profile created successfully',
  UnableToSubmitScript: 'Unable to submit script',
  DependantProfileUpdatedSuccessfully: 'Dependent profile created successfully',
  DependantCouldNotCreate: 'Could not create dependent, please try again',
  DependantAdded: 'Dependent added',

  // Account and biometric sign-in
  TheGmailAccountIsNotPresentAtHalwen:
    'The Gmail account is not present at halwen. Please try to register with same details.',
  UserDetailsChanged: 'User details changed',
  HalwenOnlineAccountNotFound: 'Halwen online account not found',
  PleaseEnterYourPasswordToProceed: 'Please enter your password to proceed',
  BiometricLoginFailedPleaseRetryOrUsePassword: 'Biometric login failed. Please retry or use password',

  // Bills and prepaid
  ErrorInAccessingData: 'error in accessing data',
  ErrorInSavingMeter: 'error in saving meter',
  TrafficFineAlreadyPaid: 'Traffic fine already paid',
  InvalidMeterOrAccount: 'Invalid meter or account',
  ErrorInDeletingMeterOrAccount: 'error in deleting meter or account',
  ErrorInDeletingMeter: 'error in deleting meter',
  InvalidMeter: 'Invalid meter',
  ErrorInProcessingTheStatusOfYourTransaction: 'Error in processing the status of your transaction',
  PaymentInProgress: 'Payment is in progress for this basket. Please complete payment transaction or try again later.',

  // Cart, checkout and payment
  ProductCannotBeModified: 'product cannot be modified',
  LocationNotAvilable: 'Location not available',
  ProductRemoved: 'Product has been removed from your cart.',
  ProductRemovedLowStock: 'Product(s) removed due to low stock.',
  ProductCantRemoved: 'Product cannot be removed.',
  MiniMumText: 'Please enter 3 or more characters',
  ErrorPickingDoc: 'Error occured while picking document',
  PleaseProvidePrescribingDoctor: 'Please provide your prescribing doctor details',
  ProcessRequest: 'Thank you for joining Baby Club. We will notify you when your membership has been activated.',
  EBucksPaymentExceeds: 'You`ve made an eBucks payment of eB',
  EBucksPaymentCancel: ') that exceeds the basket total. Add more products to your basket, or cancel the payment',
  ErrorsOccuredBasket: 'Errors occurred in the basket.',
  NoStockProduct: 'Sorry, there is insufficient stock for your cart.',
  LowerQuantityAdded: 'A lower quantity of this product has been added to your cart due to insufficient stock',
  OTCQuantityExceed:
    'Unfortunately the quantity you chose exceeded the maximum order quantity for this product. The quantity in your cart has been reduced to the maximum order quantity.',
  PaymentFailed: 'Sorry, there was an issue completing your request. Please try again later',
  PaymentCancel: 'Payment has been cancelled!',
  SourcingFailed: 'There was a problem determining stock availability. Please try again or contact us for assistance.',
  ProductOutOFStock: 'Product out of stock',
  SomethingWentWrong: 'Something went wrong!',
  PleaseContactCallCenter: 'Please contact our call center',
  PaymentInProgressBasket:
    'Payment is in progress for this basket. Please complete payment transaction or try again later.',
  PerklineLocked: 'Perkline locked. Please select another payment method',
  CartModified: 'Cart modified due to insufficient stock',
  CurrentlyFacingIssue: 'Currently, we are facing payment issue. Please try after some time.',

  // Content errors and camera
  CLPEError: 'Sorry, it looks like something went wrong. Try again later or send us a message if it persists.',
  ErrorView: 'It looks like something went wrong. Try again later or send us a message if it persists.',
  ErrorOpps: 'There seems to have been a problem getting updated content for your app.',
  CameraUnavailable: 'Camera unavailable on this device',
  CameraPermission: 'Please check camera permission',
} as const;
