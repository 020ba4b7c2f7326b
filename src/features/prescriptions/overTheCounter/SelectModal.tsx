import { ScrollView } from 'react-native';
import { appConstants } from '../../../core/appConstants';
import { heightPx } from '../../../shell/sizing';
import { LeadingRow } from '../../../shell/widgets/LeadingRow';
import { OverlaySheet } from '../../../shell/widgets/OverlaySheet';
import { PlusEntry } from '../../../shell/widgets/PlusEntry';
import { prescriptionTexts } from '../texts';

/** Lists the people for whom medicine could be ordered. */
export const SelectModal = ({ closeModal }: { closeModal: () => void }) => (
  <OverlaySheet
    modalVisible
    heading={appConstants.WhoIsTheMedicationFor}
    height={heightPx(406)}
    closeModal={closeModal}
  >
    <ScrollView>
      {prescriptionTexts.SamplePeople.map(({ id, name, relation }) => (
        <LeadingRow key={id} name={name} note={relation} />
      ))}
      <PlusEntry onPress={() => {}}>{appConstants.AddDependant}</PlusEntry>
    </ScrollView>
  </OverlaySheet>
);
