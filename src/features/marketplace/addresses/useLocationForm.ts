import { useState } from 'react';
import { mayHaveBeenDone } from '@/core/api/failures';
import {
  brandServiceability,
  retailerLocationAdd,
  retailerLocationDelete,
  retailerLocationPatch,
} from '@/core/api/marketplaceApi';
import type { LocationText, RetailerLocation } from '@/core/api/types/marketplace';
import { errorToast } from '@/core/helpers/errorToast';
import { useFailureToast } from '@/core/hooks/useFailureToast';
import { useIsOpen } from '@/core/hooks/useIsOpen';
import { useLatestRequest } from '@/core/hooks/useLatestRequest';
import { useOneAtATime } from '@/core/hooks/useOneAtATime';
import { useMarketplace } from '@/core/state/hooks';
import { cartLocationsActions } from '@/core/state/marketplace';
import { useText } from '@/ui/useText';
import { useCartRequests } from '../cart/useCartRequests';
import { isComplete, locationValues, readsAs } from './locationValues';

export type LocationChange =
  { editType: 'ADD' } | { editType: 'EDIT' | 'DELETE'; addressToEdit: RetailerLocation };

const FAILED = 'OOPS_SOMETHING_WENT_WRONG';
const NOT_RELOADED = 'ADDRESSES_NOT_RELOADED';
type Problem = typeof FAILED | typeof NOT_RELOADED;

/** Adds, edits or deletes one delivery address. */
export function useLocationForm(change: LocationChange, onDone: () => void) {
  const location = change.editType === 'ADD' ? undefined : change.addressToEdit;
  const text = useText();
  const { loadLocations, changeCart } = useCartRequests();
  const cart = useMarketplace((marketplace) => marketplace.cartDetails);
  const isOpen = useIsOpen();
  const tellFailure = useFailureToast(location?.buildingName || location?.locality);
  const check = useLatestRequest();
  const { running, runAlone } = useOneAtATime<'submit'>();
  const [values, setValues] = useState(() => locationValues(location));
  const [pincode, setPincode] = useState<'unchecked' | 'checking' | 'not served' | 'served'>(
    location ? 'served' : 'unchecked',
  );
  /** Whether an added or deleted address has reached the server, so that a retry doesn't send it twice. */
  const [sent, setSent] = useState<'no' | 'perhaps' | 'yes'>('no');
  const [problem, setProblem] = useState<Problem | null>(null);

  function checkPincode() {
    setPincode('checking');
    check.ask(
      (signal) => brandServiceability(values.pincode, cart?.brand?.id ?? '', signal),
      (answer) => {
        if (!answer.ok) errorToast();
        setPincode(!answer.ok ? 'unchecked' : answer.data.data.success ? 'served' : 'not served');
      },
    );
  }

  function type(field: LocationText, typed: string) {
    // The pincode was edited during its check, so the result would be for the old one.
    if (pincode === 'checking') {
      check.cancel();
      setPincode('unchecked');
    }
    setValues((last) => ({ ...last, [field]: typed }));
  }

  function send() {
    if (change.editType === 'ADD') return retailerLocationAdd(undefined, values);
    const { id } = change.addressToEdit;
    return change.editType === 'EDIT' ? retailerLocationPatch(id, values) : retailerLocationDelete(id);
  }

  function showsChange(locations: RetailerLocation[]) {
    const candidates = locations.filter(({ id }) => !location || id === location.id);
    return change.editType === 'DELETE'
      ? candidates.length === 0
      : candidates.some((each) => readsAs(each, values));
  }

  /** Sends the change and reloads the addresses. Returns the problem to show, or null. */
  async function save(): Promise<Problem | null> {
    if (sent !== 'no') {
      const list = await loadLocations();
      if (!list.ok) return sent === 'yes' ? NOT_RELOADED : FAILED;
      if (sent === 'yes' || showsChange(list.data)) return deliverToAdded(list.data);
      setSent('no');
    }
    const answer = await send();
    // Reload after a refusal too: another phone may have deleted the address.
    const list = await loadLocations();
    if (!answer.ok && !mayHaveBeenDone(answer.failure)) {
      const isGone = change.editType === 'DELETE' && list.ok && showsChange(list.data);
      return isGone ? null : FAILED;
    }
    if (!list.ok && change.editType !== 'EDIT') setSent(answer.ok ? 'yes' : 'perhaps');
    const isSaved = answer.ok || (list.ok && showsChange(list.data));
    if (!isSaved || !(await renewCartAddress())) return FAILED;
    return list.ok ? deliverToAdded(list.data) : NOT_RELOADED;
  }

  /** Sets the new address on a cart that has none. A failure is ignored, since the retailer can still select it. */
  async function deliverToAdded(locations: RetailerLocation[]) {
    const added = locations.find((each) => readsAs(each, values));
    if (change.editType === 'ADD' && cart && !cart.deliveryAddress && added) {
      await changeCart((onSuccess, onFailure) =>
        cartLocationsActions.patchRequest(onSuccess, onFailure, added.id),
      );
    }
    return null;
  }

  /** The cart stores a copy of its address, so an edited address has to be set on the cart again. */
  async function renewCartAddress(): Promise<boolean> {
    if (change.editType !== 'EDIT' || String(cart?.deliveryAddress?.uid) !== String(location?.id))
      return true;
    const { id } = change.addressToEdit;
    const renewed = await changeCart(
      (onSuccess, onFailure) => cartLocationsActions.patchRequest(onSuccess, onFailure, id),
      ({ deliveryAddress: copy }) =>
        !!copy && readsAs({ ...copy, id, locality: copy.localityName || copy.locality }, values),
    );
    return renewed.ok;
  }

  async function submit() {
    setProblem(null);
    const found = await save();
    if (!isOpen.current) return found && tellFailure(text(found), false);
    if (found) setProblem(found);
    else onDone();
  }

  return {
    values,
    pincode,
    error: problem && text(problem),
    isSubmitting: running !== null,
    /** Locked once the address may have been added: a further edit would not be saved. */
    isEditable: running === null && sent === 'no',
    canSubmit: change.editType === 'DELETE' || (pincode === 'served' && isComplete(values)),
    type,
    checkPincode,
    submit: () => void runAlone('submit', submit),
  };
}
