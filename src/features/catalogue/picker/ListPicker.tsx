import { appConstants } from '../../../core/appConstants';
import { openSheet } from '../../../shell/widgets/openSheet';
import { useFollowed } from '../../../shell/widgets/useFollowed';
import { ChoiceSheet, labelOf, type PickerOption } from './ChoiceSheet';
import { PickerChip, type PickerLook } from './PickerChip';

export type ListPickerProps = PickerLook & {
  type: typeof appConstants.Sort | typeof appConstants.BrandsFilter;
  data: PickerOption[];
  /**
   * Receives an order's link, else its code, to sort by; the label of anything else, and "" when the customer takes a
   * choice back.
   */
  handleSelect: (choice: string) => void;
};

/** Chooses an order, or one of a list of names such as brands. */
export function ListPicker({ type, title = '', heading, data, selected = '', handleSelect, ...chip }: ListPickerProps) {
  const text = heading || title;
  const [chosen, setChosen] = useFollowed(selected === true ? text : selected);
  const isOrder = type === appConstants.Sort;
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
