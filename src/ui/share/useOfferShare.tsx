import { useState } from 'react';
import { onWhatsApp } from '@/core/helpers/onWhatsApp';
import { tellShareOutcome } from '@/core/helpers/tellShareOutcome';
import { useOneAtATime } from '@/core/hooks/useOneAtATime';
import { useMain } from '@/core/state/hooks';
import { shareAnywhere, shareToApp } from '@/platform/share';
import { type SocialShare, SocialShareSheet } from '@/ui/share/SocialShareSheet';

export interface OfferShare {
  message: string;
  /** The text as the share sheet shows it. Without one the sheet only offers the apps. */
  preview?: string;
  /** A file on the phone, or an address. Without one the text goes alone. */
  picture?: string | null;
}

/** Makes what is shared; null when the picture that it needs can't be had. */
type Prepare = () => OfferShare | null | Promise<OfferShare | null>;

/** Shares an offer with the shop's customers. `sheet` has to stand somewhere on the page. */
export function useOfferShare() {
  const website = useMain((main) => main.profile?.website);
  const [shown, setShown] = useState<SocialShare>({});
  const { runAlone } = useOneAtATime();

  function share(prepare: Prepare) {
    return runAlone('share', async () => {
      const offer = await prepare();
      if (!offer) tellShareOutcome('no picture');
      else if (offer.picture) show(offer);
      // Nobody waits for the phone's own dialog: not every phone tells that it was closed.
      else void shareAnywhere({ message: offer.message }).then(tellShareOutcome);
    });
  }

  function show({ message, preview, picture }: OfferShare) {
    setShown({
      show: true,
      message,
      url: picture,
      website,
      custom: preview !== undefined,
      showOfferMessage: true,
      offerMessageContent: preview,
    });
  }

  function shareOnWhatsApp(prepare: Prepare) {
    return onWhatsApp(() =>
      runAlone('share', async () => {
        const offer = await prepare();
        const content = offer && { message: offer.message, picture: offer.picture || undefined };
        tellShareOutcome(content ? await shareToApp('whatsapp', content) : 'no picture');
      }),
    );
  }

  return { share, shareOnWhatsApp, sheet: <SocialShareSheet {...shown} onClose={() => setShown({})} /> };
}
