import { Animated, Pressable, StyleSheet } from 'react-native';
import { appConstants } from '../../core/appConstants';
import { themed, usePalette } from '../../shell/colorThemes';
import { heightPx, widthPx } from '../../shell/sizing';
import { typeScale } from '../../shell/typeScale';
import { ModalWindow } from '../../shell/widgets/ModalWindow';
import { openSheet } from '../../shell/widgets/openSheet';
import { Text } from '../../shell/widgets/Text';
import { useEntrance } from '../../shell/widgets/useEntrance';

/** Says what generic medicine is, until the next tap. */
export const explainGenerics = () => openSheet<never>((close) => <Explanation closeModal={() => close()} />);

function Explanation({ closeModal }: { closeModal: () => void }) {
  const styles = explanationStyles(usePalette());
  return (
    <ModalWindow label={appConstants.GenericSubstitute} onBack={closeModal}>
      <Animated.View style={[styles.fill, { opacity: useEntrance() }]}>
        <Pressable role="button" onPress={closeModal} style={styles.fill}>
          <Text style={styles.box}>{appConstants.GenericSubstitutionsTooltipContent.trim()}</Text>
        </Pressable>
      </Animated.View>
    </ModalWindow>
  );
}

const explanationStyles = themed((palette) =>
  StyleSheet.create({
    fill: { flex: 1 },
    box: {
      marginTop: heightPx(120),
      marginHorizontal: widthPx(16),
      padding: widthPx(16),
      borderRadius: 8,
      overflow: 'hidden',
      ...typeScale.body,
      color: palette.GrayWhite,
      backgroundColor: palette.Gray800,
    },
  }),
);
