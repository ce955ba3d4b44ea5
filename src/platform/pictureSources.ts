/**
 * Decides from where a picture may be shared with other apps. Most addresses come from a server, which must not be
 * able to make the app share a file of the phone or something from the shop's local network.
 */

const ownPictures = new Set<string>();
let demoAddress = '';

/** Allows http for the demo marketplace. Empty in builds without one. */
export function allowDemoPictures(address: string) {
  demoAddress = address;
}

export const mayBeFetched = (address: string) =>
  /^https:\/\//i.test(address) || (demoAddress !== '' && address.startsWith(`${demoAddress}/`));

/** Allows a picture that the app has captured or downloaded itself. Returns its address. */
export function markAsOwn(address: string): string {
  ownPictures.add(address);
  return address;
}

export const isOwn = (address: string) => ownPictures.has(address);
