import { getSOAErrorTexts } from '@/core/api/failures';
import type { Failure } from '@/core/api/http';
import { errorToast } from '@/core/helpers/errorToast';
import { currentText } from '@/core/texts/currentText';

/** Why an order request failed: in the server's words, or that something went wrong. */
export const errorMessage = (failure: Failure) =>
  getSOAErrorTexts(failure).join(', ') || currentText('OOPS_SOMETHING_WENT_WRONG');

/** Over another page, the message names the order that it is about. */
export function tellFailure(orderId: number, message: string, isInFront: boolean) {
  errorToast(isInFront ? message : `${currentText('ORDER')} #${orderId}: ${message}`, false);
}
