import { Hono } from 'hono';
import type { Demo } from '../../http/context';
import { layOver } from '../../worlds/world';
import type { Service } from '../service';
import { type AppSettings, appApi, appSettingsOf } from './appApi';
import { signInApi, signInOf, signInRecord } from './signInApi';

declare module '../service' {
  interface WorldWish extends Partial<AppSettings> {
    /** The next refresh ends the session. */
    endSessions?: boolean;
  }
}

export const signIn: Service = {
  api: [signInApi, appApi],
  // A signed-in phone without the way through the sign-in screen: the record that the sign-in answers.
  controls: new Hono<Demo>().post('/session', (c) => c.json(signInRecord(c.get('world')), 201)),
  changeWorld(world, { appVersion, strings, endSessions }) {
    const settings = appSettingsOf(world);
    settings.appVersion = layOver(settings.appVersion, appVersion);
    settings.strings = layOver(settings.strings, strings);
    if (endSessions !== undefined) signInOf(world).endSessions = endSessions;
  },
};
