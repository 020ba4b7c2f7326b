import { StyleSheet, View } from 'react-native';
import { appConstants } from '../../../core/appConstants';
import { imageConstants } from '../../../core/imageConstants';
import { themed, usePalette } from '../../../shell/colorThemes';
import { heightPx, widthPx } from '../../../shell/sizing';
import { typeScale } from '../../../shell/typeScale';
import { Picture } from '../../../shell/widgets/Picture';
import { pickPhoto } from '../../../shell/widgets/pickPhoto';
import { Text } from '../../../shell/widgets/Text';
import { Touchable } from '../../../shell/widgets/Touchable';
import { PaperPhoto } from '../PaperPhoto';
import { pharmacyTexts } from '../texts';

type CardPhotosProps = {
  /** As Base64. */
  photos: (string | null)[];
  onChange: (photos: (string | null)[]) => void;
};

/** The two sides of a medical aid card. Nobody has to show them. */
export function CardPhotos({ photos, onChange }: CardPhotosProps) {
  const styles = photoStyles(usePalette());
  const add = async (side: number) => {
    const photo = await pickPhoto({
      heading: appConstants.PhotosOfMedicalAidCard,
      tip: appConstants.AddAidCardDesc,
      maxWidth: 640, // enough to read the card
      maxHeight: 640,
    });
    if (photo) onChange(photos.map((earlier, index) => (index === side ? photo : earlier)));
  };
  return (
    <View style={styles.all}>
      <Text style={styles.label}>{appConstants.PhotosOfMedicalAidCard}</Text>
      <View style={styles.sides}>
        {[pharmacyTexts.CardFront, pharmacyTexts.CardBack].map((side, index) => (
          <Touchable key={side} role="button" aria-label={side} onPress={() => add(index)} style={styles.side}>
            {photos[index] ? (
              <PaperPhoto style={styles.photo}>{photos[index]}</PaperPhoto>
            ) : (
              <>
                <Picture source={imageConstants.Plus} width={widthPx(24)} height={widthPx(24)} />
                <Text style={styles.name}>{side}</Text>
              </>
            )}
          </Touchable>
        ))}
      </View>
    </View>
  );
}

const photoStyles = themed((palette) =>
  StyleSheet.create({
    all: { marginTop: heightPx(6), gap: heightPx(8) },
    label: { ...typeScale.link, color: palette.Gray800 },
    sides: { flexDirection: 'row', gap: widthPx(16) },
    side: {
      width: widthPx(163.5),
      height: heightPx(96),
      borderWidth: 1,
      borderColor: palette.Line,
      borderRadius: 8,
      alignItems: 'center',
      justifyContent: 'center',
      gap: heightPx(4),
      backgroundColor: palette.Gray300,
      overflow: 'hidden',
    },
    photo: { width: '100%', height: '100%' },
    name: { ...typeScale.smallButton, color: palette.PrimaryDarkColor },
  }),
);
