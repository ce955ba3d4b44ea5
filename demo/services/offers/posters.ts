import { Hono } from 'hono';
import type { ComboOffer, OfferProduct, ValueOffer } from '@/core/api/types/offers';
import type { Demo } from '../../http/context';
import { allShops } from '../../outside/page';
import { answerPicture } from '../../outside/pictures/answerPicture';
import { drawAt } from '../../outside/pictures/drawings';
import { wordmark } from '../../outside/pictures/figures';
import { label } from '../../outside/pictures/label';
import { area, type Drawing, placed, polygon, rect, type Shape, stroke } from '../../outside/pictures/shapes';
import { toPaisa } from '../money';
import { offersOf } from './offers';

const WHITE = '#ffffff';
const BLACK = '#131314';
const BLUE = '#2b2ba0';
const PINK = '#b8238e';
const GREEN = '#38b823';

/** In pixels, like the app's own posters. */
const WIDTH = 360;
const FOOTER = 80;

const rays = (x: number, y: number): Shape[] =>
  Array.from({ length: 16 }, (_, ray) => {
    const edge = (step: number): [number, number] => [
      x + 400 * Math.cos((Math.PI * step) / 16),
      y + 400 * Math.sin((Math.PI * step) / 16),
    ];
    return polygon('#fffcd6', [x, y], edge(2 * ray), edge(2 * ray + 1));
  });

const product = ({ imageUrl, displayName, mrp }: OfferProduct, x: number, y: number): Shape[] => [
  ...placed(drawAt(imageUrl ?? ''), [x - 60, y], 1.2),
  ...label(BLACK, displayName ?? '', x, y + 142, 140, 15, 32),
  ...label(BLACK, `MRP ₹${mrp}`, x, y + 170, 120, 13),
  rect(BLACK, x - 34, y + 170, 68, 1.2),
];

function combo({ primaryRetailerProduct, offerRetailerProduct, retailerProduct }: ComboOffer) {
  const { sellingPrice = 0, mrp = 0 } = retailerProduct?.sellingStores?.[0] ?? {};
  const shapes = [
    ...rays(180, 275),
    rect(GREEN, 0, 0, WIDTH, 150),
    stroke(WHITE, 1.2, 'M30 150V51a16 16 0 0 1 16-16h268a16 16 0 0 1 16 16v99M210 36v114'),
    ...label(WHITE, 'OUR COMBO PRICE', 120, 55, 165, 15),
    ...label(WHITE, `₹${sellingPrice}`, 120, 102, 160, 50),
    ...label(WHITE, 'SAVE', 270, 55, 100, 15),
    ...label(WHITE, `₹${toPaisa(mrp - sellingPrice)}`, 270, 102, 106, 34),
    area(WHITE, 'M30 150h300v24a16 16 0 0 1-16 16H46a16 16 0 0 1-16-16Z'),
    stroke(GREEN, 1.2, 'M30 150v24a16 16 0 0 0 16 16h268a16 16 0 0 0 16-16v-24'),
    ...label(GREEN, `MRP ₹${mrp}`, 180, 170, 280, 22),
    ...(primaryRetailerProduct ? product(primaryRetailerProduct, 82, 205) : []),
    stroke(GREEN, 6, 'M166 270h28M180 256v28'),
    ...(offerRetailerProduct ? product(offerRetailerProduct, 278, 205) : []),
  ];
  return { height: 400, colour: GREEN, shapes };
}

const terms = (spendAmount: number, y: number) =>
  label(WHITE, `WHEN YOU SHOP FOR ₹${spendAmount}/- OR MORE`, 180, y, 320, 26, 74);

function value({ spendAmount, discountAmount, offerRetailerProduct: gift }: ValueOffer) {
  if (!gift) {
    const shapes = [
      area(BLUE, 'M80 100V76a16 16 0 0 1 16-16h168a16 16 0 0 1 16 16v24Z'),
      ...label(WHITE, 'FLAT DISCOUNT', 180, 81, 180, 17),
      rect(PINK, 0, 100, WIDTH, 200),
      area(WHITE, 'M80 100h200v84a16 16 0 0 1-16 16H96a16 16 0 0 1-16-16Z'),
      ...label(BLUE, `₹${discountAmount}`, 180, 138, 180, 54),
      ...label(BLUE, 'ON YOUR ORDER', 180, 180, 180, 17),
      ...terms(spendAmount, 250),
    ];
    return { height: 300, colour: BLUE, shapes };
  }
  const shapes = [
    ...rays(90, 150),
    area('#e065be', 'M40 14h40v34H40l13-17ZM320 14h-40v34h40l-13-17Z'),
    rect(PINK, 66, 6, 228, 36),
    ...label(WHITE, 'FREE GIFT', 180, 24, 200, 22),
    ...placed(drawAt(gift.imageUrl ?? ''), [25, 80], 1.35),
    ...label(BLACK, String(gift.displayName).toUpperCase(), 265, 140, 160, 24, 90),
    ...label(GREEN, `WORTH ₹${gift.mrp}`, 265, 205, 160, 18),
    rect(BLUE, 0, 250, WIDTH, 100),
    ...terms(spendAmount, 300),
  ];
  return { height: 350, colour: GREEN, shapes };
}

/** The marketplace's logo and the shop's name. */
const footer = (colour: string, shopName: string, y: number): Shape[] => [
  rect(WHITE, 0, y, WIDTH, FOOTER),
  rect(colour, 0, y, WIDTH, 1.2),
  ...placed(
    [
      area(BLUE, 'M14 52h178v67a18 18 0 0 1-18 18H32a18 18 0 0 1-18-18V52Z'),
      area(
        BLUE,
        'M32 0h142a14 14 0 0 1 13.2 9.3L205 40a20.3 18 0 0 1-40.8 4 20.4 18 0 0 1-40.8 0 20.4 18 0 0 1-40.8 0 20.4 18 0 0 1-40.8 0A20.3 18 0 0 1 1 40L18.8 9.3A14 14 0 0 1 32 0Z',
      ),
      stroke(
        WHITE,
        5,
        'M1 44a20.4 18 0 0 0 40.8 0a20.4 18 0 0 0 40.8 0a20.4 18 0 0 0 40.8 0a20.4 18 0 0 0 40.8 0a20.4 18 0 0 0 40.8 0',
      ),
      ...wordmark(WHITE, 103, 98, 150),
    ],
    [16, y + 14],
    0.38,
  ),
  ...label(colour, shopName.toUpperCase(), 232, y + 40, 224, 20, 48),
];

function poster(offer: ComboOffer | ValueOffer, shopName: string): Drawing {
  const { height, colour, shapes } = offer.offerType === 'SPECIAL_BOGO_OFFER' ? combo(offer) : value(offer);
  const scale = 100 / (height + FOOTER);
  const all = [rect(WHITE, 0, 0, WIDTH, height), ...shapes, ...footer(colour, shopName, height)];
  return { width: WIDTH * scale, shapes: placed(all, [0, 0], scale) };
}

/** The posters of the sample offers. For offers that the retailer makes, the app draws and uploads them. */
export const posters = new Hono<Demo>().get('/files/offers/:code/:name/poster.png', (c) => {
  const shop = allShops(c).find(({ profile }) => String(profile.code) === c.req.param('code'));
  const offer = shop && offersOf(shop).all.find(({ name }) => name === c.req.param('name'));
  return answerPicture(c, offer && poster(offer, shop.profile.displayName ?? ''));
});
