import { Hono } from 'hono';
import { bodyLimit } from 'hono/body-limit';
import { cors } from 'hono/cors';
import { controls } from './controls/controls';
import type { Demo, DemoContext } from './http/context';
import { gate } from './http/gate';
import { Refusal, refusalBody } from './http/refusals';
import { outsideServices } from './outside/outsideServices';
import { pages } from './outside/pages';
import { pictures } from './outside/pictures';
import { sounds } from './outside/sounds';
import { services } from './services';
import { rememberSessions } from './worlds/sessions';
import { Worlds } from './worlds/worlds';

const APIS = [...services.flatMap(({ api }) => api), outsideServices];
/** The pages of the services come first, because `pages` ends with a route that matches everything else. */
const PARTS = [...services.flatMap(({ pages = [] }) => pages), ...APIS, pages, pictures, sounds, controls];

const firstPiece = (path: string) => path.split('/')[1];
/** The first path segments of all routes in these parts. */
const piecesOf = (parts: Hono<Demo>[]) =>
  new Set(parts.flatMap(({ routes }) => routes.map(({ path }) => firstPiece(path))));

const API_PIECES = piecesOf(APIS);
const OWN_PIECES = piecesOf(PARTS);

/** Routes of the app whose path begins like a service's. */
const APP_LINKS = /^\/payment\/?$/;
const isAmong = (pieces: Set<string | undefined>, path: string) =>
  pieces.has(firstPiece(path)) && !APP_LINKS.test(path);

const MEGABYTE = 1024 * 1024;
/** Pictures and videos of a shop, which need a higher size limit. */
const UPLOADS = /^\/(auxiliaryservice|videoupload|homedelivery\/v1\/productexports)/;
/** The app's development server, which uses another port on this machine. */
const THIS_MACHINE = /^https?:\/\/(localhost|127\.0\.0\.1)(:\d+)?$/;

/**
 * Reads the rest of a refused upload (up to a limit), because the caller can't read the response while still sending.
 */
async function readToEnd(body: ReadableStream<Uint8Array> | null) {
  if (!body || body.locked) return;
  let rest = 500 * MEGABYTE;
  for await (const piece of body) {
    rest -= piece.length;
    if (rest < 0) break;
  }
}

const notFound = (c: DemoContext) =>
  c.json(refusalBody(c.req.path, `Nothing answers ${c.req.method} ${c.req.path}`), 404);

/** Creates the demo marketplace. With `sessionFile`, sessions survive a restart. */
export function createApp(sessionFile?: string) {
  const worlds = new Worlds();
  const saveSessions = sessionFile ? rememberSessions(worlds, sessionFile) : undefined;
  const app = new Hono<Demo>();

  app.onError((error, c) => {
    const refusal = error instanceof Refusal ? error : new Refusal(500, 'Something went wrong');
    // Don't log an error caused by a caller who disconnected.
    if (refusal !== error && !c.req.raw.signal.aborted) console.error(error);
    const logged = c.get('logged');
    if (logged) logged.status = refusal.status;
    return c.json(refusalBody(c.req.path, refusal.message, refusal.errorCode), refusal.status as 400);
  });
  app.notFound(notFound);

  app.use(cors({ origin: (origin) => (THIS_MACHINE.test(origin) ? origin : null) }));
  app.use((c, next) => {
    const maxSize = UPLOADS.test(c.req.path) ? 40 * MEGABYTE : MEGABYTE;
    const onError = async () => {
      await readToEnd(c.req.raw.body);
      return c.json(refusalBody(c.req.path, 'This is too large'), 413, { Connection: 'close' });
    };
    return bodyLimit({ maxSize, onError })(c, next);
  });
  app.use((c, next) => {
    c.set('worlds', worlds);
    return isAmong(API_PIECES, c.req.path) ? gate(c, next) : next();
  });

  app.use('/auth/*', async (_c, next) => {
    await next();
    saveSessions?.();
  });
  for (const part of PARTS) app.route('/', part);
  // An unknown path of a service is a 404, not a route of the web app that is served after this.
  app.use(async (c, next) => {
    if (isAmong(OWN_PIECES, c.req.path)) return notFound(c);
    await next();
  });
  return app;
}
