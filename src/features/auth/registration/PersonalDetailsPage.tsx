import { useRef, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { appConstants } from '../../../core/appConstants';
import { errorConstants } from '../../../core/errorConstants';
import { themed, usePalette } from '../../../shell/colorThemes';
import { dateText } from '../../../shell/forms/calendarDate';
import { Header } from '../../../shell/header/Header';
import type { PageProps } from '../../../shell/routes';
import { fontPx, heightPx, widthPx } from '../../../shell/sizing';
import { typeScale } from '../../../shell/typeScale';
import { CustomButton } from '../../../shell/widgets/CustomButton';
import { DateModal } from '../../../shell/widgets/DateModal';
import { Indicator } from '../../../shell/widgets/Indicator';
import { InputFieldLabel } from '../../../shell/widgets/InputFieldLabel';
import { InputFieldLabelIcon } from '../../../shell/widgets/InputFieldLabelIcon';
import type { FieldHandle } from '../../../shell/widgets/OutlinedField';
import { Text } from '../../../shell/widgets/Text';
import { FormPage } from '../../../shell/widgets/FormPage';
import type { DetailsField } from './personalDetails';
import { usePersonalDetails } from './usePersonalDetails';

/** Today, 18 years ago: only adults may register by a date of birth. */
function latestBirthDate() {
  const today = new Date();
  return new Date(today.getFullYear() - 18, today.getMonth(), today.getDate());
}

export function PersonalDetailsPage(props: PageProps<'PersonalDetailsPage'>) {
  const { details, change, assignNumber, isWrong, isCardFlow, validateDetails } = usePersonalDetails(props);
  const [isPicking, setIsPicking] = useState(false);
  const surname = useRef<FieldHandle>(null);
  const cellNumber = useRef<FieldHandle>(null);
  const idNumber = useRef<FieldHandle>(null);
  const palette = usePalette();
  const styles = pageStyles(palette);

  const field = (name: DetailsField, label: string) => ({
    type: 'login',
    label,
    outlineColor: palette.PrimaryLighterColor,
    hasError: isWrong(name),
    errorMessage: errorConstants.PleaseProvideYour + label,
  });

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
        <View role="radiogroup" aria-label={appConstants.SouthAfricanCitizen} style={styles.citizenship}>
          <Text style={styles.question}>{appConstants.SouthAfricanCitizen}</Text>
          <View style={styles.choices}>
            <Choice isChosen={details.isCitizen} onPress={() => change({ isCitizen: true })}>
              {appConstants.Yes}
            </Choice>
            <Choice isChosen={!details.isCitizen} onPress={() => change({ isCitizen: false })}>
              {appConstants.No}
            </Choice>
          </View>
        </View>
        <View style={styles.fields}>
          <InputFieldLabel
            {...field('firstName', appConstants.Name)}
            value={details.firstName}
            emitValue={(firstName) => change({ firstName })}
            maxLength={30}
            autoComplete="given-name"
            autoCapitalize="words"
            returnKeyType="next"
            onSubmitEditing={() => surname.current?.focus()}
          />
          <InputFieldLabel
            {...field('lastName', appConstants.Surname)}
            ref={surname}
            value={details.lastName}
            emitValue={(lastName) => change({ lastName })}
            maxLength={30}
            autoComplete="family-name"
            autoCapitalize="words"
            returnKeyType="next"
            onSubmitEditing={() => cellNumber.current?.focus()}
          />
          <InputFieldLabel
            {...field('cellNumber', appConstants.CellNumber)}
            ref={cellNumber}
            value={details.cellNumber}
            emitValue={assignNumber}
            maxLength={12}
            keyboardType="numeric"
            textContentType="telephoneNumber"
            autoComplete="tel-national"
            onSubmitEditing={() => (details.isCitizen ? idNumber.current?.focus() : setIsPicking(true))}
          />
          {details.isCitizen ? (
            <InputFieldLabelIcon
              key="idNumber"
              {...field('idNumber', appConstants.SAIDNumber)}
              ref={idNumber}
              defaultValue={details.idNumber}
              emitText={(text) => change({ idNumber: text })}
              maxLength={13}
              keyboardType="numeric"
              autoComplete="off"
              onSubmitEditing={validateDetails}
            />
          ) : (
            <InputFieldLabelIcon
              key="birthDate"
              {...field('birthDate', appConstants.DateOfBirth)}
              defaultValue={details.birthDate && dateText(details.birthDate)}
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
          value={latestBirthDate()}
          maximumDate={latestBirthDate()}
          onConfirm={(birthDate) => {
            change({ birthDate });
            setIsPicking(false);
          }}
          onCancel={() => setIsPicking(false)}
        />
      )}
    </>
  );
}

type ChoiceProps = { isChosen: boolean; onPress: () => void; children: string };

function Choice({ isChosen, onPress, children }: ChoiceProps) {
  const styles = pageStyles(usePalette());
  return (
    <Pressable
      role="radio"
      aria-checked={isChosen}
      onPress={onPress}
      style={[styles.choice, isChosen && styles.chosen]}
    >
      <Text style={[styles.choiceText, isChosen && styles.chosenText]}>{children}</Text>
    </Pressable>
  );
}

const pageStyles = themed((palette) =>
  StyleSheet.create({
    citizenship: { width: widthPx(327) },
    question: { ...typeScale.link, color: palette.Gray800 },
    choices: { marginTop: heightPx(8), flexDirection: 'row', justifyContent: 'space-between' },
    choice: {
      width: widthPx(155.5),
      height: heightPx(52),
      borderWidth: 1,
      borderRadius: 4,
      borderColor: palette.PrimaryLighterColor,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: palette.GrayShadowBackgroundColor,
    },
    chosen: { backgroundColor: palette.PrimaryColor },
    choiceText: { fontFamily: 'Roboto-Regular', fontSize: fontPx(16), lineHeight: fontPx(20), color: palette.Gray900 },
    chosenText: { fontFamily: 'Roboto-Bold', color: palette.GrayShadowBackgroundColor },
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
