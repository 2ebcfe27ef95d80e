/*
 * Fetches what the content platform knows about hotels: amenity icons, badges, brands, property
 * details and galleries. Each function turns its codes into a checked path, asks one of the two
 * clients, and either passes the body on or takes the needed part out of it. Only the icons,
 * `getAllBadges` and `getGenericPropertyServlet` log their failures; the others leave that to the
 * caller. `getPropertyContent` goes furthest, filling gaps so that screens can read the document
 * without testing each field.
 */
import { type Caller, SupportedLanguages } from '@/services/http/constants';
import { apiClient, dataApiClient } from '@/services/http/registry';

import type { PropertyImage } from '../images/types';
import { DEFAULT_AEM_LOCALE } from '../localeCodes';
import { asRecords, getIn, isRecord, type UnknownRecord } from '../records';
import type { BrandGroupContent } from '../types';
import {
  API_BASE_VERSION,
  checkCode,
  expect,
  getBody,
  getQueryPath,
  requireCaller,
  requireCode,
  type RequestOptions,
  withJsonHeader,
  withLog,
} from './request';

interface LanguageParams {
  language?: string;
}

interface CallerParams {
  locale: string;
  caller: Caller;
}

const UNEXPECTED = 'Invalid response format from property content service';

export interface AmenityIcon {
  iconId: string;
  amenityName: string;
}

export interface AmenityIconsContent {
  data: { amenitiesIconList: { items: AmenityIcon[] } };
}

export const getAmenitiesIcon = (
  { language }: LanguageParams,
  options?: RequestOptions,
): Promise<AmenityIconsContent> =>
  withLog('Error fetching amenities icon:', async () =>
    getBody(apiClient, getQueryPath('amenities-icon', { lang: language || SupportedLanguages.EN_US }), options),
  );

/** A badge that hotels may carry, such as an award. */
export interface Badge {
  badgeId: string;
  title: string;
  description: string;
  type: 'headline-badge' | 'image-badge';
  iconName: string | null;
  link: string | null;
  priority: number;
  image: string | null;
}

export const getAllBadges = ({ language }: LanguageParams, options?: RequestOptions): Promise<Badge[]> =>
  withLog('Error fetching badges:', async () => {
    // Lower case is part of this path's form: "en-US" is asked for as "en-us". An empty language
    // counts as missing and becomes the default.
    const locale = checkCode((language || SupportedLanguages.EN_US).toLowerCase());
    return getBody(apiClient, `${API_BASE_VERSION}/badges/search/${locale}`, options);
  });

/** Offered, not called yet. */
export const getBadgesSearch = async ({ caller, locale }: CallerParams, options?: RequestOptions): Promise<Badge[]> => {
  // Tested at run time although the type already limits it, and sent as a query parameter. These
  // `params` replace any that came in `options`; the two are not merged.
  const params = { caller: requireCaller(caller) };
  const path = `${API_BASE_VERSION}/badges/search/${requireCode(locale, 'Locale')}`;
  const body = await getBody<Badge[]>(dataApiClient, path, { ...options, params });
  return expect(body, Array.isArray(body), 'Invalid response format: badges must be an array');
};

export const getAllBrandDetails = async (
  { language }: LanguageParams,
  options?: RequestOptions,
): Promise<{ results: BrandGroupContent[] }> => {
  const locale = checkCode((language || DEFAULT_AEM_LOCALE).toLowerCase());
  const body = await getBody<{ results: BrandGroupContent[] }>(
    apiClient,
    `${API_BASE_VERSION}/brand/all/details/${locale}`,
    options,
  );
  // An empty `results` list passes; a body without the list fails with this message.
  return expect(body, Array.isArray(getIn(body, 'results')), 'Failed to fetch brand details');
};

export interface PropertyServletParams extends LanguageParams {
  brandCode: string;
  hotelCode: string;
}

export const getGenericPropertyServlet = async <T = UnknownRecord>(
  { brandCode, hotelCode, language }: PropertyServletParams,
  options?: RequestOptions,
): Promise<T> => {
  // The parts are checked one by one, since the plain code shape refuses the colon that joins
  // them. Only the brand is lowered: "TV" and "00123" give "tv:00123".
  const hotel = `${checkCode(brandCode.toLowerCase())}:${checkCode(hotelCode)}`;
  const locale = checkCode((language || DEFAULT_AEM_LOCALE).toLowerCase());
  return withLog('Error fetching property:', async () => {
    const path = `${API_BASE_VERSION}/property/${hotel}/details/${locale}`;
    // Takes the first record of `results`. An empty or missing list leaves `property` undefined,
    // and the error thrown for it is logged by the surrounding `withLog`.
    const [property] = asRecords<T & object>(getIn(await getBody(dataApiClient, path, options), 'results'));
    if (!property) throw new Error('Failed to fetch generic property servlet data');
    return property;
  });
};

/**
 * These two stand in for a missing brand or intro and also define the types of those fields. The
 * same objects are handed out for each such hotel, so a reader that altered one would change it
 * for the others.
 */
