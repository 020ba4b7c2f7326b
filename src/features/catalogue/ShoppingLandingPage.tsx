import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { apiConstants } from '../../core/apiConstants';
import { dBConstants } from '../../core/dBConstants';
import { themed, usePalette } from '../../shell/colorThemes';
import { Header } from '../../shell/header/Header';
import { ClearCampaignData } from '../content/campaigns';
import { PageBlocks } from '../content/PageBlocks';
import { useContentPage } from '../content/useContentPage';

/** The first screen of the Shop tab. */
export function ShoppingLandingPage() {
  const content = useContentPage(apiConstants.ShopLandingUrl, dBConstants.ShopLandingUrl);
  const palette = usePalette();
  const styles = pageStyles(palette);
  useEffect(() => ClearCampaignData, []);

  return (
    <View style={styles.page}>
      <Header color={palette.GrayWhite} back="menu" drawerOpen={false} profilePic />
      <PageBlocks {...content} />
    </View>
  );
}

const pageStyles = themed((palette) => StyleSheet.create({ page: { flex: 1, backgroundColor: palette.PrimaryBG } }));
