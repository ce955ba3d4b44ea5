import type { MonolithErrorBody, SOAErrorBody } from '@/core/api/failures';

/** An error response. Can be thrown anywhere in a route; `refusalBody` gives it the service's format. */
export class Refusal extends Error {
  constructor(
    readonly status: number,
    message: string,
    /** The code by which the app distinguishes the errors of the newer services. */
    readonly errorCode?: number,
  ) {
    super(message);
  }
}

const MAIN_SERVICE = /^\/(homedelivery|papi|auxiliaryservice)\//;

/** The main service returns some errors as a list, and others in a record of their own. */
const LISTS = /\/(kycverification|storereferral|autobankverification)\//;
const SERVER_RESPONSE = /\/retailercataloguingjob\//;

/** The error in the format of the service that the path belongs to. The app has to read all of them. */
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
