import { Hono } from 'hono';
import type { CoinTransaction, RewardItem, Rewards, RewardTask } from '@/core/api/types/wallet';
import { type Demo, shopFrom } from '../../http/context';
import { Refusal } from '../../http/refusals';
import { pictureOf } from '../../outside/pictures/pictureOf';
import { kept } from '../../worlds/kept';
import { nextNumber } from '../../worlds/numbers';
import type { Shop } from '../../worlds/world';
import { SAMPLE_BALANCE, sampleMoves } from './sampleMoves';

export const walletApi = new Hono<Demo>();

interface Wallet {
  balance: number;
  transactions: CoinTransaction[];
  /** How often each reward has been redeemed, by its code. */
  redeemed: Record<string, number>;
  /** The codes of rewards that are not available. */
  withheld: string[];
  tasks: RewardTask[];
}

export const walletOf = kept(
  (shop: Shop): Wallet => ({
    balance: shop.isEstablished ? SAMPLE_BALANCE : 0,
    transactions: shop.isEstablished ? sampleMoves() : [],
    redeemed: shop.isEstablished ? { carry_bags: 1 } : {},
    withheld: [],
    tasks: TASKS.map((task) => ({
      ...task,
      is_applicable: task.code !== 'shop_photos' || !shop.isEstablished,
    })),
  }),
);

/** The event codes that earn coins. The app sends one when the retailer has done the task. */
const EARNED: Record<string, { name: string; coin: number }> = {
  accept_order: { name: 'Order accepted', coin: 5 },
  modify_order: { name: 'Order modified', coin: 5 },
  shop_offers: { name: 'Offer added', coin: 5 },
  card_share: { name: 'Card shared', coin: 5 },
};

const TASKS = [
  {
    code: 'share_card',
    name: 'Share a card',
    description: 'Tell your customers about today’s offers',
    coin: 5,
    image: pictureOf('morning', 'd35400', ''),
    routeName: 'PromoteShop',
  },
  {
    code: 'add_offer',
    name: 'Add an offer',
    description: 'Offers bring customers back',
    coin: 5,
    image: pictureOf('basket', '2f7d4f', ''),
    routeName: 'Offers',
  },
  {
    code: 'accept_fast',
    name: 'Accept in 5 minutes',
    description: 'Accept a new order at once',
    coin: 5,
    image: pictureOf('cartons', '2b2ba0', ''),
    routeName: 'OrderList',
  },
  {
    code: 'check_prices',
    name: 'Check your prices',
    description: 'See the prices and products we suggest',
    coin: 5,
    image: pictureOf('note', '2471a3', ''),
    routeName: 'Recommendations',
  },
  {
    code: 'shop_photos',
    name: 'Add shop photos',
    description: 'Let customers see your shop',
    coin: 100,
    image: pictureOf('shop', 'c0392b', ''),
    routeName: 'Store',
  },
] satisfies RewardTask[];

const INDIA_OFFSET_MS = 330 * 60 * 1000;

const REWARDS = [
  {
    code: 'carry_bags',
    name: '50 carry bags',
    image: pictureOf('bags', '1f8a70', 'Bags'),
    coin: 200,
    redeemLimit: 5,
    isNew: true,
  },
  {
    code: 'shop_banner',
    name: 'Banner for your shop',
    image: pictureOf('signboard', '1f8a70', 'Banner'),
    coin: 500,
    redeemLimit: 1,
    isNew: false,
  },
  {
    code: 'weighing_scale',
    name: 'Digital weighing scale',
    image: pictureOf('scale', '1f8a70', 'Scale'),
    coin: 2500,
    redeemLimit: 1,
    isNew: false,
  },
] satisfies RewardItem[];

function answerOf(shop: Shop) {
  const wallet = walletOf(shop);
  return {
    data: {
      balance: wallet.balance,
      creditEvents: wallet.tasks,
      debitEvents: REWARDS.map(
        (reward): RewardItem => ({
          ...reward,
          is_applicable:
            !wallet.withheld.includes(reward.code) &&
            (wallet.redeemed[reward.code] ?? 0) < reward.redeemLimit,
        }),
      ),
      transactions: wallet.transactions.slice(0, 10),
    },
  } satisfies Rewards;
}

function move(shop: Shop, type: 'Credit' | 'Debit', name: string, amount: number) {
  const wallet = walletOf(shop);
  wallet.balance += type === 'Credit' ? amount : -amount;
  wallet.transactions.unshift({ id: nextNumber(), createdAt: new Date().toISOString(), name, type, amount });
}

walletApi.get('/store/wallet/:code', (c) => c.json(answerOf(shopFrom(c, c.req.param('code')))));

walletApi.post('/store/wallet/redeem/:code', (c) => {
  const shop = shopFrom(c, c.req.param('code'));
  const { eventCode } = c.get('body');
  const earned = Object.hasOwn(EARNED, String(eventCode)) && EARNED[String(eventCode)];
  if (earned) move(shop, 'Credit', earned.name, earned.coin);
  else redeem(shop, String(eventCode));
  return c.json(answerOf(shop));
});

function redeem(shop: Shop, code: string) {
  const reward = REWARDS.find((each) => each.code === code);
  if (!reward) throw new Refusal(400, 'There are no coins for this');
  const wallet = walletOf(shop);
  const times = wallet.redeemed[code] ?? 0;
  if (wallet.withheld.includes(code)) throw new Refusal(400, 'This reward is not available now');
  if (times >= reward.redeemLimit) throw new Refusal(400, 'You have had this reward already');
  if (wallet.balance < reward.coin) throw new Refusal(400, 'You do not have enough coins');
  wallet.redeemed[code] = times + 1;
  move(shop, 'Debit', reward.name, reward.coin);
}

walletApi.get('/store/wallet/transactions/:code', (c) => {
  const { transactions } = walletOf(shopFrom(c, c.req.param('code')));
  const [month, year] = [Number(c.req.query('month')), Number(c.req.query('year'))];
  const data = transactions.filter(({ createdAt }) => {
    const date = new Date(Date.parse(createdAt ?? '') + INDIA_OFFSET_MS);
    return !month || (date.getUTCMonth() + 1 === month && date.getUTCFullYear() === year);
  });
  return c.json({ data });
});
