import { settings } from '../platform/settings';

/** The back end's address, without a trailing slash: the prefix of every path below and of the media paths in answers. */
export const BASE_URL = settings.baseUrl;

/** Turns an index name of the table into the name of a product search index. */
export const Algolia_URL = 'Prod_';

export const HTTP_METHOD = { GET: 'GET', POST: 'POST', PUT: 'PUT', DELETE: 'DELETE' } as const;

const apiToken = '/authorizationserver/oauth/token';
const apiBase = '/rest/v2/halwen/halwenapp';
export const cmsBase = `${apiBase}/cms/page`;
const customerUrl = `${apiBase}/users`;
const trustedClient = `client_id=trusted_client&client_secret=${settings.oauthClientSecret}`;

const departmentPages = [
  `${cmsBase}/shop/beautycatlan/OH10001`,
  `${cmsBase}/shop/luxurybeautycatlan/OH10012`,
  `${cmsBase}/shop/healthcategoryland/OH10005`,
  `${cmsBase}/shop/professionalhaircatlan`,
  `${cmsBase}/shop/toiletriescatlan/OH10010`,
  `${cmsBase}/shop/mombabycatlan/OH10008`,
  `${cmsBase}/shop/electricalcatlan/OH10002`,
  `${cmsBase}/shop/homecatlan/OH10006`,
  `${cmsBase}/shop/mombabynappiescatlan/OH200014`,
  `${cmsBase}/shop/mombabybathchangingcatlan/OH200009`,
  `${cmsBase}/shop/mombabyfoodformulascatlan/OH200015`,
  `${cmsBase}/shop/mombabyfeedingcatlan/OH200012`,
  `${cmsBase}/shop/beautymakeupcatlan/OH200001`,
  `${cmsBase}/shop/beautyskincarecatlan/OH200002`,
  `${cmsBase}/shop/beautyhaircarecatlan/OH200003`,
  `${cmsBase}/shop/healthcategoryotclan/OH20223`,
];

/**
 * The app's wire vocabulary. Callers append what a call needs: codes and identifiers as they are, text that somebody
 * typed percent-encoded. The services put `BASE_URL` in front.
 *
 * Addresses that begin with "/" and a host (the booking site and the like) are opened through `hostAddress`.
 */
