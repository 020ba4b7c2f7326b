import { StyleSheet, View } from 'react-native';
import { appConstants } from '../../../core/appConstants';
import { themed, usePalette } from '../../../shell/colorThemes';
import { Header } from '../../../shell/header/Header';
import type { PageProps } from '../../../shell/routes';
import { heightPx, widthPx } from '../../../shell/sizing';
import { typeScale } from '../../../shell/typeScale';
import { Feedback } from '../../../shell/widgets/Feedback';
import { HalwenImageUri } from '../../../shell/widgets/HalwenImageUri';
import { PageFailure } from '../../../shell/widgets/PageFailure';
import { PageScroll } from '../../../shell/widgets/PageScroll';
import { Text } from '../../../shell/widgets/Text';
import { TilePlaces } from '../../../shell/widgets/TilePlaces';
import { Touchable } from '../../../shell/widgets/Touchable';
import { pictureAddress } from '../../content/contentLinks';
import type { CmsSubComponent } from '../../content/contentPage';
import { Waiting } from '../../content/PageBlocks';
import { isForBrands, useDepartments } from './useDepartments';

/** The departments of the shop, one card for each. */
export function DepartmentsPage({ navigation }: PageProps<'DepartmentsPage'>) {
  const { cards, retry, open, feedback } = useDepartments(navigation.push);
  const palette = usePalette();
  const styles = pageStyles(palette);
  return (
    <View style={styles.page}>
      <Header back>{appConstants.Departments}</Header>
      {cards?.length === 0 && <PageFailure onPress={retry} />}
      {cards?.length !== 0 && (
        <PageScroll showsVerticalScrollIndicator={false} contentContainerStyle={styles.list}>
          {cards ? (
            cards.map((card) => <DepartmentCard key={card.title} card={card} onPress={() => open(card)} />)
          ) : (
            <Waiting style={styles.waiting}>
              <TilePlaces count={4} width={widthPx(343)} height={cardHeight} />
            </Waiting>
          )}
        </PageScroll>
      )}
      <Feedback {...feedback} bgColor={palette.Red900} />
    </View>
  );
}

function DepartmentCard({ card, onPress }: { card: CmsSubComponent; onPress: () => void }) {
  const styles = pageStyles(usePalette());
  const picture = isForBrands(card)
    ? { width: widthPx(76), height: widthPx(76) }
    : { width: widthPx(155), height: cardHeight };
  return (
    <Touchable role="link" onPress={onPress} style={styles.card}>
      <Text style={styles.title}>{card.title}</Text>
      <View style={styles.picture}>
        <HalwenImageUri source={pictureAddress(card.media)} {...picture} resizeMode="contain" />
      </View>
    </Touchable>
  );
}

const cardHeight = heightPx(161);

const pageStyles = themed((palette) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: palette.PrimaryBG },
    // The raised card of the tab bar stands in front of the page's end.
    list: { paddingTop: heightPx(8), paddingBottom: heightPx(56), alignItems: 'center', gap: heightPx(8) },
    waiting: { gap: heightPx(8) },
    card: {
      width: widthPx(343),
      height: cardHeight,
      paddingLeft: widthPx(16),
      borderRadius: 8,
      overflow: 'hidden',
      flexDirection: 'row',
      alignItems: 'center',
      backgroundColor: palette.GrayWhite,
    },
    title: { flex: 1, ...typeScale.name, color: palette.PrimaryDarkColor },
    picture: { width: widthPx(171.5), alignItems: 'center', justifyContent: 'center' },
  }),
);
