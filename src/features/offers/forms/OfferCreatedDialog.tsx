import type { ShopOffer } from '@/core/api/types/offers';
import { errorToast } from '@/core/helpers/errorToast';
import { tellShareOutcome } from '@/core/helpers/tellShareOutcome';
import { useOneAtATime } from '@/core/hooks/useOneAtATime';
import { buttonNames, screenNames } from '@/core/services/eventNames';
import { trackTap } from '@/core/services/trackTap';
import { useMain } from '@/core/state/hooks';
import { download } from '@/platform/files';
import { isAppInstalled, shareAnywhere, shareToApp } from '@/platform/share';
import { useShareIntent } from '@/ui/share/useShareIntent';
import { NoticeDialog } from '@/ui/sheets/NoticeDialog';
import { useText } from '@/ui/useText';
import { isCombo } from '../records/offerKinds';
import { newOfferMessage } from '../records/offerMessage';

interface Props {
  offer: ShopOffer;
  /** Called when the retailer has shared the offer or doesn't want to now. */
  onDone: () => void;
}

/** Asks whether to share an offer that has just been created. */
export function OfferCreatedDialog({ offer, onDone }: Props) {
  const text = useText();
  const store = useMain((main) => main.profile) ?? {};
  const { running, runAlone } = useOneAtATime<'share'>();
  const begin = useShareIntent();

  async function share() {
    const isStillWanted = begin();
    const button = isCombo(offer)
      ? buttonNames.SHARE_BOGO_OFFER_ON_WHATSAPP
      : buttonNames.SHARE_VALUE_OFFER_ON_WHATSAPP;
    trackTap({ button, screen: screenNames.OFFERS });
    const picture = offer.offerShareImageUrl ? await download(offer.offerShareImageUrl, 'jpg') : undefined;
    const hasWhatsApp = await isAppInstalled('whatsapp');
    if (!isStillWanted()) return;
    if (picture === null || hasWhatsApp === null) {
      errorToast();
    } else {
      const content = { message: newOfferMessage(offer, store), picture };
      // Don't wait for the other app: some phones never report that it was closed.
      void (hasWhatsApp ? shareToApp('whatsapp', content) : shareAnywhere(content)).then(tellShareOutcome);
    }
    onDone();
  }

  function later() {
    onDone();
    trackTap({ button: buttonNames.GO_BACK, screen: screenNames.OFFERS });
  }

  return (
    <NoticeDialog
      heading={text('OFFER_SUCCESS_HEADING')}
      backdropTappable={false}
      onClose={later}
      buttons={[
        { label: text('LATER'), onPress: later },
        {
          label: text('SHARE_ON_WHATSAPP'),
          color: 'GREEN_DARK_1',
          disabled: running !== null,
          onPress: () => runAlone('share', share),
        },
      ]}
    >
      {text(isCombo(offer) ? 'COMBO_SUCCESS_DESCRIPTION' : 'VALUE_OFFER_SUCCESS_DESCRIPTION')}
    </NoticeDialog>
  );
}
