import { type ParamListBase, StackActions, type TabNavigationState, useIsFocused } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { memo, useEffect, useState } from 'react';
import { Platform, Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useSelector } from 'react-redux';
import { imageConstants } from '../core/imageConstants';
import type { AppState } from '../core/store';
import { afterFrame } from '../platform/afterFrame';
import { TrackError } from '../platform/trackError';
import { openCart, readCarts, unreadCarts } from '../shell/cartState';
import { themed, usePalette } from '../shell/colorThemes';
import type { Routes } from '../shell/routes';
import { heightPx, widthPx } from '../shell/sizing';
import { typeScale } from '../shell/typeScale';
import { useKeyboardShown } from '../shell/useKeyboardShown';
import { useKeptClear } from '../shell/widgets/keptClear';
import { Picture } from '../shell/widgets/Picture';
import { Text } from '../shell/widgets/Text';
import type { TabRoutes } from './routes';

const icons = {
  MyHalwen: { resting: 'Home', chosen: 'HomeActive' },
  Shop: { resting: 'Search', chosen: 'SearchActive' },
  Pharmacy: { resting: 'PlusCircle', chosen: 'PlusCircleActive' },
  Cart: { resting: 'Cart', chosen: 'CartActive' },
} as const;

const isAndroid = Platform.OS === 'android';
const barHeight = heightPx(isAndroid ? 55 : 80);

type TabBarProps = {
  state: TabNavigationState<ParamListBase>;
  navigation: Pick<NativeStackNavigationProp<Routes>, 'navigate' | 'dispatch'>;
};

export function TabBar({ state, navigation }: TabBarProps) {
  const { cartCount, cartRedirection } = useCarts(state);
  const isKeyboardShown = useKeyboardShown();
  const { bottom } = useSafeAreaInsets();
  const styles = barStyles(usePalette());
  const bar = useKeptClear();
  if (isKeyboardShown) return null;

  return (
    <View
      ref={bar}
      role="tablist"
      style={[styles.bar, isAndroid && { minHeight: barHeight + bottom, paddingBottom: bottom }]}
    >
      {state.routes.map((route, index) => {
        const name = route.name as keyof TabRoutes;
        const isCart = name === 'Cart';
        return (
          <TabButton
            key={route.key}
            name={name}
            isChosen={state.index === index}
            count={isCart ? cartCount : 0}
            stack={route.state?.key}
            cartRedirection={isCart ? cartRedirection : undefined}
            navigation={navigation}
          />
        );
      })}
    </View>
  );
}

type TabButtonProps = Pick<TabBarProps, 'navigation'> &
  Pick<ReturnType<typeof useCarts>, 'cartRedirection'> & {
    name: keyof TabRoutes;
    isChosen: boolean;
    count: number;
    /** The stack that the tab holds; none before its first visit. */
    stack?: string;
  };

/** A tap draws only the two tabs anew that change. */
const TabButton = memo(({ name, isChosen, count, stack, cartRedirection, navigation }: TabButtonProps) => {
  const styles = barStyles(usePalette());
  const press = () => {
    if (name === 'Cart') openCart(navigation, cartRedirection);
    else if (!isChosen) navigation.navigate(name);
    else if (stack) navigation.dispatch({ ...StackActions.popToTop(), target: stack });
  };
  return (
    <Pressable
      role="tab"
      aria-selected={isChosen}
      aria-label={count > 0 ? `${name}, ${count}` : name}
      onPress={press}
      style={styles.tab}
    >
      <TabIcon name={name} isChosen={isChosen} count={count} />
      <Text style={[styles.label, isChosen && styles.chosen]}>{name}</Text>
    </Pressable>
  );
});

function TabIcon({ name, isChosen, count }: { name: keyof TabRoutes; isChosen: boolean; count: number }) {
  const styles = barStyles(usePalette());
  const card = useKeptClear();
  if (name === 'Perkline') {
    return (
      <View ref={card} style={styles.card}>
        <Picture source={imageConstants.PerklineGraphics} width={widthPx(100)} height={heightPx(70)} />
      </View>
    );
  }
  const { resting, chosen } = icons[name];
  return (
    <View style={styles.icon}>
      {/* Both stand ready: a tap has no drawing to wait for. */}
      <Picture
        source={imageConstants[resting]}
        width={widthPx(25)}
        height={widthPx(25)}
        style={isChosen && styles.hidden}
      />
      <Picture
        source={imageConstants[chosen]}
        width={widthPx(27)}
        height={widthPx(27)}
        style={!isChosen && styles.hidden}
      />
      {count > 0 && (
        <View style={styles.bubble}>
          <Text style={styles.count}>{count}</Text>
        </View>
      )}
    </View>
  );
}

/** What the carts hold and where a press on "Cart" leads; read anew on every move while the bar shows. */
function useCarts(tabs: TabBarProps['state']) {
  const [carts, setCarts] = useState(unreadCarts);
  const isShown = useIsFocused();
  const cartSignal = useSelector((state: AppState) => state.cartItem);

  // biome-ignore lint/correctness/useExhaustiveDependencies: the signal and the tabs' state only ask for another look
  useEffect(() => {
    if (!isShown) return;
    let isLatest = true;
    afterFrame()
      .then(() => readCarts({ onlyFound: false }))
      .then((read) => isLatest && setCarts((shown) => ({ ...shown, ...read })), TrackError);
    return () => {
      isLatest = false;
    };
  }, [isShown, cartSignal, tabs]);

  return carts;
}

const barStyles = themed((palette) =>
  StyleSheet.create({
    bar: {
      flexDirection: 'row',
      minHeight: barHeight,
      borderTopWidth: 1,
      borderColor: palette.Line,
      backgroundColor: palette.GrayWhite,
      boxShadow: '0px -4px 16px rgba(0,50,104,0.06)',
    },
    tab: {
      flex: 1,
      alignItems: 'center',
      justifyContent: 'flex-end',
      paddingBottom: heightPx(isAndroid ? 4 : 26),
    },
    icon: { height: widthPx(27), justifyContent: 'center', marginBottom: heightPx(isAndroid ? 0 : 8) },
    hidden: { display: 'none' },
    card: { position: 'absolute', bottom: heightPx(isAndroid ? 20 : 44) },
    bubble: {
      position: 'absolute',
      top: 0,
      left: widthPx(16), // a long count grows away from the cart
      minWidth: widthPx(16),
      paddingHorizontal: 1,
      height: widthPx(16),
      borderRadius: widthPx(8),
      borderWidth: widthPx(2),
      borderColor: palette.GrayWhite,
      backgroundColor: palette.Red800,
      alignItems: 'center',
      justifyContent: 'center',
    },
    count: {
      fontFamily: 'Roboto-Medium',
      fontSize: widthPx(10),
      lineHeight: widthPx(12),
      color: palette.GrayWhite,
    },
    label: { ...typeScale.pill, color: palette.Gray600 },
    chosen: { color: palette.PrimaryDarkColor },
  }),
);
