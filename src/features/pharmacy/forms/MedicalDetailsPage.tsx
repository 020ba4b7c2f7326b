import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { appConstants } from '../../../core/appConstants';
import { pageConstants } from '../../../core/pageConstants';
import type { PatientMember } from '../../../core/patientRecords';
import { isoDate } from '../../../platform/calendarDate';
import { themed, usePalette } from '../../../shell/colorThemes';
import type { FormOf } from '../../../shell/forms/useForm';
import { useAppNavigation } from '../../../shell/routes';
import { heightPx } from '../../../shell/sizing';
import { typeScale } from '../../../shell/typeScale';
import { FormPanel } from '../../../shell/widgets/FormPage';
import { GreyRow } from '../../../shell/widgets/GreyRow';
import { InputFieldLabel } from '../../../shell/widgets/InputFieldLabel';
import { GenderField, PersonFields, TitleField } from '../../../shell/widgets/PersonFields';
import { Text } from '../../../shell/widgets/Text';
import { genderText, type PatientForm } from '../patientRegistration';
import { pleaseNote } from '../pleaseNote';
import { IdentityField } from './IdentityField';
import { AddressRow, MedicalAidRow, RepeatMedication, shownAid } from './MedicalRows';

export type MedicalDetailsProps = {
  /** The owner's, with `medicalDetailsRules`: it also loads, checks and saves what the form holds. */
  form: FormOf<PatientForm>;
  /** With details and identifier of each child in one record. */
  dependants: PatientMember[];
  /** Opens the details of a child on the list; without one, of a new child. */
  openDependant: (dependant?: PatientMember) => void;
  /** The record is still being read. */
  isLoading?: boolean;
};

/** What the pharmacy knows of the customer and the family, inside the page that edits the whole profile. */
export function MedicalDetailsPage({ form, dependants, openDependant, isLoading }: MedicalDetailsProps) {
  const { contactNumber, medicalAid, pharmacy } = form.values;
  const navigation = useAppNavigation();
  const styles = formStyles(usePalette());
  const storeCode = pharmacy?.preferredPharmacy;
  const aid = shownAid(medicalAid);

  // biome-ignore lint/correctness/useExhaustiveDependencies: the rules are told again for another record or pharmacy
  useEffect(() => void pleaseNote(), [storeCode, isLoading]);

  const choosePharmacy = () =>
    navigation.navigate(pageConstants.AccountNavigator, {
      screen: pageConstants.StoreLocatorPage,
      params: { fromPage: 'pharmacy-account' },
    });

  return (
    <>
      <Text style={styles.note}>{appConstants.MakeSureTheseDetailsAreCorrect}</Text>
      <TitleField form={form} required />
      <PersonFields form={form} required />
      <InputFieldLabel
        {...form.field('contactNumber', appConstants.ContactNumber)}
        value={contactNumber.replace(/\s/g, '')}
        required
        maxLength={10}
        keyboardType="numeric"
        textContentType="telephoneNumber"
        autoComplete="tel-national"
      />
      <IdentityField form={form} required write={isoDate} />
      <GenderField form={form} required />
      <FormPanel>
        <View style={styles.rows}>
          <AddressRow form={form} />
          {aid.value ? (
            <GreyRow {...aid} /> // only the pharmacy changes an aid that it has checked
          ) : (
            <MedicalAidRow form={form} />
          )}
        </View>
      </FormPanel>
      <FormPanel>
        <View style={styles.rows}>
          {dependants.length > 0 && (
            <Text role="heading" style={styles.heading}>
              {appConstants.Dependants}
            </Text>
          )}
          {dependants.map((dependant, index) => {
            const { firstName, lastName, gender, relationship = '' } = dependant.patientDetails ?? {};
            return (
              <GreyRow
                key={dependant.patientIdentifier?.ostrandId ?? `new ${index}`}
                value={firstName}
                detail={lastName}
                lines={[genderText(gender) || 'Female', relationship]}
                onPress={() => openDependant(dependant)}
              />
            );
          })}
          <GreyRow add={appConstants.AddDependent} onPress={() => openDependant()} />
        </View>
      </FormPanel>
      <FormPanel>
        <GreyRow
          heading={appConstants.PreferredPharmacy}
          value={pharmacy && (pharmacy.storeName ?? storeCode)}
          add={appConstants.AddPreferredPharmacy}
          onPress={choosePharmacy}
          {...form.mark('pharmacy', appConstants.PreferredPharmacy)}
        />
      </FormPanel>
      <FormPanel>
        <RepeatMedication form={form} />
      </FormPanel>
    </>
  );
}

const formStyles = themed((palette) =>
  StyleSheet.create({
    note: { ...typeScale.lead, color: palette.Gray800 },
    rows: { gap: heightPx(8) },
    heading: { ...typeScale.heading, marginBottom: heightPx(4), color: palette.PrimaryDarkColor },
  }),
);
