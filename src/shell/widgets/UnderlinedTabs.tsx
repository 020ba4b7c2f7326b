import { Pressable, StyleSheet, View } from 'react-native';
import { themed, usePalette } from '../colorThemes';
import { heightPx, touchHeight, widthPx } from '../sizing';
import { typeScale } from '../typeScale';
import { pressedBySpace } from './press';
import { Text } from './Text';

type UnderlinedTabsProps = {
  /** What the tabs divide, for screen readers. */
  'aria-label'?: string;
  tabs: string[];
  chosen: string;
  onChoose: (tab: string) => void;
  /** Of the line below the chosen tab, whose name is then dark: it must stay readable beside any colour. */
  color?: string;
};

/** Divides a page; the line below runs from edge to edge of the screen. */
export function UnderlinedTabs({ tabs, chosen, onChoose, color, ...name }: UnderlinedTabsProps) {
  const styles = tabStyles(usePalette());
  return (
    <View {...name} role="tablist" style={styles.tabs}>
      {tabs.map((tab) => {
        const isChosen = tab === chosen;
        const choose = () => onChoose(tab);
        return (
          <Pressable
            key={tab}
            role="tab"
            aria-selected={isChosen}
            onPress={choose}
            {...pressedBySpace(choose)}
            style={styles.tab}
          >
            <Text style={[styles.text, isChosen && [styles.chosenText, !!color && styles.darkText]]}>{tab}</Text>
            {isChosen && <View style={[styles.underline, !!color && { backgroundColor: color }]} />}
          </Pressable>
        );
      })}
    </View>
  );
}

const tabStyles = themed((palette) =>
  StyleSheet.create({
    tabs: {
      flexDirection: 'row',
      paddingHorizontal: widthPx(16),
      gap: widthPx(24),
      borderBottomWidth: 1,
      borderBottomColor: palette.Line,
    },
    tab: {
      flex: 1,
      minHeight: touchHeight(heightPx(48)),
      paddingVertical: heightPx(8),
      alignItems: 'center',
      justifyContent: 'center',
    },
    text: { ...typeScale.lead, textAlign: 'center', color: palette.Gray700 },
    chosenText: { fontFamily: 'Roboto-Medium', color: palette.PrimaryColor },
    darkText: { color: palette.PrimaryDarkColor },
    // It covers the line.
    underline: {
      position: 'absolute',
      bottom: -1,
      width: '100%',
      height: 3,
      borderRadius: 2,
      backgroundColor: palette.PrimaryColor,
    },
  }),
);
