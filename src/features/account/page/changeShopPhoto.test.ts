import { uploadShopPhoto } from '@/core/api/accountApi';
import { uploadImage } from '@/core/api/uploadApi';
import { logout, shopChanged, updateState } from '@/core/state/actions';
import { stateStore } from '@/core/state/store';
import { changeShopPhoto } from './changeShopPhoto';

jest.mock('@/core/api/accountApi', () => ({ uploadShopPhoto: jest.fn() }));
jest.mock('@/core/api/uploadApi', () => ({ uploadImage: jest.fn() }));

const first = { code: 'S1', shopLogo: 'old' };
const second = { code: 'S2', shopLogo: 'own' };
const saved = ['S1', { shopLogo: 'new' }];
const picture = { data: '', fileName: 'photo.jpg', type: 'image/jpeg' };

test.each([
  ['is still there', () => [], [saved], { ...first, shopLogo: 'new' }],
  ['is in another shop', () => [shopChanged(), updateState({ profile: second })], [saved], second],
  ['has signed out', () => [logout()], [], null],
])('a photo whose upload ends when the retailer %s', async (_where, actions, saves, profile) => {
  const tellFailure = jest.fn();
  jest.mocked(uploadShopPhoto).mockReset();
  jest
    .mocked(uploadShopPhoto)
    .mockResolvedValue({ ok: true, status: 200, data: { data: { shopLogo: 'new' } } });
  jest.mocked(uploadImage).mockImplementation(async () => {
    for (const action of actions()) stateStore.dispatch(action);
    return { ok: true, status: 200, data: { url: 'new' } };
  });
  stateStore.dispatch(updateState({ profile: first }));
  await changeShopPhoto('S1', picture, tellFailure);
  expect(jest.mocked(uploadShopPhoto).mock.calls).toEqual(saves);
  expect(stateStore.getState().main.profile).toEqual(profile);
  expect(tellFailure).not.toHaveBeenCalled();
});

test('a photo that is long on its way doesn’t replace the one that was chosen after it', async () => {
  const tellFailure = jest.fn();
  const later = { ...picture, data: 'later' };
  let endFirst = () => {};
  jest.mocked(uploadImage).mockImplementation(async (_, { data }) => {
    if (data !== later.data) await new Promise<void>((resolve) => (endFirst = resolve));
    return { ok: true, status: 200, data: { url: data } };
  });
  jest
    .mocked(uploadShopPhoto)
    .mockReset()
    .mockImplementation(async (_, { shopLogo }) => ({ ok: true, status: 200, data: { data: { shopLogo } } }));
  stateStore.dispatch(updateState({ profile: first }));
  const change = changeShopPhoto('S1', picture, tellFailure);
  await changeShopPhoto('S1', later, tellFailure);
  endFirst();
  await change;
  expect(uploadShopPhoto).toHaveBeenCalledTimes(1);
  expect(stateStore.getState().main.profile).toEqual({ ...first, shopLogo: 'later' });
  expect(tellFailure).not.toHaveBeenCalled();
});
