import { updateState } from '@/core/state/actions';
import { stateStore } from '@/core/state/store';
import { stringsTable } from '@/core/texts';
import { isAppInstalled } from '@/platform/share';
import { showToast } from '@/platform/toast';
import { onWhatsApp } from './onWhatsApp';

jest.mock('@/platform/share', () => ({ isAppInstalled: jest.fn() }));
jest.mock('@/platform/toast', () => ({ showToast: jest.fn() }));

test.each([
  ['without WhatsApp', false, 'Error Occurred: Whatsapp Not Installed'],
  ['that could not be asked', null, 'Error Occurred'],
])('a phone %s shares nothing and says why', async (_phone, isInstalled, message) => {
  stateStore.dispatch(updateState({ Strings: stringsTable }));
  jest.mocked(isAppInstalled).mockResolvedValue(isInstalled);
  const share = jest.fn();
  await onWhatsApp(share);
  expect(share).not.toHaveBeenCalled();
  expect(showToast).toHaveBeenLastCalledWith(message);
});
