/*
 * Describes where guests can eat at a hotel, as a section of its page. `describeDining` decides
 * between a list of restaurants, a single breakfast room or bar, and no section. Names, kitchens,
 * hours and links are drawn from the hotel's seed, with a different number for each question so
 * that the answers don't hang together. Texts are kept as pairs of English and German, and
 * `diningWords` hands these pairs out.
 */
import { fill, type Words } from '../../german/words';
import { getPicturePath } from '../../pictures/addresses';
import { makeSlug, type BrandClass } from '../../world/brands';
import { getChance, mix, pick } from '../../world/chance';
import type { Hotel } from '../../world/hotels';
import { element, picture, type Hours, type Link } from './parts';

/** Where guests eat: restaurants of the house's own, or a breakfast room or bar that needs no page of its own. */

/** Chefs choose names, and some write them with an accent. */
const names = [
  'Copper Spoon',
  'The Long Table',
  'Fig & Barley',
  'Harbor Lamp',
  'Salt Meadow',
  'Blue Plate',
  'Three Onions',
  'The Quiet Oven',
  'Lemon Yard',
  'Smoke & Thyme',
  'Kettle & Rye',
  'Paper Lantern',
  'Walnut Room',
  'Olive Press',
  'Little Anchor',
  '<b>Ember</b>',
  'Green Door',
  'Noon',
  'Chez Odile',
  'Old Scale House',
];

/**
 * Both texts may hold markup and entities, or be plain like those of the café.
 */
type Kitchen = { name: Words; text: Words };

const kitchens: readonly Kitchen[] = [
  {
    name: ['Seasonal kitchen', 'Küche der Saison'],
    text: [
      '<p>The menu is written <em>every morning</em>, after the market.<br/>Six dishes, never more.</p><p>Bread &amp; butter come first, and they are free.</p>',
      '<p>Die Karte entsteht <em>jeden Morgen</em>, nach dem Markt.<br/>Sechs Gerichte, nie mehr.</p><p>Brot &amp; Butter kommen zuerst und kosten nichts.</p>',
    ],
  },
  {
    name: ['Grill and salads', 'Vom Grill, dazu Salate'],
    text: [
      '<p>Everything goes over oak fire, the lettuce too.</p><p><strong>Try the short rib.</strong> It has been on the fire since yesterday.</p>',
      '<p>Alles kommt übers Eichenfeuer, auch der Salat.</p><p><strong>Probieren Sie die Rippe.</strong> Sie liegt seit gestern auf dem Feuer.</p>',
    ],
  },
  {
    name: ['Noodles and small plates', 'Nudeln und kleine Gerichte'],
    text: [
      '<p>Noodles pulled by hand at an open counter.<br/>Order three plates for two, then see.</p>',
      '<p>Von Hand gezogene Nudeln an der offenen Theke.<br/>Zu zweit drei Teller bestellen, dann weitersehen.</p>',
    ],
  },
  {
    name: ['Mediterranean kitchen', 'Mediterrane Küche'],
    text: [
      '<p>Olive oil from one village, fish from one boat.</p><p>In summer the tables stand under the fig tree; on Sundays <em>grandmother&#39;s lamb</em> is served until it is gone.</p>',
      '<p>Olivenöl aus einem Dorf, Fisch von einem Boot.</p><p>Im Sommer stehen die Tische unter dem Feigenbaum; sonntags gibt es <em>Großmutters Lamm</em>, solange es reicht.</p>',
    ],
  },
  {
    name: ['Fish and shellfish', 'Fisch und Meeresfrüchte'],
    text: [
      '<p>The blackboard tells what came in today.</p><p>&nbsp;</p><p>No reservations for the counter: first come, first served.</p>',
      '<p>Was heute kam, steht auf der Tafel.</p><p>&nbsp;</p><p>An der Theke wird nicht reserviert: Wer zuerst kommt, isst zuerst.</p>',
    ],
  },
  {
    name: ['All-day café', 'Café für den ganzen Tag'],
    text: [
      'Eggs until four, cake from two, and nobody minds a laptop.',
      'Eier bis vier, Kuchen ab zwei, und ein Laptop stört niemanden.',
    ],
  },
  {
    name: ['Vegetable kitchen', 'Gemüseküche'],
    text: [
      '<p>No meat, and nobody misses it.<br/><strong>Five courses</strong> for those who have the evening, two for the others.</p>',
      '<p>Kein Fleisch, und niemand vermisst es.<br/><strong>Fünf Gänge</strong> für alle mit Zeit, zwei für die anderen.</p>',
    ],
  },
  {
    name: ['Pizza and wine', 'Pizza und Wein'],
    text: [
      '<p>The dough rests for two days, the oven never.</p><p>Thirty wines by the glass; ask for <em>the chef&#039;s own</em>.</p>',
      '<p>Der Teig ruht zwei Tage, der Ofen nie.</p><p>Dreißig offene Weine; fragen Sie nach dem <em>vom Küchenchef</em>.</p>',
    ],
  },
];

