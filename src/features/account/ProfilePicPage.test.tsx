import { screen, userEvent, waitFor } from '@testing-library/react-native';
import { localBackEnd } from '../../../test/backEnd';
import { renderPage } from '../../../test/renderPage';
import { signIn } from '../../../test/signIn';
import { choosePhoto, fitted } from '../../platform/photos';
import { ProfilePicPage } from './ProfilePicPage';

jest.mock('../../platform/photos', () => ({ takePhoto: jest.fn(), choosePhoto: jest.fn(), fitted: jest.fn() }));

const update = '/updateUserProfile';
const png = Buffer.from('89504e470d0a1a0a', 'hex').toString('base64');
const press = async (name: string) => userEvent.press(await screen.findByRole('button', { name }));

async function open(name: 'thandi' | 'pieter', answer: object[] = []) {
  jest.mocked(choosePhoto).mockResolvedValue({ uri: 'file:///me.png', width: 400, height: 300 });
  jest.mocked(fitted).mockResolvedValue(png);
  const backEnd = localBackEnd();
  await signIn(name);
  await backEnd.control({ answer });
  await renderPage('ProfilePicPage', ProfilePicPage, { parameter: { profilePic: '', profileName: '' } });
  const photo = async () => (await backEnd.customer(`${name}@example.com`)).profile.barCodeImage?.url;
  return { ...backEnd, photo };
}

test('a first photo is cut to a square, sent and shown', async () => {
  const { photo } = await open('pieter');
  expect(await screen.findByText('PB')).toBeOnTheScreen();
  await press('Add a photo');
  expect(screen.queryByRole('button', { name: 'Remove Photo' })).toBeNull();
  await press('Choose photo');
  expect(await screen.findByText('Profile photo updated.')).toBeOnTheScreen();
  expect(fitted).toHaveBeenLastCalledWith(
    expect.anything(),
    expect.objectContaining({ isSquare: true, maxWidth: 330 }),
  );
  expect(await photo()).toMatch(/photos/);
  await waitFor(() => expect(screen.queryByText('PB')).toBeNull());
});

test('a photo that is removed gives way to the initials', async () => {
  const { photo } = await open('thandi');
  await press('Edit Photo');
  await press('Remove Photo');
  expect(await screen.findByText('Profile photo removed.')).toBeOnTheScreen();
  expect(await screen.findByText('TN')).toBeOnTheScreen();
  expect(await photo()).toBeUndefined();
});

test.each([
  ['refused', { json: { code: '08' } }],
  ['lost', { cut: 'before' }],
])('a photo whose removal is %s stays', async (_case, answer) => {
  const { photo } = await open('thandi', [{ path: update, ...answer }]);
  await press('Edit Photo');
  await press('Remove Photo');
  expect(await screen.findByText(/try again|failed/)).toBeOnTheScreen();
  expect(screen.getByRole('button', { name: 'Edit Photo' })).toBeOnTheScreen();
  expect(screen.queryByText('TN')).toBeNull();
  expect(await photo()).toBeTruthy();
});
