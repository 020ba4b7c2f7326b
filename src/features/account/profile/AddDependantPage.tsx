/*
 * Collects a new child in a form and hands it back to the profile page as a route parameter.
 * Nothing is sent to the server from here, so the child is lost if the profile is left without
 * saving.
 */
import { appConstants } from '../../../core/appConstants';
import { pageConstants } from '../../../core/pageConstants';
import { useForm } from '../../../shell/forms/useForm';
import type { PageProps } from '../../../shell/routes';
import { heightPx } from '../../../shell/sizing';
import { CustomButton } from '../../../shell/widgets/CustomButton';
import { LongFormPage } from '../../../shell/widgets/FormPage';
import { ChildFormFields } from './ChildFormFields';
import { childForm, childRules, enteredChild } from './childForm';

/** Takes the details of a child to the family's medical details, where they are saved. */
export function AddDependantPage({ navigation }: PageProps<'AddDependantPage'>) {
  // A new child has no aid that the pharmacy has checked, so the payment fields are ruled too.
  const form = useForm(childForm(), childRules(false));
  const confirm = () => {
    if (!form.validate()) return;
    // Without a record on file, enteredChild fills in the relationship 'Child'.
    navigation.popTo(pageConstants.EditProfilePage, { dependant: enteredChild(form.values) });
  };
  return (
    <LongFormPage title={appConstants.EnterDependantDetails} note={appConstants.DependantDetails}>
      <ChildFormFields form={form} />
      <CustomButton marginTop={heightPx(10)} onPress={confirm}>
        {appConstants.AddDependent}
      </CustomButton>
    </LongFormPage>
  );
}
