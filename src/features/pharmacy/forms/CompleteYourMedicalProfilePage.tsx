import { StyleSheet, View } from 'react-native';
import { appConstants } from '../../../core/appConstants';
import { dateText } from '../../../platform/calendarDate';
import { themed, usePalette } from '../../../shell/colorThemes';
import { Header } from '../../../shell/header/Header';
import type { PageProps } from '../../../shell/routes';
import { heightPx, widthPx } from '../../../shell/sizing';
import { typeScale } from '../../../shell/typeScale';
import { CellNumberField } from '../../../shell/widgets/ContactFields';
import { CustomButton } from '../../../shell/widgets/CustomButton';
import { Feedback } from '../../../shell/widgets/Feedback';
import { FormPanel, LongFormPage } from '../../../shell/widgets/FormPage';
import { GenderField, PersonFields, TitleField } from '../../../shell/widgets/PersonFields';
import { PickedField } from '../../../shell/widgets/PickedField';
import { Text } from '../../../shell/widgets/Text';
import { pharmacyTexts } from '../texts';
import { IdentityField } from './IdentityField';
import { AddressRow, MedicalAidRow, RepeatMedication } from './MedicalRows';
import { useCompleteProfile } from './useCompleteProfile';

/** The customer registers as a patient of the pharmacy, or corrects what it has on file. */
export function CompleteYourMedicalProfilePage(props: PageProps<'CompleteYourMedicalProfilePage'>) {
  const { form, feedback, onValidate, choosePharmacy, goBack } = useCompleteProfile(props);
  const { pharmacy } = form.values;
  const palette = usePalette();
  const styles = pageStyles(palette);

  return (
    <>
      <LongFormPage
        header={
          <Header back onBack={goBack} color={palette.GrayWhite}>
            {' '}
          </Header>
        }
        title={appConstants.CompleteYourMedicalProfile}
        note={appConstants.MakeSureTheseDetailsAreCorrect}
      >
        <TitleField form={form} />
        <PersonFields form={form} />
        <IdentityField form={form} write={dateText} />
        <CellNumberField form={form} />
        <GenderField form={form} />
        <FormPanel>
          <View style={styles.rows}>
            <AddressRow form={form} />
            <MedicalAidRow form={form} />
          </View>
        </FormPanel>
        <FormPanel>
          <View>
            <PickedField
              {...form.mark('pharmacy', pharmacyTexts.PreferredPharmacy)}
              label={pharmacyTexts.PreferredPharmacy}
              value={pharmacy?.storeName ?? ''}
              onPressIn={choosePharmacy}
            />
            <Text style={styles.note}>{appConstants.WeWillUseThisAsYourPreferredCollectionPharmacy}</Text>
          </View>
        </FormPanel>
        <FormPanel>
          <RepeatMedication form={form} />
          <CustomButton marginTop={heightPx(10)} onPress={onValidate}>
            {appConstants.Continue}
          </CustomButton>
        </FormPanel>
      </LongFormPage>
      <Feedback {...feedback} hideTime={3000} bgColor={palette.Red} />
    </>
  );
}

const pageStyles = themed((palette) =>
  StyleSheet.create({
    rows: { gap: heightPx(8) },
    note: { marginTop: heightPx(4), paddingHorizontal: widthPx(2), ...typeScale.small, color: palette.Gray700 },
  }),
);
