/*
 * Composes the introduction of a hotel's page, a title, a subtitle and a few paragraphs, out of
 * tables of ready sentences. Each sentence is a pair, English first and German second, with {}
 * where a value belongs. tellStory reads the hotel's surroundings, kind of brand and amenities to
 * decide which tables apply, then draws from them with the hotel's seed and a number from 401 to
 * 409. Each of these numbers belongs to one decision, so a new decision should take a new number
 * rather than share one. storyWords hands out the same sentences unfilled, as one flat list.
 */
import { fill, type Words } from '../../german/words';
import { getSurroundings, type Land } from '../../pictures/places';
import type { BrandClass } from '../../world/brands';
import { getNumber, mix, pick } from '../../world/chance';
import type { Hotel } from '../../world/hotels';

/** What a hotel tells of itself: where it stands, what it is like inside, and what people come back for. */

const titles: { [Kind in BrandClass]: readonly Words[] } = {
  economy: [
    ['A Good Night in {}', 'Gut schlafen in {}'],
    ['A Bed on the Way Through {}', 'Ein Bett auf der Durchreise in {}'],
  ],
  midscale: [
    ['Your Base in {}', 'Ihr Standort in {}'],
    ['Easy Days in {}', 'Entspannte Tage in {}'],
  ],
  upscale: [
    ['Stay in {}', 'Zu Gast in {}'],
    ['Above the Streets of {}', 'Über den Straßen von {}'],
  ],
  luxury: [
    ['A Grand House in {}', 'Ein großes Haus in {}'],
    ['The Quiet Side of {}', 'Die leise Seite von {}'],
  ],
  extended: [
    ['At Home in {}', 'Zu Hause in {}'],
    ['Unpack in {}', 'Ankommen und auspacken in {}'],
  ],
  resort: [
    ['Days by the Pool in {}', 'Tage am Pool in {}'],
    ['Far From Everything, Close to {}', 'Weit weg von allem, nah an {}'],
  ],
  casino: [['Nights to Remember in {}', 'Unvergessliche Nächte in {}']],
};

/**
 * The three gaps are filled by position: rooms, floors, year. Both languages have to keep that
 * order, because tellStory passes the values once for the pair. A translation that named the year
 * first would show the number of rooms in its place. The em element is part of the text, so the
 * subtitle has to be rendered as HTML.
 */
const subtitle: Words = [
  '{} rooms on {} floors, <em>open since {}</em>',
  '{} Zimmer auf {} Etagen, <em>geöffnet seit {}</em>',
];

/**
 * Openings for hotels that getSurroundings calls central. Each sentence has exactly one gap in
 * either language, and tellStory fills it with the hotel's town. A new sentence needs that gap in
 * both halves of the pair. The sentences speak of trams, a theater and a town hall without looking
 * at the place itself, so they have to suit any central hotel that draws them.
 */
const inCentre: readonly Words[] = [
  [
    'The front door opens onto one of the oldest streets of {}: cafés, shops and the theater are a few steps away.',
    'Die Haustür führt auf eine der ältesten Straßen von {}: Cafés, Läden und das Theater liegen um die Ecke.',
  ],
  [
    'You wake up between the market and the museum, and {} begins right outside.',
    'Sie erwachen zwischen Markt und Museum, und {} beginnt gleich vor der Tür.',
  ],
  [
    'Leave the car: in this part of {} you can walk to nearly everything, and the tram does the rest.',
    'Lassen Sie das Auto stehen: In diesem Teil von {} geht fast alles zu Fuß, den Rest erledigt die Bahn.',
  ],
  [
    'Offices by day, music by night: the middle of {} never gets dull, and our windows keep it outside.',
    'Tags Büros, abends Musik: Die Mitte von {} wird nie langweilig, und unsere Fenster halten sie draußen.',
  ],
  [
    'From the corner you see the town hall of {} and, if you lean out a little, the river.',
    'Von der Ecke sieht man das Rathaus von {} und, wenn man sich etwas vorbeugt, den Fluss.',
  ],
  [
    'Half of {} passes our door every day, and the other half is a short ride away.',
    'Halb {} kommt jeden Tag an unserer Tür vorbei, und die andere Hälfte ist nicht weit.',
  ],
];
/**
 * The counterpart for hotels that are not central, drawn with the same number 403, since a hotel
 * uses only one of the two lists. Here too the single gap takes the town.
 */
