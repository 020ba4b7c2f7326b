import { useEffect, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { appConstants } from '../../../core/appConstants';
import { imageConstants } from '../../../core/imageConstants';
import { themed, usePalette } from '../../../shell/colorThemes';
import { heightPx, widthPx } from '../../../shell/sizing';
import { typeScale } from '../../../shell/typeScale';
import { ModalWindow } from '../../../shell/widgets/ModalWindow';
import { Picture } from '../../../shell/widgets/Picture';
import { Text } from '../../../shell/widgets/Text';

/** Tells for two seconds that the sign-out is done. */
export function SignedOutCard() {
  const [isOpen, setIsOpen] = useState(true);
  const styles = cardStyles(usePalette());
  const close = () => setIsOpen(false);

  useEffect(() => {
    const timer = setTimeout(() => setIsOpen(false), 2000);
    return () => clearTimeout(timer);
  }, []);

  if (!isOpen) return null;
  return (
    <ModalWindow label={appConstants.SignedOut} onBack={close}>
      <View style={styles.backdrop}>
        <View style={styles.card}>
          <Pressable role="button" aria-label={appConstants.Close} onPress={close} style={styles.close}>
            <Picture source={imageConstants.Close} width={widthPx(24)} height={widthPx(24)} />
          </Pressable>
          <Picture source={imageConstants.CheckCircleGreen} width={widthPx(48)} height={widthPx(48)} />
          <Text role="status" style={styles.text}>
            {appConstants.SignedOut}
          </Text>
        </View>
      </View>
    </ModalWindow>
  );
}

const cardStyles = themed((palette) =>
  StyleSheet.create({
    backdrop: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: 'rgba(0,0,0,0.5)' },
    card: {
      width: widthPx(240),
      paddingTop: heightPx(32),
      paddingBottom: heightPx(32),
      borderRadius: heightPx(16),
      alignItems: 'center',
      backgroundColor: palette.GrayWhite,
    },
    close: {
      position: 'absolute',
      top: heightPx(4),
      right: widthPx(4),
      width: 44,
      height: 44,
      alignItems: 'center',
      justifyContent: 'center',
    },
    text: {
      marginTop: heightPx(12),
      ...typeScale.heading,
      color: palette.PrimaryDarkColor,
    },
  }),
);
