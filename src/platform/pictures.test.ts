import * as picker from 'expo-image-picker';
import { takePicture } from './pictures';

const mockResize = jest.fn();
const mockDeleted: string[] = [];
jest.mock('expo-image-picker', () => ({
  requestCameraPermissionsAsync: jest.fn(),
  launchCameraAsync: jest.fn(),
  launchImageLibraryAsync: jest.fn(),
}));
jest.mock('expo-image-manipulator', () => ({
  SaveFormat: { JPEG: 'jpeg', PNG: 'png' },
  ImageManipulator: {
    manipulate: () => ({
      resize: mockResize,
      renderAsync: async () => ({ saveAsync: async () => ({ uri: 'file:///small.jpg', base64: 'AAAA' }) }),
    }),
  },
}));
jest.mock('./files', () => ({ discard: (uri: string) => mockDeleted.push(uri) }));
const phone = jest.mocked(picker);
const photo = (size: object) =>
  ({ canceled: false, assets: [{ uri: 'file:///cache/42.heic', ...size }] }) as never;

beforeEach(() => {
  jest.clearAllMocks();
  phone.requestCameraPermissionsAsync.mockResolvedValue({ granted: false } as never);
});

test('only the camera needs the permission for the camera', async () => {
  expect(await takePicture('camera', 700)).toEqual({ kind: 'no permission' });
  expect(phone.launchCameraAsync).not.toHaveBeenCalled();

  const outcome = { fileName: 'pan card.heic', width: 500, height: 400 };
  phone.launchImageLibraryAsync.mockResolvedValue(photo(outcome));
  expect(await takePicture('gallery', 700)).toEqual({
    kind: 'taken',
    picture: { data: 'AAAA', fileName: 'pan card.jpg', type: 'image/jpeg' },
  });
  expect(mockDeleted).toEqual(['file:///cache/42.heic', 'file:///small.jpg']);
  expect(mockResize).not.toHaveBeenCalled();
});

test.each([
  [{ width: 4000, height: 3000 }, { width: 1500 }],
  [{ width: 3000, height: 4000 }, { height: 1500 }],
])('the longer side of %j is brought down to the limit', async (size, resized) => {
  phone.launchImageLibraryAsync.mockResolvedValue(photo(size));
  await takePicture('gallery', 1500);
  expect(mockResize).toHaveBeenCalledWith(resized);
});

test('a gallery that was left without a choice, and one that breaks off', async () => {
  phone.launchImageLibraryAsync.mockResolvedValueOnce({ canceled: true, assets: null });
  expect(await takePicture('gallery', 700)).toEqual({ kind: 'cancelled' });
  phone.launchImageLibraryAsync.mockRejectedValueOnce(new Error('No room left'));
  expect(await takePicture('gallery', 700)).toEqual({ kind: 'failed', message: 'No room left' });
});
