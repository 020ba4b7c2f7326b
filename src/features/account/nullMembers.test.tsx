/*
 * Runs standWithNulls over the account pages. The medical form is wrapped with its own hook, since
 * the page listed under that name only redirects and draws nothing.
 */
import { standWithNulls } from '../../../test/nullMembers';
import { MedicalDetailsPage } from '../pharmacy/forms/MedicalDetailsPage';
import { accountPages } from './pages';
import { useMedicalDetails } from './profile/useMedicalDetails';

/** The second tab of the profile, without the first. */
const FamilyRecord = () => <MedicalDetailsPage {...useMedicalDetails({ isOpen: true, onNotice: () => {} })} />;

standWithNulls(accountPages, { EditProfilePage: undefined });
standWithNulls({ MedicalDetailsPage: async () => FamilyRecord }, { MedicalDetailsPage: undefined });
