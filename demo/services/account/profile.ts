import type { Profile } from '@/core/api/types/account';
import { Refusal } from '../../http/refusals';
import { storeTypes } from '../../samples/storeTypes';
import { isRecord, layOver, recordsIn, type Shop } from '../../worlds/world';
import { checksOf } from './kycChecks';

type Row = Record<string, unknown>;

/** What only the marketplace decides. */
const FIXED = [
  'code',
  'phoneNumber',
  'website',
  'createdOn',
  'onHomeDelivery',
  'isDelistedStore',
  'rating',
  'ratingsCount',
  'autoVerification',
  'assignedRam',
];

/** Takes the changes of a shop over. What the app sends has other names than what it reads. */
export function changeProfile(shop: Shop, sent: Row) {
  const { name, storeTypeId, languageSelected, businessTimings, ...changes } = sent;
  for (const field of FIXED) delete changes[field];
  for (const field of ['kyc', 'setupStages']) {
    if (field in changes && !isRecord(changes[field])) throw new Refusal(400, `${field} has to be a record`);
  }
  if (name !== undefined) changes.displayName = name;
  if (languageSelected !== undefined) changes.language_selected = languageSelected;
  if (storeTypeId !== undefined) {
    const type = storeTypes.find((each) => each.id === Number(storeTypeId));
    if (!type) throw new Refusal(400, 'There is no such kind of shop');
    changes.storeType = { id: type.id, displayName: type.displayName, description: type.displayName };
    changes.movSuggested = type.movSuggested;
  }
  if (isRecord(changes.kyc)) changes.kyc = allowedKyc(shop, changes.kyc);
  if (businessTimings !== undefined) {
    const days = recordsIn<Day>(businessTimings, 'businessTimings');
    changes.businessTimings = changedTimings(shop.profile, days);
  }
  shop.profile = layOver<Profile>(shop.profile, changes);
}

/** The app asks for a status; what the checks have found and the reviewer has said decides. */
function allowedKyc(shop: Shop, { isBusinessAutoKYCVerified: _, ...kyc }: Row): Row {
  const { status, isBusinessAutoKYCVerified } = shop.profile.kyc ?? {};
  const isBusinessChecked = Boolean(isBusinessAutoKYCVerified) && !isOtherDocument(shop, kyc);
  const changes = { ...kyc, isBusinessAutoKYCVerified: isBusinessChecked };
  if (kyc.status === undefined) return changes;
  if (kyc.status === 'COMPLETED') {
    if (status !== 'APPROVED' && status !== 'COMPLETED')
      throw new Refusal(400, 'The shop is not approved yet');
    return changes;
  }
  const isApproved = kyc.status === 'APPROVED' && isBusinessChecked && checksOf(shop).isOwnerChecked;
  return { ...changes, status: isApproved ? 'APPROVED' : 'PENDING' };
}

/** Whether the business document is no longer the one that was checked. */
function isOtherDocument(shop: Shop, { businessKycId, businessKycType }: Row): boolean {
  const { businessNumber } = checksOf(shop);
  const known = shop.profile.kyc ?? {};
  if (businessKycId !== undefined) return businessKycId !== (businessNumber ?? known.businessKycId);
  return businessKycType !== undefined && businessKycType !== known.businessKycType;
}

interface Slot {
  startTime: string | number;
  endTime: string | number;
}

interface Day {
  id: number;
  displayText: string;
  isClosed: boolean;
  slots: Slot[];
}

/** The app sends one day, or one that stands for the whole week under the id -1. */
function changedTimings(profile: Profile, sent: Day[]): Day[] {
  return (profile.businessTimings as Day[]).map((day) => {
    const change = sent.find(({ id }) => id === day.id || id === -1);
    if (!change) return day;
    const slots = recordsIn<Slot>(change.slots, 'slots').map(({ startTime, endTime }) => ({
      startTime: new Date(startTime).toISOString(),
      endTime: new Date(endTime).toISOString(),
    }));
    return { ...day, isClosed: change.isClosed, slots };
  });
}
