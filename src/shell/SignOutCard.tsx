import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { appConstants } from '../core/appConstants';
import { imageConstants } from '../core/imageConstants';
import { leaveAccount } from '../core/leaveAccount';
import { themed, usePalette } from './colorThemes';
import { heightPx, widthPx } from './sizing';
import { typeScale } from './typeScale';
import { CustomButton } from './widgets/CustomButton';
import { Picture } from './widgets/Picture';
import { SlidingWindow } from './widgets/SlidingWindow';
import { Text } from './widgets/Text';
import { Touchable } from './widgets/Touchable';

/** Asks whether to sign out, and does it. Draw it only while it is open. */
export function SignOutCard({ onClose }: { onClose: () => void }) {
  const [isLeaving, setIsLeaving] = useState(false);
  const palette = usePalette();
  const styles = cardStyles(palette);

  const signOut = () => {
    setIsLeaving(true);
    leaveAccount().finally(onClose);
  };
  const close = () => {
    if (!isLeaving) onClose();
  };

  return (
    <SlidingWindow label={appConstants.SignOut} onBack={close}>
      <View style={styles.backdrop}>
        <View style={styles.card}>
          <Touchable role="button" aria-label={appConstants.Close} onPress={close} style={styles.close}>
            <Picture source={imageConstants.CloseBlack} width={widthPx(25)} height={widthPx(25)} />
          </Touchable>
          <Picture source={imageConstants.ErrorBlue} width={widthPx(45)} height={widthPx(45)} />
          <Text role="heading" style={styles.title}>
            {appConstants.AreYouSure}
          </Text>
          <Text style={styles.question}>{appConstants.AreYouSureYouWantToSignOut}</Text>
          {isLeaving ? (
            <View role="progressbar" aria-label={appConstants.SigningOut} style={styles.leaving}>
              <ActivityIndicator size="large" color={palette.PrimaryColor} />
            </View>
          ) : (
            <>
              <CustomButton width={widthPx(230)} onPress={signOut}>
                {appConstants.YesIamSure}
              </CustomButton>
              <Touchable role="button" onPress={close} style={styles.stay}>
                <Text style={styles.stayText}>{appConstants.NoReturnToMenu}</Text>
              </Touchable>
            </>
          )}
        </View>
      </View>
    </SlidingWindow>
  );
}

const cardStyles = themed((palette) =>
  StyleSheet.create({
    backdrop: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: 'rgba(0,0,0,0.5)' },
    card: {
      width: widthPx(327),
      padding: widthPx(16),
      borderRadius: heightPx(16),
      alignItems: 'center',
      backgroundColor: palette.GrayWhite,
    },
    close: { minWidth: 44, minHeight: 44, alignSelf: 'flex-end', alignItems: 'flex-end' },
    title: {
      marginTop: heightPx(16),
      ...typeScale.name,
      color: palette.PrimaryDarkColor,
    },
    question: {
      marginTop: heightPx(8),
      marginBottom: heightPx(24),
      ...typeScale.lead,
      textAlign: 'center',
      color: palette.Gray800,
    },
    // As high as the button and the link that it stands for, so that the card keeps its size.
    leaving: { height: heightPx(52) + heightPx(8) + 44, justifyContent: 'center' },
    stay: { marginTop: heightPx(8), minHeight: 44, justifyContent: 'center' },
    stayText: {
      ...typeScale.link,
      color: palette.PrimaryColor,
    },
  }),
);
