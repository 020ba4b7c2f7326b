import { SectionList, StyleSheet, View } from 'react-native';
import { apiConstants } from '../../../core/apiConstants';
import { appConstants } from '../../../core/appConstants';
import { dBConstants } from '../../../core/dBConstants';
import { errorConstants } from '../../../core/errorConstants';
import { imageConstants } from '../../../core/imageConstants';
import { pageConstants } from '../../../core/pageConstants';
import { themed, usePalette } from '../../../shell/colorThemes';
import { Header } from '../../../shell/header/Header';
import { type PageProps, useAppNavigation } from '../../../shell/routes';
import { heightPx, touchHeight, widthPx } from '../../../shell/sizing';
import { typeScale } from '../../../shell/typeScale';
import { PageNotice } from '../../../shell/widgets/PageNotice';
import { ListPicker } from '../../../shell/widgets/ListPicker';
import { scrollPage } from '../../../shell/widgets/PageScroll';
import { Strip } from '../../../shell/widgets/Strip';
import { Text } from '../../../shell/widgets/Text';
import { TilePlaces } from '../../../shell/widgets/TilePlaces';
import { Touchable } from '../../../shell/widgets/Touchable';
import { Blocks } from '../../content/Blocks';
import { listingOf } from '../../content/contentLinks';
import { Waiting } from '../../content/PageBlocks';
import { useContentPage } from '../../content/useContentPage';
import { FeaturedBrandPlaces } from '../blocks/FeaturedBrands';
import { type Brand, useBrands } from './useBrands';

/** All makers by their initials, or those of one department. */
export function BrandAtoZLandingPage({ route }: PageProps<'BrandAtoZLandingPage'>) {
  const featured = useContentPage(apiConstants.ShopBrandsatozFeaturedUrl, dBConstants.ShopBrandsatozFeaturedUrl);
  const brands = useBrands(route.params?.code);
  const styles = pageStyles(usePalette());
  return (
    <View style={styles.page}>
      <Header back>{appConstants.ShopByBrand}</Header>
      <SectionList
        renderScrollComponent={scrollPage}
        sections={brands.sections}
        keyExtractor={({ brandName, brandCode }) => `${brandCode} ${brandName}`}
        renderSectionHeader={({ section }) => (
          <Text role="heading" style={styles.initial}>
            {section.title}
          </Text>
        )}
        renderItem={({ item }) => <BrandRow {...item} />}
        stickySectionHeadersEnabled={false}
        initialNumToRender={20}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.list}
        ListHeaderComponent={
          <>
            <View style={styles.featured}>
              {featured.page ? <Blocks page={featured.page} /> : <FeaturedBrandPlaces />}
            </View>
            <BrandChips {...brands} />
          </>
        }
        ListEmptyComponent={<NoBrands {...brands} />}
      />
    </View>
  );
}

type BrandsProps = ReturnType<typeof useBrands>;

function BrandChips({ departments, department, setDepartment, initials, initial, setInitial }: BrandsProps) {
  const styles = pageStyles(usePalette());
  return (
    <View style={styles.chips}>
      <Strip gap={widthPx(8)}>
        <ListPicker
          title={appConstants.SelectDepartment}
          heading={appConstants.Departments}
          data={departments}
          selected={department}
          isDisabled={departments.length === 0}
          handleSelect={setDepartment}
        />
        <ListPicker
          title={appConstants.SelectBrandInitial}
          heading={appConstants.NumberLetter}
          data={initials}
          selected={initial}
          isDisabled={initials.length === 0}
          handleSelect={setInitial}
        />
      </Strip>
    </View>
  );
}

function BrandRow({ brandName, brandCode }: Brand) {
  const navigation = useAppNavigation();
  const styles = pageStyles(usePalette());
  return (
    <Touchable
      role="link"
      onPress={() => navigation.navigate(pageConstants.CategoryListingPage, listingOf(brandName, `/${brandCode}`))}
      style={styles.brand}
    >
      <Text style={styles.name}>{brandName}</Text>
    </Touchable>
  );
}

function NoBrands({ isReading, failure, retry }: BrandsProps) {
  const styles = pageStyles(usePalette());
  if (failure) {
    return (
      <PageNotice
        role="alert"
        picture={imageConstants.ErrorScenario}
        title={errorConstants.SomethingWentWrong}
        note={failure}
        action={appConstants.Retry}
        onPress={retry}
      />
    );
  }
  if (!isReading) return null;
  return (
    <Waiting style={styles.waiting}>
      <TilePlaces count={6} width={widthPx(343)} height={rowHeight - heightPx(8)} />
    </Waiting>
  );
}

const rowHeight = touchHeight(heightPx(48));

const pageStyles = themed((palette) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: palette.PrimaryBG },
    // The raised card of the tab bar stands in front of the page's end.
    list: { flexGrow: 1, paddingBottom: heightPx(56), backgroundColor: palette.GrayWhite },
    featured: { paddingBottom: heightPx(8), backgroundColor: palette.PrimaryBG },
    chips: { paddingTop: heightPx(16), paddingBottom: heightPx(8) },
    initial: {
      marginTop: heightPx(16),
      marginHorizontal: widthPx(16),
      ...typeScale.heading,
      color: palette.PrimaryDarkColor,
    },
    brand: {
      height: rowHeight,
      marginHorizontal: widthPx(16),
      justifyContent: 'center',
      borderBottomWidth: 1,
      borderBottomColor: palette.Line,
    },
    name: { ...typeScale.lead, color: palette.Gray800 },
    waiting: { paddingTop: heightPx(16), alignItems: 'center', gap: heightPx(8) },
  }),
);
