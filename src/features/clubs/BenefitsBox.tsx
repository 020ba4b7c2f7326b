import { StyleSheet, View } from 'react-native';
import { themed, usePalette } from '../../shell/colorThemes';
import { fontPx, heightPx, widthPx } from '../../shell/sizing';
import { typeScale } from '../../shell/typeScale';
import { HalwenImageUri } from '../../shell/widgets/HalwenImageUri';
import { Text } from '../../shell/widgets/Text';
import { pictureAddress } from '../content/contentLinks';
import { type CmsComponentRecord, cmsSubComponents } from '../content/contentPage';

type BenefitsBoxProps = {
  data?: CmsComponentRecord;
  /** On a partner's page the rows need no heading. */
  partner?: boolean;
};

/** What a club or a partner offers: a heading, and a card for each benefit. */
export function BenefitsBox({ data, partner }: BenefitsBoxProps) {
  const styles = boxStyles(usePalette());
  if (!data) return null;
  const rows = data.subComponents === undefined ? [data] : cmsSubComponents(data.subComponents);
  return (
    <View style={styles.box}>
      {!partner && !!data.title && (
        <Text role="heading" style={styles.heading}>
          {data.title}
        </Text>
      )}
      {rows.map(({ code, title, description, logo, media }, place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: editors may give two rows one code
        <View key={`${code} ${place}`} style={styles.row}>
          <HalwenImageUri source={pictureAddress(logo ?? media)} width={widthPx(40)} height={widthPx(40)} />
          <View style={styles.texts}>
            {!!title && <Text style={styles.title}>{title}</Text>}
            {!!description && <Text style={styles.description}>{description}</Text>}
          </View>
        </View>
      ))}
    </View>
  );
}

const boxStyles = themed((palette) =>
  StyleSheet.create({
    box: {
      paddingVertical: heightPx(24),
      paddingHorizontal: widthPx(16),
      gap: heightPx(8),
      backgroundColor: palette.PrimaryBG,
    },
    heading: { ...typeScale.heading, marginBottom: heightPx(4), color: palette.PrimaryDarkColor },
    row: {
      padding: widthPx(16),
      borderRadius: 8,
      flexDirection: 'row',
      gap: widthPx(16),
      backgroundColor: palette.GrayWhite,
    },
    texts: { flex: 1, gap: heightPx(4) },
    title: {
      fontFamily: 'Roboto-Bold',
      fontSize: fontPx(16),
      lineHeight: fontPx(22),
      color: palette.PrimaryDarkColor,
    },
    description: { ...typeScale.body, color: palette.Gray800 },
  }),
);