const emptyBrand = { code: '', title: '', link: '', whiteLogo: '', colorLogo: '', shortLogo: '' };
const emptyIntro = { title: '', subtitle: '', description: '' };

/** A picture of the content document; lists take its plain address. */
export interface PropertyContentImage extends PropertyImage {
  mobile?: string | null;
  desktop?: string | null;
}

/** A restaurant, a meeting space or a furnished suite. Titles and descriptions may hold markup. */
export interface PropertyContentElement {
  '@type'?: string;
  title?: string | null;
  subtitle?: string | null;
  description?: string | null;
  image?: PropertyContentImage | null;
  /** "web-icon" leads to its pages, "call-icon" to its telephone, "button" to its reservations. */
  links?: { '@type'?: string; title?: string; link?: string }[] | null;
  hours?: { days?: string; time?: string }[] | null;
}

export interface PropertyContentSection {
  /** Among them "dining", "furnished" and "meetings-and-events". */
  '@type'?: string;
  title?: string | null;
  image?: PropertyContentImage | null;
  intro?: Omit<PropertyContentElement, '@type'> | null;
  elements?: PropertyContentElement[] | null;
}

/** An offer that a hotel puts near the top of its page. */
export interface HighUpOfferDetails {
  /**
   * An offer that is switched off still comes through, because `toPropertyContent` tests only that
   * the record is there; whoever shows it has to look at this flag and the dates.
   */
  enabled: boolean;
  startDate: string;
  endDate: string;
  title: string;
  description: string;
  ctaLabel?: string;
  /** An absolute address, or a path on the company's web site. */
  ctaUrl?: string;
  offerId: string;
  offerType: string;
}

/**
 * The form after `toPropertyContent`: null and missing fields have been replaced by empty values,
 * so apart from the offer each field can be read directly. Inside the sections nothing is filled
 * in, and null remains possible there.
 */
export interface PropertyContent {
  images: PropertyImage[];
  brand: typeof emptyBrand;
  notifications: unknown[];
  badges: unknown[];
  chips: unknown[];
  intro: typeof emptyIntro;
  labels: UnknownRecord;
  sections: PropertyContentSection[];
  /**
   * Left out altogether when the content has none or holds null.
   */
  highUpOfferDetails?: HighUpOfferDetails | null;
}

/**
 * Accepts two forms of answer: the document itself, or a `results` list whose first entry is the
 * document. An empty list is no failure: `{ results: [] }` gives a document with no images, no
 * sections and an empty brand.
 */
const toPropertyContent = (body: UnknownRecord): PropertyContent => {
  const record = (Array.isArray(body.results) ? (body.results[0] ?? {}) : body) as Partial<PropertyContent>;
  return {
    images: record.images ?? [],
    brand: record.brand ?? emptyBrand,
    notifications: record.notifications ?? [],
    badges: record.badges ?? [],
    chips: record.chips ?? [],
    intro: record.intro ?? emptyIntro,
    labels: record.labels ?? {},
    sections: record.sections ?? [],
    ...(record.highUpOfferDetails ? { highUpOfferDetails: record.highUpOfferDetails } : {}),
  };
};

export const getPropertyContent = async (
  { brandCode, propertyCode, locale, caller }: CallerParams & { brandCode: string; propertyCode: string },
  options?: RequestOptions,
): Promise<PropertyContent> => {
  // Unlike in `getGenericPropertyServlet`, the codes keep the case in which they were given, and
  // the locale has no default.
  const hotel = `${requireCode(brandCode, 'Brand code')}:${requireCode(propertyCode, 'Property code')}`;
  const path = `${API_BASE_VERSION}/property/${hotel}/details/${requireCode(locale, 'Locale')}`;
  requireCaller(caller);
  // Read as unknown, so the compiler demands the record test below before the body can be used.
  const body = await getBody<unknown>(dataApiClient, path, withJsonHeader(options));
  if (!isRecord(body)) throw new Error(UNEXPECTED);
  return toPropertyContent(body);
};

/** The galleries of one hotel or of several: "TV:00123,GM:00456". */
export const getSearchImages = async <T extends object = UnknownRecord>(
  { propertyId, locale, caller }: CallerParams & { propertyId: string },
  options?: RequestOptions,
): Promise<T> => {
  // The "codes" shape wants a code after each separator, so a list that ends in a comma, such as
  // "TV:00123,", is refused, as is an empty one.
  const hotels = requireCode(propertyId, 'Property ID', 'codes');
  // The locale is checked once and used twice, as a query parameter and as the last part of the
  // path.
  const params = { locale: requireCode(locale, 'Locale'), caller: requireCaller(caller) };
  const path = `${API_BASE_VERSION}/property/${hotels}/gallery/${params.locale}`;
  const body = await getBody<T>(dataApiClient, path, { ...withJsonHeader(options), params });
  return expect(body, isRecord(body), UNEXPECTED);
};
