interface Timer {
  due: number;
  run: () => void;
  everyMs: number | undefined;
}

/** An answer that takes longer than this on the computer's own clock is a late one: the phone's time goes on. */
const PATIENCE_MS = 10_000;

const nextTurn = () => new Promise<void>((done) => setImmediate(done));
const patience = () => new Promise<void>((done) => setTimeout(done, PATIENCE_MS).unref());

/**
 * The phone's own time. It passes only while a test lets it, and jumps from timer to timer; while the marketplace works
 * on an answer it stands still. So nobody waits for an animation, and a play goes the same way on a busy computer.
 */
export class Clock {
  now = Date.now();
  #count = 0;
  readonly #timers = new Map<number, Timer>();
  readonly #awaited = new Set<Promise<unknown>>();

  start(run: () => void, ms = 0, repeats = false): number {
    // The app may hand over anything; like the phone, take what is no number for none.
    const delay = Math.max(0, Number(ms) || 0);
    this.#count += 1;
    this.#timers.set(this.#count, { due: this.now + delay, run, everyMs: repeats ? delay : undefined });
    return this.#count;
  }

  stop(timer: number) {
    this.#timers.delete(timer);
  }

  /** Time waits for this work outside the phone. */
  standStillFor(work: Promise<unknown>) {
    this.#awaited.add(work);
    const end = () => this.#awaited.delete(work);
    work.then(end, end);
  }

  /** Lets so much time pass, or less if that is enough. Tells whether it was. */
  async pass(ms: number, isEnough = () => false): Promise<boolean> {
    const end = this.now + ms;
    for (;;) {
      await nextTurn();
      if (isEnough()) return true;
      if (this.#awaited.size > 0) {
        const awaited = [...this.#awaited];
        const isLate = await Promise.race([
          ...awaited.map((work) => work.then(no, no)),
          patience().then(yes),
        ]);
        if (isLate) for (const work of awaited) this.#awaited.delete(work);
        continue;
      }
      const next = this.#next();
      if (!next || next[1].due > end) {
        this.now = end;
        return false;
      }
      this.#run(...next);
    }
  }

  #next(): [number, Timer] | undefined {
    let first: [number, Timer] | undefined;
    for (const entry of this.#timers) if (!first || entry[1].due < first[1].due) first = entry;
    return first;
  }

  #run(id: number, timer: Timer) {
    this.now = Math.max(this.now, timer.due);
    if (timer.everyMs === undefined) this.#timers.delete(id);
    else timer.due = this.now + Math.max(1, timer.everyMs);
    timer.run();
  }
}

const yes = () => true;
const no = () => false;
