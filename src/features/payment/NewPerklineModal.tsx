import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { appConstants } from '../../core/appConstants';
import { imageConstants } from '../../core/imageConstants';
import { themed, usePalette } from '../../shell/colorThemes';
import { Header } from '../../shell/header/Header';
import { heightPx, widthPx } from '../../shell/sizing';
import { typeScale } from '../../shell/typeScale';
import { CheckBox } from '../../shell/widgets/CheckBox';
import { CustomButton } from '../../shell/widgets/CustomButton';
import { Loader } from '../../shell/widgets/Loader';
import { PageFailure } from '../../shell/widgets/PageFailure';
import { Picture } from '../../shell/widgets/Picture';
import { SlidingWindow } from '../../shell/widgets/SlidingWindow';
import { Text } from '../../shell/widgets/Text';
import { TextLink } from '../../shell/widgets/TextLink';
import { ToastMessage } from '../../shell/widgets/ToastMessage';
import { Blocks } from '../content/Blocks';
import { useNewPerkline } from './useNewPerkline';

type NewPerklineModalProps = { canShow: boolean; closeNewPerkline: () => void };

/** Welcomes a new member of the loyalty programme and asks whether partners may write to them. */
export function NewPerklineModal({ canShow, closeNewPerkline }: NewPerklineModalProps) {
  const page = useNewPerkline(canShow, closeNewPerkline);
  const styles = modalStyles(usePalette());

  return (
    <SlidingWindow isOpen={canShow} label={appConstants.StayInTheLoop}>
      <SafeAreaView edges={['bottom']} style={styles.page}>
        <Header close onBack={closeNewPerkline} color={styles.page.backgroundColor} />
        {!page.components && <Loading />}
        {page.components?.length === 0 && <PageFailure action={appConstants.Retry} onPress={page.retry} />}
        {!!page.components?.length && (
          <ScrollView contentContainerStyle={styles.content}>
            <Blocks page={page} />
            <View style={styles.card}>
              <Text role="heading" style={styles.title}>
                {appConstants.StayInTheLoop}
              </Text>
              <Text style={styles.text}>{appConstants.WouldYouLikeToReceive}</Text>
              <ConsentRow
                label={appConstants.ViaEmail}
                isOn={page.consent.email}
                onToggle={() => page.toggle('email')}
              />
              <ConsentRow label={appConstants.ViaSMS} isOn={page.consent.sms} onToggle={() => page.toggle('sms')} />
              <TextLink onPress={closeNewPerkline}>{appConstants.SkipForNow}</TextLink>
            </View>
            <CustomButton width={widthPx(327)} marginTop={heightPx(24)} onPress={page.onDone}>
              {appConstants.Done}
            </CustomButton>
          </ScrollView>
        )}
      </SafeAreaView>
      <ToastMessage visible={page.message !== ''} message={page.message} onDismiss={page.hideMessage} />
      <Loader showLoader={page.isLoading} />
    </SlidingWindow>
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
