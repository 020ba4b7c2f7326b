import { useState } from 'react';
import { apiConstants } from '../../../core/apiConstants';
import { appConstants } from '../../../core/appConstants';
import { errorConstants } from '../../../core/errorConstants';
import { pageConstants } from '../../../core/pageConstants';
import { useForm } from '../../../shell/forms/useForm';
import type { PageProps } from '../../../shell/routes';
import { heightPx } from '../../../shell/sizing';
import { CustomButton } from '../../../shell/widgets/CustomButton';
import { FormPanel, LongFormPage } from '../../../shell/widgets/FormPage';
import { TermsRow } from '../../../shell/widgets/TermsRow';
import { YesNo } from '../../../shell/widgets/YesNo';
import { withTyped } from '../../pharmacy/allergies';
import { explainGenerics } from '../../pharmacy/explainGenerics';
import { EntryList } from '../../pharmacy/otc/EntryList';
import { prescriptionTexts } from '../texts';

const isAnswered = (answer?: boolean) => answer !== undefined || errorConstants.PleaseProvideAnOption;

const nothingSaid = {
  acceptGeneric: undefined as boolean | undefined,
  includeRepeats: undefined as boolean | undefined,
};

/** What the pharmacist should know before filling a new prescription. */
export function YourMedicalInfoPage({ route, navigation }: PageProps<'YourMedicalInfoPage'>) {
  const order = route.params ?? {};
  const form = useForm(nothingSaid, { acceptGeneric: isAnswered, includeRepeats: isAnswered });
  const [allergies, setAllergies] = useState({ entries: [] as string[], typed: '' });
  const [instructions, setInstructions] = useState({ entries: [] as string[], typed: '' });
  const [isAccepted, setIsAccepted] = useState(false);
  const { acceptGeneric, includeRepeats } = form.values;
  const child = order.isForSelf === false && order.patient?.patientDetails?.firstName;

  const onValidate = () => {
    if (!isAccepted || !form.validate()) return;
    navigation.navigate(pageConstants.ClaimMedicalAidForOrderPage, {
      ...order,
      allergies: withTyped(allergies.entries, allergies.typed),
      specialInstuction: withTyped(instructions.entries, instructions.typed),
      acceptGeneric,
      includeRepeats,
    });
  };

  return (
    <LongFormPage title={child ? child + prescriptionTexts.MedicalInformationOf : appConstants.YourMedicalInformation}>
      <YesNo
        question={appConstants.AcceptGenericSubstitutions}
        value={acceptGeneric}
        onChange={(answer) => form.change({ acceptGeneric: answer })}
        onHelp={explainGenerics}
        {...form.mark('acceptGeneric', '')}
      />
      <FormPanel>
        <EntryList
          question={appConstants.DoYouHaveAnyAllergies}
          label={appConstants.AddAllergies}
          {...allergies}
          onChange={(entries, typed) => setAllergies({ entries, typed })}
        />
      </FormPanel>
      <FormPanel>
        <EntryList
          question={appConstants.DoYouWantToAddSpecificInstructionForPharmacist}
          label={appConstants.AddInstructions}
          {...instructions}
          onChange={(entries, typed) => setInstructions({ entries, typed })}
        />
      </FormPanel>
      <FormPanel>
        <YesNo
          question={appConstants.IfYouScriptIncludesRepeatsWouldYouLikeUsToAutomatically}
          value={includeRepeats}
          onChange={(answer) => form.change({ includeRepeats: answer })}
          {...form.mark('includeRepeats', '')}
        />
        <TermsRow
          url={apiConstants.PharmacyTandCUrl}
          isAccepted={isAccepted}
          onToggle={() => setIsAccepted(!isAccepted)}
        />
        <CustomButton marginTop={heightPx(10)} isGrey={!isAccepted} onPress={onValidate}>
          {appConstants.Continue}
        </CustomButton>
      </FormPanel>
    </LongFormPage>
  );
}
