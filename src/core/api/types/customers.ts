import type { OrderStatus } from './orders';
import type { MonolithPage } from './pages';

/** A customer in the customers tab. */
export interface DashboardCustomer {
  name?: string | null;
  /** Identifies the customer in every request. */
  phoneNumber: string;
  /** "New", "Repeat" or "Imported"; any other text is shown as it is. */
  customerType?: string | null;
  orderCount?: number | null;
  lastCommunicatedOn?: string | null;
  messageNote?: string | null;
  isMessageDisable?: boolean | null;
}

export interface DashboardCustomers {
  customers: DashboardCustomer[];
  totalCount?: number | null;
}

export interface CustomerTypeOption {
  id: number | string;
  label: string | null;
  /** Sent as `customerType`. */
  key: string;
}

export interface CustomerOrderSummary {
  orderId: string | number;
  orderDate?: string | null;
  itemCount?: number | null;
  orderValue?: number | null;
  paymentMethod?: string | null;
  /** `STORE PICKUP` means that the customer collects the order; anything else is a delivery. */
  deliveryMode?: string | null;
  orderTag?: string | null;
  orderStatus?: OrderStatus | null;
  paymentStatus?: string | null;
}

export interface CustomerDetailsRecord extends DashboardCustomer {
  profileImage?: string | null;
  lastOrderOn?: string | null;
  totalSales?: number | null;
  storeVisits?: number | null;
  averageOrderValue?: number | null;
  /** The stickers that the customer gave the shop. */
  appreciations?: { key: string; text: string | null }[] | null;
  openOrders?: CustomerOrderSummary[] | null;
  closedOrders?: CustomerOrderSummary[] | null;
}

/** A ready-made picture message. */
export interface WhatsAppTemplate {
  id: number | string;
  image: string | null;
  description: string | null;
}

/** A customer in the ledger. */
export interface CustomerRecord {
  id: string;
  name?: string | null;
  nickName?: string | null;
  phoneNumber?: string | null;
  profileImage?: string | null;
  orderCount?: number | null;
  orderValue?: number | null;
}

export interface CustomersPage extends MonolithPage<CustomerRecord> {
  hasNext?: boolean | null;
}

export interface NewCustomer {
  name: string;
  phoneNumber: string;
}
