import { type Method, path, type Query, type RequestOptions } from './http';
import { getStoreCode } from './requestHeaders';
import { type Data, type Id, RECORD, sendSOA } from './services';
import type { FreeSmsSendResult, FreeSmsTemplates } from './types/freeSms';

/** The shop's code is appended to each. */
const freeSmsUrls = {
  getTemplates: '/retailer/free-sms/templates/',
  sendSms: '/retailer/free-sms/send/',
  getPastMsgs: '/retailer/free-sms/history/list/',
  getPastMsgsDetails: '/retailer/free-sms/history/details/',
  sendAgain: '/retailer/free-sms/history/send/',
  checkIsNewRetailer: '/retailer/free-sms/count/details/',
};

async function ask<T = unknown>(method: Method, url: string, options: RequestOptions) {
  return sendSOA<T>(method, url + path`${await getStoreCode()}`, options);
}

export function getTemplates(query: Query = {}, signal?: AbortSignal) {
  return ask<FreeSmsTemplates>('GET', freeSmsUrls.getTemplates, { query, signal, needs: RECORD });
}

/** Sends a template to customers of the ledger. */
export function sendSms(body: { id: Id; contactIds: Id[] }, signal?: AbortSignal) {
  return ask<Partial<Data<FreeSmsSendResult | null>> | null>('POST', freeSmsUrls.sendSms, { body, signal });
}

export function getPastMsgs(signal?: AbortSignal) {
  return ask('GET', freeSmsUrls.getPastMsgs, { signal });
}

export function getPastMsgsDetails(query: Query = {}, signal?: AbortSignal) {
  return ask('GET', freeSmsUrls.getPastMsgsDetails, { query, signal });
}

export function sendAgain(body: object = {}, signal?: AbortSignal) {
  return ask('POST', freeSmsUrls.sendAgain, { body, signal });
}

/** The shop's numbers of SMS. */
export function checkIsNewRetailer(signal?: AbortSignal) {
  return ask('GET', freeSmsUrls.checkIsNewRetailer, { signal });
}
