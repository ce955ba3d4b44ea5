import { Config } from '@/core/config';
import { path, type Query } from './http';
import { getAuthHeader } from './requestHeaders';
import { type Id, sendMonolith } from './services';
import type { AppUpdate, Strings, UtmLead, UtmLeadBody } from './types/app';

/** The server's texts, by key and language. They replace the built-in ones. */
export async function multilingualStrings(method: 'GET', signal?: AbortSignal) {
  return sendMonolith<Strings | null>(method, '/strings/', { headers: {}, signal });
}

export async function appVersion(method: 'GET', signal?: AbortSignal) {
  return sendMonolith<AppUpdate>(method, '/appversion/', {
    headers: {},
    query: { appCode: Config.VERSION_CODE },
    signal,
    needs: { latestVersion: 'value' },
  });
}

export async function deviceLog(
  method: 'POST',
  body: { deviceId: string; consumerId: string; platform: string },
) {
  return sendMonolith(method, '/entitydevicelog/', { body });
}

/** Reports the campaign that brought the retailer, and later that the retailer has signed up. */
export async function utmLeads(
  method: 'POST' | 'PATCH',
  query: Query = {},
  body?: UtmLeadBody,
  id?: Id,
  signal?: AbortSignal,
) {
  // The campaign is reported before anybody has signed in.
  const headers = (await getAuthHeader()) ?? {};
  return sendMonolith<UtmLead | null>(method, path`/utmleads/${id}`, { headers, query, body, signal });
}

export async function userFeedback(
  method: 'POST',
  body: { feedbackContent: string; feedbackRating: number },
) {
  return sendMonolith(method, '/customerfeedback/', { body });
}
