import { StyleSheet, View } from 'react-native';
import { pageConstants } from '../../core/pageConstants';
import { themed, usePalette } from '../../shell/colorThemes';
import { useAppNavigation } from '../../shell/routes';
import { fontPx, heightPx, widthPx } from '../../shell/sizing';
import { CustomButton } from '../../shell/widgets/CustomButton';
import { Strip } from '../../shell/widgets/Strip';
import { listingOf, pictureAddress } from '../content/contentLinks';
import { type CmsComponentRecord, cmsSubComponents } from '../content/contentPage';
import { PictureTile } from '../content/PictureTile';
import { HomeCard } from './HomeCard';

/** Two rows of pictures and a button, each leading to its products. */
export function WishlistGrid({ data }: { data: CmsComponentRecord }) {
  const navigation = useAppNavigation();
  const styles = gridStyles(usePalette());
  const tiles = cmsSubComponents(data.subComponents).filter(({ visible }) => visible);
  const half = Math.ceil(tiles.length / 2);
  const rows = [tiles.slice(0, half), tiles.slice(half)].filter((row) => row.length > 0);

  const openListing = (title: string | undefined, link: string | undefined) => {
    if (!link) return;
    const params = listingOf(title, link);
    navigation.navigate('Shop', { screen: pageConstants.CategoryListingPage, params, initial: false });
  };

  return (
    <HomeCard note={data.title} title={data.description} logo={data.logo}>
      <View style={styles.rows}>
        {rows.map((row) => (
          <Strip key={row === rows[0] ? 'upper' : 'lower'}>
            {row.map(({ code, linkName, linkUrl, media }, place) => (
              <View key={code ?? place} style={styles.tile}>
                <PictureTile
                  name={linkName || data.title}
                  source={pictureAddress(media)}
                  width={widthPx(92)}
                  height={widthPx(92)}
                  resizeMode="contain"
                  onPress={linkUrl ? () => openListing(linkName || data.title, linkUrl) : undefined}
                />
              </View>
            ))}
          </Strip>
        ))}
      </View>
      {data.linkName ? (
        <CustomButton
          width={widthPx(168)}
          height={heightPx(40)}
          styles={styles.button}
          textStyles={styles.label}
          onPress={() => openListing(data.title, data.linkUrl)}
        >
          {data.linkName}
        </CustomButton>
      ) : (
        <View style={styles.end} />
      )}
    </HomeCard>
  );
}

const gridStyles = themed((palette) =>
  StyleSheet.create({
    rows: { marginTop: heightPx(16), gap: heightPx(16) },
    tile: { paddingVertical: widthPx(8), borderRadius: widthPx(8), backgroundColor: palette.Gray300 },
    button: { margin: widthPx(16) },
    end: { height: heightPx(32) },
    label: { fontSize: fontPx(14) },
  }),
);
