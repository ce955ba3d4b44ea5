import { readBase64, sizeOf } from '@/platform/files';
import { showToast } from '@/platform/toast';
import { mayPickVideo, pickVideo } from './pickVideo';

jest.mock('@/platform/files');
jest.mock('@/platform/toast');
jest.mock('expo-image-picker', () => ({
  getCameraPermissionsAsync: async () => ({ granted: false }),
  requestCameraPermissionsAsync: jest.fn(),
  getMediaLibraryPermissionsAsync: async () => ({ granted: false }),
  requestMediaLibraryPermissionsAsync: async () => ({ granted: false }),
  launchImageLibraryAsync: jest.fn(),
}));

const picker = jest.requireMock('expo-image-picker');
const MOST_BYTES = 10_485_760;
const showDialog = jest.fn();

/** Android gives the duration in milliseconds, and doesn't always give the file size. */
function choose(duration: number | null, fileSize: number | null) {
  const video = {
    uri: 'file:///cache/1.mp4',
    fileName: 'tour.mp4',
    mimeType: 'video/mp4',
    duration,
    fileSize,
  };
  picker.launchImageLibraryAsync.mockResolvedValue({ canceled: false, assets: [video] });
  return pickVideo('gallery', showDialog);
}

beforeEach(() => {
  jest.clearAllMocks();
  jest.mocked(readBase64).mockResolvedValue('QUJD');
  jest.mocked(sizeOf).mockResolvedValue(MOST_BYTES + 1);
});

test.each([
  [15_000, MOST_BYTES],
  [60_040, 1],
  [null, 1],
])('a video of %s ms and %s bytes is taken', async (duration, bytes) => {
  expect(await choose(duration, bytes)).toEqual({ data: 'QUJD', fileName: 'tour.mp4', type: 'video/mp4' });
});

test.each([
  [300, 1, 'too short'],
  [14_000, 1, 'too short'],
  [61_000, 1, 'too long'],
  [20_000, MOST_BYTES + 1, '10 MB'],
  [20_000, null, '10 MB'],
])('a video of %s ms and %s bytes is refused unread: %s', async (duration, bytes, reason) => {
  expect(await choose(duration, bytes)).toBeNull();
  expect(showDialog).toHaveBeenCalledWith('Video Not Uploaded', expect.stringContaining(reason));
  expect(readBase64).not.toHaveBeenCalled();
});

test('a video that cannot be read is an error, and is not handed over', async () => {
  jest.mocked(readBase64).mockResolvedValue(null);
  expect(await choose(20_000, 1)).toBeNull();
  expect(showToast).toHaveBeenCalledTimes(1);
});

test('a permission is asked for, and a refusal tells how to give it by hand', async () => {
  const request = picker.requestCameraPermissionsAsync;
  request.mockResolvedValueOnce({ granted: true }).mockResolvedValueOnce({ granted: false });
  expect(await mayPickVideo('camera', showDialog)).toBe(true);
  expect(await mayPickVideo('camera', showDialog)).toBe(false);
  expect(await mayPickVideo('gallery', showDialog)).toBe(false);
  expect(showDialog.mock.calls).toEqual([
    ['Allow Permissions Manually', expect.stringContaining('5. Tap Camera.')],
    ['Allow Permissions Manually', expect.stringContaining('5. Tap Storage.')],
  ]);
});
