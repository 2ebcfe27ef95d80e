/*
 * Sorts the brands into the tabs of the app's brand pages and gives each brand a description,
 * pictures and hotels to show. When the module loads, the hotels are gathered once by brand into a
 * map; after that, requests just read it. `listBrandDetails` and `describeBrandsHero` both work
 * from `groups`, so the tabs of the list and of the hero share their ids, their order and their
 * wording.
 */
import type { BrandGroupContent, BrandPicture, HotelBrandContent, OurBrandsHeroContent } from '@/content/types';

import { translate } from '../../german/translate';
import { getHotelPictures, getLogoPath } from '../../pictures/addresses';
import { type Brand, type BrandClass, brands } from '../../world/brands';
import { type Hotel, hotels } from '../../world/hotels';
import { type ContentRequest, describeAsset, getScenePath } from '../request';
import type { Scene } from '../scenes';

type Words = readonly [english: string, german: string];

interface Group {
  id: string;
  label: Words;
  description: Words;
  scene: Scene;
  /**
   * Both the headings inside the tab, in this order, and, unless `codes` is given, the rule for
   * which brands belong to it.
   */
  kinds: Partial<Record<BrandClass, Words>>;
  /** The group's brands, where not all of its kinds belong to it. */
  codes?: readonly string[];
}

const groups: readonly Group[] = [
  {
    id: 'hotels',
    label: ['Hotels', 'Hotels'],
    description: ['A bed for every kind of journey.', 'Für jede Art zu reisen ein Bett.'],
    scene: 'night-stars',
    kinds: {
      luxury: ['Distinctive', 'Besonders'],
      upscale: ['Upscale', 'Gehoben'],
      midscale: ['Midscale', 'Komfort'],
      economy: ['Economy', 'Günstig'],
      extended: ['Extended Stay', 'Länger bleiben'],
    },
  },
  {
    id: 'destinations',
    label: ['Destinations', 'Reiseziele'],
    description: ['Houses that are worth the journey alone.', 'Häuser, die allein schon die Reise lohnen.'],
    scene: 'lake-pier',
    kinds: {
      luxury: ['Distinctive', 'Besonders'],
      midscale: ['Lodges', 'Lodges'],
      resort: ['Resorts', 'Resorts'],
    },
    codes: ['DV', 'MD', 'LM', 'TY', 'GW'],
  },
  {
    id: 'condo',
    label: ['Condos & Resorts', 'Apartments & Resorts'],
    description: ['Room to spread out, close to the water.', 'Viel Platz, nah am Wasser.'],
    scene: 'beach-morning',
    kinds: { resort: ['Resorts', 'Resorts'] },
  },
  {
    id: 'partner',
    label: ['Partner Hotels', 'Partnerhotels'],
    description: ['Earn points with our partners too.', 'Auch bei unseren Partnern Punkte sammeln.'],
    scene: 'city-evening',
    kinds: { casino: ['Casinos', 'Casinos'] },
  },
];

/**
 * The record names each class, so a new `BrandClass` won't compile without a sentence here, and
 * `describeBrand` can look one up without a fallback.
 */
const characters: Readonly<Record<BrandClass, Words>> = {
  luxury: [
    'Few rooms, much care, and a place worth the journey.',
    'Wenige Zimmer, viel Sorgfalt und ein Ort, der die Reise lohnt.',
  ],
  upscale: [
    'Quiet rooms, a good kitchen and a lobby to linger in.',
    'Ruhige Zimmer, gute Küche und eine Lobby zum Verweilen.',
  ],
  midscale: [
    'All you need: a good bed, breakfast and a fair price.',
    'Alles, was es braucht: gutes Bett, Frühstück, fairer Preis.',
  ],
  economy: ['Clean, simple and close to the road.', 'Sauber, einfach und nah an der Straße.'],
  extended: [
    'A kitchen, a desk and weekly rates for longer stays.',
    'Küche, Schreibtisch und Wochenpreise für längere Aufenthalte.',
  ],
  resort: ['Pools, beaches and days without a plan.', 'Pools, Strände und Tage ohne Plan.'],
  casino: ['Shows, dinners and late evenings.', 'Shows, gutes Essen und lange Abende.'],
};

const describePicture = (src: string, altText: string): BrandPicture => ({ src, altText, variations: [{ url: src }] });

/** The first hotel of a brand in each town: those that it puts forward. */
const hotelsByBrand = new Map<string, Hotel[]>();
// The order of `hotels` decides: if a brand has two houses in one city, the first is kept and the
// second skipped. Towns are compared by the city's name alone.
for (const hotel of hotels) {
  const known = hotelsByBrand.get(hotel.brand.code) ?? [];
  if (!known.some(({ city }) => city === hotel.city)) hotelsByBrand.set(hotel.brand.code, [...known, hotel]);
}

const PICTURE_COUNT = 6;

/**
 * `brandCode` is put in lower case, but `featuredHotels` keeps the code as it stands: hotel 50410
 * of brand `DV` is listed as `DV:50410` under `dv`. A brand without hotels gets empty lists, not
 * an error.
 */
const describeBrand = ({ code, name, kind }: Brand, { isGerman }: ContentRequest): HotelBrandContent => {
  const featured = (hotelsByBrand.get(code) ?? []).slice(0, 5);
  // The pictures come from the first featured hotel alone, at most six. Slicing before `flatMap`,
  // where an index could yield undefined, is what lets an empty list through.
  const pictures = featured.slice(0, 1).flatMap(getHotelPictures).slice(0, PICTURE_COUNT);
  return {
    brandCode: code.toLowerCase(),
    title: name,
    categoryId: kind,
    logo: getLogoPath(code),
    images: pictures.map(({ path, text }) => describePicture(path, isGerman ? String(translate(text)) : text)),
    description: `<p>${characters[kind][isGerman ? 1 : 0]}</p>`,
    featuredHotels: featured.map((hotel) => `${code}:${hotel.code}`),
  };
};

/** All brands by tab, each with hotels to look at. */
export const listBrandDetails = (request: ContentRequest): { results: BrandGroupContent[] } => {
  const choose = ([english, german]: Words) => (request.isGerman ? german : english);
  // A brand may stand under more than one tab. For destinations the list of codes decides and the
  // class is ignored; elsewhere the class must be a key of `kinds`. A resort brand that is not
  // among the five codes therefore appears under `condo` but not under `destinations`.
  const results = groups.map(({ id, label, description, scene, kinds, codes }) => ({
    id,
    label: choose(label),
    description: choose(description),
    image: describePicture(getScenePath(scene), choose(label)),
    categories: Object.entries(kinds).map(([categoryId, words]) => ({ categoryId, label: choose(words) })),
    brands: brands
      .filter(({ code, kind }) => (codes ? codes.includes(code) : kind in kinds))
      .map((brand) => describeBrand(brand, request)),
  }));
  return { results };
};

export const describeBrandsHero = ({ isGerman, origin }: ContentRequest) => {
  // `tab` repeats the group's id from `listBrandDetails`, which is how a hero finds its list. The
  // picture is described with the request's origin here, unlike the bare scene path used there.
  const items: OurBrandsHeroContent[] = groups.map(({ id, label, description, scene }) => ({
    tab: id,
    title: isGerman ? label[1] : label[0],
    description: isGerman ? description[1] : description[0],
    backgroundImage: describeAsset(scene, origin),
  }));
  return { data: { ourBrandsHero: { items } } };
};
