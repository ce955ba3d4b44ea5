import { Hono } from 'hono';
import type { FreeSmsSendResult, FreeSmsTemplate, FreeSmsTemplates } from '@/core/api/types/freeSms';
import { type Demo, type DemoContext, shopFrom } from '../../http/context';
import { Refusal } from '../../http/refusals';
import { inLanguage } from '../../samples/texts';
import { kept } from '../../worlds/kept';
import { logEvent, type Shop } from '../../worlds/world';
import { customersOf } from './customers';
import { freeSms } from './freeSms';

const FREE_SMS = '/retailer/free-sms';
const SMS_PER_DAY = 100;

interface Sending {
  id: number;
  templateId: number;
  smsText: string;
  contactIds: unknown[];
  sentOn: string;
}

const today = () => new Date().toLocaleDateString('en-CA', { timeZone: 'Asia/Kolkata' });
const sendingsOf = kept((_: Shop): Sending[] => []);
const allowances = kept((_: Shop) => ({ day: today(), left: SMS_PER_DAY }));

/** How many free SMS the shop has left today. The number is reset each day. */
export function allowanceOf(shop: Shop) {
  const allowance = allowances(shop);
  return allowance.day === today()
    ? allowance
    : Object.assign(allowance, { day: today(), left: SMS_PER_DAY });
}

const shopIn = (c: DemoContext) => shopFrom(c, c.req.param('code'));

const templatesOf = ({ profile }: Shop) =>
  freeSms.map(({ tag, text }, index) => ({
    id: index + 1,
    smsText: inLanguage(text, profile.language_selected ?? 'en'),
    tag,
  })) satisfies FreeSmsTemplate[];

function sendingFrom(shop: Shop, id: unknown): Sending {
  const sending = sendingsOf(shop).find((each) => String(each.id) === String(id));
  if (!sending) throw new Refusal(404, 'No such SMS was sent');
  return sending;
}

/** Uses one SMS for each customer. With fewer left than customers chosen, none is sent. */
function send(c: DemoContext, templateId: unknown, ids: unknown): FreeSmsSendResult {
  const shop = shopIn(c);
  const template = templatesOf(shop).find(({ id }) => id === templateId);
  if (!template) throw new Refusal(400, 'Please choose an SMS to send');
  const contactIds = [...new Set(Array.isArray(ids) ? ids : [])];
  const receivers = customersOf(shop).filter(({ id }) => contactIds.includes(id));
  if (receivers.length === 0 || receivers.length < contactIds.length)
    throw new Refusal(400, 'Please choose customers of your shop');
  const allowance = allowanceOf(shop);
  if (receivers.length > allowance.left)
    throw new Refusal(400, `Only ${allowance.left} free SMS are left for today`);

  allowance.left -= receivers.length;
  const sms = { templateId: template.id, smsText: template.smsText };
  const sendings = sendingsOf(shop);
  sendings.unshift({ id: sendings.length + 1, ...sms, contactIds, sentOn: new Date().toISOString() });
  for (const { phoneNumber } of receivers)
    logEvent(c.get('world'), 'sms', { to: phoneNumber, text: sms.smsText });
  return { ...sms, smsSentCustomerCount: receivers.length, ramainingSmsCount: allowance.left };
}

export const freeSmsApi = new Hono<Demo>();

freeSmsApi.get(`${FREE_SMS}/templates/:code`, (c) => {
  const shop = shopIn(c);
  const data = templatesOf(shop);
  return c.json({
    count: data.length,
    data,
    remainingFreeSmsCount: allowanceOf(shop).left,
  } satisfies FreeSmsTemplates);
});

freeSmsApi.post(`${FREE_SMS}/send/:code`, (c) => {
  const { id, contactIds } = c.get('body');
  return c.json({ data: send(c, id, contactIds) });
});

freeSmsApi.get(`${FREE_SMS}/history/list/:code`, (c) => c.json({ data: sendingsOf(shopIn(c)) }));

freeSmsApi.get(`${FREE_SMS}/history/details/:code`, (c) =>
  c.json({ data: sendingFrom(shopIn(c), c.req.query('id')) }),
);

freeSmsApi.post(`${FREE_SMS}/history/send/:code`, (c) => {
  const { templateId, contactIds } = sendingFrom(shopIn(c), c.get('body').id);
  return c.json({ data: send(c, templateId, contactIds) });
});

freeSmsApi.get(`${FREE_SMS}/count/details/:code`, (c) => {
  const shop = shopIn(c);
  const sentCount = sendingsOf(shop).flatMap(({ contactIds }) => contactIds).length;
  return c.json({ data: { sentCount, remainingFreeSmsCount: allowanceOf(shop).left } });
});
