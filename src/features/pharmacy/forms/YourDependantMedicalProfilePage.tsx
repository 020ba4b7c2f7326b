import { appConstants } from '../../../core/appConstants';
import { usePalette } from '../../../shell/colorThemes';
import type { PageProps } from '../../../shell/routes';
import { heightPx } from '../../../shell/sizing';
import { CustomButton } from '../../../shell/widgets/CustomButton';
import { Feedback } from '../../../shell/widgets/Feedback';
import { LongFormPage } from '../../../shell/widgets/FormPage';
import { DependantFields } from './DependantFields';
import { useDependantForm } from './useDependantForm';

/** Adds a child for whom medicine is ordered. The page before then lists it. */
export function YourDependantMedicalProfilePage({ navigation }: PageProps<'YourDependantMedicalProfilePage'>) {
  const { form, feedback, onValidate } = useDependantForm(() => navigation.goBack());
  const { Red } = usePalette();
  return (
    <>
      <LongFormPage title={appConstants.YourDependantsMedicalProfile} note={appConstants.DependantsAreAnyoneWhoRelies}>
        <DependantFields form={form} />
        <CustomButton marginTop={heightPx(10)} onPress={onValidate}>
          {appConstants.Continue}
        </CustomButton>
      </LongFormPage>
      <Feedback {...feedback} hideTime={3000} bgColor={Red} />
    </>
  );
}
