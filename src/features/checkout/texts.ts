/** Texts that only checkout and payment show. */
export const checkoutTexts = {
  /** Says what the percentages are, for screen readers. */
  Share: 'Share to use',
  AmountAboveZero: 'Enter an amount greater than 0',
  AboveCashback: 'Cashback amount entered is more than the available cashback. Please enter lower value',
  AboveOrder: 'Cashback amount entered is more than the order total. Please enter lower value',
  /** Stands before the amount, and the other one behind it. */
  Using: 'Using ',
  Cashback: ' Cashback.',

  DeliveryDetails: 'Delivery details',
  CollectionDetails: 'Collection details',
  AddDeliveryAddress: 'Add a delivery address',
  DeliveringTo: 'Delivering to',
  SavedAddresses: 'My saved addresses',
  AddNewAddress: 'Add a new address',
  NoSavedAddresses: 'We couldn’t get your saved addresses.',
  AddStore: 'Add store details',
  PickUpFrom: 'Pick up from',
  AddBillingAddress: 'Add a separate billing address',
  BillingAddress: 'Billing address',
  AddABillingAddress: 'Add billing address',
  EditBillingAddress: 'Edit billing address',
  AddInstructions: 'Add special instructions',
  InstructionsHint:
    "If you have specific delivery preferences or additional details you'd like our delivery team to be aware of, add them here.",
  EnterInstructions: 'Please enter special instructions',
  SaveInstructions: 'Save instructions',
  Confirm: 'Confirm',

  /** Each ends what `PleaseProvideYour` begins. */
  ValidFirstName: 'firstname',
  ValidSurname: 'surname',
  ValidEmail: 'email address',
  ValidNumber: 'contact number',
  ValidDeliveryAddress: 'delivery address.',
  ValidBillingAddress: 'billing address.',
  ValidAddressName: 'address name',
  SelectStore: 'Please select a valid store.',
  EBucksRemoved: 'eBucks Removed.',

  ConfirmNewAddress: 'Confirm new delivery address',
  AddDeliveryAddressTitle: 'Add new delivery address',
  UseSavedAddress: 'Use saved address instead',

  OrderDetails: 'Order details',
  /** Each before its number. */
  Delivery: 'Delivery ',
  Collection: 'Collection ',
  WorkingDays: ' working days',
  FulfilledBy: 'Fulfilled by ',
  Free: 'Free',
  YourItems: 'Your items',
  SplitItems:
    'We’ve had to split your items up because some of the items are coming from a different locations, and might take longer.',
  EstimatedTimes:
    'Please note delivery times are estimated and can change based on your delivery address or pick-up point.',
};
