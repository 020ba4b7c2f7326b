import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { appConstants } from '../../core/appConstants';
import { imageConstants } from '../../core/imageConstants';
import { dragByMouse } from '../../platform/mouseDrag';
import { themed, usePalette } from '../../shell/colorThemes';
import { fontPx, heightPx, widthPx } from '../../shell/sizing';
import { typeScale } from '../../shell/typeScale';
import { CustomButton } from '../../shell/widgets/CustomButton';
import { Picture } from '../../shell/widgets/Picture';
import { Text } from '../../shell/widgets/Text';
import { Touchable } from '../../shell/widgets/Touchable';
import { CartButton } from '../cart/AddToCart';
import { useCartLines } from '../cart/useCartLines';
import type { RecommendedAction } from './recommendedActions';

type ActionRowProps = { action: RecommendedAction; onPress: () => void; onDismiss: () => void };

/** A row of the recommended actions. Slid to the left, it shows the control that dismisses it. */
export function ActionRow({ action, onPress, onDismiss }: ActionRowProps) {
  const { heading, title, type, image } = action;
  const styles = rowStyles(usePalette());
  const isProduct = type === 'products';
  return (
    <ScrollView
      ref={dragByMouse}
      role="group"
      aria-label={title}
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.row}
    >
      <Pressable accessible={false} tabIndex={-1} onPress={isProduct ? undefined : onPress} style={styles.card}>
        <View>
          <Text style={styles.heading}>{heading}</Text>
          <Text role="heading" numberOfLines={2} style={styles.title}>
            {title}
          </Text>
          {isProduct ? (
            <ProductAction action={action} onDone={onDismiss} />
          ) : (
            <Action action={action} onPress={onPress} />
          )}
        </View>
        {type !== 'profile' && <Picture source={image} width={widthPx(88)} height={widthPx(88)} />}
      </Pressable>
      <Touchable
        role="button"
        aria-label={`${appConstants.Dismiss}, ${title}`}
        onPress={onDismiss}
        style={styles.dismiss}
      >
        <Picture source={imageConstants.DeleteAction} width={widthPx(24)} height={widthPx(24)} />
      </Touchable>
    </ScrollView>
  );
}

const Action = ({ action, onPress }: Pick<ActionRowProps, 'action' | 'onPress'>) => (
  <CustomButton width={widthPx(107)} height={heightPx(24)} textStyles={smallLabel} onPress={onPress}>
    {action.buttonText}
  </CustomButton>
);

/** Puts the product into the cart; a moment later there is nothing left to do. */
function ProductAction({ action, onDone }: { action: RecommendedAction; onDone: () => void }) {
  const countInCart = useCartLines();
  return (
    <CartButton
      type="rAction"
      stock
      sku={action.sku ?? ''}
      count={countInCart(action.sku, false)}
      name={action.title}
      cartMainStyle={{ alignItems: 'flex-start' }}
      onUpdate={(_message, _color, count) => {
        if (count > 0) setTimeout(onDone, 2000);
      }}
    />
  );
}

const smallLabel = { fontSize: fontPx(12), lineHeight: fontPx(16) };

const rowStyles = themed((palette) =>
  StyleSheet.create({
    row: {
      width: widthPx(343),
      height: heightPx(168),
      flexGrow: 0,
      borderRadius: 14.5,
      backgroundColor: palette.Gray300,
      userSelect: 'none',
    },
    card: {
      width: widthPx(343),
      paddingHorizontal: widthPx(16),
      paddingVertical: heightPx(18),
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
    },
    heading: { ...typeScale.small, color: palette.Blue600 },
    title: {
      width: widthPx(207),
      height: heightPx(56),
      marginTop: heightPx(12),
      marginBottom: heightPx(19),
      ...typeScale.name,
      color: palette.PrimaryDarkColor,
    },
    dismiss: {
      paddingHorizontal: widthPx(24),
      justifyContent: 'center',
      borderTopRightRadius: 14.5,
      borderBottomRightRadius: 14.5,
      backgroundColor: palette.Red900,
    },
  }),
);
