/*
 * Shows the account's own details: names and birth date are edited in place through the form,
 * while email and phone numbers are rows that lead to a page of their own. The state comes from
 * usePersonalDetails by way of the parent.
 */
import { StyleSheet, View } from 'react-native';
import { appConstants } from '../../../core/appConstants';
import { pageConstants } from '../../../core/pageConstants';
import { isoDate } from '../../../platform/calendarDate';
import { latestAdultBirthDate } from '../../../shell/forms/birthDate';
import { useAppNavigation } from '../../../shell/routes';
import { heightPx } from '../../../shell/sizing';
import { GreyRow } from '../../../shell/widgets/GreyRow';
import { BirthDateField, PersonFields } from '../../../shell/widgets/PersonFields';
import type { ContactLabel } from '../routes';
import { ProfileFailure } from './ProfileFailure';
import type { usePersonalDetails } from './usePersonalDetails';

const { EditEmailAddress, EditCellNumber, EditAlternateNumber } = appConstants;
/**
 * The order of the rows. Each label is also the key under which contacts holds its value.
 */
const labels: ContactLabel[] = [EditEmailAddress, EditCellNumber, EditAlternateNumber];

export function PersonalDetailsTab({ form, contacts, isReading, retry }: ReturnType<typeof usePersonalDetails>) {
  const navigation = useAppNavigation();
  const { birthDate } = form.values;
  // Fails only when there are no contacts and none are being read. During reading the rows stand
  // without values, and contacts already there stay visible.
  if (!contacts && !isReading) return <ProfileFailure retry={retry} />;

  // Passes the present value along. For the email label the condition is false, and spreading
  // false adds nothing; the two phone numbers get a numeric keyboard.
  const change = (label: ContactLabel) =>
    navigation.navigate(pageConstants.AccountNavigator, {
      screen: pageConstants.EnterNewDetailsPage,
      params: {
        parameter: { label, value: contacts?.[label], ...(label !== EditEmailAddress && { keyboardType: 'numeric' }) },
      },
    });

  return (
    <>
      <PersonFields form={form} />
      <BirthDateField
        {...form.mark('birthDate', appConstants.DateOfBirth)}
        text={birthDate ? isoDate(birthDate) : ''}
        value={birthDate}
        latest={latestAdultBirthDate()}
        onPicked={(date) => form.change({ birthDate: new Date(date) })} // the same day counts too
      />
      <View style={styles.contacts}>
        {labels.map((label) => (
          <GreyRow key={label} heading={label} value={contacts?.[label]} add={label} onPress={() => change(label)} />
        ))}
      </View>
    </>
  );
}

const styles = StyleSheet.create({ contacts: { marginTop: heightPx(10), gap: heightPx(8) } });
