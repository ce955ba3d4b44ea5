import { type ReactElement, useRef, useState } from 'react';
import { onWhatsApp } from '@/core/helpers/onWhatsApp';
import { tellShareOutcome } from '@/core/helpers/tellShareOutcome';
import { PATIENCE_MS } from '@/core/hooks/useCardCapture';
import { useMain } from '@/core/state/hooks';
import { download } from '@/platform/files';
import { shareAnywhere, shareToApp } from '@/platform/share';
import { type SocialShare, SocialShareSheet } from './SocialShareSheet';
import { tellSaleEnd } from './tellSaleEnd';
import { useCardStudio } from './useCardStudio';
import { useShareIntent } from './useShareIntent';

export interface Share {
  message: string;
  /** A path on the phone or an address. Without a picture or a card only the text is shared. */
  picture?: string | null;
  /** Shares the text alone when the picture doesn't come soon, such as the shop's logo beside its link. */
  canGoWithoutPicture?: boolean;
  /** Rendered off screen and captured as the picture. Has to set its own width. */
  card?: ReactElement;
  /** Downloads the picture before the sheet opens, instead of after an app is chosen. */
  fetchesFirst?: boolean;
  /** Shows a preview in the sheet: the picture with this text, or with `true` the picture alone. */
  preview?: string | true;
  /** The link of the picture in a social network. The shop's own page by default; null for none. */
  website?: string | null;
  /** The end of the sale that is shared. */
  saleEnd?: string | null;
  /** Opens the system's share dialog instead of the sheet. */
  skipsSheet?: boolean;
}

interface Preparing {
  subject?: string | number;
  isReady: boolean;
  /** False once another page or card has begun a share: this one will open nothing any more. */
  isStillWanted: () => boolean;
}

/** The system's dialog and WhatsApp take a moment to come. A press until then would open another one over them. */
const COMES_WITHIN_MS = 1000;

/** The content, or a function that creates it. The function returns null if the content's picture isn't available. */
type Wanted = Share | (() => Share | null | Promise<Share | null>);

/**
 * Shares content with the shop's customers and shows failures. Only one share runs at a time: until it is ready, a
 * second press does nothing. Where several cards share this, `subject` names the card, and a press on another card
 * takes the place of the first. The page has to render `sheet`.
 */
export function useShare({ onSheetClose }: { onSheetClose?: () => void } = {}) {
  const shopPage = useMain((main) => main.profile?.website);
  const [shown, setShown] = useState<SocialShare>({});
  const running = useRef<Preparing | null>(null);
  const [isPreparing, setIsPreparing] = useState(false);
  const { capture, studio } = useCardStudio();
  const begin = useShareIntent();
  const dialogAskedAt = useRef(0);
  /** What WhatsApp has got last. */
  const sent = useRef<{ subject?: string | number; at: number }>({ at: 0 });

  async function withPicture(content: Share): Promise<Share | null> {
    let picture: string | null;
    if (content.card) picture = await capture(content.card, PATIENCE_MS);
    else if (content.fetchesFirst) picture = content.picture ? await download(content.picture, 'jpg') : null;
    else return content;
    return picture ? { ...content, picture } : null;
  }

  async function send(
    wanted: Wanted,
    deliver: (content: Share) => void | Promise<void>,
    subject?: string | number,
  ) {
    const last = running.current;
    if (last && (last.isReady || (last.subject === subject && last.isStillWanted()))) return false;
    const isStillWanted = begin();
    const mine: Preparing = { subject, isReady: false, isStillWanted };
    running.current = mine;
    setIsPreparing(true);

    async function run() {
      const asked = typeof wanted === 'function' ? await wanted() : wanted;
      const content = asked && (await withPicture(asked));
      if (!isStillWanted()) return false;
      mine.isReady = true;
      if (content) await deliver(content);
      else tellShareOutcome('no picture');
      return content !== null;
    }
    return run().finally(() => {
      if (running.current !== mine) return;
      running.current = null;
      setIsPreparing(false);
    });
  }

  function offerApps(content: Share) {
    const {
      message,
      picture,
      canGoWithoutPicture,
      preview,
      website = shopPage,
      saleEnd,
      skipsSheet,
    } = content;
    if (skipsSheet) {
      if (Date.now() - dialogAskedAt.current < COMES_WITHIN_MS) return;
      dialogAskedAt.current = Date.now();
      // Don't wait for the system's dialog, because some phones don't report that it was closed.
      void shareAnywhere({ message, picture: picture || undefined }).then(tellShareOutcome);
      return;
    }
    const words = typeof preview === 'string' ? { showOfferMessage: true, offerMessageContent: preview } : {};
    setShown({
      show: true,
      message,
      url: picture,
      canGoWithoutPicture,
      website,
      saleEnd,
      custom: preview !== undefined,
      ...words,
    });
  }

  async function toWhatsApp({ message, picture, saleEnd }: Share, subject?: string | number) {
    if (tellSaleEnd(saleEnd)) return;
    sent.current = { subject, at: Date.now() };
    tellShareOutcome(await shareToApp('whatsapp', { message, picture: picture || undefined }));
  }

  function close() {
    // Keep the content while the sheet slides out.
    setShown((last) => ({ ...last, show: false }));
    onSheetClose?.();
  }

  return {
    /** Resolves to true if the retailer could choose an app. */
    share: (wanted: Wanted, subject?: string | number) => send(wanted, offerApps, subject),
    shareOnWhatsApp: (wanted: Wanted, subject?: string | number) =>
      onWhatsApp(() => {
        const isComing = sent.current.subject === subject && Date.now() - sent.current.at < COMES_WITHIN_MS;
        if (!isComing) void send(wanted, (content) => toWhatsApp(content, subject), subject);
      }),
    isPreparing,
    isSheetOpen: shown.show === true,
    sheet: (
      <>
        {studio}
        <SocialShareSheet {...shown} onClose={close} />
      </>
    ),
  };
}
