import { useRoute } from '@react-navigation/native';
import { ScrollView, StyleSheet, View } from 'react-native';
import { appConstants } from '../core/appConstants';
import { imageConstants } from '../core/imageConstants';
import { type ThemePalette, usePalette } from './colorThemes';
import { Header } from './header/Header';
import { useAppNavigation } from './routes';
import { fontPx, heightPx, widthPx } from './sizing';
import { CustomButton } from './widgets/CustomButton';
import { Picture } from './widgets/Picture';
import { Text } from './widgets/Text';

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
      <ScrollView contentContainerStyle={styles.content}>
        <Picture source={imageConstants.CartImage} width={widthPx(206)} height={heightPx(168)} />
        <Text role="heading" style={styles.title}>
          {appConstants.OnItsWay}
        </Text>
        <Text style={styles.note}>{appConstants.OnItsWayNote}</Text>
        {!isLanding && navigation.canGoBack() && (
          <CustomButton width={widthPx(200)} marginTop={heightPx(24)} onPress={navigation.goBack}>
            {appConstants.GoBack}
          </CustomButton>
        )}
      </ScrollView>
    </View>
  );
}

const pageStyles = (palette: ThemePalette) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: palette.PrimaryBG },
    content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: widthPx(32) },
    title: {
      marginTop: heightPx(24),
      fontFamily: 'ITCAvantGardeStd-Demi',
      fontSize: fontPx(22),
      lineHeight: fontPx(28),
      textAlign: 'center',
      color: palette.PrimaryDarkColor,
    },
    note: {
      marginTop: heightPx(8),
      fontFamily: 'Roboto-Regular',
      fontSize: fontPx(16),
      lineHeight: fontPx(22),
      textAlign: 'center',
      color: palette.Gray800,
    },
  });