const outside: readonly Words[] = [
  [
    'A calm street in {}, near the highway and far enough away not to hear it.',
    'Eine ruhige Straße in {}, nah an der Autobahn und weit genug weg, um sie nicht zu hören.',
  ],
  [
    'People come to {} to work or to visit family, and they like to find everything close by: fuel, food, a pharmacy.',
    'Nach {} kommt man zum Arbeiten oder zur Familie, und alles ist nah: Tankstelle, Essen, Apotheke.',
  ],
  [
    'Here in {} the streets are wide, parking is easy and the evenings are quiet.',
    'Hier in {} sind die Straßen breit, Parkplätze leicht zu finden und die Abende still.',
  ],
  [
    'The park of {} begins across the road: good for a run before breakfast.',
    'Der Park von {} beginnt gegenüber: gut für eine Runde vor dem Frühstück.',
  ],
  [
    'Twenty minutes into the city, five to the supermarket of {}, none to your parked car.',
    'Zwanzig Minuten in die Stadt, fünf zum Supermarkt von {}, keine zum eigenen Auto.',
  ],
];

/**
 * One sentence about the landscape, without gaps, which tellStory adds for some hotels only. The
 * mapped type demands a list for each Land, so a land added to that type doesn't compile until it
 * has sentences here. The halves of a pair need not match word for word: the swimmers come back
 * when the bar opens in English, and when the lamps go on in German.
 */
const byLand: { [Place in Land]: readonly Words[] } = {
  sea: [
    ['On clear mornings the upper floors see the water.', 'An klaren Tagen sieht man von oben das Meer.'],
    [
      'Open the window and you smell salt; the beach is nearer than you think.',
      'Am offenen Fenster riecht es nach Salz; der Strand ist näher, als man denkt.',
    ],
    [
      'The last swimmers come back when the bar opens, with sand in their shoes.',
      'Wenn die Lampen angehen, kommen die letzten Schwimmer zurück, mit Sand in den Schuhen.',
    ],
  ],
  mountains: [
    ['On clear days the mountains stand in the window.', 'An klaren Tagen stehen die Berge im Fenster.'],
    [
      'Boots and skis dry overnight in a room behind the front desk.',
      'Schuhe und Skier trocknen über Nacht in einem Raum hinter der Rezeption.',
    ],
  ],
  hills: [
    ['The hills begin where the last bus turns around.', 'Die Hügel beginnen, wo der letzte Bus wendet.'],
    ['In the evening the sun goes down behind green hills.', 'Abends geht die Sonne hinter grünen Hügeln unter.'],
    [
      'A marked path leads from our door up to a bench with a wide view.',
      'Ein markierter Weg führt von unserer Tür hinauf zu einer Bank mit weitem Blick.',
    ],
  ],
  desert: [
    [
      'Thick walls keep the heat out, and the nights are full of stars.',
      'Dicke Mauern halten die Hitze ab, und die Nächte sind voller Sterne.',
    ],
    ['Mornings are the time to go out; we open at five.', 'Morgens ist die beste Zeit: Wir öffnen um fünf.'],
  ],
  plain: [
    [
      'Nothing stands between the upper floors and the horizon.',
      'Zwischen den oberen Etagen und dem Horizont steht nichts.',
    ],
    [
      'The land is flat, so borrow one of our bicycles and just go.',
      'Das Land ist flach: Leihen Sie sich eines unserer Räder und fahren Sie los.',
    ],
    [
      'Storms are a show here: watch them from the top floor.',
      'Gewitter sind hier ein Schauspiel, am besten von ganz oben.',
    ],
  ],
};

/**
 * What the house is like inside, chosen by the kind of brand alone. The amenity codes are not
 * consulted, so whatever a sentence claims may be told by any hotel of that kind. A detail that
 * holds only for hotels with a certain amenity belongs in the table of pleasures, which is keyed
 * by amenity code. As with the lands, the type requires a list for each kind.
 */
