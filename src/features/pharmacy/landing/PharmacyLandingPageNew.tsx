import { ScrollView, StyleSheet, View } from 'react-native';
import { apiConstants } from '../../../core/apiConstants';
import { dBConstants } from '../../../core/dBConstants';
import { themed, usePalette } from '../../../shell/colorThemes';
import { Header } from '../../../shell/header/Header';
import { heightPx } from '../../../shell/sizing';
import { ToastMessage } from '../../../shell/widgets/ToastMessage';
import { Blocks } from '../../content/Blocks';
import { useContentPage } from '../../content/useContentPage';
import { useGrowingPage } from '../../content/useGrowingPage';
import { HowCanHalwenHelp } from './HowCanHalwenHelp';
import { MyPrescriptions } from './MyPrescriptions';
import { usePharmacyLanding } from './usePharmacyLanding';

/** The first screen of the Pharmacy tab. */
export function PharmacyLandingPageNew() {
  const { landing, message, dismiss } = usePharmacyLanding();
  const { page } = useContentPage(apiConstants.PharmacyLandingUrl, dBConstants.PharmacyLandingUrl);
  const { count, ...growing } = useGrowingPage(page);
  const palette = usePalette();
  const styles = pageStyles(palette);
  return (
    <View style={styles.page}>
      <Header color={palette.Gray300} back="menu" drawerOpen={false} profilePic />
      <ScrollView
        {...growing}
        scrollEventThrottle={100}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.content}
      >
        <HowCanHalwenHelp />
        <MyPrescriptions landing={landing} />
        <Blocks page={page} most={count} />
      </ScrollView>
      <ToastMessage
        visible={message !== ''}
        message={message}
        bgColor={palette.PrimaryDarkColor}
        hideTime={10_000}
        actionText=" "
        onDismiss={dismiss}
      />
    </View>
  );
}

const pageStyles = themed((palette) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: palette.Gray300 },
    // The raised card of the tab bar stands in front of the page's end.
    content: { flexGrow: 1, paddingBottom: heightPx(70) },
  }),
);
