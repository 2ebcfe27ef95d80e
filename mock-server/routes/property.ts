/*
 * Serves content derived from the fixed lists of hotels, brands, amenities and badges. The
 * property routes turn the ids in the address into hotels with findHotels and hand them to a
 * describe function; the others list filters, badges and icons or find a hotel by its web page.
 * Details, fees and rooms answer 404 when no hotel fits, whereas the gallery answers with an empty
 * list.
 */
import { Hono, type Context } from 'hono';

import { describePropertyContent, describePicture } from '../answers/propertyContent';
import type { Company } from '../company';
import { isGermanLanguage } from '../content/request';
import { getHotelPictures, getRoomPictures } from '../pictures/addresses';
import { amenities, badges } from '../world/amenities';
import { brands } from '../world/brands';
import { findHotel, getHotelPath, hotels, type Hotel } from '../world/hotels';
import { awardPoints } from '../world/ratePlans';
import { getTaxRules } from '../world/prices';

/** Content that belongs to one hotel or follows from the hotels: pictures, texts, fees, filters and badges. */

/** "tv:06929,ov:46524", with the colons and commas in any encoding. Nobody is found under another's brand. */
const findHotels = (ids: string): Hotel[] =>
  ids.split(',').flatMap((id) => {
    const [brand = '', code] = id.split(':');
    const hotel = findHotel(code);
    // An empty list makes flatMap drop the id, so unknown hotels and wrong brands vanish while the
    // others keep the order in which they were asked.
    return hotel?.brand.code === brand.toUpperCase() ? hotel : [];
  });

/** Not the same as a path that nobody has built. */
const noSuchHotel = (context: Context) => context.json({ message: 'No such hotel' }, 404);

/**
 * Takes the heading data from the full property content, so that gallery and details agree, and
 * shows at most six pictures.
 */
const describeGallery = (hotel: Hotel, today: number) => {
  const { brand, headlineBadges, brandId, propertyId } = describePropertyContent(hotel, today);
  return {
    images: getHotelPictures(hotel).slice(0, 6).map(describePicture),
    brand,
    headlineBadges,
    brandId,
    propertyId,
  };
};

/** The hotel whose page an address shows: "https://…/calvenly/orlando-florida/calvenly-orlando-center/rooms-rates". */
function findHotelByPage(address: string): Hotel | undefined {
  // The example above yields "calvenly/orlando-florida/calvenly-orlando-center", which is then
  // compared with the hotel's overview path, so both pages lead to the same hotel. The pattern
  // ends at the page name: an address with a query behind it does not match.
  const [, path = ''] = /^https?:\/\/[^/]+\/(.+)\/(?:overview|rooms-rates)\/?$/i.exec(address) ?? [];
  return hotels.find((hotel) => getHotelPath(hotel) === `${path.toLowerCase()}/overview`);
}

/**
 * Only rooms whose id equals their code are listed. The wanted codes narrow the list only if at
 * least one belongs to this hotel; otherwise its pictures are not narrowed at all. With "KNG"
 * known and "XYZ" unknown, just "KNG" is shown.
 */
const describeRoomPictures = (hotel: Hotel, wanted: readonly string[]) =>
  hotel.rooms
    .filter(({ id, code }) => id === code)
    .filter(({ code }) => !hotel.rooms.some((room) => wanted.includes(room.code)) || wanted.includes(code))
    .map((room) => ({
      roomId: room.code,
      images: getRoomPictures(hotel, room).map((picture) => ({ id: picture.path, ...describePicture(picture) })),
    }));

/**
 * Finds the first tax rule that is a fee charged per night. Amounts are kept in hundredths, so
 * 2500 reads as 25 before the currency. Without such a fee the answer is an empty list, not an
 * error.
 */
function describeFee(hotel: Hotel) {
  const fee = getTaxRules(hotel).find(({ type, perNight }) => type === 'FEE' && perNight);
  if (!fee?.perNight) return [];
  const amount = `${fee.perNight / 100} ${hotel.country.currency}`;
  return [{ resortFeeToken: `This hotel charges a ${fee.name.toLowerCase()} of ${amount} for each room and night.` }];
}

/**
 * The same numbers serve miles and kilometres. Only the label names the unit; the value sent back
 * is the bare number.
 */
const distances = [5, 10, 15, 25, 50, 100];

