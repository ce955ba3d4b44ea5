import type { Profile } from '@/core/api/types/account';
import { genUid } from '@/core/helpers/genUid';
import { type FormErrors, validateForm } from '@/ui/validation/validateForm';
import { validateRegex } from '@/ui/validation/validateRegex';
import type { SlabErrors } from '@/ui/validation/validationRules';

export type DeliveryOption = 'OWN_DELIVERY' | 'DELIVERY_SUPPORT';

/** One ring around the shop, as typed: its outer radius in km and the fee in rupees. The first slab is free. */
export interface Slab {
  id: string;
  radius: string;
  amount: string;
}

export type SlabField = 'radius' | 'amount';

export interface DeliveryForm {
  deliveryOption: DeliveryOption;
  deliveryClass: string;
  /** The minimum order value. */
  mov: string;
  deliveryRadii: Slab[];
}

export type DeliverySettingsFields = { setupStages: { deliveryDetail: true } } & (
  | { isDeliverySupportOpted: true }
  | {
      isDeliverySupportOpted: false;
      homeDeliveryMinAmount: string | 0;
      deliveryRadii: { radius: number; amount: number }[];
      deliveryClass: string;
    }
);

const METRES_IN_KM = 1000;
const FIRST_SLAB = { radius: 500, amount: 0 };
const EXTENSION = { metres: 2000, rupees: 10 };
const NEARBY_KM = 5;

const metresOf = (kilometres: string) => Math.round(Number(kilometres) * METRES_IN_KM);
const rupeesOf = (fee: string) => Number.parseInt(fee, 10) || 0;

export function formOf(profile: Profile): DeliveryForm {
  const slabs = profile.deliveryRadii?.length ? profile.deliveryRadii : [FIRST_SLAB];
  return {
    deliveryOption: profile.isDeliverySupportOpted ? 'DELIVERY_SUPPORT' : 'OWN_DELIVERY',
    deliveryClass: profile.deliveryClass ?? '',
    mov: String(Number(profile.homeDeliveryMinAmount) || ''),
    deliveryRadii: slabs.map(({ radius, amount }, index) => ({
      id: `loaded-${index}`,
      radius: String(radius / METRES_IN_KM),
      amount: String(amount ?? ''),
    })),
  };
}

export const ownDeliveryFields = ({
  mov,
  deliveryRadii,
  deliveryClass,
}: DeliveryForm): DeliverySettingsFields => ({
  isDeliverySupportOpted: false,
  homeDeliveryMinAmount: mov || 0,
  deliveryRadii: deliveryRadii.map(({ radius, amount }) => ({
    radius: metresOf(radius),
    amount: rupeesOf(amount),
  })),
  setupStages: { deliveryDetail: true },
  deliveryClass,
});

export const SUPPORT_FIELDS: DeliverySettingsFields = {
  isDeliverySupportOpted: true,
  setupStages: { deliveryDetail: true },
};

/** Whether these fields are already saved in the profile. */
export function holdsSettings(profile: Profile, sent: DeliverySettingsFields): boolean {
  if (!profile.setupStages?.deliveryDetail) return false;
  if (sent.isDeliverySupportOpted) return profile.isDeliverySupportOpted === true;
  const slabs = profile.deliveryRadii ?? [];
  return (
    !profile.isDeliverySupportOpted &&
    profile.deliveryClass === sent.deliveryClass &&
    Number(profile.homeDeliveryMinAmount ?? 0) === Number(sent.homeDeliveryMinAmount) &&
    slabs.length === sent.deliveryRadii.length &&
    sent.deliveryRadii.every(
      (slab, at) => slabs[at]?.radius === slab.radius && slabs[at].amount === slab.amount,
    )
  );
}

/** A suggestion for the next slab, beyond the last one. */
export function nextSlab(slabs: Slab[]): Slab {
  const { radius = '', amount = '' } = slabs.at(-1) ?? {};
  return {
    id: genUid(),
    radius: String((metresOf(radius) + EXTENSION.metres) / METRES_IN_KM),
    amount: String(rupeesOf(amount) + EXTENSION.rupees),
  };
}

export const reachesFar = (slabs: Slab[]) =>
  slabs.some(({ radius }) => Math.trunc(Number(radius)) > NEARBY_KM);

export const exceedsSuggestedMov = (mov: string, { movSuggested }: Pick<Profile, 'movSuggested'>) =>
  Boolean(movSuggested) && Number(mov) > Number(movSuggested);

/** Deleting is always allowed, since a stored radius may have more decimals than the field accepts. */
export function mayType(field: SlabField, typed: string, before: string): boolean {
  if (typed === '.') return false;
  return (
    before.startsWith(typed) || validateRegex(field === 'radius' ? 'deliveryRadius' : 'deliveryFee', typed)
  );
}

export const checkSlabs = (deliveryRadii: Slab[]) =>
  validateForm<FormErrors>({}, { deliveryRadii }).deliveryRadii;

/** The remaining error messages after a slab was edited or removed. No new messages appear before the next save. */
export function messagesAfterEdit(
  shown: SlabErrors,
  slabs: Slab[],
  id: string,
  field: SlabField,
): SlabErrors {
  const fresh = checkSlabs(slabs);
  const left: SlabErrors = {};
  for (const [slabId, messages] of Object.entries(shown)) {
    if (!slabs.some((slab) => slab.id === slabId)) continue;
    const kept = { ...messages };
    if (slabId === id) delete kept[field];
    const { radius, amount } = kept;
    const keepsRadius = radius && (field === 'amount' || fresh?.[slabId]?.radius);
    if (keepsRadius || amount) left[slabId] = { ...(keepsRadius && { radius }), ...(amount && { amount }) };
  }
  return left;
}
