/*
 * Checks that the list of referrals recovers from a failed load, and that its rows show a number
 * and a coloured status.
 */
import { screen, userEvent } from '@testing-library/react-native';
import { storeReferral } from '@/core/api/accountApi';
import { renderInApp } from '@/ui/testing';
import { COLORS } from '@/ui/theme';
import { ReferralStoresScreen } from './ReferralStoresScreen';

jest.mock('@/core/api/accountApi');
jest.mock('@/platform/toast');

test('a list that failed comes on retry, numbered and with each status in its colour', async () => {
  const results = [{ id: 9, shopName: 'Ravi Stores', status: 'Rejected' }];
  // Just the first call fails, so the list can appear only through the press on retry.
  jest
    .mocked(storeReferral)
    .mockResolvedValueOnce({ ok: false, failure: { kind: 'no answer' } })
    .mockResolvedValue({ ok: true, status: 200, data: { count: 1, results } });
  // The screen takes the shop id from this profile code. Without one its query would be null.
  renderInApp(<ReferralStoresScreen />, { main: { profile: { code: 'S1' } } });
  await userEvent.press(await screen.findByRole('button', { name: /retry/i }));
  expect(await screen.findByText('Rejected')).toHaveStyle({ color: COLORS.RED });
  expect(screen.getByText('01')).toBeTruthy();
  expect(storeReferral).toHaveBeenLastCalledWith('GET', { shopId: 'S1' });
});