/** What a free night costs, and the points of one that is paid in money for the rest. */
function nameTier(points: number, language: string): string {
  // A discounted night starts at a fifth of the points: 10000 reads "10,000" and "2,000" in
  // English, "10.000" and "2.000" in German.
  const isGerman = isGermanLanguage(language);
  const [free, discounted] = [points, points / 5].map((amount) => amount.toLocaleString(isGerman ? 'de-DE' : 'en-US'));
  return isGerman
    ? `Gratisnacht: ${free} Punkte / Ermäßigte Nacht: ab ${discounted} Punkten + Zuzahlung`
    : `Free Night: ${free} points / Discounted Night: From ${discounted} points + cash`;
}

const describeFilters = (language: string) => {
  // Only American English gets miles; "en-gb" gets kilometres like the other languages.
  const unit = language.toLowerCase() === 'en-us' ? 'miles' : 'km';
  return {
    amenities: amenities.map(({ filterName, german, code }) => ({
      name: isGermanLanguage(language) ? german.filterName : filterName,
      value: code,
    })),
    'distance-options': distances.map((distance) => ({ name: `${distance} ${unit}`, value: String(distance) })),
    'hotel-brands': brands.map(({ name, code }) => ({ name, value: code })),
    'points-tiers': Object.values(awardPoints).map((points) => ({
      name: nameTier(points, language),
      value: String(points),
    })),
  };
};

/**
 * The type decides what a badge shows: headline badges get an icon, image badges a picture, and
 * other types neither. The picture address uses the code in lower case, which the badge route in
 * pictures.ts turns back into upper case.
 */
const listBadges = () =>
  badges.map(({ code, listedAs, title, type, description }) => ({
    badgeId: listedAs,
    title,
    description,
    type,
    iconName: type === 'headline-badge' ? 'star' : null,
    link: `#badge-${listedAs}`,
    priority: 2,
    image: type === 'image-badge' ? `/pictures/badge/${code.toLowerCase()}.svg` : null,
  }));

/**
 * The routes ask for today's date with each request that needs it, so the content follows the
 * company's day without a restart.
 */
export const createPropertyRoutes = ({ getToday }: Company) =>
  new Hono()
    .get('/api/v1/property/:ids/details/:locale', (context) => {
      // Several ids may be asked for at once. The hotels that exist are answered even if others
      // are unknown.
      const found = findHotels(context.req.param('ids'));
      return found.length > 0
        ? context.json({ results: found.map((hotel) => describePropertyContent(hotel, getToday())) })
        : noSuchHotel(context);
    })
    .get('/api/v1/property/:ids/gallery/:locale', (context) =>
      context.json({
        results: findHotels(context.req.param('ids')).map((hotel) => describeGallery(hotel, getToday())),
      }),
    )
    .get('/api/v1/property/:ids/fee/:locale', (context) => {
      // Fees and rooms are answered for one hotel, the first that is found among the ids.
      const [hotel] = findHotels(context.req.param('ids'));
      return hotel ? context.json(describeFee(hotel)) : noSuchHotel(context);
    })
    .get('/api/v1/property/:ids/rooms/*', (context) => {
      const [hotel] = findHotels(context.req.param('ids'));
      // The wildcard has no name, so the codes are cut out of the path. Decoding comes before
      // splitting so that "KNG%2CDBL" also gives two codes. An address that ends at "/rooms" gives
      // one empty string, which fits no room and therefore narrows nothing.
      const wanted = decodeURIComponent(context.req.path.split('/rooms/')[1] ?? '').split(/[,/]/);
      return hotel ? context.json(describeRoomPictures(hotel, wanted)) : noSuchHotel(context);
    })
    .get('/bin/getPropertyIdService', (context) =>
      context.json({ propertyId: findHotelByPage(context.req.query('urlPath') ?? '')?.code }),
    )
    .get('/api/v1/search/filters/:language', (context) => context.json(describeFilters(context.req.param('language'))))
    .get('/api/v1/badges/search/:language', (context) => context.json(listBadges()))
    .get('/graphql/execute.json/zandoro/:query{amenities-icon.*}', (context) =>
      context.json({
        data: {
          amenitiesIconList: { items: amenities.map(({ icon, name }) => ({ iconId: icon, amenityName: name })) },
        },
      }),
    );
