import type { Reporter, TestCase } from '@playwright/test/reporter';
import { LACK } from './play';

/** Tells at the end what the app has asked of the phone in vain. Add it to the stand-ins in `native/`. */
export default class Lacks implements Reporter {
  readonly #all = new Set<string>();

  onTestEnd({ annotations }: TestCase) {
    for (const { type, description } of annotations) if (type === LACK) this.#all.add(description ?? '');
  }
  onEnd() {
    for (const name of [...this.#all].sort()) console.log(`${LACK} ${name}`);
  }
}
