import { CommonActions } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { appConstants } from '../../core/appConstants';
import { themed, usePalette } from '../../shell/colorThemes';
import { useAppNavigation } from '../../shell/routes';
import { heightPx, widthPx } from '../../shell/sizing';
import { typeScale } from '../../shell/typeScale';
import { Picture } from '../../shell/widgets/Picture';
import { Text } from '../../shell/widgets/Text';
import { Touchable } from '../../shell/widgets/Touchable';
import { ContentBlock } from '../content/ContentBlock';
import type { ShortcutEntry } from './shortcuts';

type MyHalwenShortcutsProps = {
  /** The chosen shortcuts; none while they are read. */
  data?: ShortcutEntry[];
  onOpen: () => void;
};

/** The card with the customer's shortcuts, two in a row. */
export function MyHalwenShortcuts({ data, onOpen }: MyHalwenShortcutsProps) {
  const navigation = useAppNavigation();
  const styles = cardStyles(usePalette());

  const open = ({ pageNavigator, redirectPage, params }: ShortcutEntry) =>
    navigation.dispatch(CommonActions.navigate(pageNavigator, { screen: redirectPage, params }));

  return (
    <ContentBlock title={appConstants.MyShortcuts} linkName={appConstants.Edit} onLink={onOpen} style={styles.card}>
      <View style={[styles.tiles, !data && styles.twoRows]}>
        {data?.map((shortcut, place) => {
          const isAlone = place === data.length - 1 && place % 2 === 0;
          return (
            <Touchable
              key={shortcut.text1}
              role="link"
              aria-label={shortcut.text1}
              onPress={() => open(shortcut)}
              style={[styles.tile, isAlone && styles.wideTile]}
            >
              <Picture source={shortcut.options} width={widthPx(24)} height={widthPx(24)} />
              <Text style={[styles.label, !isAlone && styles.narrowLabel]}>{shortcut.text1}</Text>
            </Touchable>
          );
        })}
      </View>
    </ContentBlock>
  );
}

const cardStyles = themed((palette) =>
  StyleSheet.create({
    card: {
      marginTop: heightPx(8),
      paddingTop: heightPx(24),
      paddingBottom: heightPx(8),
      borderRadius: widthPx(8),
      backgroundColor: palette.GrayWhite,
    },
    tiles: {
      width: widthPx(343),
      alignSelf: 'center',
      flexDirection: 'row',
      flexWrap: 'wrap',
      justifyContent: 'space-between',
    },
    twoRows: { height: 2 * (heightPx(80) + heightPx(16)) },
    tile: {
      width: widthPx(160),
      height: heightPx(80),
      marginBottom: heightPx(16),
      paddingHorizontal: widthPx(16),
      flexDirection: 'row',
      alignItems: 'center',
      gap: widthPx(8),
      borderRadius: widthPx(8),
      backgroundColor: palette.Gray300,
    },
    wideTile: { width: '100%', justifyContent: 'center' },
    label: {
      ...typeScale.smallButton,
      color: palette.PrimaryDarkColor,
    },
    narrowLabel: { flexShrink: 1, width: widthPx(110) },
  }),
);
