/** Texts that only the order of a prescription shows. */
export const prescriptionTexts = {
  AddADependant: 'Add a dependant',
  /** Follows a child's first name. */
  MedicalInformationOf: "'s medical information",
  PrescriptionAdded: 'Prescription added.',
  PatientFirstName: 'First Name',
  InvalidFirstName: 'Invalid first name',
  InvalidSurname: 'Invalid surname',
  InvalidContactNumber: 'Invalid contact number',
  InvalidContactDetails: 'Invalid contact details',
  InvalidIdNumber: 'Invalid ID number',
  InvalidBirthDate: 'Invalid Date of Birth',
  InvalidStore: 'Invalid store details',
  StoreWithProfile: 'Store where you have a profile',
  IdNumber: 'ID number',
  OptionalAddress: 'Physical address (optional)',
  InStoreScripts: 'Perscriptions',
  OverTheCounter: 'Order over-the-counter',
  SearchAProduct: 'Search a product...',
  Categories: ['All', 'Pain and fever', 'Cough, cold and flu', 'Skin care'],
  SamplePeople: [
    { id: 1, name: 'Thandi Nkosi (you)', relation: 'Main member' },
    { id: 2, name: 'Sipho Nkosi', relation: 'Dependent' },
  ],

  SignInForScripts: 'Sign in to see your scripts',
  Remove: 'Remove',
  SpecialInstructions: 'Special instructions',
  DeliveryHint: 'Provide additional delivery information (e.g. Complex name/unit no.)',
  Collection: 'Collection',
  Search: 'Search',
  /** Before the only number of an order. */
  Number: 'RFM ',
  MedicationOrder: 'Medication order',
  NoGenerics: 'Do not accept generic substitutions',
  /** Above medicine whose order was never answered. */
  Unclear: 'We could not find out whether the pharmacy has this order. Please ask there before you order it again:',
  /** Repeats that weren't sent, since the list they were chosen from is out of date. */
  RepeatsChanged:
    'Some of this medicine has been ordered already, or its prescription has changed. Please look at what is still due.',
};