const houses: { [Kind in BrandClass]: readonly Words[] } = {
  economy: [
    [
      'Our rooms are simple: a firm mattress, a strong shower, and no noise from the corridor.',
      'Unsere Zimmer sind einfach: feste Matratze, kräftige Dusche und Ruhe auf dem Flur.',
    ],
    [
      'We spend on beds and towels, not on chandeliers, and you see it in the price.',
      'Wir sparen an Kronleuchtern, nicht an Betten und Handtüchern, und das merkt man am Preis.',
    ],
    [
      'Park before your door, sleep, and be gone by seven if you like.',
      'Vor der Tür parken, schlafen und auf Wunsch um sieben schon wieder weg sein.',
    ],
    [
      'The same family has run this house from the first day, and they still answer the phone.',
      'Dieselbe Familie führt das Haus vom ersten Tag an und geht noch immer selbst ans Telefon.',
    ],
  ],
  midscale: [
    [
      'Every room was done up two years ago, with light wood, good reading lamps and plugs where you need them.',
      'Alle Zimmer sind seit zwei Jahren neu: helles Holz, gute Leselampen und Steckdosen, wo man sie braucht.',
    ],
    [
      'There is a desk that deserves the name, and a chair on which you can sit for a day.',
      'Es gibt einen Schreibtisch, der den Namen verdient, und einen Stuhl für einen ganzen Tag.',
    ],
    [
      'Families get two rooms with a door between them; children get a box of toys at the front desk.',
      'Familien bekommen zwei Zimmer mit Verbindungstür, Kinder eine Kiste Spielzeug von der Rezeption.',
    ],
    [
      'The coffee in the lobby is free, and it is never older than an hour.',
      'Der Kaffee in der Lobby kostet nichts und ist nie älter als eine Stunde.',
    ],
  ],
  upscale: [
    [
      'Paintings by people from the neighborhood hang on every floor; most of them are for sale.',
      'Auf jeder Etage hängen Bilder aus der Nachbarschaft; die meisten kann man kaufen.',
    ],
    [
      'The building was a printing works once, and the high windows are still there.',
      'Das Gebäude war einmal eine Druckerei, und die hohen Fenster gibt es noch.',
    ],
    [
      'Corner rooms have windows on two sides, and it costs nothing to ask for one.',
      'Eckzimmer haben Fenster nach zwei Seiten, und Fragen kostet nichts.',
    ],
    [
      'The lobby is a living room with a fire, two hundred books and a piano that may be played until ten.',
      'Die Lobby ist ein Wohnzimmer mit Kamin, zweihundert Büchern und einem Klavier, das bis zehn gespielt werden darf.',
    ],
  ],
  luxury: [
    [
      'A bank built this house, and breakfast is served where the money was counted.',
      'Eine Bank hat dieses Haus gebaut, und wo das Geld gezählt wurde, gibt es heute Frühstück.',
    ],
    [
      'The doorman has known some of our guests since they were children.',
      'Der Portier kennt manche unserer Gäste, seit sie Kinder waren.',
    ],
    [
      'Heavy curtains, thick carpets, and a telephone that rings only when you want it to.',
      'Schwere Vorhänge, dicke Teppiche und ein Telefon, das nur klingelt, wenn Sie wollen.',
    ],
    [
      'Shoes left outside the door at midnight stand there polished at six.',
      'Schuhe, die um Mitternacht vor der Tür stehen, sind um sechs geputzt.',
    ],
  ],
  extended: [
    [
      'Whoever stays longer than a week gets a mailbox, a shelf in the cellar and a greeting by name.',
      'Wer länger als eine Woche bleibt, bekommt einen Briefkasten, ein Kellerfach und wird mit Namen begrüßt.',
    ],
    [
      'Each suite has a kitchen in which one can really cook, with sharp knives and more than two pans.',
      'Jede Suite hat eine Küche zum richtigen Kochen, mit scharfen Messern und mehr als zwei Pfannen.',
    ],
    [
      'On Wednesdays everyone who lives here is invited to soup in the garden.',
      'Mittwochs sind alle, die hier wohnen, zur Suppe in den Garten eingeladen.',
    ],
  ],
  resort: [
    [
      'Three pools, one of them without children and one only for them.',
      'Drei Pools, einer ohne Kinder und einer nur für sie.',
    ],
    [
      'The garden is so large that we lend you a map, and hammocks hang where it ends.',
      'Der Garten ist so groß, dass wir einen Plan verleihen, und wo er endet, hängen Hängematten.',
    ],
    [
      'Towels lie at the pool, and nobody may keep a lounger with one.',
      'Handtücher liegen am Pool, und niemand darf damit eine Liege freihalten.',
    ],
  ],
  casino: [
    [
      'The tables never close, but the rooms above are so quiet that you would not know.',
      'Die Tische schließen nie, doch in den Zimmern darüber merkt man nichts davon.',
    ],
    [
      'Two shows a night, and guests of the house get the good seats.',
      'Zwei Shows am Abend, und Hausgäste bekommen die guten Plätze.',
    ],
  ],
};

