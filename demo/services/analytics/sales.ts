import type {
  AnalyticsCancelledProduct,
  AnalyticsCategoryStat,
  AnalyticsCustomer,
  AnalyticsProductStat,
  AnalyticsRange,
  OrderMetrics,
  PaymentModes,
} from '@/core/api/types/analytics';
import type { OrderItem } from '@/core/api/types/orders';
import type { Shop, ShopOrder } from '../../worlds/world';
import { onSale } from '../catalogue/catalogue';
import { type Product, type ProductVariant, packsOf, unitLabel } from '../catalogue/products';
import { isWithin, sum } from './period';

/** The figures computed from the shop's orders. A cancelled order counts as an order, but not as a sale. */

const MOST_ROWS = 10;

const isCancelled = ({ status }: ShopOrder) => status === 'CANCELLED';
const isDelivered = ({ status }: ShopOrder) => status === 'DELIVERED' || status === 'PICKED UP';
const ordersIn = (shop: Shop, range: AnalyticsRange) =>
  shop.orders.filter(({ createdAt }) => isWithin(range, createdAt));
const salesIn = (shop: Shop, range: AnalyticsRange) =>
  ordersIn(shop, range).filter((order) => !isCancelled(order));
const billOf = (orders: ShopOrder[]) => sum(orders, ({ totalBill }) => totalBill);
const phoneOf = ({ customer }: ShopOrder) => customer?.phoneNumber;
const countOf = (values: unknown[]) => new Set(values).size;

type Group<Row> = [Row, ...Row[]];

function grouped<Row>(rows: Row[], keyOf: (row: Row) => unknown): Group<Row>[] {
  const groups = new Map<unknown, Group<Row>>();
  for (const row of rows) {
    const group = groups.get(keyOf(row));
    if (group) group.push(row);
    else groups.set(keyOf(row), [row]);
  }
  return [...groups.values()];
}

export function orderMetrics(shop: Shop, range: AnalyticsRange) {
  const orders = ordersIn(shop, range);
  const sales = salesIn(shop, range);
  const cancelled = orders.filter(isCancelled);
  const delivered = sales.filter(isDelivered);
  const inProgress = sales.filter((order) => !isDelivered(order));
  const buyers = new Set(sales.map(phoneOf));
  return {
    totalSales: billOf(sales),
    orderCount: orders.length,
    deliveredOrdersSales: billOf(delivered),
    inProgressOrdersSales: billOf(inProgress),
    cancelledOrdersSales: billOf(cancelled),
    deliveredOrdersCount: delivered.length,
    inProgressOrdersCount: inProgress.length,
    cancelledOrdersCount: cancelled.length,
    rateOfCancellation: orders.length > 0 ? Math.round((10_000 * cancelled.length) / orders.length) / 100 : 0,
    salesLoss: billOf(cancelled),
    orderLoss: cancelled.length,
    // Customers with another, successful order aren't lost.
    customerLoss: countOf(cancelled.map(phoneOf).filter((phone) => !buyers.has(phone))),
    insights: '',
  } satisfies OrderMetrics;
}

export function paymentModes(shop: Shop, range: AnalyticsRange): PaymentModes {
  const sales = salesIn(shop, range);
  const digital = sales.filter(({ payment }) => payment?.mode === 'DIGITAL');
  const cash = sales.filter(({ payment }) => payment?.mode !== 'DIGITAL');
  return {
    digitalOrders: digital.length,
    cashOrders: cash.length,
    digitalSales: billOf(digital),
    cashSales: billOf(cash),
  };
}

function savingsOf({ retailer_products: lines, payment }: ShopOrder): number {
  const belowMrp = sum(
    lines ?? [],
    ({ mrp, sellingPrice, quantity }) => Math.max(0, (mrp ?? 0) - (sellingPrice ?? 0)) * quantity,
  );
  return belowMrp + (payment?.valueOfferDiscount ?? 0) + (payment?.couponDiscount ?? 0);
}

