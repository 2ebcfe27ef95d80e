/*
 * Writes a hotel's rules on pets, cancellation and other matters as short texts. Pets depend on
 * the amenities; the rest is chosen by the hotel's seed. Amounts go through `getMoney`, which puts
 * them into the currency of the hotel's country before `fill` sets them into the text.
 */
import { fill, type Words } from '../../german/words';
import { getNumber, mix, pick } from '../../world/chance';
import type { Hotel } from '../../world/hotels';

/** What a hotel asks of its guests. */

const pets: Words = [
  'Up to two pets of 50 pounds each are welcome for a fee of {} a night. Service animals stay free of charge.',
  'Bis zu zwei Haustiere von je höchstens 23 kg sind willkommen, für {} je Nacht. Assistenztiere wohnen kostenlos.',
];
const noPets: Words = [
  'Pets are not allowed. Service animals are welcome.',
  'Haustiere sind nicht erlaubt. Assistenztiere sind willkommen.',
];

/**
 * Prices are given in units and scaled by the country's step: 25 units are 25 where the step is 1,
 * and 250 where it is 10.
 */
const getMoney = ({ country }: Hotel, units: number): string => `${country.step * units} ${country.currency}`;

export const getPetPolicy = (hotel: Hotel): string =>
  hotel.amenityCodes.includes('PETS') ? fill(pets, getMoney(hotel, 25)) : fill(noPets);

/**
 * One text has markup and the other has none, so whoever shows them must cope with both.
 */
const cancellation: readonly Words[] = [
  [
    '<p>Flexible rates can be canceled without cost until 24 hours before 3 PM on the day of arrival.</p>',
    '<p>Flexible Preise sind bis 24 Stunden vor 15 Uhr am Anreisetag kostenlos stornierbar.</p>',
  ],
  [
    'Flexible rates can be canceled without cost until the day before you arrive. Prepaid rates are not refunded.',
    'Flexible Preise sind bis zum Tag vor der Anreise kostenlos stornierbar. Vorausbezahlte werden nicht erstattet.',
  ],
];

export const getCancellationPolicy = ({ seed }: Hotel): string => fill(pick(cancellation, seed, 81));

const deposit: Words = [
  'We hold a deposit of {} on your card and give it back when you leave.',
  'Wir hinterlegen auf Ihrer Karte eine Kaution von {} und geben sie bei der Abreise frei.',
];
const parking: Words = ['Parking in our garage costs {} a night.', 'Parken in unserer Garage kostet {} je Nacht.'];
const others: readonly Words[] = [
  ['Whoever books must be 21 and bring a photo ID.', 'Wer bucht, muss 21 sein und einen Ausweis mitbringen.'],
  ['Quiet hours are from 10 PM to 7 AM.', 'Nachtruhe ist von 22 bis 7 Uhr.'],
  ['Extra beds are free; please order them a day ahead.', 'Zustellbetten kosten nichts; bitte am Vortag bestellen.'],
];

/** Some hotels have nothing to add. */
export function getGeneralInformation(hotel: Hotel): string {
  // 0 is for parking, 1 for the deposit, 2 and 3 for one of `others`, 4 and 5 for an empty text. A
  // hotel with free parking that draws 0 passes both conditions below and gets one of `others`, so
  // it never names a price for its garage.
  const kind = mix(hotel.seed, 82) % 6;
  if (kind === 0 && !hotel.amenityCodes.includes('FREPRK'))
    return fill(parking, getMoney(hotel, getNumber(hotel.seed, 83, 8, 35)));
  if (kind === 1) return fill(deposit, getMoney(hotel, 50));
  return kind < 4 ? fill(pick(others, hotel.seed, 84)) : '';
}

/**
 * A new text belongs in here too; those added to `cancellation` or `others` come along by
 * themselves.
 */
export const ruleWords: readonly Words[] = [pets, noPets, deposit, parking, ...cancellation, ...others];
