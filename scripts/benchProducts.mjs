import { tsImport } from 'tsx/esm/api';

const PRODUCTS = 5000;
/** Scrolled past at full speed first, so that the measured part scrolls a list that is already long. */
const PRODUCTS_AHEAD = 4000;
const SCROLL_SECONDS = 15;
const PIXELS_PER_SECOND = 1500;

const SEARCHED = 'Chakki Fresh Atta No. 4321';
/** Bursts of keys, with pauses after which the next keys fall into the drawing of the found products. */
const KEY_PAUSES_MS = [60, 60, 330, 60, 420];

/** The element that scrolls the rows of products. */
async function listOfRows(page) {
  const row = page.getByRole('group').first();
  await row.waitFor();
  return row.evaluateHandle((element) => {
    let box = element.parentElement;
    while (getComputedStyle(box).overflowY !== 'auto') box = box.parentElement;
    return box;
  });
}

/** Counts the frames in which a row is missing at the top, in the middle or at the foot of the list. */
async function scroll(page, slowDown) {
  const list = await listOfRows(page);
  await list.evaluate(async (box, count) => {
    const end = count * box.querySelector('[role=group]').offsetHeight;
    while (box.scrollTop < end) {
      box.scrollTop += 4 * box.clientHeight;
      await new Promise(requestAnimationFrame);
    }
  }, PRODUCTS_AHEAD);
  await page.waitForTimeout(1000);

  await slowDown();
  return list.evaluate(
    async (box, { seconds, speed }) => {
      const { left, top, width, height } = box.getBoundingClientRect();
      /** True where no row is drawn: only the list itself is found there. */
      const isBare = (share) => {
        const found = document.elementFromPoint(left + width / 2, top + share * height);
        return !found.closest('[role=group]') && found.querySelector('[role=group]') !== null;
      };
      const counted = { frames: 0, blank: 0 };
      const began = performance.now();
      for (let last = began; last < began + seconds * 1000; ) {
        const now = await new Promise(requestAnimationFrame);
        box.scrollTop += (speed * (now - last)) / 1000;
        last = now;
        counted.frames += 1;
        if ([0.1, 0.5, 0.9].some(isBare)) counted.blank += 1;
      }
      return counted;
    },
    { seconds: SCROLL_SECONDS, speed: PIXELS_PER_SECOND },
  );
}

/** Types without waiting for the page, as a thumb does, and returns what the field then holds. */
async function search(page) {
  await page.getByRole('button', { name: 'Search all added products' }).click();
  const field = page.getByRole('textbox', { name: 'Search all added products' });
  await field.click();
  const keys = [];
  for (const [index, key] of [...SEARCHED].entries()) {
    keys.push(page.keyboard.type(key));
    await new Promise((later) => setTimeout(later, KEY_PAUSES_MS[index % KEY_PAUSES_MS.length]));
  }
  await Promise.all(keys);
  await page.waitForTimeout(1000);
  return field.inputValue();
}

/** Scrolls a sub-category of thousands of products, and searches them, on a page that `slowDown` throttles. */
export async function benchProducts({ page, slowDown, close }) {
  const { signIn } = await tsImport('../journeys/retailer.ts', import.meta.url);
  await signIn(page, { manyProducts: PRODUCTS });
  await page.goto('/products/atta-rice-dal');
  await page.getByRole('button', { name: 'See all' }).first().click();
  await page.getByRole('button', { name: 'Search all added products' }).waitFor();

  const { frames, blank } = await scroll(page, slowDown);
  console.log(`a list of ${PRODUCTS} products: ${blank} of ${frames} frames were blank while it scrolled`);
  const typed = await search(page);
  const order = typed === SEARCHED ? 'in their order' : `as "${typed}"`;
  console.log(`the search among them: ${typed.length} of ${SEARCHED.length} keystrokes arrived, ${order}`);
  await close();
}
