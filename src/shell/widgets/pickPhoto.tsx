import { useState } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { appConstants } from '../../core/appConstants';
import { errorConstants } from '../../core/errorConstants';
import { imageConstants, type PictureSource } from '../../core/imageConstants';
import { delay } from '../../platform/delay';
import { choosePhoto, fitted, type NoPhoto, type PhotoSize, type TakenPhoto, takePhoto } from '../../platform/photos';
import { themed, usePalette } from '../colorThemes';
import { heightPx, widthPx } from '../sizing';
import { typeScale } from '../typeScale';
import { useOneAtATime } from '../useOneAtATime';
import { useMessageRoom } from './keptClear';
import { OverlaySheet } from './OverlaySheet';
import { openSheet, withLoader } from './openSheet';
import { Picture } from './Picture';
import { leavingTime } from './SlidesOut';
import { Text } from './Text';
import { showToast } from './toast';
import { Touchable } from './Touchable';

type PickPhotoOptions = PhotoSize & {
  heading: string;
  /** What makes a good photo. */
  tip?: string;
  /** What the two ways are called. */
  labels?: { take: string; choose: string };
  /** What else can be done, below the two ways. Each closes the sheet. */
  others?: { label: string; isRed?: boolean; onPress?: () => void }[];
};

/** Asks for a photo, new or from the phone, and gives its Base64; undefined when the customer left without one. */
export const pickPhoto = (options: PickPhotoOptions) =>
  openSheet<string>((answer) => <PhotoSheet {...options} closeModal={answer} />);

const complaints: { [Reason in NoPhoto]?: string } = {
  refused: errorConstants.CameraPermission,
  unavailable: errorConstants.CameraUnavailable,
};

const cameraRationale = {
  title: 'App Camera Permission',
  message: 'App needs access to your camera ',
  buttonNeutral: 'Ask Me Later',
  buttonNegative: 'Cancel',
  buttonPositive: 'OK',
};

function PhotoSheet({
  heading,
  tip,
  labels = { take: appConstants.TakePhoto, choose: appConstants.ChoosePhoto },
  others = [],
  closeModal,
  ...size
}: PickPhotoOptions & { closeModal: (photo?: string) => void }) {
  const styles = sheetStyles(usePalette());
  const { run } = useOneAtATime();
  const [isAway, setIsAway] = useState(false);
  const messageRoom = useMessageRoom();
  const complain = (message: string) => showToast({ message, hideTime: 10_000, isOfPage: true });

  const fail = () => {
    setIsAway(false);
    complain(errorConstants.TryAgain);
  };

  const way = (label: string, picture: PictureSource, ask: () => Promise<TakenPhoto | NoPhoto>) => {
    const get = async () => {
      if (Platform.OS === 'ios') {
        setIsAway(true); // camera and library would open behind it
        await delay(leavingTime + 100); // from when its leaving is drawn
      }
      const taken = await ask();
      if (taken === 'postponed') return setIsAway(false);
      if (typeof taken !== 'string') return closeModal(await withLoader(() => fitted(taken, size)));
      closeModal();
      const complaint = complaints[taken];
      if (complaint) complain(complaint);
    };
    return (
      <Touchable role="button" onPress={() => run(get, fail)} style={styles.way}>
        <View style={styles.circle}>
          <Picture source={picture} width={widthPx(28)} height={widthPx(28)} />
        </View>
        <Text style={styles.label}>{label}</Text>
      </Touchable>
    );
  };

  return (
    <OverlaySheet modalVisible={!isAway} heading={heading} enableAutoHeight="auto" closeModal={() => closeModal()}>
      {tip && (
        <View style={styles.tip}>
          <Picture source={imageConstants.LightBulb} width={widthPx(24)} height={widthPx(24)} />
          <Text style={styles.text}>{tip}</Text>
        </View>
      )}
      <View style={styles.ways}>
        {way(labels.take, imageConstants.TakePhoto, () => takePhoto(cameraRationale, size.isSquare))}
        {way(labels.choose, imageConstants.PhotoGallery, () => choosePhoto(size.isSquare))}
      </View>
      {others.map(({ label, isRed, onPress }) => (
        <Touchable
          key={label}
          role="button"
          onPress={() => {
            closeModal();
            onPress?.();
          }}
          style={styles.other}
        >
          <Text style={[styles.label, isRed && styles.red]}>{label}</Text>
        </Touchable>
      ))}
      <View style={{ height: messageRoom }} />
    </OverlaySheet>
  );
}

const sheetStyles = themed((palette) =>
  StyleSheet.create({
    tip: { marginTop: heightPx(16), flexDirection: 'row', gap: widthPx(12) },
    text: { flex: 1, ...typeScale.body, color: palette.Gray800 },
    ways: { marginTop: heightPx(20), marginBottom: heightPx(32), flexDirection: 'row', gap: widthPx(12) },
    way: {
      flex: 1,
      paddingVertical: heightPx(20),
      borderRadius: 8,
      alignItems: 'center',
      gap: heightPx(16),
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
    label: { ...typeScale.button, color: palette.PrimaryDarkColor },
    other: { minHeight: 44, marginBottom: heightPx(12), alignItems: 'center', justifyContent: 'center' },
    red: { color: palette.Red900 },
  }),
);
