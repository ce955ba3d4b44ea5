import { Hono } from 'hono';
import type { AppUpdate, Strings, UtmLead } from '@/core/api/types/app';
import type { Demo } from '../../http/context';
import { kept } from '../../worlds/kept';
import { newToken } from '../../worlds/numbers';
import type { World } from '../../worlds/world';

export const appApi = new Hono<Demo>().basePath('/homedelivery/v1');

export interface AppSettings {
  appVersion: { latestVersion?: number; updateType?: 'MANDATORY' | 'NONMANDATORY' };
  /** Texts that replace the app's own. */
  strings: Strings;
}

export const appSettingsOf = kept((_: World): AppSettings => ({ appVersion: {}, strings: {} }));

appApi.get('/strings/', (c) => c.json(appSettingsOf(c.get('world')).strings));

/** Reports the app's own version as the latest, unless a test has set another. */
appApi.get('/appversion/', (c) => {
  const asking = Number(c.req.query('appCode')) || 1;
  return c.json({
    latestVersion: asking,
    updateType: 'NONMANDATORY',
    ...appSettingsOf(c.get('world')).appVersion,
  } satisfies AppUpdate);
});

appApi.post('/entitydevicelog/', (c) => c.json({ status: true }));

appApi.post('/utmleads/', (c) =>
  c.json({ _id: newToken().slice(0, 24), ...c.get('body') } satisfies UtmLead),
);
appApi.patch('/utmleads/:id', (c) => c.json({ _id: c.req.param('id'), ...c.get('body') } satisfies UtmLead));

appApi.post('/customerfeedback/', (c) => c.json({ status: true }));