export const apiConstants = {
  // Identity and OAuth
  ApiToken: apiToken,
  ApiBase: apiBase,
  CmsBase: cmsBase,
  Auth_URL: `${apiToken}?${trustedClient}&grant_type=password`,
  TempToken_URL: `${apiToken}?${trustedClient}&grant_type=client_credentials`,
  ResetPassword_Url: '/rest/v2/halwen/forgottenotptokens/sendOTP',
  ResetPasswordOTP_Url: '/rest/v2/halwen/forgottenotptokens/validateOTP',
  ResetPasswordNew_Url: '/rest/v2/halwen/forgottenotptokens/resetPassword',
  FindProfile_Url: `${apiBase}/findprofile`,
  OauthClient: '/rest/v2/halwen/customerids/oauthclient',
  CustomerUrl: customerUrl,
  CurrentCustomerUrl: `${customerUrl}/current/new`,
  UpdateUserProfile: `${apiBase}/updateUserProfile`,
  SendMdmOTPUrl: `${apiBase}/sendOTP`,
  ValidateMdmOTPUrl: `${apiBase}/validateOTP`,

  // Help, legal and other web pages, with the titles list
  ViewOurStoragePolicy: settings.storagePolicyPage,
  TermsAndConditionsUrl: settings.termsPage,
  HelpUrl: settings.helpPage,
  ContactUsUrl: settings.helpPage,
  HelpOrderUrl: '/halwen/en/help',
  PreferenceCenterUrl: settings.preferenceCentrePage,
  TandCUrl: settings.legalPage,
  PharmacyTandCUrl: settings.pharmacyTermsPage,
  TitlesUrl: '/rest/v2/halwen/titles',
  TAndCSelectPaymentUrl: settings.termsPage,
  EasyPayUrl: settings.supportedMetersPage,

  // Shopping, carts, orders and lists
  StoresUrl: '/rest/v2/halwen/stores',
  MobileFaceLift: '/rest/v2/halwen/mobilefacelift/jsoncomponent/mobilefacelift',
  CategoryNavigationUrl: '/rest/v2/halwen/fetchNavigation/ShopMainMenuNavNode',
  PDPUrl: '/rest/v2/halwen/productsDetails/',
  AddEditAddressURL: `${apiBase}/address`,
  GetAddressURL: `${apiBase}/fetchAddress`,
  CategoryListingUrl: '/rest/v2/halwen/fetchProductList/getPLPData/',
  DigitalVouchersInit: '/payment/mobilefacelift/payu/voucher/init',
  BrandAtoZUrl: '/rest/v2/halwen/all-brands?category=',
  ExistingCartUrl: `${apiBase}/pwaExistingCart?source=HalwenApp`,
  CartAPi: `${apiBase}/pwaCart`,
  OrderHistoryUrl: `${apiBase}/customerOrders/orderHistory?source=HalwenApp`,
  OrderConfirmationAPI: `${apiBase}/pwaOrderDetails/order`,
  AvatarUrl: '/rest/v2/halwen/products/avatars',
  GetOTCCartUrl: `${apiBase}/pwaCart/getOtcCart`,
  OTCCartUrl: `${apiBase}/pwaCart/otcCart`,
  OTCCheckoutUrl: `${apiBase}/pwaCart/otcCartCheckOut`,
  ExistingListsUrl: '/rest/v2/halwen/list/load',
  OrderDetailsUrl: `${apiBase}/customerOrders/orderDetails/`,
  ListModifyUrl: '/rest/v2/halwen/list/',
  ShoppingPaymentUrl: `${apiBase}/pwaPayment`,
  ShoppingCheckoutUrl: `${apiBase}/pwaCheckout`,
  ProductsReviewUrl: '/rest/v2/halwen/products/',

  // Bills, prepaid and payment starts
  PayBillsAndBuyPrepaidUrl: `${apiBase}/utilityPayment/fetchBillPayServices`,
  FetchBillPayment: `${apiBase}/utilityPayment/fetchServiceByType`,
  FetchBillsAndPayOrderHistory: `${apiBase}/utilityPayment/userUtilityOrderHistory`,
  VerifyBill: `${apiBase}/utilityPayment/verifyUtilityDetails`,
  SaveBiller: `${apiBase}/utilityPayment/saveUserBillerDetails`,
  PayuWebViewURL: '/payment/halwenapp/payu/voucher/init',
  InitiatePayment: `${apiBase}/utilityPayment/initiatePayment`,
  OrderConfirmation: `${apiBase}/utilityPayment/utilityOrderConfirmation`,
  OrderDetails: `${apiBase}/utilityPayment/utilityOrderDetails`,
  SelectAmount: '/rest/v2/halwen/mobilefacelift/jsoncomponent/billpaydata',
  DeleteEditMeter: `${apiBase}/utilityPayment/editOrDeleteMeterNumber`,

  // Pharmacy services and pharmacy web pages
  ScriptsFetch: `${apiBase}/onlinescripts/scripts`,
  PharmacyLandingUrl: `${cmsBase}/pharmacy/landingphase1`,
  GetPharmacyProfileAPI: `${apiBase}/onlinescripts/patient`,
  EditDependentAPI: `${apiBase}/onlinescripts/register/updateDependant`,
  RegisterDependentAPI: `${apiBase}/onlinescripts/register/dependant`,
  RegisterProfile: `${apiBase}/onlinescripts/register`,
  UpdateProfile: `${apiBase}/onlinescripts/updatePatient`,
  SubmitScript: `${apiBase}/onlinescripts/rfm`,
  AddressValidation: `${apiBase}/onlinescripts/deliveryAddressValidation`,
  OrderOTCUrl: '/health-and-pharmacy/-otc-medication-/c/OH20223?clppage=sc&utm_medium=app&utm_source=app',
  ClinicBookingUrl: settings.clinicBookingPage,
  ClinicBookUrl: settings.clinicLocationsPage,
  VirtualDoctorUrl: '/virtual-doctor',
  RepeatPrescrtionServicesUrl: settings.remindersPage,
  HelpAndSuppportUrl: settings.solutionsPage,
  PharmacyHelp: '/health-and-pharmacy/c/OH10005?clppage=sc&utm_medium=app&utm_source=app',
  ConstactUsUrl: settings.helpHostPage,
  MoreMenuHelp: '/help?utm_medium=app&utm_source=app',

  // Product interests
  ProductInterestsUrl: '/rest/v2/halwen/users/current/productinterests',

  // Content pages
  ShopReturnOptions: `${cmsBase}/shop/order/return-options`,
  ShopMainDepartmentsUrl: `${cmsBase}/shop/departments`,
  ShopLandingUrl: `${cmsBase}/shop/landing`,
  ShopSelectUrl: `${cmsBase}/shop/shopselect`,
  ShopPromoLandingUrl: `${cmsBase}/shop/promotionslanding`,
  ShopPromoNavigationUrl: `${cmsBase}/shop/promotionsnavigation`,
  ShopDepartmentsUrl: departmentPages,
  MomBabyNappiesUrl: `${cmsBase}/shop/mombabynappiescatlan/OH200014`,
  MomBabyBathChangingUrl: `${cmsBase}/shop/mombabybathchangingcatlan/OH200009`,
  MombabyFoodFormulasUrl: `${cmsBase}/shop/mombabyfoodformulascatlan/OH200015`,
  MomBabyFeedingUrl: `${cmsBase}/shop/mombabyfeedingcatlan/OH200012`,
  BeautyMakeupUrl: `${cmsBase}/shop/beautymakeupcatlan/OH200001`,
  BeautySkinCareUrl: `${cmsBase}/shop/beautyskincarecatlan/OH200002`,
  BeautyHairCareUrl: `${cmsBase}/shop/beautyhaircarecatlan/OH200003`,
  PdpShoppingUrl: `${cmsBase}/shop/pdp/shopping-default`,
  ShopBrandsatozFeaturedUrl: `${cmsBase}/shop/brandsatozfeatured`,
  PdpDeliveryTypeUrl: `${cmsBase}/shop/pdp/delivery-type-options`,
  PdpDeliveryTimesUrl: `${cmsBase}/shop/pdpwhenwilligetit`,
  OrderConfirmationUrl: `${cmsBase}/shop/order-confirmation`,
  OnboardingLandingUrl: `${cmsBase}/onboarding/feature-walkthrough`,
  OnboardingCongratsPerklineUrl: `${cmsBase}/onboarding/congratulations-perkline`,
  MyHalwenLandingUrl: `${cmsBase}/myhalwen/landing`,
  SearchLandingUrl: `${cmsBase}/shop/search`,

  // Products by code and eBucks
  MultipleSkuURL: '/rest/v2/halwen/multiplesku/',
  EbucksCancel: '/eBucksService/canceleBucksPayment?source=HalwenApp',

  // Loyalty card, clubs and deals
  FetchPartners: `${cmsBase}/perkline/allpartners`,
  FetchOnBoarding: `${cmsBase}/perkline/onboarding`,
  FetchPreferences: '/rest/v2/halwen/perklin/preference/categories',
  FetchClubUrl: `${cmsBase}/perkline/clubs`,
  FetchPerklinePromotions: '/rest/v2/halwen/promotions/fetchAppPromotions',
  FetchPerklineProducts: '/rest/v2/halwen/promotions/getProductsForAppPromo',
  FetchBabyClub: `${cmsBase}/perkline/baby-club`,
  BabyClubSubmitUrl: '/rest/v2/halwen/babyclub/submit',
  DealsRegistration: '/rest/v2/halwen/promotions/registerAllPromotions',
  FetchSeniorClubUrl: `${cmsBase}/perkline/senior-club`,
  FetchGreatChoicesUrl: `${cmsBase}/perkline/personalisation/complete`,
  FetchLoadUrl: '/rest/v2/halwen/babyclub/load',
  FetchBabyBenefits: `${cmsBase}/perkline/babyclub/joined`,
  FetchPointsDetails: `${cmsBase}/perkline/pointsdetail`,
  FetchCashbackProducts: `${cmsBase}/perkline/cashbackwallet`,
  SeniorClubJoined: `${cmsBase}/perkline/senior-club-joined`,

  // Personalisation
  InteractionStudioUrl: settings.personalisationPage,

  // Product search index names
  SearchIndex: 'ProductIndex',
  SortAZIndex: 'ProductIndex_brand_AZ',
  SortZAIndex: 'ProductIndex_brand_ZA',
  PriceLowHigh: 'ProductIndex_price_asc',
  PriceHighLow: 'ProductIndex_price_desc',
  ProductNew: 'ProductIndex_new',
  ProductHighestRated: 'ProductIndex_highest_rated',
} as const;

/** A "/host/path" entry as a whole web address. The local back end speaks plain http. */
export const hostAddress = (entry: string) => `${BASE_URL.startsWith('http:') ? 'http' : 'https'}:/${entry}`;
