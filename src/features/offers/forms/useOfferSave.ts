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

/** A form that may be sent. */
export interface FilledForm<Offer> {
  /** Waits for the photos. */
  draft: () => Promise<OfferDraft>;
  /** Whether it is too far from this offer to take its place. */
  outgrows: (stored: Offer) => boolean;
}

type Step = 'filling' | 'asking' | 'created' | 'done';

export type OfferSave = ReturnType<typeof useOfferSave>;

/** The way of a form from its submit button to the lists. `stored` is the offer that it edits. */
export function useOfferSave<Offer extends ShopOffer>(
  stored: Offer | undefined,
  form: FilledForm<Offer> | null,
  button: string,
) {
  const navigator = useNavigator();
  const isInFront = useIsInFront();
  const { submit, isSubmitting, studio } = useOfferSubmission({ Badge: DiscountBadge });
  // After "Create New Offer" the form holds the new one: a later save leaves the old one alone.
  const [offer, setOffer] = useState(stored);
  const [step, setStep] = useState<Step>('filling');
  const isEdit = stored !== undefined;

  // Once the dialog has closed; the lists take the form's place in the history.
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
