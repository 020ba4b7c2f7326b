import { useState } from 'react';
import { appConstants } from '../../../core/appConstants';
import { pageConstants } from '../../../core/pageConstants';
import type { PageProps } from '../../../shell/routes';
import { useAction } from '../../../shell/useAction';
import { useStaying } from '../../../shell/useStaying';
import { AnswerTile } from '../../../shell/widgets/AnswerTile';
import { Feedback } from '../../../shell/widgets/Feedback';
import { payLater } from '../otcOrder';
import { sendOtcOrder } from '../sendOtcOrder';
import { StepPage } from './StepPage';

/** Asks who pays for medicine from the shelf; whoever pays in the store orders it here. */
export function ClaimFromMedicalAid({ route, navigation }: PageProps<'ClaimFromMedicalAid'>) {
  const { request, productItems } = route.params;
  const [claims, setClaims] = useState<boolean>();
  const { start, feedback } = useAction();
  useStaying(feedback.isLoading);

  const claim = () => {
    setClaims(true);
    navigation.navigate(pageConstants.PharmacyNavigator, {
      screen: pageConstants.AddMedicalAidPage,
      params: { productItems, request, forPage: appConstants.OTCCart },
    });
  };
  const order = () => {
    setClaims(false);
    start(() => sendOtcOrder(request, payLater, productItems));
  };

  return (
    <>
      <StepPage step={3} of={4} title={appConstants.ClaimMedicationOrder}>
        <AnswerTile wasChosen={claims === true} onPress={claim}>
          {appConstants.YesClaimFromMedicalAid}
        </AnswerTile>
        <AnswerTile wasChosen={claims === false} onPress={order}>
          {appConstants.NoPayLater}
        </AnswerTile>
      </StepPage>
      <Feedback {...feedback} />
    </>
  );
}
