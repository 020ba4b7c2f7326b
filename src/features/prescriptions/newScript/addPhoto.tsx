import { StyleSheet, View } from 'react-native';
import { appConstants } from '../../../core/appConstants';
import { errorConstants } from '../../../core/errorConstants';
import { imageConstants, type PictureSource } from '../../../core/imageConstants';
import { TrackError } from '../../../core/trackError';
import { choosePhoto, type NoPhoto, type Photo, readPhoto, type TakenPhoto, takePhoto } from '../../../platform/photo';
import { themed, usePalette } from '../../../shell/colorThemes';
import { heightPx, widthPx } from '../../../shell/sizing';
import { typeScale } from '../../../shell/typeScale';
import { OverlaySheet } from '../../../shell/widgets/OverlaySheet';
import { openSheet, withLoader } from '../../../shell/widgets/openSheet';
import { Picture } from '../../../shell/widgets/Picture';
import { Text } from '../../../shell/widgets/Text';
import { Touchable } from '../../../shell/widgets/Touchable';
import { prescriptionTexts } from '../texts';

/** A photo of the prescription, or why there is none. */
type Outcome = Photo | { message: string };

/** As large as the pharmacy takes them. */
const largest = { width: 850, height: 1250 };

const hindrances: { [Hindrance in NoPhoto]?: string } = {
  unavailable: errorConstants.CameraUnavailable,
  refused: errorConstants.CameraPermission,
};

/** Lets the customer photograph a prescription or choose a photo of it; undefined when they left. */
export const addPhoto = () => openSheet<Outcome>((answer) => <CaptureSheet closeModal={answer} />);

function CaptureSheet({ closeModal }: { closeModal: (outcome?: Outcome) => void }) {
  const styles = sheetStyles(usePalette());

  const capture = async (ask: () => Promise<TakenPhoto | NoPhoto>) => {
    try {
      const taken = await ask();
      if (taken === 'postponed') return;
      if (typeof taken !== 'string') return closeModal(await withLoader(() => readPhoto(taken, largest)));
      const message = hindrances[taken];
      closeModal(message ? { message } : undefined);
    } catch (error) {
      TrackError(error);
      closeModal({ message: errorConstants.TryAgain });
    }
  };

  const way = (label: string, picture: PictureSource, ask: () => Promise<TakenPhoto | NoPhoto>) => (
    <Touchable role="button" onPress={() => capture(ask)} style={styles.way}>
      <View style={styles.circle}>
        <Picture source={picture} width={widthPx(28)} height={widthPx(28)} />
      </View>
      <Text style={styles.label}>{label}</Text>
    </Touchable>
  );

  return (
    <OverlaySheet
      modalVisible
      heading={appConstants.AddNewScript}
      height={heightPx(365)}
      closeModal={() => closeModal()}
    >
      <View style={styles.tip}>
        <Picture source={imageConstants.LightBulb} width={widthPx(24)} height={widthPx(24)} />
        <Text style={styles.tipText}>{appConstants.ScriptInformation}</Text>
      </View>
      <View style={styles.ways}>
        {way(appConstants.TakePhoto, imageConstants.TakePhoto, () => takePhoto(prescriptionTexts.CameraRationale))}
        {way(appConstants.ChoosePhoto, imageConstants.PhotoGallery, choosePhoto)}
      </View>
    </OverlaySheet>
  );
}

const sheetStyles = themed((palette) =>
  StyleSheet.create({
    tip: { paddingVertical: heightPx(20), flexDirection: 'row', gap: widthPx(12) },
    tipText: { flex: 1, ...typeScale.body, color: palette.Gray800 },
    ways: { flexDirection: 'row', gap: widthPx(12) },
    way: {
      flex: 1,
      paddingVertical: heightPx(20),
      paddingHorizontal: widthPx(8),
      borderRadius: 8,
      alignItems: 'center',
      gap: heightPx(12),
      backgroundColor: palette.Gray300,
    },
    circle: {
      width: widthPx(56),
      height: widthPx(56),
      borderRadius: widthPx(28),
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: palette.GrayWhite,
    },
    label: { ...typeScale.button, textAlign: 'center', color: palette.PrimaryDarkColor },
  }),
);
