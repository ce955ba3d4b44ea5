import { type ReactElement, useRef, useState } from 'react';
import { uploadCaptures } from '@/core/helpers/uploadCaptures';
import { HiddenCard } from './HiddenCard';

interface Order {
  id: number;
  card: ReactElement;
  withinMs?: number;
  deliver: (picture: string | null) => void;
}

/**
 * Captures cards as pictures. Each card has to set its own width and is rendered off screen until it is captured. The
 * page has to render `studio`; if the page is closed first, the promise never resolves. The caller shows failures.
 */
export function useCardStudio() {
  const [orders, setOrders] = useState<Order[]>([]);
  const lastId = useRef(0);

  /** Resolves to the picture's path on the phone, or null if the capture fails. */
  async function capture(card: ReactElement, withinMs?: number): Promise<string | null> {
    lastId.current += 1;
    const id = lastId.current;
    const picture = await new Promise<string | null>((deliver) =>
      setOrders((all) => [...all, { id, card, withinMs, deliver }]),
    );
    setOrders((all) => all.filter((order) => order.id !== id));
    return picture;
  }

  /** Resolves to the picture's address on the server, or null if the capture or the upload fails. */
  async function captureAndUpload(card: ReactElement): Promise<string | null> {
    const [address = null] = await uploadCaptures([await capture(card)]);
    return address;
  }

  const studio = orders.map(({ id, card, withinMs, deliver }) => (
    <HiddenCard key={id} onDone={deliver} withinMs={withinMs}>
      {card}
    </HiddenCard>
  ));

  return { capture, captureAndUpload, studio };
}
