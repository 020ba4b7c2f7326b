import { ThemeProvider } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { DeviceEventEmitter, FlatList, ScrollView, StyleSheet, View } from 'react-native';
import { colorThemes } from '../colorThemes';
import { PageScroll, scrollPage } from './PageScroll';
import { Text } from './Text';
import { ToastMessage } from './ToastMessage';

const last = <Text>The last control</Text>;

/** How far the page goes on below it. */
const room = () => {
  const end = screen.UNSAFE_getByType(ScrollView).findAllByType(View).at(-1);
  return StyleSheet.flatten(end?.props.style)?.height ?? 0;
};

test.each([
  ['a page', <PageScroll key="page">{last}</PageScroll>],
  ['a list', <FlatList key="list" renderScrollComponent={scrollPage} data={[1]} renderItem={() => last} />],
])('%s goes on below its last control for as long as a message covers that', async (_case, page) => {
  const show = (visible: boolean) => (
    <ThemeProvider value={colorThemes.lightModeColor}>
      {page}
      <ToastMessage visible={visible} message="Meter renamed." onDismiss={() => {}} />
    </ThemeProvider>
  );
  await render(show(true));
  await fireEvent(screen.getByText('Meter renamed.'), 'layout', { nativeEvent: { layout: { height: 60 } } });
  expect(room()).toBeGreaterThan(60);
  await screen.rerender(show(false));
  expect(room()).toBe(0);
});

test('a page can be scrolled out from under the keyboard, also one that opens while that stands', async () => {
  const keyboard = async (change: 'Show' | 'Hide') => {
    await act(() => DeviceEventEmitter.emit(`keyboardDid${change}`, { endCoordinates: { height: 300 } }));
  };
  await keyboard('Show');
  await render(<PageScroll>{last}</PageScroll>);
  expect(room()).toBe(300);
  await keyboard('Hide');
  expect(room()).toBe(0);
});