const week: readonly (readonly { days: Words; time: Words }[])[] = [
  [
    { days: ['Monday to Friday', 'Montag bis Freitag'], time: ['7:00 AM - 10:00 PM', '7:00 - 22:00 Uhr'] },
    { days: ['Saturday and Sunday', 'Samstag und Sonntag'], time: ['8:00 AM - 11:00 PM', '8:00 - 23:00 Uhr'] },
  ],
  [
    { days: ['Tuesday to Saturday', 'Dienstag bis Samstag'], time: ['6:00 PM - 11:00 PM', '18:00 - 23:00 Uhr'] },
    { days: ['Sunday', 'Sonntag'], time: ['12:00 PM - 4:00 PM', '12:00 - 16:00 Uhr'] },
    { days: ['Monday', 'Montag'], time: ['Closed', 'Geschlossen'] },
  ],
  [{ days: ['Every day', 'Täglich'], time: ['6:30 AM - 3:00 PM', '6:30 - 15:00 Uhr'] }],
];
/**
 * Plain English strings, unlike those in `week`. Their German is found in `diningWords`: the times
 * are listed there by hand, the days come in by way of `week`.
 */
const breakfastHours: readonly Hours[] = [
  { days: 'Monday to Friday', time: '6:30 AM - 10:00 AM' },
  { days: 'Saturday and Sunday', time: '7:00 AM - 11:00 AM' },
];

/**
 * One entry of `week` is a whole set of lines, so a restaurant gets one to three of them, and they
 * belong together.
 */
const getHours = (seed: number): Hours[] =>
  pick(week, seed, 3).map(({ days, time }) => ({ days: fill(days), time: fill(time) }));

/** Some take reservations, some have no telephone of their own, and a few want to be found by chance. */
function getLinks(hotel: Hotel, name: string, seed: number): Link[] {
  // A name may hold markup, which must not get into the address: `<b>Ember</b>` becomes `Ember`
  // before the slug is made.
  const site = `https://${makeSlug(name.replace(/<[^>]+>/g, ''))}.restaurants.example`;
  // `share` is the part of the restaurants that get the link: 0.8 keeps it where the draw is below
  // 0.8.
  const links: (Link & { share: number })[] = [
    { '@type': 'web-icon', title: 'Visit Website', link: site, share: 0.8 },
    { '@type': 'call-icon', title: 'Call', link: `tel:${hotel.phone}`, share: 0.85 },
    { '@type': 'button', title: 'Make a Reservation', link: `${site}/reservations`, share: 0.5 },
  ];
  // Each link has a draw of its own, numbered 10 to 12 by its place in the full list, so a
  // restaurant may have all three or none. `share` is taken off again, as it is no part of a link.
  return links
    .filter(({ share }, index) => getChance(seed, 10 + index) < share)
    .map(({ share: _share, ...link }) => link);
}

function describeRestaurant(hotel: Hotel, number: number) {
  // A seed for each restaurant, from which links and hours follow. Name and kitchen are drawn from
  // the hotel's seed instead, so that the restaurants of one house can be kept apart.
  const seed = mix(hotel.seed, 600 + number);
  // Steps of 7 through 20 names meet no name twice within a house, since 7 and 20 share no
  // divisor. From 18 the restaurants get 18, 5, 12, 19 and 6. Keep that in mind when adding names:
  // with 21 of them, the fourth restaurant would repeat the first.
  const name = names[(mix(hotel.seed, 60) + number * 7) % names.length] ?? '';
  // The same with steps of 3 through 8 kitchens: from 6 follow 1, 4, 7 and 2.
  const kitchen = kitchens[(mix(hotel.seed, 61) + number * 3) % kitchens.length]!;
  // The title keeps its markup, while the picture's alternative text goes without. Pictures count
  // from 1; the section's own picture has no number.
  return element(name, {
    subtitle: fill(kitchen.name),
    description: fill(kitchen.text),
    image: picture(getPicturePath(hotel, 'restaurant', number + 1), name.replace(/<[^>]+>/g, '')),
    links: getLinks(hotel, name, seed),
    hours: getHours(seed),
  });
}

