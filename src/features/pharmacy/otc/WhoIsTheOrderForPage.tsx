import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent, useState } from 'react';
import { appConstants } from '../../../core/appConstants';
import { getCustomerDetails } from '../../../core/customerProfile';
import { dBConstants } from '../../../core/dBConstants';
import { errorConstants } from '../../../core/errorConstants';
import { pageConstants } from '../../../core/pageConstants';
import { Utility } from '../../../core/Utility';
import { TrackError } from '../../../platform/trackError';
import { inCellGroups } from '../../../shell/forms/cellNumber';
import type { Contact, GenderText, Person } from '../../../shell/forms/personRules';
import { useForm } from '../../../shell/forms/useForm';
import type { PageProps } from '../../../shell/routes';
import { ContactFields } from '../../../shell/widgets/ContactFields';
import { FormPanel, LongFormPage } from '../../../shell/widgets/FormPage';
import { Loader } from '../../../shell/widgets/Loader';
import { GenderField, PersonFields, TitleField } from '../../../shell/widgets/PersonFields';
import { YesNo } from '../../../shell/widgets/YesNo';
import { type AddressDetails, shortAddress } from '../../location/places';
import { withTyped } from '../allergies';
import { PhysicalAddress } from '../forms/PhysicalAddress';
import { dependant, newcomer, type OtcRecipient } from '../otcOrder';
import { pharmacyTexts } from '../texts';
import { EntryList } from './EntryList';
import { RecipientForm } from './RecipientForm';
import { recipientRules } from './recipientRules';
import { StepHeader } from './StepPage';
import { useRecipient } from './useRecipient';

type Account = Person & Contact & { gender: GenderText };

/** What the phone keeps of the customer's account. */
async function readAccount(): Promise<Account> {
  await getCustomerDetails(); // right after a sign-in there may be nothing yet
  const { FirstName, LastName, UserEmail, MobileNumber, Gender } = dBConstants;
  const keys = [FirstName, LastName, Gender, UserEmail, MobileNumber] as const;
  const texts = await Promise.all(keys.map((key) => Utility.getSecureValue<string>(key)));
  const [firstName, lastName, gender, email, contactNumber] = texts.map((text) => text ?? '');
  return {
    firstName,
    lastName,
    gender: gender && (gender === '1' ? 'Male' : 'Female'),
    email,
    contactNumber: inCellGroups(contactNumber),
  };
}

/** Medicine from the shelf, ordered by somebody who is no patient yet: first of all, who is it for? */
export function WhoIsTheOrderForPage(props: PageProps<'WhoIsTheOrderForPage'>) {
  const [account, setAccount] = useState<Account>();
  useEffect(() => void readAccount().then(setAccount, TrackError), []);
  if (!account) {
    return (
      <LongFormPage header={<StepHeader step={1} of={4} />} title={appConstants.WhoIsTheMedicationFor}>
        <Loader showLoader />
      </LongFormPage>
    );
  }
  return <Newcomer key={props.route.params.request.cartID} {...props} account={account} />;
}

function Newcomer({ route, navigation, account }: PageProps<'WhoIsTheOrderForPage'> & { account: Account }) {
  const { request, productItems } = route.params;
  const form = useForm(
    {
      title: '',
      ...account,
      address: undefined as AddressDetails | undefined,
      acceptsGeneric: undefined as boolean | undefined,
      allergies: [] as string[],
      allergy: '',
    },
    {
      title: (title) => title !== '' || appConstants.SelectTitle,
      ...recipientRules,
      gender: (gender) => gender !== '' || appConstants.SelectGender.trim(),
      address: (address) => !!address || appConstants.ValidAddress,
    },
  );
  const { address, acceptsGeneric, allergies, allergy } = form.values;
  const { ref, hasError, errorMessage } = form.mark('address', pharmacyTexts.PhysicalAddress);

  const goOn = (recipient: OtcRecipient) =>
    navigation.navigate(pageConstants.CheckoutNavigator, {
      screen: pageConstants.StoreSearchPage,
      params: { request: { ...request, ...recipient }, fromPage: appConstants.OTC, productItems },
    });

  const takeSelf = async () => {
    if (!form.validate() || !address) return undefined;
    if (!(await getCustomerDetails())) return errorConstants.TryAgain;
    const dateOfBirth = await Utility.getSecureValue<string>(dBConstants.DOB);
    // The cart may have missed the record of a patient, whose allergies the pharmacy must read beside the new ones.
    const onFile = (await recipient.readDependants())?.patientDetails?.allergies ?? '';
    const told = [onFile, ...withTyped(allergies, allergy)];
    goOn(newcomer({ ...form.values, address, allergies: told }, dateOfBirth));
  };
  const recipient = useRecipient({ takeSelf, takeDependant: (child) => goOn(dependant(child)) });

  // Read at each visit: the customer may have registered, or added a child, in the account.
  const read = useEffectEvent(recipient.readDependants);
  useFocusEffect(useCallback(() => void read().catch(TrackError), []));

  return (
    <RecipientForm
      header={<StepHeader step={1} of={4} />}
      recipient={recipient}
      onSwitch={(isForOther) => {
        form.change({ ...account, gender: form.values.gender }); // back to what is known of the customer
        recipient.setIsForOther(isForOther);
      }}
      onAdd={() => navigation.navigate(pageConstants.AccountNavigator, { screen: pageConstants.EditProfilePage })}
    >
      <TitleField form={form} required />
      <PersonFields form={form} required />
      {!account.gender && <GenderField form={form} required />}
      <ContactFields form={form} required />
      <PhysicalAddress
        required
        address={address && shortAddress(address)}
        addressError={hasError}
        errorMessage={errorMessage}
        setAddress={(chosen) => form.change({ address: chosen })}
        ref={ref}
      />
      <FormPanel>
        <YesNo
          question={appConstants.DoYouWantToAcceptGenericSubstitutions}
          value={acceptsGeneric}
          onChange={(accepts) => form.change({ acceptsGeneric: accepts })}
        />
      </FormPanel>
      <FormPanel>
        <EntryList
          question={appConstants.DoesYouHaveAnyAllergies}
          label={appConstants.AddAllergies}
          entries={allergies}
          typed={allergy}
          onChange={(entries, typed) => form.change({ allergies: entries, allergy: typed })}
        />
      </FormPanel>
    </RecipientForm>
  );
}
