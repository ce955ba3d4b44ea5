import { type ReactElement, useRef, useState } from 'react';
import { uploadCaptures } from '@/core/helpers/uploadCaptures';
import { HiddenCard } from './HiddenCard';

interface Order {
  id: number;
  card: ReactElement;
  deliver: (picture: string | null) => void;
}

/**
 * Makes pictures of cards, each with a width of its own. A card is drawn out of sight, for as long as that
 * takes: `studio` has to stand somewhere on the page, and nobody hears of a card once it has left. Telling a
 * failure is the caller's.
 */
export function useCardStudio() {
  const [orders, setOrders] = useState<Order[]>([]);
  const lastId = useRef(0);

  /** The picture's address on the phone; null when it can't be had. */
  async function capture(card: ReactElement): Promise<string | null> {
    lastId.current += 1;
    const id = lastId.current;
    const picture = await new Promise<string | null>((deliver) =>
      setOrders((all) => [...all, { id, card, deliver }]),
    );
    setOrders((all) => all.filter((order) => order.id !== id));
    return picture;
  }

  /** The picture's address on the server; null when the capture or the upload fails. */
  async function captureAndUpload(card: ReactElement): Promise<string | null> {
    const [address = null] = await uploadCaptures([await capture(card)]);
    return address;
  }

  const studio = orders.map(({ id, card, deliver }) => (
    <HiddenCard key={id} onDone={deliver}>
      {card}
    </HiddenCard>
  ));

  return { capture, captureAndUpload, studio };
}
