import { onlyShown } from '../../../core/onlyShown';
import { useRef, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { Algolia_URL, apiConstants } from '../../../core/apiConstants';
import { appConstants } from '../../../core/appConstants';
import { imageConstants } from '../../../core/imageConstants';
import { askIndices, type IndexAnswer } from '../../../platform/hostedSearch';
import { TrackError } from '../../../platform/trackError';
import { themed, usePalette } from '../../../shell/colorThemes';
import { Header } from '../../../shell/header/Header';
import { heightPx, touchHeight, widthPx } from '../../../shell/sizing';
import { typeScale } from '../../../shell/typeScale';
import { useReading } from '../../../shell/useReading';
import { HalwenImageUri } from '../../../shell/widgets/HalwenImageUri';
import { openSheet } from '../../../shell/widgets/openSheet';
import { PageFailure } from '../../../shell/widgets/PageFailure';
import { scrollPage } from '../../../shell/widgets/PageScroll';
import { pressedBySpace } from '../../../shell/widgets/press';
import { SmallButton } from '../../../shell/widgets/SmallButton';
import { Strip } from '../../../shell/widgets/Strip';
import { Text } from '../../../shell/widgets/Text';
import { Touchable } from '../../../shell/widgets/Touchable';
import { More, WaitingGrid } from '../../catalogue/ProductGrid';
import type { SearchHit } from '../../catalogue/searchHits';
import { wholeAddress } from '../../catalogue/ProductTile';
import { SearchBox } from '../../location/SearchBox';
import { prescriptionTexts } from '../texts';
import { Highlight } from './Highlight';
import { SelectModal } from './SelectModal';

const aPage = 20;

/** Lets medicine from the shelf be found. Nothing is ordered here: categories and people are samples. */
export function OverTheCounterMedication() {
  const { GrayWhite } = usePalette();
  const styles = pageStyles(usePalette());
  const [query, setQuery] = useState('');
  const [hitsPerPage, setHitsPerPage] = useState(aPage);
  const { found, hasFailed, isReading, retry } = useHits(query, hitsPerPage);

  const seek = (text: string) => {
    setQuery(text);
    setHitsPerPage(aPage);
  };
  const showMore = () => {
    if (found && found.nbPages > 1) setHitsPerPage(found.hits.length + aPage);
  };

  return (
    <View style={styles.page}>
      <Header close color={GrayWhite}>
        {prescriptionTexts.OverTheCounter}
      </Header>
      <View style={styles.search}>
        <SearchBox
          autoCapitalize="none"
          placeholder={prescriptionTexts.SearchAProduct}
          value={query}
          onChange={seek}
          onClear={() => seek('')}
        />
      </View>
      <Categories />
      {found ? (
        <FlatList
          renderScrollComponent={scrollPage}
          data={found.hits}
          numColumns={2}
          keyExtractor={({ objectID }) => objectID}
          renderItem={({ item }) => <Hit hit={item} />}
          onEndReached={showMore}
          keyboardShouldPersistTaps="handled"
          columnWrapperStyle={styles.columns}
          contentContainerStyle={styles.hits}
          ListFooterComponent={hasFailed ? <More hasFailed={!isReading} onRetry={retry} /> : null}
        />
      ) : hasFailed && !isReading ? (
        <PageFailure onPress={retry} />
      ) : (
        <WaitingGrid />
      )}
    </View>
  );
}

type Answer = { query: string; found?: IndexAnswer<SearchHit>; hasFailed?: boolean };

/** The first products that fit. When no more of them can be had, those stay; another word's never do. */
function useHits(query: string, hitsPerPage: number) {
  const last = useRef<Answer>(undefined);
  const ask = async (): Promise<Answer> => {
    const question = { indexName: Algolia_URL + apiConstants.SearchIndex, query, hitsPerPage };
    try {
      const [found] = await onlyShown(askIndices<SearchHit>([question]));
      last.current = { query, found };
      return last.current;
    } catch (error) {
      TrackError(error);
      return { query, found: last.current?.query === query ? last.current.found : undefined, hasFailed: true };
    }
  };
  const { value, ...reading } = useReading('hits', ask, { again: [query, hitsPerPage] });
  return { ...value, ...reading };
}

function Categories() {
  const styles = pageStyles(usePalette());
  const [chosen, setChosen] = useState(prescriptionTexts.Categories[0]);
  return (
    <View role="tablist">
      <Strip gap={widthPx(24)}>
        {prescriptionTexts.Categories.map((category) => {
          const isChosen = category === chosen;
          const choose = () => setChosen(category);
          return (
            <Touchable
              key={category}
              role="tab"
              aria-selected={isChosen}
              onPress={choose}
              {...pressedBySpace(choose)}
              style={[styles.tab, isChosen && styles.chosenTab]}
            >
              <Text style={[styles.category, isChosen && styles.chosen]}>{category}</Text>
            </Touchable>
          );
        })}
      </Strip>
    </View>
  );
}

const choosePerson = () => openSheet<void>((close) => <SelectModal closeModal={close} />);

function Hit({ hit }: { hit: SearchHit }) {
  const styles = pageStyles(usePalette());
  const marks = { hit, highlightProperty: '_highlightResult' } as const;
  return (
    <View style={styles.hit}>
      <HalwenImageUri
        source={hit.img300Wx300H && wholeAddress(hit.img300Wx300H)}
        width={widthPx(150)}
        height={widthPx(150)}
        resizeMode="contain"
      />
      <Text style={styles.price}>{`${appConstants.Reedem}${hit.price ?? ''}`}</Text>
      <Highlight {...marks} attribute="brandName" />
      <Highlight {...marks} attribute="productName" />
      <SmallButton
        picture={imageConstants.Plus}
        look="outlined"
        aria-label={[appConstants.AddToOrder, hit.brandName, hit.productName].filter(Boolean).join(', ')}
        onPress={choosePerson}
      >
        {appConstants.AddToOrder}
      </SmallButton>
    </View>
  );
}

const pageStyles = themed((palette) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: palette.GrayWhite },
    search: { paddingVertical: heightPx(8), alignItems: 'center' },
    tab: { minHeight: touchHeight(heightPx(44)), justifyContent: 'center' },
    chosenTab: { borderBottomWidth: 2, borderBottomColor: '#000000' },
    category: { ...typeScale.lead, color: palette.Gray700 },
    chosen: { color: '#000000' },
    hits: { paddingVertical: heightPx(16), gap: heightPx(24) },
    columns: { paddingHorizontal: widthPx(16), gap: widthPx(16) },
    hit: { flex: 1, maxWidth: '50%', gap: heightPx(4), alignItems: 'flex-start' },
    price: { ...typeScale.price, color: palette.PrimaryDarkColor },
  }),
);
