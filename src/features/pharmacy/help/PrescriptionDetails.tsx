import { useState } from 'react';
import { View } from 'react-native';
import { appConstants } from '../../../core/appConstants';
import { usePalette } from '../../../shell/colorThemes';
import { typeScale } from '../../../shell/typeScale';
import { CustomButton } from '../../../shell/widgets/CustomButton';
import { LeadingRow } from '../../../shell/widgets/LeadingRow';
import { Switch } from '../../../shell/widgets/Switch';
import { Text } from '../../../shell/widgets/Text';
import { QuestionPage } from '../otc/StepPage';
import { PlainHeader } from './PlainHeader';

/** The options of one medicine, shown by an example. Nothing opens this page yet, and its answers go nowhere. */
export function PrescriptionDetails() {
  const { Gray800 } = usePalette();
  const [isAutomatic, setIsAutomatic] = useState(false);
  const [isGeneric, setIsGeneric] = useState(false);
  const generic = `${appConstants.Accept}?`;
  return (
    <QuestionPage
      header={<PlainHeader close />}
      title={appConstants.Fluticasone}
      footer={<CustomButton>{appConstants.AddToOrder}</CustomButton>}
    >
      <Text style={[typeScale.lead, { color: Gray800 }]}>{appConstants.SampleDependantName}</Text>
      <View>
        <LeadingRow name={appConstants.AutomaticRefills} note={appConstants.AutomaticallyProcessRefills}>
          <Switch
            aria-label={appConstants.AutomaticRefills}
            check={isAutomatic}
            handleSwitch={() => setIsAutomatic(!isAutomatic)}
          />
        </LeadingRow>
        <LeadingRow name={generic} isLast>
          <Switch aria-label={generic} check={isGeneric} handleSwitch={() => setIsGeneric(!isGeneric)} />
        </LeadingRow>
      </View>
    </QuestionPage>
  );
}
