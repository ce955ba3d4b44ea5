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
/** The services' pages come before everybody's, which end with one for whatever else is asked. */
const PARTS = [...services.flatMap(({ pages = [] }) => pages), ...APIS, pages, pictures, sounds, controls];

const firstPiece = (path: string) => path.split('/')[1];
/** The first pieces of all paths that these parts answer. */
const piecesOf = (parts: Hono<Demo>[]) =>
  new Set(parts.flatMap(({ routes }) => routes.map(({ path }) => firstPiece(path))));

const API_PIECES = piecesOf(APIS);
const OWN_PIECES = piecesOf(PARTS);

/** Links of the app that begin like a service's paths. */
const APP_LINKS = /^\/payment\/?$/;
const isAmong = (pieces: Set<string | undefined>, path: string) =>
  pieces.has(firstPiece(path)) && !APP_LINKS.test(path);

const MEGABYTE = 1024 * 1024;
/** Pictures and videos of a shop; nothing else is anywhere near as large. */
const UPLOADS = /^\/(auxiliaryservice|videoupload|homedelivery\/v1\/productexports)/;
/** The app's development server runs on another port of this machine. */
const THIS_MACHINE = /^https?:\/\/(localhost|127\.0\.0\.1)(:\d+)?$/;

/** Who is still sending hears no answer, so the rest is read and thrown away, within reason. */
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

/** The demo marketplace, with worlds of its own. Sessions outlive it in the file, where one is named. */
export function createApp(sessionFile?: string) {
  const worlds = new Worlds();
  const saveSessions = sessionFile ? rememberSessions(worlds, sessionFile) : undefined;
  const app = new Hono<Demo>();

  app.onError((error, c) => {
    const refusal = error instanceof Refusal ? error : new Refusal(500, 'Something went wrong');
    // Who hangs up in the middle of a request breaks nothing.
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
  // What no service knows must not be taken for a path of the web app, which comes after this.
  app.use(async (c, next) => {
    if (isAmong(OWN_PIECES, c.req.path)) return notFound(c);
    await next();
  });
  return app;
}
