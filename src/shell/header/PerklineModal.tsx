import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { appConstants } from '../../core/appConstants';
import { dBConstants } from '../../core/dBConstants';
import { imageConstants } from '../../core/imageConstants';
import { isSignedIn } from '../../core/signIn';
import { Utility } from '../../core/Utility';
import { TrackError } from '../../platform/trackError';
import { themed, usePalette } from '../colorThemes';
import { fontPx, heightPx, widthPx } from '../sizing';
import { openSheet } from '../widgets/openSheet';
import { Picture } from '../widgets/Picture';
import { SlidingWindow } from '../widgets/SlidingWindow';
import { Text } from '../widgets/Text';
import { Touchable } from '../widgets/Touchable';

type PerklineModalProps = { canShow: boolean; closeDisplay: () => void };

/** The member's loyalty card over the whole screen, to be scanned at a till. */
export function PerklineModal({ canShow, closeDisplay }: PerklineModalProps) {
  const styles = modalStyles(usePalette());
  return (
    <SlidingWindow isOpen={canShow} label={appConstants.YourPerkline}>
      <SafeAreaView style={styles.ground}>
        <Touchable role="button" aria-label={appConstants.Close} onPress={closeDisplay} style={styles.topRow}>
          <Text style={styles.heading}>{appConstants.YourPerkline}</Text>
          <Picture source={imageConstants.CloseWhite} width={heightPx(35)} height={heightPx(35)} />
        </Touchable>
        <View style={styles.space}>
          <PerklineCard />
        </View>
      </SafeAreaView>
    </SlidingWindow>
  );
}

export const showCard = () => openSheet<void>((close) => <PerklineModal canShow closeDisplay={close} />);

/** The card with its barcode. Draw it anew at each opening: it must never show the card of a member who has left. */
export function PerklineCard() {
  const [card, setCard] = useState<StoredCard>();
  const styles = modalStyles(usePalette());

  const isBlank = !card?.barcode;
  useEffect(() => {
    loadCard().then(setCard);
    if (!isBlank) return;
    // Right after a sign-in the profile may still be on its way.
    const clock = setInterval(() => loadCard().then(setCard), 1000);
    return () => clearInterval(clock);
  }, [isBlank]);

  return (
    <View style={styles.card}>
      {card && (
        <Picture
          source={card.isStaff ? imageConstants.PerklineStaff : imageConstants.PerklineBlue}
          width={widthPx(327)}
          height={widthPx(600)}
          resizeMode="cover"
          style={styles.face}
        />
      )}
      <Text numberOfLines={1} style={styles.name}>
        {card?.name}
      </Text>
      <View style={styles.barcodeBox}>
        {card?.barcode && (
          <Picture
            source={{ uri: card.barcode }}
            width="100%"
            height="100%"
            resizeMode="stretch"
            label={appConstants.PerklineBarcode}
          />
        )}
      </View>
    </View>
  );
}

type StoredCard = { isStaff: boolean; barcode?: string; name: string };

/** Whether there is a card to show: the signed-in member's or, with quick access, the last one's. */
export const hasCard = async () => (await isSignedIn()) || (await Utility.getValue(dBConstants.IsQuickAccess)) === true;

/** A failure leaves out what it stopped. */
async function loadCard() {
  const card: StoredCard = { isStaff: false, name: '' };
  try {
    if (!(await hasCard())) return card;
    card.isStaff = (await Utility.getSecureValue(dBConstants.PerklineStaff)) === true;
    const barcode = await Utility.getValue(dBConstants.PerklineImage);
    if (barcode) card.barcode = `data:image/png;base64,${barcode}`;
    const firstName = await Utility.getSecureValue(dBConstants.FirstName);
    const lastName = await Utility.getSecureValue(dBConstants.LastName);
    card.name = `${firstName ?? ''} ${lastName ?? ''}`;
  } catch (error) {
    TrackError(error);
  }
  return card;
}

const modalStyles = themed((palette) =>
  StyleSheet.create({
    ground: { flex: 1, backgroundColor: palette.Gray400 },
    topRow: {
      marginTop: heightPx(15),
      minHeight: 44,
      paddingLeft: widthPx(120),
      paddingRight: widthPx(10),
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
    },
    heading: { fontFamily: 'ITCAvantGardeStd-Demi', fontSize: fontPx(20), color: palette.GrayWhite },
    space: {
      flex: 1,
      paddingTop: heightPx(40),
      paddingBottom: heightPx(16),
      alignItems: 'center',
      justifyContent: 'center',
    },
    // Short phones cut a little off its bottom.
    card: {
      width: widthPx(327),
      height: widthPx(600),
      flexShrink: 1,
      paddingBottom: heightPx(30),
      borderRadius: heightPx(16),
      overflow: 'hidden',
      justifyContent: 'flex-end',
    },
    face: { position: 'absolute', top: 0, left: 0 },
    name: {
      marginHorizontal: widthPx(32),
      fontFamily: 'ITCAvantGardeStd-Demi',
      fontSize: fontPx(16),
      lineHeight: fontPx(22),
      color: palette.GrayWhite,
    },
    barcodeBox: {
      alignSelf: 'center',
      width: widthPx(263),
      height: heightPx(102),
      marginTop: heightPx(12),
      paddingHorizontal: widthPx(8),
      paddingVertical: heightPx(4),
      borderRadius: heightPx(4),
      backgroundColor: palette.GrayWhite,
    },
  }),
);
