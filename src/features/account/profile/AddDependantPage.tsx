import { appConstants } from '../../../core/appConstants';
import { pageConstants } from '../../../core/pageConstants';
import { usePalette } from '../../../shell/colorThemes';
import { useForm } from '../../../shell/forms/useForm';
import { Header } from '../../../shell/header/Header';
import type { PageProps } from '../../../shell/routes';
import { heightPx } from '../../../shell/sizing';
import { CustomButton } from '../../../shell/widgets/CustomButton';
import { LongFormPage } from '../../../shell/widgets/FormPage';
import { ChildFormFields } from './ChildFormFields';
import { childForm, childRules, enteredChild } from './childForm';

/** Takes the details of a child to the family's medical details, where they are saved. */
export function AddDependantPage({ navigation }: PageProps<'AddDependantPage'>) {
  const form = useForm(childForm(), childRules(false));
  const { GrayWhite } = usePalette();
  const confirm = () => {
    if (!form.validate()) return;
    navigation.popTo(pageConstants.EditProfilePage, { dependant: enteredChild(form.values) });
  };
  return (
    <LongFormPage
      header={
        <Header back color={GrayWhite}>
          {' '}
        </Header>
      }
      title={appConstants.EnterDependantDetails}
      note={appConstants.DependantDetails}
    >
      <ChildFormFields form={form} />
      <CustomButton marginTop={heightPx(10)} onPress={confirm}>
        {appConstants.AddDependent}
      </CustomButton>
    </LongFormPage>
  );
}
