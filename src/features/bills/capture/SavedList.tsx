import { StyleSheet, View } from 'react-native';
import type { PictureSource } from '../../../core/imageConstants';
import { themed, usePalette } from '../../../shell/colorThemes';
import { widthPx } from '../../../shell/sizing';
import { LeadingRow } from '../../../shell/widgets/LeadingRow';
import { PlusEntry } from '../../../shell/widgets/PlusEntry';
import type { ListedBiller } from './useSavedBillers';

type SavedListProps = {
  saved: ListedBiller[];
  /** What was chosen last has a grey ground. */
  chosen?: number | 'another';
  /** The two lines of a row. */
  linesOf: (biller: ListedBiller) => [name: string, note: string];
  picture: PictureSource;
  onChoose: (biller: ListedBiller) => void;
  /** What the last row says, which leads to the entry of another number. */
  another: string;
  onAnother: () => void;
};

/** The saved meters or accounts. */
export function SavedList({ saved, chosen, linesOf, picture, onChoose, another, onAnother }: SavedListProps) {
  const styles = listStyles(usePalette());
  return (
    <View style={styles.list}>
      {saved.map((biller) => {
        const [name, note] = linesOf(biller);
        return (
          <View key={biller.pk ?? biller.place} style={biller.place === chosen && styles.chosen}>
            <LeadingRow name={name} note={note} picture={picture} pictureSize={40} onPress={() => onChoose(biller)} />
          </View>
        );
      })}
      <View style={chosen === 'another' && styles.chosen}>
        <PlusEntry isInList onPress={onAnother}>
          {another}
        </PlusEntry>
      </View>
    </View>
  );
}

const listStyles = themed((palette) =>
  StyleSheet.create({
    list: { width: '100%' },
    // The ground reaches beyond the texts, which stay in line with the other rows.
    chosen: {
      marginHorizontal: widthPx(-8),
      paddingHorizontal: widthPx(8),
      borderRadius: 8,
      backgroundColor: palette.Gray300,
    },
  }),
);
