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
import { isCombo } from '../records/offerKinds';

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
  const [saved, setSaved] = useState<ShopOffer | null>(null);
  const [step, setStep] = useState<Step>('filling');

  // Runs once the dialog has closed. `popTo` replaces the form by the offer lists in the history.
  useEffect(() => {
    if (step !== 'done' || !isInFront || !saved) return;
    const offerType = isCombo(saved) ? 'bogo' : 'freeGift';
    navigator.dispatch(StackActions.popTo('Offers', { addingOffer: false, offerType }));
  }, [step, saved, isInFront, navigator]);

  async function send(replaced?: Offer) {
    setStep('filling');
    const offer = form && (await submit(form.draft(), replaced));
    if (!offer) return;
    setSaved(offer);
    setStep(replaced ? 'done' : 'created');
  }

  function press() {
    trackTap({ button, screen: screenNames.OFFERS });
    if (!stored) void send();
    else if (form?.outgrows(stored)) setStep('asking');
    else void send(stored);
  }

  return {
    saved,
    step,
    isEdit: stored !== undefined,
    canSubmit: form !== null,
    isBusy: isSubmitting || step === 'done',
    studio,
    press,
    createNew: () => void send(),
    keepFilling: () => setStep('filling'),
    goToOffers: () => setStep('done'),
  };
}
