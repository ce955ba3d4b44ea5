import { AppState } from 'react-native';
import { isLost, isServerFailure } from '@/core/api/failures';
import { send } from '@/core/api/http';
import { OUTSIDE_SERVICES, type OutsideService } from '@/core/config';

/** What a tracking call says about its event, in fields of the caller's choice. */
export type TrackingRecord = Record<string, unknown>;

interface Report {
  /** What the service is to do, such as `event`, `screen` or `login`. */
  operation: string;
  name?: string;
  properties?: TrackingRecord;
  userId?: string;
  at: string;
}

/** Reports that come close together travel together, behind whatever the screen itself asks for. */
const GATHER_MS = 2000;
const TRY_AGAIN_MS = 30_000;
const MAX_POSTED = 100;
/** What waits for a connection; beyond it the oldest go first. */
const MAX_WAITING = 1000;

/** The record as it is now. One that can't be written as JSON would hold up every report behind it. */
function snapshot(properties?: TrackingRecord): TrackingRecord | undefined {
  try {
    return properties && JSON.parse(JSON.stringify(properties));
  } catch {
    return undefined;
  }
}

/** A post goes under one user's name, so it ends where that user has left. */
function postLength(reports: Report[]): number {
  const next = reports.findIndex((report, at) => {
    const before = reports[at - 1]?.userId;
    return before !== undefined && report.userId !== before;
  });
  return Math.min(next === -1 ? reports.length : next, MAX_POSTED);
}

/**
 * The line to one outside service. Whoever reports something never waits and never hears of a failure.
 * A service without an address gets nothing.
 */
export function outsideClient(service: OutsideService) {
  const address = OUTSIDE_SERVICES[service];
  let waiting: Report[] = [];
  let userId: string | undefined;
  let timer: ReturnType<typeof setTimeout> | undefined;
  let posting: Promise<void> | null = null;

  function flushIn(delayMs: number) {
    timer ??= setTimeout(flush, delayMs);
  }

  function flush(): Promise<void> {
    if (posting) return posting.then(flush);
    clearTimeout(timer);
    timer = undefined;
    posting = post().finally(() => {
      posting = null;
    });
    return posting;
  }

  async function post() {
    const events = waiting.slice(0, postLength(waiting));
    if (events.length === 0) return;
    // By now the user may have signed out, but the reports are still theirs.
    const sender = events.at(-1)?.userId;
    const headers = { 'Content-Type': 'application/json' };
    const answer = await send('POST', address, { headers, body: { userId: sender, events } });
    // A service that is down gets them later; what it has refused, it would refuse again.
    const isUnheard = !answer.ok && (isLost(answer.failure) || isServerFailure(answer.failure));
    if (!isUnheard) waiting = waiting.filter((report) => !events.includes(report));
    if (waiting.length > 0) flushIn(isUnheard ? TRY_AGAIN_MS : 0);
  }

  // Out of sight the app's timers stand still, and the phone may end it: a share would never be told.
  if (address)
    AppState.addEventListener('change', (state) => {
      if (state === 'background') void flush();
    });

  return {
    report(operation: string, name?: string, properties?: TrackingRecord) {
      if (!address) return;
      waiting.push({
        operation,
        name,
        properties: snapshot(properties),
        userId,
        at: new Date().toISOString(),
      });
      if (waiting.length > MAX_WAITING) waiting.shift();
      flushIn(GATHER_MS);
    },
    /** Whose reports the next ones are. */
    setUser(id: string | number | undefined) {
      userId = id === undefined ? undefined : String(id);
    },
    /** Sends what waits at once, for an app that is about to end. */
    flush,
  };
}
