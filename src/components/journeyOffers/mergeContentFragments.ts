import { type IconKey, isIconKey } from '@/components/icons/iconList';
import { resolveLink } from '@/content/markup/resolveLink';
import { toPlainText } from '@/content/markup/toPlainText';
import { type BaseOffer, getOfferTitle } from '@/content/offers/journeyOffer';
import { asText, getIn } from '@/content/records';
import type { ContentFragment } from '@/services/contentFragments';

/* What screens show of an offer and of the text that it names. The text wins; the offer fills what it lacks. */

type Fragment = ContentFragment | null | undefined;
type Offer = BaseOffer | null | undefined;

const trim = (texts: unknown[]): string[] => texts.map((text) => asText(text)?.trim() ?? '');

/** The first that says something. */
const pickText = (...texts: unknown[]): string => trim(texts).find((text) => text) ?? '';

/** The first that leads somewhere: some editors write an address where others write a link's words. */
const pickLink = (...texts: unknown[]): string => trim(texts).find((text) => resolveLink(text)) ?? '';

const readRichText = (fragment: Fragment): string => toPlainText(asText(getIn(fragment, 'text', 'html')) ?? '');

/** Nothing without a message. */
export function mergeMemberCardContentFragment(fragment: Fragment, offer?: Offer): Required<BaseOffer> | null {
  const memberMessage = pickText(readRichText(fragment), offer?.memberMessage);
  if (!memberMessage) return null;
  return {
    ...emptyOffer,
    ...offer,
    memberMessage,
    memberMessageIcon: pickText(fragment?.icon, offer?.memberMessageIcon) || 'information',
    ctaUrl: pickLink(fragment?.ctaurl, fragment?.buttonurl, offer?.ctaUrl),
  };
}

export interface MemberPerkContent {
  name: string;
  description: string;
  icon: IconKey;
  detailsUrl: string | null;
}

/** Nothing without a name. */
export function mergeMemberPerkContentFragment(
  fragment: Fragment,
  offer: Offer,
  fallbackIcon: IconKey,
): MemberPerkContent | null {
  const name = pickText(fragment?.title, getOfferTitle(offer));
  if (!name) return null;
  const icon = asText(fragment?.icon);
  return {
    name,
    description: pickText(readRichText(fragment), offer?.eyebrow),
    icon: isIconKey(icon) ? icon : fallbackIcon,
    detailsUrl:
      pickLink(offer?.ctaUrl, offer?.linkUrl, fragment?.buttonurl, fragment?.linkurl, fragment?.linktext) || null,
  };
}

export interface ContentCardContent {
  title: string;
  description: string;
  ctaLabel: string | null;
  ctaLink: string | null;
  tapThroughLink: string | null;
}

/** Nothing without a title. */
export function mergeContentCardFragment(fragment: Fragment): ContentCardContent | null {
  const title = pickText(fragment?.title);
  if (!title) return null;
  return {
    title,
    description: readRichText(fragment),
    ctaLabel: pickText(fragment?.buttontext) || null,
    ctaLink: pickText(fragment?.buttonurl) || null,
    tapThroughLink: pickText(fragment?.linkurl) || null,
  };
}

const emptyOffer: Required<BaseOffer> = {
  title: '',
  altText: '',
  eyebrow: '',
  text: '',
  linkUrl: '',
  ctaLabel: '',
  ctaUrl: '',
  linkLabel: '',
  position: '0',
  memberMessage: '',
  memberMessageIcon: '',
};
