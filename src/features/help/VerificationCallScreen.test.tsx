import { act, screen, userEvent } from '@testing-library/react-native';
import { verificationCall } from '@/core/api/accountApi';
import { renderInApp } from '@/ui/testing';
import { VerificationCallScreen } from './VerificationCallScreen';

jest.mock('@/core/api/accountApi', () => ({ verificationCall: jest.fn() }));

const asked = { verificationCallViaDeeplink: 'yes' };

test.each([
  ['without its parameter', { code: 7 }, {}, 'Store'],
  ['before a shop is chosen', null, asked, 'StoreList'],
])('%s the link asks for no call', async (_case, profile, params, next) => {
  const { navigated } = renderInApp(<VerificationCallScreen />, { main: { profile }, params });
  await act(async () => undefined);
  expect(navigated).toMatchObject([{ payload: { name: next } }]);
  expect(verificationCall).not.toHaveBeenCalled();
});

test('the link asks for the call, and the shop opens when the retailer has read the outcome', async () => {
  jest.mocked(verificationCall).mockResolvedValue({ ok: true, status: 200, data: {} });
  const { navigated } = renderInApp(<VerificationCallScreen />, {
    main: { profile: { code: 7 } },
    params: asked,
  });
  const okay = await screen.findByRole('button', { name: 'Okay' });
  expect(verificationCall).toHaveBeenCalledTimes(1);
  expect(navigated).toEqual([]);
  await userEvent.press(okay);
  expect(navigated).toMatchObject([{ payload: { name: 'Store' } }]);
});
