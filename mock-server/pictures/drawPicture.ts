import { makeSeed, mix } from '../world/chance';

export type PictureKind =
  | 'facade'
  | 'lobby'
  | 'room'
  | 'bathroom'
  | 'pool'
  | 'restaurant'
  | 'gym'
  | 'meeting'
  | 'city'
  | 'logo';

export type PictureRequest = {
  kind: PictureKind;
  hotelCode: string;
  /** The brand's colour and the first letters of its name give the picture its character. */
  brand: { code: string; name: string; colour: string };
  place: { latitude: number; countryCode: string; town: string };
  /** Tells pictures of one kind and hotel apart: a room type's code, or a number. */
  variant: string;
  width: number;
  height: number;
};

const words: { [Kind in PictureKind]: string } = {
  facade: 'Hotel',
  lobby: 'Lobby',
  room: 'Room',
  bathroom: 'Bathroom',
  pool: 'Pool',
  restaurant: 'Restaurant',
  gym: 'Gym',
  meeting: 'Meetings',
  city: 'City',
  logo: '',
};

const drawLogo = ({ brand, width, height }: PictureRequest): string =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 100 100">` +
  `<circle cx="50" cy="50" r="50" fill="${brand.colour}"/>` +
  `<text x="50" y="50" dy="0.36em" text-anchor="middle" font-family="sans-serif" font-weight="700" ` +
  `font-size="46" fill="#fff">${brand.name.slice(0, 1).toUpperCase()}</text></svg>`;

/** Draws one picture as SVG. The same request always gives the same picture. */
export function drawPicture(request: PictureRequest): string {
  const { kind, hotelCode, variant, brand, width, height } = request;
  if (kind === 'logo') return drawLogo(request);
  const hue = mix(makeSeed(hotelCode + variant), 1) % 360;
  return (
    `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 120 80" ` +
    `preserveAspectRatio="xMidYMid slice">` +
    `<rect width="120" height="80" fill="hsl(${hue} 45% 82%)"/>` +
    `<rect y="52" width="120" height="28" fill="${brand.colour}"/>` +
    `<text x="60" y="44" text-anchor="middle" font-family="sans-serif" font-size="12" fill="hsl(${hue} 45% 26%)">` +
    `${words[kind]}</text></svg>`
  );
}
