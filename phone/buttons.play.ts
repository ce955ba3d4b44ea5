import { LINKS } from '../journeys/app/links';
import en from '../src/core/texts/en.json';
import { nameOf } from './hand';
import type { Phone } from './phone';
import { expect, test } from './play';

/**
 * Presses every button of the pages that links open, each on a fresh phone, and again at the same point before anybody
 * could have seen what the first press did. Nothing may break, and nothing may be sent that one press doesn't send.
 */

/** Between the two taps of a double tap. The answers take longer, as they do on a poor line. */
const GAP_MS = 120;
const DELAY_MS = 300;
const AFTERWARDS_MS = 2000;
/** Each page's buttons are shared out to so many plays, which run side by side. */
const PARTS = 4;

/** What two presses may send more often than one. */
const MEANT: { control?: string; request?: RegExp; because: string }[] = [
  { request: /\/store\/wallet\/redeem\//, because: 'each share earns its coins' },
  { control: en.YES_WOULD_LIKE_TO_RECV, because: 'a switch goes on and off again' },
  { control: en.LIKE, because: 'a like is taken back' },
];

interface Page {
  path: string;
  shows: string | RegExp;
  wish?: object | null;
  /** Closes the dialog that lies over the page at first. */
  first?: string;
}

// The two left out open pages that others open too.
const { NotFound: _, LegacyOrderDetails: __, ...links } = LINKS;
const PAGES: Record<string, Page> = {
  'the home': { path: 'my-shop', shows: en.SHARE_MY_SHOP, first: en.CLOSE },
  ...links,
};

/** What the app has changed at the marketplace. The services that count presses may hear of both. */
const changesOf = ({ sent }: Phone) =>
  sent
    .filter(({ method, path }) => method !== 'GET' && !path.startsWith('/outside/'))
    .map(({ method, path }) => `${method} ${path.replace(/\d{3,}/g, '…')}`);

/** What is in the first list more often than in the second. */
function beyond(all: string[], known: string[]): string[] {
  const rest = [...known];
  return all.filter((each) => {
    const at = rest.indexOf(each);
    if (at >= 0) rest.splice(at, 1);
    return at < 0;
  });
}

for (const [page, { path, shows, wish, first }] of Object.entries(PAGES)) {
  for (let part = 0; part < PARTS; part += 1) {
    test(`the buttons of ${page}, part ${part + 1} of ${PARTS}`, async ({ startPhone }) => {
      test.setTimeout(600_000);

      async function open() {
        const phone = await startPhone({ wish, link: path, delayMs: DELAY_MS });
        await phone.see(shows);
        await phone.wait(1000);
        if (first) await phone.tap(first);
        phone.sent.length = 0;
        return phone;
      }

      let unused: Phone | undefined = await open();
      // Their names are other ones on each phone: they tell of other customers.
      const names = unused.controls().map(nameOf);

      async function press(index: number, times: number) {
        const phone = unused ?? (await open());
        unused = undefined;
        const before = phone.texts().join();
        const control = phone.controls()[index];
        if (!control) throw new Error(`The page ${path} came with fewer buttons than before`);
        const [x, y] = await phone.reach(control);
        for (let tap = 0; tap < times; tap += 1) {
          if (tap > 0) await phone.wait(GAP_MS);
          await phone.touch(x, y);
        }
        await phone.wait(AFTERWARDS_MS);
        const changes = changesOf(phone);
        // The second press has undone the first: now see what a single one brings.
        if (times > 1 && phone.texts().join() === before) await phone.tapAt(x, y);
        return { phone, changes };
      }

      for (const [index, name] of names.entries()) {
        // Rows have the same buttons again and again.
        if (index % PARTS !== part || names.indexOf(name) !== index) continue;
        const where = `${name || 'a button without a name'}, on the page ${path}`;
        const twice = await press(index, 2);
        const { errors, asked } = twice.phone;
        const texts = twice.phone.texts();
        const isLeft = asked.some(({ what }) => what === 'leave the app');
        const isBlank = texts.length === 0 && twice.phone.controls().length === 0 && !isLeft;
        expect.soft(errors.splice(0), `This broke something: ${where}`).toEqual([]);
        expect.soft(texts, `This ends in an error: ${where}`).not.toContain(en.SOMETHING_WENT_WRONG);
        expect.soft(isBlank, `This ends on an empty page: ${where}`).toBe(false);
        if (twice.changes.length === 0) continue;

        const once = await press(index, 1);
        const more = beyond(twice.changes, once.changes).filter(
          (each) => !MEANT.some(({ control, request }) => control === name || request?.test(each)),
        );
        expect.soft(more, `A double tap sends more than a tap: ${where}`).toEqual([]);
      }
    });
  }
}
