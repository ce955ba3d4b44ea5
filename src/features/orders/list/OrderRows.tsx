import type { FlashListRef } from '@shopify/flash-list';
import { type ComponentProps, useRef, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import type { OrderSummary } from '@/core/api/types/orders';
import { PagedList } from '@/ui/PagedList';
import { useText } from '@/ui/useText';
import { BonusOrderSheet } from '../bonus/BonusOrderSheet';
import { useRunningOperation } from '../orderOperations';
import { NoOrders } from './NoOrders';
import { OrderRow } from './OrderListItem';
import type { OrderList } from './useOrderList';

/** Keeps the end of the list clear of the support button. */
const SUPPORT_BUTTON_SPACE = 96;
/** The height that an empty tab needs to show its drawing. */
const ROOM_FOR_DRAWING = 272;

interface Props {
  list: OrderList;
  /** The height that is left for the list. */
  height: number;
}

/**
 * A new order leaves the list while the retailer's decision is on its way, and comes back if that fails. On a slow line it
 * would otherwise still be the first row for whoever returns to accept the next order, and open with "Mark as Dispatched"
 * where "Confirm Order" was.
 */
function NewOrderRow(row: ComponentProps<typeof OrderRow>) {
  const isDecided = useRunningOperation(row.order.id ?? row.order.orderId) !== null;
  return isDecided ? null : <OrderRow {...row} />;
}

/** The list of orders in a tab. */
export function OrderRows({ list, height }: Props) {
  const text = useText();
  const Row = list.tab.key === 'new' ? NewOrderRow : OrderRow;
  const rows = useRef<FlashListRef<OrderSummary>>(null);
  const [isAtTop, setIsAtTop] = useState(true);
  // A list that loads anew begins at its top, and tells of no scrolling.
  if (!isAtTop && list.kind === 'loading') setIsAtTop(true);
  // The sheet is rendered outside the rows: new orders may push its row out of the list while the retailer
  // reads it.
  const [openBonusOrder, setOpenBonusOrder] = useState<number>();

  function followScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    setIsAtTop(nativeEvent.contentOffset.y <= 0);
    list.scrolledTo(rows.current?.computeVisibleIndices().endIndex ?? 0);
  }

  return (
    <>
      <PagedList
        ref={rows}
        list={list.pages}
        keyExtractor={(order) => String(order.id ?? order.orderId)}
        renderItem={({ item }) => <Row order={item} onOpenBonusOrder={setOpenBonusOrder} />}
        empty={
          list.searchText ? (
            text('NO_RESULTS')
          ) : (
            <NoOrders tab={list.tab} hasRoom={height >= ROOM_FOR_DRAWING + SUPPORT_BUTTON_SPACE} />
          )
        }
        pullColor="BLUE"
        bottomSpace={SUPPORT_BUTTON_SPACE}
        canPull={list.kind !== 'empty' || !list.searchText}
        onScroll={followScroll}
        // If the retailer has scrolled down, new orders above must not move the rows in view.
        maintainVisibleContentPosition={{ disabled: isAtTop }}
      />
      {openBonusOrder !== undefined && (
        <BonusOrderSheet
          key={openBonusOrder}
          orderId={openBonusOrder}
          refreshList={list.refreshList}
          onClose={() => setOpenBonusOrder(undefined)}
        />
      )}
    </>
  );
}
