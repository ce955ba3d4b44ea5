import { act, renderHook, waitFor } from '@testing-library/react-native';
import { uploadImage } from '@/core/api/uploadApi';
import { takePicture } from '@/platform/pictures';
import { showToast } from '@/platform/toast';
import { usePicture } from './usePicture';

jest.mock('@/core/api/uploadApi', () => ({ uploadImage: jest.fn() }));
jest.mock('@/platform/pictures', () => ({ takePicture: jest.fn() }));
jest.mock('@/platform/toast', () => ({ showToast: jest.fn() }));

const picture = { data: 'AAAA', fileName: 'pan.jpg', type: 'image/jpeg' };
const taken = { kind: 'taken', picture } as const;
beforeEach(() => jest.clearAllMocks());

test('an upload that failed keeps the picture and can be tried again', async () => {
  jest.mocked(takePicture).mockResolvedValue(taken);
  let breakOff = () => {};
  const brokenOff = new Promise<void>((resolve) => {
    breakOff = resolve;
  });
  jest
    .mocked(uploadImage)
    .mockImplementationOnce(() => brokenOff.then(() => ({ ok: false, failure: { kind: 'no answer' } })))
    .mockResolvedValueOnce({ ok: true, status: 200, data: { url: 'https://pictures.example/pan.jpg' } });
  const onUploaded = jest.fn();
  const { result } = renderHook(() => usePicture({ maxSize: 1500, onUploaded }));

  await act(() => result.current.take(true));
  expect(takePicture).toHaveBeenCalledWith('gallery', 1500);
  expect(result.current.upload.kind).toBe('uploading');
  breakOff();
  await waitFor(() => expect(result.current.upload).toEqual({ kind: 'failed', picture }));
  expect(showToast).toHaveBeenCalledTimes(1);
  expect(onUploaded).not.toHaveBeenCalled();

  act(() => result.current.retry());
  await waitFor(() => expect(result.current.upload.kind).toBe('none'));
  expect(onUploaded).toHaveBeenCalledWith('https://pictures.example/pan.jpg', picture);
});

test.each([
  ['a cancelled camera says nothing', { kind: 'cancelled' }, 0],
  ['a refused camera is told', { kind: 'no permission' }, 1],
  ['a camera that fails is told', { kind: 'failed', message: 'No camera' }, 1],
] as const)('%s, and nothing is uploaded', async (_, outcome, toasts) => {
  jest.mocked(takePicture).mockResolvedValue(outcome);
  const { result } = renderHook(() => usePicture({ onUploaded: jest.fn() }));
  await act(() => result.current.take(false));
  expect(showToast).toHaveBeenCalledTimes(toasts);
  expect(uploadImage).not.toHaveBeenCalled();
  expect(result.current.upload.kind).toBe('none');
});
