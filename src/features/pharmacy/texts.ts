/** Texts that only the pharmacy shows. */
export const pharmacyTexts = {
  DependantOver18: 'Dependent is over 18 and needs to create their own profile',
  PharmacyUnavailable: 'Pharmacy unaivalable currently',
  ProvideDoctorDetails: 'prescribing doctor details',
  ProvideGender: 'Please provide your Gender',
  ProvidePharmacy: 'Please provide your PrefferedPharmacy',
  ProvideTitle: 'Please provide your title',
  /** Completed with a field's name, as the two that follow. */
  ProvideValid: 'Please provide valid ',
};
