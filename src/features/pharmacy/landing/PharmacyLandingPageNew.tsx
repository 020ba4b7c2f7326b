import { StyleSheet, View } from 'react-native';
import { apiConstants } from '../../../core/apiConstants';
import { dBConstants } from '../../../core/dBConstants';
import { themed, usePalette } from '../../../shell/colorThemes';
import { Header } from '../../../shell/header/Header';
import { useMissingProfile } from '../../../shell/header/useMissingProfile';
import { ToastMessage } from '../../../shell/widgets/ToastMessage';
import { PageBlocks } from '../../content/PageBlocks';
import { useContentPage } from '../../content/useContentPage';
import { HowCanHalwenHelp } from './HowCanHalwenHelp';
import { MyPrescriptions } from './MyPrescriptions';
import { usePharmacyLanding } from './usePharmacyLanding';

/** The first screen of the Pharmacy tab. */
export function PharmacyLandingPageNew() {
  const { landing, message, dismiss, retry } = usePharmacyLanding();
  const content = useContentPage(apiConstants.PharmacyLandingUrl, dBConstants.PharmacyLandingUrl);
  const hasFailed = !!content.page && !content.page.components?.length; // which the page says in its place
  const palette = usePalette();
  const styles = pageStyles(palette);
  return (
    <View style={styles.page}>
      <Header color={palette.Gray300} back="menu" drawerOpen={false} profilePic fullname={useMissingProfile()} />
      <PageBlocks
        page={content.page}
        retry={() => {
          content.retry();
          retry();
        }}
        header={
          <>
            <HowCanHalwenHelp />
            <MyPrescriptions landing={landing} />
          </>
        }
      />
      <ToastMessage
        visible={message !== '' && !hasFailed}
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
  }),
);
