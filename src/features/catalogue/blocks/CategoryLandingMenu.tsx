import { StyleSheet, View } from 'react-native';
import { pageConstants } from '../../../core/pageConstants';
import { themed, usePalette } from '../../../shell/colorThemes';
import { useAppNavigation } from '../../../shell/routes';
import { heightPx, widthPx } from '../../../shell/sizing';
import { typeScale } from '../../../shell/typeScale';
import { Strip } from '../../../shell/widgets/Strip';
import { Text } from '../../../shell/widgets/Text';
import { Touchable } from '../../../shell/widgets/Touchable';
import { listingOf } from '../../content/contentLinks';
import { type CmsSubComponent, cmsSubComponents } from '../../content/contentPage';

/** The categories inside a department, as a row of chips. */
export function CategoryLandingMenu({ title, data }: { title?: string; data?: readonly CmsSubComponent[] }) {
  const navigation = useAppNavigation();
  const styles = menuStyles(usePalette());
  const open = ({ title, linkUrl }: CmsSubComponent) =>
    navigation.navigate('Shop', {
      screen: pageConstants.CategoryListingPage,
      params: listingOf(title, linkUrl),
      initial: false,
    });

  return (
    <View style={styles.panel}>
      <Text role="heading" numberOfLines={1} style={styles.title}>
        {title}
      </Text>
      <Strip gap={widthPx(8)}>
        {cmsSubComponents(data)
          .filter(({ visible }) => visible === true)
          .map((category) => (
            <Touchable
              key={category.code ?? category.linkUrl}
              role="link"
              onPress={() => open(category)}
              style={styles.touchArea}
            >
              <View style={styles.chip}>
                <Text style={styles.name}>{category.title}</Text>
              </View>
            </Touchable>
          ))}
      </Strip>
    </View>
  );
}

const menuStyles = themed((palette) =>
  StyleSheet.create({
    panel: {
      height: heightPx(100),
      justifyContent: 'center',
      gap: heightPx(6),
      paddingTop: 6, // as much as the touch areas stand out below the chips
      borderRadius: widthPx(8),
      backgroundColor: palette.GrayWhite,
    },
    title: {
      marginHorizontal: widthPx(16),
      ...typeScale.heading,
      letterSpacing: 0.1,
      color: palette.PrimaryDarkColor,
    },
    touchArea: { height: 44, justifyContent: 'center' },
    chip: {
      height: heightPx(32),
      justifyContent: 'center',
      paddingHorizontal: widthPx(16),
      borderRadius: 64,
      backgroundColor: palette.PrimaryBG,
    },
    name: { ...typeScale.link, color: palette.PrimaryColor },
  }),
);
