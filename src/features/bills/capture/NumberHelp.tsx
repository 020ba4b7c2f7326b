import { StyleSheet, View } from 'react-native';
import { imageConstants, type PictureSource } from '../../../core/imageConstants';
import { themed, usePalette } from '../../../shell/colorThemes';
import { heightPx, widthPx } from '../../../shell/sizing';
import { typeScale } from '../../../shell/typeScale';
import { openSheet } from '../../../shell/widgets/openSheet';
import { PickerSheet } from '../../../shell/widgets/PickerSheet';
import { Picture } from '../../../shell/widgets/Picture';
import { Text } from '../../../shell/widgets/Text';
import { Touchable } from '../../../shell/widgets/Touchable';

type HelpRow = {
  picture: PictureSource;
  text: string;
  /** Ends the text, and opens a page. */
  link?: { text: string; onPress: () => void };
};
type Help = { heading: string; lead?: string; rows: HelpRow[] };

/** The question mark at the end of a number's field: it tells where that number is found. */
export const HelpButton = (help: Help) => (
  <Touchable
    role="button"
    aria-label={help.heading}
    aria-haspopup="dialog"
    onPress={() => openSheet<void>((close) => <HelpSheet {...help} onClose={close} />)}
    style={styles.button}
  >
    <Picture source={imageConstants.PopupQuestion} width={24} height={24} />
  </Touchable>
);

function HelpSheet({ heading, lead, rows, onClose }: Help & { onClose: () => void }) {
  const look = helpStyles(usePalette());
  return (
    <PickerSheet heading={heading} onClose={onClose}>
      {!!lead && <Text style={look.lead}>{lead}</Text>}
      {rows.map(({ picture, text, link }) => {
        const content = (
          <>
            <Picture source={picture} width={widthPx(24)} height={widthPx(24)} />
            <Text style={look.text}>
              {text}
              {link && <Text style={look.link}>{link.text}</Text>}
            </Text>
          </>
        );
        if (!link) {
          return (
            <View key={text} style={look.row}>
              {content}
            </View>
          );
        }
        const open = () => {
          onClose();
          link.onPress();
        };
        return (
          <Touchable key={text} role="link" onPress={open} style={look.row}>
            {content}
          </Touchable>
        );
      })}
    </PickerSheet>
  );
}

const styles = StyleSheet.create({
  button: { width: 44, height: 44, margin: -10, alignItems: 'center', justifyContent: 'center' },
});

const helpStyles = themed((palette) =>
  StyleSheet.create({
    lead: { marginVertical: heightPx(8), ...typeScale.lead, color: palette.Gray800 },
    row: { minHeight: 44, paddingVertical: heightPx(8), flexDirection: 'row', alignItems: 'center', gap: widthPx(16) },
    text: { flex: 1, ...typeScale.body, color: palette.Gray800 },
    link: { textDecorationLine: 'underline', color: palette.PrimaryColor },
  }),
);
