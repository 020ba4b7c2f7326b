import { fitted } from './photos';

const mockFiles = new Set<string>();
const mockSave = jest.fn();

jest.mock('expo-file-system', () => ({
  Paths: { cache: 'file:///cache' },
  File: function File(uri: string) {
    return { exists: mockFiles.has(uri), delete: () => mockFiles.delete(uri) };
  },
  Directory: function Directory(...path: string[]) {
    const held = [...mockFiles].filter((uri) => uri.startsWith(`${path.join('/')}/`));
    return { exists: held.length > 0, delete: () => held.forEach((uri) => void mockFiles.delete(uri)) };
  },
}));
jest.mock('expo-image-manipulator', () => ({
  SaveFormat: { JPEG: 'jpeg' },
  ImageManipulator: { manipulate: () => ({ resize() {}, renderAsync: async () => ({ saveAsync: mockSave }) }) },
}));

const taken = { uri: 'file:///cache/camera.jpg', width: 3000, height: 4000 };
const read = () => fitted(taken, { maxWidth: 850, maxHeight: 1250 });

beforeEach(() => {
  mockFiles.clear();
  mockFiles.add(taken.uri);
  mockFiles.add('file:///cache/ImagePicker/cut.jpg'); // nobody is told of it
});

test('no copy of a prescription stays on the phone', async () => {
  mockSave.mockImplementation(async () => {
    mockFiles.add('file:///cache/fitted.jpg');
    return { uri: 'file:///cache/fitted.jpg', base64: 'data:image/jpeg;base64,photo' };
  });
  expect(await read()).toBe('photo');
  expect(mockFiles.size).toBe(0);
});

test('nor does one that could not be read', async () => {
  mockSave.mockRejectedValue(new Error('No picture'));
  await expect(read()).rejects.toThrow('No picture');
  expect(mockFiles.size).toBe(0);
});
