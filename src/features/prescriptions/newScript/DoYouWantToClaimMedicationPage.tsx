import { useState } from 'react';
import { appConstants } from '../../../core/appConstants';
import { pageConstants } from '../../../core/pageConstants';
import { usePalette } from '../../../shell/colorThemes';
import type { PageProps } from '../../../shell/routes';
import { CustomButton } from '../../../shell/widgets/CustomButton';
import { hasMedicalAid } from '../../pharmacy/medicalAid';
import { AidCard } from '../../pharmacy/otc/AidCard';
import { StepPage } from '../../pharmacy/otc/StepPage';
import { sourceOf } from '../../pharmacy/refillRows';

/** Asks who pays for repeats. Each patient's medicine is claimed from their own aid, unless one is typed for all. */
export function DoYouWantToClaimMedicationPage({ route, navigation }: PageProps<'DoYouWantToClaimMedicationPage'>) {
  const { selectedScript = [], scriptHistory = {}, ...order } = route.params ?? {};
  const { GrayWhite } = usePalette();
  const [claims, setClaims] = useState(true);
  const { firstName = '', medicalAid } = scriptHistory.patient?.patient?.patientDetails ?? {};
  const medicalAidData = medicalAid ?? undefined;
  const request = { ...order, isRepeatScript: true, repeatData: selectedScript, scriptHistory } as const;

  const edit = () => navigation.navigate(pageConstants.AddMedicalAidPage, { ...request, medicalAidData });

  const claim = () => {
    setClaims(true);
    const aids = selectedScript.map((row) => sourceOf(row, scriptHistory)?.patient.patientDetails?.medicalAid);
    if (!aids.every(hasMedicalAid)) return edit(); // somebody has nothing to claim from
    navigation.navigate(pageConstants.HowWouldYouLikeToGetYourMedicationPage, {
      ...request,
      payfromMedicalAid: true,
      medicalAidData,
    });
  };
  const payLater = () => {
    setClaims(false);
    navigation.navigate(pageConstants.HowWouldYouLikeToGetYourMedicationPage, { ...request, payfromMedicalAid: false });
  };

  const look = (isChosen: boolean) => (isChosen ? {} : { type: 'pharmacyWhite' as const, color: GrayWhite });
  const lines = [medicalAid?.name, medicalAid?.code, medicalAid?.dependantCode].map((line) => `${line ?? ''}`);
  return (
    <StepPage
      step={2}
      of={2}
      title={appConstants.DoYouWantToClaimMedicalAidForMedication}
      footer={
        <>
          <CustomButton {...look(claims)} onPress={claim}>
            {appConstants.YesClaimFromMedicalAid}
          </CustomButton>
          <CustomButton {...look(!claims)} onPress={payLater}>
            {appConstants.NoIWillPayLater}
          </CustomButton>
        </>
      }
    >
      <AidCard name={firstName} lines={[...new Set(lines)]} onEdit={edit} />
    </StepPage>
  );
}
