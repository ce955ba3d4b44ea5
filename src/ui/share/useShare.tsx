import { type ReactElement, useState } from 'react';
import { onWhatsApp } from '@/core/helpers/onWhatsApp';
import { tellShareOutcome } from '@/core/helpers/tellShareOutcome';
import { useOneAtATime } from '@/core/hooks/useOneAtATime';
import { useMain } from '@/core/state/hooks';
import { download } from '@/platform/files';
import { shareAnywhere, shareToApp } from '@/platform/share';
import { type SocialShare, SocialShareSheet } from './SocialShareSheet';
import { useCardStudio } from './useCardStudio';
import { useShareIntent } from './useShareIntent';

export interface Share {
  message: string;
  /** A file on the phone, or an address. Without a picture or a card the text goes alone. */
  picture?: string | null;
  /** Is captured out of sight and goes as the picture. It needs a width of its own. */
  card?: ReactElement;
  /** Fetches the picture before the sheet opens, not once an app is chosen. */
  fetchesFirst?: boolean;
  /** The sheet shows first what the customers will get: the picture with this text, or (true) alone. */
  preview?: string | true;
  /** What a social network links the picture to: the shop's own page, unless null or another is given. */
  website?: string | null;
  /** Opens the phone's own dialog in the place of the sheet. */
  skipsSheet?: boolean;
}

/** What is shared, or how to make it; that answers null when the picture that it needs can't be had. */
type Wanted = Share | (() => Share | null | Promise<Share | null>);

/**
 * Shares with the shop's customers, one thing at a time, and tells a failure. `sheet` has to stand somewhere on
 * the page.
 */
export function useShare({ onSheetClose }: { onSheetClose?: () => void } = {}) {
  const shopPage = useMain((main) => main.profile?.website);
  const [shown, setShown] = useState<SocialShare>({});
  const { running, runAlone } = useOneAtATime<'share'>();
  const { capture, studio } = useCardStudio();
  const begin = useShareIntent();

  async function withPicture(content: Share): Promise<Share | null> {
    let picture: string | null;
    if (content.card) picture = await capture(content.card);
    else if (content.fetchesFirst) picture = content.picture ? await download(content.picture, 'jpg') : null;
    else return content;
    return picture ? { ...content, picture } : null;
  }

  async function send(wanted: Wanted, deliver: (content: Share) => void | Promise<void>) {
    const isSent = await runAlone('share', async () => {
      const isStillWanted = begin();
      const asked = typeof wanted === 'function' ? await wanted() : wanted;
      const content = asked && (await withPicture(asked));
      if (!isStillWanted()) return false;
      if (content) await deliver(content);
      else tellShareOutcome('no picture');
      return content !== null;
    });
    return isSent === true;
  }

  function offerApps({ message, picture, preview, website = shopPage, skipsSheet }: Share) {
    if (skipsSheet) {
      // Nobody waits for the phone's own dialog: not every phone tells that it was closed.
      void shareAnywhere({ message, picture: picture || undefined }).then(tellShareOutcome);
      return;
    }
    const words = typeof preview === 'string' ? { showOfferMessage: true, offerMessageContent: preview } : {};
    setShown({ show: true, message, url: picture, website, custom: preview !== undefined, ...words });
  }

  async function toWhatsApp({ message, picture }: Share) {
    tellShareOutcome(await shareToApp('whatsapp', { message, picture: picture || undefined }));
  }

  function close() {
    // What it shows stays until the sheet has slid away.
    setShown((last) => ({ ...last, show: false }));
    onSheetClose?.();
  }

  return {
    /** Answers whether the retailer got to choose an app. */
    share: (wanted: Wanted) => send(wanted, offerApps),
    shareOnWhatsApp: (wanted: Wanted) => onWhatsApp(() => send(wanted, toWhatsApp)),
    isPreparing: running !== null,
    isSheetOpen: shown.show === true,
    sheet: (
      <>
        {studio}
        <SocialShareSheet {...shown} onClose={close} />
      </>
    ),
  };
}
