import { StyleSheet, View } from 'react-native';
import { appConstants } from '../../../core/appConstants';
import { imageConstants } from '../../../core/imageConstants';
import { pageConstants } from '../../../core/pageConstants';
import { recordsIn } from '../../../core/records';
import { themed, usePalette } from '../../../shell/colorThemes';
import { useAppNavigation } from '../../../shell/routes';
import { heightPx, widthPx } from '../../../shell/sizing';
import { typeScale } from '../../../shell/typeScale';
import { Picture } from '../../../shell/widgets/Picture';
import { Text } from '../../../shell/widgets/Text';
import { Touchable } from '../../../shell/widgets/Touchable';
import type { PromoData } from '../promotions';
import { Section } from '../Section';

/** How many deals wait for the member, and the way to them. */
export function ClubDealsCard({ promoData }: { promoData: PromoData }) {
  const navigation = useAppNavigation();
  const styles = cardStyles(usePalette());
  const count = recordsIn(promoData.promotionsList).length;
  const isLocked = !!promoData.dealsLocked;
  const open = () =>
    navigation.navigate(isLocked ? pageConstants.DealsLockedPage : pageConstants.PerklineDealsPage, { promoData });

  return (
    <Section title={appConstants.PerklineDeals} onTitle={open}>
      <Touchable role="link" onPress={open} style={styles.card}>
        <View style={styles.words}>
          <Text style={styles.text}>{`You have ${count} Perkline Deals waiting.`}</Text>
          <View style={styles.button}>
            <Text style={styles.label}>{isLocked ? appConstants.UnlockDeals : appConstants.ViewDeals}</Text>
          </View>
        </View>
        <View>
          <View style={styles.picture}>
            <Picture source={imageConstants.Deals} width="100%" height="100%" blurRadius={4} style={styles.hinted} />
            <Picture
              source={isLocked ? imageConstants.LockPNG : imageConstants.Deals}
              width={isLocked ? widthPx(50) : '100%'}
              height={isLocked ? widthPx(50) : '100%'}
            />
          </View>
          <View aria-hidden style={styles.badge}>
            <Text style={styles.count}>{count}</Text>
          </View>
        </View>
      </Touchable>
    </Section>
  );
}

const cardStyles = themed((palette) =>
  StyleSheet.create({
    card: {
      marginHorizontal: widthPx(16),
      padding: widthPx(16),
      borderRadius: 8,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      gap: widthPx(16),
      backgroundColor: palette.GrayWhite,
    },
    words: { flex: 1, alignItems: 'flex-start', gap: heightPx(16) },
    text: { ...typeScale.heading, color: palette.PrimaryDarkColor },
    button: {
      height: heightPx(40),
      paddingHorizontal: widthPx(24),
      borderRadius: 100,
      justifyContent: 'center',
      backgroundColor: palette.PrimaryColor,
    },
    label: { ...typeScale.smallButton, color: palette.GrayWhite },
    picture: {
      width: widthPx(101),
      height: widthPx(101),
      borderRadius: 8,
      overflow: 'hidden',
      zIndex: 0,
      alignItems: 'center',
      justifyContent: 'center',
    },
    hinted: { position: 'absolute', zIndex: -1, opacity: 0.5 },
    badge: {
      position: 'absolute',
      top: -8,
      right: -8,
      minWidth: widthPx(24),
      height: widthPx(24),
      paddingHorizontal: widthPx(4),
      borderRadius: widthPx(12),
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: palette.Red800,
    },
    count: { ...typeScale.pill, color: palette.GrayWhite },
  }),
);
