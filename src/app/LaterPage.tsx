import { useRoute } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { appConstants } from '../core/appConstants';
import { imageConstants } from '../core/imageConstants';
import { themed, usePalette } from '../shell/colorThemes';
import { Header } from '../shell/header/Header';
import { useAppNavigation } from '../shell/routes';
import { PageNotice } from '../shell/widgets/PageNotice';

/** Stands in for every screen that is still to come. */
export function LaterPage() {
  const navigation = useAppNavigation();
  const route = useRoute();
  const styles = pageStyles(usePalette());
  const isTab = (state?: { type: string }) => state?.type === 'tab';
  const isLanding =
    isTab(navigation.getState()) ||
    (isTab(navigation.getParent()?.getState()) && navigation.getState().routes[0].key === route.key);

  return (
    <View style={styles.page}>
      {isLanding ? <Header back="menu" drawerOpen={false} profilePic /> : <Header back={navigation.canGoBack()} />}
      <PageNotice
        picture={imageConstants.CartImage}
        title={appConstants.OnItsWay}
        note={appConstants.OnItsWayNote}
        action={!isLanding && navigation.canGoBack() ? appConstants.GoBack : undefined}
        onPress={navigation.goBack}
      />
    </View>
  );
}

const pageStyles = themed((palette) => StyleSheet.create({ page: { flex: 1, backgroundColor: palette.PrimaryBG } }));
