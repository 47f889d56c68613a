import { ImageManipulator } from 'expo-image-manipulator';
import * as ImagePicker from 'expo-image-picker';

import { newestInCache } from './files';
import { downscale, pickImage, takeLostPicture } from './pick-image';

const resize = jest.fn();
const saveAsync = jest.fn(async () => ({ uri: 'file:///saved.jpg' }));

jest.mock('expo-image', () => ({ Image: { loadAsync: async (uri: string) => uri } }));
jest.mock('./files');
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

test('a camera that may not store its picture was refused, and did not fail', async () => {
  picker.requestCameraPermissionsAsync.mockResolvedValue({ granted: true } as never);
  picker.launchCameraAsync.mockRejectedValueOnce({ code: 'ERR_USER_REJECTED_PERMISSIONS' });
  expect(await pickImage('camera', 'photo')).toEqual({ denied: true });
  picker.launchCameraAsync.mockRejectedValueOnce(new Error('No camera'));
  await expect(pickImage('camera', 'photo')).rejects.toThrow('No camera');
});

test('a picture is found again that the phone could not note before it ended the app', async () => {
  picker.getPendingResultAsync.mockResolvedValue(null);
  jest.mocked(newestInCache).mockResolvedValue('file:///cache/ImagePicker/1.jpg');
  expect(await takeLostPicture('photo', 17)).toMatchObject({ name: 'photo.jpg' });
  expect(newestInCache).toHaveBeenCalledWith('ImagePicker', 17, expect.any(Number));
});
