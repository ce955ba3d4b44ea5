import { expect, type Page } from '@playwright/test';
import type { TextKey } from '../../src/core/texts';
import en from '../../src/core/texts/en.json';
import { button } from '../controls';

export const numberOf = (document: TextKey, texts: typeof en) =>
  texts.PLEASE_ENTER_YOUR_ID_NUMBER_STR.replace('{businessKycId}', texts[document]);

/** Fills in all fields except the photos. */
export async function fillIn(page: Page, texts = en, document: TextKey = 'GST_CERTIFICATE') {
  const field = (label: TextKey) => page.getByLabel(texts[label]);
  const choice = (label: TextKey) => button(page, texts[label]);
  await field('ENTER_THE_FULL_NAME_OF_YOUR_SHOP_STR').fill('Asha Stores');
  await field('ENTER_NAME_AS_PER_VALID_DOC_STR').fill('Asha Rao');
  await choice('SELECT_YOUR_SHOPS_CATEGORY_STR').click();
  await button(page, 'KIRANA & GROCERY').click();
  await field('ENTER_THE_PINCODE_OF_YOUR_SHOP_STR').fill('411038');
  await choice('PLEASE_CHOOSE_A_DOCUMENT_FROM_STR').click();
  await page.getByRole('radio', { name: texts[document] }).click();
  await page.getByLabel(numberOf(document, texts)).fill('27ABCDE1234F1Z5');
  await field('ADDITIONAL_MOBILE_NUMBER').fill('9812345678');
  await field('FREE_DELIVERY_RADIUS').fill('2.5');
}

export async function choosePhotos(page: Page, texts = en) {
  const labels = ['UPLOAD_YOUR_PHOTO_KYC', 'INSIDE_THE_SHOP', 'OUTSIDE_THE_SHOP'] as const;
  const fromGallery = button(page, texts.CHOOSE_FROM_LIBRARY_STR);
  for (const label of labels) {
    const photo = button(page, texts[label]);
    await photo.click();
    const chooser = page.waitForEvent('filechooser');
    await fromGallery.click();
    await (await chooser).setFiles('src/assets/onboarding/b2b_app_banner.jpg');
    await expect(fromGallery).toHaveCount(0);
    await expect(photo.locator('img')).toBeVisible();
  }
}
