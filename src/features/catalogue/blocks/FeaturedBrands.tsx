import { StyleSheet, View } from 'react-native';
import { appConstants } from '../../../core/appConstants';
import { pageConstants } from '../../../core/pageConstants';
import { type ThemePalette, usePalette } from '../../../shell/colorThemes';
import { useAppNavigation } from '../../../shell/routes';
import { widthPx } from '../../../shell/sizing';
import { HalwenImageUri } from '../../../shell/widgets/HalwenImageUri';
import { TilePlaces } from '../../../shell/widgets/TilePlaces';
import { Touchable } from '../../../shell/widgets/Touchable';
import { ContentBlock } from '../../content/ContentBlock';
import { linkDestination, listingOf, pictureAddress } from '../../content/contentLinks';
import { type CmsSubComponent, cmsSubComponents } from '../../content/contentPage';
import { Waiting } from '../../content/PageBlocks';

type FeaturedBrandsProps = { title?: string; data?: readonly CmsSubComponent[]; linkName?: string; linkUrl?: string };

/** The marks of brands, three beside each other. */
export function FeaturedBrands({ title, data, linkName, linkUrl }: FeaturedBrandsProps) {
  const navigation = useAppNavigation();
  const openLink = () => navigation.navigate(linkDestination(linkUrl, ['all-brands']), listingOf(title, linkUrl));
  return (
    <ContentBlock title={title} linkName={linkName} onLink={openLink}>
      <View style={styles.grid}>
        {cmsSubComponents(data).map((brand) => (
          <FeatureBrandCard key={brand.code ?? brand.linkUrl} brand={brand} />
        ))}
      </View>
    </ContentBlock>
  );
}

/** Keeps the place of three rows, so that nothing below them moves when they come. */
export const FeaturedBrandPlaces = () => (
  <ContentBlock title={appConstants.FeaturedBrands}>
    <Waiting style={styles.grid}>
      <TilePlaces count={9} {...cardSize} style={styles.place} />
    </Waiting>
  </ContentBlock>
);

function FeatureBrandCard({ brand: { title, linkUrl, media } }: { brand: CmsSubComponent }) {
  const navigation = useAppNavigation();
  const palette = usePalette();
  return (
    <Touchable
      role="link"
      aria-label={title}
      onPress={() => navigation.navigate(pageConstants.CategoryListingPage, listingOf(title, linkUrl))}
      style={cardLook(palette)}
    >
      <HalwenImageUri source={pictureAddress(media)} width={widthPx(73)} height={widthPx(73)} resizeMode="contain" />
    </Touchable>
  );
}

const cardSize = { width: widthPx(109), height: widthPx(72) };
const cardMargin = widthPx(4);

const cardLook = (palette: ThemePalette) =>
  ({
    ...cardSize,
    margin: cardMargin,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: widthPx(8),
    backgroundColor: palette.Gray300,
  }) as const;

const styles = StyleSheet.create({
  // Three fill a row; fewer begin where the heading does.
  grid: { paddingLeft: widthPx(12), flexDirection: 'row', flexWrap: 'wrap' },
  place: { margin: cardMargin },
});
