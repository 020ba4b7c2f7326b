import {
  createNavigatorFactory,
  DrawerActions,
  type DrawerNavigationState,
  DrawerRouter,
  type ParamListBase,
  useNavigationBuilder,
} from '@react-navigation/native';
import { type ReactNode, type RefObject, useCallback, useEffect, useRef, useState } from 'react';
import { Animated, Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { appConstants } from '../core/appConstants';
import { imageConstants } from '../core/imageConstants';
import { pageConstants } from '../core/pageConstants';
import { useBackKey } from '../platform/backKey';
import { holdFocus } from '../platform/heldFocus';
import { quietMoment } from '../platform/quietMoment';
import { area } from '../shell/area';
import { usePalette } from '../shell/colorThemes';
import { FaultGuard } from '../shell/FaultGuard';
import { guardPage } from '../shell/guardPage';
import { IconButton } from '../shell/header/HeaderButtons';
import { heightPx, widthPx } from '../shell/sizing';
import { PageFailure } from '../shell/widgets/PageFailure';
import { gently } from '../shell/widgets/useEntrance';
import { BottomTab } from './BottomTab';
import { DrawerStatusContext } from './drawerStatus';
import { pageOf } from './pages';

const BurgerMenuPage = area(async () => (await import('./BurgerMenuPage')).BurgerMenuPage);

const drawerWidth = widthPx(335);

/**
 * Keeps what Back leads to, and lays the menu over the page in front. A stack that was left is torn down, or the next
 * visit would have the pages of the last one beneath it.
 */
function PagesAndMenu(props: Parameters<typeof useNavigationBuilder>[1]) {
  const builder = useNavigationBuilder(DrawerRouter, { ...props, defaultStatus: 'closed' });
  const { descriptors, navigation, NavigationContent } = builder;
  const state = builder.state as DrawerNavigationState<ParamListBase>;
  const front = state.routes[state.index].key;
  const kept = state.history.map((visit) => visit.type === 'route' && visit.key);
  const isOpen = state.history.some(({ type }) => type === 'drawer');
  const pagesBeneath = useRef<View>(null);
  // The closed drawer holds its menu already. That must not keep the first tab waiting, nor whoever opens it.
  const [hasMenu, setHasMenu] = useState(false);
  if (isOpen && !hasMenu) setHasMenu(true);
  useEffect(() => {
    quietMoment().then(() => setHasMenu(true));
  }, []);
  const close = useCallback(() => navigation.dispatch(DrawerActions.closeDrawer()), [navigation]);

  return (
    <NavigationContent>
      <View ref={pagesBeneath} style={styles.page} aria-hidden={isOpen}>
        {state.routes.map(
          ({ key }) =>
            kept.includes(key) && (
              <View key={key} style={key === front ? styles.page : styles.hidden}>
                {descriptors[key].render()}
              </View>
            ),
        )}
      </View>
      <Menu isOpen={isOpen} close={close} beneath={pagesBeneath}>
        <DrawerStatusContext value={isOpen ? 'open' : 'closed'}>
          <FaultGuard instead={(retry) => isOpen && <FailedMenu retry={retry} close={close} />} again={[isOpen]}>
            {hasMenu && <BurgerMenuPage navigation={navigation} />}
          </FaultGuard>
        </DrawerStatusContext>
      </Menu>
    </NavigationContent>
  );
}

function FailedMenu({ retry, close }: { retry: () => void; close: () => void }) {
  const { top } = useSafeAreaInsets();
  return (
    <>
      <View style={[styles.bar, { marginTop: top }]}>
        <IconButton name={appConstants.Close} picture={imageConstants.Close} onPress={close} />
      </View>
      <PageFailure onPress={retry} />
    </>
  );
}

type MenuProps = { isOpen: boolean; close: () => void; beneath: RefObject<View | null>; children: ReactNode };

function Menu({ isOpen, close, beneath, children }: MenuProps) {
  const [drawn] = useState(() => new Animated.Value(0));
  const [isInSight, setIsInSight] = useState(false);
  const panel = useRef<View>(null);
  const { PrimaryBG } = usePalette();
  if (isOpen && !isInSight) setIsInSight(true);

  useEffect(() => {
    const move = Animated.timing(drawn, { toValue: isOpen ? 1 : 0, ...gently() });
    move.start(({ finished }) => finished && setIsInSight(isOpen));
    return () => move.stop();
  }, [isOpen, drawn]);

  useEffect(() => (isOpen ? holdFocus(panel.current, beneath.current) : undefined), [isOpen, beneath]);

  const answerBackKey = useCallback(() => {
    if (isOpen) close();
    return isOpen;
  }, [isOpen, close]);
  useBackKey(answerBackKey);

  const left = drawn.interpolate({ inputRange: [0, 1], outputRange: [-drawerWidth, 0] });
  const closeByKey = { onKeyDown: ({ key }: { key: string }) => key === 'Escape' && close() } as object;
  return (
    <View {...closeByKey} style={[StyleSheet.absoluteFill, !isInSight && styles.hidden]}>
      <Animated.View style={[StyleSheet.absoluteFill, styles.shade, { opacity: drawn }]}>
        <Pressable aria-hidden tabIndex={-1} onPress={close} style={styles.page} />
      </Animated.View>
      <Animated.View style={[styles.menu, { transform: [{ translateX: left }] }]}>
        <View ref={panel} tabIndex={-1} style={[styles.page, { backgroundColor: PrimaryBG }]}>
          {children}
        </View>
      </Animated.View>
    </View>
  );
}

const Drawer = createNavigatorFactory(PagesAndMenu)();

/** The signed-in app: the tab bar, and the stacks that take its place when a tab's screen opens them. */
export function DrawerNavigator() {
  return (
    <Drawer.Navigator screenLayout={guardPage}>
      <Drawer.Screen name={pageConstants.BottomTab} component={BottomTab} />
      <Drawer.Screen name={pageConstants.ShoppingNavigator} component={pageOf('ShoppingNavigator')} />
      <Drawer.Screen name={pageConstants.AccountNavigator} component={pageOf('AccountNavigator')} />
      <Drawer.Screen name={pageConstants.CartNavigator} component={pageOf('CartNavigator')} />
    </Drawer.Navigator>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  hidden: { display: 'none' },
  shade: { backgroundColor: 'rgba(0, 0, 0, 0.5)' },
  menu: { position: 'absolute', top: 0, bottom: 0, left: 0, width: drawerWidth },
  bar: { minHeight: heightPx(56), paddingHorizontal: widthPx(16), alignItems: 'flex-end', justifyContent: 'center' },
});
