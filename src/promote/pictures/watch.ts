/** Tells whoever captures a card when the remote picture at an address is there, or isn't coming. */
export type Watch = (address: string) => { onLoad: () => void; onError: () => void };
