/** A browser pays on the gateway's page. */
export const openNativeCheckout = null;
