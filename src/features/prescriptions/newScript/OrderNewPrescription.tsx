import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { appConstants } from '../../../core/appConstants';
import { imageConstants } from '../../../core/imageConstants';
import { pageConstants } from '../../../core/pageConstants';
import type { PatientProfile } from '../../../core/patientRecords';
import { themed, usePalette } from '../../../shell/colorThemes';
import { Header } from '../../../shell/header/Header';
import { type PageProps, useAppNavigation } from '../../../shell/routes';
import { heightPx, widthPx } from '../../../shell/sizing';
import { typeScale } from '../../../shell/typeScale';
import { CustomButton } from '../../../shell/widgets/CustomButton';
import { LeadingRow } from '../../../shell/widgets/LeadingRow';
import { PageScroll } from '../../../shell/widgets/PageScroll';
import { Picture } from '../../../shell/widgets/Picture';
import { pickPhoto } from '../../../shell/widgets/pickPhoto';
import { requireSignIn } from '../../../shell/widgets/requireSignIn';
import { Text } from '../../../shell/widgets/Text';
import { ToastMessage } from '../../../shell/widgets/ToastMessage';
import { prescriptionTexts } from '../texts';

/** The order of a new prescription begins with its photo. */
export function OrderNewPrescription({ route }: PageProps<'OrderNewPrescription'>) {
  const { patientDetails, userPresent } = route.params ?? {};
  const { bottom } = useSafeAreaInsets();
  const palette = usePalette();
  const styles = pageStyles(palette);
  return (
    <View style={styles.page}>
      <Header back color={palette.GrayWhite}>
        {appConstants.YourOrder}
      </Header>
      <PageScroll contentContainerStyle={[styles.content, { paddingBottom: heightPx(24) + bottom }]}>
        <NewPrescription data={patientDetails} />
        {userPresent && <AddedOrder />}
      </PageScroll>
    </View>
  );
}

/** Asks for the photo; `data` is what is known of the customer as a patient. */
function NewPrescription({ data }: { data?: PatientProfile }) {
  const navigation = useAppNavigation();
  const styles = pageStyles(usePalette());

  const add = async () => {
    if (!(await requireSignIn())) return;
    const photo = await pickPhoto({
      heading: appConstants.AddNewScript,
      tip: appConstants.ScriptInformation,
      maxWidth: 850,
      maxHeight: 1250,
      quality: 1, // the pharmacist has to read it
    });
    if (!photo) return;
    navigation.navigate(pageConstants.UploadingScriptPage, {
      scriptImage: photo,
      patientDetails: data,
    });
  };

  return (
    <>
      <Picture source={imageConstants.Orderprescription} width={widthPx(264)} height={widthPx(186)} />
      <Text role="heading" textBreakStrategy="balanced" style={styles.title}>
        {appConstants.TakeAPhoto}
      </Text>
      <CustomButton onPress={add}>{appConstants.AddNewScript}</CustomButton>
      <Text style={styles.note}>{appConstants.RememberToProvideOriginalScript}</Text>
    </>
  );
}

/** The order of a customer whose prescription is there already. */
function AddedOrder() {
  const navigation = useAppNavigation();
  const { Green900 } = usePalette();
  const styles = pageStyles(usePalette());
  const [isNew, setIsNew] = useState(true);
  return (
    <>
      <View style={styles.menu}>
        <LeadingRow isCard name={appConstants.NewPrescription} picture={imageConstants.ScriptsSVG} />
      </View>
      <CustomButton onPress={() => navigation.navigate(pageConstants.HowWouldYouLikeToGetYourMedicationPage)}>
        {appConstants.Continue}
      </CustomButton>
      <ToastMessage
        visible={isNew}
        message={prescriptionTexts.PrescriptionAdded}
        bgColor={Green900}
        hideTime={2000}
        actionText=" "
        onDismiss={() => setIsNew(false)}
      />
    </>
  );
}

const pageStyles = themed((palette) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: palette.GrayWhite },
    content: { paddingTop: heightPx(32), paddingHorizontal: widthPx(16), alignItems: 'center' },
    title: {
      marginTop: heightPx(32),
      marginBottom: heightPx(24),
      ...typeScale.name,
      textAlign: 'center',
      color: palette.PrimaryDarkColor,
    },
    note: { marginTop: heightPx(24), ...typeScale.body, textAlign: 'center', color: palette.Gray700 },
    menu: { width: '100%', marginVertical: heightPx(24), borderRadius: 8, backgroundColor: palette.PrimaryBG },
  }),
);
