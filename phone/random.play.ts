import { LINKS } from '../journeys/app/links';
import en from '../src/core/texts/en.json';
import { nameOf } from './hand';
import type { Phone } from './phone';
import { expect, test } from './play';

/*
 * A retailer in a hurry, on a bad line: presses, double taps, typing, links and the back button, in any order. After
 * them the app has to show what the marketplace holds. For other ways than these few, or longer ones:
 * SEED=77 STEPS=2000 npm run play -- phone/random.play.ts
 */

const { SEED, STEPS = '60' } = process.env;
const SEEDS = SEED ? [Number(SEED)] : [1, 2, 3, 4];

const SLOWEST_MS = 12_000;
const SHARE_LOST = 0.2;
/** By then every request has been answered or given up, and repeated. */
const CALM_MS = 180_000;
/** They end the session, or the shop. */
const LAST_STEPS = new RegExp(`^(${en.LOGOUT}|${en.DELETE_ACCOUNT})$`, 'i');
const BROKEN = /undefined|\bNaN\b|\bnull\b|\[object Object]|Invalid Date/;

/** Numbers from 0 to 1 that are the same for the same seed (mulberry32). */
function randomNumbers(seed: number) {
  let state = seed;
  return () => {
    state = (state + 0x6d2b79f5) | 0;
    let mixed = Math.imul(state ^ (state >>> 15), 1 | state);
    mixed = (mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed)) ^ mixed;
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 2 ** 32;
  };
}

/** Pages that show most of what a retailer can change, each with the text above it: before that stands news. */
const PAGES = {
  orders: 'Closed',
  account: 'Account Details',
  'products/atta-rice-dal': 'Atta & Flours',
  'products/offers': 'My Combo Offers',
  'delivery-settings': 'Delivery Options',
  'business-details/false': 'Set Shop Timings',
};
/** What may differ between two phones of a shop: the time, and what only one of them has been shown. */
const OWN = /\d\d:\d\d|^\d+$/;

async function show(phone: Phone, page: string, first: string) {
  phone.openLink(page);
  await phone.see(first);
  await phone.wait(3000);
  const texts = phone.texts();
  return texts.slice(texts.indexOf(first)).filter((text) => !OWN.test(text));
}

for (const seed of SEEDS) {
  test(`any ${STEPS} steps, with seed ${seed}`, async ({ startPhone }) => {
    test.setTimeout(60_000 + Number(STEPS) * 1000);
    const random = randomNumbers(seed);
    const oneOf = <Item>(items: Item[]) => items[Math.floor(random() * items.length)];
    const links = Object.values(LINKS).flatMap(({ path, wish }) => (wish ? [] : [path]));
    const phone = await startPhone({ link: 'my-shop' });
    await phone.wait(2000);
    const steps: string[] = [];

    async function press(isDouble: boolean) {
      const control = oneOf(phone.controls().filter((each) => !LAST_STEPS.test(nameOf(each))));
      if (!control) return phone.back();
      steps.push(`${isDouble ? 'double tap' : 'press'} ${nameOf(control)}`);
      const place = await phone.reach(control);
      await phone.touch(...place);
      if (!isDouble) return;
      await phone.wait(60 + random() * 400);
      await phone.touch(...place);
    }

    async function type() {
      const field = oneOf(phone.fields());
      const name = field?.props.accessibilityLabel ?? field?.props.placeholder;
      if (!name) return press(false);
      const words = oneOf(['5', '120', 'Asha', '9876543210', '']) ?? '';
      steps.push(`type "${words}" into ${name}`);
      await phone.type(name, words);
    }

    async function step() {
      const choice = random();
      if (choice < 0.6) return press(false);
      if (choice < 0.75) return press(true);
      if (choice < 0.85) return type();
      if (choice < 0.95) {
        steps.push('back');
        return phone.back();
      }
      const link = oneOf(links) ?? '';
      steps.push(`open ${link}`);
      phone.openLink(link);
    }

    const tell = (what: string) => `${what}. SEED=${seed}, after: ${steps.slice(-12).join(' > ')}`;
    phone.network.usualFault = () => ({
      delayMs: random() * SLOWEST_MS,
      hangUp: random() < SHARE_LOST,
    });
    for (let done = 0; done < Number(STEPS); done += 1) {
      await step();
      await phone.wait(random() * 3000);
      expect(phone.errors, tell('An error in the app')).toEqual([]);
      const texts = phone.texts();
      expect(
        texts.filter((text) => BROKEN.test(text)),
        tell('A broken text'),
      ).toEqual([]);
    }

    phone.network.usualFault = () => ({});
    await phone.wait(CALM_MS);
    const fresh = await startPhone({ besides: phone });
    for (const [page, first] of Object.entries(PAGES))
      expect(
        await show(phone, page, first),
        tell(`The page ${page} isn't what the marketplace holds`),
      ).toEqual(await show(fresh, page, first));
  });
}
