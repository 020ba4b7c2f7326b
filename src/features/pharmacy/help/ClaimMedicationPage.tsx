import { useState } from 'react';
import { View } from 'react-native';
import { appConstants } from '../../../core/appConstants';
import { usePalette } from '../../../shell/colorThemes';
import { Header } from '../../../shell/header/Header';
import { widthPx } from '../../../shell/sizing';
import { CustomButton } from '../../../shell/widgets/CustomButton';
import { Indicator } from '../../../shell/widgets/Indicator';
import { LeadingRow } from '../../../shell/widgets/LeadingRow';
import { Switch } from '../../../shell/widgets/Switch';
import { QuestionPage } from '../otc/StepPage';

/** What a medical aid is to pay for. Nothing opens this page yet, and its answers go nowhere. */
export function ClaimMedicationPage() {
  const { GrayWhite } = usePalette();
  const [isChronic, setIsChronic] = useState(true);
  const [isAcute, setIsAcute] = useState(true);
  const header = (
    <Header back help color={GrayWhite}>
      <Indicator stepperDouble activeIndex={2} width={widthPx(55)} backgroundColor={GrayWhite} />
    </Header>
  );
  return (
    <QuestionPage
      header={header}
      title={appConstants.WhatMedicationWouldYouLikeToClaim}
      footer={<CustomButton>{appConstants.Continue}</CustomButton>}
    >
      <View>
        <LeadingRow name={appConstants.ClaimMedication}>
          <Switch aria-label={appConstants.ClaimMedication} isDisabled />
        </LeadingRow>
        <LeadingRow name={appConstants.ChronicMedicationPrescription} note={appConstants.ChronicMedicationConditions}>
          <Switch
            aria-label={appConstants.ChronicMedicationPrescription}
            check={isChronic}
            handleSwitch={() => setIsChronic(!isChronic)}
          />
        </LeadingRow>
        <LeadingRow
          name={appConstants.AcuteMedicationPrescription}
          note={appConstants.AcuteMedicationConditions}
          isLast
        >
          <Switch
            aria-label={appConstants.AcuteMedicationPrescription}
            check={isAcute}
            handleSwitch={() => setIsAcute(!isAcute)}
          />
        </LeadingRow>
      </View>
    </QuestionPage>
  );
}
