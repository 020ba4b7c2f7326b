import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { apiConstants } from '../../core/apiConstants';
import { appConstants } from '../../core/appConstants';
import { dBConstants } from '../../core/dBConstants';
import { imageConstants } from '../../core/imageConstants';
import { pageConstants } from '../../core/pageConstants';
import { afterFrame } from '../../platform/afterFrame';
import { themed, usePalette } from '../../shell/colorThemes';
import { Header } from '../../shell/header/Header';
import { useAppNavigation } from '../../shell/routes';
import { heightPx, widthPx } from '../../shell/sizing';
import { typeScale } from '../../shell/typeScale';
import { DraggableSheet } from '../../shell/widgets/DraggableSheet';
import { Loader } from '../../shell/widgets/Loader';
import { PageScroll } from '../../shell/widgets/PageScroll';
import { Picture } from '../../shell/widgets/Picture';
import { Text } from '../../shell/widgets/Text';
import { Touchable } from '../../shell/widgets/Touchable';
import { useContentPage } from '../content/useContentPage';
import { useGrowingPage } from '../content/useGrowingPage';
import { ErrorModal } from './ErrorModal';
import { HomeBlocks, HomeStories } from './HomeBlocks';
import { MyHalwenShortCutModal } from './MyHalwenShortCutModal';
import { MyHalwenShortcuts } from './MyHalwenShortcuts';
import { RecommendedActionsModal } from './RecommendedActionsModal';
import { editShortCut, loadShortcuts, type ShortcutEntry } from './shortcuts';
import { useHome } from './useHome';

/** The first tab: the signed-in customer's home. */
export function MyHalwenLandingPage() {
  const { isNewUser, visitor, details, actions, refreshActions, retry } = useHome();
  const stories = useContentPage(apiConstants.MyHalwenLandingUrl, dBConstants.StoriesUrl);
  const blocks = useContentPage(apiConstants.MyHalwenLandingUrl, dBConstants.MyHalwenLandingUrl);
  const { count, ...growing } = useGrowingPage(blocks.page);
  const palette = usePalette();
  const styles = pageStyles(palette);

  const retryPages = () => {
    stories.retry();
    blocks.retry();
  };

  const retryAll = () => {
    retryPages(); // what kept the customer's details away has often kept the pages away, too
    retry();
  };

  return (
    <View style={styles.page}>
      <Header
        color={palette.GrayWhite}
        back="menu"
        drawerOpen={false}
        profilePic
        profileImage={visitor?.profileImage}
        fullname={visitor?.fullname}
      />
      <PageScroll {...growing} scrollEventThrottle={100} bounces={false} showsVerticalScrollIndicator={false}>
        <View style={styles.top}>
          <View style={styles.greeting}>
            <Text style={styles.welcome}>
              {isNewUser || details === 'guest' ? appConstants.WelcomeNewcomer : appConstants.WelcomeBack}
            </Text>
            <View style={styles.nameBox}>
              {details === 'guest' ? (
                <SignInLink />
              ) : (
                <FirstName name={visitor?.firstName} isWaiting={details !== 'known'} />
              )}
            </View>
          </View>
          <HomeStories page={stories.page} />
        </View>
        <Shortcuts />
        {/* What a campaign chose for the customer can be asked for once it is known who that is. */}
        <HomeBlocks
          page={details === 'unread' || details === 'waiting' ? undefined : blocks.page}
          count={count}
          retry={retryPages}
        />
      </PageScroll>
      {actions.length > 0 && details !== 'waiting' && (
        <DraggableSheet type="landing" snapPoints={['11%', '90%']} actionNumber={actions.length}>
          <RecommendedActionsModal data={actions} onClose={refreshActions} />
        </DraggableSheet>
      )}
      <Loader showLoader={details === 'waiting'} />
      <ErrorModal showError={details === 'failed'} handleRetry={retryAll} />
    </View>
  );
}

/**
 * The name's place stays empty until the storage has been read, and shows that it waits for a profile. It is the page's
 * heading from the start: else the keyboard would begin at the next one.
 */
function FirstName({ name, isWaiting }: { name?: string; isWaiting: boolean }) {
  const styles = pageStyles(usePalette());
  if (name === '') {
    if (!isWaiting) return null; // a profile without a first name
    return (
      <View role="heading">
        <Picture source={imageConstants.LoaderGif} width={widthPx(342)} height={heightPx(48)} resizeMode="stretch" />
      </View>
    );
  }
  return (
    <Text role="heading" isTitle style={styles.name}>
      {name && name[0].toUpperCase() + name.slice(1).toLowerCase()}
    </Text>
  );
}

/** For somebody who has followed a link into the app. */
function SignInLink() {
  const navigation = useAppNavigation();
  const styles = pageStyles(usePalette());
  return (
    <Touchable role="link" onPress={() => navigation.navigate(pageConstants.AuthNavigator)}>
      <Text style={styles.name}>{appConstants.SignIn}</Text>
    </Touchable>
  );
}

/** The card and the sheet that changes it. */
function Shortcuts() {
  const [shortcuts, setShortcuts] = useState<ShortcutEntry[]>(); // none until the storage has been read
  const [isEditing, setIsEditing] = useState(false);

  useEffect(() => {
    afterFrame().then(loadShortcuts).then(setShortcuts);
  }, []);

  const change = (changed: ShortcutEntry[]) => {
    setShortcuts(changed);
    editShortCut(changed);
  };

  return (
    <>
      <MyHalwenShortcuts data={shortcuts?.filter(({ selected }) => selected)} onOpen={() => setIsEditing(true)} />
      <MyHalwenShortCutModal
        data={shortcuts ?? []}
        visible={isEditing}
        onClose={() => setIsEditing(false)}
        modifyData={change}
      />
    </>
  );
}

const pageStyles = themed((palette) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: palette.Gray300 },
    top: {
      borderBottomLeftRadius: widthPx(8),
      borderBottomRightRadius: widthPx(8),
      backgroundColor: palette.GrayWhite,
    },
    greeting: { paddingTop: heightPx(12), paddingHorizontal: widthPx(16) },
    // Room for the waiting picture, which is higher than a name.
    nameBox: { minHeight: heightPx(52) },
    welcome: { ...typeScale.lead, color: palette.Gray800 },
    // A long one takes two lines.
    name: { ...typeScale.title, marginBottom: heightPx(16), color: palette.PrimaryDarkColor },
  }),
);
