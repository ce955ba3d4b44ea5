import { expect, type Page } from '@playwright/test';
import { holdBack } from '../controls';

export const STORY_MS = 5000;

export const bars = (page: Page) =>
  page.getByRole('progressbar', { name: 'New Stories', includeHidden: true });
export const touchZone = (page: Page) => page.getByTestId('story touch zone');

/** Waits until the story at this position, counted from 1, is shown with its picture. */
export async function expectStory(page: Page, position: number) {
  await expect(bars(page)).toHaveAttribute('aria-valuenow', String(position));
  await expect(page.getByRole('button', { name: 'Play video' })).toBeVisible();
}

/**
 * Holds the stories' pictures back, and a story doesn't run before its picture has loaded. The returned function stops
 * the page's clock and lets the pictures load: from then on a story runs only when the journey moves the clock.
 */
export async function holdPictures(page: Page) {
  await page.clock.install();
  const release = await holdBack(page, /\/files\/(stories|vi)\//);
  return async () => {
    await expect(bars(page)).toBeAttached();
    await page.clock.pauseAt((await page.evaluate(() => Date.now())) + 30_000);
    release();
  };
}
