import { useState } from 'react';
import { dBConstants } from '../../../core/dBConstants';
import { Utility } from '../../../core/Utility';
import { TrackError } from '../../../platform/trackError';
import { openSheet } from '../../../shell/widgets/openSheet';
import { PickerChip, type PickerLook } from '../../../shell/widgets/PickerChip';
import type { Facet, PlpData } from '../listing';
import { type FilteredListing, FilterSheet } from './FilterSheet';

type FilterPickerProps = PickerLook & {
  /** The filters of the listing that shows. */
  filterData: Facet[];
  /** Its query. */
  url: string;
  /** The query without any choice, to which "Clear all" returns. */
  orgUrl: string;
  /** Lower-case titles of the way to this listing, the department first. */
  breadCrumb?: string[];
  handleSelect: (query: string, answer: PlpData) => void;
};

/** Filters a listing. Each tap asks the back end, so that the sheet offers only what there is. */
export function FilterPicker(props: FilterPickerProps) {
  const { title = '', heading, filterData, url, orgUrl, breadCrumb, selected, handleSelect, ...chip } = props;
  // What was chosen before the sheet was closed waits there, until the listing itself changes.
  const [left, setLeft] = useState<{ filterData: Facet[]; choice?: FilteredListing }>();

  const open = async () => {
    const titles = [...(breadCrumb ?? []).slice(0, 2), ...(await departmentTitles())];
    const choice = await openSheet<FilteredListing>((answer) => (
      <FilterSheet
        heading={title}
        facets={filterData}
        query={url}
        clearQuery={orgUrl}
        titles={titles}
        start={left?.filterData === filterData ? left.choice : undefined}
        onChoice={(next) => setLeft({ filterData, choice: next })}
        onAnswer={answer}
      />
    ));
    if (choice) handleSelect(choice.query, choice.answer);
  };

  return (
    <PickerChip {...chip} isChosen={!!selected} onOpen={open}>
      {heading || title}
    </PickerChip>
  );
}

async function departmentTitles(): Promise<string[]> {
  try {
    return (await Utility.getJsonValue<string[]>(dBConstants.BreadCrumb)) ?? [];
  } catch (error) {
    TrackError(error);
    return [];
  }
}
