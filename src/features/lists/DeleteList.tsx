import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { appConstants } from '../../core/appConstants';
import { themed, usePalette } from '../../shell/colorThemes';
import { heightPx, touchHeight, widthPx } from '../../shell/sizing';
import { typeScale } from '../../shell/typeScale';
import { openSheet } from '../../shell/widgets/openSheet';
import { SlidingWindow } from '../../shell/widgets/SlidingWindow';
import { Text } from '../../shell/widgets/Text';
import { Touchable } from '../../shell/widgets/Touchable';

/** Asks before a list is deleted with all it holds. */
export const confirmDeletion = () =>
  openSheet<true>((answer) => <DeleteList handleDelList={() => answer(true)} handleCancel={() => answer()} />);

type DeleteListProps = { handleDelList: () => void; handleCancel: () => void };

function DeleteList({ handleDelList, handleCancel }: DeleteListProps) {
  const styles = cardStyles(usePalette());
  const { bottom } = useSafeAreaInsets();
  return (
    <SlidingWindow label={appConstants.LikeToDeleteList} onBack={handleCancel}>
      <View style={[styles.backdrop, { paddingBottom: heightPx(16) + bottom }]}>
        <View style={styles.card}>
          <Text role="heading" isTitle style={styles.question}>
            {appConstants.LikeToDeleteList}
          </Text>
          <Touchable role="button" onPress={handleDelList} style={[styles.answer, styles.lined]}>
            <Text style={[styles.text, styles.red]}>{appConstants.DeleteList}</Text>
          </Touchable>
        </View>
        <Touchable role="button" onPress={handleCancel} style={[styles.card, styles.answer]}>
          <Text style={styles.text}>{appConstants.CancelText}</Text>
        </Touchable>
      </View>
    </SlidingWindow>
  );
}

const cardStyles = themed((palette) =>
  StyleSheet.create({
    backdrop: {
      flex: 1,
      paddingHorizontal: widthPx(16),
      justifyContent: 'flex-end',
      gap: heightPx(8),
      backgroundColor: `${palette.Gray800}D9`, // 0.85
    },
    card: { borderRadius: 16, backgroundColor: palette.GrayWhite },
    question: { padding: widthPx(20), ...typeScale.body, textAlign: 'center', color: palette.Gray800 },
    answer: { minHeight: touchHeight(heightPx(56)), alignItems: 'center', justifyContent: 'center' },
    lined: { borderTopWidth: 1, borderTopColor: palette.Line },
    text: { ...typeScale.button, color: palette.PrimaryColor },
    red: { color: palette.Red900 },
  }),
);
