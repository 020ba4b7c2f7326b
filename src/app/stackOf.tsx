import { stackSettings } from '../shell/returningRouter';
import type { Routes } from '../shell/routes';
import { createStackNavigator } from '../shell/stack';
import { pageOf } from './pages';
import { stacks } from './stacks';

const Stack = createStackNavigator<Routes>();

/** The stack of that name with all its screens. */
export const stackOf = (name: keyof typeof stacks) => () => (
  <Stack.Navigator {...stackSettings} initialRouteName={stacks[name][0]}>
    {stacks[name].map((screen) => (
      <Stack.Screen key={screen} name={screen} component={pageOf(screen)} />
    ))}
  </Stack.Navigator>
);
