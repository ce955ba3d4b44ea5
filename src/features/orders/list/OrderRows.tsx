import type { FlashListRef } from '@shopify/flash-list';
import { useRef, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import type { OrderSummary } from '@/core/api/types/orders';
import { PagedList } from '@/ui/PagedList';
import { useText } from '@/ui/useText';
import { BonusOrderSheet } from '../bonus/BonusOrderSheet';
import { NoOrders } from './NoOrders';
import { OrderRow } from './OrderListItem';
import type { OrderList } from './useOrderList';

/** What stands at the foot of the page keeps clear of the support button. */
const SUPPORT_BUTTON_SPACE = 96;
/** What an empty tab needs for its drawing and its words. */
const ROOM_FOR_DRAWING = 272;

interface Props {
  list: OrderList;
  /** What the header and the nudge above it leave for the list. */
  height: number;
}

/** The page of a tab. */
export function OrderRows({ list, height }: Props) {
  const text = useText();
  const rows = useRef<FlashListRef<OrderSummary>>(null);
  const [isAtTop, setIsAtTop] = useState(true);
  // Its sheet stands beside the rows: newer orders may push its row out of the list while the retailer reads it.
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
        renderItem={({ item }) => <OrderRow order={item} onOpenBonusOrder={setOpenBonusOrder} />}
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
        // Further down, the rows in view stay where they are when orders come in above them.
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
