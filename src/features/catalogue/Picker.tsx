import { appConstants } from '../../core/appConstants';
import { BillsPicker, type BillsPickerProps } from './picker/BillsPicker';
import { CategoryPicker, type CategoryPickerProps } from './picker/CategoryPicker';
import { FilterPicker, type FilterPickerProps } from './picker/FilterPicker';
import { ListPicker, type ListPickerProps } from './picker/ListPicker';
import { PickerChip, type PickerLook } from './picker/PickerChip';
import { PromotionTypePicker, type PromotionTypePickerProps } from './picker/PromotionTypePicker';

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
