import { StyleSheet, View } from 'react-native';
import { appConstants } from '../../../core/appConstants';
import { themed, usePalette } from '../../../shell/colorThemes';
import { latestAdultBirthDate } from '../../../shell/forms/birthDate';
import { Header } from '../../../shell/header/Header';
import type { PageProps } from '../../../shell/routes';
import { heightPx, widthPx } from '../../../shell/sizing';
import { typeScale } from '../../../shell/typeScale';
import { CellNumberField } from '../../../shell/widgets/ContactFields';
import { CustomButton } from '../../../shell/widgets/CustomButton';
import { FormPage } from '../../../shell/widgets/FormPage';
import { Indicator } from '../../../shell/widgets/Indicator';
import { InputFieldLabelIcon } from '../../../shell/widgets/InputFieldLabelIcon';
import { BirthDateField, PersonFields } from '../../../shell/widgets/PersonFields';
import { Text } from '../../../shell/widgets/Text';
import { YesNo } from '../../../shell/widgets/YesNo';
import { usePersonalDetails } from './usePersonalDetails';

export function PersonalDetailsPage(props: PageProps<'PersonalDetailsPage'>) {
  const { form, isCardFlow, validateDetails } = usePersonalDetails(props);
  const { isCitizen, birthDate } = form.values;
  const styles = pageStyles(usePalette());

  return (
    <FormPage
      header={
        <>
          <Header back />
          {isCardFlow ? <Indicator stepperDouble activeIndex={1} /> : <Indicator activeIndex={2} />}
        </>
      }
      title={appConstants.ProvideDetails}
      width={widthPx(327)}
    >
      <YesNo
        type="login"
        question={appConstants.SouthAfricanCitizen}
        value={isCitizen}
        onChange={(isYes) => form.change({ isCitizen: isYes })}
      />
      <View style={styles.fields}>
        <PersonFields type="login" form={form} firstNameLabel={appConstants.Name} />
        <CellNumberField type="login" form={form} label={appConstants.CellNumber} />
        {isCitizen ? (
          <InputFieldLabelIcon
            key="idNumber"
            type="login"
            {...form.iconField('idNumber', appConstants.SAIDNumber)}
            maxLength={13}
            keyboardType="numeric"
            autoComplete="off"
            onSubmitEditing={validateDetails}
          />
        ) : (
          <BirthDateField
            key="birthDate"
            type="login"
            {...form.mark('birthDate', appConstants.DateOfBirth)}
            value={birthDate}
            latest={latestAdultBirthDate()}
            onPicked={(date) => form.change({ birthDate: date })}
          />
        )}
      </View>
      <CustomButton width={widthPx(327)} marginTop={heightPx(24)} onPress={validateDetails}>
        {appConstants.Continue}
      </CustomButton>
      <Text style={styles.note}>{appConstants.IssuePerkline}</Text>
    </FormPage>
  );
}

const pageStyles = themed((palette) =>
  StyleSheet.create({
    fields: { marginTop: heightPx(18), gap: heightPx(10) },
    note: {
      width: widthPx(311),
      marginTop: heightPx(16),
      ...typeScale.body,
      textAlign: 'center',
      color: palette.Gray800,
    },
  }),
);
