import { Pressable, StyleSheet, View } from 'react-native';
import { imageConstants, type PictureSource } from '../../../core/imageConstants';
import { themed, usePalette } from '../../../shell/colorThemes';
import { heightPx, widthPx } from '../../../shell/sizing';
import { useKeyboard } from '../../../shell/useKeyboardShown';
import { useKeptClear } from '../../../shell/widgets/keptClear';
import { Picture } from '../../../shell/widgets/Picture';
import { pressedBySpace } from '../../../shell/widgets/press';
import { searchTexts } from './texts';

type AlgoliaSwitchProps = { isList: boolean; onSwitch: (isList: boolean) => void };

/** Shows the results as a grid or as a list. It floats above their end, and above the keyboard. */
export function AlgoliaSwitch({ isList, onSwitch }: AlgoliaSwitchProps) {
  const styles = switchStyles(usePalette());
  const keyboard = useKeyboard();

  const half = (name: string, picture: PictureSource, isOfList: boolean) => {
    const press = () => onSwitch(isOfList);
    return (
      <Pressable
        role="radio"
        aria-label={name}
        aria-checked={isList === isOfList}
        onPress={press}
        {...pressedBySpace(press)}
        style={styles.half}
      >
        <Picture source={picture} width={widthPx(60)} height={widthPx(40)} />
      </Pressable>
    );
  };

  return (
    <View
      ref={useKeptClear()}
      role="radiogroup"
      aria-label={searchTexts.View}
      style={[styles.pill, { bottom: keyboard + margin }]}
    >
      {half(searchTexts.Grid, isList ? imageConstants.RightTabInactive : imageConstants.RightTab, false)}
      {half(searchTexts.List, isList ? imageConstants.TabLeft : imageConstants.LeftTabInactive, true)}
    </View>
  );
}

const margin = heightPx(30);
const height = Math.max(widthPx(49), 44);

/** Keeps the last product clear of the switch. */
export const roomForSwitch = margin + height + heightPx(16);

const switchStyles = themed((palette) =>
  StyleSheet.create({
    pill: {
      position: 'absolute',
      alignSelf: 'center',
      width: widthPx(130),
      height,
      borderRadius: 100,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: palette.PrimaryColor,
      boxShadow: '0px 2px 10px rgba(0,50,104,0.2)',
    },
    half: { height: '100%', justifyContent: 'center' },
  }),
);
