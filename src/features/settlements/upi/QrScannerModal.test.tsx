import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { showToast } from '@/platform/toast';
import { renderInApp } from '@/ui/testing';
import { QrScannerModal } from './QrScannerModal';

jest.mock('@/platform/toast');

test('of a code that stays in sight only the first read counts', async () => {
  const onSuccess = jest.fn();
  renderInApp(<QrScannerModal onSuccess={onSuccess} onClose={jest.fn()} />);
  const camera = await screen.findByTestId('camera');
  for (const data of ['first', 'second']) fireEvent(camera, 'barcodeScanned', { data });
  expect(onSuccess.mock.calls).toEqual([[{ data: 'first' }]]);
});

test('a refused camera closes the scanner and says why', async () => {
  jest
    .requireMock('expo-camera')
    .Camera.requestCameraPermissionsAsync.mockResolvedValueOnce({ granted: false });
  const onClose = jest.fn();
  renderInApp(<QrScannerModal onSuccess={jest.fn()} onClose={onClose} />);
  await waitFor(() => expect(onClose).toHaveBeenCalledTimes(1));
  expect(showToast).toHaveBeenCalledWith(expect.stringContaining('Permission Denied'));
});
