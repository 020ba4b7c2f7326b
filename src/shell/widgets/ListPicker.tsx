import { ChoiceSheet, labelOf, type PickerOption } from './ChoiceSheet';
import { openSheet } from './openSheet';
import { PickerChip, type PickerLook } from './PickerChip';
import { useFollowed } from './useFollowed';

type ListPickerProps = PickerLook & {
  data: PickerOption[];
  /**
   * The options are orders to sort by, known by their links, else their codes. They have no rings, and the one in force
   * stays when it is chosen again.
   */
  isOrder?: boolean;
  /** Receives an order's link or code; of anything else the label, and "" when the customer takes a choice back. */
  handleSelect: (choice: string) => void;
};

/** A chip that opens a list, of which the customer chooses one. */
export function ListPicker({
  title = '',
  heading,
  data,
  isOrder,
  selected = '',
  handleSelect,
  ...chip
}: ListPickerProps) {
  const text = heading || title;
  const [chosen, setChosen] = useFollowed(selected === true ? text : selected);
  const choiceOf = (option: PickerOption) => (isOrder ? linkOf(option) : labelOf(option));

  const open = async () => {
    const option = await openSheet<PickerOption>((answer) => (
      <ChoiceSheet
        heading={title}
        options={data}
        isChosen={(one) => chosen !== false && choiceOf(one) === chosen}
        hasRings={!isOrder}
        onAnswer={answer}
      />
    ));
    if (!option) return;
    const value = choiceOf(option);
    const next = !isOrder && value === chosen ? '' : value;
    setChosen(next);
    handleSelect(next);
  };

  return (
    <PickerChip {...chip} isChosen={!!chosen} onOpen={open}>
      {text}
    </PickerChip>
  );
}

const linkOf = (option: PickerOption) =>
  typeof option === 'string' ? '' : String(option.linkUrl ?? option.code ?? '');
