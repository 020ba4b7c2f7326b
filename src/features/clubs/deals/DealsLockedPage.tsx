/*
 * Greets the member with the number of deals that wait, shows a blurred picture under a lock and
 * offers a slider to open it. The deals come with the route and go to useUnlocking, which returns
 * two flags and the function the slider calls. While isUnlocking holds, the loader shows; once
 * isUnlocked holds, a new heading replaces the greeting, the slider goes and the animation starts.
 * The page itself sends no request.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { apiConstants } from '../../../core/apiConstants';
import { appConstants } from '../../../core/appConstants';
import { capitalised } from '../../../core/capitalised';
import { dBConstants } from '../../../core/dBConstants';
import { imageConstants } from '../../../core/imageConstants';
import { pageConstants } from '../../../core/pageConstants';
import { recordsIn } from '../../../core/records';
import { Utility } from '../../../core/Utility';
import { themed, usePalette } from '../../../shell/colorThemes';
import { Header } from '../../../shell/header/Header';
import type { PageProps } from '../../../shell/routes';
import { heightPx, widthPx } from '../../../shell/sizing';
import { typeScale } from '../../../shell/typeScale';
import { useReading } from '../../../shell/useReading';
import { HalwenImageUri } from '../../../shell/widgets/HalwenImageUri';
import { LiveRegion } from '../../../shell/widgets/LiveRegion';
import { Loader } from '../../../shell/widgets/Loader';
import { Picture } from '../../../shell/widgets/Picture';
import { showHelp } from '../../../shell/widgets/showHelp';
import { Text } from '../../../shell/widgets/Text';
import { TextLink } from '../../../shell/widgets/TextLink';
import { pictureAddress } from '../../content/contentLinks';
import { Animation } from '../Animation';
import { clubTexts } from '../texts';
import { UnlockSlider } from './UnlockSlider';
import { useUnlocking } from './useUnlocking';

/** The deals that were picked for the member, still to be unlocked. */
export function DealsLockedPage({ route, navigation }: PageProps<'DealsLockedPage'>) {
  // May be undefined, so it is read with ?. further down and the page can be drawn without it.
  const promoData = route.params?.promoData;
  // Only isUnlocked takes the slider away. When an attempt fails, isUnlocking ends without it, and
  // the same slider is there for another try.
  const { isUnlocked, isUnlocking, unlock } = useUnlocking(promoData);
  const palette = usePalette();
  const styles = pageStyles(palette);
  // The outer params name the screen within the nested navigator, the inner ones are for that
  // screen. This page stays beneath, and a member who comes back after the deals were unlocked is
  // led on from here.
  const openTerms = () =>
    navigation.navigate(pageConstants.WebviewNavigator, {
      screen: pageConstants.WebviewPage,
      params: { url: apiConstants.TAndCSelectPaymentUrl },
    });

  // The live region is there from the start with an empty text, so that what it gets to announce
  // is the unlocking and not the greeting. Animation and Loader stand outside the ScrollView and
  // therefore don't move with the content.
  return (
    <View style={styles.page}>
      <Header
        back
        help
        helpPress={() => showHelp(appConstants.DealsPop, appConstants.PerklineDealsPop)}
        color={palette.GrayWhite}
      >
        {' '}
      </Header>
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <LiveRegion text={isUnlocked ? appConstants.SpecialPerklineDeals : ''} style={styles.greeting}>
          {isUnlocked ? (
            <Text role="heading" isTitle style={styles.title}>
              {appConstants.SpecialPerklineDeals}
            </Text>
          ) : (
            <Greeting count={recordsIn(promoData?.promotionsList).length} />
          )}
        </LiveRegion>
        <LockedDeals picture={promoData?.newAppImageUrl} />
        {!isUnlocked && <UnlockSlider onUnlock={unlock} />}
        <Text style={styles.note}>{appConstants.DealsLoaded}</Text>
        <Text style={styles.consent}>{appConstants.TandCDeals}</Text>
        <TextLink onPress={openTerms}>{appConstants.TermsandConditions}</TextLink>
      </ScrollView>
      <Animation animate={isUnlocked} />
      <Loader showLoader={isUnlocking} />
    </View>
  );
}