/** The customers of these sales, those with the highest revenue first. */
function customersOf(sales: ShopOrder[]): AnalyticsCustomer[] {
  return grouped(sales.filter(phoneOf), phoneOf)
    .map((orders) => {
      const { id, name, phoneNumber, profileImage } = orders[0].customer ?? {};
      return {
        customerId: String(id ?? phoneNumber),
        name,
        phoneNumber,
        profilePicture: profileImage ?? '',
        orderCount: orders.length,
        revenueCount: billOf(orders),
        savings: sum(orders, savingsOf),
      };
    })
    .sort((a, b) => b.revenueCount - a.revenueCount)
    .slice(0, MOST_ROWS);
}

export const topCustomers = (shop: Shop, range: AnalyticsRange) => customersOf(salesIn(shop, range));

/** Customers whose first purchase lies in the period. */
export function newCustomers(shop: Shop, range: AnalyticsRange) {
  const known = new Set(salesIn(shop, { startDate: 0, endDate: range.startDate - 1 }).map(phoneOf));
  return customersOf(salesIn(shop, range).filter((order) => !known.has(phoneOf(order))));
}

/** A line of an order, with its product and variant as they are in the catalogue now. */
interface Line {
  order: ShopOrder;
  item: OrderItem;
  product: Product;
  pack: ProductVariant;
}

function linesOf({ products }: Shop, orders: ShopOrder[]): Line[] {
  const packs = new Map(
    products.flatMap((product) => packsOf(product).map((pack) => [pack.id, { product, pack }] as const)),
  );
  return orders.flatMap((order) =>
    (order.retailer_products ?? []).flatMap((item) => {
      const found = packs.get(item.retailerProductId);
      return found && item.quantity > 0 ? [{ order, item, ...found }] : [];
    }),
  );
}

const countsOf = (lines: Line[]) => ({
  customerCount: countOf(lines.map(({ order }) => phoneOf(order))),
  orderCount: countOf(lines.map(({ order }) => order)),
});

/** The order lines grouped by variant, the most ordered first. */
const byPack = (lines: Line[]) => grouped(lines, ({ pack }) => pack.id).sort((a, b) => b.length - a.length);

export function topProducts(shop: Shop, range: AnalyticsRange, categoryId?: string): AnalyticsProductStat[] {
  const lines = linesOf(shop, salesIn(shop, range)).filter(
    ({ product }) => !categoryId || product.primaryCategoryId === categoryId,
  );
  return byPack(lines).map((sold) => {
    const [{ product, pack }] = sold;
    return {
      retailerProductId: pack.id,
      libraryProductId: pack.libraryProductId,
      image: product.imageUrl,
      displayName: product.displayName,
      unitString: `${pack.unit} ${unitLabel(pack.uom)}`,
      yourPrice: pack.sellingPrice,
      primaryCategory: product.primaryCategory,
      ...countsOf(sold),
    };
  });
}

export function topCategories(shop: Shop, range: AnalyticsRange): AnalyticsCategoryStat[] {
  return grouped(linesOf(shop, salesIn(shop, range)), ({ product }) => product.primaryCategoryId)
    .map((sold) => {
      const { primaryCategoryId, primaryCategory, imageUrl } = sold[0].product;
      return {
        categoryCode: primaryCategoryId,
        image: imageUrl,
        displayName: primaryCategory,
        totalProducts: onSale(shop).filter((product) => product.primaryCategoryId === primaryCategoryId)
          .length,
        soldProducts: countOf(sold.map(({ product }) => product)),
        revenue: sum(sold, ({ item }) => (item.sellingPrice ?? 0) * item.quantity),
        ...countsOf(sold),
      };
    })
    .sort((a, b) => b.revenue - a.revenue);
}

export function topCancelledProducts(shop: Shop, range: AnalyticsRange): AnalyticsCancelledProduct[] {
  return byPack(linesOf(shop, ordersIn(shop, range).filter(isCancelled)))
    .slice(0, MOST_ROWS)
    .map(([{ product, pack }]) => ({
      productId: pack.id,
      productName: product.displayName,
      productImage: product.imageUrl,
      quantity: String(pack.unit),
      unitString: unitLabel(pack.uom),
      sellingPrice: pack.sellingPrice,
      mrp: pack.mrp,
      mrpApplicable: pack.mrpApplicable,
      inStock: pack.inStock,
      status: product.status,
    }));
}
