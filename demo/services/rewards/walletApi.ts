import { Hono } from 'hono';
import type { CoinTransaction, RewardItem, Rewards, RewardTask } from '@/core/api/types/wallet';
import { type Demo, shopFrom } from '../../http/context';
import { Refusal } from '../../http/refusals';
import { pictureOf } from '../../outside/pictures/pictureOf';
import { kept } from '../../worlds/kept';
import { nextNumber } from '../../worlds/numbers';
import type { Shop } from '../../worlds/world';

export const walletApi = new Hono<Demo>();

interface Wallet {
  balance: number;
  transactions: CoinTransaction[];
  /** How often each reward has been taken. */
  redeemed: Record<string, number>;
}

export const walletOf = kept(
  (shop: Shop): Wallet => ({ balance: shop.isEstablished ? 240 : 0, transactions: [], redeemed: {} }),
);

/** What the app reports when the retailer has done something that earns coins. */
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
  },
  { code: 'add_offer', name: 'Add an offer', description: 'Offers bring customers back', coin: 5 },
  { code: 'accept_fast', name: 'Accept in 5 minutes', description: 'Accept a new order at once', coin: 5 },
  {
    code: 'check_prices',
    name: 'Check your prices',
    description: 'See the prices and products we suggest',
    coin: 5,
  },
] satisfies RewardTask[];
const TASK_ROUTES = ['PromoteShop', 'Offers', 'OrderList', 'Recommendations'];

const REWARDS = [
  { code: 'carry_bags', name: '50 carry bags', coin: 200, redeemLimit: 5, isNew: true },
  { code: 'shop_banner', name: 'Banner for your shop', coin: 500, redeemLimit: 1, isNew: false },
  { code: 'weighing_scale', name: 'Digital weighing scale', coin: 2500, redeemLimit: 1, isNew: false },
] satisfies RewardItem[];

function answerOf(shop: Shop) {
  const wallet = walletOf(shop);
  return {
    data: {
      balance: wallet.balance,
      creditEvents: TASKS.map(
        (task, index): RewardTask => ({
          ...task,
          image: pictureOf('card', 'd35400', task.name),
          is_applicable: true,
          routeName: TASK_ROUTES[index],
        }),
      ),
      debitEvents: REWARDS.map(
        (reward): RewardItem => ({
          ...reward,
          image: pictureOf('box', '1f8a70', reward.name),
          is_applicable: (wallet.redeemed[reward.code] ?? 0) < reward.redeemLimit,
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
  if (times >= reward.redeemLimit) throw new Refusal(400, 'You have had this reward already');
  if (wallet.balance < reward.coin) throw new Refusal(400, 'You do not have enough coins');
  wallet.redeemed[code] = times + 1;
  move(shop, 'Debit', reward.name, reward.coin);
}

walletApi.get('/store/wallet/transactions/:code', (c) => {
  const { transactions } = walletOf(shopFrom(c, c.req.param('code')));
  const [month, year] = [Number(c.req.query('month')), Number(c.req.query('year'))];
  const data = transactions.filter(({ createdAt }) => {
    const date = new Date(createdAt ?? '');
    return !month || (date.getMonth() + 1 === month && date.getFullYear() === year);
  });
  return c.json({ data });
});
