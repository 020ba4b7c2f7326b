import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Algolia_URL, apiConstants } from '../../../core/apiConstants';
import { appConstants } from '../../../core/appConstants';
import { dBConstants } from '../../../core/dBConstants';
import { themed, usePalette } from '../../../shell/colorThemes';
import { heightPx, widthPx } from '../../../shell/sizing';
import { ListPicker } from '../../../shell/widgets/ListPicker';
import { PageFailure } from '../../../shell/widgets/PageFailure';
import { PageScroll } from '../../../shell/widgets/PageScroll';
import { Strip } from '../../../shell/widgets/Strip';
import { Blocks } from '../../content/Blocks';
import { useContentPage } from '../../content/useContentPage';
import { WaitingGrid } from '../ProductGrid';
import { AlgoliaSearchBox } from './AlgoliaSearchBox';
import { AlgoliaSwitch } from './AlgoliaSwitch';
import { Filters, Promotions, underLoader } from './FacetSheet';
import { SearchListingComponent } from './SearchListingComponent';
import { searchTexts } from './texts';
import { useProductSearch } from './useProductSearch';

/** Finds products by a few letters. Until something is typed, it shows brands and departments. */
export function AlgoliaSearchPage() {
  const search = useProductSearch();
  const [isList, setIsList] = useState(false);
  const { top } = useSafeAreaInsets();
  const styles = pageStyles(usePalette());

  const seek = (text: string) => {
    if (!text) setIsList(false);
    search.seek(text);
  };

  return (
    <View style={[styles.page, { paddingTop: top }]}>
      <AlgoliaSearchBox setText={seek} />
      {search.text ? (
        <>
          <View style={styles.chips}>
            <Strip gap={widthPx(8)}>
              <ListPicker
                isOrder
                title={appConstants.Sort}
                data={orders}
                selected={search.index !== relevance && search.index}
                handleSelect={(index) => underLoader(() => search.sort(index))}
              />
              <Filters {...search} />
              <Promotions {...search} />
            </Strip>
          </View>
          <View style={styles.results}>
            <SearchListingComponent {...search} list={isList} />
          </View>
          <AlgoliaSwitch isList={isList} onSwitch={setIsList} />
        </>
      ) : (
        <Landing />
      )}
    </View>
  );
}

const relevance = Algolia_URL + apiConstants.SearchIndex;
const orders = [
  { name: searchTexts.BrandsAToZ, code: Algolia_URL + apiConstants.SortAZIndex },
  { name: searchTexts.BrandsZToA, code: Algolia_URL + apiConstants.SortZAIndex },
  { name: appConstants.PriceLowToHigh, code: Algolia_URL + apiConstants.PriceLowHigh },
  { name: appConstants.PriceHighToLow, code: Algolia_URL + apiConstants.PriceHighLow },
  { name: searchTexts.New, code: Algolia_URL + apiConstants.ProductNew },
  { name: searchTexts.HighestRated, code: Algolia_URL + apiConstants.ProductHighestRated },
  { name: searchTexts.Relevance, code: relevance },
];

function Landing() {
  const { page, retry } = useContentPage(apiConstants.SearchLandingUrl, dBConstants.SearchLandingUrl);
  const styles = pageStyles(usePalette());
  return (
    <View style={styles.results}>
      {!page ? (
        <WaitingGrid />
      ) : page.components?.length ? (
        <PageScroll
          showsVerticalScrollIndicator={false}
          keyboardShouldPersistTaps="handled"
          keyboardDismissMode="on-drag"
        >
          <Blocks page={page} />
        </PageScroll>
      ) : (
        <PageFailure onPress={retry} />
      )}
    </View>
  );
}

const pageStyles = themed((palette) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: palette.PrimaryBG },
    chips: { height: 44 + heightPx(8), justifyContent: 'center' },
    results: { flex: 1 },
  }),
);
