let region: HTMLElement | undefined;

/** Long enough to be heard out; who reads on at the page's end must not meet old words. */
const SPOKEN_MS = 5000;

/** Screen readers of browsers speak what appears in a live region: this one is in the page but out of sight. */
function getRegion() {
  if (region?.isConnected) return region;
  region = document.createElement('div');
  region.setAttribute('role', 'status');
  Object.assign(region.style, {
    position: 'absolute',
    width: '1px',
    height: '1px',
    overflow: 'hidden',
    clipPath: 'inset(50%)',
  });
  document.body.append(region);
  return region;
}

/** Has the screen reader speak a text, after what it is saying now. Without a screen reader nothing happens. */
export function announce(text: string) {
  const paragraph = document.createElement('p');
  paragraph.textContent = text;
  getRegion().replaceChildren(paragraph);
  setTimeout(() => paragraph.remove(), SPOKEN_MS);
}
