/*
 * Makes up the guest reviews of a hotel from its seed instead of storing them. getReviews asks for
 * one review per counted rating; makeReview mixes a seed for it, and scores, names, comment and
 * answer are drawn from that. Draws are told apart by the number passed with the seed, so a new
 * one needs a number not used yet. The rating comes first, because the tone of comment and answer
 * depends on it. Sentences are pairs of English and German, of which a review carries the English
 * half.
 */
import type { Words } from '../german/words';
import { getChance, getNumber, mix, pick } from './chance';
import type { Hotel } from './hotels';

/**
 * Scores run from 1 to 5 in half steps. Where comment is null, answer is null too.
 */
export type Review = {
  id: number;
  /** The day on which it appeared. */
  day: number;
  guest: string;
  region: string | null;
  country: string | null;
  level: string | null;
  rating: number;
  service: number;
  cleanliness: number;
  room: number;
  value: number;
  comment: string | null;
  /** What the hotel wrote back. */
  answer: string | null;
};

const firstNames = ['Ada', 'Bram', 'Carla', 'Dev', 'Elif', 'Farid', 'Gwen', 'Hugo', 'Ines', 'Jonas', 'Kaya', 'Liam'];
const lastNames = ['Abreu', 'Brandt', 'Carver', 'Dunmore', 'Eklund', 'Ferro', 'Graves', 'Holt', 'Ito', 'Kovac'];
/**
 * Drawn as a pair, so that a region can't end up beside the wrong country.
 */
const origins: readonly (readonly [region: string | null, country: string | null])[] = [
  ['California', 'United States'],
  ['Illinois', 'United States'],
  ['Texas', 'United States'],
  ['Ontario', 'Canada'],
  [null, 'Germany'],
  [null, 'United Kingdom'],
  [null, 'France'],
  [null, 'Japan'],
  [null, null],
];
const levels = [null, null, 'Blue', 'Gold', 'Platinum', 'Diamond'];

/** Guests write one sentence or several: how it was, what they remember, and whether they would come again. */
const praise: readonly Words[] = [
  ['We would come again tomorrow.', 'Wir kämen morgen wieder.'],
  ['Great stay!', 'Toller Aufenthalt!'],
  [
    'Spotless, quiet and close to everything we wanted to see.',
    'Blitzsauber, ruhig und nah an allem, was wir sehen wollten.',
  ],
  ['Our children loved it, and we finally slept.', 'Die Kinder waren begeistert, und wir haben endlich geschlafen.'],
  ['Exactly what I need after ten hours on the road.', 'Genau das Richtige nach zehn Stunden Fahrt.'],
  [
    'I have stayed here eleven times now, and they still get better.',
    'Ich war jetzt elfmal hier, und sie werden immer besser.',
  ],
  ['Better than the pictures.', 'Besser als auf den Bildern.'],
];
const middling: readonly Words[] = [
  ['A fair price for what you get.', 'Ein fairer Preis für das, was man bekommt.'],
  ['Fine for one night.', 'Für eine Nacht in Ordnung.'],
  ['Good location, but the room could use new paint.', 'Gute Lage, aber das Zimmer braucht neue Farbe.'],
  ['Nothing wrong, nothing special.', 'Nichts falsch, nichts Besonderes.'],
];
const complaints: readonly Words[] = [
  [
    'The air conditioning rattled all night and nobody came to look at it.',
    'Die Klimaanlage klapperte die ganze Nacht, und niemand sah danach.',
  ],
  [
    'Our room was not ready until 6 PM, and there were no towels.',
    'Unser Zimmer war erst um 18 Uhr fertig, und Handtücher fehlten.',
  ],
  [
    'We paid for a quiet room and got the one above the bar.',
    'Wir wollten ein ruhiges Zimmer und bekamen das über der Bar.',
  ],
];
/**
 * Added to openings of every tone, so a sentence here has to suit a complaint as well as praise.
 * writeComment takes up to four neighbours; with fewer entries than that, one review could repeat
 * itself.
 */
const memories: readonly Words[] = [
  [
    'The bed was the best of our whole trip, and there were enough pillows for once.',
    'Das Bett war das beste der ganzen Reise, und endlich gab es genug Kissen.',
  ],
  [
    'The people at the front desk knew our names on the second day.',
    'An der Rezeption kannte man am zweiten Tag unsere Namen.',
  ],
  [
    'The elevator is slow, so we took the stairs and felt good about it.',
    'Der Aufzug ist langsam, also nahmen wir die Treppe.',
  ],
  [
    'The shower is strong and hot at seven in the morning too.',
    'Die Dusche ist stark und auch um sieben Uhr früh heiß.',
  ],
  ['We heard the street until midnight, then nothing.', 'Bis Mitternacht hörten wir die Straße, danach nichts mehr.'],
  [
    'Someone had left a map on the desk with the good bakeries marked in pencil.',
    'Auf dem Schreibtisch lag ein Plan, auf dem die guten Bäckereien angekreuzt waren.',
  ],
  ['Parking was easy, even with our trailer.', 'Parken war leicht, sogar mit Anhänger.'],
  ['The wireless network was fast enough for two people who work.', 'Das WLAN reichte für zwei, die arbeiten.'],
  ['Our dog got a biscuit every time we came in.', 'Unser Hund bekam jedes Mal einen Keks.'],
  [
    'The coffee in the room is not worth getting up for; the café next door is.',
    'Der Kaffee im Zimmer lohnt sich nicht, das Café nebenan schon.',
  ],
];
/**
 * Answers to ratings from 3.5 up, so a middling comment at 3.5 is thanked for, while one at 3 gets
 * an apology.
 */
