import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { BASE_URL } from '../../core/apiConstants';
import { isWebAddress } from '../../platform/openable';
import { themed, usePalette } from '../../shell/colorThemes';
import { Header } from '../../shell/header/Header';
import type { PageProps } from '../../shell/routes';
import { FramedPage } from './FramedPage';

/** Any page of the web, inside the app. `personID` tells the page who the customer is. */
export function WebviewPage({ route }: PageProps<'WebviewPage'>) {
  const { url, personID } = route.params ?? { url: BASE_URL };
  const styles = pageStyles(usePalette());
  return (
    <SafeAreaView edges={['bottom']} style={styles.page}>
      <Header back color={styles.page.backgroundColor} />
      {isWebAddress(url) && (
        <FramedPage key={url} url={url} headers={personID ? { id: personID, source: 'app' } : undefined} />
      )}
    </SafeAreaView>
  );
}

const pageStyles = themed((palette) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: palette.GrayWhite },
  }),
);
