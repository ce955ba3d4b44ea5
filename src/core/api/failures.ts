import type { Answer, Failure } from './http';

/** What the servers say when they refuse, in words and numbers. Nothing is taken for granted about their answer. */

export type MonolithErrorBody =
  { server_response: string } | { server_message: string } | { client_message: string }[];

export interface SOAErrorBody {
  errors: { message: string; error_code: number; display_text: string }[];
}

/** Whether the server answered with one of these statuses. */
export const isRefusal = (failure: Failure, ...statuses: number[]) =>
  failure.kind === 'refused' && statuses.includes(failure.status);

/** Whether no usable answer came. */
export const isLost = (failure: Failure) => failure.kind === 'no answer';

/** Whether the server is in trouble, as against saying no. */
export const isServerFailure = (failure: Failure) => failure.kind === 'refused' && failure.status >= 500;

/** Whether a write may have been done all the same: a gateway fails also when the server behind it was only slow. */
export const mayHaveBeenDone = (failure: Failure) => isLost(failure) || isServerFailure(failure);

/**
 * Look first, then tell: after a write that may have been done, `look` loads the record, and when that is as
 * wanted, it stands as the write's answer. Otherwise the write's failure stands.
 */
export async function lookIfUnsure<Written, Found>(
  written: Answer<Written>,
  look: () => Promise<Answer<Found>>,
  isAsWanted: (found: Found) => boolean,
): Promise<Answer<Written | Found>> {
  if (written.ok || !mayHaveBeenDone(written.failure)) return written;
  const found = await look();
  return found.ok && isAsWanted(found.data) ? found : written;
}

const bodyOf = (failure?: Failure): unknown => (failure?.kind === 'refused' ? failure.body : null);
const fieldOf = (record: unknown, name: string) =>
  (record as Record<string, unknown> | null | undefined)?.[name];
const textOf = (value: unknown) => (typeof value === 'string' ? value : '');

/** The newer services send a list of errors. Mostly the first one counts. */
function errorsOf(failure?: Failure): unknown[] {
  const errors = fieldOf(bodyOf(failure), 'errors');
  return Array.isArray(errors) ? errors : [];
}

/** The newer services' number for the reason. */
export function errorCode(failure?: Failure): number | undefined {
  const code = fieldOf(errorsOf(failure)[0], 'error_code');
  return typeof code === 'number' ? code : undefined;
}

/** The newer services' message, or the empty text. */
export const getSOAErrorText = (failure?: Failure) => textOf(fieldOf(errorsOf(failure)[0], 'message'));

/** The messages of all their errors. */
export const getSOAErrorTexts = (failure?: Failure) =>
  errorsOf(failure)
    .map((error) => textOf(fieldOf(error, 'message')))
    .filter(Boolean);

/** The newer services' text for the retailer, which only the brand marketplace fills; or the empty text. */
export const displayText = (failure?: Failure) => textOf(fieldOf(errorsOf(failure)[0], 'display_text'));

/** The main service's message in any of the three shapes that it comes in, or the empty text. */
export function clientMessage(failure?: Failure): string {
  const body = bodyOf(failure);
  return (
    textOf(fieldOf(body, 'server_response')) ||
    textOf(fieldOf(body, 'server_message')) ||
    textOf(fieldOf(Array.isArray(body) ? body[0] : null, 'client_message'))
  );
}
