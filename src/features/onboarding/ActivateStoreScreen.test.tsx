import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { type Answer, NO_ANSWER, send } from '@/core/api/http';
import { showToast } from '@/platform/toast';
import { renderInApp } from '@/ui/testing';
import { ActivateStoreScreen } from './ActivateStoreScreen';

jest.mock('@/core/api/http', () => ({ ...jest.requireActual('@/core/api/http'), send: jest.fn() }));
jest.mock('@/platform/toast', () => ({ showToast: jest.fn() }));

const refused: Answer<never> = { ok: false, failure: { kind: 'refused', status: 401, body: null } };

async function submit(code: string, answer: Answer<never>) {
  jest.mocked(showToast).mockClear();
  jest.mocked(send).mockImplementation(async (_, url) => (url.endsWith('/auth/login') ? answer : NO_ANSWER));
  fireEvent.changeText(screen.getByLabelText('Enter OTP'), code);
  fireEvent.press(screen.getByRole('button', { name: 'Submit' }));
  await waitFor(() => expect(showToast).toHaveBeenCalled());
  await waitFor(() => expect(screen.getByRole('button', { name: 'Submit' })).toBeEnabled());
  return jest.mocked(showToast).mock.lastCall?.[0];
}

test('a code that a lost answer may have used up is not called wrong, and another can be had at once', async () => {
  jest.mocked(send).mockResolvedValue({ ok: true, status: 200, data: {} as never });
  const profile = { code: 7, phoneNumber: 9000000004, isDelistedStore: true };
  renderInApp(<ActivateStoreScreen />, { main: { profile } });
  await waitFor(() =>
    expect(send).toHaveBeenCalledWith('POST', expect.stringMatching(/send-otp$/), expect.anything()),
  );
  for (const pledge of screen.getAllByRole('checkbox')) fireEvent.press(pledge);

  expect(await submit('0000', refused)).toMatch(/Wrong OTP$/);
  expect(screen.queryByRole('button', { name: 'Resend OTP' })).toBeNull();
  await submit('1234', NO_ANSWER);
  expect(await submit('1234', refused)).toMatch(/Something went wrong$/);
  expect(screen.getByRole('button', { name: 'Resend OTP' })).toBeOnTheScreen();
});
