/*
 * Draws the inputs for one child on a form that the caller owns. Nothing is stored here: the
 * fields read form.values and write through form.change, so the caller can validate and send what
 * was typed. The pregnent flag decides what shows, and ChildOrPregnancy sets it. A pregnancy has
 * only a date, while a child also has names and a gender.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { appConstants } from '../../../core/appConstants';
import { imageConstants } from '../../../core/imageConstants';
import { isoDate, readDate } from '../../../platform/calendarDate';
import { themed, usePalette } from '../../../shell/colorThemes';
import { heightPx, touchHeight, widthPx } from '../../../shell/sizing';
import { typeScale } from '../../../shell/typeScale';
import { askDate } from '../../../shell/widgets/DateModal';
import { DropDownPicker } from '../../../shell/widgets/DropDownPicker';
import { InputFieldLabelIcon } from '../../../shell/widgets/InputFieldLabelIcon';
import { PersonFields } from '../../../shell/widgets/PersonFields';
import { Picture } from '../../../shell/widgets/Picture';
import { pressedBySpace } from '../../../shell/widgets/press';
import { Text } from '../../../shell/widgets/Text';
import { type ChildForm, type ChildValues, dateBounds, genders, newChild } from './childForm';

/** What the club wants to know of a child, or of a pregnancy. */
export function ChildFields({ form }: { form: ChildForm }) {
  const { pregnent, gender } = form.values;
  return (
    <>
      {!pregnent && <PersonFields form={form} isOther />}
      <DateField form={form} />
      {!pregnent && (
        <DropDownPicker
          title={appConstants.Gender}
          menuData={genders}
          value={gender}
          setValue={(choice) => form.change({ gender: choice as ChildValues['gender'] })}
        />
      )}
    </>
  );
}

/**
 * A text field that can't be typed in: pressing it opens the date dialog, so childDOB only takes
 * on dates written by isoDate.
 */
function DateField({ form }: { form: ChildForm }) {
  const { pregnent, childDOB } = form.values;
  // The same childDOB holds either date; only the label and the permitted range tell them apart.
  const label = pregnent ? appConstants.ExpectedDOB : appConstants.DateOfBirth;
  const pick = async () => {
    // An empty childDOB gives no date to start from, so the dialog then opens on today. The bounds
    // follow the flag: up to three years back for a child, up to one year ahead for a pregnancy.
    const date = await askDate({ label, value: readDate(childDOB) ?? new Date(), ...dateBounds(pregnent) });
    // Without a chosen date the field keeps what it had.
    if (date) form.change({ childDOB: isoDate(date) });
  };
  return (
    <InputFieldLabelIcon
      {...form.mark('childDOB', appConstants.DateOfBirth)}
      label={label}
      defaultValue={childDOB}
      editable={false}
      showSoftInputOnFocus={false}
      onPressIn={pick}
    >
      <Picture source={imageConstants.CalendarDateIcon} width={widthPx(24)} height={widthPx(24)} />
    </InputFieldLabelIcon>
  );
}

/** Switches between a child and a pregnancy, which begins anew. */
export function ChildOrPregnancy({ form }: { form: ChildForm }) {
  const styles = choiceStyles(usePalette());
  // A plain function rather than a component, called once for each of the two choices; it uses no
  // hooks.
  const option = (label: string, pregnent: boolean) => {
    const isChosen = form.values.pregnent === pregnent;
    // Pressing the choice that is already made must do nothing, since a change starts from
    // newChild and would wipe the names and date typed so far. Going from a child to a pregnancy
    // and back therefore leaves empty fields.
    const choose = () => !isChosen && form.change({ ...newChild, pregnent });
    return (
      <Pressable
        role="radio"
        aria-checked={isChosen}
        onPress={choose}
        {...pressedBySpace(choose)}
        style={({ pressed }) => [styles.option, isChosen && styles.chosen, pressed && styles.pressed]}
      >
        <Text style={[styles.label, isChosen && styles.chosenLabel]}>{label}</Text>
      </Pressable>
    );
  };
  return (
    <View role="radiogroup" style={styles.choice}>
      {option(appConstants.AddChild, false)}
      {option(appConstants.Pregnant, true)}
    </View>
  );
}

/**
 * The chosen styles come after the plain ones in the style arrays, so their colours win, and the
 * opacity of a press is added to either.
 */
const choiceStyles = themed((palette) =>
  StyleSheet.create({
    choice: { marginBottom: heightPx(2), flexDirection: 'row', gap: widthPx(8) },
    option: {
      flex: 1,
      minHeight: touchHeight(heightPx(44)),
      paddingHorizontal: widthPx(8),
      borderWidth: 1,
      borderRadius: 100,
      borderColor: palette.PrimaryLighterColor,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: palette.GrayWhite,
    },
    chosen: { borderColor: palette.PrimaryDarkColor, backgroundColor: palette.PrimaryDarkColor },
    pressed: { opacity: 0.6 },
    label: { ...typeScale.smallButton, textAlign: 'center', color: palette.PrimaryColor },
    chosenLabel: { fontFamily: 'Roboto-Bold', color: palette.GrayWhite },
  }),
);