/** Says how many deals wait for whom. */
function Greeting({ count }: { count: number }) {
  // The name is read asynchronously, so value is undefined at first and the greeting has to do
  // without it. It is put in small letters before it is capitalised, so that THANDI too becomes
  // Thandi.
  const { value } = useReading('first name', () => Utility.getSecureValue<string>(dBConstants.FirstName));
  const styles = pageStyles(usePalette());
  // The count is a Text within the heading: it gets its own colour but stays in the line and in
  // the heading's spoken name, as in "Hey Thandi, you have", a line break and "3 new Perkline
  // Deals."
  return (
    <Text role="heading" isTitle style={styles.title}>
      {`${clubTexts.Hey(capitalised(value?.toLowerCase()))}\n`}
      <Text style={styles.count}>{clubTexts.NewDeals(count)}</Text>
      {clubTexts.PerklineDealsEnd}
    </Text>
  );
}

/** What the deals are about can only be guessed at. */
function LockedDeals({ picture }: { picture?: string }) {
  // The || replaces an empty address as well as a missing one, which ?? would not do. Coupon and
  // lock follow the picture in the markup and so are drawn on top of it, unblurred.
  const styles = pageStyles(usePalette());
  // The first View looks like a second card beneath. It is 60 high and hangs 12 below the picture,
  // which hides the other 48. Being absolute it adds no height, so those 12 are taken from the
  // margin of 32 below.
  return (
    <View style={styles.deals}>
      <View style={styles.behind} />
      <View style={styles.picture}>
        <HalwenImageUri
          source={picture || pictureAddress(undefined)}
          width="100%"
          height="100%"
          resizeMode="cover"
          blurRadius={5}
        />
        <View style={styles.coupon}>
          <Picture source={imageConstants.SaveCoupon} width={widthPx(72)} height={widthPx(72)} />
        </View>
        <View style={styles.lock}>
          <Picture source={imageConstants.LockPNG} width={widthPx(72)} height={widthPx(72)} />
          <Text style={styles.locked}>{appConstants.DealsLocked}</Text>
        </View>
      </View>
    </View>
  );
}

/**
 * The content centres its children, so the greeting needs alignSelf to get the full width. The
 * picture's overflow cuts the image to the round corners; on the label under the lock it does the
 * same for the background, which iOS would otherwise draw with square corners.
 */
const pageStyles = themed((palette) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: palette.GrayWhite },
    content: {
      paddingTop: heightPx(8),
      paddingHorizontal: widthPx(16),
      paddingBottom: heightPx(70),
      alignItems: 'center',
    },
    greeting: { alignSelf: 'stretch' },
    title: { ...typeScale.title, color: palette.PrimaryDarkColor },
    count: { color: palette.Red800 },
    deals: { marginTop: heightPx(24), marginBottom: heightPx(32) },
    behind: {
      position: 'absolute',
      left: widthPx(16),
      right: widthPx(16),
      bottom: widthPx(-12),
      height: widthPx(60),
      borderRadius: 16,
      backgroundColor: palette.Gray300,
    },
    picture: {
      width: widthPx(343),
      height: heightPx(345),
      borderRadius: 16,
      overflow: 'hidden',
      backgroundColor: palette.PrimaryColor, // white words lie on it where there is no picture
    },
    coupon: { position: 'absolute', top: widthPx(16), right: widthPx(16) },
    lock: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center', gap: heightPx(12) },
    locked: {
      paddingVertical: heightPx(4),
      paddingHorizontal: widthPx(12),
      borderRadius: 100,
      overflow: 'hidden',
      fontFamily: 'Roboto-Bold',
      fontSize: typeScale.body.fontSize,
      lineHeight: typeScale.body.lineHeight,
      color: '#FFFFFF',
      backgroundColor: 'rgba(255,255,255,0.3)',
    },
    note: { ...typeScale.small, marginTop: heightPx(16), textAlign: 'center', color: palette.Gray700 },
    consent: { ...typeScale.body, marginVertical: heightPx(12), textAlign: 'center', color: palette.Gray800 },
  }),
);
