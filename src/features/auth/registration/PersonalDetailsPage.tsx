import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { appConstants } from '../../../core/appConstants';
import { dateText } from '../../../platform/calendarDate';
import { themed, usePalette } from '../../../shell/colorThemes';
import { groupCellNumber } from '../../../shell/forms/cellNumber';
import { Header } from '../../../shell/header/Header';
import type { PageProps } from '../../../shell/routes';
import { heightPx, widthPx } from '../../../shell/sizing';
import { typeScale } from '../../../shell/typeScale';
import { CustomButton } from '../../../shell/widgets/CustomButton';
import { DateModal } from '../../../shell/widgets/DateModal';
import { FormPage } from '../../../shell/widgets/FormPage';
import { Indicator } from '../../../shell/widgets/Indicator';
import { InputFieldLabel } from '../../../shell/widgets/InputFieldLabel';
import { InputFieldLabelIcon } from '../../../shell/widgets/InputFieldLabelIcon';
import { Text } from '../../../shell/widgets/Text';
import { YesNo } from '../../../shell/widgets/YesNo';
import { usePersonalDetails } from './usePersonalDetails';

/** Today, 18 years ago: only adults may register by a date of birth. */
function latestBirthDate() {
  const today = new Date();
  return new Date(today.getFullYear() - 18, today.getMonth(), today.getDate());
}

export function PersonalDetailsPage(props: PageProps<'PersonalDetailsPage'>) {
  const { form, isCardFlow, validateDetails } = usePersonalDetails(props);
  const { isCitizen, birthDate } = form.values;
  const [isPicking, setIsPicking] = useState(false);
  const styles = pageStyles(usePalette());

  return (
    <>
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
          <InputFieldLabel
            type="login"
            {...form.field('firstName', appConstants.Name)}
            maxLength={30}
            autoComplete="given-name"
            autoCapitalize="words"
          />
          <InputFieldLabel
            type="login"
            {...form.field('lastName', appConstants.Surname)}
            maxLength={30}
            autoComplete="family-name"
            autoCapitalize="words"
          />
          <InputFieldLabel
            type="login"
            {...form.field('cellNumber', appConstants.CellNumber)}
            emitValue={(text) => form.change({ cellNumber: groupCellNumber(text) })}
            maxLength={12}
            keyboardType="numeric"
            textContentType="telephoneNumber"
            autoComplete="tel-national"
          />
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
            <InputFieldLabelIcon
              key="birthDate"
              type="login"
              label={appConstants.DateOfBirth}
              {...form.mark('birthDate', appConstants.DateOfBirth)}
              defaultValue={birthDate && dateText(birthDate)}
              editable={false}
              showSoftInputOnFocus={false}
              contextMenuHidden
              onPressIn={() => setIsPicking(true)}
            />
          )}
        </View>
        <CustomButton width={widthPx(327)} marginTop={heightPx(24)} onPress={validateDetails}>
          {appConstants.Continue}
        </CustomButton>
        <Text style={styles.note}>{appConstants.IssuePerkline}</Text>
      </FormPage>
      {isPicking && (
        <DateModal
          label={appConstants.DateOfBirth}
          value={birthDate ?? latestBirthDate()}
          maximumDate={latestBirthDate()}
          onConfirm={(date) => {
            form.change({ birthDate: date });
            setIsPicking(false);
          }}
          onCancel={() => setIsPicking(false)}
        />
      )}
    </>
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
