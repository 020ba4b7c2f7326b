import { useState } from 'react';
import { appConstants } from '../../../core/appConstants';
import { pageConstants } from '../../../core/pageConstants';
import type { PageProps } from '../../../shell/routes';
import { AnswerTile } from '../../../shell/widgets/AnswerTile';
import { StepPage } from '../../pharmacy/otc/StepPage';

/** Asks who pays for the medicine of a new prescription. */
export function ClaimMedicalAidForOrderPage({ route, navigation }: PageProps<'ClaimMedicalAidForOrderPage'>) {
  const order = route.params ?? {};
  const [claims, setClaims] = useState<boolean>();

  const claim = () => {
    setClaims(true);
    navigation.navigate(pageConstants.AddMedicalAidPage, order);
  };
  const payLater = () => {
    setClaims(false);
    const { medicalAidNewPatient: _aid, newPatient: _isNew, ...others } = order;
    navigation.navigate(pageConstants.HowWouldYouLikeToGetYourMedicationPage, others);
  };

  return (
    <StepPage step={1} of={2} title={appConstants.ClaimMedicationOrder}>
      <AnswerTile wasChosen={claims === true} onPress={claim}>
        {appConstants.YesClaimFromMedicalAid}
      </AnswerTile>
      <AnswerTile wasChosen={claims === false} onPress={payLater}>
        {appConstants.NoPayLater}
      </AnswerTile>
    </StepPage>
  );
}
