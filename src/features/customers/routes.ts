import type { Id, RouteTable } from '@/core/navigation/routes';
import { NotBuiltScreen } from '@/ui/NotBuiltScreen';

declare module '@/core/navigation/routes' {
  interface Routes {
    Customers: { customerAddedMsg?: string } | undefined;
    CustomerDetails: { phoneNumber?: Id } | undefined;
    CustomerOrderList: { orderStatus?: string; customerPhoneNumber?: string } | undefined;
    CustomerKhata: undefined;
    SalesKhata: { customer?: unknown } | undefined;
    ImportCustomers: undefined;
    FreeSMSTemplates: undefined;
    FreeSMSSelectContacts: { selectedTemplateId?: string } | undefined;
  }
}

/** Customers, their ledger and the free messages to them. */
export const customerRoutes = {
  CustomerDetails: { screen: NotBuiltScreen },
  CustomerOrderList: { screen: NotBuiltScreen, initialParams: { orderStatus: '', customerPhoneNumber: '' } },
  CustomerKhata: { screen: NotBuiltScreen, link: 'customer-khata' },
  SalesKhata: { screen: NotBuiltScreen },
  ImportCustomers: { screen: NotBuiltScreen, link: 'import-customers' },
  FreeSMSTemplates: { screen: NotBuiltScreen, isOpen: true },
  FreeSMSSelectContacts: { screen: NotBuiltScreen, initialParams: { selectedTemplateId: '' }, isOpen: true },
} satisfies RouteTable;

/** The screen of the tab `Customers`. The shell holds its route. */
export const CustomersScreen = NotBuiltScreen;
