import { clampCount, counterLimits } from '@/booking/criteria/counterLimits';

type Parser = (text: string) => string | number | boolean | undefined;

const MAX_PARAM_VALUE_LENGTH = 500;
const MAX_CHILD_AGE = 17;
const DEFAULT_CHILD_AGE = 1;

const parseString: Parser = (text) => text.trim() || undefined;

const parseWithin =
  (limit: number): Parser =>
  (text) => {
    const number = Number.parseFloat(text);
    return Math.abs(number) <= limit ? number : undefined;
  };

/** More than the search form can show is cut down to that: a link may name any number. */
const parseCount =
  (counted: keyof typeof counterLimits): Parser =>
  (text) => {
    const count = Number.parseInt(text, 10);
    return count >= counterLimits[counted].minValue ? clampCount(count, counterLimits[counted]) : undefined;
  };

/** One age for each child, from a text such as "5-11". */
export function parseChildAges(text = '', children: number): number[] {
  const ages = text.split('-').map((piece) => Number.parseInt(piece, 10));
  return Array.from({ length: children }, (_, index) => {
    const age = ages[index] ?? Number.NaN;
    return age >= 0 && age <= MAX_CHILD_AGE ? age : DEFAULT_CHILD_AGE;
  });
}

const parseWhole =
  (shape: RegExp): Parser =>
  (text) =>
    shape.test(text) ? text : undefined;

const texts = [
  'loc destination hotelId propertyId confirmationId corpCode corporateId groupCode CID IATA PFP promotionTrackingCode',
  'promoCode additionalPromotionCode enrollmentSource enrollmentChannel siteId origin voucherNumber dealName passCode',
  'token username country flow type city brand property collectionId dealId utm_medium utm_source utm_campaign source',
  'referrer gclid gbraid wbraid msclkid dclid yclid ttclid li_fat_id specialRateType coupon',
].flatMap((names) => names.split(' '));

/** What the app understands, and how. What a parser can't read is left out. */
const DEEP_LINK_PARAMS: ReadonlyMap<string, Parser> = new Map<string, Parser>([
  ...texts.map((name) => [name, parseString] as const),
  ['latitude', parseWithin(90)],
  ['longitude', parseWithin(180)],
  ['minLengthStay', parseWithin(Number.MAX_SAFE_INTEGER)],
  ['adults', parseCount('adults')],
  ['rooms', parseCount('rooms')],
  ['children', parseCount('children')],
  ['useZRPoints', (text) => text === 'true' || text === '1'],
  ['specialRate', parseWhole(/^(?:AAA|AARP|GOVT|MILITARY|SENIOR)$/)],
  ['ICID', parseWhole(/^IN:[a-z\d]+$/i)],
]);

/** Their meaning depends on other parameters, so they have no parser of their own in the table. */
const dependentParams = ['checkInDate', 'checkOutDate', 'childAge'];

const simplify = (name: string): string => name.toLowerCase().replace(/[-_]/g, '');

const namesBySimpleForm = new Map(
  [...DEEP_LINK_PARAMS.keys(), ...dependentParams].map((name) => [simplify(name), name]),
);

/** The parameter that a link means by "CHECK-IN-DATE" or "check_in_date". */
export const findParamName = (written: string): string | undefined => namesBySimpleForm.get(simplify(written));

/** A blank or endless text tells nothing. */
export const isReadable = (text: string): boolean => text.trim() !== '' && text.length <= MAX_PARAM_VALUE_LENGTH;

export const parseParam = (name: string, text: string): ReturnType<Parser> => DEEP_LINK_PARAMS.get(name)?.(text);

/** A text that says something, without the blanks around it. */
export const readTrimmedRouteParam = (value: unknown): string | undefined =>
  typeof value === 'string' ? value.trim() || undefined : undefined;
