/** Texts that only the order of a prescription shows. */
export const prescriptionTexts = {
  AddADependant: 'Add a dependant',
  /** Follows a child's first name. */
  MedicalInformationOf: "'s medical information",
  PrescriptionAdded: 'Prescription added.',
  /** What Android says before it asks for the camera once more. */
  CameraRationale: {
    title: 'App Camera Permission',
    message: 'App needs access to your camera ',
    buttonNeutral: 'Ask Me Later',
    buttonNegative: 'Cancel',
    buttonPositive: 'OK',
  },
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
};
