import { screen, userEvent } from '@testing-library/react-native';
import { storeReferral } from '@/core/api/accountApi';
import { NO_ANSWER } from '@/core/api/http';
import { weLogEvent } from '@/core/services/marketingTracking';
import { renderInApp } from '@/ui/testing';
import { ReferralScreen } from './ReferralScreen';

jest.mock('@/ui/AppHeader', () => ({ AppHeader: () => null }));
jest.mock('@/core/services/marketingTracking');
jest.mock('@/core/api/accountApi', () => ({
  storeReferral: jest.fn(),
  categories: async () => ({ ok: true, data: { results: [{ id: 4, displayName: 'BAKERY' }] } }),
}));
jest.mock('@/core/hooks/usePhoneContacts', () => ({
  usePhoneContacts: () => ({
    book: { kind: 'ready', contacts: [{ id: '1', name: 'Ravi Rao', phoneNumber: '8123456789' }] },
  }),
}));

const press = async (name: string | RegExp) => userEvent.press(await screen.findByRole('button', { name }));
const listOf = (count: number) => ({ ok: true, status: 200, data: { count, results: [] } }) as const;
const answered = (status: number) => ({ ok: true, status, data: {} }) as const;

async function fillIn() {
  await press('Select from contacts');
  await press(/Ravi Rao/);
  await press('Select category');
  await press(/BAKERY/);
}

/** Opens and fills in the form. `answers` are those of the server after the first load, in their order. */
async function openForm(...answers: Awaited<ReturnType<typeof storeReferral>>[]) {
  jest.mocked(storeReferral).mockReset();
  for (const answer of [listOf(0), ...answers]) jest.mocked(storeReferral).mockResolvedValueOnce(answer);
  renderInApp(<ReferralScreen />, { main: { profile: { code: 7, displayName: 'Asha Stores' } } });
  await press('Refer Now');
  await fillIn();
}

test('only the status 200 is a success, and the form is kept for later but not when it is closed', async () => {
  await openForm(answered(201));
  await userEvent.type(screen.getByLabelText('Shop Name'), 'Ravi Bakes');
  await press('Submit Now');
  expect(await screen.findByText('Something went wrong. Retry')).toBeOnTheScreen();
  expect(storeReferral).toHaveBeenLastCalledWith(
    'POST',
    {},
    {
      shopId: '7',
      phoneNumber: '8123456789',
      shopCategory: 'BAKERY',
      name: 'Ravi Rao',
      shopName: 'Ravi Bakes',
    },
  );
  expect(weLogEvent).toHaveBeenLastCalledWith(
    expect.objectContaining({ BUTTON: 'Referral Submit', Page: 'Shop Referral', 'Shop Type': 4 }),
  );

  await press('Refer Later');
  await press('Refer Now');
  expect(screen.getByRole('button', { name: 'Submit Now' })).toBeEnabled();
  await press('Close');
  await press('Refer Now');
  expect(screen.getByRole('button', { name: 'Submit Now' })).toBeDisabled();
});

test('who has referred a shop doesn’t read of a failure when the list can’t be loaded again', async () => {
  await openForm(answered(200), NO_ANSWER);
  await press('Submit Now');
  await press('Close');
  expect(screen.getByRole('button', { name: 'Check Referral Status' })).toBeEnabled();
});

test('a referral that was saved without an answer can be checked once the next try is refused', async () => {
  const body = [{ client_message: 'Already referred' }];
  const refused = { ok: false, failure: { kind: 'refused', status: 400, body } } as const;
  await openForm(NO_ANSWER, NO_ANSWER, refused, listOf(1));
  await press('Submit Now');
  await press('Submit Now');
  expect(await screen.findByText('Already referred')).toBeOnTheScreen();
  await press('Refer Later');
  expect(screen.getByRole('button', { name: 'Check Referral Status' })).toBeEnabled();
});

test('a referral that never arrived is not taken for the one before it', async () => {
  const [reload, secondReferral] = [NO_ANSWER, NO_ANSWER];
  await openForm(answered(200), reload, secondReferral, listOf(1));
  await press('Submit Now');
  await press('Refer Another Shop');
  await fillIn();
  await press('Submit Now');
  expect(await screen.findByText('Something went wrong. Retry')).toBeOnTheScreen();
});
