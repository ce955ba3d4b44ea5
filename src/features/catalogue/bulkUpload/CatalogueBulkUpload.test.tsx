import { screen, userEvent, waitFor } from '@testing-library/react-native';
// biome-ignore lint/correctness/useReactNativePlatformComponents: the phone's half is tested
import { PermissionsAndroid, Platform } from 'react-native';
import { updateState } from '@/core/state/actions';
import { stateStore } from '@/core/state/store';
import { stringsTable } from '@/core/texts';
import { showToast } from '@/platform/toast';
import { renderInApp } from '@/ui/testing';
import { CatalogueBulkUpload } from './CatalogueBulkUpload';
import { downloadFile } from './downloadFile';

const mockFetch = jest.fn();
jest.mock('@/platform/toast');
jest.mock('react-native-blob-util', () => ({
  __esModule: true,
  default: {
    fs: { dirs: { LegacyDownloadDir: '/sdcard/Download' } },
    config: ({ addAndroidDownloads }: { addAndroidDownloads: object }) => ({
      fetch: () => mockFetch(addAndroidDownloads),
    }),
  },
}));

const SHEET = 'https://files.example/sample_file.csv';

function phone(version: number, answer: 'granted' | 'denied' | 'never_ask_again') {
  jest.spyOn(Platform, 'Version', 'get').mockReturnValue(version);
  jest.spyOn(PermissionsAndroid, 'request').mockResolvedValue(answer);
  jest.spyOn(PermissionsAndroid, 'check').mockResolvedValue(answer === 'granted');
}

beforeAll(() => void stateStore.dispatch(updateState({ Strings: stringsTable })));
beforeEach(() => jest.clearAllMocks());

test('after the document picker is closed, an error shows and the button works again', async () => {
  renderInApp(<CatalogueBulkUpload />);
  await userEvent.press(screen.getByRole('button', { name: 'UPLOAD FILE' }));
  await waitFor(() => expect(showToast).toHaveBeenCalledWith('Error Occurred'));
  expect(screen.getByRole('button', { name: 'UPLOAD FILE' })).toBeEnabled();
});

test.each([
  [28, 'granted', /^file_\d+\.csv$/, { path: expect.stringMatching(/^\/sdcard\/Download\/file_\d+\.csv$/) }],
  [28, 'denied', /^SampleFile\.csv$/, {}],
  [30, 'granted', /^file_\d+\.csv$/, { storeInDownloads: true }],
  [34, 'never_ask_again', /^SampleFile\.csv$/, { storeInDownloads: true }],
] as const)(
  'at API level %i with the storage %s, the sheet is saved as %s',
  async (level, answer, name, place) => {
    phone(level, answer);
    await downloadFile(SHEET);
    const [[{ title, path, storeInDownloads }]] = mockFetch.mock.calls;
    expect(title).toMatch(name);
    expect({ path, storeInDownloads }).toEqual(place);
    expect(showToast).toHaveBeenCalledWith('File Downloaded Successfully.');
  },
);

test.each([
  ['granted', 'Error Occurred'],
  ['denied', 'Error Occurred: While Accessing Storage Permission'],
] as const)('with the storage %s, a failed download shows "%s"', async (answer, message) => {
  phone(30, answer);
  mockFetch.mockRejectedValueOnce(new Error('Status Code = 16'));
  await downloadFile(SHEET);
  expect(jest.mocked(showToast).mock.calls).toEqual([[message]]);
});
