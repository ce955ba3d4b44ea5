import { storeProfile, uploadShopPhoto } from '@/core/api/accountApi';
import { lookIfUnsure } from '@/core/api/failures';
import { NO_ANSWER } from '@/core/api/http';
import { type UploadFile, uploadImage } from '@/core/api/uploadApi';
import type { Id } from '@/core/navigation/routes';
import { watchSession } from '@/core/session/watchSession';
import { updateState } from '@/core/state/actions';
import { pickFrom } from '@/core/state/requests';
import { stateStore } from '@/core/state/store';

async function saveAsLogo(
  code: Id,
  picture: UploadFile,
  isSameRetailer: () => boolean,
): Promise<string | null> {
  const uploaded = await uploadImage('POST', picture);
  if (!uploaded.ok || !isSameRetailer()) return null;
  const { url } = uploaded.data;
  const saved = await lookIfUnsure(
    pickFrom(await uploadShopPhoto(code, { shopLogo: url }), ({ data }) => data),
    async () => (isSameRetailer() ? storeProfile('GET', undefined, code) : NO_ANSWER),
    ({ shopLogo }) => shopLogo === url,
  );
  return saved.ok ? (saved.data.shopLogo ?? null) : null;
}

/** Uploads the picture as the shop's photo, even if the retailer leaves the page meanwhile. */
export async function changeShopPhoto(code: Id, picture: UploadFile, tellFailure: () => void) {
  const { isSameShop, isSameRetailer } = watchSession();
  const shopLogo = await saveAsLogo(code, picture, isSameRetailer);
  const { profile } = stateStore.getState().main;
  if (!isSameShop() || !profile) return;
  if (shopLogo) stateStore.dispatch(updateState({ profile: { ...profile, shopLogo } }));
  else tellFailure();
}
