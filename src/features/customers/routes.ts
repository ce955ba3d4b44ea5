import type { CustomerRecord } from '@/core/api/types/customers';
import type { Id, RouteTable } from '@/core/navigation/routes';
import { lazyScreen } from '@/ui/lazyScreen';

declare module '@/core/navigation/routes' {
  interface Routes {
    Customers: { customerAddedMsg?: string } | undefined;
    CustomerDetails: { phoneNumber?: Id } | undefined;
    CustomerOrderList: { orderStatus?: string; customerPhoneNumber?: string } | undefined;
    CustomerKhata: undefined;
    SalesKhata: { customer?: Pick<CustomerRecord, 'name' | 'phoneNumber'> & { id?: Id | null } } | undefined;
    ImportCustomers: { isCustomerDashboard?: boolean } | undefined;
    FreeSMSTemplates: undefined;
    FreeSMSSelectContacts: { selectedTemplateId?: string } | undefined;
  }
}

/** The routes for customers, the customer ledger and free SMS. */
export const customerRoutes = {
  CustomerDetails: {
    screen: lazyScreen(() => import('./details/CustomerDetailsScreen'), 'CustomerDetailsScreen'),
  },
  CustomerOrderList: {
    screen: lazyScreen(() => import('./details/CustomerOrderListScreen'), 'CustomerOrderListScreen'),
    initialParams: { orderStatus: '', customerPhoneNumber: '' },
  },
  CustomerKhata: {
    screen: lazyScreen(() => import('./ledger/CustomerKhataScreen'), 'CustomerKhataScreen'),
    link: 'customer-khata',
  },
  SalesKhata: { screen: lazyScreen(() => import('./ledger/SalesKhataScreen'), 'SalesKhataScreen') },
  ImportCustomers: {
    screen: lazyScreen(() => import('./import/ImportCustomersScreen'), 'ImportCustomersScreen'),
    link: 'import-customers',
  },
  FreeSMSTemplates: {
    screen: lazyScreen(() => import('./freeSms/FreeSmsTemplatesScreen'), 'FreeSmsTemplatesScreen'),
    isOpen: true,
  },
  FreeSMSSelectContacts: {
    screen: lazyScreen(() => import('./freeSms/FreeSmsSelectContactsScreen'), 'FreeSmsSelectContactsScreen'),
    initialParams: { selectedTemplateId: '' },
    isOpen: true,
  },
} satisfies RouteTable;

/** The screen of the Customers tab, whose route is declared in `src/shell`. */
export const CustomersScreen = lazyScreen(() => import('./tab/CustomersScreen'), 'CustomersScreen');
