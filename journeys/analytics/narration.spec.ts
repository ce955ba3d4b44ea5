import mr from '../../src/core/texts/mr.json';
import { button } from '../controls';
import { expect, type Page, test } from '../play';
import { signIn } from '../retailer';
import { card, openDashboard, reported } from './dashboard';

declare global {
  var players: HTMLAudioElement[];
}

/** The names of the recordings that the browser is playing right now. */
const sounding = (page: Page) =>
  page.evaluate(() =>
    players.filter(({ paused }) => !paused).map(({ src }) => src.replace(/.*\/(\w+)\..*/, '$1')),
  );

test('in Marathi a card speaks Hindi and counts down; another card, or leaving, silences it', async ({
  page,
}) => {
  const world = await signIn(page, { profile: { language_selected: 'mr' } });
  await page.addInitScript(() => {
    localStorage.setItem('language', '"mr"');
    globalThis.players = [];
    const { play } = HTMLAudioElement.prototype;
    HTMLAudioElement.prototype.play = function () {
      // Recordings loop, so that on a slow machine none ends before the test's clock is moved on.
      this.loop = true;
      players.push(this);
      return play.call(this);
    };
  });
  const fetched: string[] = [];
  page.on('response', (response) => {
    if (response.url().endsWith('.m4a')) fetched.push(response.headers()['content-type'] ?? '');
  });
  const now = Date.now();
  const passes = (seconds: number) => page.clock.setFixedTime(now + seconds * 1000);
  await passes(0);
  await openDashboard(page, mr.BUSINESS_ANALYTICS);
  const [overall, orders] = [card(page, mr.OVERALL_METRICS), card(page, mr.ORDER_DETAILS)];
  const countdown = button(page, mr.STOP_EXPLAINER);
  await expect(orders).toBeVisible();
  expect(fetched).toEqual([]);

  await button(overall, mr.PLAY_EXPLAINER).click();
  await expect.poll(() => sounding(page)).toEqual(['overallmetrics_hi']);
  expect(fetched).toContain('audio/mp4');
  const length = await page.evaluate(() => Math.ceil(players[0]?.duration ?? 0));
  const time = (seconds: number) => `00:${String(seconds).padStart(2, '0')}`;
  await expect(countdown).toHaveText(time(length));
  await passes(3);
  await expect(countdown).toHaveText(time(length - 3));
  await countdown.click();
  await expect.poll(() => sounding(page)).toEqual([]);

  await button(overall, mr.PLAY_EXPLAINER).click();
  await expect(countdown).toHaveText(time(length));
  await button(orders, mr.PLAY_EXPLAINER).click();
  await expect.poll(() => sounding(page)).toEqual(['ordermetrics_hi']);
  await expect(button(overall, mr.PLAY_EXPLAINER)).toBeVisible();
  await expect(button(orders, mr.STOP_EXPLAINER)).toBeVisible();
  await passes(60);
  await expect(countdown).toBeHidden();
  await expect.poll(() => sounding(page)).toEqual([]);

  await button(orders, mr.PLAY_EXPLAINER).click();
  await expect.poll(() => sounding(page)).toEqual(['ordermetrics_hi']);
  await button(card(page, mr.KIROVO_OFFERS), mr.VIEW_DETAILS).click();
  await expect.poll(() => sounding(page)).toEqual([]);
  await button(card(page, mr.FLASH_SALES), mr.PLAY_EXPLAINER).click();
  await expect.poll(() => sounding(page)).toEqual(['flashsales_hi']);
  await button(page, mr.BACK).click();
  await expect(button(orders, mr.PLAY_EXPLAINER)).toBeVisible();
  await expect.poll(() => sounding(page)).toEqual([]);

  const ends = async () =>
    (await reported(world, 'AnalyticsAudio_Played')).filter((fields) => fields.Stopped_At_Time);
  await expect
    .poll(ends)
    .toMatchObject([
      { Audio_Played: 'OverAll Metrics', Total_Audio_Time: time(length), Stopped_At_Time: '00:03' },
      { Audio_Played: 'Order Details' },
    ]);
});
