/*
 * Describes a hotel's meeting rooms and its suites with a kitchen, as two sections of its page.
 * Either is undefined where the hotel has nothing of the kind. Halls are made up from the seed,
 * while suites are the hotel's real rooms, with their own names and codes. Both put their entries
 * together with `element`, and `spaceWords` hands out the pairs of English and German used here.
 */
import { fill, type Words } from '../../german/words';
import { getPicturePath } from '../../pictures/addresses';
import { getNumber, mix, pick } from '../../world/chance';
import type { Hotel } from '../../world/hotels';
import type { Room } from '../../world/rooms';
import { element, picture } from './parts';

/** Rooms for meetings and parties, and suites in which one can live. */

const halls: readonly Words[] = [
  ['Cedar Room', 'Zedernraum'],
  ['Juniper Room', 'Wacholderraum'],
  ['Willow Room', 'Weidenraum'],
  ['Oak Hall', 'Eichensaal'],
  ['Garden Hall', 'Gartensaal'],
  ['The Library', 'Die Bibliothek'],
];
const capacity: Words = ['Up to {} people', 'Bis zu {} Personen'];
const hallTexts: readonly Words[] = [
  [
    '<p>Daylight, a screen, and coffee whenever you want a break.</p>',
    '<p>Tageslicht, eine Leinwand und Kaffee, wann immer Sie eine Pause brauchen.</p>',
  ],
  [
    '<p>Seats in rows, in a circle or <em>not at all</em>: the room is ready an hour before you.</p>',
    '<p>Stühle in Reihen, im Kreis oder <em>gar keine</em>: Der Raum ist eine Stunde vor Ihnen bereit.</p>',
  ],
  [
    '<p>Doors to the terrace, a dance floor, and neighbors who sleep on the other side of the house.</p>',
    '<p>Türen zur Terrasse, eine Tanzfläche und Nachbarn, die auf der anderen Seite schlafen.</p>',
  ],
  [
    '<p>One long table, twelve good chairs, no telephone.<br/>Decisions are made here.</p>',
    '<p>Ein langer Tisch, zwölf gute Stühle, kein Telefon.<br/>Hier wird entschieden.</p>',
  ],
];
const hallIntros: readonly Words[] = [
  ['Rooms for a talk between two or a party of many.', 'Räume für ein Gespräch zu zweit oder ein Fest mit vielen.'],
  [
    'One person plans your day with you and is there when it begins.',
    'Eine Person plant den Tag mit Ihnen und ist da, wenn er beginnt.',
  ],
  [
    'Weddings, workshops, and once a chess championship: tell us what you have in mind.',
    'Hochzeiten, Workshops und einmal eine Schachmeisterschaft: Erzählen Sie uns, was Sie vorhaben.',
  ],
];

function describeHall(hotel: Hotel, number: number) {
  // Names follow one another from a start that the seed gives: from 4 the halls are 4, 5, 0, 1 and
  // 2. With at most five halls and six names, none comes twice. There are only four texts, so a
  // fifth hall repeats the first one's.
  const title = fill(halls[(mix(hotel.seed, 70) + number) % halls.length]!);
  // Sizes go in tens from 10 to 240. The draws are numbered 71 to 75 for five halls; a sixth would
  // share 76 with the choice of the texts.
  return element(title, {
    subtitle: fill(capacity, getNumber(hotel.seed, 71 + number, 1, 24) * 10),
    description: fill(hallTexts[(mix(hotel.seed, 76) + number) % hallTexts.length]!),
    image: picture(getPicturePath(hotel, 'meeting', number + 1), title),
    links: [{ '@type': 'call-icon', title: 'Call', link: `tel:${hotel.phone}` }],
  });
}

export function describeMeetings(hotel: Hotel) {
  if (!hotel.amenityCodes.includes('b_meet')) return undefined;
  const image = picture(getPicturePath(hotel, 'meeting'), 'Meetings & Events');
  // Up to five halls in the highest award tier, up to three elsewhere. It may be 0: the section
  // then has its intro and no entries.
  const count = mix(hotel.seed, 63) % (hotel.awardTier === 3 ? 6 : 4);
  return {
    '@type': 'meetings-and-events',
    title: 'Meetings & Events',
    image,
    intro: {
      title: 'Meetings & Events',
      subtitle: '',
      description: fill(pick(hallIntros, hotel.seed, 77)),
      image,
      links: [],
      hours: [],
    },
    elements: Array.from({ length: count }, (_, number) => describeHall(hotel, number)),
  };
}

/**
 * The size takes the place of {} and opens the sentence, so it has to read well there.
 */
const suiteTexts: readonly Words[] = [
  [
    '{} with a table for four, a sofa, and a kitchen that has everything but food.',
    '{} mit einem Tisch für vier, einem Sofa und einer Küche, in der nur das Essen fehlt.',
  ],
  [
    '{}, furnished for months: shelves, a real desk, a washing machine on the floor.',
    '{}, eingerichtet für Monate: Regale, ein richtiger Schreibtisch, eine Waschmaschine auf der Etage.',
  ],
  [
    '{} of your own. We clean once a week and otherwise leave you alone.',
    '{} ganz für Sie. Wir putzen einmal die Woche und lassen Sie sonst in Ruhe.',
  ],
];
const size: Words = ['{} square feet', '{} Quadratfuß'];
const metricSize: Words = ['{} square meters', '{} Quadratmeter'];

/**
 * The hotel's country decides on the unit, not the guest's language. A factor of 1000 gives 400
 * square feet, rounded to tens, or 37 square meters.
 */
const measure = ({ factor }: Room, { countryCode }: Hotel): string =>
  countryCode === 'US' ? fill(size, Math.round(factor / 25) * 10) : fill(metricSize, Math.round(factor / 27));

export function describeSuites(hotel: Hotel) {
  const suites = hotel.rooms.filter(({ features }) => features.includes('Full Kitchen'));
  // Must come before the section is put together, which takes its picture from the first suite.
  if (suites.length === 0) return undefined;
  // `index` counts the suites, not all rooms, so neighbours in the list get different texts; the
  // fourth suite starts again with the first one's.
  const elements = suites.map((room, index) =>
    element(room.name, {
      description: `<p>${fill(suiteTexts[(mix(hotel.seed, 80) + index) % suiteTexts.length]!, measure(room, hotel))}</p>`,
      image: picture(getPicturePath(hotel, 'room', room.code), room.name),
    }),
  );
  const title = 'Furnished Suites';
  const { image } = elements[0]!;
  return { '@type': 'furnished', title, image, intro: { title, subtitle: '', description: '', image }, elements };
}

/**
 * Names of suites are missing here, as they come from the rooms and not from this table of texts.
 */
export const spaceWords: readonly Words[] = [
  capacity,
  size,
  metricSize,
  ['Meetings & Events', 'Tagungen & Feiern'],
  ['Furnished Suites', 'Möblierte Suiten'],
  ...halls,
  ...hallTexts,
  ...hallIntros,
  ...suiteTexts,
];
