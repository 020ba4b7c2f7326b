import { Image, type ImageStyle, type StyleProp } from 'react-native';

type PaperPhotoProps = {
  /** The photo as Base64. */
  children: string;
  /** What a screen reader calls it; without one it passes over. */
  label?: string;
  style: StyleProp<ImageStyle>;
};

/** The photo of a prescription or a medical aid card, drawn from memory: a `Picture` may leave a copy on the phone. */
export const PaperPhoto = ({ children, label, style }: PaperPhotoProps) => (
  <Image
    source={{ uri: `data:image/jpeg;base64,${children}` }}
    accessible={!!label}
    role={label ? 'img' : undefined}
    aria-label={label}
    style={style}
  />
);