/** What people come back for, where the hotel has it. */
const pleasures: { [amenity: string]: readonly Words[] } = {
  POOL: [
    ['The pool is open until ten at night.', 'Der Pool ist bis zehn Uhr abends offen.'],
    ['The pool is long enough for real lanes.', 'Der Pool ist lang genug für richtige Bahnen.'],
  ],
  SPA: [
    ['The spa has a pool under glass and a steam room.', 'Im Spa gibt es einen Pool unter Glas und ein Dampfbad.'],
    ['Book the spa early: it is popular with the neighbors.', 'Buchen Sie das Spa früh: Auch die Nachbarn mögen es.'],
  ],
  BRKFST: [
    ['Breakfast is included, with waffles on Sundays.', 'Frühstück ist inbegriffen, sonntags mit Waffeln.'],
    ['Breakfast is included and starts at six.', 'Frühstück ist inbegriffen und beginnt um sechs.'],
  ],
  PETS: [
    ['Dogs get a blanket and a bowl of their own.', 'Hunde bekommen eine eigene Decke und einen Napf.'],
    ['There is a meadow for dogs behind the house.', 'Hinter dem Haus ist eine Wiese für Hunde.'],
  ],
  SHUTL: [['Our bus to the airport leaves every half hour.', 'Unser Bus zum Flughafen fährt jede halbe Stunde.']],
  EVCHRG: [['Cars charge in the garage overnight.', 'Autos laden über Nacht in der Garage.']],
  GYM: [
    ['The gym never closes.', 'Der Fitnessraum schließt nie.'],
    ['The gym has daylight and good machines.', 'Der Fitnessraum hat Tageslicht und gute Geräte.'],
  ],
  BAR: [
    ['At the bar, the second story is free with the first drink.', 'An der Bar gibt es zum Getränk eine Geschichte.'],
    ['On Fridays somebody plays the piano at the bar.', 'Freitags spielt jemand Klavier an der Bar.'],
  ],
  LNDRMT: [['Wash your clothes here, day or night.', 'Waschmaschinen gibt es Tag und Nacht.']],
  b_tprk: [['There is room for trucks and buses.', 'Für Lkw und Busse ist Platz.']],
};

/**
 * The closing paragraph, which each story has. These sentences depend on nothing about the hotel
 * but its seed, so they have to be true of an economy house by the highway as well as of a resort.
 * They have no gaps.
 */
const tips: readonly Words[] = [
  [
    'Ask at the front desk for the bakery that opens at five.',
    'Fragen Sie an der Rezeption nach der Bäckerei, die um fünf öffnet.',
  ],
  [
    'Our people wrote a small guide to their favorite walks.',
    'Unser Team hat seine liebsten Spaziergänge aufgeschrieben.',
  ],
  [
    'Umbrellas stand by the door; bring them back or pass them on.',
    'An der Tür stehen Schirme; geben Sie sie zurück oder weiter.',
  ],
  ['If you come by train, call us: we will fetch your bags.', 'Kommen Sie mit der Bahn? Wir holen Ihr Gepäck ab.'],
  ['Late arrivals find soup in the kitchen.', 'Wer spät kommt, findet Suppe in der Küche.'],
  ['Early birds may leave their bags with us from seven.', 'Wer früh kommt, kann ab sieben das Gepäck bei uns lassen.'],
  ['A quiet room at the back? Say so, and it is yours.', 'Ein ruhiges Zimmer nach hinten? Sagen Sie es einfach.'],
];

