import { Hono } from 'hono';
import type { FreeSmsTemplate, FreeSmsTemplates } from '@/core/api/types/freeSms';
import { type Demo, shopFrom } from '../../http/context';
import { inLanguage } from '../../samples/texts';
import { freeSms } from './freeSms';

const SMS_PER_DAY = 100;

export const freeSmsApi = new Hono<Demo>();

freeSmsApi.get('/retailer/free-sms/templates/:code', (c) => {
  const { language_selected } = shopFrom(c, c.req.param('code')).profile;
  const data = freeSms.map(
    ({ tag, text }, index): FreeSmsTemplate => ({
      id: index + 1,
      smsText: inLanguage(text, language_selected ?? 'en'),
      tag,
    }),
  );
  return c.json({ count: data.length, data, remainingFreeSmsCount: SMS_PER_DAY } satisfies FreeSmsTemplates);
});
