import type { DayTimings } from '@/core/api/types/account';
import { compareTimes } from '@/core/helpers/dates';
import { genUid } from '@/core/helpers/genUid';

/** An opening period. Its times are in milliseconds since 1970, of which only the time of day counts. */
export interface Slot {
  id: string;
  startTime: number;
  endTime: number;
}

export interface DayHours {
  isForAllDays: boolean;
  isClosed: boolean;
  slots: Slot[];
}

export interface HoursErrors {
  /** Messages by the slot's id. */
  slots?: Record<string, string>;
  /** Shown below the list of slots. */
  serverErrorText?: string;
}

export const HOURS_MESSAGES = {
  noSlot: 'Selection of at least one slot is manadatory.',
  noOpenDay: 'Selection of at least one day of operation is manadatory.',
  backwards: '*The closing time must be after the opening time.',
  overlap: '*The selected time slot overlaps with an existing slot. Please choose a different time.',
  notSaved: '*Oops! Something went wrong',
};

const EVERY_DAY_ID = -1;

export const timeOn = (day: Date, hours: number, minutes = 0) => new Date(day).setHours(hours, minutes, 0, 0);

export const newSlot = (today: Date): Slot => ({
  id: genUid(),
  startTime: timeOn(today, 9),
  endTime: timeOn(today, 22),
});

/** The day's slots. Slots with invalid times are left out. */
export const slotsOf = (day: DayTimings): Slot[] =>
  (day.slots ?? [])
    .map(({ startTime, endTime }, index) => ({
      id: `loaded-${index}`,
      startTime: new Date(startTime ?? Number.NaN).getTime(),
      endTime: new Date(endTime ?? Number.NaN).getTime(),
    }))
    .filter(({ startTime, endTime }) => !Number.isNaN(startTime + endTime));

const isEarlier = (a: number, b: number) => compareTimes(new Date(a), new Date(b)) < 0;
const overlap = (p: Slot, q: Slot) => isEarlier(q.startTime, p.endTime) && isEarlier(p.startTime, q.endTime);

const marked = (slots: Slot[], message: string): HoursErrors => ({
  slots: Object.fromEntries(slots.map(({ id }) => [id, message])),
});

/** Returns the errors that prevent saving a day's hours, or null. */
export function checkHours(
  { isClosed, slots }: DayHours,
  day: DayTimings,
  week: DayTimings[],
): HoursErrors | null {
  if (isClosed) {
    const isAnotherOpen = week.some((other) => other.id !== day.id && !other.isClosed);
    return isAnotherOpen ? null : { serverErrorText: HOURS_MESSAGES.noOpenDay };
  }
  if (slots.length === 0) return { serverErrorText: HOURS_MESSAGES.noSlot };
  const backwards = slots.filter((slot) => !isEarlier(slot.startTime, slot.endTime));
  if (backwards.length > 0) return marked(backwards, HOURS_MESSAGES.backwards);
  const overlapping = slots.filter((p) => slots.some((q) => p !== q && overlap(p, q)));
  return overlapping.length > 0 ? marked(overlapping, HOURS_MESSAGES.overlap) : null;
}

/** The slots' messages that still hold after an edit. New messages only appear with the next save. */
export function slotErrorsLeft(shown: HoursErrors['slots'], ...edited: Parameters<typeof checkHours>) {
  const found = Object.entries(checkHours(...edited)?.slots ?? {});
  return Object.fromEntries(found.filter(([id]) => shown?.[id]));
}

/** Whether the hours are saved for all days. A closed day is always saved alone. */
export const coversWeek = ({ isForAllDays, isClosed }: DayHours) => isForAllDays && !isClosed;

export const changedDay = (hours: DayHours, day: DayTimings): DayTimings => ({
  id: coversWeek(hours) ? EVERY_DAY_ID : day.id,
  displayText: day.displayText,
  isClosed: hours.isClosed,
  slots: hours.slots.map(({ startTime, endTime }) => ({ startTime, endTime })),
});

const isSameTime = (a: number, b: number) => compareTimes(new Date(a), new Date(b)) === 0;

/** Whether these hours are already saved in the week. */
export function holdsHours(week: DayTimings[], hours: DayHours, day: DayTimings): boolean {
  const changed = week.filter(({ id }) => coversWeek(hours) || id === day.id);
  const hasSlots = (held: Slot[]) =>
    held.length === hours.slots.length &&
    hours.slots.every((p) =>
      held.some((q) => isSameTime(p.startTime, q.startTime) && isSameTime(p.endTime, q.endTime)),
    );
  return (
    changed.length > 0 &&
    changed.every((each) => (hours.isClosed ? each.isClosed : !each.isClosed && hasSlots(slotsOf(each))))
  );
}
