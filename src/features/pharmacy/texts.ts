/** Texts that only the pharmacy shows. */
export const pharmacyTexts = {
  /** The pharmacists' chat. */
  AskPharmacist: 'Ask our pharmacists about your medicine. In an emergency, call 10177.',
  SendMessage: 'Send message',
  YourMessage: 'Your message',
  /** The sides of a medical aid card. */
  CardBack: 'Back of the card',
  CardFront: 'Front of the card',
  DependantOver18: 'Dependent is over 18 and needs to create their own profile',
  /** Nobody knows whether an order has arrived. */
  OrderUnclear:
    'We could not find out whether the pharmacy has your order. Please ask there before you order your medicine again.',
  /** Before the same is ordered after that. */
  OrderAgain: 'Order it again?',
  MayComeTwice:
    'We could not find out whether the pharmacy has an earlier order of yours. If that was for the same medicine, it will come twice. Please ask there first.',
  YesOrderAgain: 'Yes, order again',
  NotNow: 'Not now',
  /** For whoever was signed out meanwhile. */
  PartlyOrdered: 'Not all of your medicine was ordered. Please sign in to see what is still due.',
  /** The medicine cart isn't what was to be ordered any more. */
  CartChanged: 'Your medicine cart has been changed, perhaps on another phone. Please check it before you order.',
  CartGone: 'This medicine is no longer in your cart. If you have ordered it already, you find it under "My orders".',
  SelectDependant: 'Please select a dependant.',
  /** Stands before what to do about it. */
  DependantUnknown: "We can't order for this dependent yet. ",
  PharmacyUnavailable: 'Pharmacy unaivalable currently',
  ProvideGender: 'Please provide your Gender',
  ProvidePharmacy: 'Please provide your PrefferedPharmacy',
  ProvideTitle: 'Please provide your title',
  /** The field of a registration; elsewhere the word is small. */
  PreferredPharmacy: 'Preferred Pharmacy',
  IDNumber: 'ID number',
  PhysicalAddress: 'Physical Address',
  /** Completed with a field's name. */
  ProvideValid: 'Please provide valid ',
};
