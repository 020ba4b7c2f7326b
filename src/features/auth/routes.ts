import type { NavigatorScreenParams } from '@react-navigation/native';

/** What the screen that requested a one-time PIN tells the PIN screen. One of the four modes is set. */
export type OtpPageParameter = {
  isSignIn?: boolean;
  isForgotPassword?: boolean;
  isPerklineRegistration?: boolean;
  /** A signed-in customer confirms a new address or number. */
  changeUserDetails?: { label: 'Email address' | 'Cell number' | 'Alternate number'; value: string };
  /** Where the PIN went, as far as it may be shown. */
  maskedEmail?: string;
  mobileLastDigits?: string;
  /** The identifier as the customer typed it. */
  userName?: string;
  perklineNumber?: string;
  /** Ties the PIN to the request that sent it. */
  token: string;
  access_token?: string;
  perkline?: boolean;
  memberID?: string;
  cellNumber?: string;
  emailAddress?: string;
  firstName?: string;
  lastName?: string;
  dateOfBirthString?: string;
  idNumber?: string;
};

/** The details that a registration gathers from screen to screen. */
export type RegistrationParameter = {
  memberID?: string | null;
  /** The customer already holds a loyalty card. */
  perkline?: boolean;
  emailAddress?: string;
  firstName?: string | null;
  lastName?: string | null;
  idNumber?: string | null;
  /** As the card lookup gave it. */
  dateOfBirth?: string | null;
  dateOfBirthString?: string | null;
  cellNumber?: string | null;
  SAResident?: boolean;
  SA_DOB_day?: string;
  SA_DOB_month?: string;
  SA_DOB_year?: string;
  /** False without the card's one-time PIN: the registration then has three steps in place of two. */
  isPerklineRegistration?: boolean;
};

/** The identifier and the PIN that were just confirmed, for setting a new password. */
export type ResetPasswordParameter = { id: string; token: string; otp: string };

export type AuthRoutes = {
  OnboardingPage: undefined;
  /** From "profilepage" it says "Signed out". */
  LoginPage: { frompage?: 'profilepage' | 'visitorspage' } | undefined;
  PasswordPage: { parameter: { username: string; firstName?: string } };
  OtpPage: { parameter: OtpPageParameter };
};

export type RegistrationRoutes = {
  EnterPerklinePage: undefined;
  SignUpWithEmailPage: { parameter?: RegistrationParameter } | undefined;
  PersonalDetailsPage: { parameter?: RegistrationParameter } | undefined;
  SetPasswordPage: { parameter?: RegistrationParameter } | undefined;
  WelcomeBackPage: { parameter?: RegistrationParameter } | undefined;
};

export type ResetPasswordRoutes = {
  ResetPasswordPage: undefined;
  ResetPasswordNewPage: { parameter: ResetPasswordParameter };
};

/** The stacks of this feature and what they hold. */
export type AuthStacks = {
  AuthNavigator: NavigatorScreenParams<AuthRoutes> | undefined;
  RegistrationNavigator: NavigatorScreenParams<RegistrationRoutes> | undefined;
  ResetPasswordNavigator: NavigatorScreenParams<ResetPasswordRoutes> | undefined;
};
