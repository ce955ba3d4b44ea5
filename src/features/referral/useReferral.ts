/*
 * Holds the state and the actions of the referral feature: the form, which dialog is shown, the
 * error, and the list of earlier referrals. A press on submit runs through `runAlone` to `submit`,
 * which calls `send` and then shows either the error or the thanks. The list matters for sending
 * too, because its count helps to decide whether a request without a clear answer was carried out
 * after all.
 */
import { useState } from 'react';
import { storeReferral } from '@/core/api/accountApi';
import { clientMessage, isRefusal, mayHaveBeenDone } from '@/core/api/failures';
import { errorToast } from '@/core/helpers/errorToast';
import { useFailureToast } from '@/core/hooks/useFailureToast';
import { useOneAtATime } from '@/core/hooks/useOneAtATime';
import { useRequest } from '@/core/hooks/useRequest';
import { useNavigator } from '@/core/navigation/routes';
import { weLogEvent } from '@/core/services/marketingTracking';
import type { TrackingRecord } from '@/core/services/outsideClient';
import { useMain } from '@/core/state/hooks';
import { useShopCategories } from '@/features/onboarding';
import { useText } from '@/ui/useText';

const GENERAL_ERROR = 'Something went wrong. Retry';
const NO_CATEGORY = -1;
/**
 * Used as the first value and for each reset. `category` stays undefined as long as no loaded
 * category has the id in `categoryId`.
 */
const EMPTY_FORM = { phoneNumber: '', categoryId: NO_CATEGORY, name: '', shopName: '' };

const track = (BUTTON: string, details: TrackingRecord = {}) =>
  weLogEvent({ BUTTON, Page: 'Shop Referral', ...details });

export function useReferral() {
  const navigator = useNavigator();
  const text = useText();
  const tellFailure = useFailureToast(text('REFERRAL'));
  const profile = useMain((main) => main.profile);
  const shopId = String(profile?.code ?? '');
  // Shared by the list's request and by `send`, which needs a fresh count without touching the
  // held list.
  const loadList = () => storeReferral('GET', { shopId });
  const list = useRequest({ query: shopId, load: loadList, onFailure: () => errorToast() });
  const categories = useShopCategories();
  const { running, runAlone } = useOneAtATime<'sending'>();
  const [form, setForm] = useState(EMPTY_FORM);
  const [shown, setShown] = useState<'sheet' | 'thanks' | null>(null);
  const [error, setError] = useState<string | null>(null);
  // Derived from the id at each render, so the form and the category can't disagree.
  const category = categories.categorySet.find(({ id }) => id === form.categoryId);
  const isSending = running !== null;

  /** Returns null if the server has saved the referral, otherwise an error text. */
  async function send(): Promise<string | null> {
    const { phoneNumber, name, shopName } = form;
    const answer = await storeReferral(
      'POST',
      {},
      { shopId, phoneNumber, shopCategory: category?.displayName ?? '', name, shopName },
    );
    // A successful answer with a status other than 200 still counts as an error.
    if (answer.ok) return answer.status === 200 ? null : GENERAL_ERROR;
    if (mayHaveBeenDone(answer.failure)) {
      // Compares the server's count with the one held when the user pressed. If 3 were held and
      // the server now has 4, the referral counts as saved. Without a loaded list there is nothing
      // to compare, and the failure stands.
      const now = await loadList();
      if (now.ok && list.data && now.data.count > list.data.count) return null;
    }
    if (!isRefusal(answer.failure, 400)) return GENERAL_ERROR;
    // The shop may have been referred by an earlier press whose answer got lost. Then its status can be checked.
    list.reload();
    // An empty message also falls back to the general text. `submit` takes an empty string for
    // success, so it must not be returned.
    return clientMessage(answer.failure) || GENERAL_ERROR;
  }

  async function submit() {
    track('Referral Submit', {
      Store_Id: profile?.code,
      Store_Name: profile?.displayName,
      'Referral phone number': form.phoneNumber,
      'Shop Type': form.categoryId,
      'Referral Retailer name': form.name,
      'Referral shop name': form.shopName,
    });
    // Removes the error of the last attempt before the new one starts.
    setError(null);
    const failure = await send();
    setError(failure);
    if (failure) {
      // The error text is part of the sheet, so a user who has moved to another screen gets it as
      // a toast. The form is kept for another try.
      if (!navigator.isFocused()) tellFailure(failure, false);
      return;
    }
    // `send` compares with this count after a lost answer. It must be right even if the list can't be reloaded first.
    list.change((held) => ({ ...held, count: held.count + 1 }));
    setForm(EMPTY_FORM);
    setShown('thanks');
  }

  return {
    list,
    categories,
    category,
    form,
    shown,
    error,
    isSending,
    // Merges into the latest form, not the rendered one, so two changes in a row don't undo each
    // other.
    change: (changed: Partial<typeof form>) => setForm((last) => ({ ...last, ...changed })),
    submit: () => void runAlone('sending', submit),

    referNow() {
      track('Refer Now Clicked');
      setShown('sheet');
    },

    /** Closes the sheet and keeps the form's content, unlike `closeSheet`. */
    referLater() {
      track('Refer Later Clicked');
      setShown(null);
    },

    closeSheet() {
      // Ignored during sending, as a failed attempt would otherwise come back to an emptied form.
      if (isSending) return;
      setForm(EMPTY_FORM);
      setShown(null);
    },

    // Until this reload just the count includes the new referral, not the rows.
    closeThanks() {
      list.reload();
      setShown(null);
    },

    referAnother() {
      track('Refer Another Clicked');
      list.reload();
      setShown('sheet');
    },

    checkStatus() {
      track('Check Referral Status');
      navigator.navigate('ReferralStores');
    },
  };
}

/**
 * Derived from the hook's result, so the components that receive it follow its changes.
 */
export type Referral = ReturnType<typeof useReferral>;
