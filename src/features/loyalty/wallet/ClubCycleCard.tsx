/*
 * Draws one card for each source of points in the statement. The buckets come from bucketsOf and
 * lose the hidden names; the partners' balance is then appended in the same shape, so one loop can
 * render them all. The partners' card is there even when the statement or its partner part is
 * missing.
 */
import { StyleSheet, View } from 'react-native';
import { appConstants } from '../../../core/appConstants';
import type { LoyaltyDetails } from '../../../core/customerProfile';
import { imageConstants } from '../../../core/imageConstants';
import { themed, usePalette } from '../../../shell/colorThemes';
import { heightPx, widthPx } from '../../../shell/sizing';
import { typeScale } from '../../../shell/typeScale';
import { HalwenImageUri } from '../../../shell/widgets/HalwenImageUri';
import { Picture } from '../../../shell/widgets/Picture';
import { Pill } from '../../../shell/widgets/Pill';
import { Strip } from '../../../shell/widgets/Strip';
import { Text } from '../../../shell/widgets/Text';
import { bucketsOf, textIn } from '../statement';
import { loyaltyTexts } from '../texts';

/** The back end counts these in with the others. */
const hidden = ['bonus points', 'gold card points'];

/** Where the points of this cycle come from; those of partners last. */
export function ClubCycleCard({ statement }: { statement?: LoyaltyDetails }) {
  const styles = cardStyles(usePalette());
  const partners = statement?.pointsStatement?.africaAccount?.ps_PartnerPoints;
  // Names are compared in lower case, so "Bonus Points" is dropped too. A bucket without a name
  // matches neither hidden entry and keeps its card, with its points.
  const buckets = [
    ...bucketsOf(statement).filter(({ name }) => !hidden.includes(textIn(name).toLowerCase())),
    { name: loyaltyTexts.PartnerPoints, value: partners?.balance, logoUrl: partners?.iconImageUrl },
  ];
  return (
    <Strip gap={widthPx(8)}>
      {buckets.map(({ name, value, logoUrl }, place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: two buckets may share a name
        <View key={place} style={styles.card}>
          <View style={styles.logo}>
            {textIn(logoUrl) ? (
              <HalwenImageUri source={textIn(logoUrl)} width={widthPx(56)} height={widthPx(56)} />
            ) : (
              <Picture source={imageConstants.No_Image} width={widthPx(56)} height={widthPx(56)} />
            )}
          </View>
          <Text numberOfLines={2} style={styles.name}>
            {textIn(name)}
          </Text>
          <Pill isAmount color="#00AEEF">
            {`+${value || 0} ${appConstants.Points}`}
          </Pill>
        </View>
      ))}
    </Strip>
  );
}

/**
 * The minimum height and the spread content keep logo and pill at the card's ends, whether the
 * name takes one line or two. The logo's height is scaled by width, as the picture in it is, so
 * the two stay in proportion.
 */
const cardStyles = themed((palette) =>
  StyleSheet.create({
    card: {
      width: widthPx(136),
      minHeight: heightPx(168),
      padding: widthPx(12),
      borderWidth: 1,
      borderColor: palette.Line,
      borderRadius: 8,
      alignItems: 'center',
      justifyContent: 'space-between',
      gap: heightPx(8),
      backgroundColor: palette.GrayWhite,
    },
    logo: { height: widthPx(64), justifyContent: 'center' },
    name: { ...typeScale.link, textAlign: 'center', color: palette.PrimaryDarkColor },
  }),
);
