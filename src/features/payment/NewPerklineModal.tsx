import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { apiConstants } from '../../core/apiConstants';
import { appConstants } from '../../core/appConstants';
import { dBConstants } from '../../core/dBConstants';
import { imageConstants } from '../../core/imageConstants';
import { themed, usePalette } from '../../shell/colorThemes';
import { Header } from '../../shell/header/Header';
import { heightPx, widthPx } from '../../shell/sizing';
import { typeScale } from '../../shell/typeScale';
import { CheckBox } from '../../shell/widgets/CheckBox';
import { CustomButton } from '../../shell/widgets/CustomButton';
import { Feedback } from '../../shell/widgets/Feedback';
import { PageFailure } from '../../shell/widgets/PageFailure';
import { Picture } from '../../shell/widgets/Picture';
import { SlidingWindow } from '../../shell/widgets/SlidingWindow';
import { Text } from '../../shell/widgets/Text';
import { TextLink } from '../../shell/widgets/TextLink';
import { Blocks } from '../content/Blocks';
import { useContentPage } from '../content/useContentPage';
import { useConsent } from './useConsent';

type NewPerklineModalProps = { canShow: boolean; closeNewPerkline: () => void };

/** Welcomes a new member of the loyalty programme and asks whether partners may write to them. */
export const NewPerklineModal = ({ canShow, closeNewPerkline }: NewPerklineModalProps) => (
  <SlidingWindow isOpen={canShow} label={appConstants.StayInTheLoop}>
    <Welcome close={closeNewPerkline} />
  </SlidingWindow>
);

function Welcome({ close }: { close: () => void }) {
  const { OnboardingCongratsPerklineUrl } = apiConstants;
  const { page, retry } = useContentPage(OnboardingCongratsPerklineUrl, dBConstants.OnboardingCongratsPerklineUrl);
  const { consent, toggle, onDone, feedback } = useConsent(close);
  const styles = modalStyles(usePalette());

  return (
    <>
      <SafeAreaView edges={['bottom']} style={styles.page}>
        <Header close onBack={close} color={styles.page.backgroundColor} />
        {!page && <Loading />}
        {page && !page.components?.length && <PageFailure onPress={retry} />}
        {!!page?.components?.length && (
          <ScrollView contentContainerStyle={styles.content}>
            <Blocks page={page} />
            <View style={styles.card}>
              <Text role="heading" style={styles.title}>
                {appConstants.StayInTheLoop}
              </Text>
              <Text style={styles.text}>{appConstants.WouldYouLikeToReceive}</Text>
              <ConsentRow label={appConstants.ViaEmail} isOn={consent.email} onToggle={() => toggle('email')} />
              <ConsentRow label={appConstants.ViaSMS} isOn={consent.sms} onToggle={() => toggle('sms')} />
              <TextLink onPress={close}>{appConstants.SkipForNow}</TextLink>
            </View>
            <CustomButton width={widthPx(327)} marginTop={heightPx(24)} onPress={onDone}>
              {appConstants.Done}
            </CustomButton>
          </ScrollView>
        )}
      </SafeAreaView>
      <Feedback {...feedback} />
    </>
  );
}

function ConsentRow({ label, isOn, onToggle }: { label: string; isOn: boolean; onToggle: () => void }) {
  const styles = modalStyles(usePalette());
  return (
    <View style={styles.row}>
      <CheckBox aria-label={label} checked={isOn} handleCheckList={onToggle} style={styles.box} />
      <Pressable aria-hidden tabIndex={-1} onPress={onToggle} style={styles.rowText}>
        <Text style={styles.text}>{label}</Text>
      </Pressable>
    </View>
  );
}

/** Holds the places of the heading and the picture. */
function Loading() {
  const styles = modalStyles(usePalette());
  return (
    <View role="progressbar" aria-label={appConstants.Loading} aria-busy style={styles.content}>
      <Picture source={imageConstants.LoaderGif} width={widthPx(327)} height={heightPx(64)} resizeMode="stretch" />
      <View style={styles.picture}>
        <Picture source={imageConstants.LoaderGif} width={widthPx(300)} height={heightPx(344)} resizeMode="stretch" />
      </View>
    </View>
  );
}

const modalStyles = themed((palette) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: palette.GrayWhite },
    content: { paddingTop: heightPx(16), paddingBottom: heightPx(32), alignItems: 'center' },
    picture: { marginTop: heightPx(32) },
    card: {
      width: widthPx(327),
      marginTop: heightPx(16),
      padding: widthPx(16),
      paddingBottom: heightPx(4),
      borderRadius: 8,
      backgroundColor: palette.PrimaryBG,
    },
    title: {
      ...typeScale.heading,
      color: palette.PrimaryDarkColor,
    },
    text: { ...typeScale.body, color: palette.Gray800 },
    row: { flexDirection: 'row', alignItems: 'center' },
    box: { marginLeft: 0 },
    rowText: { flex: 1, minHeight: 44, justifyContent: 'center' },
  }),
);
