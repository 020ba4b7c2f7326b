/** Texts that only the account shows. */
export const accountTexts = {
  /** Behind the name of a contact, such as "Cell number". */
  Changed: ' changed',
  DetailsChanged: 'Details changed',
  InvalidIdNumber: 'Invalid ID number',
  NotRegistered: 'User not registered for my medicine',
};
