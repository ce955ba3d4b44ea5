/** Browsers pay on the gateway's web page. */
export const openNativeCheckout = null;
