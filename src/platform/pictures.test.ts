import * as picker from 'expo-image-picker';
import { takePicture } from './pictures';

const mockManipulate = jest.fn();
const mockSaved = { uri: 'file:///small.jpg', base64: 'AAAA' };
const mockDeleted: string[] = [];
jest.mock('expo-image-picker', () => ({
  requestCameraPermissionsAsync: jest.fn(),
  launchCameraAsync: jest.fn(),
  launchImageLibraryAsync: jest.fn(),
}));
jest.mock('expo-image-manipulator', () => ({
  SaveFormat: { JPEG: 'jpeg', PNG: 'png' },
  ImageManipulator: {
    manipulate: (...given: unknown[]) => mockManipulate(...given),
  },
}));
jest.mock('./files', () => ({ discard: (uri: string) => mockDeleted.push(uri) }));
const phone = jest.mocked(picker);
const photo = { canceled: false, assets: [{ uri: 'file:///cache/42.heic', fileName: 'pan card.heic' }] };

beforeEach(() => {
  jest.clearAllMocks();
  mockDeleted.length = 0;
  mockManipulate.mockReturnValue({ renderAsync: async () => ({ saveAsync: async () => mockSaved }) });
  phone.requestCameraPermissionsAsync.mockResolvedValue({ granted: false } as never);
});

test('only the camera needs the permission for the camera', async () => {
  expect(await takePicture('camera', 700)).toEqual({ kind: 'no permission' });
  expect(phone.launchCameraAsync).not.toHaveBeenCalled();

  phone.launchImageLibraryAsync.mockResolvedValue(photo as never);
  expect(await takePicture('gallery', 700)).toEqual({
    kind: 'taken',
    picture: { data: 'AAAA', fileName: 'pan card.jpg', type: 'image/jpeg' },
  });
  expect(mockDeleted).toEqual(['file:///small.jpg', 'file:///cache/42.heic']);
});

test('a photo is never decoded in its full size, and not left behind when there is no memory for it', async () => {
  phone.launchImageLibraryAsync.mockResolvedValue(photo as never);
  mockManipulate.mockReturnValue({ renderAsync: () => Promise.reject(new Error('Out of memory')) });
  expect(await takePicture('gallery', 1500)).toEqual({ kind: 'failed', message: 'Out of memory' });
  expect(mockManipulate).toHaveBeenCalledWith('file:///cache/42.heic', { maxWidth: 1500, maxHeight: 1500 });
  expect(mockDeleted).toEqual(['file:///cache/42.heic']);
});

test('a gallery that was left without a choice, and one that breaks off', async () => {
  phone.launchImageLibraryAsync.mockResolvedValueOnce({ canceled: true, assets: null });
  expect(await takePicture('gallery', 700)).toEqual({ kind: 'cancelled' });
  phone.launchImageLibraryAsync.mockRejectedValueOnce(new Error('No room left'));
  expect(await takePicture('gallery', 700)).toEqual({ kind: 'failed', message: 'No room left' });
});
