import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { appConstants } from '../../../core/appConstants';
import { imageConstants } from '../../../core/imageConstants';
import { themed, usePalette } from '../../../shell/colorThemes';
import { heightPx } from '../../../shell/sizing';
import { typeScale } from '../../../shell/typeScale';
import { AnswerTile } from '../../../shell/widgets/AnswerTile';
import { CustomButton } from '../../../shell/widgets/CustomButton';
import { Feedback } from '../../../shell/widgets/Feedback';
import { LongFormPage } from '../../../shell/widgets/FormPage';
import { HalfSwitch } from '../../../shell/widgets/HalfSwitch';
import { Text } from '../../../shell/widgets/Text';
import type { useRecipient } from './useRecipient';

type RecipientFormProps = {
  header: ReactNode;
  recipient: ReturnType<typeof useRecipient>;
  onSwitch: (isForOther: boolean) => void;
  onAdd: () => void;
  /** What the customer says of themselves. */
  children: ReactNode;
};

/** Asks who an order of medicine is for. */
export function RecipientForm({ header, recipient, onSwitch, onAdd, children }: RecipientFormProps) {
  const { isForOther, dependants, isChosen, choose, onContinue, feedback } = recipient;
  const palette = usePalette();
  const styles = formStyles(palette);
  return (
    <>
      <LongFormPage header={header} title={appConstants.WhoIsTheMedicationFor}>
        <HalfSwitch
          aria-label={appConstants.WhoIsTheMedicationFor}
          leftText={appConstants.Myself}
          rightText={appConstants.Dependants}
          isRight={isForOther}
          onSwitch={onSwitch}
        />
        {isForOther ? (
          <>
            <Text role="heading" style={styles.heading}>
              {appConstants.Dependants}
            </Text>
            <View style={styles.tiles}>
              {dependants.length > 0 && (
                <View role="radiogroup" aria-label={appConstants.Dependants} style={styles.tiles}>
                  {dependants.map((dependant, index) => (
                    <AnswerTile
                      key={dependant.patientIdentifier?.ostrandId ?? index}
                      isChosen={isChosen(dependant)}
                      onPress={() => choose(dependant)}
                    >
                      {dependant.patientDetails?.firstName ?? ''}
                    </AnswerTile>
                  ))}
                </View>
              )}
              <AnswerTile endPicture={imageConstants.Adduser} onPress={onAdd}>
                {appConstants.NewDependent}
              </AnswerTile>
            </View>
          </>
        ) : (
          children
        )}
        <CustomButton marginTop={heightPx(10)} onPress={onContinue}>
          {appConstants.Continue}
        </CustomButton>
      </LongFormPage>
      <Feedback {...feedback} bgColor={palette.Red} />
    </>
  );
}

const formStyles = themed((palette) =>
  StyleSheet.create({
    heading: { marginTop: heightPx(10), ...typeScale.heading, color: palette.PrimaryDarkColor },
    tiles: { gap: heightPx(8) },
  }),
);
