/*
 * Draws a sheet with one row, an icon beside a text, for each entry of the deals help. The
 * exported function hands the component to openSheet and passes on the `close` it receives. That
 * one callback serves both the sheet's own closing and a press on the rows, so the two can't drift
 * apart.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { appConstants } from '../../../core/appConstants';
import { imageConstants } from '../../../core/imageConstants';
import { themed, usePalette } from '../../../shell/colorThemes';
import { heightPx, widthPx } from '../../../shell/sizing';
import { typeScale } from '../../../shell/typeScale';
import { OverlaySheet } from '../../../shell/widgets/OverlaySheet';
import { openSheet } from '../../../shell/widgets/openSheet';
import { Picture } from '../../../shell/widgets/Picture';
import { Text } from '../../../shell/widgets/Text';
import { clubTexts } from '../texts';

/** Explains how the member's deals work. A tap on the sheet closes it. */
export const showDealsHelp = () => openSheet<void>((close) => <DealsHelp close={close} />);

/**
 * An entry's lines become one text with line breaks, and its first line is the row's key, so no
 * two entries may begin alike.
 */
function DealsHelp({ close }: { close: () => void }) {
  const styles = helpStyles(usePalette());
  return (
    <OverlaySheet modalVisible closeModal={close} heading={appConstants.Deals} enableAutoHeight="auto" isMaskIdle>
      <Pressable accessible={false} tabIndex={-1} onPress={close} style={styles.rows}>
        {clubTexts.DealsHelp.map((lines) => (
          <View key={lines[0]} style={styles.row}>
            <Picture source={imageConstants.PerklineSVG} width={widthPx(24)} height={widthPx(24)} />
            <Text style={styles.text}>{lines.join('\n')}</Text>
          </View>
        ))}
      </Pressable>
    </OverlaySheet>
  );
}

/**
 * `flex: 1` gives the text the width left beside the icon, so that long lines wrap within the row.
 */
const helpStyles = themed((palette) =>
  StyleSheet.create({
    rows: { paddingVertical: heightPx(24), gap: heightPx(20) },
    row: { flexDirection: 'row', alignItems: 'center', gap: widthPx(16) },
    text: { flex: 1, ...typeScale.body, color: palette.PrimaryDarkColor },
  }),
);
