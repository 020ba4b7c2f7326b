import type { StyleProp, ViewStyle } from 'react-native';
import { appConstants } from '../../../core/appConstants';
import { CustomButton } from '../../../shell/widgets/CustomButton';
import { openSheet } from '../../../shell/widgets/openSheet';
import { useFollowed } from '../../../shell/widgets/useFollowed';
import { catalogueTexts } from '../texts';
import { ChoiceSheet, labelOf, type PickerOption } from './ChoiceSheet';
import { PickerChip, type PickerLook } from './PickerChip';

export type BillsPickerProps = PickerLook & {
  /** "billsFilter" shows a number behind each option, and a button that takes the choice back. */
  type: 'billsFilter' | 'billsSortFilter';
  data: PickerOption[];
  /** The labels that the chip of a "billsFilter" can have. */
  types?: string[];
  /** The look of the button that takes the choice back. */
  buttonStyle?: StyleProp<ViewStyle>;
  /** Receives the option's label, or "cancel". */
  handleSelect: (choice: string) => void;
};

/** Chooses which payments of a history show. The choice becomes the chip's text. */
export function BillsPicker(props: BillsPickerProps) {
  const { type, title = '', heading, data, selected, types, buttonStyle, handleSelect, ...chip } = props;
  const [text, setText] = useFollowed(heading || title);

  const open = async () => {
    const label = await openSheet<string>((answer) => (
      <ChoiceSheet
        heading={title}
        options={data}
        isChosen={(option) => labelOf(option) === text}
        hasRings={type === 'billsSortFilter'}
        onAnswer={(option) => answer(option && labelOf(option))}
        footer={
          type === 'billsFilter' && (
            <CustomButton styles={buttonStyle} onPress={() => answer(cancel)}>
              {appConstants.CancelText}
            </CustomButton>
          )
        }
      />
    ));
    if (label === undefined) return;
    const everything = types?.includes(catalogueTexts.Bills) ? catalogueTexts.AllTransactions : catalogueTexts.Time;
    setText(label === cancel ? everything : label);
    handleSelect(label);
  };

  return (
    <PickerChip {...chip} isChosen={!!selected} onOpen={open}>
      {text}
    </PickerChip>
  );
}

const cancel = 'cancel';
