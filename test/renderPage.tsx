import {
  createNavigatorFactory,
  NavigationContainer,
  StackRouter,
  useNavigationBuilder,
} from '@react-navigation/native';
import { act, configure, render } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { Text, View } from 'react-native';
import { Provider } from 'react-redux';
import { drawContentBlocks } from '../src/app/contentBlocks';
import { navigationRef } from '../src/core/navigationRef';
import { pageConstants } from '../src/core/pageConstants';
import { store } from '../src/core/store';
import { colorThemes } from '../src/shell/colorThemes';
import { stackSettings } from '../src/shell/returningRouter';
import type { PageProps, Routes } from '../src/shell/routes';
import { SheetHost } from '../src/shell/widgets/openSheet';
import { ToastHost, toastConfig } from '../src/shell/widgets/toast';

configure({ asyncUtilTimeout: 5_000 }); // a busy machine takes its time
drawContentBlocks();

/** A stack without its animations, which would go on after a test's end. */
function Stack(props: Parameters<typeof useNavigationBuilder>[1]) {
  const { state, descriptors, NavigationContent } = useNavigationBuilder(StackRouter, props);
  return (
    <NavigationContent>
      {state.routes.map(({ key }, index) => (
        <View key={key} style={{ flex: 1, display: index === state.index ? 'flex' : 'none' }}>
          {descriptors[key].render()}
        </View>
      ))}
    </NavigationContent>
  );
}
const { Navigator, Screen } = createNavigatorFactory(Stack)();
const tabs = ['MyHalwen', 'Shop', 'Perkline', 'Pharmacy', 'Cart'];

type AnyRoute = { name: string; params?: { screen?: string; params?: AnyRoute['params'] } };

/** The route that was asked for, inside the stacks named on the way to it. */
function innermost({ name, params }: AnyRoute): AnyRoute {
  return params?.screen ? innermost({ name: params.screen, params: params.params }) : { name, params };
}

/** Where the test has got to: the open route and its parameters, of whatever stack it belongs to. */
export function openRoute() {
  const route = navigationRef.getCurrentRoute();
  return route && innermost(route as AnyRoute);
}

const RouteName = ({ route }: { route: AnyRoute }) => <Text>{innermost(route).name}</Text>;

/**
 * Renders a real page with the store, the theme and a navigator. Every other route shows its own name, so that a test
 * sees where it went; under the page lies "PreviousPage".
 */
export async function renderPage<Name extends keyof Routes & string>(
  name: Name,
  Page: ComponentType<PageProps<Name>>,
  params?: Routes[Name],
) {
  const others = new Set([...Object.values(pageConstants), ...tabs, 'MedicalDetailsPage', 'PreviousPage']);
  others.delete(name);
  const view = render(
    <Provider store={store}>
      <NavigationContainer
        ref={navigationRef}
        theme={colorThemes.lightModeColor}
        initialState={{ index: 1, routes: [{ name: 'PreviousPage' }, { name, params }] }}
      >
        <Navigator UNSTABLE_router={stackSettings.UNSTABLE_router}>
          <Screen name={name} component={Page as ComponentType<object>} />
          {[...others].map((other) => (
            <Screen key={other} name={other} component={RouteName as ComponentType<object>} />
          ))}
        </Navigator>
        <SheetHost />
        <ToastHost config={toastConfig} />
      </NavigationContainer>
    </Provider>,
  );
  await act(async () => {}); // what the page does as soon as it stands
  return view;
}
