import { Hono } from 'hono';
import type {
  PendingSettlements,
  SettledSettlements,
  SettlementTransferDetails,
} from '@/core/api/types/settlements';
import { type Demo, type DemoContext, pageByNext, shopFrom } from '../../http/context';
import { Refusal } from '../../http/refusals';
import { allShops, pageRoutes } from '../../outside/page';
import { kept } from '../../worlds/kept';
import { newToken } from '../../worlds/numbers';
import type { Shop } from '../../worlds/world';
import { earningOf, entryOf, isQuick, pendingOrders, timeOfTransfer, totalsOf, transfersOf } from './ledger';
import { pdfOf } from './pdfOf';

const SERVICE = '/settlement/store-settlement';
const PAGE_SIZE = 10;

/** The statements by the secret in their link: a browser opens them without the app's tokens. */
const statementsOf = kept((_: Shop) => new Map<string, string>());

const referenceOf = (shop: Shop, id: number) => `KRVN${shop.profile.code}${id}`;
const dayText = (time: number) => new Date(time).toLocaleDateString('en-GB', { timeZone: 'Asia/Kolkata' });

function askedPeriod(c: DemoContext) {
  const shop = shopFrom(c, c.req.param('code'));
  const [start, end] = [Number(c.req.query('startDate')), Number(c.req.query('endDate'))];
  if (!(start <= end)) throw new Refusal(400, 'Please choose a period');
  const transfers = transfersOf(shop).filter(
    ([id]) => start <= timeOfTransfer(id) && timeOfTransfer(id) <= end,
  );
  return { shop, start, end, transfers, orders: transfers.flatMap(([, orders]) => orders) };
}

export const settlementApi = new Hono<Demo>();

settlementApi.get(`${SERVICE}/pending/:code`, (c) => {
  const orders = pendingOrders(shopFrom(c, c.req.param('code')));
  const rows = orders.map((order) => ({ ...entryOf(order), payableAmount: earningOf([order]) }));
  return c.json({
    ...totalsOf(orders),
    pendingAmount: earningOf(orders),
    count: rows.length,
    ...pageByNext(c, rows, PAGE_SIZE),
  } satisfies PendingSettlements);
});

settlementApi.get(`${SERVICE}/settled/:code`, (c) => {
  const { transfers, orders } = askedPeriod(c);
  const rows = transfers.map(([id, paid]) => {
    const { platformFeeTotal, ...totals } = totalsOf(paid);
    return {
      ...totals,
      id,
      createdOn: new Date(timeOfTransfer(id)).toISOString(),
      settledAmount: earningOf(paid),
      platformFee: { finalValueAndGst: platformFeeTotal },
      isQuickSettlement: isQuick(id),
    };
  });
  return c.json({
    ...totalsOf(orders),
    totalSettledAmount: earningOf(orders),
    count: rows.length,
    ...pageByNext(c, rows, PAGE_SIZE),
  } satisfies SettledSettlements);
});

settlementApi.get(`${SERVICE}/settled/details/:code`, (c) => {
  const shop = shopFrom(c, c.req.param('code'));
  const transfer = transfersOf(shop).find(([id]) => String(id) === c.req.query('id'));
  if (!transfer) throw new Refusal(404, 'There is no such transfer');
  const [id, orders] = transfer;
  const rows = orders.map((order) => ({ ...entryOf(order), paidAmount: earningOf([order]) }));
  return c.json({
    ...totalsOf(orders),
    id,
    transactionId: referenceOf(shop, id),
    totalSettledAmount: earningOf(orders),
    count: rows.length,
    ...pageByNext(c, rows, PAGE_SIZE),
  } satisfies SettlementTransferDetails);
});

settlementApi.get(`${SERVICE}/settled/pdf/:code`, (c) => {
  const { shop, start, end, transfers, orders } = askedPeriod(c);
  const row = (...cells: (string | number)[]) => cells.map((cell) => String(cell).padEnd(15)).join('');
  const name = `${newToken()}.pdf`;
  const statement = pdfOf([
    `Kirovo settlements: ${shop.profile.displayName}`,
    `${dayText(start)} to ${dayText(end)}`,
    '',
    row('Date', 'Transfer', 'UTR', 'Orders', 'Rs.'),
    ...transfers.map(([id, paid]) =>
      row(
        dayText(timeOfTransfer(id)),
        `#${id}`,
        referenceOf(shop, id),
        paid.length,
        earningOf(paid).toFixed(2),
      ),
    ),
    '',
    row('Total', '', '', orders.length, earningOf(orders).toFixed(2)),
  ]);
  statementsOf(shop).set(name, statement);
  return c.json({ data: { pdfLink: new URL(`/files/statements/${name}`, c.req.url).href } });
});

export const statements = pageRoutes().get('/files/statements/:name', (c) => {
  const statement = allShops(c)
    .map((shop) => statementsOf(shop).get(c.req.param('name')))
    .find(Boolean);
  if (!statement) throw new Refusal(404, 'There is no such statement');
  return c.body(statement, 200, { 'Content-Type': 'application/pdf' });
});
