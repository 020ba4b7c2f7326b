import { StyleSheet, View } from 'react-native';
import { pageConstants } from '../../../core/pageConstants';
import { themed, usePalette } from '../../../shell/colorThemes';
import { useAppNavigation } from '../../../shell/routes';
import { heightPx, widthPx } from '../../../shell/sizing';
import { typeScale } from '../../../shell/typeScale';
import { HalwenImageUri } from '../../../shell/widgets/HalwenImageUri';
import { Text } from '../../../shell/widgets/Text';
import { Touchable } from '../../../shell/widgets/Touchable';
import { listingOf, pictureAddress } from '../../content/contentLinks';
import { type CmsSubComponent, cmsSubComponents } from '../../content/contentPage';

/** The main categories: small square pictures with their names. */
export function ShopBrandingComponent({ data }: { data?: readonly CmsSubComponent[] }) {
  const navigation = useAppNavigation();
  const styles = categoryStyles(usePalette());
  return (
    <View style={styles.row}>
      {cmsSubComponents(data)
        .filter(({ visible }) => visible === true)
        .map(({ code, title, linkUrl, media }) => (
          <Touchable
            key={code ?? linkUrl}
            role="link"
            onPress={() => navigation.navigate(pageConstants.CategoryListingPage, listingOf(title, linkUrl))}
            style={styles.category}
          >
            <View style={styles.frame}>
              <HalwenImageUri
                source={pictureAddress(media)}
                width={widthPx(69.75)}
                height={widthPx(69.75)}
                resizeMode="stretch"
              />
            </View>
            <Text style={styles.name}>{title}</Text>
          </Touchable>
        ))}
    </View>
  );
}

const categoryStyles = themed((palette) =>
  StyleSheet.create({
    row: {
      marginVertical: heightPx(16),
      flexDirection: 'row',
      flexWrap: 'wrap',
      justifyContent: 'space-evenly',
      rowGap: heightPx(8),
    },
    category: { width: widthPx(71.75), alignItems: 'center' },
    frame: {
      width: widthPx(71.75),
      height: widthPx(71.75),
      alignItems: 'center',
      justifyContent: 'center',
      overflow: 'hidden',
      borderRadius: widthPx(4),
      borderWidth: 1,
      borderColor: palette.Gray200,
      backgroundColor: palette.Gray300,
    },
    name: {
      // A long name may use the air between the tiles.
      width: widthPx(84),
      marginTop: heightPx(6),
      ...typeScale.pill,
      textAlign: 'center',
      color: palette.PrimaryDarkColor,
    },
  }),
);
