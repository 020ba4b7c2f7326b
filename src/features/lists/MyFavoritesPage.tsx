import { FlatList, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { appConstants } from '../../core/appConstants';
import { imageConstants } from '../../core/imageConstants';
import { themed, usePalette } from '../../shell/colorThemes';
import { Header } from '../../shell/header/Header';
import { openHome } from '../../shell/openHome';
import type { PageProps } from '../../shell/routes';
import { heightPx, widthPx } from '../../shell/sizing';
import { typeScale } from '../../shell/typeScale';
import { useIsVisitor } from '../../shell/useIsVisitor';
import { CustomButton } from '../../shell/widgets/CustomButton';
import { useKeptClear } from '../../shell/widgets/keptClear';
import { Loader } from '../../shell/widgets/Loader';
import { PageFailure } from '../../shell/widgets/PageFailure';
import { PageNotice } from '../../shell/widgets/PageNotice';
import { scrollPage } from '../../shell/widgets/PageScroll';
import { PriceBar } from '../../shell/widgets/PriceBar';
import { SignInNotice } from '../../shell/widgets/SignInNotice';
import { Text } from '../../shell/widgets/Text';
import { TextLink } from '../../shell/widgets/TextLink';
import { useCartLines } from '../cart/useCartLines';
import { ListedProductRow } from './ListedProductRow';
import { isReadOnly } from './lists';
import { listTexts } from './texts';
import { useListContents, useSavings } from './useListContents';

/** The products of one list. */
export function MyFavoritesPage({ route }: PageProps<'MyFavoritesPage'>) {
  const { listId, listName, listType = '' } = route.params ?? {};
  const contents = useListContents(listId);
  const { products, isReading, selected, unsoldCount } = contents;
  const isVisitor = useIsVisitor();
  const countInCart = useCartLines();
  const savingOn = useSavings();
  const palette = usePalette();
  const styles = pageStyles(palette);
  const { bottom } = useSafeAreaInsets();
  const isFixed = isReadOnly({ listType });

  return (
    <View style={styles.page}>
      <Header back color={palette.GrayWhite} cart={!!products?.length}>
        {listName || listTexts.MyFavourites}
      </Header>
      {!products && !isReading && !isVisitor && <PageFailure onPress={contents.retry} />}
      {!products && isVisitor && <SignInNotice picture={imageConstants.EmptyList} title={listTexts.SignInForLists} />}
      {products?.length === 0 && !unsoldCount && !isReading && (
        <PageNotice
          picture={imageConstants.EmptyList}
          title={appConstants.EmptyList}
          note={appConstants.AddMyFavorites}
          action={appConstants.StartShopping}
          onPress={openHome}
        />
      )}
      {!!products && products.length + unsoldCount > 0 && (
        <>
          <EditBar {...contents} />
          <FlatList
            renderScrollComponent={scrollPage}
            data={products}
            keyExtractor={({ code }) => code}
            renderItem={({ item: product }) => (
              <ListedProductRow
                product={product}
                cartCount={countInCart(product.sku, product.otcFlag)}
                saving={savingOn(product.sku)}
                isSelected={selected?.includes(product.code)}
                onSelect={() => contents.toggle(product.code)}
                onMove={selected || isFixed ? undefined : () => contents.moveOne(product.code)}
              />
            )}
            ListFooterComponent={unsoldCount > 0 ? <Unsold {...contents} isFixed={isFixed} /> : null}
            showsVerticalScrollIndicator={false}
            contentContainerStyle={[styles.products, { paddingBottom: heightPx(40) + bottom }]}
          />
          {selected && <SelectionPanel {...contents} isFixed={isFixed} />}
        </>
      )}
      <Loader showLoader={isReading} />
    </View>
  );
}

type Contents = ReturnType<typeof useListContents>;

function EditBar({ selected, edit, toggleAll }: Contents) {
  const styles = pageStyles(usePalette());
  const button = { role: 'button', isUnderlined: false } as const;
  return (
    <View style={styles.bar}>
      <View>
        {selected && (
          <TextLink {...button} onPress={toggleAll}>
            {listTexts.SelectAll}
          </TextLink>
        )}
      </View>
      <TextLink {...button} onPress={() => edit(!selected)}>
        {selected ? appConstants.CancelText : appConstants.Edit}
      </TextLink>
    </View>
  );
}

/** Tells of products that can't be shown, which would count in the list for ever. */
function Unsold({ unsoldCount, removeUnsold, isFixed }: Contents & { isFixed: boolean }) {
  const styles = pageStyles(usePalette());
  return (
    <View style={styles.unsold}>
      <Text style={styles.unsoldText}>{unsoldCount === 1 ? listTexts.OneUnsold : unsoldCount + listTexts.Unsold}</Text>
      {!isFixed && (
        <TextLink role="button" isUnderlined={false} onPress={removeUnsold}>
          {listTexts.TakeOff}
        </TextLink>
      )}
    </View>
  );
}

/** What can be done with the ticked products; those of a recommended list stay in it. */
function SelectionPanel({ addSelected, moveSelected, deleteSelected, isFixed }: Contents & { isFixed: boolean }) {
  const styles = pageStyles(usePalette());
  const button = { role: 'button', isUnderlined: false } as const;
  return (
    <View ref={useKeptClear()}>
      <PriceBar>
        <CustomButton width="100%" onPress={addSelected}>
          {listTexts.AddSelected}
        </CustomButton>
        {!isFixed && (
          <View style={styles.choices}>
            <TextLink {...button} onPress={moveSelected}>
              {appConstants.MoveSelected}
            </TextLink>
            <TextLink {...button} onPress={deleteSelected}>
              {appConstants.DeleteSelected}
            </TextLink>
          </View>
        )}
      </PriceBar>
    </View>
  );
}

const pageStyles = themed((palette) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: palette.PrimaryBG },
    bar: { paddingHorizontal: widthPx(16), flexDirection: 'row', justifyContent: 'space-between' },
    products: { paddingTop: heightPx(4), paddingHorizontal: widthPx(16), gap: heightPx(8) },
    unsold: { paddingVertical: heightPx(8), alignItems: 'center' },
    unsoldText: { ...typeScale.body, textAlign: 'center', color: palette.Gray800 },
    // Above the card that rises out of the tab bar.
    choices: {
      marginTop: heightPx(-8),
      marginBottom: heightPx(20),
      flexDirection: 'row',
      justifyContent: 'space-around',
    },
  }),
);
