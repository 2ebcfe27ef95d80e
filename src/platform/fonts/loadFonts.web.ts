import { faces } from './browserFaces';

/** Nearly every text of the first screens is in one of these. */
const FIRST_WEIGHTS = ['400', '500', '600', '700'];
const LONGEST_WAIT_MS = 2000;

const fonts = faces.map(({ weight, style, address }) => {
  // A font that can't be fetched gives way to the device's own, not to the browser's serif default.
  const source = `url("${address}") format("woff2"), local("Helvetica Neue"), local("Arial"), local("Roboto")`;
  const font = new FontFace('Montserrat', source, { weight, style, display: 'swap' });
  document.fonts.add(font);
  return font;
});

/** Fetches the common faces: hide the splash screen after it, and no text changes its shape before the guest's eyes. */
export async function loadFonts(): Promise<void> {
  const first = fonts.filter((font) => font.style === 'normal' && FIRST_WEIGHTS.includes(font.weight));
  const loading = Promise.allSettled(first.map((font) => font.load()));
  await Promise.race([loading, new Promise((resolve) => setTimeout(resolve, LONGEST_WAIT_MS))]);
}
