import { StyleSheet, View } from 'react-native';
import { appConstants } from '../../../core/appConstants';
import { imageConstants } from '../../../core/imageConstants';
import { pageConstants } from '../../../core/pageConstants';
import { themed, usePalette } from '../../../shell/colorThemes';
import { useAppNavigation } from '../../../shell/routes';
import { heightPx, touchHeight, widthPx } from '../../../shell/sizing';
import { typeScale } from '../../../shell/typeScale';
import { useOneAtATime } from '../../../shell/useOneAtATime';
import { Picture } from '../../../shell/widgets/Picture';
import { Text } from '../../../shell/widgets/Text';
import { Touchable } from '../../../shell/widgets/Touchable';
import { chooseShoppingMode } from '../../location/chooseShoppingMode';
import { describeShoppingMode, useShoppingMode } from '../../location/shoppingMode';
import { catalogueTexts } from '../texts';

const noChoice = { label: catalogueTexts.ShoppingPreferences, place: catalogueTexts.SetLocation };

/** The head of the Shop tab: where orders go, which a tap changes, and the way to the search. */
export function ShopPanel() {
  const navigation = useAppNavigation();
  const mode = useShoppingMode();
  const { run } = useOneAtATime();
  const styles = panelStyles(usePalette());
  const { label, place } = describeShoppingMode(mode) ?? noChoice;

  const openSearch = () =>
    navigation.push(pageConstants.ShoppingNavigator, { screen: pageConstants.AlgoliaSearchPage });

  return (
    <View style={styles.panel}>
      <Touchable role="button" aria-haspopup="dialog" onPress={() => run(chooseShoppingMode)} style={styles.mode}>
        {/* Only the place is kept until it is known what was chosen. */}
        <Text style={styles.label}>{mode === undefined ? '' : label}</Text>
        <View style={styles.row}>
          <Text numberOfLines={1} style={styles.place}>
            {mode === undefined ? '' : place}
          </Text>
          <Picture source={imageConstants.Edit} width={widthPx(16)} height={widthPx(16)} />
        </View>
      </Touchable>
      <Touchable role="link" onPress={openSearch} style={styles.search}>
        <Picture source={imageConstants.SearchInput} width={widthPx(24)} height={widthPx(24)} />
        <Text numberOfLines={1} style={styles.hint}>
          {appConstants.SearchProductsBrandsCategories}
        </Text>
      </Touchable>
    </View>
  );
}

const panelStyles = themed((palette) =>
  StyleSheet.create({
    panel: {
      paddingTop: heightPx(8),
      paddingBottom: heightPx(16),
      paddingHorizontal: widthPx(16),
      borderBottomLeftRadius: 16,
      borderBottomRightRadius: 16,
      backgroundColor: palette.GrayWhite,
    },
    mode: { alignSelf: 'flex-start', gap: heightPx(4) },
    label: { minHeight: typeScale.small.lineHeight, ...typeScale.small, color: palette.Gray700 },
    row: { minHeight: typeScale.name.lineHeight, flexDirection: 'row', alignItems: 'center', gap: widthPx(10) },
    place: { maxWidth: widthPx(280), ...typeScale.name, color: palette.PrimaryDarkColor },
    search: {
      height: touchHeight(heightPx(48)),
      marginTop: heightPx(16),
      paddingHorizontal: widthPx(16),
      borderRadius: 100,
      flexDirection: 'row',
      alignItems: 'center',
      gap: widthPx(12),
      backgroundColor: palette.Gray300,
    },
    hint: { flex: 1, ...typeScale.body, color: palette.Gray700 },
  }),
);
