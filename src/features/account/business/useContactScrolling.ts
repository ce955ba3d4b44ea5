import { useRef } from 'react';
import type { LayoutChangeEvent, ScrollView } from 'react-native';
import type { BusinessErrors } from './businessDetails';

/** Brings the WhatsApp field into view for whoever came for it, and what is wrong for whoever pressed SAVE. */
export function useContactScrolling(isForWhatsApp: boolean) {
  const page = useRef<ScrollView>(null);
  /** Where the contact block begins on the page, and the WhatsApp field in the block. */
  const fieldLayoutMeta = useRef<{ block?: number; whatsApp?: number }>({});

  function scrollTo(field: 'block' | 'whatsApp') {
    const { block, whatsApp } = fieldLayoutMeta.current;
    if (block === undefined || whatsApp === undefined) return;
    page.current?.scrollTo({ y: field === 'block' ? block : block + whatsApp, animated: true });
  }

  // Either of the two may be laid out first.
  function updateLayoutMeta(field: 'block' | 'whatsApp', { nativeEvent }: LayoutChangeEvent) {
    fieldLayoutMeta.current[field] = nativeEvent.layout.y;
    if (isForWhatsApp) scrollTo('whatsApp');
  }

  function showErrors(errors: BusinessErrors) {
    if (errors.paymentMode) page.current?.scrollTo({ y: 0, animated: true });
    else if (errors.email) scrollTo('block');
    else if (errors.whatsappNumber || errors.additionalNumber) scrollTo('whatsApp');
  }

  return { page, updateLayoutMeta, showErrors };
}
