/*
 * Greets a new member with texts and a picture that come as route parameters, and leads on to the
 * club's home page. On mount it also posts to the back end, and nothing on the page waits for the
 * answer. Each text is left out when it is missing or empty, so the page works without parameters
 * too.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { apiConstants } from '../../../core/apiConstants';
import { appConstants } from '../../../core/appConstants';
import { pageConstants } from '../../../core/pageConstants';
import { postService } from '../../../core/services';
import type { PageProps } from '../../../shell/routes';
import { fontPx, heightPx, widthPx } from '../../../shell/sizing';
import { CustomButton } from '../../../shell/widgets/CustomButton';
import { HalwenImageUri } from '../../../shell/widgets/HalwenImageUri';
import { Text } from '../../../shell/widgets/Text';
import { pictureAddress } from '../../content/contentLinks';
import { Animation } from '../Animation';

/** Celebrates whoever has just joined the baby club. */
export function WelcomeBabyClubPage({ route, navigation }: PageProps<'WelcomeBabyClubPage'>) {
  // The join form passes undefined for whatever the back end's reply lacks; the defaults keep
  // split from running on a missing title.
  const { title = '', description, media } = route.params ?? {};
  // The bar parts two lines: "Hello|You are in" gives the greeting "Hello" and the headline "You
  // are in". Without a bar the whole title is the greeting and the headline is undefined. An empty
  // title gives an empty greeting, so neither shows. The headline becomes the page's title only
  // when there is no greeting, which keeps it to one.
  const [greeting, headline] = title.split('|');
  // The insets keep the content clear of the screen's edges. At the top the larger of a fixed
  // space and the inset plus a margin counts, at the bottom the larger of a fixed space and the
  // inset, so a device without insets still gets its spacing.
  const { top, bottom } = useSafeAreaInsets();

  useEffect(() => {
    // Tells the back end that the welcome was seen. Without children it changes nothing.
    postService.serviceCall(apiConstants.BabyClubSubmitUrl, {}, true);
  }, []);

  const open = () => navigation.navigate(pageConstants.PerklineNavigator, { screen: pageConstants.BabyClubHomePage });

  return (
    <LinearGradient colors={['#005AAF', '#77B2D6']} start={slope.start} end={slope.end} style={styles.page}>
      <ScrollView
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[styles.content, { paddingTop: Math.max(heightPx(60), top + heightPx(16)) }]}
      >
        <View>
          {!!greeting && (
            <Text role="heading" isTitle style={[styles.text, styles.greeting]}>
              {greeting}
            </Text>
          )}
          {!!headline && (
            <Text
              role="heading"
              isTitle={!greeting}
              textBreakStrategy="balanced"
              style={[styles.text, styles.headline]}
            >
              {headline}
            </Text>
          )}
        </View>
        <HalwenImageUri source={pictureAddress({ url: media })} width={widthPx(231)} height={widthPx(231)} />
        {!!description && <Text style={[styles.text, styles.description]}>{description}</Text>}
      </ScrollView>
      <View style={[styles.end, { paddingBottom: Math.max(heightPx(27), bottom) }]}>
        <CustomButton onPress={open}>{appConstants.Done}</CustomButton>
      </View>
      <Animation animate />
    </LinearGradient>
  );
}

/**
 * Fractions of the page's width and height. The blend starts just above the top edge and is over
 * at about a third of the way down; beyond that the second colour stays even.
 */
const slope = { start: { x: 0.2, y: -0.1 }, end: { x: 0.6, y: 0.3 } };

/**
 * With flexGrow and space-between, short content spreads over the full height, and longer content
 * keeps its gap and scrolls.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  content: {
    flexGrow: 1,
    paddingBottom: heightPx(50),
    paddingHorizontal: widthPx(16),
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: heightPx(24),
  },
  text: { textAlign: 'center', color: '#FFFFFF' },
  greeting: { fontFamily: 'ITCAvantGardeStd-Md', fontSize: fontPx(24), lineHeight: fontPx(30) },
  headline: { fontFamily: 'ITCAvantGardeStd-Demi', fontSize: fontPx(32), lineHeight: fontPx(40) },
  description: { maxWidth: widthPx(289), fontFamily: 'Roboto-Regular', fontSize: fontPx(18), lineHeight: fontPx(24) },
  end: { paddingTop: heightPx(12), alignItems: 'center' },
});
