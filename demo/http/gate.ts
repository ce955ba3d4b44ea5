import { RESPONSE_ALREADY_SENT } from '@hono/node-server/utils/response';
import { createMiddleware } from 'hono/factory';
import { nextNumber } from '../worlds/numbers';
import { isRecord, log, parseJson, type World } from '../worlds/world';
import { type Demo, type DemoContext, shopFrom } from './context';
import { type Fault, takeFault } from './faults';
import { Refusal, refusalBody } from './refusals';

/** Requests that the app sends before anybody has signed in. */
const OPEN = /^\/(auth|outside)\/|^\/homedelivery\/v1\/(strings|appversion|entitydevicelog|utmleads)\//;
/** The older services need only the token; the newer services also need the access token. */
const OLDER = /^\/(homedelivery|papi|auxiliaryservice|crm)\//;
const LONGEST_LOGGED = 200_000;
const LONGEST_HANG_MS = 10 * 60_000;

/**
 * Every request to a service passes through here: it is logged, gets its fault if one is set, and has its tokens
 * checked. Relative addresses in the response are made absolute with the host name that the caller used.
 */
export const gate = createMiddleware<Demo>(async (c, next) => {
  const body = await readBody(c);
  const world = worldOf(c, body.read);
  const { pathname, search, origin } = new URL(c.req.url);
  const logged = log(world.requests, {
    id: nextNumber(),
    at: new Date().toISOString(),
    method: c.req.method,
    path: pathname + search,
    headers: c.req.header(),
    body: body.length > LONGEST_LOGGED ? `${body.length} characters` : body.read,
  });
  c.set('world', world);
  c.set('body', isRecord(body.read) ? body.read : {});
  c.set('logged', logged);

  const fault = takeFault(world.faults, c.req.method, logged.path);
  if (fault?.hang || fault?.delayMs)
    await wait(fault.hang ? LONGEST_HANG_MS : (fault.delayMs ?? 0), c.req.raw.signal);
  if (fault?.hang || c.req.raw.signal.aborted) return c.body(null, 500);
  if (fault?.status) {
    // Read the upload before refusing it. Closing the connection early would make the browser send its next request
    // twice.
    await c.req.arrayBuffer();
    logged.status = fault.status;
    return c.json(usualBody(pathname, fault) as object, fault.status as 500);
  }

  if (!body.isReadable) throw new Refusal(400, 'The request is not readable');
  if (!OPEN.test(pathname)) {
    checkTokens(c);
    checkShops(c);
  }
  await next();
  logged.status = c.res.status;
  if (fault?.breakOff || fault?.hangUp) {
    c.res = undefined;
    c.res = breakOff(c, fault.hangUp ? '' : '{"data":');
  } else if (c.res.headers.get('content-type')?.startsWith('application/json')) {
    const text = (await c.res.text()).replace(/"\/(files|pictures|sounds|uploads|web)\//g, `"${origin}/$1/`);
    c.res = new Response(text, c.res);
  }
});

const usualBody = (path: string, { body, status }: Fault) =>
  body ?? refusalBody(path, (status ?? 500) >= 500 ? 'Something went wrong' : 'This is not possible now');

interface Body {
  read?: unknown;
  isReadable: boolean;
  length: number;
}

async function readBody(c: DemoContext): Promise<Body> {
  // Routes that expect a form read it themselves.
  const isForm = /^(multipart\/|application\/x-www-form)/.test(c.req.header('content-type') ?? '');
  const text = c.req.method === 'GET' || isForm ? '' : await c.req.text();
  const { length } = text;
  if (!text) return { isReadable: true, length };
  try {
    return { read: parseJson(text), isReadable: true, length };
  } catch {
    return { read: text, isReadable: false, length };
  }
}

const tokenOf = (c: DemoContext) => c.req.header('authorization')?.replace(/^Token /, '') ?? '';

function worldOf(c: DemoContext, body: unknown): World {
  const worlds = c.get('worlds');
  const phoneNumber = c.req.path.startsWith('/auth/') && isRecord(body) && body.phone_number;
  return (
    worlds.ofToken(tokenOf(c))?.world ??
    (phoneNumber ? worlds.ofPhone(String(phoneNumber)) : undefined) ??
    worlds.get(c.req.header('x-demo-world') ?? '') ??
    worlds.usual
  );
}

function checkTokens(c: DemoContext) {
  const found = c.get('worlds').ofToken(tokenOf(c));
  if (!found) throw new Refusal(401, 'Please sign in again');
  if (OLDER.test(c.req.path)) return;
  const { accessToken, accessEnds = Infinity, replaced } = found.session;
  const shown = c.req.header('x-access-token');
  const isUnderWay = shown === replaced?.accessToken && Date.now() < (replaced?.until ?? 0);
  const isValid = shown === accessToken && Date.now() < accessEnds;
  if (!isValid && !isUnderWay) throw new Refusal(401, 'The access token has expired');
  // The phone uses the new tokens, so the old refresh token is no longer needed.
  if (shown === accessToken) delete replaced?.refreshToken;
  if (c.req.header('retailer-id') !== String(found.world.retailerId))
    throw new Refusal(403, 'This is not your account');
}

/** Every shop named in the query or the body must belong to the retailer. */
function checkShops(c: DemoContext) {
  for (const name of ['storeCode', 'storeId', 'store_id', 'shopId']) {
    for (const code of [c.req.query(name), c.get('body')[name]]) if (code) shopFrom(c, String(code));
  }
}

/** Resolves after the delay, or as soon as the caller disconnects. */
function wait(milliseconds: number, caller: AbortSignal): Promise<void> {
  return new Promise((resolve) => {
    const timer = setTimeout(resolve, milliseconds);
    timer.unref();
    caller.addEventListener('abort', () => {
      clearTimeout(timer);
      resolve();
    });
  });
}

/**
 * Closes the connection after the first part of the response, so that the caller gets no result of a processed
 * request.
 */
function breakOff(c: DemoContext, beginning: string): Response {
  // Tests that call the app without a port have no connection to close.
  const outgoing = c.env?.outgoing;
  if (outgoing) {
    if (beginning) {
      outgoing.writeHead(200, { 'Content-Type': 'application/json', 'Content-Length': 1000 });
      outgoing.write(beginning, () => outgoing.destroy());
    } else outgoing.destroy();
    return RESPONSE_ALREADY_SENT.clone();
  }
  return new Response(
    new ReadableStream({
      start(controller) {
        controller.enqueue(new TextEncoder().encode(beginning));
        controller.error(new Error('The connection broke off'));
      },
    }),
  );
}
