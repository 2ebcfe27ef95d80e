import type { ShowOnlyInfo } from '@/content/appConfig/types';
import type { Badge } from '@/content/fetchers/properties';
import { resolveAssetUrl } from '@/content/images/imageAddresses';
import type { BadgeImage } from '@/content/images/types';
import { settings } from '@/platform/settings/settings';

type ListedBadge = Pick<Badge, 'badgeId' | 'title' | 'type'> | ShowOnlyInfo;
type Headline = { title?: string | null; priority?: number | null };

/** The text of a badge that is shown in words. */
const getHeadline = (badge: ListedBadge): { code?: string; text?: string } => {
  if (!('badgeId' in badge)) return { code: badge.code, text: badge.displayText };
  return badge.type === 'image-badge' ? {} : { code: badge.badgeId, text: badge.title };
};

/** What the hotel says of itself, the most important first, and then the listed badges that it has. None comes twice. */
export function deriveHeadlineBadges(
  headlineBadges: readonly Headline[],
  listedBadges: readonly ListedBadge[],
  amenityCodes: readonly string[],
): string[] {
  const own = [...headlineBadges].sort((a, b) => (b.priority ?? 0) - (a.priority ?? 0)).map(({ title }) => title);
  const listed = listedBadges
    .map(getHeadline)
    .filter(({ code }) => code !== undefined && amenityCodes.includes(code))
    .map(({ text }) => text);
  return [...new Set([...own, ...listed].flatMap((text) => text || []))];
}

const greenBadges = ['ZDGREN', 'ZDGREEN', 'ZDGRN1', 'zandoro-green'];

/** Programmes whose badge goes by several names. */
const aliases = new Map([
  ['ZDGREN', greenBadges],
  ['GATHRA', ['GATHRA', 'gathra-collection']],
]);

/** The badges that are shown as pictures, in the order of the hotel's codes, each once. */
export function deriveImageBadges(
  badges: readonly Badge[] | undefined,
  amenityCodes: readonly string[],
  address: string,
): BadgeImage[] {
  const pictured = (badges ?? []).filter(({ type, image }) => type === 'image-badge' && image);
  const taken = new Set<Badge>();
  for (const code of amenityCodes) {
    const found = (aliases.get(code) ?? [code])
      .map((id) => pictured.find(({ badgeId }) => badgeId === id))
      .find((badge) => badge && !taken.has(badge));
    if (found) taken.add(found);
  }
  return [...taken].map(({ badgeId, title, image }) => {
    const path = greenBadges.includes(badgeId) ? settings.greenBadgePicture : image;
    return { url: resolveAssetUrl(path, address) ?? '', title: title || '', altText: title || '' };
  });
}
