/*
 * Describes the ten kinds of places that the mock towns are filled with. For each square of the
 * map, makeSight in sights.ts picks one entry of the table by the square's seed, then one word of
 * that entry's own list, and puts the word into the name pattern. Nothing is stored, so the
 * contents of the table and the word lists decide what stands where: editing them can rename or
 * replace places in towns all over the world.
 */
import type { Scene } from '../content/scenes';
import type { Words } from '../german/words';
import type { PictureKind } from '../pictures/drawPicture';

export interface SightKind {
  /**
   * English first, then German, as in 'Observatory' and 'Sternwarte'; the description keeps the
   * same order.
   */
  category: Words;
  /** `{}` stands for the place's own word. Names are never translated. */
  name: string;
  /**
   * One of these words takes the place of `{}`. The list also limits variety, because findSights
   * keeps a name only once per search: nine kinds with 10 words and one with 20 make 110 different
   * names, so no search returns more than 110 places.
   */
  own: readonly string[];
  description: Words;
  picture: PictureKind | Scene;
  /** Has a price level. */
  isPaid?: boolean;
}

/**
 * Shared by parks, observatories, baths and lanes, so each word has to read well in front of all
 * four: Willow Park, Willow Hill Observatory, Willow Baths, Willow Lane.
 */
const plants = ['Willow', 'Larch', 'Foxglove', 'Juniper', 'Clover', 'Hazel', 'Sorrel', 'Rowan', 'Bramble', 'Fern'];
const people = ['Amara', 'Bertil', 'Celeste', 'Dorian', 'Elowen', 'Fabio', 'Ingrid', 'Josef', 'Marlow', 'Odette'];
const things = ['Clocks', 'Maps', 'Glass', 'Letters', 'Kites', 'Bridges', 'Toys', 'Light', 'Radio', 'Bicycles'];
/**
 * These follow 'The' for restaurants but come first for boats and lanes, so they carry no article
 * of their own: The Copper Kettle, Copper Kettle Boats.
 */
const signs = [
  'Lantern',
  'Copper Kettle',
  'Blue Door',
  'Anchor',
  'Swan',
  'Fig Tree',
  'Old Mill',
  'Owl',
  'Comet',
  'Sail',
];

/** What there is to see and do in any town. */
export const sightKinds: readonly SightKind[] = [
  {
    category: ['Museum', 'Museum'],
    name: 'Museum of {}',
    own: things,
    description: [
      'Three floors, a quiet courtyard and a shop full of good ideas.',
      'Drei Etagen, ein stiller Innenhof und ein Laden voller guter Ideen.',
    ],
    picture: 'lobby',
  },
  {
    category: ['Park', 'Park'],
    name: '{} Park',
    own: plants,
    description: ['Old trees, a pond and a path all around it.', 'Alte Bäume, ein Teich und ein Weg rundherum.'],
    picture: 'guided-walk',
  },
  {
    category: ['Restaurant', 'Restaurant'],
    name: 'The {}',
    own: signs,
    description: [
      'Whatever the market had this morning, at a dozen tables.',
      'Was der Markt am Morgen hergab, an einem Dutzend Tischen.',
    ],
    picture: 'restaurant',
    isPaid: true,
  },
  {
    category: ['Café', 'Café'],
    name: 'Café {}',
    own: people,
    description: [
      'Fresh buns from seven, and a seat by the window.',
      'Frische Brötchen ab sieben und Plätze am Fenster.',
    ],
    picture: 'breakfast',
    isPaid: true,
  },
  {
    category: ['Bar', 'Bar'],
    name: '{}’s Bar',
    own: people,
    description: ['Small drinks list, long evenings.', 'Kurze Karte, lange Abende.'],
    picture: 'bar',
    isPaid: true,
  },
  {
    category: ['Observatory', 'Sternwarte'],
    name: '{} Hill Observatory',
    own: plants,
    description: [
      'On clear nights the dome opens for everybody.',
      'In klaren Nächten öffnet sich die Kuppel für alle.',
    ],
    picture: 'night-stars',
  },
  {
    category: ['Music Hall', 'Konzertsaal'],
    name: '{} Hall',
    own: people,
    description: [
      'Concerts at eight, rehearsals to listen to at noon.',
      'Konzerte um acht, öffentliche Proben am Mittag.',
    ],
    picture: 'city-evening',
  },
  {
    category: ['Day Spa', 'Tagesbad'],
    name: '{} Baths',
    own: plants,
    description: ['Warm pools, cool air and no telephones.', 'Warme Becken, kühle Luft und keine Telefone.'],
    picture: 'spa',
    isPaid: true,
  },
  {
    category: ['Boat Rental', 'Bootsverleih'],
    name: '{} Boats',
    own: signs,
    description: [
      'Rowing boats by the hour, life jackets in all sizes.',
      'Ruderboote für Stunden, Westen in allen Größen.',
    ],
    picture: 'lake-pier',
    isPaid: true,
  },
  {
    category: ['Neighborhood', 'Viertel'],
    name: '{} Lane',
    own: [...plants, ...signs],
    description: [
      'Crooked houses, small workshops and the best bread in town.',
      'Schiefe Häuser, kleine Werkstätten und das beste Brot der Stadt.',
    ],
    picture: 'city',
  },
];
