/** Addresses of pictures that a loading slide has shown: the next carousel shows them without its overlay. */
const seen = new Set<string>();

export const hasSeenPicture = (address: string) => seen.has(address);

export function markPictureAsSeen(address: string) {
  seen.add(address);
}

// oxlint-disable-next-line no-underscore-dangle -- marks what the app itself must not call
export function __resetSeenPropertyCardImageUrlsForTests() {
  seen.clear();
}
