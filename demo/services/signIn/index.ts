import { Hono } from 'hono';
import type { Demo } from '../../http/context';
import { layOver } from '../../worlds/world';
import type { Service } from '../service';
import { type AppSettings, appApi, appSettingsOf } from './appApi';
import { signInApi, signInOf, signInRecord } from './signInApi';

declare module '../service' {
  interface WorldWish extends Partial<AppSettings> {
    /** Whether the next refresh of the tokens ends the session. */
    endSessions?: boolean;
    /** How long the access tokens of later sign-ins and refreshes are valid. */
    accessTokenMs?: number | null;
  }
}

export const signIn: Service = {
  api: [signInApi, appApi],
  // Signs a phone in without the sign-in page. Returns the same record as the sign-in.
  controls: new Hono<Demo>().post('/session', (c) => c.json(signInRecord(c.get('world')), 201)),
  changeWorld(world, { appVersion, strings, endSessions, accessTokenMs }) {
    const settings = appSettingsOf(world);
    settings.appVersion = layOver(settings.appVersion, appVersion);
    settings.strings = layOver(settings.strings, strings);
    if (endSessions !== undefined) signInOf(world).endSessions = endSessions;
    if (accessTokenMs !== undefined) signInOf(world).accessTokenMs = accessTokenMs;
  },
};
