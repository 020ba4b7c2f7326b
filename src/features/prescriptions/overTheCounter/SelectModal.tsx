import { ScrollView } from 'react-native';
import { appConstants } from '../../../core/appConstants';
import { heightPx } from '../../../shell/sizing';
import { LeadingRow } from '../../../shell/widgets/LeadingRow';
import { OverlaySheet } from '../../../shell/widgets/OverlaySheet';
import { PlusEntry } from '../../../shell/widgets/PlusEntry';

type SelectModalProps = {
  items: { id: number; name: string; relation: string }[];
  open: boolean;
  setOpen: (isOpen: boolean) => void;
};

/** Lists the people for whom medicine could be ordered. */
export const SelectModal = ({ items, open, setOpen }: SelectModalProps) => (
  <OverlaySheet
    modalVisible={open}
    heading={appConstants.WhoIsTheMedicationFor}
    height={heightPx(406)}
    closeModal={() => setOpen(false)}
  >
    <ScrollView>
      {items.map(({ id, name, relation }) => (
        <LeadingRow key={id} name={name} note={relation} />
      ))}
      <PlusEntry onPress={() => {}}>{appConstants.AddDependant}</PlusEntry>
    </ScrollView>
  </OverlaySheet>
);
