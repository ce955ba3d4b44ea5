import { makeWorld, type World } from '../journeys/world';
import { coachMarkScreens } from '../src/core/state/coachMarks';
import { appBundle, appSettings } from './bundle';
import { Clock } from './clock';
import { startEngine } from './engine';
import { Hand } from './hand';
import { loadLayoutEngine } from './layout';
import { hasPicture, Line, testLine } from './marketplace';
import { installModules } from './native';
import type { Insides } from './native/insides';
import { ViewManager } from './viewManager';

interface Wanted {
  /** Is laid over the samples of the demo marketplace. Null is a phone that is signed out. */
  wish?: object | null;
  /** The link that opens the app; ":order" stands for the shop's newest order. */
  link?: string;
  language?: string;
  /** Whether its owner allows what the app asks for, such as the camera. */
  isAllowing?: boolean;
  /** How long an answer takes to arrive. */
  delayMs?: number;
}

interface Session {
  token: string;
  access_token: string;
  refresh_token: string;
  retailer: { id: number };
  stores: { code: number }[];
}

/** Something that the app has asked of the phone: a toast, a share sheet, a notification. */
export interface Asked {
  what: string;
  given: unknown[];
}

export type Phone = Awaited<ReturnType<typeof startPhone>>;

/** An error says where it arose in its first lines. */
const TOLD_LINES = 5;

/** Nobody explains the screens any more. */
const coachMarks = Object.fromEntries(
  coachMarkScreens.map((screen) => [screen, { count: 99, lastCheck: null }]),
);

/** What a sign-in and the choice of a shop leave on the phone. */
async function keepSession({ storage, secrets }: Insides, world: World, language?: string) {
  const { token, access_token, refresh_token, retailer, stores } = await world.act<Session>('/session');
  const kept = { retailerId: retailer.id, stores, code: world.shops[0]?.code, language };
  for (const [key, value] of Object.entries(kept))
    if (value !== undefined) storage.set(key, JSON.stringify(value));
  for (const [key, value] of Object.entries({ token, access_token, refresh_token }))
    secrets.set(key, JSON.stringify(value));
}

/** Starts the app on a phone of its own, with a retailer of its own. */
export async function startPhone(wanted: Wanted = {}) {
  const { wish = {}, link, language, isAllowing = true, delayMs = 100 } = wanted;
  await loadLayoutEngine();
  const world = await makeWorld(testLine, wish ?? {});

  /** What went wrong in the app. */
  const errors: string[] = [];
  const asked: Asked[] = [];
  const fail = (what: string) => void errors.push(what.split('\n').slice(0, TOLD_LINES).join('\n'));
  const note = (what: string, ...given: unknown[]) => void asked.push({ what, given });

  const clock = new Clock();
  const line = new Line(clock, delayMs);
  const files = new Map<string, string>();
  /** At the marketplace, on the phone, or among the app's own. */
  const canShow = async (picture: string) =>
    picture.startsWith('http') ? hasPicture(picture) : !picture.startsWith('file:') || files.has(picture);
  const views = new ViewManager(clock, (error) => fail(String(error)), note, canShow);
  const engine = startEngine(clock, views, fail);
  const order = world.shops[0]?.orders[0]?.orderId;
  const insides: Insides = {
    clock,
    views,
    line,
    manifest: appSettings(),
    link: link === undefined ? null : `kirovo-partner-staging://${link.replace(':order', String(order))}`,
    storage: new Map([['coachMarks', JSON.stringify(coachMarks)]]),
    secrets: new Map(),
    files,
    isAllowing,
    note,
    tell: (event, ...news) => engine.call('RCTDeviceEventEmitter', 'emit', event, ...news),
    enter: engine.enter,
    failure: (code, message) => Object.assign(engine.error(message), { code }),
    bytes: engine.bytes,
  };
  if (wish) await keepSession(insides, world, language);
  else line.world = world.world;

  const { tellExpo } = installModules(engine, insides);
  engine.run(appBundle());
  engine.call('AppRegistry', 'runApplication', 'kirovoPartner', {
    rootTag: 1,
    initialProps: {},
    fabric: true,
  });

  const hand = new Hand(clock, views, insides.tell);
  return Object.assign(hand, {
    world,
    errors,
    asked,
    sent: line.sent,
    /** An SMS that ends with the app's own hash. */
    receiveSms: (words: string) => insides.tell('com.faizalshap.otpVerify:otpReceived', words),
    receivePush(data: object) {
      const taskName = asked.find(({ what }) => what === 'listen to push messages')?.given[0];
      const executionInfo = { eventId: '1', taskName, appState: 'foreground' };
      tellExpo('ExpoTaskManager', 'TaskManager.executeTask', { data, error: null, executionInfo });
    },
  });
}
