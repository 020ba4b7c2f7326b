import { StyleSheet, View } from 'react-native';
import { appConstants } from '../../core/appConstants';
import { imageConstants } from '../../core/imageConstants';
import { themed, usePalette } from '../../shell/colorThemes';
import { heightPx, touchHeight, widthPx } from '../../shell/sizing';
import { typeScale } from '../../shell/typeScale';
import { Picture } from '../../shell/widgets/Picture';
import { Text } from '../../shell/widgets/Text';
import { Touchable } from '../../shell/widgets/Touchable';

type GoogleChoiceProps = {
  children: string;
  /** Of the label and the line around it, in place of their quiet ones. */
  color?: string;
  onPress: () => void;
};

/** The other way on from a form: "or" between two lines, and a button for a Google account. */
export function GoogleChoice({ children, color, onPress }: GoogleChoiceProps) {
  const styles = choiceStyles(usePalette());
  return (
    <>
      <View style={styles.divider}>
        <View style={styles.line} />
        <Text style={styles.or}>{appConstants.OR}</Text>
        <View style={styles.line} />
      </View>
      <Touchable role="button" onPress={onPress} style={[styles.button, !!color && { borderColor: color }]}>
        <Picture source={imageConstants.Google} width={24} height={24} />
        <Text style={[styles.label, !!color && { color }]}>{children}</Text>
      </Touchable>
    </>
  );
}

const choiceStyles = themed((palette) =>
  StyleSheet.create({
    divider: { width: '100%', marginTop: heightPx(12), flexDirection: 'row', alignItems: 'center', gap: widthPx(12) },
    line: { flex: 1, height: 1, backgroundColor: palette.Line },
    or: { ...typeScale.body, color: palette.Gray700 },
    button: {
      width: '100%',
      height: touchHeight(heightPx(52)),
      marginTop: heightPx(20),
      borderWidth: 1,
      borderRadius: heightPx(26),
      borderColor: palette.PrimaryLighterColor,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      gap: widthPx(12),
    },
    label: {
      ...typeScale.button,
      color: palette.PrimaryDarkColor,
    },
  }),
);
