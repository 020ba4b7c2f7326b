import { useState } from 'react';
import { View } from 'react-native';
import { appConstants } from '../../../core/appConstants';
import { heightPx } from '../../../shell/sizing';
import { CustomButton } from '../../../shell/widgets/CustomButton';
import { YesNo } from '../../../shell/widgets/YesNo';
import { EntryList } from '../otc/EntryList';
import { QuestionPage } from '../otc/StepPage';
import { PlainHeader } from './PlainHeader';

const nothing = { entries: [] as string[], typed: '' };

/** What a pharmacist should know of a child, shown by an example. Nothing opens this page yet, and its answers go nowhere. */
export function MedicalInformation() {
  const [isGeneric, setIsGeneric] = useState(true);
  const [allergies, setAllergies] = useState(nothing);
  const [instructions, setInstructions] = useState(nothing);
  return (
    <QuestionPage
      header={<PlainHeader />}
      title={appConstants.SampleDependantMedicalInformation}
      footer={<CustomButton>{appConstants.AddDependent}</CustomButton>}
    >
      <View style={{ gap: heightPx(32) }}>
        <YesNo question={appConstants.AcceptGenericSubstitutions} value={isGeneric} onChange={setIsGeneric} />
        <EntryList
          {...allergies}
          question={appConstants.DoesSampleDependantHaveAnyAllergies}
          label={appConstants.AddAllergies}
          onChange={(entries, typed) => setAllergies({ entries, typed })}
        />
        <EntryList
          {...instructions}
          question={appConstants.DoYouWantToAddSpecificInstructionForPharmacist}
          label={appConstants.AddInstructions}
          onChange={(entries, typed) => setInstructions({ entries, typed })}
        />
      </View>
    </QuestionPage>
  );
}
