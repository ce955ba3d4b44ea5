/*
 * Checks the reviews page: sharing a compliment, a complaint that can't be shared, and how the
 * lists are loaded again. Sharing ends in the browser's own dialog, which a test can't read, so
 * the first test replaces it and passes the result on through the page's title. The last test
 * counts requests to tell fresh data from kept data.
 */
import { button } from '../controls';
import { expect, test } from '../play';
import { signIn } from '../retailer';

test('a compliment goes to customers as a picture, with a link to the shop', async ({ page }) => {
  await page.addInitScript(() => {
    // Answering yes for files lets the app share a picture. The type of the first file and the
    // text go into the title, which toHaveTitle can wait for.
    navigator.canShare = () => true;
    navigator.share = async ({ text, files } = {}) => {
      document.title = `${files?.[0]?.type} ${text}`;
    };
  });
  const { shops } = await signIn(page, {});
  await page.goto('/reviews');
  await button(page, /^10 Great Quality of Products/).click();
  await expect(page.getByText('10 compliments!')).toBeVisible();
  await button(page, 'SHARE WITH CUSTOMERS').click();
  await button(page, 'Others').click();

  await expect(page).toHaveTitle(/^image\/png .* I received \*10 GREAT QUALITY OF PRODUCTS\* compliments/);
  // The pattern is built from a string, so the question mark needs two backslashes to be matched
  // literally. The code is that of the shop signed in to.
  await expect(page).toHaveTitle(
    new RegExp(`/${shops[0]?.code}\\?utm_source=B2B_App&utm_medium=analytics_compl`),
  );
});

test('a complaint asks the retailer to get in touch, and is not there to be shared', async ({ page }) => {
  await signIn(page, {});
  await page.goto('/reviews');
  await button(page, 'Slow Order Delivery Speed').click();
  await expect(page.getByText(/The customer was not happy/)).toBeVisible();
  await button(page, 'OKAY').click();
  await expect(page.getByRole('dialog')).toBeHidden();
  await expect(button(page, 'SHARE WITH CUSTOMERS')).toBeHidden();
});

test('reviews come on a retry, and anew whenever the retailer returns to them', async ({ page }) => {
  const { fault, requests } = await signIn(page, {});
  const asked = async (path: string) => (await requests(path)).length;
  for (const path of ['/homedelivery/v1/storereviewsummary/*', '/papi/v1/partners/*/reviews/']) {
    // Three faults for each address use up the tries of the first load. With the one after RETRY
    // that makes 3 + 1 = 4 requests each.
    await fault({ path, times: 3, status: 500 });
  }
  await page.goto('/reviews');
  await expect(page.getByText('Something went wrong!')).toBeVisible();
  await button(page, 'RETRY').click();
  await expect(page.getByText('35 Compliments Received')).toBeVisible();
  await expect(page.getByText('Asha Kulkarni')).toBeVisible();
  expect([await asked('/reviews/'), await asked('/storereviewsummary/')]).toEqual([4, 4]);

  await button(page, 'Account').click();
  await expect(page.getByText('Asha Kulkarni')).toBeHidden();
  await page.goBack();
  await expect(page.getByText('Asha Kulkarni')).toBeVisible();
  // The return asks for the reviews a fifth time, while the summary stays at four requests. The
  // poll is needed because reviews may show before the new request is recorded.
  await expect.poll(() => asked('/reviews/')).toBe(5);
  expect(await asked('/storereviewsummary/')).toBe(4);
});
