import { Hono } from 'hono';
import type { RefreshedTokens, Shop as ShopEntry, SignIn } from '@/core/api/types/signIn';
import type { Demo } from '../../http/context';
import { Refusal } from '../../http/refusals';
import { kept } from '../../worlds/kept';
import { newToken } from '../../worlds/numbers';
import { logEvent, type Session, type Shop, type World } from '../../worlds/world';
import { startSession } from '../../worlds/worlds';

/** How long the previous access token stays valid, for requests that are already under way. */
const GRACE_MS = 10_000;

export const signInApi = new Hono<Demo>();

export const signInOf = kept((_: World) => ({
  /** Whether a one-time code was sent and hasn't been used yet. */
  codeSent: false,
  endSessions: false,
  /** How long an access token is valid. Null: until the next one. */
  accessTokenMs: null as number | null,
}));

signInApi.post('/auth/send-otp', (c) => {
  const phoneNumber = String(c.get('body').phone_number ?? '');
  if (!/^[6-9]\d{9}$/.test(phoneNumber)) throw new Refusal(400, 'Please enter a valid mobile number');
  const world = c.get('worlds').openFor(phoneNumber);
  signInOf(world).codeSent = true;
  logEvent(world, 'sms', { to: phoneNumber, text: `${world.code} is your Kirovo Partner code` });
  return c.json({ data: { message: 'OTP sent' } });
});

signInApi.post('/auth/login', (c) => {
  const { phone_number, otp } = c.get('body');
  const world = c.get('worlds').ofPhone(String(phone_number ?? ''));
  const typed = c.req.header('otp') ?? String(otp ?? '');
  if (!world || !signInOf(world).codeSent || typed !== world.code) throw new Refusal(401, 'Wrong OTP');
  signInOf(world).codeSent = false;
  return c.json({ data: signInRecord(world) });
});

/** Signs in another phone. Others stay signed in. */
export function signInRecord(world: World): SignIn {
  const session = startSession(world);
  limitAccess(world, session);
  return {
    token: session.token,
    access_token: session.accessToken,
    refresh_token: session.refreshToken,
    retailer: { id: world.retailerId },
    stores: world.shops.map(entryOf),
    logout_user: signInOf(world).endSessions,
  };
}

function limitAccess(world: World, session: Session) {
  const { accessTokenMs } = signInOf(world);
  session.accessEnds = accessTokenMs === null ? undefined : Date.now() + accessTokenMs;
}

function entryOf({ profile }: Shop): ShopEntry {
  const { code, displayName, storeType, phoneNumber, alternatePhoneNumber, whatsappNumber } = profile;
  return {
    code,
    store_name: displayName,
    store_type: storeType?.id,
    phone_number: phoneNumber,
    alternatePhoneNumber,
    whatsappNumber,
    address: { street_address: profile.address, zip_code: profile.pinCode },
  };
}

signInApi.post('/auth/refresh-token', (c) => {
  const { access_token, refresh_token } = c.get('body');
  const token = c.req.header('authorization')?.replace(/^Token /, '') ?? '';
  const found = c.get('worlds').ofToken(token);
  const holds = (pair?: { accessToken: string; refreshToken?: string }) =>
    pair?.refreshToken === refresh_token && pair?.accessToken === access_token;
  const isUnheard = Boolean(refresh_token) && holds(found?.session.replaced);
  if (!found || !(isUnheard || holds(found.session))) throw new Refusal(401, 'Please sign in again');
  const { session } = found;
  if (signInOf(found.world).endSessions) {
    found.world.sessions = [];
    const ended: RefreshedTokens = { access_token: '', refresh_token: '', logout_user: true };
    return c.json({ data: ended });
  }
  if (!isUnheard) {
    const { accessToken, refreshToken } = session;
    session.replaced = { accessToken, refreshToken, until: Date.now() + GRACE_MS };
    session.accessToken = newToken();
    session.refreshToken = newToken();
    limitAccess(found.world, session);
  }
  const data: RefreshedTokens = { access_token: session.accessToken, refresh_token: session.refreshToken };
  return c.json({ data });
});
