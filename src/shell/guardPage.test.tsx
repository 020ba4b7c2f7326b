import { NavigationContainer } from '@react-navigation/native';
import { act, render, screen, userEvent } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { backEndAnswers } from '../../test/backEnd';
import { navigationRef } from '../core/navigationRef';
import { area } from './area';
import { colorThemes } from './colorThemes';
import { stackSettings } from './returningRouter';
import type { Routes } from './routes';
import { createStackNavigator } from './stack';
import { Text } from './widgets/Text';

const Stack = createStackNavigator<Routes>();

/** Opens the page above another one. */
async function openAbove(Page: ComponentType<object>) {
  backEndAnswers({});
  jest.spyOn(console, 'error').mockImplementation(() => {}); // React's own report
  render(
    <NavigationContainer ref={navigationRef} theme={colorThemes.lightModeColor}>
      <Stack.Navigator {...stackSettings}>
        <Stack.Screen name="MyListPage">{() => <Text>My lists</Text>}</Stack.Screen>
        <Stack.Screen name="MyFavoritesPage" component={Page} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  await act(async () => navigationRef.navigate('MyFavoritesPage'));
}

afterEach(() => jest.restoreAllMocks());

test('a page that fails costs that page alone, and can be tried again', async () => {
  let price: string | null = null;
  await openAbove(() => <Text>{(price as string).trim()}</Text>);
  expect(screen.getByText('Something went wrong!')).toBeOnTheScreen();

  await userEvent.press(screen.getByRole('button', { name: 'Back' }));
  expect(screen.getByText('My lists')).toBeOnTheScreen();

  await act(async () => navigationRef.navigate('MyFavoritesPage'));
  price = ' R 12.00 ';
  await userEvent.press(screen.getByRole('button', { name: 'Retry' }));
  expect(screen.getByText('R 12.00')).toBeOnTheScreen();
});

test('code that can’t be loaded is asked for again', async () => {
  const load = jest.fn().mockRejectedValueOnce(new TypeError('Loading failed'));
  load.mockResolvedValue(() => <Text>Favourites</Text>);
  await openAbove(area(load));
  await userEvent.press(await screen.findByRole('button', { name: 'Retry' }));
  expect(await screen.findByText('Favourites')).toBeOnTheScreen();
});
