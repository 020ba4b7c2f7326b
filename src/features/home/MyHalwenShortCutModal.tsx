import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { appConstants } from '../../core/appConstants';
import { themed, usePalette } from '../../shell/colorThemes';
import { heightPx, widthPx } from '../../shell/sizing';
import { typeScale } from '../../shell/typeScale';
import { CheckBox } from '../../shell/widgets/CheckBox';
import { OverlaySheet } from '../../shell/widgets/OverlaySheet';
import { Picture } from '../../shell/widgets/Picture';
import { Text } from '../../shell/widgets/Text';
import { mostShortcuts, type ShortcutEntry } from './shortcuts';

type MyHalwenShortCutModalProps = {
  /** All shortcuts with their selection. */
  data: ShortcutEntry[];
  visible: boolean;
  onClose: () => void;
  /** Gets the whole list after each change. */
  modifyData: (data: ShortcutEntry[]) => void;
};

/** The sheet in which the customer chooses the shortcuts of the home tab. */
export function MyHalwenShortCutModal({ data, visible, onClose, modifyData }: MyHalwenShortCutModalProps) {
  const styles = sheetStyles(usePalette());
  const isFull = data.filter(({ selected }) => selected).length >= mostShortcuts;

  const handleCheck = ({ text1 }: ShortcutEntry) =>
    modifyData(data.map((entry) => (entry.text1 === text1 ? { ...entry, selected: !entry.selected } : entry)));

  return (
    <OverlaySheet
      modalVisible={visible}
      closeModal={onClose}
      heading={appConstants.EditShortcuts}
      enableAutoHeight="auto"
    >
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.list}>
        {data.map((shortcut) => {
          const isDisabled = isFull && !shortcut.selected;
          const check = () => handleCheck(shortcut);
          return (
            // The box says and does everything; the row only makes it easier to hit.
            <Pressable
              key={shortcut.text1}
              accessible={false}
              tabIndex={-1}
              disabled={isDisabled}
              onPress={check}
              style={styles.row}
            >
              <View style={[styles.entry, isDisabled && styles.disabled]}>
                <Picture source={shortcut.options} width={widthPx(24)} height={widthPx(24)} />
                <Text style={styles.label}>{shortcut.text1}</Text>
              </View>
              <CheckBox
                aria-label={shortcut.text1}
                checked={shortcut.selected}
                disabled={isDisabled}
                handleCheckList={check}
                style={[styles.box, isDisabled && styles.disabled]}
              />
            </Pressable>
          );
        })}
      </ScrollView>
    </OverlaySheet>
  );
}

const sheetStyles = themed((palette) =>
  StyleSheet.create({
    list: { paddingBottom: heightPx(24) },
    row: {
      minHeight: 48,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      borderBottomWidth: 1,
      borderBottomColor: palette.Line,
    },
    entry: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: widthPx(12) },
    box: { marginRight: 0 },
    disabled: { opacity: 0.4 },
    label: {
      flexShrink: 1,
      ...typeScale.lead,
      color: palette.PrimaryDarkColor,
    },
  }),
);
