import type { MonolithErrorBody, SOAErrorBody } from '@/core/api/failures';

/** A request that the marketplace says no to. Thrown anywhere below a route, answered with `refusalBody`. */
export class Refusal extends Error {
  constructor(
    readonly status: number,
    message: string,
    /** The number by which the app tells refusals of the newer services apart. */
    readonly errorCode?: number,
  ) {
    super(message);
  }
}

const MAIN_SERVICE = /^\/(homedelivery|papi|auxiliaryservice)\//;

/** Which bodies the main service answers as a list, and which as a record of its own. */
const LISTS = /\/(kycverification|storereferral|autobankverification)\//;
const SERVER_RESPONSE = /\/retailercataloguingjob\//;

/** Every service says no in its own way, and the app reads each of them. */
export function refusalBody(
  path: string,
  message: string,
  errorCode?: number,
): MonolithErrorBody | SOAErrorBody {
  if (!MAIN_SERVICE.test(path)) {
    return { errors: [{ message, error_code: errorCode ?? 1000, display_text: message }] };
  }
  if (LISTS.test(path)) return [{ client_message: message }];
  if (SERVER_RESPONSE.test(path)) return { server_response: message };
  return { server_message: message };
}
