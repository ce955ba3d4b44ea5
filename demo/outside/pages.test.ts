import { Kirovo } from '@/core/constants/Kirovo';
import { stickersInfo } from '@/core/constants/stickersInfo';
import { youtube } from '@/core/helpers/videos';
import * as shareTemplates from '@/ui/share/shareTemplates';
import { app, retailer } from '../testing';

/** Opens an address and follows the redirects, as a browser does. */
async function open(address: string): Promise<Response> {
  const headers = { Accept: 'text/html,image/svg+xml' };
  const response = await app.request(address.replace(/^https?:\/\/[^/]*/, ''), { headers });
  const next = response.headers.get('location');
  return next ? open(next) : response;
}

test('every link in the texts that a shop shares leads somewhere, and those to the shop to its page', async () => {
  const { code } = await retailer({ profile: { displayName: 'Asha Stores' } });
  const store = { code, displayName: 'Asha Stores' };
  const { storeLink, businessCardMessage, productCategory, product, inviteFriends } = shareTemplates;
  const texts = [
    storeLink(store),
    businessCardMessage(store),
    productCategory({ categoryId: 'dals-pulses' }, store),
    product({ libraryProductId: 1 }, store),
    inviteFriends(),
  ];
  for (const { message, url = '' } of texts) {
    for (const link of `${message} ${url}`.match(/http\S+/g) ?? []) {
      const page = await open(link);
      expect([link, page.status]).toEqual([link, 200]);
      if (link.includes(String(code))) expect(await page.text()).toContain('Asha Stores');
    }
  }
  expect((await open('/web/shop/1')).status).toBe(404);
});

test('every picture that the app knows by name is there', async () => {
  const { productPlaceholder, categoryPlaceholder, appIcon, shadowFaxPlaceholder } = Kirovo;
  const pictures = [productPlaceholder, categoryPlaceholder, appIcon, shadowFaxPlaceholder];
  const stickers = Object.values(stickersInfo).map(({ url }) => url);
  for (const picture of [...pictures, ...stickers, youtube.videoThumbnail('auth.appGoThrough')]) {
    const { status, headers } = await open(picture);
    expect([picture, status, headers.get('content-type')]).toEqual([picture, 200, 'image/svg+xml']);
  }
});
