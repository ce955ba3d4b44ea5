import { Hono } from 'hono';
import { type Demo, shopFrom } from '../../http/context';
import { freeSms } from '../../samples/freeSms';
import type { Texts } from '../../samples/remoteSettings';

const SMS_PER_DAY = 100;

export const freeSmsApi = new Hono<Demo>();

freeSmsApi.get('/retailer/free-sms/templates/:code', (c) => {
  const { language_selected = 'en' } = shopFrom(c, c.req.param('code')).profile;
  const data = freeSms.map(({ tag, text }, index) => ({
    id: index + 1,
    smsText: text[language_selected as keyof Texts] ?? text.en,
    tag,
  }));
  return c.json({ count: data.length, data, remainingFreeSmsCount: SMS_PER_DAY });
});
