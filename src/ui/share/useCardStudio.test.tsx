import { act, render } from '@testing-library/react-native';
import { View } from 'react-native';
import { uploadImage } from '@/core/api/uploadApi';
import { captureView } from '@/platform/capture';
import { readBase64 } from '@/platform/files';
import { useCardStudio } from './useCardStudio';

jest.mock('@/core/api/uploadApi');
jest.mock('@/platform/capture', () => ({ captureView: jest.fn(async () => 'file:///card.png') }));
jest.mock('@/platform/files', () => ({ readBase64: jest.fn(async () => 'UE5H') }));

let cards: ReturnType<typeof useCardStudio>;
const keep = (latest: typeof cards) => {
  cards = latest;
};

function Page() {
  const latest = useCardStudio();
  keep(latest);
  return <View>{latest.studio}</View>;
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const url = 'https://pictures.example/poster.png';
const refusal = { ok: false, failure: { kind: 'refused', status: 500, body: null } } as const;

test.each([
  ['nothing', () => {}, url],
  ['its capture', () => jest.mocked(captureView).mockResolvedValueOnce(null), null],
  ['its file', () => jest.mocked(readBase64).mockResolvedValueOnce(null), null],
  ['its upload', () => jest.mocked(uploadImage).mockResolvedValueOnce(refusal), null],
])('when %s fails of the first card, the second is still uploaded', async (_, fail, first) => {
  jest.mocked(uploadImage).mockReset().mockResolvedValue({ ok: true, status: 200, data: { url } });
  fail();
  render(<Page />);
  const addresses: (string | null)[] = [];
  async function uploadBoth() {
    addresses.push(await cards.captureAndUpload(<View />));
    addresses.push(await cards.captureAndUpload(<View />));
  }
  await act(async () => void uploadBoth());
  await act(() => jest.advanceTimersByTimeAsync(500));
  await act(() => jest.advanceTimersByTimeAsync(500));
  expect(addresses).toEqual([first, url]);
  expect(jest.mocked(uploadImage).mock.lastCall).toContainEqual({
    data: 'UE5H',
    fileName: 'image.png',
    type: 'image/png',
  });
});
