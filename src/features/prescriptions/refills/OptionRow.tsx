import { type GestureResponderEvent, StyleSheet, View } from 'react-native';
import { appConstants } from '../../../core/appConstants';
import { imageConstants } from '../../../core/imageConstants';
import { themed, usePalette } from '../../../shell/colorThemes';
import { heightPx, widthPx } from '../../../shell/sizing';
import { typeScale } from '../../../shell/typeScale';
import { Picture } from '../../../shell/widgets/Picture';
import { Switch } from '../../../shell/widgets/Switch';
import { Text } from '../../../shell/widgets/Text';
import { Touchable } from '../../../shell/widgets/Touchable';

type OptionRowProps = {
  title: string;
  note?: string;
  isOn: boolean;
  onSwitch: () => void;
  /** Explains what is asked: draws a question mark behind the title. */
  onHelp?: (event: GestureResponderEvent) => void;
};

/** A white card with a switch. A tap anywhere on it counts. */
export function OptionRow({ title, note, isOn, onSwitch, onHelp }: OptionRowProps) {
  const styles = rowStyles(usePalette());
  return (
    <Touchable accessible={false} tabIndex={-1} onPress={onSwitch} style={styles.card}>
      <View style={styles.texts}>
        <View style={styles.head}>
          <Text style={styles.title}>{title}</Text>
          {onHelp && (
            <Touchable role="button" aria-label={appConstants.Help} hitSlop={10} onPress={onHelp}>
              <Picture source={imageConstants.QuestionMarkCircleDark} width={widthPx(20)} height={widthPx(20)} />
            </Touchable>
          )}
        </View>
        {!!note && <Text style={styles.note}>{note}</Text>}
      </View>
      <Switch aria-label={title} check={isOn} handleSwitch={onSwitch} />
    </Touchable>
  );
}

const rowStyles = themed((palette) =>
  StyleSheet.create({
    card: {
      minHeight: heightPx(72),
      padding: widthPx(16),
      borderRadius: 8,
      flexDirection: 'row',
      alignItems: 'center',
      gap: widthPx(12),
      backgroundColor: palette.GrayWhite,
    },
    texts: { flex: 1, minWidth: 0, gap: heightPx(4) },
    head: { flexDirection: 'row', alignItems: 'center', gap: widthPx(8) },
    title: { ...typeScale.button, flexShrink: 1, color: palette.PrimaryDarkColor },
    note: { ...typeScale.body, color: palette.Gray700 },
  }),
);
