import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { themed, usePalette } from '../../shell/colorThemes';
import { heightPx, widthPx } from '../../shell/sizing';
import { typeScale } from '../../shell/typeScale';
import { HalwenImageUri } from '../../shell/widgets/HalwenImageUri';
import { Text } from '../../shell/widgets/Text';
import { pictureAddress } from '../content/contentLinks';
import type { CmsPicture } from '../content/contentPage';

type HomeCardProps = {
  /** The line above the heading. */
  note?: string;
  title?: string;
  logo?: CmsPicture;
  /** Above the header. */
  paddingTop?: number;
  children: ReactNode;
};

/** A card of the home tab that floats on its ground: a line, a heading and a logo above the content. */
export function HomeCard({ note, title, logo, paddingTop = heightPx(32), children }: HomeCardProps) {
  const styles = cardStyles(usePalette());
  return (
    <View style={styles.card}>
      <View style={[styles.header, { paddingTop }]}>
        <View style={styles.texts}>
          <Text style={styles.note}>{note}</Text>
          <Text role="heading" style={styles.title}>
            {title}
          </Text>
        </View>
        {logo?.url && (
          <View style={styles.logo}>
            <HalwenImageUri source={pictureAddress(logo)} width={widthPx(56)} height={widthPx(56)} />
          </View>
        )}
      </View>
      {children}
    </View>
  );
}

const cardStyles = themed((palette) =>
  StyleSheet.create({
    card: {
      width: widthPx(343),
      marginVertical: heightPx(16),
      alignSelf: 'center',
      borderRadius: widthPx(16),
      backgroundColor: palette.GrayWhite,
      boxShadow: '0px 2px 10px rgba(0,50,104,0.08)',
    },
    header: {
      paddingHorizontal: widthPx(16),
      flexDirection: 'row',
      justifyContent: 'space-between',
      gap: widthPx(8),
    },
    texts: { flexShrink: 1, maxWidth: widthPx(250) },
    note: { ...typeScale.body, color: palette.Gray800 },
    title: {
      marginTop: heightPx(8),
      ...typeScale.name,
      color: palette.PrimaryDarkColor,
    },
    logo: { borderRadius: widthPx(28), overflow: 'hidden', alignSelf: 'flex-start' },
  }),
);
