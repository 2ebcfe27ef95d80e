import { store } from '@/store/store';

import { getTime } from '../dates/parseDate';
import { resolveAssetUrl } from '../images/imageAddresses';
import { getAppConfigSnapshot } from './getAppConfigSnapshot';
import type { BrandInfo } from './types';

type Code = string | null | undefined;

const getKey = (code: unknown): string => (typeof code === 'string' ? code.trim().toUpperCase() : '');

/** Services write brand codes in any case, sometimes with blanks around them. */
export const brandIdsEqual = (a: Code, b: Code): boolean => getKey(a) !== '' && getKey(a) === getKey(b);

export const brandIdInList = (list: readonly string[], brandId: Code): boolean =>
  list.some((element) => brandIdsEqual(element, brandId));

const isLater = (entry: BrandInfo, other: BrandInfo): boolean => {
  const [time, otherTime] = [getTime(entry.lastUpdated), getTime(other.lastUpdated)];
  return time > otherTime || (Number.isNaN(otherTime) && !Number.isNaN(time));
};

/** Each card of a hotel looks up its brand several times, so every table is read once. */
const indexes = new WeakMap<readonly BrandInfo[], ReadonlyMap<string, BrandInfo>>();

function indexBrands(brandInfo: readonly BrandInfo[]): ReadonlyMap<string, BrandInfo> {
  const index = new Map<string, BrandInfo>();
  for (const entry of brandInfo) {
    const key = getKey(entry.brandId);
    const earlier = index.get(key);
    if (key !== '' && (!earlier || isLater(entry, earlier))) index.set(key, entry);
  }
  indexes.set(brandInfo, index);
  return index;
}

/** The table may list a code twice: its latest entry counts, and the first where none has a readable date. */
export const findBrandInfoByBrandId = (brandInfo: readonly BrandInfo[], brandId: Code): BrandInfo | undefined =>
  (indexes.get(brandInfo) ?? indexBrands(brandInfo)).get(getKey(brandId));

const toSlug = (text: string): string =>
  text
    .trim()
    .toLowerCase()
    .replaceAll('&', 'and')
    .replace(/[^a-z0-9]+/g, '-')
    .replace(/^-|-$/g, '');

const toCompactSlug = (text: string): string => toSlug(text).replaceAll('-', '');

/** Addresses of the web site leave the company's name out: "calvenly" is Calvenly by Zandoro. */
const toShortSlug = (text: string): string => toSlug(text).replace(/-by-[^-]+$/, '');

/** A brand's code, spelled as the table does, from the code or from the brand's name as links write it. */
export const resolveBrandIdBySlugOrId = (brandInfo: readonly BrandInfo[], value: Code): string | undefined => {
  const text = value?.trim();
  if (!text) return undefined;
  const byCode = findBrandInfoByBrandId(brandInfo, text)?.brandId;
  if (byCode) return byCode;
  const findByName = (simplify: (name: string) => string) =>
    brandInfo.find(({ brandName }) => typeof brandName === 'string' && simplify(brandName) === simplify(text))?.brandId;
  return findByName(toSlug) || findByName(toCompactSlug) || findByName(toShortSlug) || undefined;
};

/** "Tavrel Inn Midtown" of the brand "Tavrel Inn by Zandoro" is "Tavrel Inn by Zandoro Midtown". */
export const buildFullPropertyName = (propertyName: string, brandName?: string | null): string => {
  if (!brandName || propertyName.startsWith(brandName)) return propertyName;
  const end = brandName.indexOf(' by ');
  const shortName = brandName.slice(0, Math.max(end, 0));
  const isShortened = shortName !== '' && propertyName.startsWith(`${shortName} `);
  return isShortened ? brandName + propertyName.slice(shortName.length) : propertyName;
};

/** Offered, not called yet. */
export const getSingleBrandIconUrl = (brandId: Code): string | null => {
  const brand = findBrandInfoByBrandId(getAppConfigSnapshot().brandInfo, brandId);
  const host = store.getState().app.environmentConfig.endpoint;
  return resolveAssetUrl(brand?.brandLogoAndroid, host) ?? null;
};
