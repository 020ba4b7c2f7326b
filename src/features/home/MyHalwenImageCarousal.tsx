import { StyleSheet, View } from 'react-native';
import { pageConstants } from '../../core/pageConstants';
import { themed, usePalette } from '../../shell/colorThemes';
import { useAppNavigation } from '../../shell/routes';
import { fontPx, heightPx, widthPx } from '../../shell/sizing';
import { HalwenImageUri } from '../../shell/widgets/HalwenImageUri';
import { Strip } from '../../shell/widgets/Strip';
import { Text } from '../../shell/widgets/Text';
import { Touchable } from '../../shell/widgets/Touchable';
import { linkDestination, listingOf, pictureAddress } from '../content/contentLinks';
import { type CmsSubComponent, cmsSubComponents } from '../content/contentPage';
import { sortSubComponent } from '../content/sortSubComponent';

/** The stories: tall pictures, each with a small logo and a name, that lead to brands, products or the baby club. */
export function MyHalwenImageCarousal({ data }: { data?: readonly CmsSubComponent[] }) {
  const navigation = useAppNavigation();
  const styles = rowStyles(usePalette());

  const open = ({ title, linkUrl }: CmsSubComponent) => {
    const screen = linkDestination(linkUrl, ['all-brands', 'baby-club']);
    const params = { ...listingOf(title, linkUrl), type: 'landing' };
    if (screen === pageConstants.Clubpage) {
      navigation.navigate(pageConstants.PerklineNavigator, { screen, params }); // Back leads here again
    } else {
      navigation.navigate('Shop', { screen, params, initial: false });
    }
  };

  return (
    <View style={styles.row}>
      <Strip>
        <View style={styles.stories}>
          {sortSubComponent(cmsSubComponents(data)).map((story, place) => (
            <Touchable key={story.code ?? place} role="link" aria-label={story.title} onPress={() => open(story)}>
              <View style={styles.picture}>
                <HalwenImageUri source={pictureAddress(story.media)} width={widthPx(88)} height={widthPx(112)} />
              </View>
              <View style={styles.caption}>
                <View style={styles.logo}>
                  <HalwenImageUri source={pictureAddress(story.logo)} width={widthPx(20)} height={widthPx(20)} />
                </View>
                <Text style={styles.title}>{story.title}</Text>
              </View>
            </Touchable>
          ))}
        </View>
      </Strip>
    </View>
  );
}

const rowStyles = themed((palette) =>
  StyleSheet.create({
    row: {
      paddingBottom: heightPx(24),
      borderBottomLeftRadius: widthPx(8),
      borderBottomRightRadius: widthPx(8),
      backgroundColor: palette.GrayWhite,
    },
    stories: { marginLeft: widthPx(-2), flexDirection: 'row', gap: widthPx(4) },
    picture: { borderRadius: widthPx(8), overflow: 'hidden' },
    logo: { borderRadius: widthPx(4), overflow: 'hidden' },
    caption: {
      width: widthPx(88),
      marginTop: heightPx(8),
      flexDirection: 'row',
      alignItems: 'center',
      gap: widthPx(6),
    },
    title: {
      flexShrink: 1,
      fontFamily: 'Roboto-Regular',
      fontSize: fontPx(13),
      lineHeight: fontPx(18),
      color: palette.PrimaryDarkColor,
    },
  }),
);
