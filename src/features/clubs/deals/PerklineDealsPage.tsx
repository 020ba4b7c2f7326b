/*
 * Shows the unlocked deals as a deck under a heading. They arrive with the route and are not read
 * again here. The header's back button leads to the landing page; any other way back still returns
 * to the page before.
 */
import { StyleSheet, View } from 'react-native';
import { appConstants } from '../../../core/appConstants';
import { pageConstants } from '../../../core/pageConstants';
import { recordsIn } from '../../../core/records';
import { themed, usePalette } from '../../../shell/colorThemes';
import { Header } from '../../../shell/header/Header';
import type { PageProps } from '../../../shell/routes';
import { heightPx, widthPx } from '../../../shell/sizing';
import { typeScale } from '../../../shell/typeScale';
import { PageScroll } from '../../../shell/widgets/PageScroll';
import { Text } from '../../../shell/widgets/Text';
import { DealsDeck } from './DealsDeck';
import { showDealsHelp } from './showDealsHelp';

/** The deals that are loaded to the member's card. */
export function PerklineDealsPage({ route, navigation }: PageProps<'PerklineDealsPage'>) {
  // Missing params and a promoData without a list both give an empty list here.
  const deals = recordsIn(route.params?.promoData?.promotionsList);
  const palette = usePalette();
  const styles = pageStyles(palette);
  // The page where they were unlocked has nothing more to offer.
  const goHome = () => navigation.navigate('Perkline', { screen: pageConstants.PerklineLandingPage });
  // The deck is left out when there are no deals, as it would otherwise announce "1 / 0".
  return (
    <View style={styles.page}>
      <Header back onBack={goHome} help helpPress={showDealsHelp} color={palette.GrayWhite}>
        {' '}
      </Header>
      <PageScroll showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <Text role="heading" isTitle style={styles.title}>
          {appConstants.SpecialPerklineDeals}
        </Text>
        {deals.length > 0 && <DealsDeck deals={deals} />}
      </PageScroll>
    </View>
  );
}

/**
 * The content has no padding at the sides: the deck needs the full width for cards that slide off
 * to the left. The title therefore brings its own margin of 16, the same as the inset of the
 * cards.
 */
const pageStyles = themed((palette) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: palette.GrayWhite },
    content: { paddingTop: heightPx(16), paddingBottom: heightPx(70) },
    title: { ...typeScale.title, marginHorizontal: widthPx(16), color: palette.PrimaryDarkColor },
  }),
);
