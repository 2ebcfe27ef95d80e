import amenityIcons from '../../../assets/fonts/amenity_icon_font.woff2';
import { faces } from './browserFaces';

/** Nearly every text of the first screens is in one of these; the browser fetches the others when they are used. */
const FIRST_WEIGHTS = ['400', '500', '600', '700'];
const LONGEST_WAIT_MS = 2000;

// A font that can't be fetched gives way to the device's own, not to the browser's serif default.
const rules = faces.map(
  ({ family, weight, style, address, format }) => `@font-face {
    font-family: "${family}"; font-weight: ${weight}; font-style: ${style}; font-display: swap;
    src: url("${address}") format("${format}"), local("Helvetica Neue"), local("Arial"), local("Roboto");
  }`,
);
const sheet = document.createElement('style');
sheet.textContent = rules.join('\n');
document.head.append(sheet);

// The browser fetches it with the first amenity that it draws.
document.fonts.add(new FontFace('amenity_icon_font', `url("${amenityIcons}") format("woff2")`));

/** Fetches the common faces: hide the splash screen after it, and no text changes its shape before the guest's eyes. */
export async function loadFonts(): Promise<void> {
  const loading = Promise.allSettled(FIRST_WEIGHTS.map((weight) => document.fonts.load(`${weight} 1em Montserrat`)));
  await Promise.race([loading, new Promise((resolve) => setTimeout(resolve, LONGEST_WAIT_MS))]);
}
