import type { DeepLinkConfig } from '../configuration/types';

/** Renamed in every link. The configuration adds to them, and may replace them. */
const DEFAULT_PARAMETER_MAPPINGS: DeepLinkConfig['parameterMappings'] = [
  { from: 'checkin', to: 'checkInDate' },
  { from: 'checkout', to: 'checkOutDate' },
  { from: 'usePoints', to: 'useZRPoints' },
  { from: 'location', to: 'destination' },
  { from: 'normalizedLocation', to: 'destination' },
  { from: 'lat', to: 'latitude' },
  { from: 'lng', to: 'longitude' },
];

/**
 * Gives the query's parameters their canonical names. Those that have them already come first and win: another name
 * for the same thing only fills a gap.
 */
export function renameParams(url: URL, { parameterMappings, caseInsensitiveParams }: DeepLinkConfig): void {
  const mappings = [...DEFAULT_PARAMETER_MAPPINGS, ...parameterMappings];
  const normalize = (name: string) => (caseInsensitiveParams === true ? name.trim().toLowerCase() : name.trim());
  const renames = new Map(mappings.map(({ from, to }) => [normalize(from), normalize(to)]));
  const spellings = new Map<string, string>();
  for (const { to } of mappings) if (!spellings.has(normalize(to))) spellings.set(normalize(to), to);

  const params = [...url.searchParams.entries()].map(([name, value]) => ({ name, value, key: normalize(name) }));
  const canonical = params.filter(({ key }) => spellings.has(key));
  const present = new Set(canonical.map(({ key }) => key));
  const others = params.flatMap(({ name, value, key }) => {
    const target = renames.get(key);
    if (spellings.has(key) || (target && present.has(target))) return [];
    if (target) present.add(target);
    return [[spellings.get(target ?? '') ?? name, value]];
  });
  const named = canonical.map(({ name, value, key }) => [spellings.get(key) ?? name, value]);
  url.search = new URLSearchParams([...named, ...others]).toString();
}
