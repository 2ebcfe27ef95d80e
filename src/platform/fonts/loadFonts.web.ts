import amenityIcons from '../../../assets/fonts/amenity_icon_font.woff2';
import { faces } from './browserFaces';

/** Nearly every text of the first screens is in one of these; the browser fetches the others when they are used. */
const FIRST_WEIGHTS = ['300', '400', '500', '600', '700'];
const LONGEST_WAIT_MS = 2000;

type Face = (typeof faces)[number];

// A font that can't be fetched gives way to the device's own, not to the browser's serif default.
const createFace = ({ address, weight, style }: Face) =>
  new FontFace(
    'Montserrat',
    `url("${address}") format("woff2"), local("Helvetica Neue"), local("Arial"), local("Roboto")`,
    { weight, style, display: 'swap' },
  );

const fonts = new Map(faces.map((face) => [createFace(face), face]));
fonts.forEach((_face, font) => document.fonts.add(font));

// The browser fetches it with the first amenity that it draws.
document.fonts.add(new FontFace('amenity_icon_font', `url("${amenityIcons}") format("woff2")`));

// Without a second attempt, texts in a face that failed once would stay invisible on devices without the fonts above.
document.fonts.addEventListener('loadingerror', ({ fontfaces }) => {
  for (const failed of fontfaces) {
    const face = fonts.get(failed);
    if (face)
      void createFace(face)
        .load()
        .then(
          (font) => document.fonts.add(font),
          () => undefined,
        );
  }
});

/** Fetches the common faces: hide the splash screen after it, and no text changes its shape before the guest's eyes. */
export async function loadFonts(): Promise<void> {
  const first = [...fonts.keys()].filter(({ weight, style }) => style === 'normal' && FIRST_WEIGHTS.includes(weight));
  const loading = Promise.allSettled(first.map((font) => font.load()));
  await Promise.race([loading, new Promise((resolve) => setTimeout(resolve, LONGEST_WAIT_MS))]);
}
