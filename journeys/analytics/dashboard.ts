import type { Page } from '@playwright/test';
import { button } from '../controls';
import type { World } from '../world';

export const DAY_MINUTES = 24 * 60;

export const card = (page: Page, title: string | RegExp) =>
  page.getByRole('region', { name: title, exact: true });

export async function openDashboard(page: Page, entry = 'Business Analytics') {
  await page.goto('/account');
  await button(page, new RegExp(entry)).click();
}

/** Chooses a period that has figures on every day of the month, and that doesn't end during a test. */
export async function chooseLastSevenDays(page: Page) {
  await button(page, /^[A-Z]+ \d{4}$/).click();
  await page.getByRole('radio', { name: /Last 7 days/ }).click();
}

/** Opens the detail screen of a card, for the last seven days. */
export async function openDetails(page: Page, title: string, name: string) {
  await openDashboard(page);
  await chooseLastSevenDays(page);
  await button(card(page, title), name).click();
}

/** The query parameters of all requests to this path so far. */
export async function queriesOf({ requests }: Pick<World, 'requests'>, path: string) {
  return (await requests(path)).map((request) =>
    Object.fromEntries(new URLSearchParams(request.path.split('?')[1])),
  );
}

/** Writes what the app shares into the page's title: the picture's type, or "text", and the message. */
export const watchSharing = (page: Page) =>
  page.addInitScript(() => {
    navigator.canShare = () => true;
    navigator.share = async ({ text, files } = {}) => {
      document.title = `${files?.[0]?.type ?? 'text'} ${text}`;
    };
  });

/** The properties of all engagement events with this name. */
export async function reported({ events }: World, name: string) {
  const posts = await events<{ events: { name?: string; properties: Record<string, unknown> }[] }>(
    'engagement',
  );
  return posts.flatMap((post) =>
    post.events.filter((event) => event.name === name).map(({ properties }) => properties),
  );
}
