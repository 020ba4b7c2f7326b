import { appConstants } from '../../../core/appConstants';
import { usePalette } from '../../../shell/colorThemes';
import { latestAdultBirthDate } from '../../../shell/forms/birthDate';
import { contactRules } from '../../../shell/forms/personRules';
import { useForm } from '../../../shell/forms/useForm';
import { heightPx, widthPx } from '../../../shell/sizing';
import { CellNumberField } from '../../../shell/widgets/ContactFields';
import { CustomButton } from '../../../shell/widgets/CustomButton';
import { LongFormPage } from '../../../shell/widgets/FormPage';
import { InputFieldLabel } from '../../../shell/widgets/InputFieldLabel';
import { BirthDateField, PersonFields } from '../../../shell/widgets/PersonFields';
import { CitizenSwitch } from '../../pharmacy/forms/DependantFields';
import { prescriptionTexts } from '../texts';
import { isIdNumber, nameRules } from './rules';

const nobody = {
  firstName: '',
  lastName: '',
  contactNumber: '',
  isCitizen: true,
  idNumber: '',
  birthDate: undefined as Date | undefined,
};

/** Asks for the details of somebody who is to approve an order. They are only checked. */
export function EnterPatientDetailsPage() {
  const { Gray450 } = usePalette();
  const form = useForm(nobody, {
    ...nameRules,
    contactNumber: contactRules({ contactNumber: prescriptionTexts.InvalidContactNumber }).contactNumber,
    idNumber: (text, { isCitizen }) => !isCitizen || isIdNumber(text),
    birthDate: (date, { isCitizen }) => isCitizen || !!date || prescriptionTexts.InvalidBirthDate,
  });
  const { isCitizen, birthDate } = form.values;
  return (
    <LongFormPage title={appConstants.EnterPatientDetails} note={appConstants.SendThemASMSToApproveThisOrder}>
      <PersonFields form={form} firstNameLabel={prescriptionTexts.PatientFirstName} outlineColor={Gray450} isOther />
      <CellNumberField form={form} outlineColor={Gray450} autoComplete="off" />
      <CitizenSwitch
        question={appConstants.IsThePatientASouthAfricanCitizen}
        isCitizen={isCitizen}
        onChange={(answer) => form.change({ isCitizen: answer })}
      />
      {isCitizen ? (
        <InputFieldLabel
          {...form.field('idNumber', prescriptionTexts.IdNumber)}
          outlineColor={Gray450}
          keyboardType="numeric"
          autoComplete="off"
        />
      ) : (
        <BirthDateField
          {...form.mark('birthDate', appConstants.DateOfBirth)}
          value={birthDate}
          latest={latestAdultBirthDate()}
          onPicked={(date) => form.change({ birthDate: date })}
        />
      )}
      <CustomButton
        width={widthPx(327)}
        marginTop={heightPx(10)}
        onPress={form.validate}
        styles={{ alignSelf: 'center' }}
      >
        {appConstants.Continue}
      </CustomButton>
    </LongFormPage>
  );
}