/**
 * The type asks for an entry for each class of brand. None may be 0, since the count is a
 * remainder of a division by it.
 */
const restaurantsAtMost: { [Kind in BrandClass]: number } = {
  economy: 1,
  midscale: 1,
  extended: 1,
  upscale: 2,
  luxury: 3,
  resort: 4,
  casino: 5,
};

const restaurantIntro: Words = [
  'Breakfast, dinner and everything between.',
  'Frühstück, Abendessen und alles dazwischen.',
];

/** Where there is no restaurant, the section's own words are all that there is to tell. */
const rooms = [
  {
    amenity: 'BRKFST',
    kind: 'breakfast',
    title: ['Breakfast Room', 'Frühstücksraum'],
    subtitle: ['Included in every rate', 'In jedem Preis inbegriffen'],
    text: [
      '<p>Eggs, fruit, warm rolls and a waffle iron for the brave.<br/>Leaving early? Take a bag from the front desk.</p>',
      '<p>Eier, Obst, warme Brötchen und ein Waffeleisen für Mutige.<br/>Früh unterwegs? An der Rezeption gibt es eine Tüte.</p>',
    ],
    hours: breakfastHours,
  },
  {
    amenity: 'BAR',
    kind: 'bar',
    title: ['The Bar', 'Die Bar'],
    subtitle: ['Small plates until midnight', 'Kleine Gerichte bis Mitternacht'],
    text: [
      '<p>Twelve seats, local beer and a kitchen that makes <em>one</em> thing each evening, well.</p>',
      '<p>Zwölf Plätze, Bier aus der Gegend und eine Küche, die jeden Abend <em>eine</em> Sache gut macht.</p>',
    ],
    hours: [{ days: 'Every day', time: '5:00 PM - 12:00 AM' }],
  },
] as const satisfies readonly { title: Words; subtitle: Words; text: Words; [field: string]: unknown }[];

/**
 * Restaurants come first: a hotel that has one shows neither its breakfast room nor its bar here.
 */
export function describeDining(hotel: Hotel) {
  const has = (amenity: string) => hotel.amenityCodes.includes(amenity);
  if (has('RSTRNT')) {
    // Between 1 and the most allowed. For a casino the remainder is 0 to 4, so there are 1 to 5;
    // where at most 1 is allowed, it is 1 without exception.
    const count = 1 + (mix(hotel.seed, 62) % restaurantsAtMost[hotel.brand.kind]);
    const image = picture(getPicturePath(hotel, 'restaurant'), 'Dining');
    return {
      '@type': 'dining',
      title: 'Dining',
      image,
      intro: { title: 'Dining', subtitle: '', description: fill(restaurantIntro), image, links: [], hours: [] },
      elements: Array.from({ length: count }, (_, number) => describeRestaurant(hotel, number)),
    };
  }
  // The order of `rooms` decides: a hotel with both shows the breakfast room, not the bar. With
  // neither, the result is undefined and the section is absent.
  const room = rooms.find(({ amenity }) => has(amenity));
  if (!room) return undefined;
  const image = picture(getPicturePath(hotel, room.kind), fill(room.title));
  return {
    '@type': 'dining',
    title: 'Dining',
    image,
    intro: {
      title: fill(room.title),
      subtitle: fill(room.subtitle),
      description: fill(room.text),
      image,
      links: [],
      hours: room.hours,
    },
    elements: [],
  };
}

/**
 * Texts kept in the tables above come in by themselves. Words written directly into the code, such
 * as 'Call', need a line here when they are added or changed. Names of restaurants are left out,
 * as they have no German form.
 */
export const diningWords: readonly Words[] = [
  restaurantIntro,
  ['Dining', 'Essen und Trinken'],
  ['Visit Website', 'Zur Website'],
  ['Call', 'Anrufen'],
  ['Make a Reservation', 'Tisch reservieren'],
  ['6:30 AM - 10:00 AM', '6:30 - 10:00 Uhr'],
  ['7:00 AM - 11:00 AM', '7:00 - 11:00 Uhr'],
  ['5:00 PM - 12:00 AM', '17:00 - 24:00 Uhr'],
  ...kitchens.flatMap(({ name, text }) => [name, text]),
  ...week.flat().flatMap(({ days, time }) => [days, time]),
  ...rooms.flatMap(({ title, subtitle, text }) => [title, subtitle, text]),
];
