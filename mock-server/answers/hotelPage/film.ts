import type { Scene } from '../../content/scenes';
import { fill, type Words } from '../../german/words';
import { getPicturePath } from '../../pictures/addresses';
import { getSurroundings } from '../../pictures/places';
import { mix } from '../../world/chance';
import type { Hotel } from '../../world/hotels';
import { picture } from './parts';

/** Short films lie in `films/`, named after the scenes that they show. */
export const films = ['pool-terrace', 'city-evening', 'beach-morning'] as const satisfies readonly Scene[];
export type Film = (typeof films)[number];

const captions: { [Name in Film]: Words } = {
  'pool-terrace': ['A morning at the pool', 'Ein Morgen am Pool'],
  'city-evening': ['The city at dusk', 'Die Stadt in der Dämmerung'],
  'beach-morning': ['First light on the beach', 'Das erste Licht am Strand'],
};

function chooseFilm(hotel: Hotel): Film | undefined {
  const { land, isCentral } = getSurroundings(hotel);
  if (hotel.awardTier < 2 || mix(hotel.seed, 85) % 3 !== 0) return undefined;
  if (land === 'sea') return 'beach-morning';
  if (isCentral) return 'city-evening';
  return hotel.amenityCodes.includes('POOL') ? 'pool-terrace' : undefined;
}

/**
 * A film among a hotel's pictures, under the name by which the video platform knows it. Until it plays it shows the house
 * that guests have already seen in the list.
 */
export function listFilms(hotel: Hotel) {
  const film = chooseFilm(hotel);
  if (!film) return [];
  const title = fill(captions[film]);
  return [{ ...picture(getPicturePath(hotel, 'facade'), title), category: 'Film', title, caption: '', jwpId: film }];
}

export const filmWords: readonly Words[] = Object.values(captions);
