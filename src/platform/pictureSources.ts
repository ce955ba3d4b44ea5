/**
 * Where a picture for another app may come from. A server names most of them, and its word must not be enough to
 * send out a file of the phone, or something that only the shop's own network can reach.
 */

const ownPictures = new Set<string>();
let demoAddress = '';

/** The one server that may speak plain http. Empty where the build has none. */
export function allowDemoPictures(address: string) {
  demoAddress = address;
}

export const mayBeFetched = (address: string) =>
  /^https:\/\//i.test(address) || (demoAddress !== '' && address.startsWith(`${demoAddress}/`));

/** For a picture that the app itself has captured or fetched. Answers its address again. */
export function markAsOwn(address: string): string {
  ownPictures.add(address);
  return address;
}

export const isOwn = (address: string) => ownPictures.has(address);
