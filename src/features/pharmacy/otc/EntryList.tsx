import { StyleSheet, View } from 'react-native';
import { imageConstants } from '../../../core/imageConstants';
import { themed, usePalette } from '../../../shell/colorThemes';
import { removeEmojis } from '../../../shell/forms/removeEmojis';
import { heightPx, widthPx } from '../../../shell/sizing';
import { typeScale } from '../../../shell/typeScale';
import { plainKeyboard } from '../../../shell/widgets/fieldAccess';
import { InputFieldLabelIcon } from '../../../shell/widgets/InputFieldLabelIcon';
import { Picture } from '../../../shell/widgets/Picture';
import { Text } from '../../../shell/widgets/Text';
import { Touchable } from '../../../shell/widgets/Touchable';

type EntryListProps = {
  question: string;
  /** Of the field: "Add allergies". */
  label: string;
  entries: readonly string[];
  /** What the field holds and nobody has added yet. `withTyped` counts it too. */
  typed: string;
  onChange: (entries: string[], typed: string) => void;
};

/** A question that is answered by any number of short texts. */
export function EntryList({ question, label, entries, typed, onChange }: EntryListProps) {
  const styles = listStyles(usePalette());
  const add = () => typed.trim() && onChange([...entries, typed.trim()], '');
  return (
    <View style={styles.list}>
      <Text role="heading" style={styles.question}>
        {question}
      </Text>
      {entries.map((entry, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: entries only ever join at the end
        <Text key={index} style={styles.entry}>
          {entry}
        </Text>
      ))}
      <InputFieldLabelIcon
        label={label}
        defaultValue={typed}
        emitText={(text) => onChange([...entries], removeEmojis(text))}
        maxLength={128}
        keyboardType={plainKeyboard()}
        submitBehavior="submit" // the keyboard stays for the next entry
        onSubmitEditing={add}
      >
        <Touchable role="button" aria-label={label} hitSlop={10} onPress={add}>
          <Picture source={imageConstants.PlusAdd} width={widthPx(24)} height={widthPx(24)} />
        </Touchable>
      </InputFieldLabelIcon>
    </View>
  );
}

const listStyles = themed((palette) =>
  StyleSheet.create({
    list: { gap: heightPx(12) },
    question: { ...typeScale.heading, color: palette.PrimaryDarkColor },
    entry: { ...typeScale.lead, color: palette.PrimaryDarkColor },
  }),
);
