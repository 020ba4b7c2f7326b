import { errorConstants } from '../../../core/errorConstants';
import { contactRules } from '../../../shell/forms/personRules';
import { patientNameRules } from '../patientRegistration';

/** Whom the pharmacy turns to about an order, and how. */
export const recipientRules = {
  ...patientNameRules,
  ...contactRules({
    email: errorConstants.PleaseProvideYourEmailAddress,
    contactNumber: errorConstants.PleaseProvideYourContactNumber,
  }),
};
