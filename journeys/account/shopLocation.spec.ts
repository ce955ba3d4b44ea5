import { button } from '../controls';
import { expect, type Page, test } from '../play';
import { signIn } from '../retailer';
import { field, heading, newShop, quiet, updatesWith } from './shopForms';

const SEARCH = 'Type Landmark, PIN Code, or Location';
const BANER = 'Baner Road, Baner, Pune, Maharashtra 411045';
const GEOCODER = '**/outside/geocode*';

const map = (page: Page) => page.getByRole('application', { name: 'Map' });
const pin = (page: Page) => page.getByRole('img', { name: 'Shop location' });

/** Expects the map to be zoomed in to the streets. */
const expectStreets = (page: Page) =>
  expect(map(page).locator('img.leaflet-tile-loaded[src*="/map-tiles/17/"]').first()).toBeVisible();

/** Drags the map down, which moves the pin to the north. */
async function dragMap(page: Page) {
  const box = await map(page).boundingBox();
  if (!box) throw new Error('There is no map');
  await page.mouse.move(box.x + 60, box.y + 40);
  await page.mouse.down();
  await page.mouse.move(box.x + 60, box.y + 180, { steps: 6 });
  await page.mouse.up();
}

test('a new shop finds its place on the map, and the first step of its set-up is done', async ({ page }) => {
  const world = await signIn(page, newShop());
  await page.clock.install();
  await page.goto('/');
  await button(page, 'Let’s Go !').click();
  await button(page, 'Business Details').click();
  await expect(button(page, 'Save')).toBeDisabled();
  await button(page, 'Set Location on Map').click();

  await expect(page.getByText('Access to Location Denied')).toBeVisible();
  await expect(map(page).locator('img').first()).toBeVisible();
  await dragMap(page);
  await expect(button(page, 'NEXT')).toBeDisabled();
  await expect(pin(page)).toBeHidden();

  // On a fast computer the dialog of the first page still fades out, and keeps the focus until then.
  await expect(page.getByRole('dialog')).toHaveCount(0);
  // Stop the clock, so that on a slow machine the search doesn't start between two letters.
  await page.clock.pauseAt(await page.evaluate(() => Date.now() + 5000));
  await field(page, SEARCH).pressSequentially('ban');
  await page.clock.resume();
  await button(page, /^Baner Road/).click();
  expect(await world.requests('/placesautocomplete/')).toMatchObject([
    { path: expect.stringMatching(/searchText=ban$/) },
  ]);
  await expect(pin(page)).toBeVisible();
  await expectStreets(page);
  await button(page, 'NEXT').click();

  await field(page, 'Shop No./Building Name').fill('Shop 2, Sai Plaza');
  await button(page, 'SAVE ADDRESS').click();
  await expect(page.getByText(`Shop 2, Sai Plaza, ${BANER}`)).toBeVisible();
  // Exactly the chosen place was saved: the map's animation to it hasn't changed the point.
  expect(await updatesWith(world, 'address')).toEqual([
    {
      address: BANER,
      latitude: 18.559,
      longitude: 73.7868,
      buildingName: 'Shop 2, Sai Plaza',
      streetName: '',
      landmark: '',
    },
  ]);

  await button(page, 'Save').click();
  await button(page, /^Next: Add Important Details/).click();
  await expect(button(page, /^Business Details Done/i)).toBeVisible();
  await expect
    .poll(async () => JSON.stringify(await world.events('attribution')))
    .toContain('Business_Details_Submitted');
});

test.describe('with the phone’s position', () => {
  test.use({ permissions: ['geolocation'], geolocation: { latitude: 18.5167, longitude: 73.8776 } });

  test('NEXT goes on only with the address of the point under the pin', async ({ page }) => {
    const world = await signIn(page, quiet);
    await page.goto('/business-details/false');
    await button(page, 'Update Location on Map').click();
    await expect(page.getByText('Shop 4, Laxmi Complex, Paud Road, Kothrud, Pune 411038')).toBeVisible();
    await expectStreets(page);

    // The app sends the geocoder no token, so the demo can't tell the world and `fault` has no effect.
    let failures = 0;
    await page.route(GEOCODER, (route) => {
      failures += 1;
      return route.abort();
    });
    await dragMap(page);
    await expect(page.getByRole('status')).toHaveText('Error Occurred');
    await button(page, 'NEXT').click();
    await expect.poll(() => failures).toBe(2);
    await expect(button(page, 'NEXT')).toBeEnabled();
    await expect(heading(page, 'Update Location')).toBeVisible();

    await page.unroute(GEOCODER);
    await button(page, 'NEXT').click();
    await expect(heading(page, 'Shop Address')).toBeVisible();
    await expect(page.getByText(/^Lane \d+, Kothrud, Pune/).filter({ visible: true })).toBeVisible();

    await button(page, 'Back').click();
    await button(page, /^Set Current Location/).click();
    await expect(page.getByText('MG Road, Camp, Pune, Maharashtra 411001')).toBeVisible();
    await button(page, 'NEXT').click();
    await button(page, 'SAVE ADDRESS').dblclick();
    await expect(heading(page, 'Business Details')).toBeVisible();
    expect(await updatesWith(world, 'address')).toMatchObject([
      { latitude: 18.5167, longitude: 73.8776, buildingName: 'Shop 4, Laxmi Complex' },
    ]);
  });
});
