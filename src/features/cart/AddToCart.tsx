import { useEffect, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { appConstants } from '../../core/appConstants';
import { errorConstants } from '../../core/errorConstants';
import { imageConstants, type PictureSource } from '../../core/imageConstants';
import { focusIn } from '../../platform/focusIn';
import { TrackError } from '../../platform/trackError';
import { themed, usePalette } from '../../shell/colorThemes';
import { openCartPayment } from '../../shell/openPayments';
import { useAppNavigation } from '../../shell/routes';
import { heightPx, widthPx } from '../../shell/sizing';
import { typeScale } from '../../shell/typeScale';
import { useOneAtATime } from '../../shell/useOneAtATime';
import { CustomButton } from '../../shell/widgets/CustomButton';
import { withLoader } from '../../shell/widgets/openSheet';
import { LiveRegion } from '../../shell/widgets/LiveRegion';
import { Picture } from '../../shell/widgets/Picture';
import { Text } from '../../shell/widgets/Text';
import { requireSignIn } from '../../shell/widgets/requireSignIn';
import { showToast } from '../../shell/widgets/toast';
import { Touchable } from '../../shell/widgets/Touchable';
import { changeQuantity } from './changeQuantity';
import { beforeFirstAdd } from './firstAdd';
import { cartTexts } from './texts';
import { openPayment } from './useOpenPaymentOffer';

type CartButtonProps = {
  /** The product's code in its cart. */
  sku: string;
  /** What `useCartLines` says of it: the button shows that number and keeps none of its own. */
  count: number | undefined;
  /** Medicine, which has a cart of its own. */
  otcFlag?: boolean;
  /** Without it nothing can be added; what is in the cart already may still grow. */
  stock?: boolean;
  /**
   * "PDP": as wide as the product page. "Cart": on a cart's own page, which tells the outcome itself. "algolia": a round
   * button for lists. "rAction": for a recommended action, which is done with the first unit. Else a small pill.
   */
  type?: 'PDP' | 'Cart' | 'algolia' | 'rAction';
  /** On the pill, in place of the plus and "Add". */
  text?: string;
  /** The product, for whoever can't see what the button stands beside. */
  name?: string;
  /** The page covers itself with its own loader, from `loaderHandleFunction` until `onUpdate`. */
  loaderHandle?: boolean;
  loaderHandleFunction?: () => void;
  /** The outcome of each press, also of a refused one: what to say, in which colour, and the units in the cart. */
  onUpdate?: (message: string, color: string, count: number) => void;

  buttonColor?: string;
  buttonStyle?: StyleProp<ViewStyle>;
  cartMainStyle?: StyleProp<ViewStyle>;
  trackBarStyle?: StyleProp<ViewStyle>;
  iconContainerStyle?: StyleProp<ViewStyle>;
  iconSize?: number;
  textStyle?: StyleProp<TextStyle>;
};

/** Puts a product into its cart and changes how many units the cart holds. */
export function CartButton(props: CartButtonProps) {
  const { count = 0, type, cartMainStyle } = props;
  const { frame, follow } = useKeyboardPlace(count > 0);
  const makeChange = useChange(props);
  const change = async (step: 1 | -1) => follow(await makeChange(step));
  const { run } = useOneAtATime(); // "Add" pressed twice in a row adds one
  const styles = buttonStyles(usePalette());
  if (count <= 0 && type === 'Cart') return null;
  return (
    <View ref={frame} style={[styles.frame, cartMainStyle]}>
      {count <= 0 ? (
        <AddButton {...props} onPress={() => props.stock && run(() => change(1))} />
      ) : type === 'rAction' ? (
        <InCart />
      ) : (
        <Stepper {...props} count={count} change={(step) => void change(step).catch(TrackError)} />
      )}
    </View>
  );
}

/**
 * The first unit puts the stepper in the place of "Add", and the last one takes it away again: the keyboard stays there.
 * Tell `follow` how many units a press has left.
 */
function useKeyboardPlace(isInCart: boolean) {
  const frame = useRef<View>(null);
  const [awaited, setAwaited] = useState<boolean>(); // whether the stepper shall stand there
  useEffect(() => {
    if (awaited !== isInCart) return;
    setAwaited(undefined);
    focusIn(frame.current);
  }, [awaited, isInCart]);
  const follow = (left: number | undefined) =>
    setAwaited(left === undefined || left > 0 === isInCart ? undefined : left > 0);
  return { frame, follow };
}

function useChange({ sku, count, otcFlag, type, loaderHandle, loaderHandleFunction, onUpdate }: CartButtonProps) {
  const palette = usePalette();
  const navigation = useAppNavigation();

  return async (step: 1 | -1) => {
    const run = async () => {
      const outcome = await changeQuantity({ sku, otcFlag, step, shown: count });
      if (!outcome) return undefined;
      const { message, color, count: left } = outcome;
      onUpdate?.(message, palette[color], left);
      if (type === 'Cart') return left;
      const page = message === errorConstants.PaymentInProgressBasket ? await openCartPayment() : undefined;
      const wayOn = page && { actionText: cartTexts.OpenPayment, onPress: () => openPayment(navigation, page) };
      showToast({ message, bgColor: palette[color], hideTime: 10_000, isOfPage: true, ...wayOn });
      return left;
    };
    if (!(await requireSignIn())) return undefined;
    if (step > 0 && !(await beforeFirstAdd())) return undefined;
    if (loaderHandle) loaderHandleFunction?.();
    return await (loaderHandle || type === 'Cart' ? run() : withLoader(run));
  };
}

type AddButtonProps = CartButtonProps & { onPress: () => void };

function AddButton({ type, stock, otcFlag, text, name, buttonColor, buttonStyle, iconSize, onPress }: AddButtonProps) {
  const palette = usePalette();
  const styles = buttonStyles(palette);
  const label = [stock ? appConstants.AddToCart : appConstants.OutOfStock, name].filter(Boolean).join(', ');
  const plusSize = widthPx(iconSize ?? 16);
  // White is too faint on the green.
  const ink = otcFlag && stock ? palette.PrimaryDarkColor : palette.GrayWhite;

  if (type === 'PDP') {
    return (
      <CustomButton color={buttonColor} isGrey={!stock} textStyles={{ color: ink }} onPress={onPress}>
        {stock ? appConstants.AddToCart : appConstants.OutOfStock}
      </CustomButton>
    );
  }
  if (type === 'algolia') {
    const ground = !stock ? palette.Gray700 : otcFlag ? palette.Green900 : palette.PrimaryColor;
    return (
      <Touchable role="button" aria-label={label} aria-disabled={!stock} onPress={onPress} style={styles.area}>
        <View style={[styles.round, { backgroundColor: ground }]}>
          <Picture source={imageConstants.PlusAddWhite} width={plusSize} height={plusSize} color={ink} />
        </View>
      </Touchable>
    );
  }
  const ground = { backgroundColor: otcFlag ? palette.Green900 : palette.PrimaryColor };
  return (
    <Touchable role="button" aria-label={label} aria-disabled={!stock} onPress={onPress} style={styles.area}>
      <View style={[styles.pill, type === 'rAction' ? styles.wide : ground, buttonStyle]}>
        {type !== 'rAction' && !text && (
          <Picture source={imageConstants.PlusAddWhite} width={plusSize} height={plusSize} color={ink} />
        )}
        <Text numberOfLines={1} style={[styles.pillText, { color: ink }]}>
          {type === 'rAction' ? appConstants.AddToCart : text || appConstants.Add}
        </Text>
      </View>
    </Touchable>
  );
}

/** A recommended action that is done. */
function InCart() {
  const styles = buttonStyles(usePalette());
  return (
    <View style={[styles.pill, styles.wide, styles.done]}>
      <Picture source={imageConstants.Check} width={widthPx(16)} height={widthPx(16)} />
      <Text style={[styles.pillText, styles.doneText]}>{cartTexts.AddedToCart}</Text>
    </View>
  );
}

type StepperProps = CartButtonProps & { count: number; change: (step: 1 | -1) => void };

function Stepper({ count, name, change, trackBarStyle, textStyle, ...look }: StepperProps) {
  const styles = buttonStyles(usePalette());
  const named = (action: string) => [action, name].filter(Boolean).join(', ');
  return (
    <View role="group" aria-label={named(cartTexts.InCart)} style={[styles.track, trackBarStyle]}>
      <StepButton
        {...look}
        name={named(cartTexts.OneLess)}
        picture={count === 1 ? imageConstants.Delete : imageConstants.Minus}
        onPress={() => change(-1)}
      />
      <LiveRegion text={`${count}`}>
        <Text style={[styles.count, textStyle]}>{count}</Text>
      </LiveRegion>
      <StepButton
        {...look}
        name={named(cartTexts.OneMore)}
        picture={imageConstants.PlusSmall}
        onPress={() => change(1)}
      />
    </View>
  );
}

type StepButtonProps = Pick<CartButtonProps, 'iconContainerStyle' | 'iconSize'> & {
  name: string;
  picture: PictureSource;
  onPress: () => void;
};

function StepButton({ name, picture, onPress, iconContainerStyle, iconSize = 16 }: StepButtonProps) {
  const styles = buttonStyles(usePalette());
  return (
    <Touchable role="button" aria-label={name} onPress={onPress} style={styles.area}>
      <View style={[styles.step, iconContainerStyle]}>
        <Picture source={picture} width={widthPx(iconSize)} height={widthPx(iconSize)} />
      </View>
    </Touchable>
  );
}

const buttonStyles = themed((palette) => {
  const centred = { alignItems: 'center', justifyContent: 'center' } as const;
  return StyleSheet.create({
    frame: { flexShrink: 0, alignItems: 'center' },
    // Reaches beyond what is seen.
    area: { padding: 10, margin: -10 },
    pill: {
      height: heightPx(24),
      paddingHorizontal: widthPx(12),
      borderRadius: 100,
      flexDirection: 'row',
      gap: widthPx(4),
      ...centred,
    },
    pillText: { ...typeScale.pill },
    wide: { minWidth: widthPx(107), backgroundColor: palette.PrimaryColor },
    done: { backgroundColor: palette.PrimaryLighterColor },
    doneText: { color: palette.PrimaryDarkColor },
    round: { width: widthPx(32), height: widthPx(32), borderRadius: 100, ...centred },
    track: {
      width: widthPx(96),
      height: widthPx(32),
      padding: widthPx(4),
      borderRadius: 100,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      backgroundColor: palette.Gray50,
    },
    step: {
      width: widthPx(24),
      height: widthPx(24),
      borderRadius: 100,
      backgroundColor: palette.GrayWhite,
      ...centred,
    },
    count: {
      ...typeScale.markedAmount,
      textAlign: 'center',
      color: palette.PrimaryDarkColor,
    },
  });
});
