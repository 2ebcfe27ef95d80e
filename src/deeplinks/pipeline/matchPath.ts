import type { DeepLinkConfig } from '../configuration/types';
import { splitPath } from './addresses';
import { isReadable } from './linkParams';

type Mappings = DeepLinkConfig['screenMappings'];

interface PathMatch {
  screen: string;
  requiresAuth?: boolean;
  /** What the path itself tells, such as the hotel's id. */
  params: Record<string, string>;
}

const searchPaths = ['search', 'search-results'];

/** They stand before "hotels" without being a brand. */
const areasOfTheSite = ['zandoro-rewards', 'my-account', 'confirmation', 'collections'];

const isSame = (one = '', other = ''): boolean => one.toLowerCase() === other.toLowerCase();

function matchSearchPath([page, ...rest]: string[]): PathMatch | undefined {
  const isSearch = rest.length === 0 && searchPaths.some((name) => isSame(name, page));
  return isSearch ? { screen: 'SearchResults', params: {} } : undefined;
}

/** /hotels/12345, /hotels/new-york, /hotels/12345/rooms-rates */
function matchHotelsPath([area, id, page, ...rest]: string[]): PathMatch | undefined {
  if (!isSame(area, 'hotels') || !id || rest.length > 0) return undefined;
  if (page) return isSame(page, 'rooms-rates') ? { screen: 'Rooms', params: { propertyId: id } } : undefined;
  return /^\d+$/.test(id)
    ? { screen: 'PropertyOverview', params: { hotelId: id } }
    : { screen: 'SearchResults', params: { destination: id } };
}

/** /calvenly/hotels/miami */
function matchBrandPath([brand = '', area, destination, ...rest]: string[]): PathMatch | undefined {
  if (isSame(brand, 'hotels') || !isSame(area, 'hotels') || !destination || rest.length > 0) return undefined;
  const isBrand = !areasOfTheSite.includes(brand.toLowerCase());
  return { screen: 'SearchResults', params: { ...(isBrand && { brand }), destination } };
}

/** The values of the pattern's variables, if the path has its form: "/confirmation/{confirmationId}". */
function matchPattern(pattern: string, segments: string[]): Record<string, string> | undefined {
  const words = splitPath(pattern);
  const variables = words.map((word) => /^\{(\w+)\}$/.exec(word)?.[1]);
  const fits =
    words.length === segments.length && words.every((word, at) => variables[at] || isSame(word, segments[at]));
  if (!fits) return undefined;
  return Object.fromEntries(segments.flatMap((segment, at) => (variables[at] ? [[variables[at], segment]] : [])));
}

function matchMappings(segments: string[], mappings: Mappings): PathMatch | undefined {
  for (const { pattern, screen, requiresAuth } of mappings) {
    // Paths of hotels have fixed rules.
    const params = pattern.startsWith('/hotels/') ? undefined : matchPattern(pattern, segments);
    if (params) return { screen, requiresAuth, params };
  }
  return undefined;
}

const decodeAll = (params: Record<string, string>): Record<string, string> =>
  Object.fromEntries(Object.entries(params).map(([name, text]) => [name, decodeURIComponent(text)]));

/** These hold whatever the configuration says; it only adds who may open the screen. */
function matchFixedPath(segments: string[], mappings: Mappings): PathMatch | undefined {
  const found = matchSearchPath(segments) ?? matchHotelsPath(segments) ?? matchBrandPath(segments);
  return found && { ...found, requiresAuth: mappings.find(({ screen }) => screen === found.screen)?.requiresAuth };
}

/**
 * The screen that a path of the company's web site stands for; none when the screen couldn't read what the path tells.
 * Fails when the path is wrongly encoded.
 */
export function matchPath(path: string, mappings: Mappings): PathMatch | undefined {
  const segments = splitPath(path);
  if (segments.length === 0) return { screen: 'Home', params: {} };
  const found = matchFixedPath(segments, mappings) ?? matchMappings(segments, mappings);
  const params = decodeAll(found?.params ?? {});
  return found && Object.values(params).every(isReadable) ? { ...found, params } : undefined;
}
