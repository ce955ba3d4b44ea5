import { storeProfile, type UploadFile, uploadImage, uploadShopPhoto } from '@/core/api/apiClient';
import { lookIfUnsure } from '@/core/api/failures';
import { errorToast } from '@/core/helpers/errorToast';
import type { Id } from '@/core/navigation/routes';
import { watchSession } from '@/core/session/watchSession';
import { updateState } from '@/core/state/actions';
import { pickFrom } from '@/core/state/requests';
import { stateStore } from '@/core/state/store';

async function saveAsLogo(code: Id, picture: UploadFile): Promise<string | null> {
  const uploaded = await uploadImage('POST', picture);
  if (!uploaded.ok) return null;
  const { url } = uploaded.data;
  const saved = await lookIfUnsure(
    pickFrom(await uploadShopPhoto(code, { shopLogo: url }), ({ data }) => data),
    () => storeProfile('GET', undefined, code),
    ({ shopLogo }) => shopLogo === url,
  );
  return saved.ok ? (saved.data.shopLogo ?? null) : null;
}

/** Makes the picture the shop's photo. It goes on when the retailer leaves the page. */
export async function changeShopPhoto(code: Id, picture: UploadFile) {
  const { isSameShop } = watchSession();
  const shopLogo = await saveAsLogo(code, picture);
  const { profile } = stateStore.getState().main;
  if (!isSameShop() || !profile) return;
  if (shopLogo) stateStore.dispatch(updateState({ profile: { ...profile, shopLogo } }));
  else errorToast();
}
