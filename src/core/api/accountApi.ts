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
 * The chosen shop, unless a code names another one. A PATCH carries only the changed fields. Both answer the
 * whole profile.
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

/** The kinds of shop. */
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

/** The shop's story, question by question, or a `message` for a shop without one. */
export async function retailerBioGet(query: Query = {}, signal?: AbortSignal) {
  const resource = path`/retailer/store/bio/${await getStoreCode()}`;
  return sendSOA<RetailerBioAnswer>('GET', resource, { query, signal, needs: {} });
}

/** One answer, or all seven with `saveWholeStory`. Answers the whole story. */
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

/** GET tells whether a call is pending, POST asks for one. */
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

/** One step of checking who the owner is, or a document of the business; `action` names it. */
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

export async function bankVerification(method: 'POST', body: object = {}) {
  const storeId = await getStoreCode();
  return sendMonolith<{ status?: string }>(method, '/autobankverification/', { body: { ...body, storeId } });
}
