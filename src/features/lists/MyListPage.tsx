import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { appConstants } from '../../core/appConstants';
import { imageConstants } from '../../core/imageConstants';
import { pageConstants } from '../../core/pageConstants';
import { themed, usePalette } from '../../shell/colorThemes';
import { Header } from '../../shell/header/Header';
import { useAppNavigation } from '../../shell/routes';
import { heightPx, widthPx } from '../../shell/sizing';
import { useIsVisitor } from '../../shell/useIsVisitor';
import { useReading } from '../../shell/useReading';
import { askName } from '../../shell/widgets/askName';
import { LeadingRow } from '../../shell/widgets/LeadingRow';
import { Loader } from '../../shell/widgets/Loader';
import { PageFailure } from '../../shell/widgets/PageFailure';
import { PageScroll } from '../../shell/widgets/PageScroll';
import { PlusEntry } from '../../shell/widgets/PlusEntry';
import { SignInNotice } from '../../shell/widgets/SignInNotice';
import { confirmDeletion } from './DeleteList';
import {
  changeLists,
  codesIn,
  isFavourites,
  isReadOnly,
  itemCount,
  type ListService,
  refreshLists,
  type ShoppingList,
  useLists,
} from './lists';
import { SlidingRow } from './SlidingRow';
import { listTexts } from './texts';
import { useListChange } from './useListChange';

/** The favourites and all lists of the customer. */
export function MyListPage() {
  const lists = useLists();
  const { isReading, retry } = useReading('lists', refreshLists);
  const isVisitor = useIsVisitor();
  const changes = useChanges();
  const palette = usePalette();
  const styles = pageStyles(palette);
  const { bottom } = useSafeAreaInsets();

  return (
    <View style={styles.page}>
      <Header back color={palette.GrayWhite}>
        {listTexts.MyLists}
      </Header>
      {!lists && !isReading && !isVisitor && <PageFailure onPress={retry} />}
      {!lists && isVisitor && <SignInNotice picture={imageConstants.EmptyList} title={listTexts.SignInForLists} />}
      {lists && (
        <PageScroll
          showsVerticalScrollIndicator={false}
          contentContainerStyle={[styles.lists, { paddingBottom: heightPx(24) + bottom }]}
        >
          {lists.filter(isFavourites).map((list) => (
            <ListRow key={list.listId} list={list} name={listTexts.MyFavourites} />
          ))}
          {lists
            .filter((list) => !isFavourites(list))
            .map((list) => (
              <OwnList key={list.listId} list={list} {...changes} />
            ))}
          {!isReading && (
            <PlusEntry isBelowCards onPress={() => changes.save()}>
              {appConstants.CreateNewList}
            </PlusEntry>
          )}
        </PageScroll>
      )}
      <Loader showLoader={isReading} />
    </View>
  );
}

/** What the customer does with her own lists. */
function useChanges() {
  const change = useListChange();
  const make = (work: (service: ListService) => Promise<boolean>, done: string, notDone: string) =>
    change(async () => {
      const isDone = await changeLists(work);
      return { isDone, message: isDone ? done : notDone };
    });

  return {
    /** Gives a list another name, or makes a new one. */
    save: async (list?: ShoppingList) => {
      const name = await askName({
        title: list ? appConstants.EditList : appConstants.NewList,
        value: list?.listName,
        buttonText: list ? appConstants.Save : listTexts.CreateList,
      });
      if (!name) return;
      if (list) make((service) => service.rename(list.listId, name), listTexts.Renamed, listTexts.NotRenamed);
      else make(async (service) => (await service.create(name)) !== undefined, listTexts.Created, listTexts.NotCreated);
    },

    remove: async ({ listId }: ShoppingList) => {
      if (await confirmDeletion()) make((service) => service.remove(listId), listTexts.Deleted, listTexts.NotDeleted);
    },
  };
}

/** A recommended list can only be opened. */
function OwnList({ list, save, remove }: { list: ShoppingList } & ReturnType<typeof useChanges>) {
  const { PrimaryColor, Red } = usePalette();
  const row = <ListRow list={list} name={list.listName} />;
  if (isReadOnly(list)) return row;
  return (
    <SlidingRow
      actions={[
        {
          name: `${appConstants.EditList}, ${list.listName}`,
          picture: imageConstants.EditWhite,
          color: PrimaryColor,
          onPress: () => save(list),
        },
        {
          name: `${appConstants.DeleteList}, ${list.listName}`,
          picture: imageConstants.DeleteWhite,
          color: Red,
          onPress: () => remove(list),
        },
      ]}
    >
      {row}
    </SlidingRow>
  );
}

function ListRow({ list, name }: { list: ShoppingList; name: string }) {
  const navigation = useAppNavigation();
  const { listId, skuList, listType } = list;
  const open = () =>
    navigation.push(pageConstants.MyFavoritesPage, {
      listId,
      products: codesIn(skuList),
      productsList: skuList,
      listName: name,
      listType,
    });
  return (
    <LeadingRow
      isCard
      picture={isFavourites(list) ? imageConstants.MyListHeart : imageConstants.MyListIcon}
      name={name}
      note={itemCount(list)}
      onPress={open}
    />
  );
}

const pageStyles = themed((palette) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: palette.PrimaryBG },
    lists: { paddingTop: heightPx(16), paddingHorizontal: widthPx(16), gap: heightPx(8) },
  }),
);
