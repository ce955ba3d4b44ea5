// biome-ignore lint/style/noRestrictedImports: the test plays the phone's date dialog
import { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { type Answer, NO_ANSWER, send } from '@/core/api/http';
import type { Profile } from '@/core/api/types/account';
import { renderInApp } from '@/ui/testing';
import { DetailsForm } from './DetailsForm';

jest.mock('@/core/api/http', () => ({ ...jest.requireActual('@/core/api/http'), send: jest.fn() }));
jest.mock('@/platform/toast', () => ({ showToast: jest.fn() }));
jest.mock('@react-native-community/datetimepicker', () => ({ DateTimePickerAndroid: { open: jest.fn() } }));
jest.mock('@/platform/WebPage', () => ({ WebPage: () => null }));
const mockReport = jest.fn();
jest.mock('@/core/services/outsideClient', () => ({
  outsideClient: () => ({ report: (...event: unknown[]) => mockReport(...event), setUser: () => undefined }),
}));

beforeEach(() => mockReport.mockClear());
/** No event may carry a document number or the address of a picture. */
afterEach(() => expect(JSON.stringify(mockReport.mock.calls)).not.toMatch(/27ABCDE|MH1420|pictures.example/));

/** A profile with a complete form and a verified owner. */
const profile: Profile = {
  code: 7,
  displayName: 'Asha Stores',
  ownerName: 'Asha Rao',
  storeType: { id: 1, displayName: 'KIRANA & GROCERY' },
  pinCode: '411038',
  whatsappNumber: '9812345678',
  alternatePhoneNumber: '9812345679',
  deliveryRadii: [{ radius: 2000, amount: 0 }],
  kyc: {
    ownerImage: 'https://pictures.example/owner.jpg',
    shopImages: { inside: 'https://pictures.example/in.jpg', outside: 'https://pictures.example/out.jpg' },
    businessKycType: 'GST_CERTIFICATE',
    businessKycId: '27ABCDE1234F1Z5',
    isBusinessAutoKYCVerified: true,
  },
};
const panCard = { verified: true, kycType: 'PAN_CARD' };

const ok = (data: unknown): Answer<never> => ({ ok: true, status: 200, data: data as never });
const refused = (status: number): Answer<never> => ({
  ok: false,
  failure: { kind: 'refused', status, body: null },
});
const verified = ok({ isCompletelyVerified: true });

/** Opens the form. The test answers the document checks itself; every profile update succeeds. */
function openForm(changes: Partial<Profile> = {}) {
  const checks: { query: Record<string, unknown>; answer: (answer: Answer<never>) => Promise<void> }[] = [];
  const saved: Record<string, unknown>[] = [];
  jest.mocked(send).mockImplementation(async (method, url, { query = {}, body } = {}) => {
    if (url.includes('kycverification')) {
      return new Promise((resolve) => {
        checks.push({ query, answer: (answer) => act(async () => resolve(answer)) });
      });
    }
    if (method === 'PATCH') saved.push(body as Record<string, unknown>);
    return ok(method === 'PATCH' ? { ...profile, ...changes } : { results: [] });
  });
  const form = { ...profile, ...changes };
  renderInApp(<DetailsForm profile={form} />, { main: { profile: form } });
  const nextCheck = async () => {
    await waitFor(() => expect(checks).not.toHaveLength(0));
    return checks.shift() as (typeof checks)[number];
  };
  return { checks, saved, nextCheck };
}

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
const type = (label: string, text: string) => fireEvent.changeText(screen.getByLabelText(label), text);

test('the answer for a number that was changed meanwhile says nothing about the new one', async () => {
  const { nextCheck } = openForm({ kyc: { ...profile.kyc, isBusinessAutoKYCVerified: false } });
  press('Verify');
  const check = await nextCheck();
  type('GST Certificate number', '27ABCDE1234F1Z6');
  fireEvent(screen.getByLabelText('GST Certificate number'), 'blur');
  await check.answer(verified);
  expect(screen.queryByText('Business document verified successfully')).toBeNull();

  press('Verify');
  const second = await nextCheck();
  expect(second.query).toMatchObject({ action: 'GSTIN', gstin: '27ABCDE1234F1Z6', shopName: 'Asha Stores' });
  await second.answer(verified);
  expect(screen.getByText('Business document verified successfully')).toBeTruthy();
});

test('a verified document whose number was never saved can be entered and checked again', async () => {
  const { nextCheck } = openForm({ kyc: { ...profile.kyc, businessKycId: '' } });
  type('GST Certificate number', '27ABCDE1234F1Z5');
  press('Verify');
  expect((await nextCheck()).query).toMatchObject({ gstin: '27ABCDE1234F1Z5' });
});

test.each(['Use Aadhar Card Number', 'Voter ID Card'])('"%s" takes away the call to verify', async (way) => {
  openForm();
  press('Submit All Details');
  expect(await screen.findByText('Please verify your KYC details first')).toBeTruthy();
  press(way);
  expect(
    screen.queryByText('Please verify your KYC details first', { includeHiddenElements: true }),
  ).toBeNull();
});

test.each([[null], [[{ id: 'shopName', reason: null }]]])(
  'a doubt with the reasons %j is shown all the same',
  async (errorMapping) => {
    const { nextCheck } = openForm({ kyc: { ...profile.kyc, isBusinessAutoKYCVerified: false } });
    press('Verify');
    await (await nextCheck()).answer(ok({ isCompletelyVerified: false, errorMapping }));
    expect(screen.queryByText(/null/)).toBeNull();
    press('Fix Issues');
    expect(screen.getByText('Business document added successfully')).toBeTruthy();
  },
);

test('a state that is missing for one document holds up no other', async () => {
  const kyc = { ...profile.kyc, businessKycType: 'SHOP_ESTABLISHMENT_GUMASTA_LICENSE' };
  const { checks, nextCheck } = openForm({ kyc: { ...kyc, isBusinessAutoKYCVerified: false } });
  press('Verify');
  expect(screen.getByText('State is required*')).toBeTruthy();
  expect(checks).toEqual([]);

  press('Choose a document: Shop Act/Gumasta License');
  fireEvent.press(screen.getByRole('radio', { name: 'FSSAI Certificate' }));
  type('FSSAI Certificate number', '12345678901234');
  press('Verify');
  expect((await nextCheck()).query).toMatchObject({ action: 'FSSAI', fssai: '12345678901234' });
});

test.each([
  ['as it was verified', undefined, 'APPROVED'],
  ['under a name that no document has proved', 'Asha Super Stores', 'PENDING'],
])('a shop that applies %s asks for the right status', async (_, shopName, status) => {
  const { saved, nextCheck } = openForm({ autoVerification: panCard });
  if (shopName) type('Enter the full name of your shop', shopName);
  press('Submit All Details');
  await (await nextCheck()).answer(verified);
  await waitFor(() => expect(saved).toHaveLength(1));
  expect(saved[0]).toMatchObject({ name: shopName ?? 'Asha Stores', kyc: { status } });
  await waitFor(() => expect(mockReport).toHaveBeenCalledWith('event', 'KYC_SUBMITTED', expect.anything()));
});

test('a shop that another phone has opened meanwhile is not taken back into review', async () => {
  const { saved, nextCheck } = openForm({ autoVerification: panCard });
  press('Submit All Details');
  const check = await nextCheck();
  const looked = jest.fn(async () => ok({ ...profile, kyc: { status: 'COMPLETED' } }));
  jest.mocked(send).mockImplementation(async (method) => {
    if (method === 'PATCH') saved.push({});
    return method === 'GET' ? looked() : ok(profile);
  });
  await check.answer(verified);
  await waitFor(() => expect(looked).toHaveBeenCalled());
  await act(() => new Promise(setImmediate));
  expect(saved).toEqual([]);
});

test('what is typed during the last check does not go out with what was checked', async () => {
  const { saved, nextCheck } = openForm({ autoVerification: panCard });
  press('Submit All Details');
  const check = await nextCheck();
  type('Enter your name as per a valid legal document', 'Somebody Else');
  const errorMapping = [{ id: 'ownerName', reason: 'Another name' }];
  await check.answer(ok({ isCompletelyVerified: false, errorMapping }));
  press('Continue');
  await waitFor(() => expect(saved).toHaveLength(1));
  expect(saved[0]).toMatchObject({ ownerName: 'Asha Rao', kyc: { status: 'PENDING' } });
});

test('an Aadhaar page that never opened is not taken for a failed verification', async () => {
  const { checks, nextCheck } = openForm();
  press('Use Aadhar Card Number');
  const page = await nextCheck();
  press('Close');
  await page.answer(ok({ requestId: '1', url: 'https://identity.example/1' }));
  expect(screen.queryByRole('button', { name: 'Close' })).toBeNull();
  expect(screen.queryByText('Aadhar Card verification failed')).toBeNull();
  expect(checks).toEqual([]);
});

const aadhaarOutcomes: [string, Answer<never>, shown: RegExp, next: object][] = [
  ['refused', refused(400), /Aadhar Card verification failed/, { action: 'FETCHURL' }],
  ['a server in trouble', refused(502), /something went wrong/i, { action: 'FETCHURL' }],
  ['lost', NO_ANSWER, /something went wrong/i, { action: 'VERIFYAADHAAR', requestId: '1' }],
];
test.each(aadhaarOutcomes)('an Aadhaar result: %s', async (_, answer, shown, next) => {
  const { nextCheck } = openForm();
  press('Use Aadhar Card Number');
  await (await nextCheck()).answer(ok({ requestId: '1', url: 'https://identity.example/1' }));
  press('Close');
  const result = await nextCheck();
  expect(result.query).toMatchObject({ action: 'VERIFYAADHAAR', requestId: '1' });
  await result.answer(answer);
  expect(screen.getByText(shown)).toBeTruthy();
  press('Use Aadhar Card Number');
  expect((await nextCheck()).query).toMatchObject(next);
});

test('a driving licence is looked up with the date of birth that was picked', async () => {
  const { nextCheck } = openForm();
  press('Driving License');
  type('Driving License number', 'MH1420110012345');
  fireEvent.press(screen.getByRole('button', { name: /^Date of Birth/ }));
  const [picker] = jest.mocked(DateTimePickerAndroid.open).mock.lastCall ?? [];
  await act(async () => picker?.onValueChange?.({} as never, new Date(1990, 4, 14, 9)));
  press('Submit');
  const { query, answer } = await nextCheck();
  expect(query).toMatchObject({ drivingLicence: 'MH1420110012345', dob: Date.UTC(1990, 4, 14, 6, 30) });
  await answer(ok({ photo: 'https://pictures.example/licence.jpg' }));
  expect(screen.getByText('Driving License added successfully')).toBeTruthy();
});

test('a field that breaks its rule is not saved on the way', async () => {
  const { saved } = openForm();
  const pinCode = screen.getByLabelText('Enter the pincode of your shop');
  fireEvent.changeText(pinCode, '4110');
  fireEvent(pinCode, 'blur');
  fireEvent.changeText(pinCode, '411 004');
  fireEvent(pinCode, 'blur');
  await waitFor(() => expect(saved).toEqual([{ pinCode: '411004' }]));
});
