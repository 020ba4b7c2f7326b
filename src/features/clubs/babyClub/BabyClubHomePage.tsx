/*
 * Shows the content that useContentPage reads for the two FetchBabyBenefits keys, under a header
 * of its own. The page and its retry go straight to PageBlocks, so nothing here handles loading or
 * failure.
 */
import { apiConstants } from '../../../core/apiConstants';
import { dBConstants } from '../../../core/dBConstants';
import { pageConstants } from '../../../core/pageConstants';
import { StyleSheet, View } from 'react-native';
import { themed, usePalette } from '../../../shell/colorThemes';
import { Header } from '../../../shell/header/Header';
import type { PageProps } from '../../../shell/routes';
import { PageBlocks } from '../../content/PageBlocks';
import { useContentPage } from '../../content/useContentPage';
import { clubTexts } from '../texts';

/** What the baby club has for its members. */
export function BabyClubHomePage({ navigation }: PageProps<'BabyClubHomePage'>) {
  const { page, retry } = useContentPage(apiConstants.FetchBabyBenefits, dBConstants.FetchBabyBenefits);
  const palette = usePalette();
  // Back leads to the landing page rather than to the previous screen: whoever arrives from the
  // welcome or the join form would otherwise land on a finished step.
  const goHome = () => navigation.navigate('Perkline', { screen: pageConstants.PerklineLandingPage });
  return (
    <View style={pageStyles(palette).page}>
      <Header back onBack={goHome} color={palette.GrayWhite}>
        {clubTexts.BabyClub}
      </Header>
      <PageBlocks page={page} retry={retry} />
    </View>
  );
}

const pageStyles = themed((palette) => StyleSheet.create({ page: { flex: 1, backgroundColor: palette.PrimaryBG } }));
