import { StyleSheet, View } from 'react-native';
import { appConstants } from '../../../core/appConstants';
import { imageConstants } from '../../../core/imageConstants';
import { themed, usePalette } from '../../../shell/colorThemes';
import { Header } from '../../../shell/header/Header';
import { heightPx, widthPx } from '../../../shell/sizing';
import { typeScale } from '../../../shell/typeScale';
import { CustomButton } from '../../../shell/widgets/CustomButton';
import { OverlaySheet } from '../../../shell/widgets/OverlaySheet';
import { openSheet } from '../../../shell/widgets/openSheet';
import { PageScroll } from '../../../shell/widgets/PageScroll';
import { Picture } from '../../../shell/widgets/Picture';
import { Text } from '../../../shell/widgets/Text';
import { TextLink } from '../../../shell/widgets/TextLink';
import { prescriptionTexts } from '../texts';

/** Tells who has no prescriptions in the app that those of a store can join them. */
export function PrescriptionPage() {
  const palette = usePalette();
  const styles = pageStyles(palette);
  const explain = () =>
    openSheet<void>((close) => (
      <OverlaySheet modalVisible heading={appConstants.AddingStoreScripts} enableAutoHeight="auto" closeModal={close}>
        <View style={styles.explanation}>
          <Text style={styles.text}>{appConstants.ExistingScript}</Text>
          <Text style={styles.text}>{appConstants.RemainderText + appConstants.ConfirmYourProfile}</Text>
          <CustomButton>{appConstants.AddStoreScripts}</CustomButton>
        </View>
      </OverlaySheet>
    ));
  return (
    <View style={styles.page}>
      <Header back color={palette.GrayWhite}>
        {prescriptionTexts.InStoreScripts}
      </Header>
      <PageScroll contentContainerStyle={styles.content}>
        <View style={styles.card}>
          <Picture source={imageConstants.PrescriptionPNG} width={widthPx(200)} height={widthPx(140)} />
          <Text role="heading" numberOfLines={2} style={styles.title}>
            {appConstants.ScriptsNotAdded}
          </Text>
          <Text style={styles.underlined}>{appConstants.AddNewScript}</Text>
        </View>
        <Text style={styles.question}>{appConstants.ExistingScript}</Text>
        <CustomButton type="pharmacyWhite" color={palette.GrayWhite}>
          {appConstants.AddStoreScripts}
        </CustomButton>
        <TextLink role="button" onPress={explain}>
          {appConstants.HowDoesThisWork}
        </TextLink>
      </PageScroll>
    </View>
  );
}

const pageStyles = themed((palette) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: palette.GrayWhite },
    content: { padding: widthPx(16), alignItems: 'center', gap: heightPx(16) },
    card: {
      width: '100%',
      padding: widthPx(16),
      borderRadius: 8,
      alignItems: 'center',
      gap: heightPx(12),
      backgroundColor: palette.Gray300,
    },
    title: { ...typeScale.name, textAlign: 'center', color: palette.PrimaryDarkColor },
    underlined: { ...typeScale.link, textDecorationLine: 'underline', color: palette.PrimaryDarkColor },
    question: { ...typeScale.lead, textAlign: 'center', color: palette.Gray800 },
    explanation: { paddingVertical: heightPx(16), gap: heightPx(16) },
    text: { ...typeScale.lead, color: palette.Gray800 },
  }),
);
