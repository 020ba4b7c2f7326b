import { appConstants } from '../../core/appConstants';
import { heightPx } from '../sizing';
import { ChoiceSheet, labelOf, type PickerOption } from './ChoiceSheet';
import { CustomButton } from './CustomButton';
import { openSheet } from './openSheet';
import { PickerChip, type PickerLook } from './PickerChip';
import { useFollowed } from './useFollowed';

type BillsPickerProps = PickerLook & {
  data: PickerOption[];
  /** What the chip says without a choice. With it the sheet has a button that takes the choice back. */
  everything?: string;
  /** Receives the option's label, or "cancel". */
  handleSelect: (choice: string) => void;
};

/**
 * Chooses which payments of a history show, or in which order. The choice becomes the chip's text:
 *
 *     <BillsPicker title={kind} data={[{ Bills: 3 }, { DStv: 1 }]} everything="All transactions" handleSelect={show} />
 */
export function BillsPicker({
  title = '',
  heading,
  data,
  everything,
  selected,
  handleSelect,
  ...chip
}: BillsPickerProps) {
  const [text, setText] = useFollowed(heading || title);

  const open = async () => {
    const label = await openSheet<string>((answer) => (
      <ChoiceSheet
        heading={title}
        options={data}
        isChosen={(option) => labelOf(option) === text}
        hasRings={!everything}
        onAnswer={(option) => answer(option && labelOf(option))}
        footer={
          everything && (
            <CustomButton marginTop={heightPx(8)} marginBottom={heightPx(16)} onPress={() => answer(cancel)}>
              {appConstants.CancelText}
            </CustomButton>
          )
        }
      />
    ));
    if (label === undefined) return;
    setText(label === cancel ? (everything ?? title) : label);
    handleSelect(label);
  };

  return (
    <PickerChip {...chip} isChosen={!!selected} onOpen={open}>
      {text}
    </PickerChip>
  );
}

const cancel = 'cancel';
