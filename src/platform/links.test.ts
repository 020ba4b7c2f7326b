import { Linking } from 'react-native';
import { openLink } from './links';

test.each([
  ['https://halwen.example/terms', true],
  ['tel:0860123456', true],
  ['geo:-33.9,18.4?q=Halwen', true],
  ['javascript:alert(1)', false],
  ['data:text/html,<script>', false],
  ['file:///etc/passwd', false],
])('%s', async (url, isOpened) => {
  const open = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  await openLink(url).catch(() => {});
  expect(open.mock.calls).toEqual(isOpened ? [[url]] : []);
  open.mockRestore();
});
