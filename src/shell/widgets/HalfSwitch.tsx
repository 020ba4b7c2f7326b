import { StyleSheet } from 'react-native';
import { usePalette } from '../colorThemes';
import { heightPx, touchHeight, widthPx } from '../sizing';
import { typeScale } from '../typeScale';
import { AccountSwitch } from './AccountSwitch';

type HalfSwitchProps = {
  /** What the choice is about, for screen readers. */
  'aria-label': string;
  leftText: string;
  rightText: string;
  isRight: boolean;
  /** Called only when the other half is chosen. */
  onSwitch: (isRight: boolean) => void;
  /** Called when the chosen half is pressed again. */
  onStay?: () => void;
  /** For blue pages. */
  isLight?: boolean;
};

/** Switches a page between two halves. It is as wide as its place. */
export function HalfSwitch({ isRight, onSwitch, onStay, isLight, ...texts }: HalfSwitchProps) {
  const palette = usePalette();
  const choose = (text: string) => {
    if ((text === texts.rightText) !== isRight) onSwitch(!isRight);
    else onStay?.();
  };
  return (
    <AccountSwitch
      {...texts}
      switchManually={isRight}
      emitActiveSwitch={choose}
      trackColor={isLight ? 'rgba(0,50,104,0.45)' : palette.Line}
      activeColor={palette.GrayWhite}
      activeTextColor={palette.PrimaryDarkColor}
      inActiveTextColor={isLight ? '#FFFFFF' : palette.Gray800}
      switchContainer={styles.track}
      labelStyle={isLight ? typeScale.button : typeScale.body}
      activeLabelStyle={!isLight && styles.bold}
    />
  );
}

const styles = StyleSheet.create({
  track: { width: '100%', height: touchHeight(heightPx(48)), padding: widthPx(4) },
  bold: { fontFamily: 'Roboto-Bold' },
});