const thanks: readonly Words[] = [
  [
    'Thank you for writing. The whole team read your words at breakfast, and the night porter has put them up on the wall.',
    'Danke für Ihre Worte. Das ganze Team hat sie beim Frühstück gelesen, und der Nachtportier hat sie aufgehängt.',
  ],
  [
    'How good to read this! Tell us when you come again, and we will keep the same room for you.',
    'Wie schön, das zu lesen! Sagen Sie uns, wann Sie wiederkommen, und wir halten Ihr Zimmer frei.',
  ],
];
const apologies: readonly Words[] = [
  [
    'We are sorry. This is not how a stay should be. The room has been repaired since, and we would like to give you the night back: please call me, day or night, and ask for the manager.',
    'Das tut uns leid. So soll ein Aufenthalt nicht sein. Das Zimmer ist inzwischen in Ordnung, und wir möchten Ihnen die Nacht erstatten: Bitte rufen Sie mich an, Tag und Nacht, und fragen Sie nach der Leitung.',
  ],
  [
    'You are right, and we have changed it. Thank you for telling us.',
    'Sie haben recht, und wir haben es geändert. Danke, dass Sie es uns gesagt haben.',
  ],
];

/**
 * The tables themselves aren't exported, so this is where their German halves leave the module; a
 * new table has to be added here as well.
 */
export const reviewWords: readonly Words[] = [
  ...praise,
  ...middling,
  ...complaints,
  ...memories,
  ...thanks,
  ...apologies,
];

/** Scores come in half steps and scatter around the hotel's own rating. */
const score = (hotel: Hotel, seed: number, topic: number): number =>
  Math.min(5, Math.max(1, Math.round((hotel.rating + (getChance(seed, topic) - 0.45) * 2.2) * 2) / 2));

function writeComment(rating: number, seed: number): string | null {
  if (getChance(seed, 9) < 0.12) return null;
  // Ratings from 4 up open with praise, 3 and 3.5 with a middling sentence, lower ones with a
  // complaint.
  const [first] = pick(rating >= 4 ? praise : rating >= 3 ? middling : complaints, seed, 10);
  // The list is doubled below so that a slice can run past its end: start 8 with four sentences
  // takes entries 8, 9, 0 and 1, without a repeat.
  const start = mix(seed, 15) % memories.length;
  const more = [...memories, ...memories]
    .slice(start, start + pick([0, 0, 1, 1, 2, 4], seed, 16))
    .map(([text]) => text);
  // The count drawn is 0, 1, 2 or 4, so only four memories get a paragraph of their own; fewer
  // follow the opening on the same line.
  return more.length > 2 ? `${first}\n${more.join(' ')}` : [first, ...more].join(' ');
}

/** Hotels answer most complaints, and praise when there is time. */
const writeAnswer = (rating: number, seed: number): string | null =>
  getChance(seed, 17) < (rating < 3.5 ? 0.75 : 0.2) ? pick(rating < 3.5 ? apologies : thanks, seed, 18)[0] : null;

/**
 * Reviews lie about two days apart: with a draw of 0 or 1, index 0 appeared two or three days ago
 * and index 1 four or five, so the list runs from newest to oldest.
 */
function makeReview(hotel: Hotel, index: number, today: number): Review {
  // The seed doesn't depend on today: on another day the dates move along, while scores and texts
  // are drawn from the same seed.
  const seed = mix(hotel.seed, 5000 + index);
  // With a hotel rating of 4.2, a chance of 0.1 gives 4.2 - 0.77 = 3.43, rounded to 3.5; a chance
  // of 0.9 gives 5.19, rounded to 5.
  const rating = score(hotel, seed, 1);
  const [region, country] = pick(origins, seed, 2);
  const comment = writeComment(rating, seed);
  return {
    id: 320_000_000 + (seed % 9_999_999),
    day: today - 2 - index * 2 - getNumber(seed, 3, 0, 1),
    guest: `${pick(lastNames, seed, 4)}, ${pick(firstNames, seed, 5)}`,
    region,
    country,
    level: pick(levels, seed, 6),
    rating,
    service: score(hotel, seed, 11),
    cleanliness: score(hotel, seed, 12),
    room: score(hotel, seed, 13),
    value: score(hotel, seed, 14),
    comment,
    answer: comment && writeAnswer(rating, seed),
  };
}

/**
 * A hotel without ratings gets an empty list.
 */
export const getReviews = (hotel: Hotel, today: number): Review[] =>
  Array.from({ length: hotel.ratingCount }, (_, index) => makeReview(hotel, index, today));
