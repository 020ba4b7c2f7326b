import { StyleSheet, View } from 'react-native';
import { pageConstants } from '../../../core/pageConstants';
import { type ThemePalette, usePalette } from '../../../shell/colorThemes';
import { useAppNavigation } from '../../../shell/routes';
import { widthPx } from '../../../shell/sizing';
import { HalwenImageUri } from '../../../shell/widgets/HalwenImageUri';
import { Touchable } from '../../../shell/widgets/Touchable';
import { ContentBlock } from '../../content/ContentBlock';
import { linkDestination, listingOf, pictureAddress } from '../../content/contentLinks';
import { type CmsSubComponent, cmsSubComponents } from '../../content/contentPage';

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

const cardLook = (palette: ThemePalette) =>
  ({
    width: widthPx(109),
    height: widthPx(72),
    margin: widthPx(4),
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: widthPx(8),
    backgroundColor: palette.Gray300,
  }) as const;

const styles = StyleSheet.create({
  // Three fill a row; fewer begin where the heading does.
  grid: { paddingLeft: widthPx(12), flexDirection: 'row', flexWrap: 'wrap' },
});
