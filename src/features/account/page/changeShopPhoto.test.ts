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
  await changeShopPhoto('S1', { data: '', fileName: 'photo.jpg', type: 'image/jpeg' }, tellFailure);
  expect(jest.mocked(uploadShopPhoto).mock.calls).toEqual(saves);
  expect(stateStore.getState().main.profile).toEqual(profile);
  expect(tellFailure).not.toHaveBeenCalled();
});
