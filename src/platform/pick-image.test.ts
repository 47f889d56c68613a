import { ImageManipulator } from 'expo-image-manipulator';
import * as ImagePicker from 'expo-image-picker';

import { downscale, pickImage } from './pick-image';

const resize = jest.fn();
const saveAsync = jest.fn(async () => ({ uri: 'file:///saved.jpg' }));

jest.mock('expo-image-picker');
jest.mock('expo-image-manipulator', () => ({
  ImageManipulator: { manipulate: jest.fn() },
  SaveFormat: { JPEG: 'jpeg' },
}));

const picker = jest.mocked(ImagePicker);

beforeEach(() => {
  jest.clearAllMocks();
  const image = { resize, release: () => {}, renderAsync: async () => ({ saveAsync, release: () => {} }) };
  jest.mocked(ImageManipulator.manipulate).mockReturnValue(image as never);
});

test.each([
  ['photo', 4000, 1200],
  ['photo', 900, null],
  ['document', 1800, null],
  ['document', undefined, 1800],
] as const)('a %s %s wide is scaled to %s', async (kind, width, scaledTo) => {
  const file = await downscale('content://any/IMG_1.png', kind, width);
  expect(file).toEqual({ uri: 'file:///saved.jpg', name: `${kind}.jpg`, type: 'image/jpeg' });
  expect(resize.mock.calls).toEqual(scaledTo ? [[{ width: scaledTo }]] : []);
});

test('a refused camera is not opened, and a picker that is left gives nothing', async () => {
  picker.requestCameraPermissionsAsync.mockResolvedValue({ granted: false } as never);
  expect(await pickImage('camera', 'photo')).toEqual({ denied: true });
  expect(picker.launchCameraAsync).not.toHaveBeenCalled();

  picker.requestMediaLibraryPermissionsAsync.mockResolvedValue({ granted: true } as never);
  picker.launchImageLibraryAsync.mockResolvedValue({ canceled: true, assets: null });
  expect(await pickImage('library', 'photo')).toBeNull();
});
