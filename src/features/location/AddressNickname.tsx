import { StyleSheet, View } from 'react-native';
import { appConstants } from '../../core/appConstants';
import { themed, usePalette } from '../../shell/colorThemes';
import { heightPx, widthPx } from '../../shell/sizing';
import { typeScale } from '../../shell/typeScale';
import { askName } from '../../shell/widgets/askName';
import { FieldError } from '../../shell/widgets/LiveRegion';
import { pressedBySpace } from '../../shell/widgets/press';
import { Text } from '../../shell/widgets/Text';
import { Touchable } from '../../shell/widgets/Touchable';
import { locationTexts } from './texts';
import type { AddressFormState } from './useAddressForm';

const usual: string[] = [appConstants.Home, appConstants.Office];

/** The name that an address is saved under: one of two usual ones, or the customer's own. */
export function AddressNickname({ form, question }: { form: AddressFormState; question: string }) {
  const styles = nameStyles(usePalette());
  const { ref, hasError, errorMessage } = form.mark('type', question);
  const name = form.values.type;
  const own = usual.includes(name) ? '' : name;

  const choose = (type: string) => form.change({ type });
  const nameIt = async () => {
    const given = await askName({
      title: appConstants.AddressName,
      value: own,
      placeholder: locationTexts.NamePlaceholder,
      buttonText: locationTexts.SaveName,
      maxLength: 15,
    });
    if (given) choose(given);
  };

  return (
    <View ref={ref} role="radiogroup" aria-label={question} style={styles.place}>
      <Text style={styles.question}>{question}</Text>
      <View style={styles.names}>
        {usual.map((text) => (
          <Name key={text} isChosen={name === text} onPress={() => choose(text)}>
            {text}
          </Name>
        ))}
        <Name isChosen={own.trim() !== ''} onPress={nameIt}>
          {shortened(own) || locationTexts.Custom}
        </Name>
      </View>
      <FieldError>{hasError && errorMessage}</FieldError>
    </View>
  );
}

const shortened = (name: string) => (name.length > 10 ? `${name.slice(0, 10)}...` : name);

type NameProps = { isChosen: boolean; onPress: () => void; children: string };

function Name({ isChosen, onPress, children }: NameProps) {
  const styles = nameStyles(usePalette());
  return (
    <Touchable
      role="radio"
      aria-checked={isChosen}
      onPress={onPress}
      {...pressedBySpace(onPress)}
      style={[styles.name, isChosen && styles.chosen]}
    >
      <Text numberOfLines={1} style={[styles.text, isChosen && styles.chosenText]}>
        {children}
      </Text>
    </Touchable>
  );
}

const nameStyles = themed((palette) =>
  StyleSheet.create({
    place: { width: widthPx(343) },
    question: { ...typeScale.heading, color: palette.PrimaryDarkColor },
    names: { marginTop: heightPx(12), flexDirection: 'row', gap: widthPx(8) },
    name: {
      minWidth: widthPx(84),
      maxWidth: widthPx(160),
      minHeight: Math.max(heightPx(48), 44),
      paddingHorizontal: widthPx(16),
      borderRadius: 100,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: palette.PrimaryBG,
    },
    chosen: { backgroundColor: palette.PrimaryDarkColor },
    text: { ...typeScale.button, color: palette.PrimaryColor },
    chosenText: { color: palette.GrayWhite },
  }),
);
