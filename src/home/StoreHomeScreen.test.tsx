/*
 * Renders the shop's home over a mocked network and checks that the first shop's review count
 * leaves the screen once a second shop is chosen.
 */
import { act, screen } from '@testing-library/react-native';
import { send } from '@/core/api/http';
import { profileLoadSuccess, shopChanged } from '@/core/state/actions';
import { renderInApp } from '@/ui/testing';
import { StoreHomeScreen } from './StoreHomeScreen';

// Only `send` is replaced. The rest of the module stays real, so code that uses its other exports
// runs as usual.
jest.mock('@/core/api/http', () => ({ ...jest.requireActual('@/core/api/http'), send: jest.fn() }));
jest.mock('@/core/services/engagementTracking');
jest.mock('@/core/services/marketingTracking');
jest.mock('@/platform/toast');

const live = { onHomeDelivery: true, isDelivering: true, setupCompleted: true };
const asha = { ...live, code: 7, displayName: 'Asha Stores' };
const meera = { ...live, code: 8, displayName: 'Meera Sweets' };
const reviews = {
  count: 1,
  results: [{ sticker: 'positive_exciting_offers', stickerCount: 7, isPositive: true }],
  positiveCount: 1,
  negativeCount: 1,
};

test('what one shop has loaded is gone when another one is chosen', async () => {
  let profile: object = asha;
  // The mock reads `profile` at each call, so assigning it later changes the answers. Reviews come
  // only while it is `asha`. For the second shop they fail, so a '07' (the sticker count 7,
  // padded) could only be left over from the first.
  jest.mocked(send).mockImplementation(async (_, url) => {
    if (/\/store\/[^/]*$/.test(url)) return { ok: true, status: 200, data: profile } as never;
    if (profile === asha && url.includes('/storetodaysreviews/')) {
      return { ok: true, status: 200, data: reviews } as never;
    }
    return { ok: false, failure: { kind: 'no answer' } };
  });
  const { store } = renderInApp(<StoreHomeScreen />, { main: { profile: asha, stores: [asha] } });
  expect(await screen.findByText('07')).toBeTruthy();
  // As many complaints as compliments.
  expect(screen.getByText(/Number of negative reviews very high/)).toBeTruthy();

  // Set before the dispatches, so that requests they cause already get the second shop's answers.
  profile = meera;
  await act(async () => {
    store.dispatch(shopChanged());
    store.dispatch(profileLoadSuccess({ data: meera }));
  });
  expect(screen.queryByText('07')).toBeNull();
});
