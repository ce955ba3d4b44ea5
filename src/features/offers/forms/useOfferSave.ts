import { StackActions } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import type { ShopOffer } from '@/core/api/types/offers';
import { useNavigator } from '@/core/navigation/routes';
import { screenNames } from '@/core/services/eventNames';
import { trackTap } from '@/core/services/trackTap';
import { useIsInFront } from '@/ui/useIsInFront';
import { useOfferSubmission } from '../create/useOfferSubmission';
import { DiscountBadge } from '../posters/discountBadges';
import type { OfferDraft } from '../records/offerDraft';

/** A form whose fields are all valid. */
export interface FilledForm<Offer> {
  /** Resolves once the photos are uploaded. */
  draft: () => Promise<OfferDraft>;
  /** Whether the form differs too much from the stored offer to replace it. */
  outgrows: (stored: Offer) => boolean;
}

type Step = 'filling' | 'asking' | 'created' | 'done';

export type OfferSave = ReturnType<typeof useOfferSave>;

/** Saves an offer form, and then leads to the offer lists. `stored` is the offer that is being edited. */
export function useOfferSave<Offer extends ShopOffer>(
  stored: Offer | undefined,
  form: FilledForm<Offer> | null,
  button: string,
) {
  const navigator = useNavigator();
  const isInFront = useIsInFront();
  const { submit, isSubmitting, studio } = useOfferSubmission({ Badge: DiscountBadge });
  // The offer that the next save replaces. After "Create New Offer" this is the new offer, so the old one stays.
  const [offer, setOffer] = useState(stored);
  const [step, setStep] = useState<Step>('filling');
  const isEdit = stored !== undefined;

  // Runs once the dialog has closed. `popTo` replaces the form by the offer lists in the history.
  useEffect(() => {
    if (step !== 'done' || !isInFront) return;
    navigator.dispatch(StackActions.popTo('Offers', { addingOffer: false, offerType: 'bogo' }));
  }, [step, isInFront, navigator]);

  async function send(replaced?: Offer) {
    setStep('filling');
    const saved = form && (await submit(form.draft(), replaced));
    if (!saved) return;
    setOffer(saved as Offer);
    setStep(replaced ? 'done' : 'created');
  }

  function press() {
    trackTap({ button, screen: screenNames.OFFERS });
    if (!isEdit || !offer) void send();
    else if (form?.outgrows(offer)) setStep('asking');
    else void send(offer);
  }

  return {
    offer: offer as ShopOffer | undefined,
    step,
    isEdit,
    canSubmit: form !== null,
    isBusy: isSubmitting || step === 'done',
    studio,
    press,
    createNew: () => void send(),
    closeDialog: () => setStep('filling'),
    goToOffers: () => setStep('done'),
  };
}
