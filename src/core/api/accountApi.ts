import { path, type Query } from './http';
import { getStoreCode } from './requestHeaders';
import { type Data, type Id, RESULTS, sendMonolith, sendSOA } from './services';
import type {
  KycAnswer,
  Profile,
  ShopCategory,
  TrainingRequest,
  TrainingRequestBody,
  VerificationCall,
  VerificationPage,
} from './types/account';
import type { ReferralBody, ShopReferrals } from './types/referral';
import type { RetailerBio, RetailerBioAnswer, StoryAnswer, WholeStory } from './types/shopStory';

/**
 * The current shop's profile, or that of `code`. A PATCH sends only the changed fields. Both return the whole
 * profile.
 */
export async function storeProfile(
  method: 'GET' | 'PATCH',
  body?: Partial<Profile>,
  code?: Id,
  signal?: AbortSignal,
) {
  const resource = path`/store/${code ?? (await getStoreCode())}`;
  return sendMonolith<Profile>(method, resource, { body, signal, needs: { code: 'value' } });
}

/** The shop categories. */
export async function categories(method: 'GET', signal?: AbortSignal) {
  return sendMonolith<{ results: ShopCategory[] }>(method, '/reststoretype/', {
    signal,
    needs: RESULTS,
  });
}

export async function storeReferral<Verb extends 'GET' | 'POST'>(
  method: Verb,
  query: Query = {},
  body?: ReferralBody,
) {
  return sendMonolith<Verb extends 'GET' ? ShopReferrals : unknown>(method, '/storereferral/', {
    query,
    body,
    needs: method === 'GET' ? RESULTS : undefined,
  });
}

export async function uploadShopPhoto(code: Id, body: { shopLogo: string }) {
  return sendSOA<Data<{ shopLogo: string }>>('PATCH', path`/retailer/store/data/${code}`, {
    body,
    needs: { data: { shopLogo: 'value' } },
  });
}

/** The answers of the shop's story, or a `message` if the shop has none. */
export async function retailerBioGet(query: Query = {}, signal?: AbortSignal) {
  const resource = path`/retailer/store/bio/${await getStoreCode()}`;
  return sendSOA<RetailerBioAnswer>('GET', resource, { query, signal, needs: {} });
}

/** Saves one answer, or all seven with `saveWholeStory`. Returns the whole story. */
export async function retailerBioPatch(query: { saveWholeStory?: boolean }, body: StoryAnswer | WholeStory) {
  const resource = path`/retailer/store/bio/${await getStoreCode()}`;
  return sendSOA<Data<RetailerBio>>('PATCH', resource, { query, body, needs: { data: 'record' } });
}

export async function deleteRetailerAccount(body: { deletionReason: string }) {
  return sendSOA('DELETE', '/retailer/account/delete', { body });
}

/** Asks to list a delisted shop again. */
export async function relistStore() {
  return sendSOA('GET', path`/store/store-relisting/${await getStoreCode()}`, { isWrite: true });
}

/** GET returns whether a call is pending, POST requests one. */
export async function verificationCall(method: 'GET' | 'POST', signal?: AbortSignal) {
  const code = await getStoreCode();
  return sendMonolith<VerificationCall | null>(method, path`/shopsignupcallverification/${code}`, {
    body: { source: 'APP', code },
    signal,
  });
}

export async function logTranning(method: 'POST', query: Query = {}, body?: TrainingRequestBody) {
  return sendMonolith<TrainingRequest | null>(method, '/logtranning/', { query, body });
}

/** A step in the check of the owner or of a business document. `action` names the step. */
export async function kycVerification<const Check extends Query>(
  method: 'GET',
  query: Check,
  body?: object,
  signal?: AbortSignal,
) {
  const storeCode = await getStoreCode();
  return sendMonolith<Check extends { action: 'FETCHURL' } ? VerificationPage : KycAnswer | null>(
    method,
    '/kycverification/',
    {
      query: { ...query, storeCode },
      body,
      signal,
      needs: query.action === 'FETCHURL' ? { requestId: 'value', url: 'value' } : undefined,
    },
  );
}

/** Checks the bank account of the current shop, unless `storeId` names another. */
export async function bankVerification(method: 'POST', body: { storeId?: Id } = {}) {
  const storeId = body.storeId ?? (await getStoreCode());
  return sendMonolith<{ status?: string }>(method, '/autobankverification/', { body: { storeId } });
}
