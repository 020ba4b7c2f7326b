import { appConstants } from '../../../core/appConstants';
import { usePalette } from '../../../shell/colorThemes';
import { latestAdultBirthDate } from '../../../shell/forms/birthDate';
import { groupCellNumber } from '../../../shell/forms/cellNumber';
import { useForm } from '../../../shell/forms/useForm';
import { Header } from '../../../shell/header/Header';
import { heightPx, widthPx } from '../../../shell/sizing';
import { CustomButton } from '../../../shell/widgets/CustomButton';
import { LongFormPage } from '../../../shell/widgets/FormPage';
import { InputFieldLabel } from '../../../shell/widgets/InputFieldLabel';
import { CitizenSwitch } from '../../pharmacy/forms/DependantFields';
import { BirthDateField } from '../../pharmacy/forms/PersonFields';
import { prescriptionTexts } from '../texts';
import { isCellNumber, isFirstName, isIdNumber, isSurname } from './rules';

const nobody = {
  firstName: '',
  surname: '',
  contactNumber: '',
  isCitizen: true,
  idNumber: '',
  birthDate: undefined as Date | undefined,
};

/** Asks for the details of somebody who is to approve an order. They are only checked. */
export function EnterPatientDetailsPage() {
  const { GrayWhite, Gray450 } = usePalette();
  const form = useForm(nobody, {
    firstName: isFirstName,
    surname: isSurname,
    contactNumber: isCellNumber(prescriptionTexts.InvalidContactNumber),
    idNumber: (text, { isCitizen }) => !isCitizen || isIdNumber(text),
    birthDate: (date, { isCitizen }) => isCitizen || !!date || prescriptionTexts.InvalidBirthDate,
  });
  const { isCitizen, birthDate } = form.values;
  return (
    <LongFormPage
      header={
        <Header back color={GrayWhite}>
          {' '}
        </Header>
      }
      title={appConstants.EnterPatientDetails}
      note={appConstants.SendThemASMSToApproveThisOrder}
    >
      <InputFieldLabel
        {...form.field('firstName', prescriptionTexts.PatientFirstName)}
        outlineColor={Gray450}
        maxLength={30}
        autoComplete="off"
      />
      <InputFieldLabel
        {...form.field('surname', appConstants.Surname)}
        outlineColor={Gray450}
        maxLength={30}
        autoComplete="off"
      />
      <InputFieldLabel
        {...form.field('contactNumber', appConstants.ContactNumber)}
        emitValue={(text) => form.change({ contactNumber: groupCellNumber(text) })}
        outlineColor={Gray450}
        maxLength={12}
        keyboardType="numeric"
        textContentType="telephoneNumber"
        autoComplete="off"
      />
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
