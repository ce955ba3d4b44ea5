import { path, type Query } from './http';
import { getStoreCode } from './requestHeaders';
import { sendSOA } from './services';

/** A ready-made SMS. */
export interface FreeSmsTemplate {
  id: number;
  smsText: string;
  /** May hold HTML character references. */
  tag?: string;
}

export interface FreeSmsTemplates {
  count?: number;
  data?: FreeSmsTemplate[];
  /** How many SMS the shop may still send today. */
  remainingFreeSmsCount?: number;
}

export async function getTemplates(query: Query = {}, signal?: AbortSignal) {
  const resource = path`/retailer/free-sms/templates/${await getStoreCode()}`;
  return sendSOA<FreeSmsTemplates>('GET', resource, { query, signal });
}
