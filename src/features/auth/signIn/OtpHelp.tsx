import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { appConstants } from '../../../core/appConstants';
import { openLink } from '../../../platform/links';
import { TrackError } from '../../../platform/trackError';
import { themed, usePalette } from '../../../shell/colorThemes';
import { heightPx, widthPx } from '../../../shell/sizing';
import { typeScale } from '../../../shell/typeScale';
import { openSheet } from '../../../shell/widgets/openSheet';
import { SlidingWindow } from '../../../shell/widgets/SlidingWindow';
import { Text } from '../../../shell/widgets/Text';
import { Touchable } from '../../../shell/widgets/Touchable';

const handleCall = () => openLink(`tel:${appConstants.CallCenterContact.replace(/\s/g, '')}`).catch(TrackError);

/** Says what to do when no PIN has come; true when another one shall be sent. */
export const helpWithPin = () => openSheet<true>((answer) => <OtpHelp onAnswer={answer} />);

function OtpHelp({ onAnswer }: { onAnswer: (resend?: true) => void }) {
  const { bottom } = useSafeAreaInsets();
  const styles = helpStyles(usePalette());
  return (
    <SlidingWindow label={appConstants.DidntGetOtp} onBack={() => onAnswer()}>
      <View style={[styles.backdrop, { paddingBottom: Math.max(heightPx(25), bottom) }]}>
        <View style={styles.box}>
          <Text role="heading" isTitle style={styles.heading}>
            {appConstants.DidntGetOtp}
          </Text>
          <Action onPress={handleCall}>{appConstants.CallCallCentre}</Action>
          <Action onPress={() => onAnswer(true)}>{appConstants.ResendOtp}</Action>
        </View>
        <View style={styles.box}>
          <Action onPress={() => onAnswer()}>{appConstants.CancelText}</Action>
        </View>
      </View>
    </SlidingWindow>
  );
}

function Action({ children, onPress }: { children: string; onPress: () => void }) {
  const styles = helpStyles(usePalette());
  return (
    <Touchable role="button" onPress={onPress} style={styles.action}>
      <Text style={styles.actionText}>{children}</Text>
    </Touchable>
  );
}

const helpStyles = themed((palette) =>
  StyleSheet.create({
    backdrop: {
      flex: 1,
      alignItems: 'center',
      justifyContent: 'flex-end',
      gap: heightPx(8),
      backgroundColor: `${palette.Gray800}D9`, // at 0.85
    },
    box: {
      width: widthPx(359),
      borderRadius: heightPx(16),
      overflow: 'hidden',
      backgroundColor: palette.GrayWhite,
    },
    heading: {
      paddingVertical: heightPx(16),
      ...typeScale.body,
      textAlign: 'center',
      color: palette.Gray800,
    },
    action: { minHeight: heightPx(56), alignItems: 'center', justifyContent: 'center' },
    actionText: {
      ...typeScale.button,
      color: palette.PrimaryColor,
    },
  }),
);
