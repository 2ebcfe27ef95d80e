/*
 * Decides what a guest gets at one surface of the app, by way of propose. Two surface ids get
 * finished offers; the others get the address of a text fragment plus the values that fill its
 * placeholders. Both the hotel offers and the placeholder values draw on listFavourites, which
 * ranks hotels around a place. Nothing is stored, so the answer follows from the surface and the
 * traveller alone.
 */
import { findTown } from '../places/gazetteer';
import { nameCountryInGerman, nameTownInGerman } from '../places/germanNames';
import { getPicturePath } from '../pictures/addresses';
import { findHotel, findHotelsNear, type Hotel } from '../world/hotels';
import { levels, type Member } from '../world/members';
import type { Reservation } from '../world/reservations';
import { FRAGMENT_FOLDER, type Surface } from './surfaces';

/** What the experience platform proposes to a guest at one place of the app. */

export interface Traveller {
  member?: Member;
  /** The next stay, if there is one. */
  stay?: Reservation;
  isGerman: boolean;
  origin: string;
}

/** Guests whom nobody knows see the company's largest city. */
function findHome({ member }: Traveller) {
  return member?.home ?? findTown('Orlando', 'US', 'FL');
}

/**
 * The default also applies when `around` is passed as undefined, so a traveller without a known
 * stay hotel falls back to home. Hotels of equal rating keep the order in which findHotelsNear
 * gave them.
 */
const listFavourites = (traveller: Traveller, around = findHome(traveller)): Hotel[] =>
  findHotelsNear(around.latitude, around.longitude, 12)
    .map(({ hotel }) => hotel)
    .toSorted((one, other) => other.rating - one.rating);

/**
 * An empty regionCode counts as missing here, so such a hotel shows its country instead.
 */
const describePlace = ({ town, regionCode, countryCode, countryName }: Hotel, isGerman: boolean): string =>
  isGerman
    ? `${nameTownInGerman(countryCode, town)}, ${regionCode || nameCountryInGerman(countryCode)}`
    : `${town}, ${regionCode || countryName}`;

const describeHotel = (hotel: Hotel, position: number, { origin, isGerman }: Traveller) => ({
  position: String(position),
  hotelCode: hotel.code,
  title: hotel.name,
  location: describePlace(hotel, isGerman),
  starRating: hotel.rating,
  imageUrl: `${origin}${getPicturePath(hotel, 'facade')}`,
  linkUrl: `${origin}/hotels/${hotel.code}`,
});

/** The values with which editors' texts speak to one guest. */
function describeTraveller(traveller: Traveller): { [placeholder: string]: string } {
  const { member, stay, isGerman } = traveller;
  const hotel = findHotel(stay?.hotelCode);
  // Relies on levels running from lowest to highest. At the top level the index passes the end, so
  // there is no next level.
  const next = member && levels[levels.findIndex(({ code }) => code === member.level) + 1];
  const [favourite] = listFavourites(traveller, hotel).filter((one) => one !== hotel);
  // Unknown values leave their keys out altogether. With 15 nights needed and 11 slept,
  // nightsToNextLevel is "4"; it does not drop below "1".
  return {
    ...(member && { firstName: member.firstName }),
    ...(next && { nextLevel: next.name, nightsToNextLevel: String(Math.max(1, next.nights - member.nights)) }),
    ...(hotel && { town: isGerman ? nameTownInGerman(hotel.countryCode, hotel.town) : hotel.town }),
    ...(hotel && { propertyName: hotel.name }),
    ...(favourite && { hotel: favourite.name, hotelCode: favourite.code }),
  };
}

/** Some places want whole offers; for the others an editor's text is filled with the guest's own values. */
export function propose({ id, path }: Surface, traveller: Traveller): object {
  const { isGerman, origin } = traveller;
  if (id === 'APP-take-another-look') {
    const hotels = listFavourites(traveller).slice(0, 3);
    return { offers: hotels.map((hotel, position) => describeHotel(hotel, position, traveller)) };
  }
  if (id === 'APP-offers-hero') {
    const title = isGerman ? 'Drei Wochenendnächte, 5.000 Punkte' : 'Three Weekend Nights, 5,000 Points';
    const eyebrow = isGerman ? 'Nur für Mitglieder' : 'Members only';
    return { offer: { title, eyebrow, ctaUrl: `${origin}/zandoro-rewards/deals` } };
  }
  const offerDetails = { contentFragmentLocation: FRAGMENT_FOLDER + path };
  return { offers: [{ offerDetails, profilePersonalizationDetails: describeTraveller(traveller) }] };
}
