import type { StyleProp, ViewStyle } from 'react-native';
import { appConstants } from '../../core/appConstants';
import { BillsPicker, type BillsPickerProps } from './picker/BillsPicker';
import { CategoryPicker, type CategoryPickerProps } from './picker/CategoryPicker';
import { FilterPicker, type FilterPickerProps } from './picker/FilterPicker';
import { ListPicker, type ListPickerProps } from './picker/ListPicker';
import { PickerChip } from './picker/PickerChip';
import { PromotionTypePicker, type PromotionTypePickerProps } from './picker/PromotionTypePicker';

/** What all pickers have in common. */
export type PickerLook = {
  /** The sheet's heading, and the chip's text where there is no `heading`. */
  title?: string;
  heading?: string | false;
  /** The choice in force, or true when that is the chip's text. It marks the chip. */
  selected?: string | boolean;
  /** While what it would choose from is on its way. */
  isDisabled?: boolean;
  style?: StyleProp<ViewStyle>;
};

export type SortAndFilterModalProps =
  | (PickerLook & { type?: undefined })
  | FilterPickerProps
  | CategoryPickerProps
  | PromotionTypePickerProps
  | ListPickerProps
  | BillsPickerProps;

/**
 * A chip that opens a sheet in which the customer makes one choice. Its `type` says what is chosen:
 *
 *     <SortAndFilterModal type={appConstants.Sort} title="Sort by" data={orders} selected={order} handleSelect={sort} />
 */
export function SortAndFilterModal(props: SortAndFilterModalProps) {
  switch (props.type) {
    case appConstants.FilterText:
      return <FilterPicker {...props} />;
    case appConstants.CategoryFilter:
      return <CategoryPicker {...props} />;
    case appConstants.PromoFilter:
      return <PromotionTypePicker {...props} />;
    case 'billsFilter':
    case 'billsSortFilter':
      return <BillsPicker {...props} />;
    case undefined:
      return <PickerChip style={props.style}>{props.heading || (props.title ?? '')}</PickerChip>;
    default:
      return <ListPicker {...props} />;
  }
}
