interface Timer {
  due: number;
  run: () => void;
  repeatMs?: number;
}

/**
 * The phone's time. It passes only in `pass`, which jumps from timer to timer. So a play never waits for an animation,
 * and runs the same way on a busy computer.
 */
export class Clock {
  now = Date.now();
  #lastId = 0;
  readonly #timers = new Map<number, Timer>();
  #outsideWork = 0;

  start(run: () => void, ms = 0, repeats = false): number {
    const delay = Math.max(0, Number(ms) || 0);
    this.#lastId += 1;
    this.#timers.set(this.#lastId, {
      due: this.now + delay,
      run,
      repeatMs: repeats ? Math.max(1, delay) : undefined,
    });
    return this.#lastId;
  }

  stop(timer: number) {
    this.#timers.delete(timer);
  }

  /** Stops the phone's time while the marketplace works, however long that takes on this computer. */
  async standStillFor<Result>(work: Promise<Result>): Promise<Result> {
    this.#outsideWork += 1;
    try {
      return await work;
    } finally {
      this.#outsideWork -= 1;
    }
  }

  /** Lets time pass until `isEnough`, at most `ms`. Resolves to whether it was enough. */
  async pass(ms: number, isEnough = () => false): Promise<boolean> {
    const end = this.now + ms;
    for (;;) {
      // Promises of the app and answers of the marketplace settle in the meantime.
      do await new Promise(setImmediate);
      while (this.#outsideWork > 0);
      if (isEnough()) return true;
      const [id, timer] = this.#next() ?? [];
      if (id === undefined || !timer || timer.due > end) {
        this.now = end;
        return false;
      }
      this.now = Math.max(this.now, timer.due);
      if (timer.repeatMs) timer.due = this.now + timer.repeatMs;
      else this.#timers.delete(id);
      timer.run();
    }
  }

  #next(): [number, Timer] | undefined {
    let next: [number, Timer] | undefined;
    for (const entry of this.#timers) if (!next || entry[1].due < next[1].due) next = entry;
    return next;
  }
}
