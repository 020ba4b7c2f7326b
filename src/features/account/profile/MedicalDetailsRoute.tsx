import { useEffect } from 'react';
import { pageConstants } from '../../../core/pageConstants';
import type { PageProps } from '../../../shell/routes';

/** The pharmacy's form stands in the customer's profile, which keeps and saves what it holds: this route leads there. */
export function MedicalDetailsRoute({ navigation }: PageProps<'MedicalDetailsPage'>) {
  useEffect(() => navigation.replace(pageConstants.EditProfilePage, { isMedical: true }), [navigation]);
  return null;
}
