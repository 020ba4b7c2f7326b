import { useState } from 'react';
import { appConstants } from '../../../core/appConstants';
import { pageConstants } from '../../../core/pageConstants';
import { useAppNavigation } from '../../../shell/routes';
import { LeadingRow } from '../../../shell/widgets/LeadingRow';
import { openSheet } from '../../../shell/widgets/openSheet';
import { PickerChip, type PickerLook } from '../../../shell/widgets/PickerChip';
import { PickerSheet } from '../../../shell/widgets/PickerSheet';
import { getLinkRedirection } from '../browse/shopLinks';
import { linksOf, type NavLink, type NavNode } from '../categoryTree';

type CategoryPickerProps = PickerLook & {
  /** The departments of the shop's menu. */
  data: NavNode[];
  /** Receives the listing query of a category, and its name. */
  handleSelect: (query: string, name: string) => void;
};

/** Leads through the shop's menu to the products of a category, or to a department's own page. */
export function CategoryPicker(props: CategoryPickerProps) {
  const { title = '', heading, data, selected, handleSelect, ...chip } = props;
  const navigation = useAppNavigation();
  const [level, setLevel] = useState<NavNode>();

  const open = async () => {
    const link = await openSheet<NavLink>((answer) => (
      <CategorySheet title={title} data={data} start={level} onLevel={setLevel} onAnswer={answer} />
    ));
    if (!link) return;
    setLevel(undefined);
    const page = getLinkRedirection(link);
    if (page[0] === pageConstants.CategoryListingPage) handleSelect(page[1].linkURL, link.linkName);
    else navigation.push(...page);
  };

  return (
    <PickerChip {...chip} isChosen={!!selected} onOpen={open}>
      {level?.title ?? (heading || title)}
    </PickerChip>
  );
}

type CategorySheetProps = Pick<CategoryPickerProps, 'data'> & {
  title: string;
  /** Where the customer was when the sheet was last closed. */
  start?: NavNode;
  onLevel: (level?: NavNode) => void;
  onAnswer: (link?: NavLink) => void;
};

function CategorySheet({ title, data, start, onLevel, onAnswer }: CategorySheetProps) {
  const [level, setLevel] = useState(start);
  const moveTo = (next?: NavNode) => {
    setLevel(next);
    onLevel(next);
  };
  const categories = level ? level.children : data;
  return (
    <PickerSheet
      key={level?.title} // each level begins at its top
      heading={level?.title ?? title}
      onBack={level && (() => moveTo())}
      onClose={() => onAnswer()}
    >
      {categories?.map((category) => (
        <LeadingRow
          key={category.title}
          name={category.title}
          role="button"
          onPress={() => (category.children || category.links) && moveTo(category)}
        />
      ))}
      {(level ? rowsOf(level) : []).map(({ name, link }) => (
        <LeadingRow key={link.linkURL} name={name} onPress={() => onAnswer(link)} />
      ))}
    </PickerSheet>
  );
}

/** The links of a level by their names, then those to all of its products. Its promotions have pages of their own. */
function rowsOf(level: NavNode) {
  const { single, forAll } = linksOf(level);
  return [
    ...single.map((link) => ({ name: link.linkName, link })),
    ...forAll.map((link) => ({ name: appConstants.ViewAll + level.title, link })),
  ];
}
