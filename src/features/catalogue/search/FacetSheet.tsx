import { useState } from 'react';
import { appConstants } from '../../../core/appConstants';
import { delay } from '../../../platform/delay';
import { heightPx } from '../../../shell/sizing';
import { withLoader } from '../../../shell/widgets/openSheet';
import { PickerSheet } from '../../../shell/widgets/PickerSheet';
import { SlidesOut } from '../../../shell/widgets/SlidesOut';
import { FacetPanel, MoreLink } from '../picker/FacetPanel';
import { FilterBar } from '../picker/FilterBar';
import { PickerChip } from '../../../shell/widgets/PickerChip';
import { TickRow } from '../picker/TickRow';
import { promotionTypes, type SearchFacet, SearchFacets, valuesOf } from './facets';
import type { ProductSearch } from './useProductSearch';

type SheetProps = Pick<ProductSearch, 'offered' | 'chosen' | 'toggle' | 'clear'>;

/** Narrows the search by the properties of what was found. */
export const Filters = (search: SheetProps) => (
  <FacetSheet {...search} chip={appConstants.Filter} heading={appConstants.Filter} facets={SearchFacets} />
);

/** Narrows the search by kinds of promotion, where there are any. */
export function Promotions(search: SheetProps) {
  if (valuesOf(promotionTypes.attribute, search.offered, search.chosen).length === 0) return null;
  return (
    <FacetSheet
      {...search}
      chip={appConstants.Promotion}
      heading={appConstants.Promotionss}
      facets={[promotionTypes]}
      canAlwaysExpand
    />
  );
}

type FacetSheetProps = SheetProps & {
  chip: string;
  heading: string;
  facets: SearchFacet[];
  /** Offers to show more even where nothing is hidden. */
  canAlwaysExpand?: boolean;
};

/** A chip and its sheet, in which each tap changes the search at once. One section at a time shows all its values. */
function FacetSheet({ offered, chosen, toggle, clear, chip, heading, facets, canAlwaysExpand }: FacetSheetProps) {
  const [isOpen, setIsOpen] = useState(false);
  const [expanded, setExpanded] = useState('');
  const close = () => setIsOpen(false);
  const sections = facets
    .map((facet) => ({ ...facet, values: valuesOf(facet.attribute, offered, chosen) }))
    .filter(({ values }) => values.length > 0);

  return (
    <>
      <PickerChip
        isChosen={facets.some(({ attribute }) => chosen[attribute]?.length)}
        onOpen={async () => setIsOpen(true)}
      >
        {chip}
      </PickerChip>
      <SlidesOut>
        {isOpen && (
          <PickerSheet
            isFirm
            height={heightPx(612)}
            heading={heading}
            onClose={close}
            footer={<FilterBar onClear={() => underLoader(clear)} onShow={close} />}
          >
            {sections.map(({ attribute, title, isQuick, values }, place) => {
              const isExpanded = expanded === attribute;
              return (
                <FacetPanel key={attribute} title={title} isFirst={place === 0}>
                  {values.slice(0, isExpanded ? undefined : shortList).map(({ value, isRefined }) => {
                    const press = () => toggle(attribute, value);
                    return (
                      <TickRow
                        key={value}
                        name={value}
                        isTicked={isRefined}
                        onPress={isQuick && !isExpanded ? press : () => underLoader(press)}
                      />
                    );
                  })}
                  {isExpanded ? (
                    <MoreLink about={title} isLess onPress={() => setExpanded('')}>
                      {appConstants.ShowLess}
                    </MoreLink>
                  ) : (
                    (canAlwaysExpand || values.length > shortList) && (
                      <MoreLink about={title} onPress={() => setExpanded(attribute)}>
                        {appConstants.ShowMore}
                      </MoreLink>
                    )
                  )}
                </FacetPanel>
              );
            })}
          </PickerSheet>
        )}
      </SlidesOut>
    </>
  );
}

const shortList = 5;

/** Changes the search, and gives its results time to appear. */
export const underLoader = (change: () => unknown) =>
  withLoader(() => {
    change();
    return delay(2000);
  });
