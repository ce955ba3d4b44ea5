import type { ReactNode } from 'react';
import type { Order } from '@/core/api/types/orders';
import { rupees } from '@/core/helpers/rupees';
import { AppText } from '@/ui/AppText';
import { NoticeDialog } from '@/ui/sheets/NoticeDialog';
import { useText } from '@/ui/useText';
import { TotalEarningBreakupDialog } from '../bonus/TotalEarningBreakupDialog';
import { BillRow } from '../components/BillRow';
import type { OrderDialog } from './orderWork';

interface Props {
  kind: OrderDialog['kind'];
  order: Order;
  onClose: () => void;
}

/** The dialogs that only explain something, with one "Okay" button. */
export function OrderInfoDialog({ kind, order, onClose }: Props) {
  const text = useText();
  const payment = order.payment ?? {};

  function notice(heading: string, children: ReactNode, backdropTappable = true) {
    return (
      <NoticeDialog
        heading={heading}
        backdropTappable={backdropTappable}
        onClose={onClose}
        buttons={[{ label: text('OKAY'), color: 'BLUE', onPress: onClose }]}
      >
        {children}
      </NoticeDialog>
    );
  }

  switch (kind) {
    case 'customer approval':
      return notice(text('CUSTOMER_APPROVAL_HEADING'), text('CUSTOMER_APPROVAL_DESCRIPTION'), false);
    case 'order changed':
      return notice(`${text('IMPORTANT')}!`, text('ORDER_HAS_CHANGED'), false);
    case 'platform fee':
      return notice(text('PLATFORM_FEE'), text('PLATFORM_FEE_INFO'));
    case 'flash sale':
      return notice('Kirovo Flash Sale', text('KIROVO_FLASH_SALE_DESC'));
    case 'delivery fee': {
      const known = (amount?: number | null) => (amount ? rupees(amount) : '-- --');
      return notice(
        `${text('DELIVERY_FEE')} ${text('BREAKUP')}`,
        <>
          <BillRow label={text('DELIVERY_FEE')} amount={known(payment.deliveryAmount)} />
          <BillRow label={text('DISTANCE_FEE')} amount={known(payment.distanceCharge)} />
          <AppText size="SM" color="BLACK_LIGHTER">
            {text('DISTANCE_FEE_DESC')}
          </AppText>
        </>,
      );
    }
    case 'value offer': {
      const appliedValueOffer = order.appliedOffers?.find((applied) => applied.offerType === 'VALUE_OFFER');
      return notice(
        `${text('VALUE_OFFER')} ${text('DISCOUNT')}`,
        <AppText size="MD">
          {`${text('VALUE_OFFER_DISCOUNT_DESC')}: `}
          <AppText size="MD" weight="ITALIC">
            {appliedValueOffer?.name}
          </AppText>
        </AppText>,
      );
    }
    case 'total earning':
      return <TotalEarningBreakupDialog orderDetails={order} showTotalEarningBreakup togglePopup={onClose} />;
    default:
      return null;
  }
}
