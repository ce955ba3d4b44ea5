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

/** A period that has figures on any day of the month, and whose end no test runs into. */
export async function chooseLastSevenDays(page: Page) {
  await button(page, /^[A-Z]+ \d{4}$/).click();
  await page.getByRole('radio', { name: /Last 7 days/ }).click();
}

/** Opens the screen behind a card, for the last seven days. */
export async function openDetails(page: Page, title: string, name: string) {
  await openDashboard(page);
  await chooseLastSevenDays(page);
  await button(card(page, title), name).click();
}

/** The query of each request to that path so far. */
export async function queriesOf({ requests }: Pick<World, 'requests'>, path: string) {
  return (await requests(path)).map((request) =>
    Object.fromEntries(new URLSearchParams(request.path.split('?')[1])),
  );
}

/** What is shared becomes the page's title: the type of its picture, if it has one, and its text. */
export const watchSharing = (page: Page) =>
  page.addInitScript(() => {
    navigator.canShare = () => true;
    navigator.share = async ({ text, files } = {}) => {
      document.title = `${files?.[0]?.type ?? 'text'} ${text}`;
    };
  });

/** The fields of each event of that name that the engagement service has received. */
export async function reported({ events }: World, name: string) {
  const posts = await events<{ events: { name?: string; properties: Record<string, unknown> }[] }>(
    'engagement',
  );
  return posts.flatMap((post) =>
    post.events.filter((event) => event.name === name).map(({ properties }) => properties),
  );
}
