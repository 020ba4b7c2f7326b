import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { apiConstants } from '../../core/apiConstants';
import { dBConstants } from '../../core/dBConstants';
import { pageConstants } from '../../core/pageConstants';
import { themed, usePalette } from '../../shell/colorThemes';
import { Header } from '../../shell/header/Header';
import { useMissingProfile } from '../../shell/header/useMissingProfile';
import { useAppNavigation } from '../../shell/routes';
import { ClearCampaignData } from '../content/campaigns';
import { PageBlocks } from '../content/PageBlocks';
import { useContentPage } from '../content/useContentPage';
import { ShopPanel } from './browse/ShopPanel';
import { remindOfOtherCart } from './TwoCartReminder';

/** The first screen of the Shop tab. */
export function ShoppingLandingPage() {
  const navigation = useAppNavigation();
  const content = useContentPage(apiConstants.ShopLandingUrl, dBConstants.ShopLandingUrl);
  const palette = usePalette();
  const styles = pageStyles(palette);
  useEffect(() => ClearCampaignData, []);

  useFocusEffect(
    useCallback(() => {
      remindOfOtherCart().then((screen) => {
        if (screen) navigation.navigate(pageConstants.ShoppingNavigator, { screen });
      });
    }, [navigation]),
  );

  return (
    <View style={styles.page}>
      <Header color={palette.GrayWhite} back="menu" drawerOpen={false} profilePic fullname={useMissingProfile()} />
      <PageBlocks {...content} header={<ShopPanel />} />
    </View>
  );
}

const pageStyles = themed((palette) => StyleSheet.create({ page: { flex: 1, backgroundColor: palette.PrimaryBG } }));
