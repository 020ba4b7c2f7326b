import { openSheet } from '../../../shell/widgets/openSheet';
import { PickerChip, type PickerLook } from '../../../shell/widgets/PickerChip';
import { PickerSheet } from '../../../shell/widgets/PickerSheet';
import { type FacetValue, hasPromotionType } from '../listing';
import { TickRow } from './TickRow';

type PromotionTypePickerProps = PickerLook & {
  data: FacetValue[];
  /** The listing query in force, which tells what is ticked. */
  url: string;
  /** Receives the code of the type that is to be switched on or off. */
  handleSelect: (code: string) => void;
};

/** Switches one type of promotion on or off. */
export function PromotionTypePicker(props: PromotionTypePickerProps) {
  const { title = '', heading, data, url, selected, handleSelect, ...chip } = props;
  const open = async () => {
    const code = await openSheet<string>((answer) => (
      <PickerSheet heading={title} onClose={() => answer()}>
        {data.map((value) => (
          <TickRow
            key={value.code}
            name={value.name}
            isTicked={hasPromotionType(url, value.code)}
            onPress={() => answer(value.code)}
          />
        ))}
      </PickerSheet>
    ));
    if (code !== undefined) handleSelect(code);
  };
  return (
    <PickerChip {...chip} isChosen={!!selected} onOpen={open}>
      {heading || title}
    </PickerChip>
  );
}
