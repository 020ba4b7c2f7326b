import { View } from 'react-native';
import { appConstants } from '../../core/appConstants';
import { errorConstants } from '../../core/errorConstants';
import { imageConstants } from '../../core/imageConstants';
import { sameSignIn } from '../../core/signIn';
import { askName } from '../../shell/widgets/askName';
import { LeadingRow } from '../../shell/widgets/LeadingRow';
import { openSheet, withLoader } from '../../shell/widgets/openSheet';
import { PickerSheet } from '../../shell/widgets/PickerSheet';
import { PlusEntry } from '../../shell/widgets/PlusEntry';
import { showToast } from '../../shell/widgets/toast';
import { holds, isFavourites, isReadOnly, itemCount, loadLists, type ShoppingList } from './lists';
import type { ListChoice } from './moveProducts';
import { listTexts } from './texts';

type PickListOptions = {
  title: string;
  /** The product whose list is marked. */
  sku?: string;
  /** The id of the list that is marked instead. */
  initialList?: string;
};

/** Asks for one of the customer's lists, or for the name of a new one; undefined when she chooses none. */
export async function pickList(options: PickListOptions): Promise<ListChoice | undefined> {
  const isSame = await sameSignIn();
  const lists = await withLoader(loadLists);
  if (!(await isSame())) return undefined;
  if (lists) return openSheet<ListChoice>((choose) => <MoveListOverlay {...options} lists={lists} onChoose={choose} />);
  showToast({ message: errorConstants.PleaseTryAgainComeBackLater });
}

type MoveListOverlayProps = PickListOptions & { lists: ShoppingList[]; onChoose: (choice?: ListChoice) => void };

function MoveListOverlay({ title, sku, initialList, lists, onChoose }: MoveListOverlayProps) {
  const marked = initialList ?? lists.find((list) => !!sku && holds(list, sku))?.listId;
  const own = lists.filter((list) => !isFavourites(list) && !isReadOnly(list));

  const create = async () => {
    const listName = await askName({ title: listTexts.AddToList, buttonText: listTexts.CreateList, hasBack: true });
    if (listName) onChoose({ listName });
  };

  return (
    <PickerSheet heading={title} onClose={() => onChoose()}>
      <View role="radiogroup" aria-label={title}>
        {[...lists.filter(isFavourites), ...own].map((list) => (
          <LeadingRow
            key={list.listId}
            picture={isFavourites(list) ? imageConstants.MyListHeart : imageConstants.MyListIcon}
            pictureSize={40}
            name={list.listName}
            note={itemCount(list)}
            isChosen={list.listId === marked}
            onPress={() => onChoose(list)}
          />
        ))}
      </View>
      <PlusEntry isInList onPress={create}>
        {appConstants.CreateNewList}
      </PlusEntry>
    </PickerSheet>
  );
}