/**
 * The two ranges don't overlap: luxury houses are drawn between 1874 and 1962, the others between
 * 1968 and 2021, so that a grand house is the older one. Both branches can use number 401, because
 * only one of them runs for a hotel.
 */
const getYear = ({ brand, seed }: Hotel): number =>
  brand.kind === 'luxury' ? getNumber(seed, 401, 1874, 1962) : getNumber(seed, 401, 1968, 2021);

/**
 * Adds up the units of each room type, since the length of the list would only count the types.
 * Three types with 40, 60 and 20 units make 120 rooms. The starting value 0 also covers a hotel
 * without room types, where reduce would otherwise throw.
 */
const countRooms = ({ rooms }: Hotel): number => rooms.reduce((sum, { units }) => sum + units, 0);

/** Two of them, not the same two everywhere. */
function listPleasures({ amenityCodes, seed }: Hotel): Words[] {
  // Amenity codes without an entry in the table are skipped, as flatMap drops the empty array. One
  // sentence is drawn for each remaining code, so the two that are finally told come from two
  // entries of this list and not from the same draw. The result keeps the order of the hotel's
  // codes.
  const offered = amenityCodes.flatMap((code) => (pleasures[code] ? [pick(pleasures[code], seed, 402)] : []));
  // Chooses where the window of two begins. The check for an empty list comes first because a
  // remainder by 0 is NaN. The start depends on the number of offers as well as on the seed: a mix
  // of 7 starts at 1 among three offers but at 3 among four, so giving a hotel another amenity can
  // change both sentences.
  const start = offered.length > 0 ? mix(seed, 409) % offered.length : 0;
  // The list is doubled so that a window that begins at the last entry runs on to the first. With
  // offers A, B, C and start 2, the slice from 2 to 4 of A, B, C, A, B, C is C, A. The minimum
  // keeps a single offer from being told twice, and it gives an empty result when there are none.
  return [...offered, ...offered].slice(start, start + Math.min(2, offered.length));
}

export function tellStory(hotel: Hotel) {
  const { seed, town, brand, floors } = hotel;
  // One call supplies both decisions about the place: isCentral selects the list for the opening,
  // and land the list for the landscape.
  const { land, isCentral } = getSurroundings(hotel);
  const place = fill(pick(isCentral ? inCentre : outside, seed, 403), town);
  // The order of the entries is the order on the page: place, landscape, house, pleasures, tip.
  // The landscape appears only when the mix for 404 is odd, and there are up to two pleasures, so
  // a story has three to six paragraphs. A hotel with an odd mix that offers POOL, GYM and BAR and
  // starts at 2 gets six, with the bar before the pool. Only the opening needs the town; the other
  // sentences are filled without values.
  const paragraphs = [
    place,
    ...(mix(seed, 404) % 2 ? [fill(pick(byLand[land], seed, 405))] : []),
    fill(pick(houses[brand.kind], seed, 406)),
    ...listPleasures(hotel).map((words) => fill(words)),
    fill(pick(tips, seed, 407)),
  ];
  // The paragraphs are joined without a separator, since the p elements already divide them. The
  // sentences go into the markup as they stand, so a character such as an ampersand or an angle
  // bracket in a table counts as HTML.
  return {
    title: fill(pick(titles[brand.kind], seed, 408), town),
    subtitle: fill(subtitle, countRooms(hotel), floors, getYear(hotel)),
    description: paragraphs.map((paragraph) => `<p>${paragraph}</p>`).join(''),
  };
}

/**
 * Every sentence table has to be listed here, or its pairs are missing from the export. The tables
 * with keys are reduced to their values first: flat removes one level, the lists for each key, and
 * flatMap removes the level of the tables. Neither goes deeper, which matters because a pair is
 * itself an array and would fall apart into two loose strings if it were flattened once more.
 */
export const storyWords: readonly Words[] = [
  subtitle,
  ...inCentre,
  ...outside,
  ...tips,
  ...[titles, byLand, houses, pleasures].flatMap((tables) => Object.values(tables).flat()),
];
